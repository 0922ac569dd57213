namespace Vantoria.Game.Ui.Frame;

/// <summary>A notice with one button.</summary>
public class QorDialogOK : QorDialogBase
{
    public QorUIButtonSound OKButton;

    float opened;

    public void TapOK() => Answer(CallBackType.OK);

    /// <summary>Beside the card. The second of two quick clicks was meant for what has opened it.</summary>
    public void TapOutside()
    {
        if (Time.RealNow - opened > QorMaskAnimation.SecondClick)
            TapOK();
    }

    protected override void EnableStep()
    {
        opened = Time.RealNow;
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
        TapOK();
        OKButton.PlaySound();
    }
}
