using Vantoria.Engine.Physics;

namespace Vantoria.Engine.Ui.Lists;

/// <summary>The touch area along which a slider or scroll bar is set.</summary>
static class BarTrack
{
    /// <summary>0 to 1, never not-a-number.</summary>
    internal static float Share(float value) => float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1);

    /// <summary>Pointer position along the track: 0 at the left or lower end, 1 at the other; it may lie beyond.</summary>
    internal static float At(BoxCollider area, BarDirection direction, Pointer pointer)
    {
        var at = pointer.On(area.Transform);
        return direction == BarDirection.Horizontal
            ? (at.X - area.Center.X) / area.Size.X + 0.5f
            : (at.Y - area.Center.Y) / area.Size.Y + 0.5f;
    }
}
