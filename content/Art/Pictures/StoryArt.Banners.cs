/*
 * Paints the banner pictures, each through Strip with a landscape and two callbacks: one puts the
 * figures in, the other draws on the canvas. Leaves, snow, drops, paper shreds and stars are
 * scattered by multiplying an index and taking a remainder, not by chance, so a picture comes out
 * the same each time. The podium and the planets come from tables whose order other code here
 * relies on. Within a callback the order of calls is the order of layers.
 */
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Scenery;

namespace Vantoria.Content.Art.Pictures;

// What the title's banners show. Only a strip of each is seen, from the ground to a little above the heads.
internal static partial class StoryArt
{
    /// <summary>The wind is back, and whoever has a string runs.</summary>
    public static Canvas KitesAreOut() => Strip(new Quay(), toys =>
    {
        Stand(toys, ("Brisa", -3.7f, 1.05f), ("Tam", -.8f, 1), ("Sorrel", 3.9f, 1));
        Hush(toys, "P_Mothling", 2.1f, .5f, .85f, left: true);
    }, canvas =>
    {
        // Each entry is the kite's centre, its turn in radians, its colour and the x where its
        // string starts, at height 58.
        foreach (var (x, y, turn, color, hand) in (ReadOnlySpan<(float, float, float, int, float)>)
            [(-158, 158, .35f, 0xF0705A, -238), (66, 150, -.3f, 0x4EA8D8, -30), (226, 156, .25f, 0xF6C040, 262), (-470, 140, -.3f, 0x6AC080, -560),
                (500, 150, .3f, 0xC88AD8, 590)])
        {
            var (sin, cos) = MathF.SinCos(turn);
            // Turns a point of the kite's own axes into canvas coordinates. With a turn of .35 the
            // nose At(32, 0) of the first kite lies about 11 left of its centre and 30 above it,
            // so a positive turn leans left.
            Vector2 At(float along, float across) => new(x + across * cos - along * sin, y + along * cos + across * sin);
            var tail = At(-32, 0);
            // The string comes first, so that the kite's felt covers the end at its tail.
            canvas.Fill(Shape.Line(hand, 58, tail.X, tail.Y, 1.3f, 1.3f), 0xFFFFFF, .9f)
                .Felt(Shape.Polygon(3, At(32, 0), At(6, 22), At(-32, 0), At(6, -22)), color, Darker(color), rim: 4, shadow: 5, ink: 2.4f)
                .Fill(Shape.Line(At(27, 0).X, At(27, 0).Y, At(-27, 0).X, At(-27, 0).Y, 1.4f, 1.4f), 0xFFF8E8, .9f);
        }
    });

    /// <summary>Too warm for anything but water.</summary>
    public static Canvas FeetInTheWater() => Strip(new Locks(), toys =>
    {
        Stand(toys, ("Otter", -3.8f, 1.05f), ("Rill", -1, 1.1f), ("Wren", 4, 1));
        Hush(toys, "P_Siltback", 1.7f, 0, .85f, left: true);
    }, canvas =>
    {
        canvas.Glow(-20, 170, 190, 90, 0xFFF3B0, .9f);
        // Two fans of 17 drops, around x -140 and 170. The angles run from .25 to 2.89 radians, so
        // the sine stays positive and no drop's centre falls below y 24.
        for (var drop = 0; drop < 34; drop++)
        {
            var (sin, cos) = MathF.SinCos(.25f + drop % 17 * .165f);
            // The product is taken before the remainder, which spreads neighbours apart: drop 2
            // gives 74 % 61 = 13 and a distance of 59. The range is 46 to 106, stretched by 1.5
            // sideways below.
            var far = 46 + drop * 37 % 61;
            canvas.Felt(Shape.Circle((drop < 17 ? -140 : 170) + cos * far * 1.5f, 24 + sin * far, 4 + drop * 5 % 7), 0xF4FCFF, 0x7CC8F0, rim: 2, ink: 1);
        }
    });

