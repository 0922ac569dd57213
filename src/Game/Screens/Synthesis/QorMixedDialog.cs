namespace Vantoria.Game.Screens.Synthesis;

/// <summary>Asks before something goes into the kettle.</summary>
public class QorMixedDialog : Component
{
    const float MaskTime = 0.2f, MaskAlpha = 0.5f;

    public Label TitleText, Text, OKButtonText, CancellButtonText;
    public QorMaskAnimation ma;
    public PositionTween tween;

    Action<bool>? answered;

    internal bool IsOpen => answered != null;

    /// <param name="answered">Hears whether it goes on. A second tap comes too late.</param>
    internal void Ask(int title, int text, int ok, int cancel, Action<bool> answered)
    {
        (TitleText.Text, Text.Text, OKButtonText.Text, CancellButtonText.Text) =
            (Tables.GetText(title), Tables.GetText(text), Tables.GetText(ok), Tables.GetText(cancel));
        this.answered = answered;
        ma.StartMask(MaskTime, MaskAlpha);
        tween.Play();
    }

    public void TapOK() => Answer(true);

    /// <summary>The button, and the back key.</summary>
    public void TapCancel() => Answer(false);

    private protected virtual void Answer(bool goesOn)
    {
        if (tween.Enabled || answered is not { } told)
            return;
        answered = null;
        ma.CloseMask(MaskTime);
        tween.Play(forward: false);
        told(goesOn);
    }
}
