namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>Things that suit an intruder are told.</summary>
public class QorOptionEquipRecommendIntrusionBattleItemNotice : OptionSwitchPage
{
    public override bool GetFlag() => Options.GetEquipRecommendIntrusionBattleItemNotice();

    public override void SetFlag(bool flag)
    {
        Options.SetEquipRecommendIntrusionBattleItemNotice(Number(flag));
        // Nothing can be told for one party alone then.
        if (!flag)
            Options.SetEquipRecommendIntrusionBattleDeckNotice(0);
    }
}
