using Vantoria.Game.Battle.Stage;
using static System.MathF;

namespace Vantoria.Content.Art.Scenery;

/// <summary>On board: coins lie about from one rail to the other, and taking them all empties the ship.</summary>
internal sealed class Deck : PlaceKind
{
    /// <summary>The party celebrates farther to the left than it has fought.</summary>
    const float Left = -1300, Right = 800, Middle = (Left + Right) / 2, Length = Right - Left;

    /// <summary>In two arcs over the deck, beside the three that lie in every place.</summary>
    public const int MoreCoins = 8;

    public override void Build(SceneObject wave, int number, PlaceParts parts)
    {
        parts.AddPainted(wave.Child("Rigging").At(-1.3f, 0, 0), "rigging", PaintRigging);
        parts.AddPainted(wave.Child("Hull").At(3, 0, 0), "hull", PaintHull, inFront: 1);
        for (var i = 0; i < MoreCoins; i++)
        {
            var (arc, at) = (i / 4, i % 4 - 1.5f);
            wave.Child("Coin").At(0, 5.6f - at * at * .55f - arc * .4f, -.6f + at * 1.1f + arc * 5.4f).With<QorPutCoin2>();
        }
    }

    /// <summary>So much hangs in the air here that it has to move apart: each thing must be seen, and met alone.</summary>
    public static void MoveApart(SceneObject wave)
    {
        const float apart = 1.15f, left = -1.6f, right = 7.4f, low = 3, high = 5.9f;
        // Farther to the left the name of the companion lies before the sky.
        const float underName = 4.7f, nameEnd = .6f;
        // A horn or a cake is larger than a coin.
        const float large = .4f;
        var things = wave.GetAllBelow<Component>().Where(part => part is QorPutCoin2 or QorPutTiara or QorPutItem2)
            .Select(part => (part.Transform, More: part is QorPutItem2 ? large : 0)).ToArray();
        for (var round = 0; round < 200; round++)
        {
            foreach (var (i, (thing, more)) in things.Index())
            {
                var way = Vector3.Zero;
                foreach (var (other, room) in things)
                {
                    var (away, needed) = (thing.LocalPosition - other.LocalPosition, apart + more + room);
                    if (other != thing && away.Length() is var near && near < needed)
                        way += (near < .01f ? new Vector3(0, i % 2 == 0 ? 1 : -1, 1) : away / near) * ((needed - near) / 2);
                }
                var (y, z) = (thing.LocalPosition.Y + way.Y, Math.Clamp(thing.LocalPosition.Z + way.Z, left, right));
                thing.LocalPosition = new(0, Math.Clamp(y, low, z < nameEnd ? underName : high), z);
            }
        }
    }

    /// <summary>The background of the party: a rail, two masts, and cargo.</summary>
    static Canvas PaintRigging()
    {
        var c = new Canvas(Left, -6, Right, 618, 1.1f) { Grain = 1.1f };
        foreach (var (x, cloth, seam) in (ReadOnlySpan<(float, int, int)>)[(-330, 0xFFE8B4, 0xE8A04A), (300, 0xFFF2D6, 0x5AA8D8)])
        {
            c.Wood(Shape.Box(x, 300, 26, 620, 6), 0xA8703E, 5, 6, degrees: 90, ink: 2);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                c.Fill(Shape.Line(x, 590, x + side * 250, 60, 2.4f, 2.4f), 0x6A4A3A, .8f);
            var sail = Shape.Polygon(16, new(x - 176, 520), new(x + 176, 520), new(x + 214, 210), new(x, 176), new(x - 214, 210));
            c.Shadow(sail, 6, -10, 14, .25f).Wool(sail, cloth, 9, 10);
            for (var i = -1; i < 2; i++)
                c.Fill(Shape.Line(x + i * 92, 512, x + i * 112, 200, 1.8f, 1.8f), seam, .55f);
            c.Wood(Shape.Box(x, 524, 390, 20, 8), 0x9A6238, 5, 5, ink: 2);
        }
        // A bell on the larger sail, as every merchant of the winds has.
        c.Fill(Canvas.BellShape(300, 350, 58).Grown(3), Canvas.Ink, .7f).Bell(300, 350, 58);
        c.Wood(Shape.Box(Middle, 84, Length, 18, 6), 0xC88A50, 5, 5, ink: 2);
        for (var x = Left + 30; x < Right; x += 76)
            c.Wood(Shape.Box(x, 42, 15, 84, 5), 0xB0743E, 4, 4, degrees: 90, ink: 1.6f);
        foreach (var (x, size, color) in (ReadOnlySpan<(float, float, int)>)[(-620, 74, 0xC8843E), (-548, 56, 0xE0A050), (40, 62, 0xC8843E),
            (560, 84, 0xB8743A), (640, 58, 0xE0A050)])
            c.Wood(Shape.Box(x, size / 2, size, size, 7), color, 6, 6, ink: 2)
                .Wood(Shape.Box(x, size * .68f, size + 6, 9, 3), 0x9A6234, 3, 3, ink: 1.2f).Brass(Shape.Box(x, size * .6f, 12, 16, 3), ink: 1.2f);
        // The party wears wood and brass, too.
        return c.Haze(0xA8C8F0, y => .5f * Canvas.Smooth(210, 120, y));
    }

    /// <summary>Before the ground: planks, a row of portholes, and the rope along the rim.</summary>
    static Canvas PaintHull()
    {
        var c = new Canvas(Left, -146, Right, 12, 1.2f) { Grain = 1.1f };
        for (var row = 0; row < 5; row++)
            c.Wood(Shape.Box(Middle, -14 - row * 30, Length + 20, 29, 4), row % 2 == 0 ? 0xB8743E : 0xA8683A, 5, 6, ink: 1.6f);
        for (var x = Left + 70; x < Right; x += 148)
            c.Brass(Shape.Circle(x, -72, 25), ink: 2).Fade(Shape.Circle(x, -72, 17), 0xFFF0B0, 0xF2A84E);
        c.Wood(Shape.Box(Middle, -1, Length + 20, 15, 4), 0xE0A868, 4, 5, ink: 1.6f);
        for (var x = Left; x < Right; x += 96)
            c.Fill(Shape.Path(2.6f, 2.6f, [.. Enumerable.Range(0, 9).Select(i => new Vector2(x + i * 12, -20 - 15 * Sin(i * PI / 8)))]), 0xF2DCB0);
        return c;
    }
}
