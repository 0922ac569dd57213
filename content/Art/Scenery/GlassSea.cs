/*
 * Paints a sea inside a glass ball, in sheets from far to near: sky with coloured ribbons and
 * moon, open water, a lighthouse and stilt houses, piles, mist, shore and hanging weed. Each strip
 * of water from Wave is filled far down below its crest, so it hides whatever was painted before
 * it; sheets rely on this to sink feet and piles into the sea. Horizon ties the moon, the far
 * water and the distant sails together. The small static painters take a canvas and a position,
 * and Weed adds a sheet of its own.
 */
using static System.MathF;

namespace Vantoria.Content.Art.Scenery;

/// <summary>
/// Tide Marble: the inside of a glass ball, half full of sea. The coloured twist of the glass runs across its sky.
/// </summary>
internal sealed class GlassSea : Landscape
{
    /// <summary>
    /// Used for both ribbons and sails, so a change here shows in the sky and on the water.
    /// </summary>
    const int Coral = 0xFF8A6E, Lemon = 0xFFE58E, Milk = 0xF4FFF6, Deep = 0x1C5A86;

    /// <summary>Where sky and sea meet.</summary>
    const float Horizon = 196;

    public override (int Light, int Shade, int Rim) Light => (0xF6FFF0, 0x6C86BC, 0xFFDCB4);

    public override BoardLook Board => new(0xC99A62, 0xF08A70);

    protected override void Paint()
    {
        Sky(0x0C4654, 0x46A88E, 0xFFF0AC, c =>
        {
            c.Glow(330, Horizon + 40, 620, 330, 0xFFE0A0, .40f, 1.7f);
            Vane(c, 472, 44, 190, 1.1f, Coral, 1.05f);
            Vane(c, 420, 52, 210, 3.5f, Lemon, .95f);
            Vane(c, 372, 38, 176, 5.2f, Milk, .8f);
            // The moon's lower edge lies at 196 + 62 - 74 = 184, below the horizon, so that the
            // first strip of water cuts into it. It is painted over the ribbons, and the glass
            // over everything.
            Moon(c, 330, Horizon + 62, 74);
            Glass(c);
        });
        AddSheet(Depth.Isles, .9f, c =>
        {
            // The sea is a heap of silks; the moon has laid a way across them.
            for (var i = 0; i < 4; i++)
            {
                // Strips from far to near, at 190, 150, 110 and 70. Waves grow higher and wider
                // towards the viewer, and the shifted phase keeps their crests from lining up.
                var (y, phase) = (Horizon - 6 - i * 40, i * 1.9f);
                Wave(c, y, 4 + i * 1.6f, 34 + i * 9, phase, new[] { 0x8FD8D0, 0x66BCC8, 0x48A0BC, 0x3A88AE }[i]);
                for (var k = 0; k < 4; k++)
                    c.Fill(Shape.Oval(330 + Sin(i * 2.1f + k * 1.7f) * (26 + i * 13), y - 12 - k * 8, 30 + i * 12 - k * 4, 2.6f), 0xFFF6D0, .75f, 2);
            }
            Sail(c, -520, Horizon - 2, .9f, 0xFFF4DC, Coral);
            Sail(c, -60, Horizon - 8, .62f, Lemon, 0x3E8AB0);
            Sail(c, 610, Horizon - 4, .74f, 0xF4A0A8, 0xFFF4DC);
            c.Haze(0xBCE8DC, .24f);
        }, 1.4f);
        AddSheet(Depth.Landmark, 1.2f, c =>
        {
            Wave(c, 104, 8, 62, .6f, 0x3C93B4);
            Lighthouse(c, -300, 70);
            Stilts(c, 120, 84, 1.0f, 0xFFF0D2, Coral);
            Stilts(c, 226, 78, .82f, 0xF4D8B0, 0x2F8FA0);
            Sail(c, 520, 92, 1.7f, 0xFFF4DC, 0xE8705E);
            // This strip comes after the buildings on purpose: its crest, between about 68 and 88,
            // hides the foot of the rock at 40 and the ends of the stilts.
            Wave(c, 78, 7, 54, 2.2f, 0x2F82A8);
            c.Haze(0x9CD8D8, .16f);
        }, .8f);
        AddSheet(Depth.Near, 1.3f, c =>
        {
            foreach (var (x, high, lean) in (ReadOnlySpan<(float, float, float)>)[(-640, 150, -3), (-586, 122, 2), (-40, 106, -2), (10, 128, 3), (62, 98, 1), (660, 136, 2), (706, 112, -3)])
                Pile(c, x, high, lean);
            // Tied to the first two piles by plain numbers; if those move or shrink, the rope must
            // follow.
            c.Rope(-640, 132, -586, 108, 12, [Lemon]);
            // The piles begin at 0, and these two strips cover their lower ends.
            Wave(c, 46, 7, 44, 4.1f, 0x2A78A0);
            Wave(c, 20, 6, 38, 1.3f, 0x3A92AC);
        });
        Mist(0x5CBCB2, .48f, 330);
        AddSheet(Depth.Ground, 2f, c =>
        {
            c.Ground(0xFFE6B4, 0xE8BE84, 0xD8A878, 0xA87868, [0x7AD8CC, 0xFF9A84, 0xF8F4E0, 0x7AB4E8, 0xFFE08A]);
            Shells(c);
        }, top: 30);
        // Takes the last earth colour and the first four specks from the ground above, so the two
        // should change together.
        Underground(0xA87868, [0x7AD8CC, 0xFF9A84, 0xF8F4E0, 0x7AB4E8]);
        Weed();
    }

