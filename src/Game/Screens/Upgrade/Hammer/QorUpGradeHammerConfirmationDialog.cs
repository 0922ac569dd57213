using static Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpGradeActhiveController;

namespace Vantoria.Game.Screens.Upgrade.Hammer;

/// <summary>All iron hammers of the day are used: tells how long it takes until there are more.</summary>
public class QorUpGradeHammerConfirmationDialog : SlidingDialog
{
    const int BackText = 2017035, DaysText = 2002083, HoursText = 2002084, MinutesText = 2002085;

    const int Minute = 60, Hour = 60 * Minute, Day = 24 * Hour;

    public QorItemEquipUpgrade EquipScene;
    public Label DescText;

    /// <summary>Seconds until the time is looked at again.</summary>
    float rests;

    internal bool DrawUpGradeHammerConfirmationDialog => isShowMove;

    public void SetUpGradeHammerConfirmationDialog()
    {
        ShowRest(SecondsLeft());
        EquipScene.ActhiveController.SetActive(OBJECT_INDEX.HAMMER_CONFIRMATION);
        Open();
    }

    /// <summary>The back key, too.</summary>
    public void TapYesButton()
    {
        if (CanTap)
            Close();
    }

    /// <summary>A duration in days, or in hours and minutes.</summary>
    internal static string Words(long seconds)
    {
        // The last minute is one, too.
        seconds = (seconds + Minute - 1) / Minute * Minute;
        var (hours, minutes) = (seconds / Hour, seconds % Hour / Minute);
        if (seconds >= Day)
            return $"{seconds / Day}{Tables.GetText(DaysText)}";
        if (hours == 0)
            return $"{minutes}{Tables.GetText(MinutesText)}";
        return $"{hours}{Tables.GetText(HoursText)}{(minutes > 0 ? $"{minutes}{Tables.GetText(MinutesText)}" : "")}";
    }

    protected override void FrameStep()
    {
        rests -= Time.Frame;
        if (rests > 0 || !CanTap)
            return;
        if (SecondsLeft() is > 0 and var left)
        {
            ShowRest(left);
            return;
        }
        // It is midnight, and there are new ones.
        Close();
        EquipScene.EquipChange!.HammerSelectDialog.CountAgain();
    }

    protected override void Closed() => EquipScene.ActhiveController.SetNotActive(OBJECT_INDEX.HAMMER_CONFIRMATION);

    void ShowRest(long seconds)
    {
        rests = Math.Clamp(seconds, 1, Minute);
        DescText.Text = Tables.GetText(BackText).Replace("%p0", Words(Math.Max(seconds, 0)).Trim());
    }

    static long SecondsLeft()
    {
        // yyyyMMddHHmmss
        var reset = User.IronHammerResetTime;
        return Rules.GetOffsetReainingTime((int)(reset / 10_000_000_000), Two(100_000_000), Two(1_000_000), Two(10_000), Two(100), Two(1));

        int Two(long unit) => (int)(reset / unit % 100);
    }
}
