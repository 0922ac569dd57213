/*
 * Paints this stage from far to near: the sky with its sun, isles, the arch with its bell, houses
 * and boat, then mist, the ground, the cloth under it and leaves. Inside a sheet, too, later fills
 * cover earlier ones. Haze as the last step of a sheet pales what is already there, and its
 * strength falls from .42 to .20 and .06, so that near things look clearer.
 */
using static System.MathF;

namespace Vantoria.Content.Art.Scenery;

/// <summary>The first stage: flags, and a boat moored in the air before the Moss Gate with its silent bell.</summary>
internal sealed class Quay : Landscape
{
    public override (int Light, int Shade, int Rim) Light => (0xFFF7E2, 0xA792BC, 0xFFF3B8);

    public override BoardLook Board => new(0xC98A4E, 0x8CCB4E);

    protected override void Paint()
    {
        Sky(0x3FA9C4, 0x9ADCD0, 0xFFE9B4, c =>
        {
            // Glows, disc and rays share the centre (-330, 420) and have to be moved together. The
            // clouds come later, so the rays pass behind them.
            c.Glow(-330, 420, 560, 520, 0xFFD070, .34f, 1.6f).Glow(-330, 420, 190, 190, 0xFFF0B0, .6f, 2f)
                .Fill(Shape.Circle(-330, 420, 44), 0xFFF8DC, 1, 3);
            c.Rays(-330, 420, 0xFFF6C0, -12, -24, -37, -52, -70);
            c.Cloud(250, 500, 1.2f, 0xFFFFFF, 0xDDF0E4, .95f);
            c.Cloud(-90, 540, .8f, 0xFFFFFF, 0xDDF0E4, .9f);
        });
        AddSheet(Depth.Isles, .8f, c =>
        {
            c.Isle(-505, 330, 190, 0xA5DCA8, 0x8CBFB4, 0x74A8A6, true, true);
            c.Isle(60, 400, 130, 0xA5DCA8, 0x8CBFB4, 0x74A8A6, true);
            c.Isle(545, 420, 210, 0xA5DCA8, 0x8CBFB4, 0x74A8A6, true, true);
            c.Hill(150, 40, 160, 0, 0xA9DCBB, 0xCBEBCB);
            c.Haze(0xD8F2DC, .42f);
        }, 3);
        // the Moss Gate with the first silent bell
        AddSheet(Depth.Landmark, 1.1f, c =>
        {
            // The opening is 236 wide with corners of 118, so its top is a half circle that ends
            // at 390. The last box cuts the feet at -20, where the hill painted later covers them.
            var arch = (Shape.Box(215, 180, 420, 620, 150) - Shape.Box(215, 110, 236, 560, 118)) & Shape.Box(215, 240, 600, 520);
            c.Felt(arch, 0x9DB39A, 0x6E8F8A, 16, 22);
            for (var i = 0; i < 15; i++)  // its stones
            {
                // Fifteen joints from 0 to 180 degrees. They are centred 164 to the side, halfway
                // between the opening's edge at 118 and the outer one at 210, so the same 164
                // serves for the pillars.
                float a = PI * i / 14, x = 215 + Cos(a) * 164, y = 335 + Sin(a) * 112;
                c.Fill(Shape.Line(x - Cos(a) * 40, y - Sin(a) * 36, x + Cos(a) * 42, y + Sin(a) * 40, 1.8f, 1.8f), 0x55747A, .55f);
            }
            foreach (var s in (ReadOnlySpan<float>)[-1f, 1f])
                for (var i = 0; i < 6; i++)
                    c.Fill(Shape.Box(215 + s * 164, 70 + i * 46 + (s > 0 ? 14 : 0), 88, 3, 1), 0x55747A, .5f);
            // Melted into one shape, so that the felt gets one edge around the whole instead of
            // seams between the cushions.
            var moss = Shape.Circle(30, 395, 34);
            foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(62f, 440f, 40f), (110f, 478f, 40f), (168f, 494f, 36f),
                (225f, 500f, 44f), (290f, 488f, 40f),
                (345f, 462f, 42f), (390f, 410f, 38f), (400f, 360f, 28f), (24f, 350f, 24f)])
                moss = moss.Melt(Shape.Circle(x, y, r), 16);
            c.Felt(moss, 0xB4DC6E, 0x6FAE5C, 14, 14);
            foreach (var (x, l) in (ReadOnlySpan<(float, float)>)[(58f, 60f), (96f, 96f), (140f, 54f), (296f, 66f), (338f, 104f), (372f, 64f)])
                c.Wool(Shape.Line(x, 440, x + 3, 420 - l, 7, 3), 0x7FBF5E, 4, 5);
            c.Fill(Shape.Line(215, 470, 215, 372, 4, 4), 0x7A5638);
            c.HushedBell(215, 300, 66);
            c.Hill(96, 22, 120, 2, 0x93CC86, 0xB9E09A);
            c.Haze(0xD6F0D0, .20f);
        });
        AddSheet(Depth.Near, 1.3f, c =>
        {
            c.House(-560, 58, 2.0f, 0xFFF0D2, 0xE8704A);
            c.House(-415, 60, 1.55f, 0xF7DDB0, 0x3E9E93);
            c.House(560, 56, 1.8f, 0xFFF0D2, 0xD8586A);
            // a boat moored in the air
            c.Wood(Shape.Path(5, 4, new(-205, 170), new(-203, 330)), 0x9A6238, 3, 4, degrees: 90);
            c.Wool(Shape.Polygon(6, new(-196, 200), new(-92, 206), new(-196, 322)), 0xFFF3DC, 8, 9)
                .Wool(Shape.Box(-172, 236, 26, 26, 4, 12), 0xF2963E, 4, 3)
                .Wool(Shape.Polygon(5, new(-212, 210), new(-262, 214), new(-211, 300)), 0xF7D27A, 7, 7);
            // The hull is painted after the mast and hides its foot, which is at 170, below the
            // rim at 190.
            c.Wood(Shape.Polygon(8, new(-290, 190), new(-80, 190), new(-112, 140), new(-250, 140)), 0xC4804A, 8, 12);
            c.Fill(Shape.Path(1.5f, 1.5f, new(-100, 170), new(-60, 110), new(-40, 50)), 0x7A5638);
            // 315 across makes ten flags, and the middle hangs at 267.5 - 46 = 221.5.
            c.Rope(-520, 235, -205, 300, 46, [0xF2763E, 0xFFD34E, 0x3DB8A8, 0xE8607E]);
            c.Hill(44, 12, 90, 1, 0x74B85A, 0x9AD070, true);
            c.Bushes(40, 0x5FA84E, 0x8CCB5A, [0xFFF0F4, 0xFFD34E]);
            foreach (var x in (ReadOnlySpan<float>)[-330f, 60, 470])
            {
                c.Wood(Shape.Line(x, 20, x, 138, 5, 4), 0x9A6238, 3, 5, degrees: 90)
                    .Wood(Shape.Path(3, 2.5f, new(x, 134), new(x + 22, 142), new(x + 28, 132)), 0x9A6238, 2, 3);
                // The lantern's cord reaches 44 * .62 = 27 above 106, to the tip of the hook at
                // 132.
                c.Lantern(x + 28, 106, .62f, 0xFFE08A);
            }
            foreach (var (x, y, s, wood) in (ReadOnlySpan<(float, float, float, int)>)[(-118f, 62f, 1f, 0xC98A4E), (-84f, 58f, .8f, 0xB8743E),
                (-104f, 98f, .7f, 0xD9A060)])
                c.Wood(Shape.Box(x, y, 42 * s, 40 * s, 4), wood, 4, 6).Fill(Shape.Box(x, y, 44 * s, 5 * s, 1), 0x7A4A2E, .55f);
            c.Haze(0xE2F0C0, .06f);
        });
        Mist(0x8CCCF4, .55f);
        AddSheet(Depth.Ground, 2f, c =>
        {
            // Painted before the ground, which then covers the post's foot at -8.
            c.Wood(Shape.Box(-600, 40, 30, 96, 8), 0xA06A40, 6, 8, degrees: 90, ink: 2).Fill(Shape.Box(-600, 62, 36, 7, 3), 0xF2D9A0)
                .Fill(Shape.Box(-600, 52, 36, 7, 3), 0xF2D9A0);
            c.Ground(0xA6DC5A, 0x6FB548, 0xA87850, 0x7A5244, [0xE8C48A, 0xD87A5A, 0xB8A0A8, 0x6AA8A8]);
            for (var i = 0; i < 7; i++)  // the jetty's planks lie on the turf
                c.Wood(Shape.Box(-690 + i * 41, -3, 38, 13, 3), i % 2 == 0 ? 0xD2985E : 0xC4864E, 3, 4, ink: 1.6f);
            c.Tufts(0x8CD04E, 0xFFF0F4, 0xFFD34E);
        }, top: 100);
        // Takes the same deep and finds as Ground, so that the cloth goes on below it without a
        // break.
        Underground(0x7A5244, [0xE8C48A, 0xD87A5A, 0xB8A0A8, 0x6AA8A8]);
        Leaves(0x3E7F56, 0x5FA05A);
    }
}
