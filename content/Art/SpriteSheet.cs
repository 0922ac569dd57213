namespace Vantoria.Content.Art;

/// <summary>A picture into which sprites are painted one after the other, each from a function of its pixels.</summary>
internal sealed class SpriteSheet(int side)
{
    int x = 2, y = 2, rowHeight;

    public Picture Picture { get; } = new(side, side);

    public List<AtlasSprite> Sprites { get; } = [];

    /// <param name="border">Pixels at each edge that are not stretched.</param>
    /// <param name="paint">Gives the colour at a place, counted from the upper left.</param>
    public void Add(string name, int width, int height, int border, Func<Vector2, Layers> paint)
    {
        if (x + width + 2 > side)
            (x, y, rowHeight) = (2, y + rowHeight + 2, 0);
        if (y + height + 2 > side)
            throw new InvalidOperationException($"No room for {name}: the sheet is full.");

        // One pixel more on each side: the graphics card mixes neighbours.
        for (var row = -1; row <= height; row++)
        {
            for (var column = -1; column <= width; column++)
            {
                var corner = new Vector2(Math.Clamp(column, 0, width - 1), Math.Clamp(row, 0, height - 1));
                Put(x + column, y + row, Mixed(corner, paint));
            }
        }
        Sprites.Add(new()
        {
            Name = name,
            Outer = new(x, y, width, height),
            Inner = new(x + border, y + border, width - 2 * border, height - 2 * border),
        });
        x += width + 2;
        rowHeight = Math.Max(rowHeight, height);
    }

    /// <summary>
    /// Four samples for a pixel. One that nothing covers has the colour of its neighbours all the same: the graphics card mixes it into their edge,
    /// where black would leave grey specks.
    /// </summary>
    static Vector4 Mixed(Vector2 corner, Func<Vector2, Layers> paint, bool looksAround = true)
    {
        var sum = Vector4.Zero;
        for (var part = 0; part < 4; part++)
        {
            var color = paint(corner + new Vector2(0.25f + 0.5f * (part & 1), 0.25f + 0.5f * (part >> 1))).Color;
            sum += new Vector4(color.AsVector3() * color.W, color.W) / 4;
        }
        if (sum.W > 0 || !looksAround)
            return sum.W > 0 ? new(sum.AsVector3() / sum.W, sum.W) : Vector4.Zero;

        for (var place = 0; place < 9; place++)
        {
            var near = Mixed(corner + new Vector2(place % 3 - 1, place / 3 - 1), paint, looksAround: false);
            sum += new Vector4(near.AsVector3() * near.W, near.W);
        }
        return sum.W > 0 ? new(sum.AsVector3() / sum.W, 0) : Vector4.Zero;
    }

    void Put(int column, int row, Vector4 color)
    {
        var at = (row * side + column) * 4;
        for (var part = 0; part < 4; part++)
            Picture.Rgba[at + part] = (byte)(Math.Clamp(color[part], 0, 1) * 255 + 0.5f);
    }
}

/// <summary>Colours laid over each other; red, green, blue and cover.</summary>
internal readonly record struct Layers(Vector4 Color)
{
    public Layers Over(int color, float cover) => Over(color, color, 0, cover);

    /// <summary>A mixture of two colours, the second by its part.</summary>
    public Layers Over(int from, int to, float part, float cover)
    {
        if (cover <= 0)
            return this;
        var whole = Color.W + (1 - Color.W) * cover;
        var color = Maths.Lerp(Rgb(from), Rgb(to), part);
        return new(new Vector4(Maths.Lerp(Color.AsVector3(), color, cover / whole), whole));
    }

    static Vector3 Rgb(int color) => new Vector3(color >> 16 & 255, color >> 8 & 255, color & 255) / 255;
}
