/*
 * Paints a sunrise with a great bell, in sheets from far to near: sky, floating isles, the bell in
 * its wooden frame, a bank of clouds, a flowery hill and the ground. The sun's glow, the rays and
 * the bell share the middle of the picture, x = 0. The hill rises in front of the frame, so the
 * feet of the posts need no finish of their own.
 */
using static System.MathF;

namespace Vantoria.Content.Art.Scenery;

/// <summary>Sunrise behind the great bell, and a hill for the whole band.</summary>
internal sealed class Dawn : Landscape
{
    public override (int Light, int Shade, int Rim) Light => (0xFFF0DC, 0x9C84C4, 0xFFE08A);

    protected override void Paint()
    {
        Sky(0x2C78C0, 0xF5A98C, 0xFFE6A0, c =>
        {
            c.Glow(0, 250, 620, 480, 0xFFD070, .55f, 1.5f);
            c.Rays(0, 230, 0xFFF3C0, 4, 19, 34, 50, 66, 82, 98, 114, 130, 146, 161, 176);
            c.Cloud(-500, 520, 1.5f, 0xFFE3D0, 0xE8A0A8, .9f);
            c.Cloud(520, 500, 1.7f, 0xFFE3D0, 0xE8A0A8, .9f);
        });
        AddSheet(Depth.Isles, .9f, c =>
        {
            c.Isle(-500, 330, 230, 0xB8D890, 0xC89AA0, 0xA07AA0, true, true);
            c.Isle(510, 350, 250, 0xB8D890, 0xC89AA0, 0xA07AA0, true, true);
            c.Isle(-300, 440, 90, 0xB8D890, 0xC89AA0, 0xA07AA0);
            c.Isle(330, 470, 110, 0xB8D890, 0xC89AA0, 0xA07AA0, true);
            c.Haze(0xFFD8B0, .28f);
        }, 1.6f);
        AddSheet(Depth.Landmark, 1.2f, c =>
        {
            c.Glow(0, 300, 420, 330, 0xFFE08A, .6f, 1.6f);
            // the great bell in its frame
            foreach (var s in (ReadOnlySpan<float>)[-1f, 1f])
                c.Wood(Shape.Line(s * 250, 20, s * 196, 520, 19, 15), 0xA8683A, 6, 12, degrees: 90, ink: 2);
            // The beams come after the posts and cover their joints; the bell comes last, before
            // both.
            c.Wood(Shape.Box(0, 520, 520, 38, 12), 0xC4804A, 6, 14, ink: 2).Wood(Shape.Box(0, 120, 470, 22, 8), 0xA8683A, 5, 10, ink: 2);
            c.Bell(0, 315, 172);
        });
        AddSheet(Depth.Landmark, 1.1f, c =>
        {
            for (var i = 0; i < 11; i++)
                c.Cloud(-720 + i * 145 + Any(-25, 25), 120 + Any(-18, 26), 1.25f + Any(0, .5f), 0xFFFDF4, 0xF7C4B4, .98f);
        }, 1);
        AddSheet(Depth.Near, 1.5f, c =>
        {
            // The crest is a parabola: 176 in the middle and about 82 at x = 700, since 700 * 700
            // / 5200 is 94. The last number of Hill is the top of the shape and must not lie below
            // the crest.
            c.Felt(Shape.Hill(x => 176 - x * x / 5200, -800, 800, -140, 176), 0xA8D860, 0x5FA04E, 12, 16, along: p => p.X, inset: 10);
            for (var i = 0; i < 40; i++)
            {
                // Uses the same parabola as the hill, less 22 to 90, so that each flower lies on
                // the felt. Whoever changes the curve must change it in both places.
                float x = -700 + i * 36 + Any(-12, 12), y = 176 - x * x / 5200 - Any(22, 90);
                c.Wool(Shape.Circle(x, y, 5), i % 3 == 0 ? 0xFFF0F4 : i % 3 == 1 ? 0xFFD34E : 0xFF9AB0, 2, 3)
                    .Fill(Shape.Circle(x, y, 1.8f), 0xE8903A);
            }
        }, bottom: -130);
        AddSheet(Depth.Ground, 1.6f, c =>
        {
            // The ripple adds at most 3 to 44, which stays under the shape's top of 50.
            c.Felt(Shape.Hill(x => 44 - x * x / 9000 + Sin(x / 60) * 3, -800, 800, -140, 50), 0x8CCB4E, 0x3E8A4E, 12, 18, along: p => p.X,
                inset: 10);
            c.Tufts(0x8CCB4E, 0xFFF0F4, 0xFFD34E);
        });
        Leaves(0x3E7F56, 0x6FAE5C);
    }
}
