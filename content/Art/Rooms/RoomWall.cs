using static System.MathF;

namespace Vantoria.Content.Art.Rooms;

/// <summary>
/// The back wall of a room of the Bellhouse, painted once for a screen that lies and once for one that stands. Places are counted from the
/// lower left corner of the view, so that the rug is at the same place on every screen.
/// </summary>
internal sealed class RoomWall
{
    /// <summary>Size of the largest screen, in design units.</summary>
    public const float Long = 1340, Short = 616;

    readonly bool isUpright;
    readonly RoomLook look;

    RoomWall(RoomLook look, bool isUpright)
    {
        (this.look, this.isUpright) = (look, isUpright);
        Canvas = new(0, 0, isUpright ? Short : Long, isUpright ? Long : Short, 1) { Grain = 1.3f };
    }

    public Canvas Canvas { get; }

    public bool IsNight => look.IsNight;

    /// <summary>Lower end of the wall.</summary>
    float Floor => FloorOf(isUpright);

    static float FloorOf(bool isUpright) => isUpright ? 800 : 186;

    /// <summary>The middle of the rug: here feet stand.</summary>
    public static Vector2 Rug(bool isUpright) => isUpright ? new(307, 740) : new(212, 104);

    public static Canvas Paint(RoomLook look, bool isUpright)
    {
        var wall = new RoomWall(look, isUpright);
        wall.Planks();
        look.Things(wall);
        wall.Canvas.Haze(look.IsNight ? 0x6A5A9A : 0xFFE9C8, .10f).Blur(1.2f);
        wall.Light();
        wall.Carpet();
        return wall.Canvas;
    }

    /// <summary>A place for a thing: the first two numbers hold for a screen that lies. The second of each counts from the floor.</summary>
    public Vector2 At(float hx, float hy, float vx, float vy) => isUpright ? new(vx, vy + Floor) : new(hx, hy + Floor);

    void Planks()
    {
        const float wide = 82, skirting = 14;
        var (width, height) = ((float)Canvas.Width, (float)Canvas.Height);
        var random = new RandState(look.Planks);
        Canvas.Fill(Shape.Box(width / 2, height / 2, width, height), look.Planks.Times(.62f));
        for (var x = wide / 2 - 20; x < width + wide; x += wide)
            Canvas.Wood(Shape.Box(x, (height + Floor) / 2, wide - 3, height - Floor + 20, 3), look.Planks.Times(random.Range(.95f, 1.04f)), 4,
                degrees: 90);
        // Cloth of the room's colour along the foot of the wall.
        Canvas.Wool(Shape.Box(width / 2, Floor + 34, width + 20, 68), look.Cloth.Towards(look.Planks, .42f), 5, 5, along: p => p.X, inset: 7);

        var boards = look.IsNight ? 0x6A4A6A : 0xC08A58;
        Canvas.Wood(Shape.Box(width / 2, Floor / 2, width + 20, Floor), boards, 0);
        for (var i = 1; i < 14; i++)
        {
            var y = Floor - 5 - 7 * Pow(i, 1.62f);
            Canvas.Fill(Shape.Box(width / 2, y, width, 1.4f + i * .12f), boards.Times(.62f), .8f);
            for (var x = random.Range(0, 300f); x < width; x += random.Range(240, 420f))
                Canvas.Fill(Shape.Box(x, y - 3.4f * Pow(i, .62f) * 1.6f, 1.6f, 6.2f * Pow(i, .62f) * 1.7f), boards.Times(.66f), .7f);
        }
        Canvas.Wood(Shape.Box(width / 2, Floor, width + 20, skirting, 3), boards.Times(1.12f), 4, 7);
    }

    /// <summary>It falls from the upper left onto the rug; the far end, where papers lie, stays calm.</summary>
    void Light()
    {
        var (width, height, rug) = ((float)Canvas.Width, (float)Canvas.Height, Rug(isUpright));
        var tone = look.IsNight ? 0xB8A0FF : 0xFFE2A0;
        Canvas.Glow(rug.X, rug.Y + 190, 330, 330, tone, look.IsNight ? .26f : .22f, 1.5f);
        foreach (var shift in (ReadOnlySpan<float>)[-70, 40])
            Canvas.Fill(Shape.Polygon(0, new(rug.X - 260 + shift, rug.Y + 520), new(rug.X - 190 + shift, rug.Y + 540),
                new(rug.X + 130 + shift, rug.Y - 20),
                new(rug.X - 30 + shift, rug.Y - 40)), tone, .10f, 26);
        Canvas.Fill(Shape.Box(width / 2, height / 2, width, height), (p, _) =>
        {
            var far = Vector2.Distance(p * new Vector2(1, isUpright ? .8f : 1), (rug + new Vector2(0, 150)) * new Vector2(1, isUpright ? .8f : 1));
            return Canvas.Rgb(look.IsNight ? 0x1E1238 : 0x6A3A2A, (look.IsNight ? .46f : .36f) * Canvas.Smooth(230, 760, far));
        });
    }

    /// <summary>Braided in rings of the room's colour.</summary>
    void Carpet()
    {
        var at = Rug(isUpright);
        float rx = isUpright ? 226 : 186, ry = isUpright ? 50 : 44;
        Canvas.Fill(Shape.Oval(at.X + 4, at.Y - 8, rx + 8, ry + 5), Canvas.Shade, .34f, 8);
        (float Size, int Color)[] rings = [(1, look.Cloth.Times(.72f)), (.90f, look.Cloth), (.74f, 0xFFF0D2), (.66f, look.Cloth.Times(1.12f)),
            (.42f, look.Cloth.Times(.82f)),
            (.34f, look.Cloth.Times(1.16f))];
        foreach (var (size, color) in rings)
        {
            var ring = Shape.Oval(at.X, at.Y, rx * size, ry * size);
            Canvas.Wool(ring, color, 5, size == 1 ? 0 : 2, size == 1 ? 2 : 0, along: p => Atan2((p.Y - at.Y) / ry, (p.X - at.X) / rx) * rx * size,
                inset: 4);
        }
    }
}
