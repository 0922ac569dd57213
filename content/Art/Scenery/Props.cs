/*
 * Draws scenery items onto a Canvas: a caller gives a place, a size and colors as 0xRRGGBB, and a
 * method builds shapes and fills them one over another. Later fills cover earlier ones, so the
 * order of the calls decides what is hidden. Isle sets a House on its turf, Rope can hang
 * Lanterns, and Oven ends with OvenFire. Nothing is kept between calls, and scattered things take
 * their random seed from an argument.
 */
using static System.MathF;

namespace Vantoria.Content.Art.Scenery;

/// <summary>Things that stand in the scenery, painted in felt, wood and brass.</summary>
internal static class Props
{
    /// <summary>
    /// Scales the channels apart and cuts off fractions: 0x7A5244 becomes 0x614136, since 122, 82
    /// and 68 turn into 97, 65 and 54.
    /// </summary>
    static int Darker(int color) => (int)((color >> 16 & 255) * .8f) << 16 | (int)((color >> 8 & 255) * .8f) << 8 | (int)((color & 255) * .8f);

    public static Vector4 Mixed(this Vector4 color, Vector4 other, float share) => Maths.Lerp(color, other, share);

    public static Vector4 Faded(this Vector4 color, float alpha) => color with { W = alpha };

    /// <summary>
    /// The two sines add up to at most .9 of high, so the line stays below y + high, which is
    /// handed over as the upper bound.
    /// </summary>
    static Shape Hills(float y, float high, float wide, float phase) =>
        Shape.Hill(x => y + high * (Sin(x / wide + phase) * .6f + Sin(x / wide * 2.3f + phase * 2) * .3f), -800, 800, -140, y + high);

    public static void Hill(this Canvas c, float y, float high, float wide, float phase, int top, int low, bool sewn = false) =>
        c.Felt(Hills(y, high, wide, phase), top, low, 10, 12, along: sewn ? p => p.X : null, inset: 9);

    public static void Cloud(this Canvas c, float x, float y, float s, int top, int low, float alpha = 1)
    {
        // The four circles reach down to between y - 26 s and y - 30 s. The box begins at y - 23 s
        // and so gives the cloud a flat base, while its upper edge at y + 67 s cuts nothing.
        var cloud = Shape.Circle(x - 62 * s, y, 30 * s).Melt(Shape.Circle(x - 22 * s, y + 16 * s, 42 * s), 10 * s)
            .Melt(Shape.Circle(x + 32 * s, y + 9 * s, 36 * s), 10 * s).Melt(Shape.Circle(x + 72 * s, y - 4 * s, 24 * s), 10 * s)
            & Shape.Box(x, y + 22 * s, 260 * s, 90 * s, 20 * s);
        // Without a shadow, which would darken the lights behind.
        c.Felt(cloud, top, low, 14 * s, alpha > .7f ? 9 * s : 0, alpha: alpha);
    }

    /// <summary>An isle on the wind: turf above, a knotted root below, perhaps a house or a bell.</summary>
    public static void Isle(this Canvas c, float x, float y, float w, int turf, int root, int dark, bool house = false, bool bell = false)
    {
        var below = Shape.Polygon(w * .03f, new(x - w * .46f, y), new(x + w * .46f, y), new(x + w * .25f, y - w * .20f),
            new(x + w * .12f, y - w * .26f), new(x + w * .02f, y - w * .52f), new(x - w * .10f, y - w * .30f), new(x - w * .28f, y - w * .18f));
        if (bell)
        {
            // The cord is painted before the root, whose tip at y - .52 w then hides its upper
            // end.
            c.Fill(Shape.Line(x + w * .02f, y - w * .4f, x + w * .02f, y - w * .62f, 1.6f, 1.6f), dark);
            c.Bell(x + w * .02f, y - w * .72f, w * .12f);
        }
        c.Felt(below, root, dark, w * .05f, w * .05f);
        c.Wool(Shape.Oval(x, y + w * .02f, w * .53f, w * .085f).Melt(Shape.Oval(x - w * .15f, y + w * .07f, w * .24f, w * .09f),
            w * .05f), turf, w * .05f, w * .03f);
        if (house)
            c.House(x + w * .12f, y + w * .08f, w * .0042f, 0xFFF0D2, 0xE8704A);
    }

