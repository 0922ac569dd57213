namespace Vantoria.Game.Ui.Frame;

/// <summary>A question.</summary>
public class QorDialogYesNO : QorDialogBase
{
    /// <summary>Seconds in which a click was meant for what has opened the question: many click twice, and "yes" may lie there.</summary>
    internal const float SecondClick = 0.5f;

    /// <summary>The second click may wait behind slow first pictures.</summary>
    const float LongestFrame = 0.1f;

    public QorUIButtonSound OKButton, NOButton;

    /// <summary>Another one where "no" has a price, too.</summary>
    internal CallBackType BackAnswer = CallBackType.NO;

    /// <summary>Seconds until the buttons answer.</summary>
    float deaf = SecondClick;

    public void TapYes() => Tap(CallBackType.YES);

    public void TapNo() => Tap(CallBackType.NO);

    protected override void EnableStep() => QorInputManager.inputBackButtonEvent += TapBackButton;

    protected override void DisableStep() => QorInputManager.inputBackButtonEvent -= TapBackButton;

    protected override void FrameStep() => deaf -= Math.Min(Time.RealFrame, LongestFrame);

    void Tap(CallBackType answer)
    {
        if (deaf <= 0)
            Answer(answer);
    }

    void TapBackButton()
    {
        Answer(BackAnswer);
        NOButton.PlaySound();
    }
}