    /// <summary>Whoever shakes the trees has to catch.</summary>
    public static Canvas LeavesComeDown() => Strip(new Orchard(), toys =>
    {
        Stand(toys, ("Bramble", -3.7f, 1), ("Thistle", -1.1f, 1.05f), ("Barley", 3.9f, 1));
        Hush(toys, "P_Pithling", 1.4f, 0, 1, left: true);
    }, canvas =>
    {
        canvas.Haze(0xF0A850, .22f);
        for (var leaf = 0; leaf < 30; leaf++)
        {
            // Leaves advance evenly from x -640 to about 627 while the height jumps between 20 and
            // 187: leaf 3 gives 201 % 168 = 33 and so y 53.
            float x = -640 + leaf * 43.7f, y = 20 + leaf * 67 % 168, turn = leaf * 47 % 180;
            var color = (leaf % 3) switch { 0 => 0xE8643C, 1 => 0xF2A83A, _ => 0xC8483E };
            canvas.Felt(Shape.Oval(x, y, 13, 7, turn), color, Darker(color), rim: 3, shadow: 3, ink: 1.4f);
        }
    });

    /// <summary>The first snow, and somebody who has waited for it.</summary>
    public static Canvas FirstSnow() => Strip(new Dawn(), toys =>
    {
        Stand(toys, ("Tam", -3.8f, 1), ("Pell", -1.4f, .95f), ("Moss", 3.9f, 1));
        Hush(toys, "P_ColdButterball", 1.5f, 0, 1, left: true);
    }, canvas =>
    {
        // The two white drifts go over the haze, and the flakes below over both.
        canvas.Haze(0xD4E2F8, .62f).Felt(Shape.Oval(-360, -28, 420, 52), 0xFFFFFF, 0xD4E2F6, rim: 12).Felt(Shape.Oval(310, -30, 460, 58), 0xFFFFFF, 0xD4E2F6, rim: 12);
        for (var flake = 0; flake < 70; flake++)
            canvas.Fill(Shape.Circle(-670 + flake * 19.3f, 12 + flake * 71 % 190, 2.5f + flake * 3 % 5), 0xFFFFFF, .95f, 1);
    });

    /// <summary>Three steps, and three who each think that the middle one is theirs.</summary>
    public static Canvas OnThePodium() => Strip(new Green(), toys =>
    {
        // The table holds canvas points, and figures are placed in units of Landscape.Points,
        // hence the division. The blocks below use the same numbers undivided, which keeps feet
        // and steps together.
        foreach (var (name, x, height) in steps)
            Happy(toys, name, Portrait.Placed(x / Landscape.Points, height / Landscape.Points, .85f, left: x > 0));
        Portrait.Figure(Warden.In(980001), place: Portrait.Placed(-4, -.1f, 1), onto: toys);
        Hush(toys, "P_Mossling", 4, 0, .9f, left: true);
    }, canvas =>
    {
        canvas.Glow(0, 120, 260, 130, 0xFFF6C8, .8f);
        // A block reaches from y -16 up to its height, for Odo from -16 to 46, as the box is given
        // by its centre. The three colours follow the order of steps, so a fourth step would need
        // a fourth colour.
        foreach (var (i, (_, x, height)) in steps.Index())
            canvas.Wood(Shape.Box(x, height / 2 - 8, 112, height + 16, 5), ((int[])[0xB8C4D8, 0xF6C040, 0xD8905A])[i], 4, 6, ink: 2.5f)
                .Felt(Shape.Star(x, height / 2, 10, 5, 5, 2), 0xFFF8E8, 0xFFE08A, rim: 2, ink: 1.4f);
        for (var shred = 0; shred < 44; shred++)
            canvas.Fill(Shape.Box(-640 + shred * 29.7f, 60 + shred * 53 % 135, 9, 5, 1.5f, shred * 41 % 180), shreds[shred % shreds.Length]);
    });

