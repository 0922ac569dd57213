/*
 * Paints the six pictures of the loading tips and packs each as a texture of its own. Steps gives
 * one pack step for each entry of scenes; its output calls Texture, which has Paint draw the scene
 * and then names the result. Paint works from back to front, from the sky over isles and hills to
 * the thing, because later paint covers earlier. The things are placed from X and Ground, and
 * heights count upwards.
 */
using Vantoria.Content.Managers;
using Vantoria.Content.Packing;
using static System.MathF;

namespace Vantoria.Content.Art;

/// <summary>
/// The pictures of the loading tips: one thing out of the isles, standing on a hill. It stands in the middle and above the card with
/// the tip. A screen held upright shows no more to the sides, and one held lying neither the high sky nor the foot of the hill.
/// </summary>
internal static class TipPictures
{
    const float Width = FadeCover.Width, Density = 1.25f;

    /// <summary>A wide screen shows the part from 0 to <see cref="Height"/>.</summary>
    const float Height = 614, Top = (Height + FadeCover.Height) / 2, Bottom = Height - Top;

    /// <summary>Position of the pictured object.</summary>
    const float X = Width / 2, Ground = 232;

    /// <summary>
    /// The place in this list, counted from 1, is the number of the tip and goes into the name of
    /// its texture, so a row put in between renames those after it. Three colours are for the sky,
    /// two for the near hill.
    /// </summary>
    static readonly (int Top, int Middle, int Low, int Grass, int Shade, Action<Canvas> Thing)[] scenes =
    [
        (0x3FA9C4, 0x9ADCD0, 0xFFE9B4, 0xA6DC5A, 0x6FB548, Bell),
        (0x2E9CDC, 0x8EDCF0, 0xF2FFF2, 0x8FE4D0, 0x3FAFA8, Boat),
        (0x3C2C74, 0xB5548E, 0xFFB066, 0xC8C05A, 0x7E8A44, Lantern),
        (0x1D1B48, 0x4E3478, 0xD8583E, 0xE8965A, 0xB0533E, Anvil),
        (0x0E1138, 0x2C2E7C, 0x7A4EB0, 0xFFD890, 0xF2B650, Star),
        (0x3FA9C4, 0xF2B8C0, 0xFFE9B4, 0xA6DC5A, 0x6FB548, Letter),
    ];

    public static IEnumerable<PackStep> Steps => Enumerable.Range(1, scenes.Length).Select(number => new PackStep($"tip {number}",
        inputs =>
        {
            foreach (var painter in (ReadOnlySpan<string>)["TipPictures", "Canvas", "Shape", "Fibres"])
                inputs.AddFile($"Art/{painter}.cs");
        },
        outputs => outputs.Bundle(Texture(number))));

    public static Texture Texture(int number)
    {
        var texture = Paint(number).ToTexture();
        texture.Name = $"P_Tips_{number:00}_h";
        return texture;
    }

    static Picture Paint(int number)
    {
        // Numbers run from 1 to scenes.Length; 0 or 7 throws an IndexOutOfRangeException here,
        // before anything is painted.
        var (top, middle, low, grass, shade, thing) = scenes[number - 1];
        var canvas = new Canvas(0, Bottom, Width, Top, Density) { Grain = 1.4f };
        Sky(canvas, top, middle, low);
        for (var isle = 0; isle < 2; isle++)
            Isle(canvas, X - 400 + isle * 800, 380 + isle * 60, 1 - isle * 0.25f, Mixed(grass, middle), Mixed(shade, middle));
        Hill(canvas, 200, 46, 0.0052f, 2.1f, Mixed(grass, low), Mixed(shade, low));
        // At X this line is 150 + 92 * cos(-0.03), about 242. Things on Ground, at 232, so stand
        // just below the crest. Ground is not worked out from these numbers: change them together.
        Hill(canvas, 150, 92, 0.0031f, -0.03f, grass, shade);
        canvas.Fill(Shape.Box(X, Ground - 2, 250, 20, 10), Canvas.Shade, 0.28f, 14);
        thing(canvas);
        return canvas.ToPicture();
    }

    static void Bell(Canvas canvas)
    {
        const int wood = 0xC07B42;
        // Each post turns about its own foot on Ground, so the feet stay 264 apart at any angle.
        // The beam comes later and covers the tops of the posts.
        canvas.Wood(Shape.Box(X - 132, Ground + 118, 26, 250, 8).Turned(-5, X - 132, Ground), wood, shadow: 8)
            .Wood(Shape.Box(X + 132, Ground + 118, 26, 250, 8).Turned(5, X + 132, Ground), wood, shadow: 8)
            .Wood(Shape.Box(X, Ground + 244, 330, 30, 10), wood, shadow: 8)
            .Bell(X, Ground + 122, 94);
    }

