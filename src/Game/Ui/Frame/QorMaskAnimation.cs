namespace Vantoria.Game.Ui.Frame;

/// <summary>A dark sheet that fades in and out and takes all touches meanwhile.</summary>
public class QorMaskAnimation : Component
{
    const float ShortestFade = 0.01f, Invisible = 0.01f;

    /// <summary>Design units by which the second of two quick clicks may miss the place of the first.</summary>
    const float ClickSize = 60;

    static readonly Color clear = new(0, 0, 0, 0);

    /// <summary>Those on screen.</summary>
    static readonly List<QorMaskAnimation> shown = [];

    Sprite? maskSprite;
    BoxCollider? maskCollider;
    Vector3 wholeSize;
    ColorTween? maskTween;

    BesideWindow? beside;

    /// <summary>The fade-out that runs gives the touches free at its end.</summary>
    bool finishColliderOff;

    /// <summary>Whether a mask takes the touches of something behind it.</summary>
    public static bool Covers(Transform target)
    {
        // Asked in each frame that a finger points somewhere, so without a query and its garbage.
        foreach (var mask in shown)
            if (mask.maskCollider.Alive() is { Enabled: true } && mask.Object.Layer == target.Object.Layer
                && mask.Transform.Position.Z < target.Position.Z)
                return true;
        return false;
    }

    public void StartMask(float time, float alpha) => StartMask(time, alpha, clear);

    public void StartMask(float time, float alpha, Color color)
    {
        Object.SetActive(true);
        SetCollider(true);
        beside.Alive()?.Open();
        finishColliderOff = false;
        // Between two cards it stays dark.
        var present = maskSprite.Alive() is { Enabled: true } sheet ? sheet.Alpha : 0;
        SetSprite(true);
        Play(time, color with { A = alpha }, forward: true, color with { A = present });
    }

    /// <summary>Takes the touches, but nothing is seen.</summary>
    public void StartMaskColliderOnly()
    {
        Object.SetActive(true);
        SetCollider(true);
        beside.Alive()?.Open();
        finishColliderOff = false;
        maskTween.Alive()?.Enabled = false;
        maskSprite.Alive()?.Color = clear;
        SetSprite(false);
    }

    public void CloseMask(float time) => CloseMask(time, clear);

    /// <summary>The colour is the one it fades to, without its alpha.</summary>
    public void CloseMask(float time, Color color)
    {
        if (time > ShortestFade && maskTween != null)
        {
            finishColliderOff = true;
            // It may not be dark yet, or no longer.
            Play(time, maskTween.Color, forward: false, color with { A = 0 });
            return;
        }
        finishColliderOff = false;
        SetSprite(false);
        SetCollider(false);
        Object.SetActive(false);
    }

    /// <summary>
    /// At once, while it still fades out; but for the place of the click that has closed the last window: a second one is not meant for what lies there.
    /// </summary>
    public void GiveTouchesFree()
    {
        if (maskCollider == null || QorSceneManager.Instance.Alive()?.UICamera.Alive() is not { } eye)
            return;
        maskCollider.Center = Transform.ToLocal(eye.ScreenToWorld(new(Input.Pointer, 0))) with { Z = 0 };
        maskCollider.Size = wholeSize * (ClickSize / Transform.LocalScale.X);
    }

    protected override void CreationStep()
    {
        maskSprite = Get<Sprite>();
        maskCollider = Get<BoxCollider>();
        wholeSize = maskCollider.Alive()?.Size ?? default;
        maskTween = Get<ColorTween>();
        beside = Get<BesideWindow>();
        maskSprite.Alive()?.Color = clear;
        SetSprite(false);
        if (maskTween == null)
            return;
        maskTween.From = maskTween.To = clear;
        maskTween.EventReceiver = Object;
        maskTween.CallWhenFinished = nameof(MaskFinished);
        maskTween.Enabled = false;
    }

    protected override void EnableStep()
    {
        shown.Add(this);
        Device.Notifications.IsBehindWindow = true;
    }

    protected override void DisableStep()
    {
        shown.Remove(this);
        Device.Notifications.IsBehindWindow = shown.Count > 0;
    }

    void MaskFinished()
    {
        if (maskSprite == null || maskSprite.Alpha >= Invisible)
            return;
        SetSprite(false);
        if (finishColliderOff)
            SetCollider(false);
        if (maskCollider == null || !maskCollider.Enabled)
            Object.SetActive(false);
    }

    void Play(float time, Color to, bool forward, Color from)
    {
        if (maskTween == null)
            return;
        (maskTween.From, maskTween.To, maskTween.Duration) = (from, to, time);
        maskTween.Restart(forward);
    }

    void SetSprite(bool on) => maskSprite.Alive()?.Enabled = on;

    void SetCollider(bool on)
    {
        if (maskCollider != null)
            (maskCollider.Enabled, maskCollider.Center, maskCollider.Size) = (on, Vector3.Zero, wholeSize);
    }
}
