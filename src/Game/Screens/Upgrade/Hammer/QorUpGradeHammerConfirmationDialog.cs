using static Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpGradeActhiveController;

namespace Vantoria.Game.Screens.Upgrade.Hammer;

/// <summary>All iron hammers of the day are used: tells how long it takes until there are more.</summary>
public class QorUpGradeHammerConfirmationDialog : SlidingDialog
{
    const int BackText = 2017035, DaysText = 2002083, HoursText = 2002084, MinutesText = 2002085;

    const int Minute = 60, Hour = 60 * Minute, Day = 24 * Hour;

    /// <summary>Seconds until the text is looked at again.</summary>
    const float Span = Minute;

    public QorItemEquipUpgrade EquipScene;
    public Label DescText;

    float shown;

    internal bool DrawUpGradeHammerConfirmationDialog => isShowMove;

    public void SetUpGradeHammerConfirmationDialog()
    {
        UpdateRemainTime();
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
        shown += Time.Frame;
        if (shown > Span)
            UpdateRemainTime();
    }

    protected override void Closed() => EquipScene.ActhiveController.SetNotActive(OBJECT_INDEX.HAMMER_CONFIRMATION);

    void UpdateRemainTime()
    {
        shown = 0;
        // yyyyMMddHHmmss
        var reset = User.IronHammerResetTime;
        var seconds = Rules.GetOffsetReainingTime((int)(reset / 10_000_000_000), Two(100_000_000), Two(1_000_000), Two(10_000), Two(100), Two(1));
        DescText.Text = Tables.GetText(BackText).Replace("%p0", Words(Math.Max(seconds, 0)).Trim());

        int Two(long unit) => (int)(reset / unit % 100);
    }
}
