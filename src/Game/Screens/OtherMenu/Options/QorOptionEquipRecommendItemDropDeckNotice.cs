namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>Only finds for the present party are told.</summary>
public class QorOptionEquipRecommendItemDropDeckNotice : OptionDeckNoticePage
{
    protected override bool IsUsable => Options.GetEquipRecommendItemDropNotice();

    public override bool GetFlag() => Options.GetEquipRecommendItemDropDeckNotice();

    public override void SetFlag(bool flag) => Options.SetEquipRecommendItemDropDeckNotice(Number(flag));
}
