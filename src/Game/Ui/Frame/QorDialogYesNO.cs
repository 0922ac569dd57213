namespace Vantoria.Game.Ui.Frame;

/// <summary>A question.</summary>
public class QorDialogYesNO : QorDialogBase
{
    public QorUIButtonSound OKButton, NOButton;

    /// <summary>Another one where "no" has a price, too.</summary>
    internal CallBackType BackAnswer = CallBackType.NO;

    public void TapYes() => Tap(CallBackType.YES);

    public void TapNo() => Tap(CallBackType.NO);

    private protected override void PressBack()
    {
        Answer(BackAnswer);
        NOButton.PlaySound();
    }
}
