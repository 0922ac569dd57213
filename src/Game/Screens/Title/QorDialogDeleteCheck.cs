/*
 * The flag, the box and the look of the yes button change together through Allow. Creation, start
 * and each ShowSetting put them back to unticked, so a tick from an earlier showing can't confirm
 * the next question.
 */
namespace Vantoria.Game.Screens.Title;

/// <summary>Asks before something is lost for good: yes counts only once a box is ticked.</summary>
public class QorDialogDeleteCheck : QorDialogBase
{
    public QorUIButtonSound OKButton, NOButton;
    public CheckBox deleteCheckbox;

    bool isDeleteCheck;

    public override void ShowSetting() => Untick();

    public void TapYes()
    {
        if (isDeleteCheck)
            Answer(CallBackType.YES);
    }

    public void TapNo() => Answer(CallBackType.NO);

    public void TapCheckBox() => Allow(deleteCheckbox.IsChecked);

    protected override void CreationStep() => Untick();

    protected override void StartStep() => Untick();

    private protected override void PressBack()
    {
        TapNo();
        NOButton.PlaySound();
    }

    void Untick() => Allow(deleteCheckbox.IsChecked = false);

    void Allow(bool yes)
    {
        isDeleteCheck = yes;
        // The flag is already set here, so TapYes obeys the box even where no button is found.
        if (OKButton.Alive()?.Get<Button>() is not { } button)
            return;
        button.IsEnabled = yes;
        if (button.GetBelow<Label>() is { } label)
            TakeoverFields.ShowReady(label, yes);
    }
}
