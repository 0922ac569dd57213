/*
 * Paints the sprites of the rooms and packs them, with the walls from RoomLook, into one bundle.
 * Step runs AddTo, which collects what Pieces yields: a name, a canvas and the border that must
 * not stretch. Helpers below make canvases and recurring things such as planks, badges, jars and
 * bells. Drawing calls change the canvas they are called on and return it, so they can be chained
 * or used in a loop, and later calls cover earlier ones. Units are centred on (0, 0) with y
 * growing upwards, and Shape.Box takes full widths and heights.
 */
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Packing;
using static System.MathF;

namespace Vantoria.Content.Art.Rooms;

/// <summary>Sprites for all rooms of the Bellhouse. Grey parts are tinted with the colour of the room.</summary>
internal static class RoomArt
{
    /// <summary>The name of its atlas.</summary>
    public const string Name = "RoomArt";

    /// <summary>Pixels of a design unit, and room for a shadow around each piece.</summary>
    const float Density = 2;

    /// <summary>
    /// New adds this on all four sides. A piece made with New(100, 90) is 118 by 108 units, or 236
    /// by 216 pixels. Borders count from the edge of the picture and so have to include it: the mat
    /// needs 9 + 26 for its round corner and has 42.
    /// </summary>
    public const float Margin = 9;

    /// <summary>
    /// The pale grey is the darker end of cloth that is to be tinted, and white is its thread, so a
    /// tint keeps the shading between them.
    /// </summary>
    const int Felt = 0xE2DCE2, Thread = 0xFFFFFF;

    /// <summary>
    /// Packs them together with the walls of all rooms. The bundle is shipped with the program, because built-in screens refer to it.
    /// </summary>
    public static PackStep Step => new("Rooms", inputs =>
    {
        // The pattern takes in Grades and PlanetBeads, which lie in this folder; sources elsewhere
        // are named singly.
        inputs.AddFiles("Art/Rooms", "*.cs");
        inputs.AddFile("Art/Scenery/Props.cs");
        inputs.AddFile("Art/Pictures/IconAtlas.cs");
        inputs.AddPainting();
        inputs.AddStoredForms();
    }, outputs =>
    {
        var bundle = new BundleWriter("Rooms");
        AddTo(bundle);
        foreach (var look in RoomLook.All)
            look.AddTo(bundle);
        outputs.Write("program/Rooms.bundle", bundle.ToBytes());
    });

    /// <summary>
    /// Density is pixels per unit, so its inverse, .5, tells the atlas how many units a pixel
    /// covers.
    /// </summary>
    public static void AddTo(BundleWriter bundle) => UiAssets.AddAtlas(bundle, Name, 1 / Density, [.. Pieces()]);

