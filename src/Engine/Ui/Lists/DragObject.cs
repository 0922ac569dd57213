namespace Vantoria.Engine.Ui.Lists;

/// <summary>On a collider: drags a list's container.</summary>
public class DragObject : Component
{
    public Transform? Target;

    /// <summary>Share of the drag on each axis.</summary>
    public Vector2 Scale = Vector2.UnitY;

    /// <summary>Part of the release speed that is kept.</summary>
    public float Momentum = 0.6f;

    /// <summary>Design units.</summary>
    public float WheelStep = 60;

    /// <summary>The list motion that was stopped by the press and must be released.</summary>
    ListMotion? held;

    internal override void Vanish() => Release();

    /// <summary>Stops a list that still glides.</summary>
    public void ResetScroll()
    {
        if (Target != null)
            ListMotion.Stop(Target);
    }

    void OnPress(bool down)
    {
        Release();
        if (!down || !Enabled || Target == null)
            return;
        held = ListMotion.Of(Target);
        held.Hold();
    }

    void OnDrag(Vector2 pixels)
    {
        if (held is { IsHeld: true } && Target != null && Pointer.Current?.Scrolls(pixels * Scale) != false)
            held.Pull(Pointer.Along(Target, pixels) * Scale);
    }

    void OnScroll(float steps)
    {
        if (Enabled && Target != null)
            ListMotion.Of(Target).Push(WheelWay(Scale) * WheelStep * steps);
    }

    /// <summary>Direction in which scrolling up moves a list: a vertical one down, a horizontal one right.</summary>
    internal static Vector2 WheelWay(Vector2 scale) => scale.Y != 0 ? new(0, -scale.Y) : new(scale.X, 0);

    void Release()
    {
        held?.Release(Momentum);
        held = null;
    }
}
