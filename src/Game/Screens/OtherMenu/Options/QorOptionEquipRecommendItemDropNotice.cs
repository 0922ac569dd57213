namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>Finds that are worth wearing are told.</summary>
public class QorOptionEquipRecommendItemDropNotice : OptionSwitchPage
{
    public override bool GetFlag() => Options.GetEquipRecommendItemDropNotice();

    public override void SetFlag(bool flag)
    {
        Options.SetEquipRecommendItemDropNotice(Number(flag));
        // Nothing can be told for one party alone then.
        if (!flag)
            Options.SetEquipRecommendItemDropDeckNotice(0);
    }
}
