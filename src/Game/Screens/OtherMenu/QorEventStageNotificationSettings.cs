/*
 * Shows one check box for each event reminder and stores them together. ProcessStart loads the
 * boxes from the options, and Keep writes them all back. Any box may be missing, in which case its
 * event is passed over in both directions.
 */
namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>Options for the device's notifications about events.</summary>
public class QorEventStageNotificationSettings : ReminderPage
{
    /// <summary>Null for events without a stage.</summary>
    public CheckBox? mTreasureBoxAttack, mNightMareHalloween, mTreasureHouse, mIceLand, mGuerrillaBoss;

    public override void ProcessStart()
    {
        mTreasureBoxAttack.Alive()?.IsChecked = Options.GetnoticeTreasureBoxAttack();
        mNightMareHalloween.Alive()?.IsChecked = Options.GetnoticeNightMareHalloween();
        mTreasureHouse.Alive()?.IsChecked = Options.GetnoticeTreasureHouse();
        mIceLand.Alive()?.IsChecked = Options.GetnoticeIceLand();
        mGuerrillaBoss.Alive()?.IsChecked = Options.GetnoticeGuerrillaBoss();
    }

    protected override void Keep()
    {
        // Without a box there is no choice to read, so the stored value is left as it is instead
        // of being overwritten with 0.
        if (mTreasureBoxAttack != null)
            Options.SetNoticeTreasureBoxAttack(Number(mTreasureBoxAttack));
        if (mNightMareHalloween != null)
            Options.SetNoticeNightMareHalloween(Number(mNightMareHalloween));
        if (mTreasureHouse != null)
            Options.SetNoticeTreasureHouse(Number(mTreasureHouse));
        if (mIceLand != null)
            Options.SetNoticeIceLand(Number(mIceLand));
        if (mGuerrillaBoss != null)
            Options.SetNoticeGuerrillaBoss(Number(mGuerrillaBoss));
    }
}
