using Vantoria.Engine.Physics;

namespace Vantoria.Engine.Ui.Lists;

/// <summary>Shows and sets which part of a list is seen.</summary>
public sealed class ScrollBar : Component
{
    /// <summary>Track and thumb.</summary>
    public SlicedSprite? Background, Foreground;

    public BarDirection Direction;
    public EventList<ScrollBar> Changed = new();

    BoxCollider? area;

    /// <summary>The list sets the value, and does not want to be moved by it.</summary>
    bool showing;

    /// <summary>0 left or top, 1 right or bottom.</summary>
    [field: Stored]
    public float Value
    {
        get;
        set
        {
            value = BarTrack.Share(value);
            if (field == value)
                return;
            field = value;
            Place();
            if (!showing)
                Panel.Alive()?.FollowBars();
        }
    }

    /// <summary>Length of the thumb as part of the track.</summary>
    [field: Stored]
    public float BarSize
    {
        get;
        set
        {
            value = BarTrack.Share(value);
            if (field == value)
                return;
            field = value;
            Place();
        }
    } = 1;

    /// <summary>Opacity; at 0 the bar also takes no touches.</summary>
    [field: Stored]
    public float Alpha
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Fade();
        }
    } = 1;

    /// <summary>The list that it moves.</summary>
    internal DraggablePanel? Panel { get; set; }

    BoxCollider? Area => area != null ? area : area = Get<BoxCollider>();

    protected internal override void CreationStep()
    {
        Place();
        if (Alpha != 1)
            Fade();
    }

    protected internal override void StartStep() => Place();

    /// <summary>
    /// The list tells how much of it is hidden before the view, its length and the length of the view. There is no bar while all of it is seen.
    /// </summary>
    internal void Show(float hidden, float length, float view)
    {
        showing = true;
        Alpha = length > view ? 1 : 0;
        BarSize = length > view ? view / length : 1;
        Value = length > view ? hidden / (length - view) : 0;
        showing = false;
    }

    void OnPress(bool down)
    {
        if (down)
            Follow();
    }

    void OnDrag(Vector2 pixels) => Follow();

    void Follow()
    {
        if (!Enabled || Area == null || Pointer.Current is not { } pointer)
            return;
        // The middle of the thumb goes under the finger.
        var at = BarTrack.At(Area, Direction, pointer);
        if (Direction == BarDirection.Vertical)
            at = 1 - at;
        var before = Value;
        Value = BarSize < 1 ? (at - BarSize / 2) / (1 - BarSize) : 0;
        if (Value != before)
            Changed.Raise(this);
    }

    void Place()
    {
        if (Foreground == null || Background == null)
            return;
        var (track, thumb) = (Background.Transform, Foreground.Transform);
        var (middle, room, size) = (track.LocalPosition + ToMiddle(Background), track.LocalScale, thumb.LocalScale);
        if (Direction == BarDirection.Horizontal)
        {
            // Never thinner than wide: a finger must still find it in a long list.
            size.X = Math.Max(room.X * BarSize, Math.Min(size.Y, room.X));
            middle.X += (Value - 0.5f) * (room.X - size.X);
        }
        else
        {
            size.Y = Math.Max(room.Y * BarSize, Math.Min(size.X, room.Y));
            middle.Y += (0.5f - Value) * (room.Y - size.Y);
        }
        thumb.LocalScale = size;
        thumb.LocalPosition = (middle - ToMiddle(Foreground)) with { Z = thumb.LocalPosition.Z };
    }

    /// <summary>Offset from a sprite's position to its centre.</summary>
    static Vector3 ToMiddle(Widget sprite) =>
        new Vector3(sprite.PivotOffset + new Vector2(0.5f, -0.5f), 0) * sprite.Transform.LocalScale;

    void Fade()
    {
        Background.Alive()?.Alpha = Alpha;
        Foreground.Alive()?.Alpha = Alpha;
        Area?.Enabled = Alpha > 0;
    }
}
