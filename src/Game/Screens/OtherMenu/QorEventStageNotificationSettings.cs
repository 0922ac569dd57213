namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>Which events the device may remind the player of.</summary>
public class QorEventStageNotificationSettings : OptionBoxPage
{
    public CheckBox mTreasureBoxAttack, mNightMareHalloween, mTreasureHouse, mIceLand, mGuerrillaBoss;

    public override void ProcessStart()
    {
        mTreasureBoxAttack.IsChecked = Options.GetnoticeTreasureBoxAttack();
        mNightMareHalloween.IsChecked = Options.GetnoticeNightMareHalloween();
        mTreasureHouse.IsChecked = Options.GetnoticeTreasureHouse();
        mIceLand.IsChecked = Options.GetnoticeIceLand();
        mGuerrillaBoss.IsChecked = Options.GetnoticeGuerrillaBoss();
    }

    /// <summary>Only what the boxes say in the end counts: a reminder that is cancelled does not come back.</summary>
    public override void TapBackButton()
    {
        if (IsWaiting)
            return;
        Options.SetNoticeTreasureBoxAttack(Number(mTreasureBoxAttack));
        Options.SetNoticeNightMareHalloween(Number(mNightMareHalloween));
        Options.SetNoticeTreasureHouse(Number(mTreasureHouse));
        Options.SetNoticeIceLand(Number(mIceLand));
        Options.SetNoticeGuerrillaBoss(Number(mGuerrillaBoss));
        base.TapBackButton();
    }
}
