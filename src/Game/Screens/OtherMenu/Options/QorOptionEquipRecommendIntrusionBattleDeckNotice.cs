/*
 * Refines the item notice for intrusion battles: while that notice is off, the base page dims the
 * off button and disables its collider after drawing the switch.
 */
namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>Option: recommends equipment only for the present party.</summary>
public class QorOptionEquipRecommendIntrusionBattleDeckNotice : OptionDeckNoticePage
{
    protected override bool IsUsable => Options.GetEquipRecommendIntrusionBattleItemNotice();

    public override bool GetFlag() => Options.GetEquipRecommendIntrusionBattleDeckNotice();

    public override void SetFlag(bool flag) => Options.SetEquipRecommendIntrusionBattleDeckNotice(Number(flag));
}
