/*
 * Supplies the stored flag that the base switch page reads at its start and writes, as 1 or 0,
 * with every setButton.
 */
namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>Companions that suit an intruder are told.</summary>
public class QorOptionEquipRecommendIntrusionBattleNotice : OptionSwitchPage
{
    public override bool GetFlag() => Options.GetEquipRecommendIntrusionBattleNotice();

    public override void SetFlag(bool flag) => Options.SetEquipRecommendIntrusionBattleNotice(Number(flag));
}
