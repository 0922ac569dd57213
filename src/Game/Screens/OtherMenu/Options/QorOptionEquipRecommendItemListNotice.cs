/*
 * Ties the two-button switch of the base page to one stored option, kept as 1 or 0.
 */
namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>Option: lists mark recommended equipment.</summary>
public class QorOptionEquipRecommendItemListNotice : OptionSwitchPage
{
    public override bool GetFlag() => Options.GetEquipRecommendItemListNotice();

    public override void SetFlag(bool flag) => Options.SetEquipRecommendItemListNotice(Number(flag));
}