    /// <summary>Six planets, and the felt comes off one after the other.</summary>
    public static Canvas UnwrappedSky() => Strip(new Dawn(), toys =>
    {
        Portrait.Figure(Warden.In(980001), place: Portrait.Placed(-4.2f, -.1f, 1.05f), onto: toys);
        Stand(toys, ("Larch", -2.4f, 1));
    }, canvas =>
    {
        canvas.Haze(0x2A2A66, .72f);
        for (var star = 0; star < 60; star++)
            canvas.Fill(Shape.Circle(-670 + star * 22.9f, 40 + star * 59 % 160, 1 + star % 3), 0xFFF8D8, .9f, 1);
        for (var i = 0; i < planets.Length; i++)
        {
            var (color, size) = planets[i];
            // The zigzag keeps the balls apart: neighbours are 79 across and 50 up or down from
            // each other, about 93 in all, while the largest two neighbouring radii add up to 79.
            float x = -66 + i * 79, y = 100 + (i % 2 == 0 ? 22 : -28);
            var ball = Shape.Circle(x, y, size);
            // The thread runs from the ball's centre up to y 260 and is drawn before the ball,
            // which hides its lower end.
            canvas.Fill(Shape.Line(x, y, x, 260, 1.4f, 1.4f), 0xFFF4D8, .8f).Glow(x, y, size * 1.9f, size * 1.9f, color, .7f)
                .Felt(ball, color, Darker(color), rim: size / 3, shadow: 5, ink: 2.6f);
            // The sign goes onto the finished ball but under the highlight, and on the last two
            // planets the wool then covers the lower half of it.
            Mark(canvas, i, x, y, size, color);
            canvas.Glow(x - size * .35f, y + size * .4f, size * .5f, size * .4f, 0xFFFFFF, .45f);
            // The last ones still have theirs on.
            if (i > 3)
                canvas.Wool(ball & Shape.Box(x, y - size * .5f, size * 3, size * 1.1f, 0, 18), 0x8A86A8, 6, 0, 2);
        }
    });

    /// <summary>By which one knows them from afar: cells, fruit, thread, holes, a window, the tide.</summary>
    static void Mark(Canvas canvas, int planet, float x, float y, float size, int color)
    {
        // The planet's index picks the sign, and anything above 4 gets the tide lines. Four rounds
        // serve them all: spots use the points a quarter turn apart, thread and tide use i to move
        // their lines, and the window's glow is laid four times on one place to grow brighter.
        for (var i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 2 + .6f);
            Vector2 at = new(x + cos * size * .42f, y + sin * size * .42f);
            if (planet == 0)
                Comb.Cell(canvas, at.X, at.Y, size * .26f, 0xD8842E, i == 1 ? 0xFFE08A : 0x9A5A2A);
            else if (planet == 1)
                canvas.Felt(Shape.Circle(at.X, at.Y, size * .17f), 0xF0705A, 0xC0403A, rim: 2, ink: 1.2f);
            else if (planet == 2)
                canvas.Fill(Shape.Circle(x, y, size - 3) & Shape.Circle(x - size * 1.2f, y - size * .6f, size * (.75f + .35f * i)).Outline(2), 0xFFE4EA, .75f);
            else if (planet == 3)
                canvas.Fill(Shape.Circle(at.X, at.Y, size * .15f), 0x4A4070);
            else if (planet == 4)
                canvas.Glow(x, y + size * .45f, size * .4f, size * .4f, 0xFFF8C0, .5f);
            else
                canvas.Fill(Shape.Circle(x, y, size - 3) & Shape.Box(x, y + size * (.75f - .25f * i), size * 2, 3, 1), 0xF0FCFF, .7f);
        }
    }

    /// <summary>
    /// Mark goes by the position in this table, so moving an entry gives its colour and size
    /// another planet's sign.
    /// </summary>
    static readonly (int Color, float Size)[] planets =
        [(0xF2A83A, 44), (0x8CC86A, 35), (0xD8708E, 39), (0xB4A4DC, 35), (0xF0C860, 37), (0x5AB4D8, 38)];

    /// <summary>Of the podium: second, first and third.</summary>
    static readonly (string Name, float X, float Height)[] steps = [("Kestrel", -122, 30), ("Odo", 0, 46), ("Linnet", 122, 18)];

    static readonly int[] shreds = [0xF0705A, 0xF6C040, 0x5ABFA8, 0x6A8AE0];

    /// <summary>
    /// Takes three quarters of each channel, rounded down, for the shaded side of felt: 0xF0705A
    /// becomes 0xB45443. Working on each channel alone keeps one from spilling into the next.
    /// </summary>
    static int Darker(int color) => (color >> 16 & 0xFF) * 3 / 4 << 16 | (color >> 8 & 0xFF) * 3 / 4 << 8 | (color & 0xFF) * 3 / 4;

    /// <summary>
    /// The canvas callback goes in as near, the same slot in which Place lays its darkness, and not
    /// as far.
    /// </summary>
    static Canvas Strip(Landscape place, Action<ToyPicture> who, Action<Canvas> behind) => Page(place, Path, who, near: behind);
}
