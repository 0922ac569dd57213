using static System.MathF;

namespace Vantoria.Content.Art.Pictures;

/// <summary>
/// Draws toys without a graphics card, with the same light, grain and ink line as the game's shaders: for icons and painted scenes. They are
/// seen as in a battle: what is ahead lies to the right.
/// </summary>
internal sealed class ToyPicture
{
    /// <summary>How far the ink line stands back, or it would show through seams between solids.</summary>
    const float InkDepth = .05f;

    static readonly Vector3 sun = Maths.Normal(new(-.36f, .70f, -.62f)), shade = new(.718f, .561f, .706f), rim = new(1, .914f, .753f);
    static readonly Vector3 shine = Maths.Normal(sun - Vector3.UnitZ);

    /// <param name="View">To the right, up and away from the eye.</param>
    record struct Corner(Vector3 View, Vector3 Normal, Vector3 Local, Vector2 Uv, Vector3 Color);

    readonly List<(Corner[] Corners, ushort[] Solids, ushort[] Face, Canvas? Paint)> toys = [];

    /// <summary>Around everything that was added: to the right and up.</summary>
    public Vector2 Low { get; private set; } = new(float.MaxValue);

    public Vector2 High { get; private set; } = new(float.MinValue);

    /// <summary>A thing that does not bend.</summary>
    public ToyPicture Add(ModelMesh mesh, Matrix4x4 place) => Add(mesh, _ => place, null);

    /// <param name="pose">Where each node takes what hangs on it.</param>
    public ToyPicture Add(ModelMesh mesh, Dictionary<string, Matrix4x4> pose, Matrix4x4 place, FaceLook face)
    {
        Matrix4x4[] bones = [.. mesh.Bones.Select((bone, i) => mesh.Binding[i] * pose[bone] * place)];
        return Add(mesh, bone => bones[bone], FacePainter.Paint(face));
    }

    /// <summary>Draws a part of the view, given in units, onto a canvas of that size in pixels.</summary>
    /// <param name="line">Pixels of the ink line.</param>
    /// <param name="fineness">Each pixel is the mean of so many in both directions.</param>
    public Canvas Draw(Vector2 low, Vector2 high, int width, int height, float line, int fineness = 3)
    {
        int wide = width * fineness, tall = height * fineness;
        var scale = tall / (high.Y - low.Y);
        var depths = new float[wide * tall];
        var colors = new Vector4[wide * tall];
        Array.Fill(depths, float.MaxValue);
        foreach (var (corners, solids, face, paint) in toys)
        {
            Rasterize(corners, solids, 0, (c, _) => new(Shaded(c), 1));
            Rasterize(corners, solids, line * fineness / scale, (c, _) => new(c.Color * c.Color * .30f + new Vector3(.115f, .045f, .085f), 1));
            if (paint != null)
                Rasterize(corners, face, 0, (c, under) => Painted(c, paint, under));
        }

        var canvas = new Canvas(0, 0, width, height, 1);
        for (var y = 0; y < height; y++)
            for (var x = 0; x < width; x++)
            {
                Vector4 sum = default;
                for (var part = 0; part < fineness * fineness; part++)
                    sum += colors[(y * fineness + part / fineness) * wide + x * fineness + part % fineness];
                canvas[x, y] = sum / (fineness * fineness);
            }
        return canvas;

        // With an outline the backs of the triangles are drawn, blown up by its width.
        void Rasterize(Corner[] corners, ushort[] triangles, float outline, Func<Corner, Vector4, Vector4> color)
        {
            for (var t = 0; t < triangles.Length; t += 3)
            {
                Corner a = corners[triangles[t]], b = corners[triangles[t + 1]], c = corners[triangles[t + 2]];
                Vector2 pa = OnPaper(a), pb = OnPaper(b), pc = OnPaper(c);
                var area = Cross(pb - pa, pc - pa);
                if (outline > 0 ? area >= 0 : area <= 0)
                    continue;
                Vector2 least = Vector2.Min(pa, Vector2.Min(pb, pc)), most = Vector2.Max(pa, Vector2.Max(pb, pc));
                for (var y = Math.Max(0, (int)least.Y); y <= Math.Min(tall - 1, (int)most.Y); y++)
                    for (var x = Math.Max(0, (int)least.X); x <= Math.Min(wide - 1, (int)most.X); x++)
                    {
                        var p = new Vector2(x + .5f, y + .5f);
                        float u = Cross(pb - p, pc - p) / area, v = Cross(pc - p, pa - p) / area, w = 1 - u - v;
                        if (u < 0 || v < 0 || w < 0)
                            continue;
                        var depth = a.View.Z * u + b.View.Z * v + c.View.Z * w + (outline > 0 ? InkDepth : 0);
                        var at = y * wide + x;
                        if (depth >= depths[at])
                            continue;
                        colors[at] = color(new(default, a.Normal * u + b.Normal * v + c.Normal * w, a.Local * u + b.Local * v + c.Local * w,
                            a.Uv * u + b.Uv * v + c.Uv * w, a.Color * u + b.Color * v + c.Color * w), colors[at]);
                        depths[at] = depth;
                    }
            }

            Vector2 OnPaper(Corner corner)
            {
                var place = corner.View + corner.Normal * outline;
                return new((place.X - low.X) * scale, (high.Y - place.Y) * scale);
            }
        }
    }

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    static Vector3 ToView(Vector3 v) => new(v.Z, v.Y, -v.X);

