using static System.MathF;

namespace Vantoria.Content.Art.Scenery;

/// <summary>Wool of which one sees every strand: wound balls, twisted threads, knitted cloth.</summary>
internal static class Strands
{
    static readonly Vector3 sun = Maths.Normal(new(-.55f, .62f, .56f));

    static readonly Vector4 shade = Canvas.Rgb(0x4A2A56), warm = Canvas.Rgb(0xFFE2A8);

    /// <summary>How the turns of a ball lie: from the last one, which lies on top, to the first. Middle of the turn, half of its width.</summary>
    static readonly (Vector3 Axis, float Off, float Half)[] turns = [.. ((ReadOnlySpan<(float, float, float, float, float)>)
        [(.35f, .90f, .28f, .06f, .17f), (-.72f, .62f, .30f, -.10f, .21f), (.80f, .46f, .38f, .16f, .20f), (-.12f, .97f, .22f, .34f, .17f),
            (.96f, -.12f, .25f, -.30f, .20f), (-.50f, .80f, .34f, .44f, .19f), (.58f, .74f, .34f, -.42f, .20f)]).ToArray()
        .Select(turn => (Maths.Normal(new(turn.Item1, turn.Item2, turn.Item3)), turn.Item4, turn.Item5))];

    static readonly Vector3 under = Maths.Normal(new(.18f, .94f, .30f));

    /// <summary>A ball of yarn, or a hill of it when its middle lies below the ground.</summary>
    /// <param name="thick">Of one strand, in points.</param>
    /// <param name="turn">Degrees by which all its turns lie aside, so that no two balls are wound alike.</param>
    public static Canvas Wound(this Canvas c, float x, float y, float rx, float ry, int color, float thick, float turn = 0, float shadow = 0,
        float ink = 0, int dark = 0x4A2A56)
    {
        var shape = Shape.Oval(x, y, rx, ry);
        Vector4 tone = Canvas.Rgb(color), low = Canvas.Rgb(dark);
        var (sin, cos) = SinCos(turn * PI / 180);
        var pitch = thick / Min(rx, ry);
        if (shadow > 0)
            c.Shadow(shape, shadow * .3f, -shadow * .4f, shadow, .34f);
        if (ink > 0)
            c.Fill(shape.Grown(ink), Canvas.Ink);
        return c.Fill(shape, (p, _) =>
        {
            var flat = new Vector2((p.X - x) / rx, (p.Y - y) / ry);
            flat = new(flat.X * cos + flat.Y * sin, flat.Y * cos - flat.X * sin);
            var at = new Vector3(flat, Sqrt(Max(0, 1 - flat.LengthSquared())));
            var (axis, across, covered) = (under, Vector3.Dot(at, under), 1f);
            foreach (var (way, off, half) in turns)
            {
                var beside = Vector3.Dot(at, way) - off;
                if (Abs(beside) < half)
                {
                    (axis, across) = (way, beside);
                    break;
                }
                // What lies on top throws its shadow on what is below.
                covered = Min(covered, .62f + .38f * Canvas.Smooth(0, pitch * 1.6f, Abs(beside) - half));
            }
            return Strand(tone, low, at, axis, across / pitch, AlongTurn(at, axis) / pitch, covered, new(sin, cos));
        });
    }

    static float AlongTurn(Vector3 at, Vector3 axis)
    {
        var side = Maths.Normal(Vector3.Cross(axis, Vector3.UnitZ));
        return Atan2(Vector3.Dot(at, side), Vector3.Dot(at, Vector3.Cross(axis, side)));
    }