    /// <summary>Each with the part of its edges that is not stretched, in design units.</summary>
    static IEnumerable<(string Name, Canvas Picture, float Border)> Pieces()
    {
        // Wood
        yield return ("beam", New(80, 60).Shadow(Shape.Box(0, 0, 98, 60), 0, -5, 8, .4f).Wood(Shape.Box(0, 2, 120, 56), 0x9A6238, 6, degrees: 0),
            0);
        // The border of 34 keeps the brass nails whole: they sit 14 units inside the plank, 23
        // from the picture's edge, and end about 28 from it.
        yield return ("board", Plank(128, 50, 0xD29A5A, 11), 34);
        yield return ("sign", Plank(150, 120, 0xC98A4E, 16), 40);
        yield return ("shelf", New(120, 44).Shadow(Shape.Box(0, 4, 120, 34, 6), 0, -12, 11, .42f)
            .Wood(Shape.Box(0, -7, 112, 26, 5), 0xB8743E, 4, ink: 2)
            .Wood(Shape.Box(0, 13, 118, 15, 5), 0xE8B878, 4, 3, ink: 2), 26);
        // Made without New, so there is no margin, and the rope, 20 long on a canvas 16 high, runs
        // off at both ends. The two strands lie 8 units apart, half the height, which keeps the
        // twist even when pieces are stacked.
        yield return ("rope", new Canvas(-6, -8, 6, 8, Density).Fill(Shape.Box(0, 0, 7, 20), Canvas.Ink).Fill(Shape.Box(0, 0, 4.6f, 20), 0xE8C890)
            .Fill(Shape.Line(-3, -3, 3, 1, .8f, .8f) | Shape.Line(-3, 5, 3, 9, .8f, .8f), 0xB8905A), 0);

        // A knot in the rope takes the colour of its state.
        yield return ("loop", New(40, 30).Shadow(Shape.Oval(0, 0, 17, 12), 0, -2, 4, .4f).Wool(Shape.Oval(0, 0, 17, 12, 8), 0xFFFFFF, 5, 3, 1.8f)
            .Fill(Shape.Path(.9f, .9f, new(-13, 4), new(-2, -1), new(12, 5)) | Shape.Path(.9f, .9f, new(-12, -4), new(0, -8), new(12, -3)), 0x8A6A4A,
                .5f), 0);
        yield return ("pillow", New(76, 40).Shadow(Shape.Oval(0, -12, 34, 8), 0, -3, 6, .4f)
            .Felt(Shape.Box(0, 0, 70, 30, 14), 0xF6EFD8, 0xD8C8A0, 7, 3, ink: 1.8f)
            .Fill(Shape.Box(0, 0, 56, 18, 8).Outline(.7f), 0xC8A67E, .8f).Wool(Shape.Circle(0, 1, 4), 0x7FA650, 3, ink: 1.2f), 0);
        var pennant = Shape.Polygon(2, new(-17, 26), new(17, 26), new(17, -25), new(0, -13), new(-17, -25));
        yield return ("pennant", New(40, 56).Shadow(pennant, 2, -3, 5, .4f).Felt(pennant, 0xFF8A4A, 0xE0502E, 5, 3, ink: 1.8f)
            .Fill(pennant.Grown(-4).Outline(.7f), Thread, .85f).Bell(0, 6, 8), 0);

        // For the sampler wall: the finished flag is sewn over its outline in thread.
        var flag = Shape.Polygon(4, new(-40, 48), new(40, 48), new(40, -34), new(0, -48), new(-40, -34));
        // Shares its shape and canvas size with flag_thread, so that the two coincide when one is
        // laid on the other. Change both together.
        yield return ("flag", New(84, 100).Shadow(flag, 1, -3, 5, .34f).Felt(flag, 0xFFFFFF, Felt, 5, 3, ink: 1.8f)
            .Fill(flag.Grown(-5).Outline(.8f), Thread, .9f), 0);
        yield return ("needle", New(30, 30).Fill(Shape.Line(-12, -12, 10, 10, 2.4f, 3), Canvas.Ink)
            .Brass(Shape.Line(-11, -11, 9, 9, 1.2f, 1.8f), 0xF2ECFF, 2)
            .Fill(Shape.Path(.9f, .9f, new(10, 10), new(14, 4), new(8, -2), new(13, -9)), 0xE8504A), 0);
        yield return ("flag_thread", New(84, 100).Fill(flag, 0xFFF6E4).Fill(flag.Outline(1.1f), 0xB08A6A, .8f)
            .Fill(flag.Grown(-5).Outline(.6f), 0xC8A67E, .6f), 0);

        yield return ("wax",
            New(80, 36).Shadow(Shape.Box(0, 0, 80, 30, 7), 0, -3, 5, .34f).Felt(Shape.Box(0, 0, 78, 28, 6), 0xFFF6DC, 0xEBD09A, 5, 3, ink: 1.8f), 24);
        var flame = Shape.Polygon(5, new(0, 20), new(9, -2), new(6, -14), new(-6, -14), new(-9, -2));
        // The glow comes first and has half the size of the piece as its radii, 22 and 28; the
        // margin leaves room around it.
        yield return ("flame", New(44, 56).Glow(0, -2, 22, 28, 0xFFD86A, .6f).Felt(flame, 0xFFE06A, 0xF0822E, 5, 2, ink: 1.4f)
            .Fill(Shape.Oval(0, -7, 3.4f, 6), 0xFFF8D8, .9f, 1), 0);
        yield return ("puff",
            New(64, 50).Fill(Shape.Oval(-10, -4, 14, 9) | Shape.Oval(11, -2, 13, 11) | Shape.Oval(0, 5, 12, 9), 0xFFF4DC, .9f, 7), 0);
        // Before paper only an edge tells a cloud from a stain.
        var cloud = Shape.Oval(-11, -4, 12, 8) | Shape.Oval(11, -3, 12, 9) | Shape.Oval(0, 4, 12, 10);
        // The larger grey cloud lies below the white one, and what shows of it is an edge 1.4
        // units wide.
        yield return ("steam", New(52, 36).Fill(cloud.Grown(1.4f), 0x8AA2B4).Fill(cloud, 0xFFFFFF), 0);

        // For the post hatch
        yield return ("hole", New(76, 60).Wood(Shape.Box(0, 0, 76, 60, 9), 0xC98A4E, 5, ink: 1.6f).Fill(Shape.Box(0, 0, 62, 46, 5), 0x5A3640)
            .Fill(Shape.Box(0, 14, 62, 18, 4), 0x3A1E2E, .35f, 5), 0);
        var letter = Shape.Box(0, 0, 54, 36, 4);
        yield return ("envelope", New(56, 40).Shadow(letter, 0, -3, 4, .4f).Felt(letter, 0xFFFAEC, 0xF2E0B8, 4, 2, ink: 1.4f)
            .Fill(Shape.Path(.8f, .8f, new(-25, 15), new(0, -3), new(25, 15)), 0xB89A6A, .9f), 0);
        // Wax and beads take the colour of their meaning.
        yield return ("seal", New(18, 18).Shadow(Shape.Circle(0, 0, 7), 0, -2, 3, .3f).Wool(Shape.Circle(0, 0, 8), 0xFFFFFF, 4, 2, 1.2f), 0);
        yield return ("bead", New(46, 46).Shadow(Shape.Circle(0, 0, 20), 0, -3, 4, .34f).Wool(Shape.Circle(0, 0, 21), 0xFFFFFF, 6, 3, 1.8f), 0);
        var parcel = Shape.Box(0, -4, 116, 100, 12);
        // Ribbons go over the felt, then the two loops of the bow, ovals with a smaller oval cut
        // out, mirrored at x = ±17. The knot comes last and hides where they meet.
        yield return ("parcel", New(124, 130).Shadow(parcel, 0, -5, 8, .4f).Felt(parcel, 0xFFD98A, 0xEFA85A, 8, 4, ink: 2)
            .Wool(Shape.Box(0, -4, 15, 100), 0xE8504A, 4).Wool(Shape.Box(0, -4, 116, 15), 0xE8504A, 4)
            .Wool(Shape.Oval(-17, 52, 17, 9, -24) - Shape.Oval(-17, 52, 8, 3, -24), 0xF2685C, 4, 2, 1.6f)
            .Wool(Shape.Oval(17, 52, 17, 9, 24) - Shape.Oval(17, 52, 8, 3, 24), 0xF2685C, 4, 2, 1.6f)
            .Wool(Shape.Circle(0, 47, 8), 0xE8504A, 4, 2, 1.6f), 0);
        // The wings are drawn before the body, whose oval of 25 by 30 covers their inner ends.
        var wings = Shape.Polygon(9, new(-8, 8), new(-58, 40), new(-70, 18), new(-16, -10))
            | Shape.Polygon(9, new(8, 8), new(58, 40), new(70, 18), new(16, -10));
        yield return ("post_bird", New(150, 110).Wool(wings, 0x8FC4E4, 7, 4, 2).Wool(Shape.Oval(0, -2, 25, 30), 0xF8F4EC, 8, 4, 2)
            .Wool(Shape.Circle(0, 27, 18), 0xF8F4EC, 6, 3, 2).Fill(Shape.Circle(-7, 31, 2.8f) | Shape.Circle(7, 31, 2.8f), Canvas.Ink)
            .Felt(Shape.Polygon(1.5f, new(-6, 25), new(6, 25), new(0, 15)), 0xFFC05A, 0xF0822E, 2, ink: 1.2f)
            .Fill(Shape.Line(-8, -34, -8, -44, 1.6f, 1.6f) | Shape.Line(8, -34, 8, -44, 1.6f, 1.6f), 0xE8742E), 0);
        // The web hangs in the upper left corner of the opening: 112 by 64 units put that corner
        // at (-56, 32), where three threads start. The other two run across them from the upper
        // edge to the left one. If the opening changes size, these points have to move with it.
        var web = Shape.Path(.9f, .9f, new(-56, 32), new(-18, -6)) | Shape.Path(.9f, .9f, new(-56, 32), new(-8, 14))
            | Shape.Path(.9f, .9f, new(-56, 32), new(-42, -14))
            | Shape.Path(.8f, .8f, new(-30, 32), new(-33, 23), new(-38, 14), new(-47, 8), new(-56, 6))
            | Shape.Path(.8f, .8f, new(-12, 32), new(-18, 17), new(-26, 3), new(-43, -8), new(-56, -12));
        yield return ("no_letter", New(150, 110).Wood(Shape.Box(0, 0, 132, 84, 10), 0xD8B48A, 5, 4).Fill(Shape.Box(0, 0, 112, 64, 6), 0x8A6A5C)
            .Fill(Shape.Box(0, 22, 112, 20, 5), 0x5A3640, .35f, 6).Fill(web, 0xFFF8E8, .9f).Wool(Shape.Circle(24, -14, 7), 0x5A3A48, 4, 2, 1.2f)
            .Fill(Shape.Line(24, -8, 24, 32, .7f, .7f), 0xFFF8E8, .9f), 0);

        // Cloth of the room's colour
        yield return ("mat", Cloth(Shape.Box(0, 0, 110, 110, 26), 110, 110), 42);
        // TabShape cuts a tall rounded box at y = -24, above its lower corners, which leaves round
        // corners at the top and a straight foot.
        yield return ("tab_a", New(92, 48).Felt(TabShape(0), 0xB4A8B8, 0x9A8CA2, 4, ink: 2), 30);
        // The seam is cut off below y = -12. Without that, the inset outline would close along the
        // foot, at y = -18, where the tab is to look open.
        yield return ("tab_b", New(92, 48).Shadow(TabShape(0), 0, -1, 4, .25f).Felt(TabShape(0), 0xFFFFFF, Felt, 4, ink: 2)
            .Fill((TabShape(0).Grown(-6).Outline(.7f) & Shape.Box(0, 8, 100, 40)), Thread, .9f), 30);

        // Paper
        yield return ("sheet", New(110, 110).Shadow(Shape.Box(0, 0, 110, 110, 18), 0, -2, 5, .30f).Fill(Shape.Box(0, 0, 110, 110, 18), 0xE9D3A6)
            .Fill(Shape.Box(0, 0, 107, 107, 16.5f), 0xFFF8E8), 34);
        // A box minus the same box 3 units lower leaves a strip along the upper edge, which makes
        // the tray look sunken.
        yield return ("tray", New(80, 80).Fill(Shape.Box(0, 0, 80, 80, 14), 0xF3E3C2)
            .Fill((Shape.Box(0, 0, 80, 80, 14) - Shape.Box(0, -3, 80, 80, 14)), 0xD8BE92, .9f, 1), 24);
        yield return ("note", New(100, 90).Shadow(Shape.Box(0, 0, 100, 86, 5), 2, -4, 7, .34f)
            .Felt(Shape.Box(0, 0, 100, 86, 5), 0xFFF6D8, 0xF6E4B4, 3, relief: .5f), 24);
        yield return ("pin", New(18, 18).Shadow(Shape.Circle(0, 0, 7), 2, -4, 4, .4f).Wool(Shape.Circle(0, 0, 8), 0xE8504A, 4, ink: 1.4f)
            .Fill(Shape.Circle(-2.4f, 2.6f, 2), 0xFFFFFF, .7f), 0);
        yield return ("tag", Tag(), 30);
        yield return ("patch", New(112, 36).Shadow(Shape.Box(0, 0, 112, 34, 5), 0, -2, 4, .3f)
            .Felt(Shape.Box(0, 0, 112, 34, 5), 0x9A8CA8, 0x7A6C8C, 4, ink: 1.6f)
            .Fill(Shape.Box(0, 0, 104, 26, 3).Outline(.8f), 0xFFFFFF, .7f), 18);

        // The rug below a standing figure
        yield return ("shade", New(120, 36).Fill(Shape.Oval(0, 0, 50, 12), 0x3A1E2E, .62f, 7), 0);

        // Grades of players in a ranking
        foreach (var (grade, high, low, sign) in Grades.All)
        {
            // Button and letter are separate sprites under the same grade. The badge gets a thin
            // ring as its sign, and the letter follows on a smaller canvas with an ink edge.
            yield return ($"fr_ranking_{grade}", Badge(high, low, Shape.Circle(0, 0, 11.4f).Outline(.6f)), 0);
            yield return ($"ic_ranking_{grade}", New(20, 20).Fill(sign.Grown(1.2f), Canvas.Ink).Fill(sign, 0xFFFFFF), 0);
        }
        foreach (var (name, sign) in Grades.Signs)
            yield return ($"ic_ranking_{name}", New(14, 14).Fill(sign.Grown(1.4f), Canvas.Ink).Fill(sign, 0xFFF3A8), 0);

        // Marks of a thing
        yield return ("chosen", New(100, 100).Fill(Shape.Box(0, 0, 102, 102, 20).Outline(4.6f), 0xFF8A2E, 1)
            .Fill(Shape.Box(0, 0, 102, 102, 20).Outline(2), 0xFFE08A), 26);
        yield return ("tick", Badge(0x7CD07A, 0x3E9A4E, Shape.Path(2.6f, 2.6f, new(-6, 0), new(-2, -5), new(6, 5))), 0);
        yield return ("worn", Badge(0xFFC05A, 0xE8742E, Canvas.BellShape(0, 1, 7) | Shape.Circle(0, -6.4f, 2)), 0);
        yield return ("lock", Badge(0xB9B3CC, 0x7A7296, Shape.Box(0, -2.4f, 11, 9, 2) | Shape.Circle(0, 2.4f, 3.8f).Outline(1.2f)), 0);
        yield return ("grey", New(100, 100).Fill(Shape.Box(0, 0, 91, 91, 17), 0x4A3A52, .56f), 0);
        // Two glints on the rim of an icon, away from its stars. They fade along it.
        var (rim, shimmer) = (Shape.Box(0, 0, 89, 89, 16.5f).Outline(1.6f), New(96, 96));
        // Three passes from wide and faint to narrow and bright: near the two centres they lie
        // over one another, so the light grows towards them. The second glint has .6 of the reach:
        // 20.4, 14.4 and 8.4. The intersection with the rim keeps both on the edge.
        foreach (var (reach, light) in ((float, float)[])[(34, .3f), (24, .4f), (14, .7f)])
            shimmer.Fill(rim & (Shape.Circle(-38, 38, reach) | Shape.Circle(44, 4, reach * .6f)), 0xFFFFFF, light, 1);
        yield return ("shimmer", shimmer, 0);
        yield return ("pip", New(20, 20).Fill(Shape.Star(0, 0, 7, 3.5f, 5, 2.8f), Canvas.Ink)
            .Fade(Shape.Star(0, 0, 6.4f, 3.2f, 5, 1.2f), 0xFFF3A8, 0xFFB02E), 0);
        yield return ("pip_off", New(20, 20).Fill(Shape.Star(0, 0, 6.4f, 3.2f, 5, 1.6f), 0xD8C49C), 0);
        yield return ("step", New(34, 26)
            .Felt(Shape.Box(-6, 0, 16, 8, 2).Melt(Shape.Polygon(2, new(2, 9), new(13, 0), new(2, -9)), 1), 0xFFC05A, 0xF0822E, 2, ink: 1.6f), 0);
        yield return ("dot", Button4(6, 0xCBB694, 0xB49C78), 0);
        yield return ("dot_on", Button4(8.5f, 0xFFB45A, 0xF0742A), 0);
        yield return ("gap", Gap(), 22);

        foreach (var (name, paint) in PlanetBeads.All)
        {
            // A bead's painter draws around (0, 0) on a canvas it is given, so size, margin and
            // density are settled here for the whole string.
            var bead = New(PlanetBeads.Size, PlanetBeads.Size);
            paint(bead);
            yield return (name, bead, 0);
        }

        // For empty lists
        yield return ("no_hook", New(150, 110).Wood(Shape.Box(0, 34, 132, 15, 6), 0xD8B48A, 4, 4)
            .Brass(Shape.Path(3.6f, 3, new(0, 30), new(0, 4), new(8, -8), new(20, -6), new(24, 4)), 0xE8C070, 3)
            .Fill(Shape.Path(1, 1, new(-40, 26), new(-46, 4), new(-36, -10)), 0xC8A67E), 0);
        // The rim and the dark inside come before the front wall. An oval is cut from that wall,
        // so that the opening stays visible behind it.
        yield return ("no_basket", New(150, 110).Fill(Shape.Oval(0, -40, 62, 9), 0xC8A67E, .4f, 4).Wool(Shape.Oval(0, 14, 56, 17), 0xB8905E, 5)
            .Wool(Shape.Oval(0, 12, 47, 11), 0x8A6444, 3)
            .Wool(Shape.Polygon(9, new(-46, 8), new(46, 8), new(34, -32), new(-34, -32)) - Shape.Oval(0, 15, 50, 13), 0xE0B274, 6, 4,
                along: p => p.X, inset: 6), 0);

        // Furniture
        yield return ("anvil", Anvil(), 0);
        yield return ("hammer", New(52, 52).Wood(Shape.Line(-18, -20, 8, 8, 4.6f, 4), 0xC98A4E, 3, 2, 45, ink: 1.6f)
            .Wool(Shape.Box(9, 10, 38, 20, 5, 45), 0x9AA4B8, 5, 2, 1.6f), 0);
        // A copy is worth twice as much.
        yield return ("double", New(44, 30).Wool(Shape.Box(0, 0, 42, 27, 10), 0xF2803A, 4, 2, 1.6f)
            .Fill(Shape.Line(-14, -5, -5, 4, 1.7f, 1.7f) | Shape.Line(-14, 4, -5, -5, 1.7f, 1.7f)
                | Shape.Path(1.7f, 1.7f, new(3, 4), new(8, 8), new(13, 4), new(3, -7), new(14, -7)), 0xFFFFFF), 0);
        yield return ("bowl", New(96, 50).Wool(Shape.Polygon(8, new(-42, 8), new(42, 8), new(30, -20), new(-30, -20)), 0xE8604A, 6, 4)
            .Wool(Shape.Oval(0, 9, 44, 12), 0xF28A6A, 4)
            .Wool(Shape.Oval(0, 9, 36, 8), 0x8A4A3A, 3).Felt(Shape.Oval(0, -8, 9, 7), 0xFFF1D0, 0xFFE0A8, 3), 0);
        // The content is tinted with the colour of its pool.
        yield return ("jar", Jar(New(60, 76)), 0);
        // Same canvas size as the jar, so that content and glass line up without an offset. It is
        // white, as the tint decides the colour.
        yield return ("jar_in", New(60, 76).Wool(Filling, 0xFFFFFF, 6), 0);
        yield return ("hook", New(26, 30).Wood(Shape.Circle(0, 6, 8), 0xB8743E, 3, 3, ink: 1.4f)
            .Brass(Shape.Path(2.4f, 2, new(0, 6), new(0, -5), new(5, -9), new(8, -5)), ink: 1.2f), 0);
        // Seven strands fan out from x = i * 2.4 to i * 5, the middle one reaching lowest, to -34,
        // and the outer ones to -28. For odd negative i the remainder is -1, which still counts as
        // not 0, so the colours alternate on both sides. Band and ball are drawn afterwards and
        // hide the upper ends.
        var tassel = new Canvas(-30, -45, 30, 45, Density) { Grain = .8f };
        for (var i = -3; i <= 3; i++)
            tassel.Wool(Shape.Line(i * 2.4f, 4, i * 5, -34 + Abs(i) * 2, 4, 4), i % 2 == 0 ? 0xE8504A : 0xC83A44, 2, 0, 1);
        yield return ("tassel", tassel.Wool(Shape.Box(0, 10, 22, 13, 5), 0xFFD98A, 4, 2, 1.6f).Wool(Shape.Circle(0, 24, 11), 0xE8504A, 5, 2, 1.6f),
            0);
        yield return ("knot", new Canvas(-30, -45, 30, 45, Density) { Grain = .8f }.Wool(Shape.Oval(-13, 4, 14, 9, 30).Outline(3), 0xE8C890, 3, 2,
            1.4f)
            .Wool(Shape.Oval(13, 4, 14, 9, -30).Outline(3), 0xE8C890, 3, 2, 1.4f)
                .Wool(Shape.Line(-3, 6, -8, -22, 3, 3) | Shape.Line(3, 6, 9, -18, 3, 3), 0xE8C890, 3, 2, 1.4f)
            .Wool(Shape.Circle(0, 12, 8), 0xF2D8A8, 4, 2, 1.6f), 0);
        yield return ("bell", GreatBell(0x8A6AD0), 0);
        yield return ("bell_gold", GreatBell(0xE8604A), 0);
        yield return ("plate", New(110, 46).Shadow(Shape.Box(0, 0, 110, 44, 10), 0, -3, 6, .36f)
            .Brass(Shape.Box(0, 0, 108, 42, 9), 0xF0C050, ink: 2).Fill(Shape.Box(0, 0, 98, 32, 6), 0x4A2F3A, .82f), 26);
        // These canvases have no margin: 96 by 96 units. The names become reel_bell and reel_star.
        foreach (var (name, paint) in Symbols)
            yield return ("reel_" + name, paint(new Canvas(-48, -48, 48, 48, Density) { Grain = .8f }), 0);
    }