    static Vector4 Painted(Corner c, Canvas paint, Vector4 under)
    {
        var ink = paint.Pixel(c.Uv.X * paint.Width - .5f, (1 - c.Uv.Y) * paint.Height - .5f);
        var lit = Canvas.Smooth(-.08f, .12f, Vector3.Dot(Maths.Normal(c.Normal), sun) + .35f);
        var light = Maths.Lerp(shade * .5f + new Vector3(.5f), Vector3.One, lit);
        return new Vector4(ink.AsVector3() * light, ink.W) + under * (1 - ink.W);
    }

    /// <summary>Two tones with a woolly border, a sheen where felt turns away, polish on metal and waxed wood.</summary>
    static Vector3 Shaded(Corner c)
    {
        Vector3 n = Maths.Normal(c.Normal), p = c.Local;
        var stuff = c.Uv.X * 3;
        var grain = stuff < .5f ? new Vector2(p.X, p.Y) * 3.4f + new Vector2(p.Z * 2.3f)
            : stuff < 1.5f ? new(Atan2(p.X, p.Z) * 2.4f, p.Y * .55f) : new((p.X + p.Z) * 2.6f, p.Y * .3f);
        var hair = Fibres.At(grain.X * 256, grain.Y * 256) * (stuff > 2.5f ? .09f : .45f);
        float facing = Vector3.Dot(n, sun) + c.Uv.Y * .5f + hair * .10f, height = n.Y * .5f + .5f;
        var own = c.Color * (1 + hair * (stuff is > .5f and < 1.5f ? .55f : stuff > 1.5f ? .34f : .17f));
        var color = Maths.Lerp(own * shade * Maths.Lerp(.80f, 1.06f, height), own, Canvas.Smooth(-.08f, .12f, facing));
        color = Maths.Lerp(color, own * 1.07f + new Vector3(.02f, .017f, .01f),
            Canvas.Smooth(.50f, .95f, facing)) * Maths.Lerp(.88f, 1.04f, height);
        float away = 1 - Max(-n.Z, 0), polish = Vector3.Dot(n, shine);
        if (stuff < 1.5f)
            return color + (own * .5f + new Vector3(.06f)) * rim * Canvas.Smooth(.42f, .95f, away) * Canvas.Smooth(-.5f, .6f,
                n.Y - n.X * .3f) * .55f;
        if (stuff < 2.5f)
            return color + new Vector3(.20f, .17f, .11f) * Canvas.Smooth(.90f, .985f, polish);
        return color + new Vector3(.62f, .58f, .46f) * Canvas.Smooth(.90f, .95f, polish)
            + rim * .32f * Canvas.Smooth(.60f, .78f, away) * Canvas.Smooth(-.3f, .2f, -n.Y);
    }

    ToyPicture Add(ModelMesh mesh, Func<int, Matrix4x4> bone, Canvas? paint)
    {
        var corners = Array.ConvertAll(mesh.Vertices, v =>
        {
            var share = (v.Weights & 255) / 255f;
            var to = mesh.Bones.Length == 0 ? bone(0) : bone((int)(v.Bones & 255)) * share + bone((int)(v.Bones >> 8 & 255)) * (1 - share);
            var view = ToView(Vector3.Transform(v.Place, to));
            Low = Vector2.Min(Low, new(view.X, view.Y));
            High = Vector2.Max(High, new(view.X, view.Y));
            return new Corner(view, Maths.Normal(ToView(Vector3.TransformNormal(v.Normal, to))), v.Place, v.Uv,
                new Vector3(v.Color & 255, v.Color >> 8 & 255, v.Color >> 16 & 255) / 255);
        });
        toys.Add((corners, mesh.Solids, mesh.Face, paint));
        return this;
    }
}