    /// <summary>A ribbon of coloured glass that turns as it goes: where one sees its edge it is thin and bright.</summary>
    static void Vane(Canvas c, float y, float high, float wide, float phase, int color, float strength)
    {
        float Middle(float x) => y + high * Sin(x / wide + phase);
        // Half the ribbon's width, from 5 where it is seen edge-on to 39 where it faces the
        // viewer. Its own wavelength and phase let the turns wander against the swing of Middle.
        float Half(float x) => 5 + 34 * Abs(Sin(x / (wide * 1.5f) + phase * 1.7f));
        // What lies under the upper edge, less what lies under the lower one. The second shape
        // reaches 20 deeper, so that no strip is left along the bottom. The 60 to spare above and
        // below is more than the widest half, 39.
        var band = Shape.Hill(x => Middle(x) + Half(x), -800, 800, y - high - 60, y + high + 60) - Shape.Hill(x => Middle(x) - Half(x), -800, 800, y - high - 80, y + high + 60);
        Vector4 tone = Canvas.Rgb(color), white = Canvas.Rgb(0xFFFFFF);
        c.Fill(band, (p, distance) =>
        {
            // Runs from -1 at the lower edge through 0 in the middle to 1 at the upper edge.
            var across = (p.Y - Middle(p.X)) / Half(p.X);
            // 1 where the ribbon is narrowest, 0 where it is widest. The 39 and 5 are the limits
            // of Half and have to change with it.
            var turned = Canvas.Smooth(39, 5, Half(p.X));
            var shown = tone.Mixed(white, .16f + .34f * turned + .22f * Canvas.Smooth(.5f, 1, across));
            // Edge-on places and rims are the most opaque: the middle of the widest part has .40
            // of the strength, the middle of the narrowest .76. The last factor softens the
            // outline over the first 5 points inside it.
            return shown with { W = strength * (.40f + .36f * turned + .30f * Abs(across)) * Canvas.Smooth(0, -5, distance) };
        }, 2);
    }

    static void Moon(Canvas c, float x, float y, float r)
    {
        c.Glow(x, y, r * 3.4f, r * 3.4f, 0xFFF0C0, .5f, 1.8f);
        c.Felt(Shape.Circle(x, y, r), 0xFFFFF0, 0xFFE8C0, 10);
        // Offsets and sizes are shares of the radius. The farthest spot reaches .53 + .11 = .64 of
        // it, so all stay on the disc at any size.
        foreach (var (dx, dy, size) in (ReadOnlySpan<(float, float, float)>)[(-.32f, .24f, .20f), (.30f, .36f, .13f), (.12f, -.22f, .24f), (-.44f, -.30f, .11f)])
            c.Fill(Shape.Circle(x + dx * r, y + dy * r, size * r), 0xE8D0A8, .42f, 3);
    }

    /// <summary>One looks out through the ball: its rim, and the window of the room in which it lies.</summary>
    static void Glass(Canvas c)
    {
        c.Fill(Shape.Oval(0, 150, 770, 470).Outline(7), 0xFFFFFF, .20f, 9);
        c.Fill(Shape.Oval(0, 150, 742, 446).Outline(2), 0xFFFFFF, .34f, 3);
        // Four panes of one window. Along a row they step about 65 to the right and 26 up, which
        // is the same 22 degrees by which each pane is tilted.
        foreach (var (x, y, w, h) in (ReadOnlySpan<(float, float, float, float)>)[(-548, 480, 58, 48), (-482, 506, 58, 48), (-562, 424, 54, 46), (-498, 450, 56, 46)])
            c.Fill(Shape.Box(x, y, w, h, 12, 22), 0xFFFFFF, .34f, 3);
        c.Fill(Shape.Path(7, 2, new(560, 470), new(622, 410), new(668, 336)), 0xFFFFFF, .40f, 4);
        c.Fill(Shape.Circle(528, 494, 8), 0xFFFFFF, .42f, 3);
    }