    /// <summary>A toy house about 60 points wide; its window is lit.</summary>
    public static void House(this Canvas c, float x, float y, float s, int wall, int roof, int window = 0xFFD86A)
    {
        c.Wool(Shape.Box(x, y + 24 * s, 50 * s, 50 * s, 5 * s), wall, 6 * s, 6 * s);
        // The chimney comes before the roof, so that the slope covers its foot and just the part
        // above stands out.
        c.Wool(Shape.Box(x + 15 * s, y + 66 * s, 11 * s, 30 * s, 2 * s), 0x8A4A3A, 3 * s);
        c.Wool(Shape.Polygon(4 * s, new(x - 36 * s, y + 46 * s), new(x + 36 * s, y + 46 * s), new(x + 8 * s, y + 82 * s),
            new(x - 10 * s, y + 82 * s)), roof, 6 * s, 5 * s);
        c.Fill(Shape.Box(x - 11 * s, y + 13 * s, 16 * s, 28 * s, 7 * s), 0x7A4A34);
        c.Fill(Shape.Circle(x + 11 * s, y + 27 * s, 8.5f * s), 0x7A4A34).Fill(Shape.Circle(x + 11 * s, y + 27 * s, 6.5f * s), window)
            .Glow(x + 11 * s, y + 27 * s, 26 * s, 26 * s, window, .5f);
    }

    /// <summary>The Hush has wound a scarf around it.</summary>
    public static void HushedBell(this Canvas c, float x, float y, float s) => c.Bell(x, y, s)
        .Wool(Shape.Box(x, y - s * .12f, s * 1.42f, s * .34f, s * .15f, -7), 0x8A6AA8, s * .1f, s * .1f)
        .Wool(Shape.Box(x + s * .42f, y - s * .62f, s * .26f, s * .8f, s * .1f, 8), 0x8A6AA8, s * .08f, s * .08f);

    public static void Tree(this Canvas c, float x, float y, float s, int crown, int trunk)
    {
        c.Fill(Shape.Oval(x + 6 * s, y - 8 * s, 34 * s, 7 * s), 0x1E2A3E, .26f, 5);
        c.Wood(Shape.Path(11 * s, 6 * s, new(x, y - 6), new(x + 3 * s, y + 60 * s), new(x - 4 * s, y + 110 * s)), trunk, 4 * s, 5 * s, degrees: 90);
        foreach (var (dx, dy, r) in (ReadOnlySpan<(float, float, float)>)[(-34f, 118f, 36f), (36f, 122f, 38f), (0f, 150f, 48f), (-14f, 104f, 30f)])
            c.Wool(Shape.Circle(x + dx * s, y + dy * s, r * s), crown, 12 * s, 8 * s);
    }

    public static void Lantern(this Canvas c, float x, float y, float s, int light = 0xFFC24A)
    {
        // x and y are the middle of the body, not the hook: the cord ends 44 s higher, which
        // callers need in order to hang it. The glow comes first so that it lies behind.
        c.Glow(x, y, 95 * s, 95 * s, light, .62f, 2.2f);
        c.Fill(Shape.Line(x, y + 17 * s, x, y + 44 * s, 1.1f * s, 1.1f * s), 0x4A2A3A);
        // The color runs from pale in the middle to the light's own, which it would reach at 19 s,
        // just outside the body. The sine passes .94 between about 3.6 s and 5.6 s and again
        // between 12.8 s and 14.9 s on both sides, which makes four upright ribs.
        c.Fill(Shape.Oval(x, y, 16 * s, 18 * s), (p, _) => Canvas.Rgb(0xFFF6C8)
            .Mixed(Canvas.Rgb(light), Math.Clamp((p - new Vector2(x, y)).Length() / (19 * s), 0, 1))
            .Mixed(Canvas.Rgb(0xE8703A), Abs(Sin((p.X - x) / s * .34f)) > .94f ? .4f : 0));
        c.Fill(Shape.Box(x, y + 17 * s, 15 * s, 5 * s, 2 * s), 0x7A3E34).Fill(Shape.Box(x, y - 17 * s, 13 * s, 4.5f * s, 2 * s), 0x7A3E34)
            .Fill(Shape.Line(x, y - 19 * s, x, y - 28 * s, 1.6f * s, .8f * s), 0xE8503A);
    }

    /// <summary>A rope between two points with little flags or lamps on it.</summary>
    public static void Rope(this Canvas c, float ax, float ay, float bx, float by, float sag, int[] flags, bool lamps = false)
    {
        // 4 t (1 - t) is 0 at both ends and 1 in the middle, so sag is the depth there below the
        // straight line.
        Vector2 At(float t) => new(Maths.LerpFree(ax, bx, t), Maths.LerpFree(ay, by, t) - sag * 4 * t * (1 - t));
        c.Fill(Shape.Path(1.5f, 1.5f, [.. Enumerable.Range(0, 15).Select(i => At(i / 14f))]), 0x5A3A3A);
        // Just the distance along x counts. Ends closer than one gap give 0, and the rope stays
        // bare.
        var n = (int)(Abs(bx - ax) / (lamps ? 62 : 30));
        for (var i = 0; i < n; i++)
        {
            var p = At((i + .5f) / n);
            if (lamps)
                c.Lantern(p.X, p.Y - 26, .52f, flags[i % flags.Length]);
            else
                c.Wool(Shape.Polygon(1.5f, new(p.X - 8, p.Y - 1), new(p.X + 8, p.Y - 1), new(p.X, p.Y - 20)), flags[i % flags.Length], 3, 3);
        }
    }

