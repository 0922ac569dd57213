using Vantoria.Content.Art.Creatures;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Scenery;

namespace Vantoria.Content.Art.Pictures;

/// <param name="Speaker">Empty for a narrated page.</param>
/// <param name="IsKnock">The picture comes in with a jolt.</param>
/// <param name="SpeakerX">Where the speaker stands, unless it is near the middle: the name is shown below.</param>
internal sealed record StoryPage(Func<Canvas> Paint, ScreenText? Speaker = null, bool IsKnock = false, float SpeakerX = 0);

/// <summary>The pages of the stories: places of the isles with their characters.</summary>
internal static partial class StoryArt
{
    /// <summary>Size in points; as wide as the widest phones.</summary>
    public const float Width = 1368, Height = 614;

    const float Hill = 12, Path = 128;

    /// <summary>Apart from the pages: those of other files are made before the fields here have a value.</summary>
    static class Speakers
    {
        public static readonly ScreenText Oriane = ("Oriane", "オリアン"), Tam = ("Tam", "タム");
    }

    public static readonly StoryPage[] Opening =
        [new(Ringing), new(Silence), new(Asking, Speakers.Oriane, SpeakerX: -1.6f), new(Answer, Speakers.Tam, SpeakerX: -1.9f),
            new(Flight, Speakers.Oriane, IsKnock: true, SpeakerX: -5.3f)];

    public static readonly StoryPage[] FirstBell =
    [
        new(Freed, IsKnock: true), new(Listening, Speakers.Tam, SpeakerX: -2.2f), new(Onwards, Speakers.Oriane, SpeakerX: -1.2f),
    ];

    static Canvas Ringing() => Page(new Dawn(), Hill, _ => { }, far: canvas => Sound(canvas, 0, 310, 220));

    /// <summary>The bell of the gate is free.</summary>
    static Canvas Freed() => Page(new Quay(), Path, toys =>
    {
        Happy(toys, "Tam", Portrait.Placed(-4.4f, -.1f, 1.5f));
        Portrait.Figure(Warden.In(980001), place: Portrait.Placed(-1.9f, -.1f, 1.7f), onto: toys);
        Hush(toys, "P_Mothling", 5.7f, 2.8f, 1);
    }, far: RingingGate);

    /// <summary>One of the Hush listens.</summary>
    static Canvas Listening() => Page(new Quay(), Path, toys =>
    {
        Happy(toys, "Tam", Portrait.Placed(-2.2f, -.1f, 1.9f));
        Hush(toys, "P_Mothling", 1.7f, .3f, 1.5f, left: true);
    }, far: RingingGate);

    static Canvas Onwards() => Page(new Dawn(), Hill, toys =>
    {
        Portrait.Figure(Warden.In(980001), place: Portrait.Placed(-1.2f, 2, 1.5f), onto: toys);
        foreach (var (name, x, y) in (ReadOnlySpan<(string, float, float)>)[("Thistle", -5.4f, 1.7f), ("Sorrel", -3.6f, 1.9f),
            ("Tam", 1.3f, 2), ("Moss", 3.7f, 1.9f)])
            Happy(toys, name, Portrait.Placed(x, y, 1.25f));
        Hush(toys, "P_Mothling", 5.6f, 2, 1.1f, left: true);
    }, far: canvas => Sound(canvas, 0, 310, 220));

    static void RingingGate(Canvas canvas)
    {
        canvas.Glow(215, 300, 210, 210, 0xFFE9A0, .8f).Bell(215, 300, 74);
        Sound(canvas, 215, 300, 100);
    }

    static void Sound(Canvas canvas, float x, float y, float first)
    {
        for (var ring = 0; ring < 5; ring++)
            canvas.Fill(Shape.Circle(x, y, first * (1 + ring * .35f)).Outline(5), 0xFFF8D0, .62f - ring * .1f, 5);
    }

