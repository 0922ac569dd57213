/*
 * Copies three stored notice options into the check boxes when the page starts. Keep writes all
 * three back; ReminderPage calls it on the back button and when the program pauses while this page
 * is active.
 */
namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>Options for further notifications of the device.</summary>
public class QorOtherNotificationSettings : ReminderPage
{
    public CheckBox mSearchEnd, mTreasureChallenge, mCPFull;

    public override void ProcessStart()
    {
        mSearchEnd.IsChecked = Options.GetNoticeOtherSearchEnd();
        mTreasureChallenge.IsChecked = Options.GetNoticeTreasureChallenge();
        mCPFull.IsChecked = Options.GetNoticeCPFull();
    }

    protected override void Keep()
    {
        Options.SetNoticeOtherSearchEnd(Number(mSearchEnd));
        Options.SetNoticeTreasureChallenge(Number(mTreasureChallenge));
        Options.SetNoticeCPFull(Number(mCPFull));
    }
}