    public static void Bushes(this Canvas c, float y, int dark, int light, int[] flowers, Shape? on = null)
    {
        var random = new RandState((int)y);
        for (var i = 0; i < 13; i++)
        {
            float x = -720 + i * 118 + random.Range(-30f, 30f), r = random.Range(20f, 36f);
            // With a shape given, bushes grow where their point is more than 34 inside its edge. A
            // skipped bush has used its two random numbers but not those of its flowers, so
            // another shape also moves the bushes that follow.
            if (on != null && on.At(new(x, y)) > -34)
                continue;
            var bush = Shape.Circle(x - r * .8f, y, r * .75f).Melt(Shape.Circle(x, y + r * .3f, r), 8)
                .Melt(Shape.Circle(x + r * .9f, y - 3, r * .7f), 8);
            c.Felt(bush, i % 2 == 0 ? light : dark, dark, 9, 8);
            for (var k = 0; k < 4; k++)
                c.Fill(Shape.Circle(x + random.Range(-r, r), y + random.Range(-4, r * .8f), 3.4f), flowers[(i + k) % flowers.Length]);
        }
    }

    /// <summary>Grass and flowers on the ground's lip, low enough to leave feet in sight.</summary>
    public static void Tufts(this Canvas c, int grass, params int[] flowers)
    {
        var random = new RandState(grass);
        for (var i = 0; i < 26; i++)
        {
            var x = -732 + i * 58 + random.Range(-22f, 22f);
            for (var k = -1; k < 2; k++)
                c.Wool(Shape.Line(x + k * 4, -6, x + k * 8, 9 - Abs(k) * 3, 2.6f, .8f), grass, 2);
            // Two colors take turns, since i = 0, 3, 6 leave 0, 1, 0. At least one color has to be
            // given.
            if (i % 3 == 0)
                c.Wool(Shape.Circle(x + 14, 7, 4.6f), flowers[i % flowers.Length], 2, 2).Fill(Shape.Circle(x + 14, 7, 1.7f), 0xE8903A);
        }
    }

    public static void Rays(this Canvas c, float x, float y, int color, params float[] degrees)
    {
        foreach (var a in degrees)
        {
            // w is half the ray's angle in radians, about 2.6 degrees. The fill fades with the
            // distance from the source, between 100 and 900, and towards the ray's edges over 40,
            // so the straight far end at 1500 doesn't show.
            float r = a * PI / 180, w = .045f;
            c.Fill(Shape.Polygon(0, new(x, y), new(x + Cos(r - w) * 1500, y + Sin(r - w) * 1500), new(x + Cos(r + w) * 1500,
                y + Sin(r + w) * 1500)),
                (p, d) => Canvas.Rgb(color, .17f * Canvas.Smooth(900, 100, (p - new Vector2(x, y))
                    .Length()) * Canvas.Smooth(0, -40, d)), add: true);
        }
    }

    /// <summary>The ground's cut: a lip with a scalloped hem, layers of cloth below, buttons and pebbles sewn in.</summary>
    public static void Ground(this Canvas c, int lip, int hem, int soil, int deep, int[] finds)
    {
        c.Felt(Shape.Hill(_ => -6, -800, 800, -140, 0), soil, deep, 8);
        c.Felt(Shape.Hill(x => -66 + Sin(x / 57) * 8, -800, 800, -140, -56), deep, Darker(deep), 9, 8, along: p => p.X, inset: 8);
        var random = new RandState(soil);
        for (var i = 0; i < 34; i++)
        {
            // The highest find reaches about -46 + 11 = -35, and the hem's curve goes no lower
            // than -31, so the lip that is painted later doesn't cut into the finds.
            float x = -735 + i * 44 + random.Range(-14f, 14f), y = random.Range(-112f, -46f), r = random.Range(5f, 11f);
            var f = finds[i % finds.Length];
            c.Wool(Shape.Oval(x, y, r * 1.15f, r, random.Range(-30f, 30f)), f, r * .7f, 5);
            if (i % 4 == 1)
                c.Fill(Shape.Circle(x - r * .28f, y, r * .15f), 0x4A2F3A, .8f).Fill(Shape.Circle(x + r * .28f, y, r * .15f), 0x4A2F3A, .8f);
        }
        // What is taken away is a hill whose top goes from -22 down to -31. Abs keeps its dips on
        // one side, which makes bows about 17 π = 53 wide that meet in points.
        var scallops = Shape.Hill(_ => 0, -800, 800, -24, 2) - Shape.Hill(x => -22 - 9 * Abs(Sin(x / 17)), -800, 800, -60, -16);
        // The shadow has to fall on soil and finds before the lip is laid on, or it would darken
        // the lip.
        c.Shadow(scallops, 2, -6, 8, .4f);
        c.Felt(scallops, lip, hem, 7, along: p => p.X, inset: 6);
        c.Fill(Shape.Box(0, -1.5f, 1600, 3), 0xFFFFE0, .35f, 2);
    }

