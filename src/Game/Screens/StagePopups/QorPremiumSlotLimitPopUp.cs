namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Names the draws that end soon.</summary>
public class QorPremiumSlotLimitPopUp : LeadingNotice
{
    const int HoursText = 4000166, LineEnd = 2002116;

    const int Hour = 3600;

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
            $"{draw.SlotName}[ffaa00]{Tables.GetText(HoursText).Replace("%d", (draw.LimitTime / Hour + 1).ToString())}{Tables.GetText(LineEnd)}"));
        Run.DrawSlotLimit = false;
        HidePopupCheckBox.IsChecked = !Options.IsShowSlotInfoPopup();
        PlaceButtons();
        return true;
    }
}
