using System.Collections;

namespace Vantoria.Game.Ui.Frame;

/// <summary>Opens a window with up to four movements at once, and closes it by playing them backwards.</summary>
public partial class QorWindowBase : Component
{
    /// <summary>Smallest scale: practically invisible, but unlike 0 it can be scaled up again.</summary>
    const float NoSize = 0.0000001f;

    /// <summary>Shows the window's list or model; switched on once the window has come in.</summary>
    public Camera? ViewCamera;
    public Viewport? Viewport;

    public Table? uTable;

    /// <summary>Seconds until the window's camera shows something.</summary>
    public float EnableTime;

    public PositionTween? tPosition;
    public SceneObject? PositionBase;
    public ScaleTween? tScale;
    public SceneObject? ScaleBase;
    public QorTweenColorRoot? tColorRoot;
    public RotationTween? tRotation;
    public SceneObject? RotationBase;

    /// <summary>The closed window is destroyed: this object, or the window itself.</summary>
    public bool isDestroy;
    public SceneObject? DestroyObj;

    /// <summary>Seconds; at least as long as the longest movement.</summary>
    public float DestroyWaitTime;

    public void StartEffect()
    {
        Init();
        StartRoutine(Open());
    }

    public void EndEffect()
    {
        tScale.Alive()?.Play(forward: false);
        tPosition.Alive()?.Play(forward: false);
        tColorRoot.Alive()?.Play(false);
        tRotation.Alive()?.Play(forward: false);
        if (isDestroy)
            CallLater(nameof(DestroyWindow), DestroyWaitTime + 0.01f);
    }

    public void Init()
    {
        Transform.LocalScale = Vector3.One;
        if (PositionBase != null && PositionBase != Object)
            PositionBase.Transform.Position = Vector3.Zero;
        ScaleBase.Alive()?.Transform.LocalScale = Vector3.One;
        RotationBase.Alive()?.Transform.LocalEuler = Vector3.Zero;

        tScale.Alive()?.Enabled = false;
        tPosition.Alive()?.Enabled = false;
        tRotation.Alive()?.Enabled = false;
        if (Viewport != null && QorSceneManager.Instance is { } scenes)
            Viewport.SourceCamera = scenes.UICamera;
        ViewCamera.Alive()?.Enabled = false;

        if (!isDestroy)
            return;
        foreach (var tween in (ReadOnlySpan<Tweener?>)[tScale, tPosition, tRotation])
            if (tween != null)
                DestroyWaitTime = Math.Max(DestroyWaitTime, tween.Duration);
        if (tColorRoot != null)
            DestroyWaitTime = Math.Max(DestroyWaitTime, tColorRoot.duration);
    }

    void EnabledCamera() => ViewCamera.Alive()?.Enabled = true;

    void DestroyWindow() => Destroy(DestroyObj != null ? DestroyObj : Object);

    IEnumerator Open()
    {
        yield return Wait.PhysicsStep;
        uTable.Alive()?.Reposition();
        if (ViewCamera != null)
            CallLater(nameof(EnabledCamera), EnableTime);
        if (tScale != null)
        {
            ScaleBase.Alive()?.Transform.LocalScale = new(NoSize);
            tScale.Restart();
        }
        if (tPosition != null)
        {
            PositionBase.Alive()?.Transform.Position = tPosition.From;
            tPosition.Restart();
        }
        tColorRoot.Alive()?.Play(true);
        tRotation.Alive()?.Restart();
        if (PositionBase != null && PositionBase != Object)
            Transform.Position = Vector3.Zero;
    }
}
