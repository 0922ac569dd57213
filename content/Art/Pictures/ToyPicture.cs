using static System.MathF;

namespace Vantoria.Content.Art.Pictures;

/// <summary>
/// Renders figures without a graphics card, with the same light, grain and outline as the game's shaders: for icons and painted scenes. They are seen
/// as in a battle, facing right.
/// </summary>
internal sealed class ToyPicture
{
    static readonly Vector3 sun = Maths.Normal(new(-.36f, .70f, -.62f)), shade = new(.718f, .561f, .706f), rim = new(1, .914f, .753f);
    static readonly Vector3 shine = Maths.Normal(sun - Vector3.UnitZ);

    readonly List<(ToyCorner[] Corners, ushort[] Solids, ushort[] Face, FaceLook? Look)> toys = [];

    /// <summary>Around everything that was added: to the right and up.</summary>
    public Vector2 Low { get; private set; } = new(float.MaxValue);

    public Vector2 High { get; private set; } = new(float.MinValue);

    /// <summary>A thing that does not bend.</summary>
    public ToyPicture Add(ModelMesh mesh, Matrix4x4 place) => Add(mesh, _ => place, null);

    /// <param name="pose">Matrix of each node.</param>
    public ToyPicture Add(ModelMesh mesh, Dictionary<string, Matrix4x4> pose, Matrix4x4 place, FaceLook? face)
    {
        Matrix4x4[] bones = [.. mesh.Bones.Select((bone, i) => mesh.Binding[i] * pose[bone] * place)];
        return Add(mesh, bone => bones[bone], face);
    }

    /// <summary>All toys of another picture.</summary>
    public ToyPicture Add(ToyPicture other)
    {
        toys.AddRange(other.toys);
        (Low, High) = (Vector2.Min(Low, other.Low), Vector2.Max(High, other.High));
        return this;
    }

    /// <summary>Draws a part of the view, given in units, onto a canvas of that size in pixels.</summary>
    /// <param name="line">Pixels of the ink line.</param>
    /// <param name="fineness">Each pixel is the mean of so many in both directions.</param>
    public Canvas Draw(Vector2 low, Vector2 high, int width, int height, float line, int fineness = 3)
    {
        var sheet = new ToySheet(low, high, width * fineness, height * fineness);
        foreach (var (corners, solids, face, look) in toys)
        {
            sheet.Add(corners, solids, 0, (c, _) => new(Shaded(c), 1));
            sheet.Add(corners, solids, line * fineness, (c, _) => new(c.Color * c.Color * .30f + new Vector3(.115f, .045f, .085f), 1));
            if (look == null)
                continue;
            var paint = FacePainter.Paint(look);
            sheet.Add(corners, face, 0, (c, under) => Painted(c, paint, under));
        }
        return sheet.Shrunk(fineness);
    }

    /// <summary>The silhouette as a bit mask: one number for each row.</summary>
    /// <param name="size">Size of the square part of the view that begins at <paramref name="low"/>, in units.</param>
    /// <param name="side">Width in pixels, at most 64.</param>
    public ulong[] Outline(Vector2 low, float size, int side)
    {
        var rows = new ulong[side];
        foreach (var (corners, solids, _, _) in toys)
        {
            var places = Array.ConvertAll(corners, c => (new Vector2(c.View.X, c.View.Y) - low) * (side / size));
            for (var t = 0; t < solids.Length; t += 3)
                Fill(rows, places[solids[t]], places[solids[t + 1]], places[solids[t + 2]]);
        }
        return rows;
    }

    /// <summary>Fills all rows whose middle the triangle crosses.</summary>
    static void Fill(ulong[] rows, Vector2 a, Vector2 b, Vector2 c)
    {
        int from = (int)Max(0, Ceiling(Min(a.Y, Min(b.Y, c.Y)) - .5f)), to = (int)Min(rows.Length - 1, Floor(Max(a.Y, Max(b.Y, c.Y)) - .5f));
        for (var row = from; row <= to; row++)
        {
            float y = row + .5f, left = float.MaxValue, right = float.MinValue;
            foreach (var (p, q) in (ReadOnlySpan<(Vector2, Vector2)>)[(a, b), (b, c), (c, a)])
            {
                if (p.Y > y == q.Y > y)
                    continue;
                var x = p.X + (q.X - p.X) * (y - p.Y) / (q.Y - p.Y);
                (left, right) = (Min(left, x), Max(right, x));
            }
            int first = (int)Max(0, Ceiling(left - .5f)), last = (int)Min(rows.Length - 1, Floor(right - .5f));
            if (first <= last)
                rows[row] |= ulong.MaxValue >> (63 - (last - first)) << first;
        }
    }

