/*
 * Gives the notice a single outcome: button, return key and back key all lead to CallBackType.OK.
 */
namespace Vantoria.Game.Ui.Frame;

/// <summary>A notice with one button.</summary>
public class QorDialogOK : QorDialogBase
{
    public QorUIButtonSound OKButton;

    public void TapOK() => Tap(CallBackType.OK);

    private protected override void PressBack() => PressReturn();

    private protected override void PressReturn()
    {
        Answer(CallBackType.OK);
        OKButton.PlaySound();
    }
}
