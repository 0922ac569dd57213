namespace Vantoria.Game.Screens.Older.Map;

/// <summary>The thread on the road from one stage to the next, where the player has come through. It is sewn when a stage opens.</summary>
public class QorStageIconLine : Component
{
    /// <summary>The road begins and ends at the rim of a button.</summary>
    const float Rim = 36;

    /// <summary>Length of a stitch, as a share of the distance between two.</summary>
    const float Fill = 0.86f;

    /// <summary>In the order in which they appear.</summary>
    public Sprite[] Stitches = [];

    /// <summary>By <see cref="COLOR"/>.</summary>
    public Color[] ColorMaterial = [];

    public enum COLOR
    {
        /// <summary>Both stages are won.</summary>
        GREEN = 0,

        /// <summary>The road leads to a stage that isn't cleared yet.</summary>
        AREA = 1,
    }

    /// <summary>On the soft curve that the painted road takes, too.</summary>
    /// <param name="before">The stage before <paramref name="from"/>; on the first road of an isle <paramref name="from"/> itself.</param>
    /// <param name="after">The stage after <paramref name="to"/>; on the last road <paramref name="to"/> itself.</param>
    internal void Lay(Vector3 before, Vector3 from, Vector3 to, Vector3 after)
    {
        var rim = Rim / Vector3.Distance(from, to);
        var last = Along(rim);
        for (var i = 0; i < Stitches.Length; i++)
        {
            var next = Along(rim + (1 - 2 * rim) * (i + 1) / Stitches.Length);
            var (way, node) = (next - last, Stitches[i].Transform);
            node.LocalPosition = (last + next) / 2;
            node.LocalEuler = new(0, 0, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI);
            node.LocalScale = node.LocalScale with { X = way.Length() * Fill };
            last = next;
        }

        Vector3 Along(float t) =>
            .5f * (2 * from + (to - before) * t + (2 * before - 5 * from + 4 * to - after) * t * t
                + (3 * from - before - 3 * to + after) * t * t * t);
    }

    public void UpdateColorMaterial(COLOR color)
    {
        foreach (var stitch in Stitches)
            stitch.Color = ColorMaterial[(int)color];
    }

    /// <param name="sewn">Finished share of the road, from 0 to 1.</param>
    public void UpdateLineeffect(float sewn)
    {
        for (var i = 0; i < Stitches.Length; i++)
            Stitches[i].Enabled = i < sewn * Stitches.Length;
    }
}