    /// <summary>On small drums.</summary>
    static (string Name, Func<Canvas, Canvas> Paint)[] Symbols =>
    [
        ("bell", c => c.Fill(Canvas.BellShape(0, 2, 34).Grown(3), Canvas.Ink).Bell(0, 2, 34)),
        ("star", c => c.Felt(Shape.Star(0, -2, 34, 17, 5, 5), 0xFFE46A, 0xF0982E, 8, 3, ink: 2.4f)),
    ];

    /// <summary>
    /// Shared by the tinted sprite and the jar with a fixed colour, so both fill to the same
    /// height, y = 9, below the lid.
    /// </summary>
    static Shape Filling => Shape.Box(0, -12, 42, 42, 9);

    /// <summary>A jar with experience in it.</summary>
    public static Canvas Jar(int pool) => Jar(new Canvas(-30, -38, 30, 38, 4).Wool(Filling, pool, 6));

    /// <summary>
    /// Draws glass over whatever the canvas already holds: the pane has just .16 cover, so content
    /// painted before shows through. Content painted afterwards would hide the shine. The public
    /// overload therefore fills first, on a canvas without margin at 4 pixels per unit.
    /// </summary>
    static Canvas Jar(Canvas on) => on.Fill(Shape.Box(0, -6, 50, 58, 13), 0xDDEEF8, .16f)
        .Fill(Shape.Box(0, -6, 50, 58, 13) - Shape.Box(0, -6, 44, 52, 10), 0x6A7E98)
        .Fill(Shape.Box(-15, -2, 5, 34, 2.5f), 0xFFFFFF, .7f).Wood(Shape.Box(0, 28, 42, 13, 4), 0xC98A4E, 3, 2, ink: 1.6f);

