/*
 * Copies five stored reminder options into check boxes each time the page is shown, and writes all
 * five back as numbers in Keep. In between, the boxes alone hold the player's choice. A new option
 * therefore needs a line in both methods: without the one in ProcessStart, Keep would overwrite
 * the stored value with whatever the box happened to show.
 */
namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>Which login gifts the device may remind the player of.</summary>
public class QorLoginBonusSettings : ReminderPage
{
    public CheckBox mPremiumTicket, mChallengeTicket, mStrengthStone, mSupporter, mRedrawTicket;

    public override void ProcessStart()
    {
        mPremiumTicket.IsChecked = Options.GetNoticeLoginBonusPremiumTicket();
        mChallengeTicket.IsChecked = Options.GetNoticeLoginBonusChallengeTicket();
        mStrengthStone.IsChecked = Options.GetNoticeLoginBonusStrengthStone();
        mSupporter.IsChecked = Options.GetNoticeLoginBonusSupporter();
        mRedrawTicket.IsChecked = Options.GetNoticeLoginBonusRedrawTicket();
    }

    protected override void Keep()
    {
        Options.SetNoticeLoginBonusPremiumTicket(Number(mPremiumTicket));
        Options.SetNoticeLoginBonusChallengeTicket(Number(mChallengeTicket));
        Options.SetNoticeLoginBonusStrengthStone(Number(mStrengthStone));
        Options.SetNoticeLoginBonusSupporter(Number(mSupporter));
        Options.SetNoticeLoginBonusRedrawTicket(Number(mRedrawTicket));
    }
}