    /// <summary>Silk with a sewn crest.</summary>
    static void Wave(Canvas c, float y, float high, float wide, float phase, int color)
    {
        // The two sines together reach at most 1.4 times high, which is why the shape below gets
        // 1.5 times high as its top. The stitches use the same function and so follow the edge.
        float Crest(float x) => y + high * (Sin(x / wide + phase) + .4f * Sin(x / wide * 2.7f + phase));
        c.Felt(Shape.Hill(Crest, -800, 800, -140, y + high * 1.5f), Light(color), color, 7, 7);
        // Stitches 11 long with gaps of 9, lying 7 below the crest. Both ends are taken from the
        // curve, so they slope with it.
        for (float x = -770; x < 770; x += 20)
            c.Fill(Shape.Line(x, Crest(x) - 7, x + 11, Crest(x + 11) - 7, 1.3f, 1.3f), 0xFFFFFF, .5f, .6f);

        // Moves the colour 30 percent towards a pale green. Inside Wave this name hides the
        // landscape's Light property.
        static int Light(int color) => ColorOf(Maths.Lerp(Canvas.Rgb(color), Canvas.Rgb(0xD8FFF0), .30f));
    }

    /// <summary>
    /// All measures grow with s from the point x, y. The hull reaches from 6 below y to 18 above
    /// it, and its colour also serves the smaller sail. It is painted after mast and sails to cover
    /// their lower ends.
    /// </summary>
    public static void Sail(Canvas c, float x, float y, float s, int sail, int hull)
    {
        c.Wood(Shape.Line(x, y, x + 2 * s, y + 92 * s, 2.4f * s, 1.8f * s), 0x9A6A44, 2);
        c.Wool(Shape.Polygon(3 * s, new(x + 6 * s, y + 22 * s), new(x + 54 * s, y + 26 * s), new(x + 5 * s, y + 88 * s)), sail, 6 * s, 4 * s);
        c.Wool(Shape.Polygon(3 * s, new(x - 5 * s, y + 22 * s), new(x - 36 * s, y + 24 * s), new(x - 2 * s, y + 76 * s)), hull, 5 * s, 4 * s);
        c.Wool(Shape.Polygon(5 * s, new(x - 52 * s, y + 18 * s), new(x + 60 * s, y + 18 * s), new(x + 40 * s, y - 6 * s), new(x - 34 * s, y - 6 * s)), hull, 6 * s, 5 * s);
        c.Fill(Shape.Line(x - 48 * s, y + 13 * s, x + 55 * s, y + 13 * s, 1.6f * s, 1.6f * s), 0xFFF8E0, .9f);
    }

    static void Lighthouse(Canvas c, float x, float y)
    {
        c.Felt(Shape.Polygon(12, new(x - 92, y - 30), new(x + 96, y - 30), new(x + 58, y + 22), new(x - 58, y + 22)), 0xB8B0A4, 0x7E8490, 9, 8);
        var tower = Shape.Polygon(6, new(x - 44, y + 14), new(x + 44, y + 14), new(x + 28, y + 236), new(x - 28, y + 236));
        c.Felt(tower, 0xFFF8E8, 0xE8DCCC, 9, 10);
        // Each stripe is wider than the tower and is cut to its outline, so its ends follow the
        // taper. A new tower shape needs no change here as long as it is narrower than 120.
        for (var i = 0; i < 3; i++)
            c.Felt(Shape.Box(x, y + 50 + i * 72, 120, 34) & tower, 0xF08468, 0xD8604E, 7);
        c.Fill(Shape.Box(x, y + 22, 20, 34, 9), 0x7A4A44).Fill(Shape.Circle(x, y + 150, 8), 0x7A4A44).Fill(Shape.Circle(x, y + 150, 6), 0xFFE8A0);
        c.Wood(Shape.Box(x, y + 240, 86, 10, 4), 0x9A6A44, 3, 5);
        c.Glow(x, y + 272, 230, 170, 0xFFE8A0, .7f);
        c.Fade(Shape.Box(x, y + 270, 46, 50, 5), 0xFFFBE0, 0xFFD070);
        // The outer two bars stand on the edges of the lamp, which is 46 wide; a wider lamp needs
        // other numbers.
        foreach (var side in (ReadOnlySpan<float>)[-23, -8, 8, 23])
            c.Fill(Shape.Box(x + side, y + 270, 3.4f, 50), 0x8A5A4A);
        c.Felt(Shape.Polygon(6, new(x - 38, y + 294), new(x + 38, y + 294), new(x + 5, y + 330), new(x - 5, y + 330)), 0x4AA0AC, 0x2E7488, 7, 6);
        c.Brass(Shape.Circle(x, y + 334, 6));
    }

