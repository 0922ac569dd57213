/*
 * Fills the notice with one line per draw that has a name: the name, the time left and a closing
 * text. Fill also clears Run.DrawSlotLimit and shows the stored option inverted in the check box,
 * as the tap handler stores it.
 */
namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Names the draws that end soon.</summary>
public class QorPremiumSlotLimitPopUp : LeadingNotice
{
    const int HoursText = 4000166, MinutesText = 2000000230, LineEnd = 2002116;

    const int Hour = 3600, Minute = 60;

    public Label Text;

    /// <summary>Ticked: not to be told again.</summary>
    public CheckBox HidePopupCheckBox;

    protected override string Screen => "Slot";

    static QorOptionSettings Options => QorOptionSettings.Instance;

    public void TapSlotGotoButton() => Leave();

    public void OnTouchHidePopupCheckBox() => Options.SetShowSlotInfoPopup(HidePopupCheckBox.IsChecked ? 0 : 1);

    protected override bool Fill()
    {
        Text.Text = string.Join('\n', Map.PremiumSlotLimitTime.Where(draw => !string.IsNullOrEmpty(draw.SlotName)).Select(draw =>
            $"{draw.SlotName}[ffaa00]{Left(draw.LimitTime)}{Tables.GetText(LineEnd)}"));
        Run.DrawSlotLimit = false;
        HidePopupCheckBox.IsChecked = !Options.IsShowSlotInfoPopup();
        PlaceButtons();
        return true;
    }

    static string Left(int seconds)
    {
        // Rounded down, but not below 1: 7199 seconds give 1 hour, 3599 give 59 minutes, and 20
        // still give 1 minute.
        var (text, unit) = seconds < Hour ? (MinutesText, Minute) : (HoursText, Hour);
        return Tables.GetText(text).Replace("%d", Math.Max(seconds / unit, 1).ToString());
    }
}