    /// <summary>
    /// Shapes wider than the canvas are cut off, which the beam uses: its wood is 120 units long on
    /// a picture of 80 + 2 * 9 = 98, so no ends are seen.
    /// </summary>
    static Canvas New(float w, float h) => new(-w / 2 - Margin, -h / 2 - Margin, w / 2 + Margin, h / 2 + Margin, Density) { Grain = .75f };

    static Canvas Plank(float w, float h, int wood, float round)
    {
        var plank = New(w, h).Shadow(Shape.Box(0, 0, w, h, round), 0, -4, 7, .40f)
            .Wood(Shape.Box(0, 0, w - 4, h - 4, round - 1), wood, 5, ink: 2.2f)
            .Fill(Shape.Box(0, 0, w - 15, h - 15, round - 4).Outline(.7f), 0x7A4A2A, .30f);
        // A plank up to 60 high gets two nails at mid-height, a higher one four, one in each
        // corner. The board (50) is of the first kind, the sign (120) of the second.
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
            foreach (var y in (ReadOnlySpan<float>)(h > 60 ? [-1, 1] : [0]))
                plank.Brass(Shape.Circle(x * (w / 2 - 14), y * (h / 2 - 14), 3.8f), ink: 1.3f);
        return plank;
    }

    /// <summary>
    /// The felt is 2 units smaller than the shape and the seam lies 7.4 inside it, so 5.4 from the
    /// felt's edge. The shadow keeps the full shape.
    /// </summary>
    static Canvas Cloth(Shape shape, float w, float h) => New(w, h).Shadow(shape, 0, -5, 8, .42f).Felt(shape.Grown(-2), 0xF0EAF0, Felt, 5, ink: 2)
        .Fill(shape.Grown(-7.4f).Outline(.8f), Thread, .85f);