    /// <summary>Whoever lives here has the sea below his floor twice a day.</summary>
    static void Stilts(Canvas c, float x, float y, float s, int wall, int roof)
    {
        // The stilts lean inwards to .94 of their spread and end at 46, the middle of the
        // platform, which covers their tops. The house stands at 50, about the platform's upper
        // face.
        foreach (var side in (ReadOnlySpan<float>)[-25, -8, 9, 26])
            c.Wood(Shape.Line(x + side * s, y - 40 * s, x + side * .94f * s, y + 46 * s, 3.4f * s, 3 * s), 0x8A5E48, 2, 3, degrees: 90);
        c.Fill(Shape.Line(x - 27 * s, y - 8 * s, x + 27 * s, y + 28 * s, 1.8f * s, 1.8f * s), 0x7A5040);
        c.Wood(Shape.Box(x, y + 46 * s, 74 * s, 9 * s, 3), 0xB07E54, 3, 4);
        c.House(x, y + 50 * s, s, wall, roof);
    }

    /// <summary>
    /// The lean is how far the top is shifted sideways in points, not an angle.
    /// </summary>
    static void Pile(Canvas c, float x, float high, float lean)
    {
        c.Wood(Shape.Line(x, 0, x + lean, high, 12, 10), 0x8E6248, 5, 7, degrees: 90);
        c.Wool(Shape.Oval(x + lean, high + 3, 13, 6), 0xD8AE7A, 3);
        // as far as the water comes
        c.Wool(Shape.Line(x, 6, x + lean * .4f, high * .46f, 13.5f, 12.5f), 0x3E8A74, 5);
        // Heights are shares of the pile, around the upper end of the weed at .46, so the shells
        // mark the same waterline on short and tall piles.
        foreach (var (dx, up) in (ReadOnlySpan<(float, float)>)[(-6, .50f), (5, .55f), (0, .44f)])
            c.Wool(Shape.Circle(x + dx, high * up, 4.4f), 0xF4E8D8, 2, 2);
    }

    static void Shells(Canvas c)
    {
        ReadOnlySpan<int> colors = [0xFFF4E4, 0xFF9E88, 0x8ADCD0, 0xFFE08A];
        for (var i = 0; i < 16; i++)
        {
            // The scatter is computed, not drawn from Any, so the shells lie the same each time.
            // The remainder is 0 to 46 and drops by at most 41 from one to the next, which leaves
            // at least 55 between neighbours.
            var (x, color) = (-726 + i * 96 + i * 53 % 47, colors[i % colors.Length]);
            // Every third one, beginning with the first, is a scallop: a circle of which the box
            // keeps the part above -3. The others are glass.
            if (i % 3 == 0)
            {
                // a scallop
                c.Wool(Shape.Circle(x, -2, 9) & Shape.Box(x, 4, 24, 14), color, 4, 3);
                foreach (var lean in (ReadOnlySpan<float>)[-4, 0, 4])
                    c.Fill(Shape.Line(x + lean * .3f, -2, x + lean, 5, .7f, .7f), 0xA8625A, .6f);
            }
            else
            {
                // Broken bottles that the sea has made into sweets.
                c.Fill(Shape.Oval(x, 0, 8 + i % 2 * 3, 4.6f, i * 31 % 40 - 20), color, .92f, 1).Fill(Shape.Oval(x - 2, 1.8f, 3, 1.2f), 0xFFFFFF, .8f, .6f);
            }
        }
    }

    /// <summary>In front of the camera, out of focus.</summary>
    void Weed() => AddSheet(Depth.Leaves, .5f, c =>
    {
        // Mirrored on both sides. Strands start at 650, above the sheet's 640, so their ends are
        // out of sight. Tips hang to about 540 at the outside and 600 at the innermost, which
        // keeps the middle open.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            for (var i = 0; i < 7; i++)
                c.Fill(Shape.Path(15, 5, new(side * (720 - i * 25), 650), new(side * (700 - i * 24), 590 - i % 2 * 10), new(side * (706 - i * 27), 540 + i * 10 - i % 3 * 12)),
                    i % 2 == 0 ? 0x1E5E70 : 0x2E7C80, .96f);
    }, 6, 400, 640, hangs: true);
}
