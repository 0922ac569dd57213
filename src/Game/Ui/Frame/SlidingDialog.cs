namespace Vantoria.Game.Ui.Frame;

/// <summary>A window that slides in over its screen and out again. Its buttons act only while it stands.</summary>
public abstract class SlidingDialog : Component
{
    /// <summary>Seconds, and how dark it becomes behind a window.</summary>
    const float MaskTime = 0.3f, Dark = 0.75f;

    /// <summary>Seconds after a button has acted in which none does: a double tap is one.</summary>
    const float Rest = 0.51f;

    public PositionTween dlgTween;
    public QorMaskAnimation? ma;

    /// <summary>Whether the dialog has arrived and can be used.</summary>
    internal bool showDlg;

    /// <summary>Whether the last slide was inwards.</summary>
    internal bool isShowMove;

    internal bool isMoving;

    /// <summary>Whether its buttons are disabled until the screen is left.</summary>
    internal bool isDisableBtn;

    float restsUntil;

    public bool IsShowDialog => showDlg;

    /// <summary>Whether buttons may react to a tap now.</summary>
    internal bool CanTap => showDlg && !isMoving && !isDisableBtn && Time.Now >= restsUntil;

    protected override void CreationStep() => (dlgTween.EventReceiver, dlgTween.CallWhenFinished) = (Object, nameof(OnTweenMoveEnd));

    public void DisableBtn() => isDisableBtn = true;

    void OnTweenMoveEnd()
    {
        isMoving = false;
        showDlg = isShowMove;
        if (showDlg)
            Opened();
        else
            Closed();
    }

    /// <returns>False while it still moves.</returns>
    protected bool Open()
    {
        if (isMoving)
            return false;
        (showDlg, isShowMove, isMoving) = (false, true, true);
        // The second of two quick clicks was meant for what has opened it.
        RestButtons();
        dlgTween.Play();
        ma.Alive()?.StartMask(MaskTime, Dark);
        return true;
    }

    protected void Close()
    {
        (isShowMove, isMoving) = (false, true);
        dlgTween.Play(forward: false);
        ma.Alive()?.CloseMask(MaskTime);
    }

    protected void RestButtons() => restsUntil = Time.Now + Rest;

    protected virtual void Opened() { }

    protected virtual void Closed() { }
}
