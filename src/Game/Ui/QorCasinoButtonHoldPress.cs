/*
 * Turns a held button into messages for the target: one at the press, then one each time the
 * interval has passed, sent by FrameStep while the pointer stays over the collider. Letting go,
 * leaving the box or a pause sends the release message. OnPress and FrameStep share isPress and
 * nextTime.
 */
namespace Vantoria.Game.Ui;

/// <summary>Sends an event repeatedly while the button is held.</summary>
public class QorCasinoButtonHoldPress : Component
{
    /// <summary>Kept for the owner.</summary>
    public Anchor? uiAnchor;

    /// <summary>Null: the one that shows the screens.</summary>
    public Camera? camera;

    public BoxCollider boxColider;
    public SceneObject? target;
    public string functionNamePress = "", functionNameRelease = "";

    /// <summary>Seconds of real time.</summary>
    public float interval = 0.0333f;

    bool isPress;

    float nextTime;

    public void OnPress(bool pressed)
    {
        isPress = pressed;
        if (!pressed)
        {
            SendEventRelease();
            return;
        }
        SendEventPress();
        // The press has just sent its message, so the first repeat waits a full interval.
        nextTime = Time.RealNow + interval;
    }

    /// <summary>Ends the hold while the finger is still down.</summary>
    public void PressCancel()
    {
        SendEventRelease();
        isPress = false;
    }

    public void SetboxColiderState(bool state) => boxColider.Enabled = state;

    bool IsBoxHit()
    {
        var eye = camera != null ? camera : QorSceneManager.Instance?.UICamera;
        if (eye == null)
            return false;
        var area = boxColider.Bounds;
        // Depth is ignored, only X and Y count. Extents are half sizes: a box 2 wide accepts a
        // pointer up to 1 from its centre.
        var off = Vector3.Abs(eye.ScreenToWorld(new Vector3(Input.Pointer, 0)) - area.Center);
        return off.X <= area.Extents.X && off.Y <= area.Extents.Y;
    }

    void SendEventPress() => Tell(functionNamePress);

    void SendEventRelease() => Tell(functionNameRelease);

    public void SetUIAnchor(Anchor? anchor) => uiAnchor = anchor;

    public void SetCamera(Camera? camera) => this.camera = camera;

    protected override void FrameStep()
    {
        if (!isPress || nextTime >= Time.RealNow)
            return;
        // Counted from now, not from the missed moment, so a frame of 0.1 seconds brings one
        // message at the default interval, not three.
        nextTime = Time.RealNow + interval;
        if (IsBoxHit())
            SendEventPress();
        else
            PressCancel();
    }

    protected override void PauseStep(bool paused)
    {
        if (paused)
            PressCancel();
    }

    void Tell(string function)
    {
        // An empty name switches that message off.
        if (target != null && function != "")
            target.Send(function, Object);
    }
}
