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

    /// <summary>Height above its usual place at which a bar stands in this frame.</summary>
    public float Lift(QorBattleHpGUI bar, Vector3 usual)
    {
        if (!bar.CheckDisp())
            return bar.lift = 0;
        var (place, half) = (new Vector2(usual.X, usual.Y), bar.HalfWidth);
        // Each step up may meet the next one. Less than a whole row, so that rounding never makes a bar meet the one it has just left.
        for (var i = 0; i < taken.Count; i++)
        {
            var (other, otherHalf) = taken[i];
            if (MathF.Abs(other.X - place.X) < half + otherHalf + Gap && MathF.Abs(other.Y - place.Y) <= Row - 1)
            {
                place.Y = other.Y + Row;
                i = -1;
            }
        }
        taken.Add((place, half));
        var way = Speed * Time.Frame;
        return bar.lift += Math.Clamp(place.Y - usual.Y - bar.lift, -way, way);
    }
}
