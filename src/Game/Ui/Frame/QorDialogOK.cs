namespace Vantoria.Game.Ui.Frame;

/// <summary>A notice with one button.</summary>
public class QorDialogOK : QorDialogBase
{
    public QorUIButtonSound OKButton;

    public void TapOK() => Tap(CallBackType.OK);

    protected override void EnableStep()
    {
        QorInputManager.inputBackButtonEvent += PressOK;
        QorInputManager.inputReturnButtonEvent += PressOK;
    }

    protected override void DisableStep()
    {
        QorInputManager.inputBackButtonEvent -= PressOK;
        QorInputManager.inputReturnButtonEvent -= PressOK;
    }

    void PressOK()
    {
        Answer(CallBackType.OK);
        OKButton.PlaySound();
    }
}
