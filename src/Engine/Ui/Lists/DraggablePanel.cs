namespace Vantoria.Engine.Ui.Lists;

/// <summary>Beside a clipping panel: lets the player scroll its widgets.</summary>
public sealed class DraggablePanel : Component
{
    /// <summary>Design units of a wheel step.</summary>
    const float WheelStep = 60;

    /// <inheritdoc cref="DragObject.Scale"/>
    public Vector2 Scale = Vector2.UnitY;

    /// <inheritdoc cref="DragObject.Momentum"/>
    public float Momentum = 0.6f;

    /// <summary>Content that fits cannot be dragged.</summary>
    public bool OnlyIfNeeded;

    public ScrollBar? HorizontalBar, VerticalBar;

    Panel? panel;
    Scroller scroller;
    Vector3? home;

    /// <summary>Another area is cut out, and whatever has to be laid out anew for it is done in the next frame.</summary>
    bool isCutAnew;

    /// <summary>It was opened, brought back or filled: once its rows have their places, the first one comes out from under the soft edge.</summary>
    bool isNew;

    /// <summary>The content when it was last measured: lower left and upper right in the panel's units.</summary>
    Vector2 contentFrom, contentTo;

    /// <summary>Design units a second.</summary>
    public Vector2 Speed
    {
        get => scroller.Speed;
        set
        {
            if (value == Vector2.Zero)
            {
                scroller.Speed = value;
                return;
            }
            Measure();
            scroller.Push(Place, default);
            scroller.Speed = value;
        }
    }

    /// <summary>Bounding box of all widgets below, in local space.</summary>
    public Bounds Content =>
        WidgetArea.Below(Transform, Transform, out var from, out var to) ? new((from + to) / 2, (to - from) / 2) : default;

    public bool CanMove
    {
        get
        {
            Measure();
            return !OnlyIfNeeded || Overflows;
        }
    }

    protected internal override void EnableStep()
    {
        panel = Get<Panel>();
        home ??= Transform.LocalPosition;
        isNew = true;
        BindBars();
    }

    protected internal override void DisableStep() => scroller.Stop();

    protected internal override void FrameStep()
    {
        if (isCutAnew)
        {
            isCutAnew = false;
            Measure();
            // What fits now lies as it was laid out: at the window's end its soft edge would cut it.
            if (Overflows)
                Scroll(0);
            else
                ResetPosition();
        }
        if (isNew)
        {
            isNew = false;
            ClearFirstRow();
        }
        if (!scroller.IsMoving)
            return;
        Place = scroller.Step(Place, Time.SteadyFrame);
        ShowOnBars();
    }

    /// <summary>Scrolls back to the position at which it was first enabled.</summary>
    public void ResetPosition()
    {
        DisableSpring();
        if (home is { } place)
            MoveTo(Transform, panel, place);
        UpdateBars();
    }

    /// <summary>Scrolls down to the last row, if the window does not show it.</summary>
    public void ShowEnd()
    {
        ResetPosition();
        Move(new(0, Math.Max(View.From.Y - contentFrom.Y, 0) * Size.Y));
    }

    /// <summary>Shows the list through another window, as after the device was turned. It is given as it lies before anything is scrolled.</summary>
    public void CutOut(Vector4 window)
    {
        DisableSpring();
        panel ??= Get<Panel>();
        if (panel == null)
            return;
        var scrolled = home is { } place ? (Place - new Vector2(place.X, place.Y)) / Size : default;
        panel.ClipRange = window - new Vector4(scrolled, 0, 0);
        isCutAnew = true;
    }

    /// <summary>Design units; the clip range follows.</summary>
    public void Move(Vector2 by)
    {
        Place += by;
        ShowOnBars();
    }

    /// <summary>Wheel steps; 0 only settles the position.</summary>
    public void Scroll(float steps)
    {
        Measure();
        if (steps != 0 && (!OnlyIfNeeded || Overflows))
            scroller.Push(Place, DragObject.WheelWay(Scale) * WheelStep * steps);
        else if (!scroller.IsMoving)
            Move(Correction());
    }

    /// <summary>Updates the scroll bars after the content changed.</summary>
    public void UpdateBars()
    {
        isNew = true;
        BindBars();
        Measure();
        ShowOnBars();
    }

    public void DisableSpring()
    {
        scroller.Stop();
        if (Get<SpringScroll>() is { } spring)
            spring.Enabled = false;
    }

    /// <summary>Moves a panel's object; the clipped area stays at its place on the screen.</summary>
    internal static void MoveTo(Transform node, Panel? panel, Vector3 place)
    {
        var by = place - node.LocalPosition;
        if (by == Vector3.Zero)
            return;
        node.LocalPosition = place;
        if (panel == null)
            return;
        var scale = node.LocalScale;
        panel.ClipRange -= new Vector4(by.X / scale.X, by.Y / scale.Y, 0, 0);
    }

