using Vantoria.Engine.Drawing;

namespace Vantoria.Engine.Ui.Lists;

/// <summary>Scrolls a list by moving the camera that shows it.</summary>
public sealed class DraggableCamera : Component
{
    /// <summary>Design units of a wheel step.</summary>
    const float WheelStep = 60;

    /// <inheritdoc cref="DragObject.Scale"/>
    public Vector2 Scale = Vector2.UnitY;

    /// <inheritdoc cref="DragObject.Momentum"/>
    public float Momentum = 0.6f;

    /// <summary>The widgets below it are the list; without it the camera has no ends.</summary>
    public Transform? ContentRoot;

    Camera? view;
    Scroller scroller;

    protected internal override void EnableStep()
    {
        view = Get<Camera>();
        scroller.Free();
    }

    protected internal override void DisableStep() => scroller.Stop();

    protected internal override void FrameStep()
    {
        if (scroller.IsMoving)
            Place = scroller.Step(Place, Time.SteadyFrame);
    }

    public void Press(bool down)
    {
        if (!down)
        {
            scroller.Release(Momentum);
            return;
        }
        if (!Running)
            return;
        Measure();
        scroller.Hold(Place);
    }

    public void Drag(Vector2 pixels)
    {
        // The list follows the finger, so the camera goes the other way.
        if (scroller.IsHeld && Pointer.Current?.Scrolls(pixels * Scale) != false)
            Place = scroller.Pull(-Pointer.Along(Transform, pixels, view) * Scale);
    }

    public void Scroll(float steps)
    {
        if (!Running)
            return;
        Measure();
        scroller.Push(Place, -DragObject.WheelWay(Scale) * WheelStep * steps);
    }

    Vector2 Place
    {
        get => new(Transform.LocalPosition.X, Transform.LocalPosition.Y);
        set => Transform.LocalPosition = new(value, Transform.LocalPosition.Z);
    }

    void Measure()
    {
        if (ContentRoot == null || view == null || !WidgetArea.Below(ContentRoot, Transform.Parent, out var from, out var to))
        {
            scroller.Free();
            return;
        }
        var half = new Vector3(view.Size * view.Aspect, view.Size, 0);
        if (Transform.Parent is { } parent)
            half = parent.VectorToLocal(half);
        var reach = new Vector2(half.X, half.Y);
        scroller.LimitFrom(Place, new Vector2(from.X, from.Y) + reach - Place, new Vector2(to.X, to.Y) - reach - Place);
    }
}