    /// <summary>One of many strands side by side: round, twisted, with light on the side that looks to the sun.</summary>
    static Vector4 Strand(Vector4 tone, Vector4 low, Vector3 normal, Vector3 axis, float across, float along, float covered, Vector2 turn)
    {
        var round = (across - Floor(across)) * 2 - 1;
        var twist = Sin((along + round * .55f + Floor(across) * .37f) * 4.4f);
        var facing = normal + axis * round * .85f;
        facing = Maths.Normal(new(facing.X * turn.Y - facing.Y * turn.X, facing.Y * turn.Y + facing.X * turn.X, facing.Z));
        var lit = Math.Clamp(Vector3.Dot(facing, sun), 0, 1);
        var hollow = Canvas.Smooth(1, .62f, Abs(round));
        var shown = (.34f + .66f * lit) * (.62f + .38f * hollow) * covered * (1 + twist * .07f);
        var color = Maths.Lerp(low, tone, Math.Clamp(shown * 1.16f, 0, 1)) * (1 + twist * .03f);
        color = Maths.Lerp(color, warm, .34f * lit * lit * lit * hollow);
        return color with { W = 1 };
    }

    /// <summary>A thread of two plies through points, which it follows in soft bends.</summary>
    public static Canvas Thread(this Canvas c, float thick, int color, float shadow, params Vector2[] points)
    {
        var way = Bent(points, Max(2, thick * .8f));
        if (shadow > 0)
            c.Shadow(Shape.Path(thick, thick, way), shadow * .5f, -shadow, shadow, .3f);
        var tone = Canvas.Rgb(color);
        var passed = 0f;
        for (var i = 0; i + 1 < way.Length; i++)
        {
            Vector2 from = way[i], step = way[i + 1] - from;
            var length = step.Length();
            if (length < 1e-4f)
                continue;
            var ahead = step / length;
            var (side, start) = (new Vector2(-ahead.Y, ahead.X), passed);
            c.Fill(Shape.Line(from.X, from.Y, way[i + 1].X, way[i + 1].Y, thick, thick), (p, _) =>
            {
                float across = Vector2.Dot(p - from, side) / thick, along = (start + Vector2.Dot(p - from, ahead)) / thick;
                var bulge = Sqrt(Max(0, 1 - across * across));
                var ply = Sin((along + across * .9f) * 1.9f);
                var lit = Math.Clamp(Vector3.Dot(new(side * across, bulge), sun), 0, 1);
                var shown = Maths.Lerp(Maths.Lerp(tone, shade, .5f), tone, .3f + .7f * lit) * (.94f + .12f * ply);
                return Maths.Lerp(shown, warm, .26f * lit * lit) with { W = 1 };
            });
            passed += length;
        }
        return c;
    }

