namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>Options for further notifications of the device.</summary>
public class QorOtherNotificationSettings : OptionBoxPage
{
    public CheckBox mSearchEnd, mTreasureChallenge, mCPFull;

    public override void ProcessStart()
    {
        mSearchEnd.IsChecked = Options.GetNoticeOtherSearchEnd();
        mTreasureChallenge.IsChecked = Options.GetNoticeTreasureChallenge();
        mCPFull.IsChecked = Options.GetNoticeCPFull();
    }

    /// <summary>Applies the boxes only when the page closes, because a cancelled notification can't be restored.</summary>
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