    /// <summary>A tab, open at the bottom, where it joins its card.</summary>
    static Shape TabShape(float lift) => Shape.Box(0, -14 + lift, 90, 72, 17) & Shape.Box(0, 4, 110, 56);

    static Canvas Tag()
    {
        // The left corners are cut as on a luggage label, and the hole sits between them. Both end
        // within the border of 30, so stretching the tag leaves them alone.
        var card = Shape.Polygon(3, new(-42, 17), new(52, 17), new(52, -17), new(-42, -17), new(-53, -6), new(-53, 6));
        return New(114, 42).Shadow(card, 0, -3, 5, .34f).Felt(card, 0xFFF8E4, 0xF6E4BE, 3, relief: .5f, ink: 1.6f)
            .Fill(Shape.Circle(-45, 0, 3.4f), Canvas.Ink);
    }

    /// <summary>
    /// The felt of 13.2 on a disc of 15.4 leaves an ink rim of 2.2. The sign is drawn last, in
    /// white, and has to fit inside the felt.
    /// </summary>
    static Canvas Badge(int high, int low, Shape sign) => New(32, 32).Shadow(Shape.Circle(0, 0, 14), 0, -2, 4, .4f)
        .Fill(Shape.Circle(0, 0, 15.4f), Canvas.Ink)
        .Felt(Shape.Circle(0, 0, 13.2f), high, low, 4).Fill(sign, 0xFFFFFF);