    internal void Press(bool down)
    {
        if (!down)
        {
            scroller.Release(Momentum);
            return;
        }
        if (!Enabled || !CanMove)
            return;
        DisableSpring();
        scroller.Hold(Place);
    }

    internal void Drag(Vector2 pixels)
    {
        if (!scroller.IsHeld || Pointer.Current?.Scrolls(pixels * Scale) == false)
            return;
        Place = scroller.Pull(Pointer.Along(Transform, pixels) * Scale);
        ShowOnBars();
    }

    /// <summary>The player or the game moved a bar.</summary>
    internal void FollowBars()
    {
        Measure();
        var (viewFrom, viewTo) = View;
        var hidden = contentTo - contentFrom - (viewTo - viewFrom);
        var by = Vector2.Zero;
        if (HorizontalBar != null && hidden.X > 0)
            by.X = viewFrom.X - contentFrom.X - HorizontalBar.Value * hidden.X;
        if (VerticalBar != null && hidden.Y > 0)
            by.Y = VerticalBar.Value * hidden.Y - (contentTo.Y - viewTo.Y);
        scroller.Stop();
        Place += by * Size;
    }

    Vector2 Place
    {
        get => new(Transform.LocalPosition.X, Transform.LocalPosition.Y);
        set => MoveTo(Transform, panel, new(value, Transform.LocalPosition.Z));
    }

    /// <summary>
    /// The clipped area in the panel's units, infinite on an axis without clipping. Whatever has to be scrolled there comes out from under the soft edge;
    /// what fits is not moved for its sake.
    /// </summary>
    (Vector2 From, Vector2 To) View
    {
        get
        {
            if (panel == null || panel.Clipping == Clipping.None)
                return (new(float.NegativeInfinity), new(float.PositiveInfinity));
            var (range, soft, content) = (panel.ClipRange, panel.Clipping == Clipping.Soft ? panel.ClipSoftness : default, contentTo - contentFrom);
            var half = new Vector2(Half(range.Z, soft.X, content.X), Half(range.W, soft.Y, content.Y));
            return (new Vector2(range.X, range.Y) - half, new Vector2(range.X, range.Y) + half);

            static float Half(float range, float soft, float content) =>
                range == 0 ? float.PositiveInfinity : content > range ? Math.Max(range / 2 - soft, 0) : range / 2;
        }
    }

    /// <summary>The panel's own scale: places are in the parent's units.</summary>
    Vector2 Size => new(Transform.LocalScale.X, Transform.LocalScale.Y);

    bool Overflows
    {
        get
        {
            var (viewFrom, viewTo) = View;
            var (size, room) = (contentTo - contentFrom, viewTo - viewFrom);
            return Scale.X != 0 && size.X > room.X || Scale.Y != 0 && size.Y > room.Y;
        }
    }

    /// <summary>Looks at the content, and sets how far the panel may go from here.</summary>
    void Measure()
    {
        if (!WidgetArea.Below(Transform, Transform, out var from, out var to))
            from = to = default;
        (contentFrom, contentTo) = (new(from.X, from.Y), new(to.X, to.Y));

        var (viewFrom, viewTo) = View;
        scroller.LimitFrom(Place, (viewTo - contentTo) * Size, (viewFrom - contentFrom) * Size);
    }

    /// <summary>Begins where the player could scroll to. Otherwise the first turn of the wheel would move a list that is at its top.</summary>
    void ClearFirstRow()
    {
        if (panel is not { Clipping: Clipping.Soft } || Transform.LocalPosition != home || scroller.IsMoving)
            return;
        Measure();
        var hidden = contentTo.Y - View.To.Y;
        // A list with more above its window was opened further down.
        if (Scale.Y != 0 && Overflows && hidden > 0 && hidden < panel.ClipSoftness.Y + 1)
            Move(new(0, -hidden * Size.Y));
    }

    /// <summary>Offset that brings the content back into view, as after rows were removed.</summary>
    Vector2 Correction()
    {
        var (viewFrom, viewTo) = View;
        Vector2 low = contentFrom - viewFrom, high = viewTo - contentTo;
        return new Vector2(Closing(low.X, high.X), Closing(low.Y, high.Y)) * Size;

        // Gaps between view and content at the lower and the upper end; negative where content is hidden.
        static float Closing(float low, float high) =>
            low > 0 && high < 0 ? -Math.Min(low, -high) : high > 0 && low < 0 ? Math.Min(high, -low) : 0;
    }

    void BindBars()
    {
        HorizontalBar.Alive()?.Panel = this;
        VerticalBar.Alive()?.Panel = this;
    }

    void ShowOnBars()
    {
        if (HorizontalBar == null && VerticalBar == null)
            return;
        var (viewFrom, viewTo) = View;
        var (size, room) = (contentTo - contentFrom, viewTo - viewFrom);
        HorizontalBar.Alive()?.Show(viewFrom.X - contentFrom.X, size.X, room.X);
        VerticalBar.Alive()?.Show(contentTo.Y - viewTo.Y, size.Y, room.Y);
    }
}
