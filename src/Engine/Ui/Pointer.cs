using Vantoria.Engine.Drawing;
using Vantoria.Engine.Physics;

namespace Vantoria.Engine.Ui;

/// <summary>A finger or the mouse, and the control that it presses.</summary>
sealed class Pointer
{
    // Pixels. A button shrinks under the finger, so its rim may have slipped away from a finger that lay still.
    const float Still = 4;

    static readonly object yes = true, no = false;

    /// <summary>How far a list was scrolled under this press, in pixels.</summary>
    Vector2 scrolled;

    bool scrolledAList;
    Vector2 pressedAt;
    Collider? collider;

    /// <summary>The pointer whose message is being sent: controls read the touched position from it.</summary>
    internal static Pointer? Current { get; private set; }

    /// <summary>Of those that are down the first one, also after its release.</summary>
    internal static Pointer? First { get; private set; }

    internal bool HasWandered { get; private set; }

    internal Vector2 Position { get; private set; }

    /// <summary>Whether it is pressed, also when it hit no object.</summary>
    internal bool IsDown { get; private set; }

    /// <summary>Camera whose view was pressed.</summary>
    internal Camera? Camera { get; private set; }

    internal SceneObject? Pressed => collider != null ? collider.Object : null;

    internal void Down(Vector2 at)
    {
        IsDown = true;
        Position = pressedAt = at;
        scrolled = default;
        scrolledAList = HasWandered = false;
        if (First is not { IsDown: true })
            First = this;
        collider = UiInput.Find(at, out var camera);
        Camera = camera;
        UiInput.LeaveText(Pressed);
        Tell(Pressed, "OnPress", yes);
    }

    internal void Move(Vector2 to)
    {
        var by = to - Position;
        if (by == Vector2.Zero)
            return;
        Position = to;
        HasWandered |= IsDown && Vector2.Distance(pressedAt, to) > UiInput.DragDistance;
        if (Pressed is { } pressed)
            Tell(pressed, "OnDrag", by);
    }

    internal void Up()
    {
        var pressed = Pressed;
        var clicks = pressed != null && !scrolledAList && IsOver(pressed);
        Release();
        if (clicks)
            Tell(pressed, "OnClick");
    }

    /// <summary>Ends the press without a click when the pressed control has become inactive.</summary>
    internal void LetGoOfTheGone()
    {
        if (collider is not null && !(collider != null && collider.Running))
            Release();
    }

    internal void Release()
    {
        var pressed = Pressed;
        IsDown = false;
        collider = null;
        Tell(pressed, "OnPress", no);
    }

    /// <summary>
    /// Whether a list follows the finger, which went so many pixels in its direction. It doesn't while the finger only trembles; a press that scrolls is
    /// no click.
    /// </summary>
    internal bool Scrolls(Vector2 pixels)
    {
        scrolled += pixels;
        return scrolledAList |= scrolled.Length() > UiInput.DragDistance;
    }

    internal void ForgetClick() => scrolledAList = true;

    /// <summary>Projects the pointer onto a node's plane, in that node's local units.</summary>
    internal Vector2 On(Transform plane)
    {
        if (Camera == null)
            return default;
        var ray = Camera.ScreenRay(Position);
        var (from, way) = (plane.ToLocal(ray.Origin), plane.VectorToLocal(ray.Direction));
        var hit = way.Z == 0 ? from : from - way * (from.Z / way.Z);
        return new(hit.X, hit.Y);
    }

    /// <summary>Converts pixels to the local units of a node's parent.</summary>
    internal static Vector2 Along(Transform node, Vector2 pixels) =>
        Along(node, pixels, Current?.Camera ?? UiInput.ViewOf(node.Object.Layer));

    internal static Vector2 Along(Transform node, Vector2 pixels, Camera? camera)
    {
        if (camera == null)
            return default;
        var from = camera.WorldToScreen(node.Position);
        var way = camera.ScreenToWorld(from + new Vector3(pixels, 0)) - camera.ScreenToWorld(from);
        if (node.Parent is { } parent)
            way = parent.VectorToLocal(way);
        return new(way.X, way.Y);
    }

    bool IsOver(SceneObject pressed)
    {
        if (ReferenceEquals(UiInput.TargetAt(Position), pressed))
            return true;
        if ((Position - pressedAt).Length() > Still || Camera == null)
            return false;
        var middle = Camera.WorldToScreen(collider!.Bounds.Center);
        return ReferenceEquals(UiInput.TargetAt(Vector2.Lerp(Position, new(middle.X, middle.Y), 0.1f)), pressed);
    }

    void Tell(SceneObject? o, string message, object? argument = null)
    {
        if (o == null)
            return;
        var before = Current;
        Current = this;
        try
        {
            if (argument is null)
                o.Send(message);
            else
                o.Send(message, argument);
        }
        finally
        {
            Current = before;
        }
    }
}
