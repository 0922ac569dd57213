namespace Vantoria.Game.Ui.Frame;

/// <summary>A message with its buttons. It never closes itself: the callback that gets the answer does that.</summary>
public class QorDialogBase : Component
{
    /// <summary>Seconds after a tap in which others are ignored.</summary>
    const float TapPause = 0.2f;

    public Label Text, Title;

    internal CallBack? cb;

    SecondClick secondClick = SecondClick.Expected;

    /// <summary>The game time after which the next tap counts.</summary>
    float lastTime;

    /// <summary>The dialog is closing and sends no more answers.</summary>
    internal bool IsClosing { get; private set; }

    public void SetDialog(CallBack cb, int titleId, int textId, JsonList? param)
    {
        this.cb = cb;
        Title.Text = Tables.GetText(titleId);
        Text.Text = QorDialogManager.MessageOf(textId, param);
    }

    /// <summary>Sets the message as a string instead of a text id.</summary>
    public void SetMessageDirectDialog(CallBack cb, int titleId, string text)
    {
        this.cb = cb;
        Title.Text = titleId == 0 ? "" : Tables.GetText(titleId);
        Text.Text = text;
    }

    public void Remove()
    {
        IsClosing = true;
        // The next key is for what lies behind it.
        DisableStep();
        Get<ScaleTween>()?.Play(forward: false);
        Get<QorTweenColorRoot>()?.Play(false);
    }

    /// <summary>Runs once, after the texts are in.</summary>
    public virtual void ShowSetting() { }

    protected override void EnableStep()
    {
        QorInputManager.DialogBackEvent += PressBack;
        QorInputManager.DialogReturnEvent += PressReturn;
    }

    protected override void DisableStep()
    {
        QorInputManager.DialogBackEvent -= PressBack;
        QorInputManager.DialogReturnEvent -= PressReturn;
    }

    protected override void FrameStep() => secondClick.Pass();

    private protected virtual void PressBack() { }

    private protected virtual void PressReturn() { }

    /// <summary>Keys answer at once.</summary>
    private protected void Tap(CallBackType answer)
    {
        if (!secondClick.IsExpected)
            Answer(answer);
    }

    private protected void Answer(CallBackType answer)
    {
        // Its answer would close the one in front, which nobody has answered.
        if (IsClosing || lastTime >= Time.Now || !Object.Active || GetAbove<QorDialogManager>().Alive()?.IsInFront(this) == false)
            return;
        lastTime = Time.Now + TapPause;
        cb?.Invoke(answer);
    }
}
