/*
 * Draws the small pictures around the world map and packs them into one atlas. AddTo runs through
 * Pieces, which paints each sprite and gives it the name under which it is stored; shared painters
 * such as Medal, Flag and Kite supply the base, and signs or scenes are painted onto it. A canvas
 * is changed in place and handed back for the next call, so later calls cover earlier ones and
 * outlines in ink must come before what they frame. Sizes are in design units around the centre of
 * each piece, with y pointing up.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Packing;
using static System.MathF;

namespace Vantoria.Content.Art.Pictures;

/// <summary>Sprites around the isles: the dock with its buttons, flags on a line, kites, the hunters' board, ships.</summary>
internal static class MapThings
{
    /// <summary>The name of its atlas.</summary>
    public const string Name = "MapThings";

    /// <summary>Pixels of a design unit, and room for a shadow around each piece.</summary>
    const float Density = 2;

    /// <summary>
    /// New adds it on all four sides, so a sprite is 18 units wider and higher than the piece it
    /// shows. Whoever lays sprites out by the size of the piece has to allow for it.
    /// </summary>
    public const float Margin = 9;

    /// <summary>
    /// Cream and Sand are the light and dark of the plain buttons, Red the accent on signs, ribbons
    /// and badges.
    /// </summary>
    const int Cream = 0xFFF6E2, Sand = 0xEFD9B0, Red = 0xE0584E;

    /// <summary>
    /// MenuSigns is listed because Pieces paints its signs together with those from here.
    /// </summary>
    public static PackStep Step => PackStep.Shipped(Name, ["Pictures/MapThings", "Pictures/MenuSigns", "Pictures/IconAtlas"], AddTo);

    /// <summary>
    /// A pixel is half a design unit, the inverse of the density with which the canvases are made.
    /// If a canvas had another density, its sprite would come out in the wrong size.
    /// </summary>
    public static void AddTo(BundleWriter bundle) => UiAssets.AddAtlas(bundle, Name, 1 / Density, [.. Pieces()]);

    /// <summary>Each with the part of its edges that is not stretched, in design units.</summary>
    static IEnumerable<(string Name, Canvas Picture, float Border)> Pieces()
    {
        // A jetty, on which the buttons stand.
        yield return ("dock", Dock(), 44);
        // The seam runs 7 inside the edge of the felt, on a box that is smaller by 14 both ways.
        yield return ("card", New(252, 76).Shadow(Shape.Box(0, 0, 252, 76, 20), 0, -5, 8, .40f)
            .Felt(Shape.Box(0, 0, 250, 74, 19), Cream, 0xF6E6C4, 5, ink: 2).Fill(Stitches(Shape.Box(0, 0, 236, 60, 13), 8), 0xD8A860, .9f), 0);

        // Each sign gets a fresh button, paints on it and returns the canvas that is stored. Signs
        // from both lists share the prefix, so a name may occur in just one of them.
        foreach (var (name, high, low, sign) in Signs.Concat(MenuSigns.All))
            yield return ("go_" + name, sign(Medal(38, high, low)), 0);
        foreach (var side in new[] { -1, 1 })
            yield return (side < 0 ? "turn_back" : "turn_on", Medal(30, Cream, Sand).Fill(Arrow(side).Moved(0, -1.6f), 0xFFFFFF, .9f)
                .Felt(Arrow(side), 0x6E4A5A, 0x4A2F3A, 2), 0);

        // Flags
        yield return ("line", Line(), 0);
        // The seven flags differ in their two colours and in the scene, which Flag calls once the
        // cloth is laid.
        yield return ("flag_kites", Flag(0x9ADCF4, 0x5AAEDC, Kites), 0);
        yield return ("flag_fireflies", Flag(0x3E6E8E, 0x243E62, Fireflies), 0);
        yield return ("flag_bells", Flag(0xF6B0C4, 0xD8688E, Bells), 0);
        yield return ("flag_visitors", Flag(0x9ADCF4, 0x5AAEDC, Visitors), 0);
        yield return ("flag_moon", Flag(0x5A68B8, 0x2E3270, Moon), 0);
        yield return ("flag_calendar", Flag(0xF6B0C4, 0xD8688E, Calendar), 0);
        yield return ("flag_boxes", Flag(0xB4E076, 0x6FB554, Boxes), 0);

        // Bonuses
        foreach (var (name, color, sign) in Bonuses)
            yield return ("kite_" + name, Kite(color, sign), 0);

        // On isles: a contest, its page, and the list of finds
        yield return ("contest", Medal(30, 0xFFE08A, 0xF0A03A)
            .Felt(Shape.Box(-13, -7, 12, 14, 1) | Shape.Box(0, -3, 13, 22, 1) | Shape.Box(13, -9, 12, 10, 1), 0xFFFFFF, 0xE8DCC8, 2, 1, ink: 1.4f)
            .Fill(Shape.Star(0, 15, 6, 2.8f, 5, .6f), Red), 0);
        yield return ("contest_page", Medal(30, 0x9ADCF4, 0x4E9AD0).Felt(Shape.Box(0, 0, 26, 32, 3), 0xFFFFFF, 0xF6E6C4, 2, 1, ink: 1.4f)
            .Fill(Shape.Box(0, 8, 17, 3, 1) | Shape.Box(0, 1, 17, 3, 1) | Shape.Box(-3, -6, 11, 3, 1), 0x6E4A5A, .8f), 0);
        // The post goes first and ends at y 20, behind the board, whose lower edge is at -30.
        yield return ("board", New(230, 132).Wood(Shape.Line(0, -62, 0, 20, 8, 7), 0x8A5638, 2, 3, 90, 1.6f)
            .Wood(Shape.Box(0, 16, 222, 92, 14), 0xC98A4E, 5, 5, ink: 2)
            .Fill(Stitches(Shape.Box(0, 16, 204, 74, 9), 8), 0xFFF1D6, .7f), 0);

        yield return ("podium", Podium(), 0);

        // The calendar
        yield return ("pocket",
            New(70, 62).Felt(Shape.Box(0, 0, 64, 56, 12), 0xF6B0C4, 0xE08AA6, 4, ink: 2).Fill(Stitches(Shape.Box(0, 0, 54, 46, 8), 7), 0xFFF0F0, .9f),
            0);
        yield return ("stamp", Medal(15, 0xF4766A, Red).Fill(Shape.Star(0, 0, 9, 4.2f, 5, .6f), 0xFFF6E2), 0);

        // A button with nothing on it.
        yield return ("nail", Medal(23, 0xFFDC8A, 0xF0AE4A), 0);
        yield return ("feat", New(40, 40).Wood(Shape.Box(-13, 0, 4, 38, 2), 0xB8743E, 1, 1, 90, 1.2f)
            .Wool(Shape.Polygon(2, new(-11, 17), new(18, 9), new(-11, -3)), 0xE07A98, 3, 1, 1.4f)
            .Fill(Shape.Star(-2, 8, 5, 2.3f, 5, .6f), 0xFFF0B0), 0);
        // Takes four of the marks that MapArt puts into its own atlas, under the same names. The
        // choice goes by name: a mark renamed in StageMark drops out here without an error.
        foreach (var (name, mark) in StageMark.All().Where(mark => mark.Name is "stage_open" or "star_full" or "star_empty" or "lock"))
            yield return (name, mark, 0);

        yield return ("hunt", Board(), 0);
        // White, so that a colour multiplied onto it shows unchanged.
        yield return ("rises", Rises, 0);
        // The names go in without a prefix, since the game asks for them as they stand. The sign
        // enlarged by 1.4 in ink forms the outline of the coloured one.
        foreach (var (name, color, sign) in Strengths)
            yield return (name,
                New(30, 30).Felt(Shape.Circle(0, 0, 14), Cream, Sand, 3, ink: 1.6f).Fill(sign.Grown(1.4f), Canvas.Ink)
                    .Felt(sign, color.Times(1.12f), color.Times(.88f), 2), 0);
        // Has bounds of its own, because the ship reaches higher above its centre, 62 with the
        // pennant, than below it, about 44.
        yield return ("ship", Ship(new(-56, -54, 56, 66, Density) { Grain = .8f }, 0, 0, 1), 0);
        yield return ("number", New(34, 34).Shadow(Shape.Circle(0, 0, 14), 0, -2, 4, .4f)
            .Felt(Shape.Circle(0, 0, 14.6f), 0xF4766A, 0xD8403E, 4, ink: 2)
            .Fill(Shape.Circle(0, 0, 11.2f).Outline(.6f), 0xFFFFFF, .6f), 0);
    }

    /// <summary>Signs of the buttons in the dock and at the edges.</summary>
    static (string Name, int High, int Low, Func<Canvas, Canvas> Sign)[] Signs =>
    [
        ("party", Cream, Sand, c =>
        {
            // The larger head in front comes last and covers parts of the two behind it.
            foreach (var (x, y, size, cap) in (ReadOnlySpan<(float, float, float, int)>)
                [(-13, 6, 1.06f, 0x5AA8D8), (13, 6, 1.06f, 0x7FC05A), (0, -7, 1.28f, Red)])
            {
                // The ink is wider than the face by 1.6 times the size, which leaves a rim that
                // grows with the head.
                c.Fill(Shape.Circle(x, y, 11 * size), Canvas.Ink).Felt(Shape.Circle(x, y, 9.4f * size), 0xFFE2C6, 0xF4C49C, 3);
                // The cap is the part of the face inside a box that starts 1.9 sizes above its
                // middle. Cutting it with the circle gives it the curve of the head.
                c.Felt(Shape.Circle(x, y, 9.4f * size) & Shape.Box(x, y + 8.4f * size, 30, 13 * size), cap, cap.Times(.82f), 3);
                c.Fill(Shape.Circle(x - 3.2f * size, y - 2 * size, 1.3f) | Shape.Circle(x + 3.2f * size, y - 2 * size, 1.3f), Canvas.Ink);
            }
            return c;
        }),
        ("bells", Cream, Sand, c => c.Fill(Canvas.BellShape(0, 0, 19).Grown(2), Canvas.Ink).Fill(Shape.Circle(0, -16, 5.6f), Canvas.Ink)
            .Bell(0, 0, 19).Felt(Shape.Box(0, -1, 22, 7, 2), Red, 0xC03A44, 2)),
        ("events", Cream, Sand, c => c.Fill(Shape.Polygon(5, new(-20, -5), new(20, -5), new(12, -19), new(-12, -19)).Grown(1.8f), Canvas.Ink)
            .Wood(Shape.Polygon(5, new(-20, -5), new(20, -5), new(12, -19), new(-12, -19)), 0xC07A44, 3)
            .Fill(Shape.Line(0, -6, 0, 22, 2.2f, 2), Canvas.Ink)
            .Wool(Shape.Polygon(2, new(3, -2), new(19, 0), new(3, 21)), 0xFFFFFF, 3, ink: 1.6f)
            .Wool(Shape.Polygon(2, new(-3, 1), new(-14, 3), new(-3, 18)), 0xF28AA8, 3, ink: 1.6f)),
        ("post", Cream, Sand, c => c.Felt(Shape.Box(0, 0, 40, 28, 4), 0xFFFFFF, 0xE4ECF6, 3, 2, ink: 2)
            .Fill(Shape.Path(1.2f, 1.2f, new(-18, 11), new(0, -3), new(18, 11)), 0x8A9AB8).Wool(Shape.Circle(0, -3, 6.4f), Red, 3, ink: 1.2f)),
        ("menu", 0xFFB868, 0xF07E34, c =>
        {
            // Below each bar lies the same bar, 1.6 lower and darker, as its shadow.
            foreach (var y in (ReadOnlySpan<float>)[11, 0, -11])
                c.Fill(Shape.Box(0, y - 1.6f, 34, 7, 3.5f), 0xB04A1A, .7f).Felt(Shape.Box(0, y, 34, 7, 3.5f), 0xFFFFFF, 0xFFF0D2, 2);
            return c;
        }),
        ("beyond", 0x6A78C8, 0x3A3E86, c => c.Felt(Shape.Circle(0, 0, 15), 0xFFC88A, 0xE87E5E, 5, 2, ink: 1.8f)
            .Fill(Shape.Oval(-4, 6, 7, 3, -14), 0xFFFFFF, .35f, 1)
            .Fill((Shape.Oval(0, 0, 26, 7, 18).Outline(2.2f) - (Shape.Circle(0, 0, 15) & Shape.Box(0, 10, 60, 20, 0, 18))), 0xFFF0C0)
            .Fill(Shape.Star(-20, 19, 3.6f, 1.4f, 4, .3f) | Shape.Star(22, -17, 3, 1.2f, 4, .3f), 0xFFFFFF)),
        ("ships", 0x9ADCF4, 0x4E9ED0, c => Ship(c, 0, -4, .50f)),
        ("maple", 0xFFE6B8, 0xF2B25E, c =>
        {
            // The hull is needed twice, enlarged for the ink and then as wood. It comes last, over
            // the foot of the mast.
            var (hull, leaf) = (Shape.Polygon(4, new(-21, -9), new(21, -9), new(13, -23), new(-13, -23)), Shape.Star(0, 8, 19, 8.5f, 5, .8f));
            return c.Fill(Shape.Line(0, -10, 0, 6, 3.2f, 3), Canvas.Ink).Wool(leaf, 0xF0603A, 4, 1, 1.8f)
                .Fill(Shape.Line(0, -4, 0, 18, 1.2f, .8f), 0xFFC07A).Fill(hull.Grown(1.8f), Canvas.Ink).Wood(hull, 0x9A6238, 3);
        }),
        ("steamers", 0xFFD0DA, 0xE88AA2, c => c.Fill(Shape.Circle(0, -4, 15.6f), Canvas.Ink)
            .Wool(Shape.Path(3.4f, 3.4f, new(-12, 4), new(-22, 1), new(-20, -10), new(-12, -11)), 0x5AAEDC, 2, ink: 1.4f)
            .Wool(Shape.Path(4, 2.6f, new(10, -8), new(18, 0), new(22, 9)), 0x5AAEDC, 2, ink: 1.4f)
            .Felt(Shape.Circle(0, -4, 14), 0x9ADCF4, 0x5AAEDC, 4, 2).Felt(Shape.Oval(0, 10, 10, 3.4f), 0xFFE89A, 0xF4B84E, 2, ink: 1.2f)
            .Felt(Shape.Circle(0, 15, 3.4f), 0xFFE89A, 0xF4B84E, 2, ink: 1.2f)),
        ("circus", 0xC8A8EC, 0x8A64BE, c => c.Felt(Shape.Box(0, -10, 30, 17, 2), 0xFFF8E6, 0xF2DFB6, 3, 2, ink: 1.8f)
            .Felt(Shape.Polygon(2, new(-21, -3), new(21, -3), new(0, 19)), 0xF4766A, 0xD8403E, 4, 2, ink: 1.8f)
            .Fill(Shape.Polygon(1, new(-6, -2), new(6, -2), new(0, 16)), 0xFFF8E6)
            .Fill(Shape.Polygon(1, new(-5, -18), new(5, -18), new(0, -6)), 0x7A4A8E)
            .Fill(Shape.Star(0, 21, 5, 2.4f, 5, .5f), 0xFFE08A)),
        ("boxes", 0xF8C2D2, 0xDE7C9C, c => c.Felt(Shape.Box(0, -4, 34, 26, 4), 0xFFE08A, 0xF0AE42, 4, 2, ink: 2)
            .Felt(Shape.Box(0, 8, 38, 10, 3), 0xFFE89A, 0xF4B84E, 3, ink: 2).Fill(Shape.Box(0, -2, 7, 30, 1), Red)
            .Wool(Shape.Oval(-7, 17, 7, 4.4f, 24).Outline(1.8f) | Shape.Oval(7, 17, 7, 4.4f, -24).Outline(1.8f), Red, 2, ink: 1)),
    ];

    /// <summary>Signs of the kites: a bonus's name in the game, its colour and its shape.</summary>
    static readonly (string Name, int Color, Shape Sign)[] Bonuses =
    [
        ("drop", 0xF2A23A, Shape.Polygon(1, new(0, 10), new(9, 2), new(0, -11), new(-9, 2))),
        ("exp", 0x6DB53E, Shape.Path(2.3f, 2.3f, new(-7, 0), new(0, 7), new(7, 0)) | Shape.Path(2.3f, 2.3f, new(-7, -8), new(0, -1), new(7, -8))),
        ("cost", 0x3E9AC8, Shape.Polygon(1, new(3, 11), new(-7, -1), new(-1, -1), new(-3, -11), new(7, 2), new(1, 2))),
        ("crown", 0xE0609A, Shape.Polygon(1, new(-9, -7), new(-10, 7), new(-4.4f, 1), new(0, 9), new(4.4f, 1), new(10, 7), new(9, -7))),
        ("battle", 0xD8483E, Shape.Box(0, 4, 4.4f, 13, 2) | Shape.Circle(0, -8, 2.8f)),
        ("other", 0x9A7AD0, Shape.Star(0, 0, 10, 4.6f, 5, 1)),
    ];

    /// <summary>More health, attack and defence than others of its level, by their names in the game.</summary>
    static readonly (string Name, int Color, Shape Sign)[] Strengths =
    [
        ("ic_inochier", 0xF2607E, Shape.Circle(-3.6f, 2.4f, 4.2f) | Shape.Circle(3.6f, 2.4f, 4.2f) | Shape.Polygon(1, new(-7.4f, 1), new(7.4f, 1), new(0, -8))),
        ("ic_atk_up", 0xF29A3A, Shape.Polygon(.8f, new(0, 9), new(8, 0), new(3, 0), new(3, -8), new(-3, -8), new(-3, 0), new(-8, 0))),
        ("ic_def_up", 0x4E9AD8, Shape.Polygon(1.4f, new(-7, 7), new(7, 7), new(7, -1), new(0, -9), new(-7, -1))),
    ];

    /// <summary>A level has risen; turned around, it has fallen. The game gives the colour.</summary>
    static Canvas Rises =>
        New(30, 30).Fill(Shape.Polygon(1, new(0, 12), new(12, 0), new(5, 0), new(5, -11), new(-5, -11), new(-5, 0), new(-12, 0)), 0xFFFFFF);

    /// <summary>
    /// New(30, 30) reaches from -24 to 24 both ways: 48 units, or 96 pixels at this density.
    /// </summary>
    static Canvas New(float w, float h) => new(-w / 2 - Margin, -h / 2 - Margin, w / 2 + Margin, h / 2 + Margin, Density) { Grain = .75f };

    /// <summary>A row of short seams along the edge of a box.</summary>
    static Shape Stitches(Shape box, float step)
    {
        // The edge of the box becomes a thin line, which the next step cuts into pieces.
        var seam = box.Outline(.8f);
        // A point belongs to a shape where At is below zero, so the larger of two values keeps
        // what lies in both. The second value is below zero for .6 of each step: with a step of 8,
        // from 1.6 to 6.4, which gives stitches of 4.8 and gaps of 3.2. The sum of x and y grows
        // along level and upright edges alike, so one formula serves all four sides.
        return new Shape(p => Max(seam.At(p), Abs(Maths.Repeat(p.X + p.Y, step) - step / 2) - step * .30f),
            seam.Left, seam.Bottom, seam.Right, seam.Top);
    }

    /// <summary>In the letter after a contest: three steps below a line of flags. The prize stands on the highest.</summary>
    static Canvas Podium()
    {
        var canvas = New(420, 170);
        // Top is the height at which a step ends, and each stands on -78: for the middle one, top
        // -42 gives a height of 36 around -60. The steps are 108 wide but 104 apart, so the middle
        // one is painted last and overlaps both neighbours by 4.
        foreach (var (x, top, color) in (ReadOnlySpan<(float, float, int)>)[(-104, -52, 0xC8D4E0), (104, -56, 0xE0A070), (0, -42, 0xFFD86A)])
            canvas.Felt(Shape.Box(x, (top - 78) / 2, 108, top + 78, 8), color, color, 4, 4, ink: 1.6f)
                .Fill(Shape.Star(x, (top - 78) / 2, 9, 4, 5, .6f), 0xFFFFFF, .8f);
        canvas.Fill(Shape.Path(1.4f, 1.4f, new(-196, 74), new(-98, 56), new(0, 50), new(98, 56), new(196, 74)), 0x8A5638);
        int[] colors = [0xE8607E, 0xFFD34E, 0x4E9AD0, 0x7FC05A];
        for (var i = 0; i < 10; i++)
        {
            // Follows the curve of the rope above: at x 98 it gives 56, the height of the rope's
            // point there. If the rope is changed, this must change too, or the pennants come
            // loose. The ten places run from -171 to 171.
            float x = -171 + i * 38, y = 50 + 24 * x * x / 38_000;
            canvas.Felt(Shape.Polygon(2, new(x - 12, y), new(x + 12, y), new(x, y - 24)), colors[i % 4], colors[i % 4], 2, 2, ink: 1.2f);
        }
        return canvas;
    }

    /// <summary>A coat button without holes: shown as a button to press.</summary>
    static Canvas Medal(float r, int high, int low)
    {
        // Ink, a darker rim and a lighter face lie on each other, 2.2 and then 4.2 smaller. The
        // face sits .6 higher, so the rim looks thicker below. The radius must be more than 6.4,
        // or no face is left.
        var c = New(2 * r, 2 * r);
        return c.Shadow(Shape.Circle(0, 0, r - 2), 0, -5, 7, .42f).Fill(Shape.Circle(0, 0, r), Canvas.Ink)
            .Felt(Shape.Circle(0, 0, r - 2.2f), high.Times(.90f), low.Times(.84f), 5).Felt(Shape.Circle(0, .6f, r - 6.4f), high, low, 3, 0, .5f);
    }

    /// <summary>
    /// The side is 1 or -1 and mirrors the arrow: its tip is at 12 to the right or to the left.
    /// </summary>
    static Shape Arrow(int side) => Shape.Polygon(3, new(side * 12, 0), new(side * -7, 12), new(side * -7, -12));

    static Canvas Dock()
    {
        // Pieces gives the dock a border of 44, the one piece that has any. From the edge of the
        // canvas at 139 it reaches in to 95, so the brass studs at 115 keep their shape while the
        // planks between them are drawn out.
        const float w = 260, h = 50;
        var c = New(w, h).Shadow(Shape.Box(0, 0, w, h - 6, 9), 0, -7, 9, .42f);
        c.Fill(Shape.Box(0, 0, w, h, 10), Canvas.Ink);
        // Planks run along, so that they can be drawn out.
        c.Wood(Shape.Box(0, 11, w - 4, 23, 8), 0xD89E60, 4).Wood(Shape.Box(0, -12, w - 4, 22, 8), 0xC08548, 4);
        // None on the lower plank: there the buttons have their names.
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
            c.Brass(Shape.Circle(x * (w / 2 - 15), 11, 3.8f), ink: 1.3f);
        return c;
    }

    /// <summary>From a mast to beyond the edge, with small pennants where no flag hangs.</summary>
    static Canvas Line()
    {
        const float w = 300;
        var c = New(w, 60);
        // The height of the rope: 14 at both ends and 4 in the middle, with 6.5 halfway between.
        // Rope and pennants both take it from here and so stay together.
        float Sag(float x) => 14 - 10 * (1 - x * x / (w * w / 4));
        Vector2[] rope = [.. Enumerable.Range(0, 31).Select(i => -w / 2 + i * w / 30).Select(x => new Vector2(x, Sag(x)))];
        int[] colors = [0xE8607E, 0xF2C23A, 0x5AA8D8, 0x7FC05A];
        for (var i = 0; i < 12; i++)
        {
            // Twelve pennants, from -136 to about 135, each hanging 19 down from the rope.
            var x = -w / 2 + 14 + i * 24.6f;
            var y = Sag(x);
            c.Wool(Shape.Polygon(1, new(x - 8, y), new(x + 8, y), new(x, y - 19)), colors[i % 4], 3, 2, 1.2f);
        }
        // The rope comes after the pennants and hides their upper edges. Dark and wide first, then
        // light and narrow, gives it an outline.
        return c.Fill(Shape.Path(2.4f, 2.4f, rope), Canvas.Ink).Fill(Shape.Path(1.4f, 1.4f, rope), 0xF2DCB0);
    }

    /// <summary>Two pegs hold it; its lower edge is cut like a swallow's tail.</summary>
    static Canvas Flag(int high, int low, Action<Canvas, Shape> scene)
    {
        const float w = 206, h = 96;
        var cloth = Shape.Polygon(5, new(-w / 2, h / 2), new(w / 2, h / 2), new(w / 2, -h / 2), new(0, -h / 2 + 12), new(-w / 2, -h / 2));
        // The extra 16 in height makes room for the pegs. They reach up to 59, while a canvas made
        // for the cloth alone would end at 57.
        var c = New(w, h + 16).Shadow(cloth, 2, -7, 9, .38f).Fill(cloth.Grown(2), Canvas.Ink).Felt(cloth, high, low, 5);
        // The scene gets the cloth less 3 at each edge, to cut its shapes with. The seam and the
        // pegs follow, so that they lie on top of the scene.
        scene(c, cloth.Grown(-3));
        c.Fill(Stitches(cloth.Grown(-7), 8), 0xFFFFFF, .85f);
        foreach (var x in (ReadOnlySpan<float>)[-70, 70])
            c.Wood(Shape.Box(x, h / 2, 9, 22, 3), 0xE8B878, 2, 2, 90, 1.5f);
        return c;
    }

    static void Kites(Canvas c, Shape cloth)
    {
        c.Felt(Shape.Oval(-40, -66, 130, 46) & cloth, 0xA6DC6A, 0x6FB554, 4).Felt(Shape.Oval(80, -62, 90, 36) & cloth, 0x8CCB5A, 0x5FA552, 4);
        // Each string starts 20 sizes below the middle of its kite, and the sail reaches down 24,
        // so the start is hidden behind it. Strings are cut to the cloth, the sails are not.
        foreach (var (x, y, size, color) in (ReadOnlySpan<(float, float, float, int)>)
            [(68, 14, .84f, 0xE8607E), (34, -6, .5f, 0xF2C23A), (92, -10, .46f, 0xFFFFFF)])
            c.Fill(Shape.Path(.9f, .9f, new(x, y - 20 * size), new(x - 8, y - 34 * size), new(x - 2, y - 50 * size)) & cloth, 0xFFFFFF, .9f)
                .Wool(Shape.Polygon(2, new(x, y + 24 * size), new(x + 18 * size, y + 3 * size), new(x, y - 24 * size),
                    new(x - 18 * size, y + 3 * size)), color, 3, 2, 1.2f);
    }

    /// <summary>
    /// Hills and moon are laid first, then the lights.
    /// </summary>
    static void Fireflies(Canvas c, Shape cloth)
    {
        c.Felt(Shape.Oval(20, -60, 140, 34) & cloth, 0x2E6E6A, 0x1E4A56, 4).Felt(Shape.Circle(78, 22, 12), 0xFFF4C8, 0xFFDC8A, 3);
        // The glow is not cut to the cloth, so each must fit: the one at x 84 with size .9 ends at
        // 98.4, just inside the edge at 100.
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)
            [(50, -6, 1), (24, -24, .7f), (84, -22, .9f), (8, 4, .6f), (60, -30, .6f), (-80, -28, .6f)])
            c.Glow(x, y, 16 * size, 16 * size, 0xFFE46A, .95f).Fill(Shape.Circle(x, y, 2.4f * size), 0xFFFBD8);
    }

    static void Visitors(Canvas c, Shape cloth)
    {
        c.Felt(Shape.Oval(62, -8, 36, 14) & cloth, 0xB4E076, 0x6FB554, 4, 3).House(52, 0, .4f, 0xFFF0D2, 0xE8607E);
        c.Tree(78, -2, .36f, 0x7FC05A, 0x9A6238);
        // Cut to the cloth because the right cloud, at x 92 and 13 wide to each side, would reach
        // 105, past the edge at 100.
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(20, -28, 16), (92, -30, 13)])
            c.Fill((Shape.Oval(x, y, size, size * .4f) | Shape.Circle(x, y + 3, size * .4f)) & cloth, 0xFFFFFF, .85f, 1);
    }

    static void Moon(Canvas c, Shape cloth)
    {
        c.Glow(64, -2, 50, 40, 0xFFE08A, .5f).Felt(Shape.Circle(64, -2, 25), 0xFFE08A, 0xF0A63E, 5, 2, ink: 1.4f);
        // Spots in a darker tone, painted onto the disc and lying wholly within it.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(58, 6), (72, 0), (60, -12)])
            c.Felt(Shape.Circle(x, y, 5), 0xD88A2E, 0xE89A3A, 2);
        c.Fill((Shape.Star(26, 16, 5, 2, 4, .4f) | Shape.Star(94, -26, 4, 1.6f, 4, .4f)) & cloth, 0xFFFFFF);
    }

    /// <summary>A sheet with pockets, one of them stamped.</summary>
    static void Calendar(Canvas c, Shape cloth)
    {
        c.Felt(Shape.Box(62, -4, 66, 54, 5, -4), 0xFFF8E6, 0xF2DFB6, 4, 4, ink: 1.4f);
        // Three columns and two rows: the remainder gives the column, the quotient the row. Number
        // 4 is the middle one below, at (62, -14), and is gold instead of blue.
        for (var i = 0; i < 6; i++)
            c.Felt(Shape.Box(44 + i % 3 * 18, 6 - i / 3 * 20, 14, 14, 3, -4), i == 4 ? 0xFFD25A : 0x9ADCF4, i == 4 ? 0xF0A63E : 0x5AAEDC, 2);
    }

    /// <summary>Tied with ribbon, the small one still waiting.</summary>
    static void Boxes(Canvas c, Shape cloth)
    {
        // The large box comes first and the small one overlaps its left side. All measures but the
        // outlines follow the size, and the two loops of the bow lie just above the lid: 18.7 over
        // the middle for the large box, whose top is at 15.4.
        foreach (var (x, y, size, high, low) in (ReadOnlySpan<(float, float, float, int, int)>)[(76, -8, 1.1f, 0xFFE08A, 0xF0AE42),
            (40, -14, .8f, 0x9ADCF4, 0x5AAEDC)])
            c.Felt(Shape.Box(x, y, 34 * size, 28 * size, 4), high, low, 4, 2, ink: 1.6f).Fill(Shape.Box(x, y, 7 * size, 27 * size, 1), Red)
                .Wool(Shape.Oval(x - 7 * size, y + 17 * size, 7 * size, 4.4f * size, 24).Outline(1.8f)
                    | Shape.Oval(x + 7 * size, y + 17 * size, 7 * size, 4.4f * size, -24).Outline(1.8f), Red, 2, ink: 1);
    }

    static void Bells(Canvas c, Shape cloth)
    {
        c.Glow(62, 0, 60, 46, 0xFFF0B0, .5f);
        // The silhouette of the same bell, enlarged by 2, is its outline. Both must keep the same
        // place and size.
        c.Fill(Canvas.BellShape(62, 0, 25).Grown(2), Canvas.Ink).Bell(62, 0, 25);
        c.Fill((Shape.Star(24, 16, 7, 3, 5, 1) | Shape.Star(92, -24, 5, 2.2f, 5, 1)) & cloth, 0xFFF4C0);
    }

    /// <summary>
    /// The number is a place in Bonuses, from 0 for drop to 5 for other, so a new order there
    /// changes which kite a caller gets. A number outside the list throws. The picture is painted
    /// anew each time and equals the one in the atlas.
    /// </summary>
    public static Canvas KiteOf(int bonus) => Kite(Bonuses[bonus].Color, Bonuses[bonus].Sign);

    /// <summary>A kite with its string, which ends in a bow.</summary>
    static Canvas Kite(int color, Shape sign)
    {
        // Made without New, as the string hangs far below the sail: the canvas goes down to -74
        // but up to just 44.
        var c = new Canvas(-36, -74, 36, 44, Density) { Grain = .75f };
        var sail = Shape.Polygon(4, new(0, 36), new(27, 6), new(0, -30), new(-27, 6));
        c.Fill(Shape.Path(1.1f, .9f, new(0, -30), new(5, -42), new(-4, -54), new(0, -70)), 0xFFFFFF, .95f);
        // Two bows sit on the string, each made of two triangles that touch at a point. The string
        // itself goes on below them to -70.
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(3, -43), (-3, -56)])
            c.Wool(Shape.Polygon(1, new(x - 8, y + 4), new(x, y), new(x - 8, y - 4))
                | Shape.Polygon(1, new(x + 8, y + 4), new(x, y), new(x + 8, y - 4)), color, 2, 1, 1);
        // The sail covers the upper end of the string. Its spars are cut to its shape, and the
        // sign is set 4 higher with a faint shadow 1.6 below it.
        return c.Shadow(sail, 1, -5, 7, .34f).Fill(sail.Grown(2), Canvas.Ink).Felt(sail, color.Times(1.12f), color.Times(.86f), 4)
            .Fill((Shape.Line(0, 34, 0, -28, .9f, .9f) | Shape.Line(-25, 6, 25, 6, .9f, .9f)) & sail, 0xFFFFFF, .45f)
            .Fill(sign.Moved(0, 2.4f), Canvas.Ink, .35f, 1).Fill(sign.Moved(0, 4), 0xFFFFFF);
    }

    /// <summary>A board on two posts in the clouds, with the picture of the hunted enemy.</summary>
    static Canvas Board()
    {
        var c = new Canvas(-98, -90, 98, 86, Density) { Grain = .8f };
        // The posts come first, and the board hides all of them above -47.
        foreach (var x in (ReadOnlySpan<float>)[-50, 50])
            c.Wood(Shape.Box(x, -30, 12, 92, 4), 0x9A6238, 3, 5, 90, 2);
        c.Shadow(Shape.Box(0, 6, 150, 106, 10), 0, -7, 9, .4f).Wood(Shape.Box(0, 6, 150, 106, 10), 0xC08548, 5, 0, 0, 2.2f);
        // The sheet stays empty here. The picture of the enemy is not part of this sprite.
        c.Felt(Shape.Box(0, 0, 128, 80, 6), 0xFFF8E6, 0xF2DFB6, 3, 2, .6f);
        // The roof overlaps the upper edge of the board, which ends at 59, and so has to follow
        // it.
        c.Wood(Shape.Polygon(5, new(-84, 50), new(84, 50), new(66, 74), new(-66, 74)), 0xD8584E, 4, 4, 0, 2.2f);
        foreach (var x in (ReadOnlySpan<float>)[-56, 56])
            c.Wool(Shape.Circle(x, 33, 4.4f), Red, 2, 1, 1);
        return c;
    }

    /// <summary>A merchant of the winds with a chest on board.</summary>
    static Canvas Ship(Canvas c, float x, float y, float s)
    {
        // Turns a point of the ship at full size into one on the canvas. The atlas has the ship at
        // size 1, the button draws it at half size and 4 lower.
        Vector2 At(float px, float py) => new(x + px * s, y + py * s);
        var hull = Shape.Polygon(8 * s, At(-44, -8), At(44, -8), At(28, -42), At(-28, -42));
        c.Fill(Shape.Line(x, y - 10 * s, x, y + 58 * s, 4 * s, 3.4f * s), Canvas.Ink)
            .Fill(Shape.Line(x, y - 10 * s, x, y + 57 * s, 2.4f * s, 2 * s), 0xC98A4E);
        // Outlines shrink no further than to .7 of their width. At half size the ink is 1.68
        // instead of 1.2 and can still be seen.
        c.Felt(Shape.Polygon(5 * s, At(-30, 44), At(30, 44), At(36, 6), At(-36, 6)), 0xFFE89A, 0xF4B040, 5 * s, 2 * s, ink: 2.4f * Max(s, .7f));
        c.Fill(Canvas.BellShape(x, y + 24 * s, 11 * s), 0xB0602A, .9f);
        c.Wool(Shape.Polygon(s, At(0, 62), At(22, 56), At(0, 50)), Red, 2, 0, 1.2f);
        // The hull goes over the foot of the mast, which starts 2 below the hull's upper edge. The
        // brass band and the three round lights need the hull beneath them and close the picture.
        return c.Fill(hull.Grown(2.4f * Max(s, .7f)), Canvas.Ink).Wood(hull, 0xA8623A, 5 * s, 0).Brass(Shape.Box(x, y - 13 * s, 84 * s, 6 * s, 2 * s))
            .Fill(Shape.Circle(x - 16 * s, y - 27 * s, 4 * s) | Shape.Circle(x, y - 27 * s, 4 * s)
                | Shape.Circle(x + 16 * s, y - 27 * s, 4 * s), 0xFFE08A);
    }
}
