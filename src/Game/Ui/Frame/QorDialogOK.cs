namespace Vantoria.Game.Ui.Frame;

/// <summary>A notice with one button.</summary>
public class QorDialogOK : QorDialogBase
{
    public QorUIButtonSound OKButton;

    public void TapOK() => Answer(CallBackType.OK);

    protected override void EnableStep() => QorInputManager.inputBackButtonEvent += TapBackButton;

    protected override void DisableStep() => QorInputManager.inputBackButtonEvent -= TapBackButton;

    void TapBackButton()
    {
        TapOK();
        OKButton.PlaySound();
    }
}
