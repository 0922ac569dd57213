namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>What else the device may remind the player of.</summary>
public class QorOtherNotificationSettings : OptionBoxPage
{
    public CheckBox mSearchEnd, mTreasureChallenge, mCPFull;

    public override void ProcessStart()
    {
        mSearchEnd.IsChecked = Options.GetNoticeOtherSearchEnd();
        mTreasureChallenge.IsChecked = Options.GetNoticeTreasureChallenge();
        mCPFull.IsChecked = Options.GetNoticeCPFull();
    }

    /// <summary>Only what the boxes say in the end counts: a reminder that is cancelled does not come back.</summary>
    public override void TapBackButton()
    {
        if (IsWaiting)
            return;
        Options.SetNoticeOtherSearchEnd(Number(mSearchEnd));
        Options.SetNoticeTreasureChallenge(Number(mTreasureChallenge));
        Options.SetNoticeCPFull(Number(mCPFull));
        base.TapBackButton();
    }
}
