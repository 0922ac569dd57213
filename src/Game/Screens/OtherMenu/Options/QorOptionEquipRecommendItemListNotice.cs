namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>Lists mark what is worth wearing.</summary>
public class QorOptionEquipRecommendItemListNotice : OptionSwitchPage
{
    public override bool GetFlag() => Options.GetEquipRecommendItemListNotice();

    public override void SetFlag(bool flag) => Options.SetEquipRecommendItemListNotice(Number(flag));
}