    /// <summary>
    /// Two holes side by side, measured in parts of r so that they grow with the button: for r = 6
    /// they lie at ±1.68 with a radius of .84.
    /// </summary>
    static Canvas Button4(float r, int high, int low)
    {
        var dot = New(22, 22).Fill(Shape.Circle(0, -1, r + 1.4f), 0x8A6A4A, .5f).Felt(Shape.Circle(0, 0, r), high, low, 3);
        return dot.Fill(Shape.Circle(-r * .28f, 0, r * .14f) | Shape.Circle(r * .28f, 0, r * .14f), Canvas.Ink, .7f);
    }

    /// <summary>The missing part of a gauge: pale thread on an empty ground.</summary>
    static Canvas Gap() => New(60, 24).Fill(Shape.Box(0, 0, 60, 24, 12), Canvas.Ink).Fill(Shape.Box(0, 0, 55, 19, 9.5f), 0x6E5262)
        .Fill(Shape.Box(0, 5, 40, 4, 2), 0x4A3340, .7f, 1);

    static Canvas Anvil()
    {
        // The top reaches down to y = 8 and the body up to 12. The top is drawn later, so the
        // overlap hides the joint.
        var top = Shape.Polygon(5, new(-92, 40), new(66, 40), new(66, 16), new(40, 8), new(-44, 8), new(-64, 22));
        var body = Shape.Polygon(5, new(-30, 12), new(34, 12), new(26, -14), new(52, -34), new(-48, -34), new(-22, -14));
        return new Canvas(-112, -84, 100, 60, Density) { Grain = .9f }.Fill(Shape.Oval(2, -70, 84, 12), Canvas.Shade, .4f, 8)
            .Wood(Shape.Box(2, -54, 116, 38, 10), 0xA86C3E, 6, ink: 2.2f).Wood(Shape.Oval(2, -36, 57, 10), 0xE0B274, 3, ink: 1.4f)
            .Felt(body, 0x8A86A4, 0x5A5678, 8, 3, ink: 2.2f).Felt(top, 0xB0AEC8, 0x6E6A8E, 8, 4, ink: 2.2f)
                .Fill(Shape.Box(-10, 38, 140, 4, 2), 0xF0ECFF, .75f);
    }

