namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>Option: recommends dropped equipment only for the present party.</summary>
public class QorOptionEquipRecommendItemDropDeckNotice : OptionDeckNoticePage
{
    protected override bool IsUsable => Options.GetEquipRecommendItemDropNotice();

    public override bool GetFlag() => Options.GetEquipRecommendItemDropDeckNotice();

    public override void SetFlag(bool flag) => Options.SetEquipRecommendItemDropDeckNotice(Number(flag));
}
