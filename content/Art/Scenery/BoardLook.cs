namespace Vantoria.Content.Art.Scenery;

/// <summary>Look of the boards on which units can stand: planks under a cloth, hanging on ropes or chains.</summary>
internal sealed record BoardLook(int Wood, int Cloth, bool HasChains = false)
{
    /// <summary>Height of a link and its neighbour: the pattern repeats from there.</summary>
    public const float Link = 26;

    static readonly float[] ends = [-1, 1];

    /// <summary>The upper edge of the board is at 0.</summary>
    public Canvas PaintBoard(float width)
    {
        var canvas = new Canvas(-width / 2 - 8, -36, width / 2 + 8, 8, 2) { Grain = 1.1f };
        canvas.Wood(Shape.Box(0, -15, width, 24, 7), Wood, ink: 2);
        canvas.Wool(Shape.Box(0, -10, width + 8, 24, 7) - Shape.Hill(x => -11 - 6 * MathF.Abs(MathF.Sin(x / 12)), -width, width, -40, 0), Cloth,
            4, 4);
        foreach (var end in ends)
            canvas.Brass(Shape.Circle(end * RopeAt(width), -16, 5.5f), ink: 1.2f);
        return canvas;
    }

    /// <summary>A line of paper flags, which hangs below a board.</summary>
    public static Canvas PaintFlags(float width)
    {
        var half = width / 2 - 12;
        var canvas = new Canvas(-width / 2, -72, width / 2, -14, 2) { Grain = 1.1f };
        var count = (int)(width / 32);
        for (var i = 0; i < count; i++)
        {
            var x = -half + half * 2 * (i + .5f) / count;
            var y = -30 - 9 * (1 - x * x / (half * half));
            canvas.Felt(Shape.Polygon(2, new(x - 11, y), new(x + 11, y), new(x, y - 26)), i % 2 == 0 ? 0xF8C452 : 0xF0805A, i % 2 == 0 ? 0xE8A83C : 0xD8603E, 3, 3);
        }
        return canvas;
    }

    /// <summary>Width and height in points.</summary>
    public const float Crate = 80;

    /// <summary>The crate's lower edge is at 0.</summary>
    public Canvas PaintCrate()
    {
        const float half = Crate / 2;
        var canvas = new Canvas(-half - 4, -4, half + 4, Crate + 4, 2) { Grain = 1.1f };
        canvas.Wood(Shape.Box(0, half, Crate - 2, Crate - 2, 8), Wood, ink: 2.4f);
        canvas.Wood(Shape.Line(-half + 12, 12, half - 12, Crate - 12, 7, 7), Wood, ink: 1.6f);
        foreach (var end in ends)
        {
            canvas.Wood(Shape.Box(0, half + end * (half - 10), Crate - 4, 15, 5), Wood, ink: 1.8f);
            foreach (var side in ends)
                canvas.Brass(Shape.Circle(side * (half - 11), half + end * (half - 10), 3.6f), ink: 1);
        }
        return canvas;
    }

    /// <summary>One length of rope or chain, which is repeated upwards.</summary>
    public Canvas PaintRope()
    {
        var canvas = new Canvas(-8, 0, 8, Link, 2);
        if (!HasChains)
            return canvas.Fill(Shape.Box(0, Link / 2, 4.8f, Link * 2), 0x7A5638).Fill(Shape.Box(-.8f, Link / 2, 1.4f, Link * 2), 0xD9B07A);
        foreach (var y in (ReadOnlySpan<float>)[0, Link])
            canvas.Fill(Shape.Oval(0, y, 4.6f, 8).Outline(1.7f), 0xA89AC0);
        return canvas.Fill(Shape.Oval(0, Link / 2, 1.6f, 8).Outline(1.7f), 0x7A6A9A);
    }

    /// <summary>Distance of the ropes from the middle.</summary>
    public static float RopeAt(float width) => width / 2 - 16;
}