    static void Boat(Canvas canvas)
    {
        const float keel = Ground + 8;
        // The mast reaches down to keel + 25 and the hull up to keel + 62, so the hull is painted
        // later and hides the foot of the mast.
        canvas.Wood(Shape.Box(X, keel + 150, 14, 250, 5), 0xC07B42, shadow: 6)
            .Felt(Shape.Polygon(10, new(X + 18, keel + 78), new(X + 18, keel + 262), new(X + 138, keel + 92)), 0xFFF8E8, 0xF1D9A8,
                shadow: 8, along: p => p.Y)
            .Felt(Shape.Polygon(8, new(X - 18, keel + 84), new(X - 18, keel + 226), new(X - 104, keel + 94)), 0xF27A5E, 0xC9443A,
                shadow: 8, along: p => p.Y)
            .Wood(Shape.Polygon(12, new(X - 158, keel + 62), new(X + 158, keel + 62), new(X + 102, keel + 6),
                new(X - 102, keel + 6)), 0xB06A38, shadow: 12)
            .Bell(X + 172, keel + 46, 20);
    }

    static void Lantern(Canvas canvas)
    {
        var glass = Shape.Circle(X, Ground + 104, 92);
        canvas.Fill(Shape.Circle(X, Ground + 104, 190), 0xFFC04A, 0.35f, 150)
            .Felt(glass, 0xFFE08A, 0xF28A3A, rim: 16, shadow: 12)
            .Fill(Shape.Circle(X, Ground + 96, 44), 0xFFF8D8, 0.75f, 36);
        // The ribs are 156, 172 and 156 tall. At 40 from its middle the glass is only about 166
        // high, so the outer ones must be shorter to stay inside.
        for (var rib = -1; rib <= 1; rib++)
            canvas.Fill(Shape.Box(X + rib * 40, Ground + 104, 5, 172 - Abs(rib) * 16, 2), 0x9B5B10, 0.5f);
        canvas.Wood(Shape.Box(X, Ground + 196, 96, 24, 8), 0xB06A38, shadow: 6).Wood(Shape.Box(X, Ground + 12, 96, 24, 8), 0xB06A38, shadow: 6)
            .Brass(Shape.Circle(X, Ground + 226, 20).Outline(5));
    }

    static void Anvil(Canvas canvas)
    {
        // The upper part adds 0x18 to each channel, which gives 0x8682AA. A channel above 0xE7
        // would carry over into its neighbour and change the hue.
        const int iron = 0x6E6A92;
        canvas.Felt(Shape.Polygon(10, new(X - 74, Ground + 6), new(X + 74, Ground + 6), new(X + 38, Ground + 72), new(X - 38, Ground + 72)),
            iron, 0x4A4470, shadow: 10)
            .Felt(Shape.Polygon(12, new(X - 130, Ground + 134), new(X + 118, Ground + 134), new(X + 96, Ground + 80), new(X - 56, Ground + 80)),
                iron + 0x181818, iron, shadow: 10)
            .Brass(Shape.Box(X + 16, Ground + 156, 150, 16, 6), 0xFFB04A)
            .Wood(Shape.Box(X + 74, Ground + 246, 20, 150, 8).Turned(-38, X + 74, Ground + 246), 0xC07B42, shadow: 8)
            .Felt(Shape.Box(X + 26, Ground + 204, 96, 58, 14).Turned(-38, X + 26, Ground + 204), 0xF27A5E, 0xC9443A,
                shadow: 10, along: p => p.X + p.Y);
        for (var spark = 0; spark < 9; spark++)
            canvas.Fill(Shape.Circle(X - 120 + spark * 33, Ground + 190 + 46 * Sin(spark * 2.3f), 4 + spark % 3), 0xFFE08A, 0.95f, 2);
    }

    static void Star(Canvas canvas)
    {
        const float y = Ground + 132, size = 128;
        var corners = new Vector2[10];
        for (var i = 0; i < corners.Length; i++)
        {
            // Sine goes to x and cosine to y, so corner 0 points straight up and the others follow
            // clockwise, 36 degrees apart. Odd corners lie only 128 * 0.52, about 67, from the
            // middle, which makes five points.
            var (sin, cos) = SinCos(i * PI / 5);
            corners[i] = new Vector2(X, y) + new Vector2(sin, cos) * (i % 2 == 0 ? size : size * 0.52f);
        }
        canvas.Fill(Shape.Circle(X, y, 190), 0xFFE9B4, 0.3f, 150)
            .Felt(Shape.Polygon(14, corners), 0xFFF3A8, 0xFFB52E, rim: 12, shadow: 14, along: p => Atan2(p.Y - y, p.X - X) * 90, inset: 12);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            canvas.Fill(Shape.Circle(X + side * 30, y + 8, 9), Canvas.Ink).Fill(Shape.Circle(X + side * 27, y + 12, 3), 0xFFFFFF)
                .Fill(Shape.Circle(X + side * 50, y - 16, 14), 0xF27A5E, 0.5f, 8);
        canvas.Fill(Shape.Box(X, y - 16, 22, 10, 5), Canvas.Ink);
    }