    /// <summary>A soft line through all points.</summary>
    public static Vector2[] Bent(Vector2[] points, float step)
    {
        var way = new List<Vector2>();
        for (var i = 0; i + 1 < points.Length; i++)
        {
            Vector2 a = points[Math.Max(i - 1, 0)], b = points[i], c = points[i + 1], d = points[Math.Min(i + 2, points.Length - 1)];
            var parts = Math.Max(1, (int)((c - b).Length() / step));
            for (var part = 0; part < parts; part++)
            {
                var t = part / (float)parts;
                way.Add(.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t));
            }
        }
        way.Add(points[^1]);
        return [.. way];
    }

    /// <summary>A thread's end that has come loose from the sky: it hangs, curls, and frays.</summary>
    public static Canvas LooseEnd(this Canvas c, float x, float top, float length, float thick, int color, float curl = 1)
    {
        var low = top - length;
        var around = thick * 5.2f * Abs(curl);
        var side = Sign(curl);
        c.Thread(thick, color, thick * .8f, new(x, top + 20), new(x + side * length * .05f, top - length * .45f), new(x - side * length * .03f, low),
            new(x + side * around * .7f, low - around * 1.1f), new(x + side * around * 1.9f, low - around * .2f),
            new(x + side * around * 1.2f, low + around * .75f), new(x + side * around * .55f, low + around * .1f));
        return c;
    }

    /// <summary>Knitted cloth: columns of stitches, each of two strands that lean to each other.</summary>
    /// <param name="stitch">Width of one.</param>
    /// <param name="rows">Colours from the top on, repeated.</param>
    public static Canvas Knit(this Canvas c, Shape shape, float stitch, int[] rows, float top, float ink = 0, float shadow = 0)
    {
        var high = stitch * .78f;
        Vector4[] tones = [.. rows.Select(row => Canvas.Rgb(row))];
        if (shadow > 0)
            c.Shadow(shape, shadow * .3f, -shadow * .5f, shadow, .34f);
        if (ink > 0)
            c.Fill(shape.Grown(ink), Canvas.Ink);
        return c.Fill(shape, (p, edge) =>
        {
            var column = p.X / stitch;
            var side = (column - Floor(column)) * 2 - 1;
            // Each half of a stitch climbs outwards, so the pattern is a V.
            var row = (top - p.Y) / high + Abs(side) * .95f;
            float number = Floor(row), along = row - number;
            var across = Abs(side) * 2 - 1;
            float bulge = Sqrt(Max(0, 1 - across * across)), bend = 1 - Pow(Abs(along * 2 - 1), 3);
            var tone = tones[(int)Maths.Repeat(number, tones.Length)];
            var lit = .44f + .56f * Math.Clamp(bulge * .7f + bend * .42f - across * Sign(side) * .16f, 0, 1);
            var hair = 1 + Fibres.At(p.X * 1.6f, p.Y * 1.6f) * .05f + Sin((along + across * .4f) * 12) * .035f;
            var shown = Maths.Lerp(shade, tone, lit) * hair;
            return Maths.Lerp(shown, warm, .16f * Canvas.Smooth(.86f, 1, lit) + .22f * Canvas.Smooth(-7, 0, edge)) with { W = 1 };
        });
    }

    /// <summary>The middle of the eye of a needle tower.</summary>
    public static Vector2 EyeOf(float x, float y, float high, float lean) =>
        new(x + Sin(lean * PI / 180) * high * .87f, y + Cos(lean * PI / 180) * high * .87f);

    /// <summary>A needle stuck into a hill, as tall as a tower; the evening shines through its eye.</summary>
    public static Canvas NeedleTower(this Canvas c, float x, float y, float high, float lean, int steel = 0x9AA0CC)
    {
        var wide = high * .026f;
        var eye = EyeOf(x, y, high, lean);
        var up = (eye - new Vector2(x, y)) / (high * .87f);
        var blade = Shape.Line(x, y, eye.X, eye.Y, wide * .7f, wide).Melt(Shape.Oval(eye.X, eye.Y, wide * 1.9f, high * .13f, -lean), wide * 1.2f);
        var hole = Shape.Oval(eye.X, eye.Y, wide * .95f, high * .088f, -lean);
        c.Shadow(blade - hole, 5, -3, 6, .24f).Glow(eye.X, eye.Y, high * .2f, high * .2f, 0xFFC468, .7f);
        var side = new Vector2(up.Y, -up.X);
        Vector4 tone = Canvas.Rgb(steel), deep = Canvas.Rgb(0x4E4478), bright = Canvas.Rgb(0xFFFAEE), sky = Canvas.Rgb(0xFFB070);
        c.Fill(blade - hole, (p, edge) =>
        {
            var across = Vector2.Dot(p - new Vector2(x, y), side) / wide;
            var shown = Maths.Lerp(Maths.Lerp(tone, deep, Canvas.Smooth(-.2f, .9f, across)), bright, Exp(-Pow((across + .42f) / .20f, 2)) * .9f);
            shown = Maths.Lerp(shown, sky, Exp(-Pow((across - .80f) / .22f, 2)) * .7f);
            return Maths.Lerp(shown, across < 0 ? bright : sky, .6f * Canvas.Smooth(-2.4f, 0, edge)) with { W = 1 };
        });
        return c;
    }
}