    static Vector3 ToView(Vector3 v) => new(v.Z, v.Y, -v.X);

    static Vector4 Painted(ToyCorner c, Canvas paint, Vector4 under)
    {
        var ink = paint.Pixel(c.Uv.X * paint.Width - .5f, (1 - c.Uv.Y) * paint.Height - .5f);
        var lit = Canvas.Smooth(-.08f, .12f, Vector3.Dot(Maths.Normal(c.Normal), sun) + .35f);
        var light = Maths.Lerp(shade * .5f + new Vector3(.5f), Vector3.One, lit);
        return new Vector4(ink.AsVector3() * light, ink.W) + under * (1 - ink.W);
    }

    /// <summary>Two tones with a woolly border, a sheen where felt turns away, polish on metal and waxed wood.</summary>
    static Vector3 Shaded(ToyCorner c)
    {
        Vector3 n = Maths.Normal(c.Normal), p = c.Local;
        var stuff = c.Uv.X * 3;
        var grain = stuff < .5f ? new Vector2(p.X, p.Y) * 3.4f + new Vector2(p.Z * 2.3f)
            : stuff < 1.5f ? new(Atan2(p.X, p.Z) * 2.4f, p.Y * .55f) : new((p.X + p.Z) * 2.6f, p.Y * .3f);
        var hair = Fibres.At(grain.X * 256, grain.Y * 256) * (stuff > 2.5f ? .09f : .45f);
        float facing = Vector3.Dot(n, sun) + c.Uv.Y * .5f + hair * .10f, height = n.Y * .5f + .5f;
        var own = c.Color * (1 + hair * (stuff is > .5f and < 1.5f ? .55f : stuff > 1.5f ? .34f : .17f));
        var color = Maths.Lerp(own * shade * Maths.Lerp(.80f, 1.06f, height), own, Canvas.Smooth(-.08f, .12f, facing));
        color = Maths.Lerp(color, own * 1.07f + new Vector3(.02f, .017f, .01f), Canvas.Smooth(.50f, .95f, facing))
            * Maths.Lerp(.88f, 1.04f, height);
        float away = 1 - Max(-n.Z, 0), polish = Vector3.Dot(n, shine);
        if (stuff < 1.5f)
            return color + (own * .5f + new Vector3(.06f)) * rim * Canvas.Smooth(.42f, .95f, away)
                * Canvas.Smooth(-.5f, .6f, n.Y - n.X * .3f) * .55f;
        if (stuff < 2.5f)
            return color + new Vector3(.20f, .17f, .11f) * Canvas.Smooth(.90f, .985f, polish);
        return color + new Vector3(.62f, .58f, .46f) * Canvas.Smooth(.90f, .95f, polish)
            + rim * .32f * Canvas.Smooth(.60f, .78f, away) * Canvas.Smooth(-.3f, .2f, -n.Y);
    }

    ToyPicture Add(ModelMesh mesh, Func<int, Matrix4x4> bone, FaceLook? face)
    {
        var corners = Array.ConvertAll(mesh.Vertices, v =>
        {
            var share = (v.Weights & 255) / 255f;
            var to = mesh.Bones.Length == 0 ? bone(0) : bone((int)(v.Bones & 255)) * share + bone((int)(v.Bones >> 8 & 255)) * (1 - share);
            var view = ToView(Vector3.Transform(v.Place, to));
            Low = Vector2.Min(Low, new(view.X, view.Y));
            High = Vector2.Max(High, new(view.X, view.Y));
            return new ToyCorner(view, Maths.Normal(ToView(Vector3.TransformNormal(v.Normal, to))), v.Place, v.Uv,
                new Vector3(v.Color & 255, v.Color >> 8 & 255, v.Color >> 16 & 255) / 255);
        });
        toys.Add((corners, mesh.Solids, mesh.Face, face));
        return this;
    }
}