    /// <summary>It hangs by its ring; a band of felt tells which bell it is.</summary>
    static Canvas GreatBell(int band)
    {
        // The outline is written in parts of s, so the body spans y from -129 to 114. Canvas, sash
        // height, stars and line widths are plain units and would not follow a change of s.
        const float s = 150;
        var body = Shape.Polygon(s * .10f, new(.98f * s, -.86f * s), new(.86f * s, -.70f * s), new(.66f * s, -.30f * s), new(.56f * s, .40f * s),
            new(.34f * s, .76f * s), new(-.34f * s, .76f * s),
            new(-.56f * s, .40f * s), new(-.66f * s, -.30f * s), new(-.86f * s, -.70f * s), new(-.98f * s, -.86f * s));
        var bell = new Canvas(-180, -190, 180, 180, 1.6f) { Grain = 1 };
        bell.Shadow(body, 0, -10, 18, .40f).Brass(Shape.Circle(0, s * .98f, 22).Outline(7), 0xE8A83A, 4, 2.6f)
            .Wood(Shape.Box(0, s * .86f, 74, 24, 9), 0x9A6238, 5, 4, ink: 2.4f)
            .Fill(Shape.Circle(0, -s * 1.02f, 27), Canvas.Ink).Brass(Shape.Circle(0, -s * 1.02f, 24), 0xD88A3A);
        bell.Brass(body, 0xF6BE3E, 0, 3);
        // Rounder than a strip of metal: the edges lie in the dark, warm light comes back from below.
        bell.Fill(body, (p, d) => Canvas.Rgb(0x9A4A1E, .52f * Canvas.Smooth(-34, 0, d)));
        // The box ends at y = -127, just 2 units above the lip at -129, so the light stays a
        // narrow strip along the lower edge.
        bell.Fill(body & Shape.Box(0, -s * .98f, 400, 40), 0xFFF0B0, .32f, 6);
        // Grooves at y = -105, -90, 75 and 87: a dark line with a thinner light one 3 units below.
        // They are 400 long, more than the widest part of the bell, and the intersection trims
        // them to its outline.
        foreach (var y in (ReadOnlySpan<float>)[-.70f, -.60f, .50f, .58f])
            bell.Fill(Shape.Box(0, y * s, 400, 3.4f) & body.Grown(-2), 0x9A4E1E, .55f)
                .Fill(Shape.Box(0, y * s - 3, 400, 1.6f) & body.Grown(-2), 0xFFF4C0, .6f);
        // Cut to a body grown by 3, so the felt stands out a little beyond the brass, as if
        // wrapped around it.
        var sash = Shape.Box(0, -.06f * s, 400, 56) & body.Grown(3);
        bell.Felt(sash, band.Times(1.12f), band.Times(.82f), 7, 5, along: p => p.X, inset: 6, ink: 2.2f);
        bell.Felt(Shape.Star(0, -.05f * s, 35, 18, 5, 5), 0xFFF6D8, 0xFFD98A, 6, 4, ink: 2);
        // At the height of the sash the body is about 93 wide on either side, so these stars,
        // which end at 86, stay on it.
        foreach (var x in (ReadOnlySpan<float>)[-72, 72])
            bell.Felt(Shape.Star(x, -.05f * s, 14, 7, 5, 2), 0xFFF6D8, 0xFFD98A, 3, 2);
        return bell.Fill(Shape.Oval(-46, 52, 11, 40, -9) & body, 0xFFFFFF, .55f, 6);
    }
}