    static void Letter(Canvas canvas)
    {
        const float y = Ground + 118;
        var sheet = Shape.Box(X, y, 300, 196, 16);
        // The tip of the flap, at y - 22, lies under the seal around y - 18, so the seal must
        // follow the flap, and the bell the seal.
        canvas.Felt(sheet, 0xFFF8E8, 0xF1D9A8, shadow: 16, along: p => p.X + p.Y, inset: 12)
            .Felt(Shape.Polygon(10, new(X - 138, y + 86), new(X + 138, y + 86), new(X, y - 22)), 0xFFF8E8, 0xF6E8CB, shadow: 8)
            .Felt(Shape.Circle(X, y - 18, 34), 0xF27A5E, 0xC9443A, rim: 10, shadow: 6)
            .Bell(X, y - 18, 15);
    }

    static void Sky(Canvas canvas, int top, int middle, int low)
    {
        Vector4 high = Canvas.Rgb(top), mean = Canvas.Rgb(middle), deep = Canvas.Rgb(low);
        // The box reaches 4 beyond the canvas on each side, which keeps its edge out of the
        // picture. Height / 2 is the middle of the canvas too, because Bottom is Height - Top.
        canvas.Fill(Shape.Box(Width / 2, Height / 2, Width + 8, Top - Bottom + 8), (p, _) =>
        {
            // The middle colour is reached at y = 423, halfway from Ground to Height; from Height
            // upwards the top colour stays.
            var up = Min((p.Y - Ground) / (Height - Ground), 1);
            var color = up < 0.5f ? Maths.Lerp(deep, mean, up * 2) : Maths.Lerp(mean, high, up * 2 - 1);
            // Light stands behind the thing.
            var sun = Max(0, 1 - (p - new Vector2(X, Ground + 90)).Length() / 420);
            // Squared, the light fades softly: 210 from its centre a quarter of it is left, from
            // 420 on nothing. The factor for the fibres scales W as well, so W is set to 1 last.
            return (color * (1 + Fibres.At(p.X / 1.4f, p.Y / 1.4f) * 0.025f) + new Vector4(0.34f, 0.28f, 0.18f, 0) * sun * sun) with { W = 1 };
        });
        // Mixed halves each channel before it adds, so none carries over: white and 0x9ADCD0 give
        // 0xCCEDE7.
        Cloud(canvas, X - 330, 520, 1.1f, Mixed(0xFFFFFF, middle));
        Cloud(canvas, X + 350, 550, 0.8f, Mixed(0xFFFFFF, top));
        // This cloud and the next lie wholly above Height, so a wide screen doesn't show them.
        Cloud(canvas, X - 150, 670, 0.9f, Mixed(0xFFFFFF, top));
        Cloud(canvas, X + 130, 742, 0.7f, Mixed(0xFFFFFF, top));
    }

    /// <summary>
    /// The parts are joined before the felt is laid, so one rim runs round the whole cloud and not
    /// round each ball.
    /// </summary>
    static void Cloud(Canvas canvas, float x, float y, float size, int color) => canvas.Felt(
        Shape.Circle(x - 62 * size, y, 34 * size) | Shape.Circle(x, y + 16 * size, 52 * size) | Shape.Circle(x + 66 * size, y, 38 * size)
        | Shape.Box(x, y - 16 * size, 190 * size, 38 * size, 18 * size), 0xFFFFFF, color, rim: 12 * size, relief: 0.5f);

    static void Isle(Canvas canvas, float x, float y, float size, int grass, int shade) => canvas
        .Felt(Shape.Polygon(10 * size, new(x - 78 * size, y), new(x + 78 * size, y), new(x + 12 * size, y - 96 * size),
            new(x - 16 * size, y - 80 * size)),
            Mixed(0xA87850, shade), shade, relief: 0.4f)
        .Felt(Shape.Box(x, y + 6 * size, 196 * size, 34 * size, 16 * size), grass, shade, relief: 0.6f);

    static void Hill(Canvas canvas, float height, float rise, float bend, float shift, int grass, int shade)
    {
        float Line(float x) => height + rise * Cos((x - X) * bend + shift);
        // The shape goes 20 past the canvas at the sides and below, so its edge shows only along
        // the crest. The last argument is the highest value of Line as long as rise isn't
        // negative.
        canvas.Felt(Shape.Hill(Line, -20, Width + 20, Bottom - 20, height + rise), grass, shade, rim: 12, shadow: 10, along: p => p.X);
    }

    /// <summary>The mean of two colours: distant objects take on the colour of the air.</summary>
    static int Mixed(int a, int b) => (a >> 1 & 0x7F7F7F) + (b >> 1 & 0x7F7F7F);
}
