namespace Vantoria.Game.Battle.Hud.Life;

/// <summary>Companions often end up side by side: their bars stand above each other then, so that every name can be read.</summary>
internal sealed class BarRows
{
    /// <summary>Height of a bar with its name, and the gap between two.</summary>
    const float Row = 32, Gap = 6;

    /// <summary>Design units in a second in which a bar rises or sinks.</summary>
    const float Speed = 160;

    /// <summary>The bars of this frame that have their place.</summary>
    readonly List<(Vector2 Place, float Half)> taken = [];

    public void Clear() => taken.Clear();

    /// <summary>Height above its usual place at which a bar stands in this frame; below 0 where it would be hidden above.</summary>
    /// <param name="highest">Nothing is seen above that.</param>
    public float Lift(QorBattleHpGUI bar, Vector3 usual, float highest)
    {
        if (!bar.CheckDisp())
            return bar.lift = 0;
        var (at, half) = (new Vector2(usual.X, usual.Y), bar.HalfWidth);
        var place = Free(at, half, Row);
        if (place.Y > highest)
            place = Free(at, half, -Row);
        taken.Add((place, half));
        var way = Speed * Time.Frame;
        return bar.lift += Math.Clamp(place.Y - usual.Y - bar.lift, -way, way);
    }

    /// <param name="step">Up or down.</param>
    Vector2 Free(Vector2 place, float half, float step)
    {
        // Each step may meet the next one. Less than a whole row, so that rounding never makes a bar meet the one it has just left.
        for (var i = 0; i < taken.Count; i++)
        {
            var (other, otherHalf) = taken[i];
            if (MathF.Abs(other.X - place.X) < half + otherHalf + Gap && MathF.Abs(other.Y - place.Y) <= Row - 1)
            {
                place.Y = other.Y + step;
                i = -1;
            }
        }
        return place;
    }
}