    /// <summary>The same bell on a grey morning.</summary>
    static Canvas Silence() => Page(new Dawn(), Hill, toys =>
    {
        foreach (var (model, x, scale) in (ReadOnlySpan<(string, float, float)>)[("P_Mothling", -5.8f, 1.1f),
            ("P_Buttoncap", -3.1f, 1.3f), ("P_Mossling", 0, 1.6f),
            ("P_Mothling", 3.1f, 1.3f), ("P_Buttoncap", 5.7f, 1.1f)])
            Hush(toys, model, x, 2.1f - x * x * .01f, scale, left: x > 0);
    }, near: canvas => canvas.Haze(0x5A5E8E, .5f));

    static Canvas Asking() => Page(new Quay(), Path, toys =>
    {
        Portrait.Figure(Warden.In(980001), place: Portrait.Placed(-1.6f, -.1f, 1.9f), onto: toys);
        Hush(toys, "P_Mossling", 3.8f, 0, 1.2f, left: true);
        Hush(toys, "P_Mothling", 5.8f, .4f, 1, left: true);
    });

    static Canvas Answer() => Page(new Quay(), Path, toys =>
    {
        Portrait.Figure(Warden.In(980001), place: Portrait.Placed(-5, -.1f, 1.5f), onto: toys);
        foreach (var (name, x, scale) in (ReadOnlySpan<(string, float, float)>)[("Tam", -1.9f, 1.25f), ("Sorrel", .4f, 1.3f),
            ("Thistle", 2.7f, 1.25f), ("Moss", 5, 1.3f)])
            Happy(toys, name, Portrait.Placed(x, -.1f, scale, left: true));
    });

    /// <summary>The first knock.</summary>
    public static Canvas Flight() => Page(new Quay(), Path, toys =>
    {
        Portrait.Figure(Warden.In(980001), place: Portrait.Placed(-5.3f, -.1f, 1.35f), onto: toys);
        Happy(toys, "Tam", Matrix4x4.CreateRotationX(-.6f) * Portrait.Placed(1.4f, 1.9f, 1.5f));
        Hush(toys, "P_Mothling", 4.5f, 1.5f, 1.4f, left: true);
        Hush(toys, "P_Mossling", 6.1f, 0, 1.2f, left: true);
    }, near: canvas =>
    {
        // The way of the flight, and the knock at its end.
        for (var i = 0; i < 9; i++)
        {
            var t = i / 9f;
            canvas.Fill(Shape.Circle(-370 + t * 420, 130 + 250 * t - 120 * t * t, 6 + 7 * t), 0xFFFFFF, .4f + .5f * t, 2);
        }
        canvas.Glow(226, 225, 260, 260, 0xFFE9A0, .8f).Felt(Shape.Star(226, 225, 172, 98, 11, 6), 0xFFF6C8, 0xFFC84A, shadow: 8, ink: 3);
    });

    /// <param name="ground">Height of the place's ground on the page; the text covers the lowest part.</param>
    /// <param name="far">Paints objects behind the nearest hill.</param>
    /// <param name="near">Paints objects behind the figures.</param>
    static Canvas Page(Landscape place, float ground, Action<ToyPicture> who, Action<Canvas>? far = null, Action<Canvas>? near = null)
    {
        var y = Height / 2 - ground;
        var canvas = new Canvas(-Width / 2, y - Height / 2, Width / 2, y + Height / 2, 1);
        place.LayOn(canvas, depth => depth <= Depth.Landmark);
        far?.Invoke(canvas);
        place.LayOn(canvas, depth => depth is Depth.Near or Depth.Ground);
        near?.Invoke(canvas);
        var toys = new ToyPicture();
        who(toys);
        const float point = 1 / Landscape.Points;
        Vector2 half = new Vector2(Width, Height) * point / 2, middle = new(0, y * point);
        canvas.Lay(toys.Draw(middle - half, middle + half, (int)Width, (int)Height, line: 2, fineness: 2), 0, y, Width, Height);
        place.LayOn(canvas, depth => depth == Depth.Leaves);
        return canvas;
    }

    static void Happy(ToyPicture toys, string name, Matrix4x4 place)
    {
        var trade = Trades.Of(name);
        Portrait.Figure(trade, trade.Face.Moods()[4], place, toys);
    }

    static void Hush(ToyPicture toys, string model, float x, float y, float scale, bool left = false) =>
        Portrait.Creature(Creatures.Hush.Of(model), Portrait.Placed(x, y, scale, left), toys);
}