    /// <summary>
    /// The underground that only upright screens show: darker and darker layers of cloth with a few finds, and no details further down.
    /// </summary>
    public static void Underground(this Canvas c, int deep, int[] finds)
    {
        var random = new RandState(deep);
        for (var (layer, color) = (0, deep); layer < 4; layer++)
        {
            // The tops are at about -122, -206, -290 and -374. The first one is almost straight
            // and has no shadow, so that it joins the ground above without a visible step.
            float top = -122 - layer * 84, wave = layer == 0 ? 2 : 9, length = 61 + layer * 13;
            // Darkened before it is used: the first layer starts with the color in which Ground's
            // deep cloth ends, if both are given the same deep.
            color = Darker(color);
            c.Felt(Shape.Hill(x => top + Sin(x / length) * wave, -800, 800, -480, top + 12), color, Darker(color), 9, layer == 0 ? 0 : 9,
                along: p => p.X, inset: 9);
            // There are 14, 9 and 4 finds, and none in the last layer, where the count is -1. They
            // reach at most 62 + 10 = 72 below the top; the next layer, painted over them, begins
            // at least 75 below.
            for (var i = 0; i < 14 - layer * 5; i++)
                c.Wool(Shape.Oval(-700 + i * (100 + layer * 60) + random.Range(-30f, 30f), top - random.Range(34f, 62f),
                    random.Range(8f, 13f), random.Range(7f, 10f)),
                    Darker(finds[i % finds.Length]), 6, 5);
        }
    }

    /// <summary>A beehive of bricks with fire in it.</summary>
    public static void Oven(this Canvas c, float x, float y, float s, int clay, bool chimney = true)
    {
        if (chimney)
        {
            c.Wool(Shape.Polygon(3 * s, new(x + 18 * s, y + 100 * s), new(x + 46 * s, y + 100 * s), new(x + 42 * s, y + 190 * s),
                new(x + 24 * s, y + 190 * s)), clay, 7 * s, 7 * s);
            c.Wool(Shape.Box(x + 33 * s, y + 190 * s, 34 * s, 11 * s, 4 * s), 0x5A2E3A, 4 * s);
            c.Glow(x + 33 * s, y + 200 * s, 55 * s, 55 * s, 0xFF9A3A, .7f);
        }
        var dome = Shape.Circle(x, y + 50 * s, 84 * s) & Shape.Box(x, y + 75 * s, 200 * s, 150 * s);
        c.Wool(dome, clay, 14 * s, 11 * s);
        // The courses of bricks are upper halves of ovals: the second box begins at their centre,
        // y + 10 s, and the dome cuts off what reaches beyond it.
        for (var i = 0; i < 5; i++)
            c.Fill(Shape.Oval(x, y + 10 * s, 84 * s, (28 + i * 27) * s)
                .Outline(1.1f * s) & dome & Shape.Box(x, y + 90 * s, 200 * s, 160 * s), 0x4A2030, .35f);
        c.Glow(x, y + 30 * s, 130 * s, 110 * s, 0xFF8A2E, .8f);
        c.OvenFire(x, y, s);
    }

    public static void OvenFire(this Canvas c, float x, float y, float s)
    {
        // Mouth and fire are cut off at y by the same box, so both stand on the oven's floor.
        c.Fill(Shape.Oval(x, y + 26 * s, 34 * s, 42 * s) & Shape.Box(x, y + 40 * s, 100 * s, 80 * s), 0x5A2430);
        c.Fade(Shape.Oval(x, y + 24 * s, 27 * s, 36 * s) & Shape.Box(x, y + 40 * s, 100 * s, 80 * s), 0xFF9A34, 0xFFF2A8);
    }
}
