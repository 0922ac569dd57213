/*
 * Builds a scene of stepped canals out of sheets, from the sky at the back to the leaves in front.
 * The base class runs Paint when its list of sheets is read while still empty, then works out from
 * the order of that list what nearer sheets cover, so sheets have to be added from far to near.
 * Mist tints only the sheets that exist when it is called, which is why it comes after the near
 * water and before the ground.
 */
using static System.MathF;

namespace Vantoria.Content.Art.Scenery;

/// <summary>Noon over steps of still water and panes of coloured glass.</summary>
internal sealed class Locks : Landscape
{
    public override (int Light, int Shade, int Rim) Light => (0xFFFFFF, 0x8EA2D6, 0xDDFFFF);

    public override BoardLook Board => new(0xC4864E, 0x6FD0C0);

    protected override void Paint()
    {
        Sky(0x2E9CDC, 0x8EDCF0, 0xF2FFF2, c =>
        {
            c.Glow(380, 520, 460, 420, 0xFFF0C0, .34f, 1.7f).Glow(380, 520, 150, 150, 0xFFFFE0, .7f)
                .Fill(Shape.Circle(380, 520, 40), 0xFFFFF4, 1, 3);
            c.Rays(380, 520, 0xFFFFE8, 196, 210, 226, 244);
            c.Cloud(-380, 470, 1.7f, 0xFFFFFF, 0xCFEAF6, .97f);
            c.Cloud(60, 400, 1.0f, 0xFFFFFF, 0xCFEAF6, .9f);
        });
        // Needs top above low, as their difference is the height of the box. The noise changes
        // much faster across than down (2 against .12), which draws the stripes of the sine out
        // into long strands.
        void Fall(Canvas c, float x, float top, float low, float w)
        {
            c.Fill(Shape.Box(x, (top + low) / 2, w, top - low, 3), (p, _) => Canvas.Rgb(0xBFF4FA)
                .Mixed(Canvas.Rgb(0x5FC8E0), .5f + .5f * Sin(p.X * 1.1f + Fibres.At(p.X * 2, p.Y * .12f) * 2)).Faded(.92f));
            c.Fill(Shape.Oval(x, low, w * .9f, 9), 0xFFFFFF, .85f, 8);
        }
        AddSheet(Depth.Isles, .8f, c =>
        {
            c.Isle(-240, 420, 240, 0x8AD0A8, 0x7FB6CC, 0x5F9ABC, true);
            Fall(c, -305, 408, 180, 20);
            c.Isle(250, 350, 170, 0x8AD0A8, 0x7FB6CC, 0x5F9ABC, true);
            Fall(c, 292, 342, 180, 14);
            c.Hill(175, 26, 140, 2, 0x8FD8D0, 0xBCECE0);
            c.Haze(0xD8F6F4, .40f);
        }, 3);
        // steps of still water behind gates
        AddSheet(Depth.Landmark, 1.2f, c =>
        {
            (float X, float Y, float W)[] steps = [(-560, 290, 420), (-210, 236, 340), (130, 182, 360), (500, 128, 420)];
            foreach (var (x, y, w) in steps)
            {
                // Reaches from y - 10 down to -90, below the ground's edge at 0, so the wall's
                // foot stays out of view at each step's height.
                c.Felt(Shape.Box(x, y / 2 - 50, w, y + 80, 6), 0xC9DCD8, 0x93B4C4, 10, 10);
                for (var i = 0; i < 4; i++)
                    c.Fill(Shape.Box(x, y - 46 - i * 36, w - 10, 2.4f), 0x6F94AC, .4f);
                int[] glass = [0xFF9A8A, 0xFFD86A, 0x8AE0A0, 0x8AC8FF, 0xD0A0FF];
                for (var i = 0; i < w / 38 - 1; i++)  // panes of colored glass in the wall
                {
                    // The remainder is taken before the factor 18: i * 7 % 3 gives 0, 1, 2 and
                    // repeats, so the panes sit 0, 18 or 36 points lower.
                    float gx = x - w / 2 + 34 + i * 38, gy = y - 62 - i * 7 % 3 * 18;
                    c.Fill(Shape.Box(gx, gy, 23, 23, 5), 0x7F9CB4, .55f).Fill(Shape.Box(gx, gy, 18, 18, 4), glass[i % 5], .75f)
                        .Fill(Shape.Line(gx - 4, gy + 1, gx + 1, gy + 5, 1.6f, 1.2f), 0xFFFFFF, .9f);
                }
                // The limits run from high to low, so the blue grows downwards: none at y + 8, .9
                // from y - 18 on, give or take the ripple of .06.
                c.Fill(Shape.Box(x, y - 12, w - 20, 38, 6), (p, _) => Canvas.Rgb(0xE8FFFF)
                    .Mixed(Canvas.Rgb(0x42BCD4), Canvas.Smooth(y + 8, y - 18, p.Y) * .9f + .06f * Sin(p.X * .12f)).Faded(.96f));
                c.Fill(Shape.Box(x, y + 6, w - 20, 3, 1.5f), 0xFFFFFF, .9f);
            }
            // Gates repeat the levels of the first three steps and stand at the seams to the next
            // ones. Levels drop by 54 and a fall ends at y - 56, so from 290 it reaches 234, just
            // under the next surface at 236. Whoever moves a step has to move its gate too.
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-368f, 290f), (-40f, 236f), (306f, 182f)])
            {
                Fall(c, x + 16, y - 4, y - 56, 30);
                foreach (var s in (ReadOnlySpan<float>)[-1f, 1f])
                    c.Wood(Shape.Box(x + s * 24, y + 6, 20, 112, 5), 0xC4864E, 5, 9, degrees: 90);
                c.Wood(Shape.Box(x, y + 52, 86, 15, 5), 0xD99A5E, 4, 7);
                c.Brass(Shape.Circle(x, y + 78, 17).Outline(3.2f)).Brass(Shape.Box(x, y + 78, 34, 4, 2)).Brass(Shape.Box(x, y + 78, 4, 34, 2));
            }
            c.Haze(0xDDF8F4, .16f);
        });
        AddSheet(Depth.Near, 1.3f, c =>
        {
            c.Fill(Shape.Box(0, 20, 1600, 76), (p, _) => Canvas.Rgb(0x9FEFF2).Mixed(Canvas.Rgb(0x2FA6C8), Canvas.Smooth(58, 10, p.Y))
                .Mixed(Vector4.One, Canvas.Smooth(.55f, .95f, Fibres.At(p.X * .05f, p.Y * 1.1f)) * .8f));
            foreach (var x in (ReadOnlySpan<float>)[-640f, -590, -540, 470, 520, 585, 640])
                for (var i = 0; i < 4; i++)
                {
                    float dx = x + i * 11, h = 96 + i * 37 % 50;
                    c.Wool(Shape.Path(3.2f, 1.6f, new(dx, 20), new(dx + 3, h), new(dx + 10, h + 50)), i % 2 == 0 ? 0x4EA07A : 0x6FBF80, 2, 3);
                    if (i % 2 == 1)
                        c.Wool(Shape.Line(dx + 4, h + 8, dx + 9, h + 40, 6.5f, 6), 0x9A5E3E, 4, 4);
                }
            foreach (var (x, s) in (ReadOnlySpan<(float, float)>)[(-300f, 1.2f), (-110f, .9f), (140f, 1.1f), (330f, .9f)])
            {
                c.Wool(Shape.Oval(x, 38, 46 * s, 9 * s), 0x5FBF86, 5, 5);
                c.Wool(Shape.Circle(x + 14 * s, 48 * s, 9 * s), 0xFFC0D8, 5, 4).Wool(Shape.Circle(x + 14 * s, 51 * s, 5 * s), 0xFFF0A0, 3);
            }
        });
        Mist(0x68B4FA, .58f);
        AddSheet(Depth.Ground, 2f, c =>
        {
            c.Ground(0x8FE4D0, 0x3FAFA8, 0xB8CCD0, 0x7F9CB4, [0xE8F4F0, 0xF0C48A, 0x7FD0E0, 0xD88A8A]);
            c.Tufts(0x7FE0C0, 0xFFD0E4, 0xFFFFFF);
        }, top: 24);
        Underground(0x7F9CB4, [0xE8F4F0, 0xF0C48A, 0x7FD0E0, 0xD88A8A]);
        Leaves(0x2E7F7A, 0x48A088);
    }
}
