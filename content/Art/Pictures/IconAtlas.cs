namespace Vantoria.Content.Art.Pictures;

/// <summary>Puts pictures into the rows of one, the tallest first.</summary>
internal static class IconAtlas
{
    /// <summary>Clear pixels between neighbours, which the graphics card mixes.</summary>
    const int Gap = 2;

    /// <summary>Icons that are never stretched, a pixel for each design unit.</summary>
    public static Atlas Make(string name, (string Name, Canvas Icon)[] icons) => Make(name, 1, [.. icons.Select(icon => (icon.Name, icon.Icon, 0f))]);

    /// <param name="pixel">Design units of a pixel.</param>
    /// <param name="pieces">With the part of their edges that is not stretched, in design units.</param>
    public static Atlas Make(string name, float pixel, (string Name, Canvas Picture, float Border)[] pieces)
    {
        var (picture, sprites) = Lay(pixel, pieces);
        var texture = Texture.FromBytes(picture.ToPng())!;
        texture.Name = name;
        return new() { Name = name, Texture = texture, SpriteList = sprites, PixelSize = pixel };
    }

    /// <inheritdoc cref="Make(string, float, ValueTuple{string, Canvas, float}[])"/>
    public static (Picture Picture, List<AtlasSprite> Sprites) Lay(float pixel, (string Name, Canvas Picture, float Border)[] pieces)
    {
        int area = pieces.Sum(piece => (piece.Picture.Width + Gap) * (piece.Picture.Height + Gap)), widest = pieces.Max(piece => piece.Picture.Width);
        var width = Math.Max((int)MathF.Sqrt(area * 1.05f), widest) + 2 * Gap;
        var sprites = new List<AtlasSprite>();
        int x = Gap, y = Gap, row = 0;
        (string Name, Canvas Picture, float Border)[] ordered = [.. pieces.OrderByDescending(piece => piece.Picture.Height)];
        foreach (var (piece, picture, border) in ordered)
        {
            if (x + picture.Width + Gap > width)
                (x, y, row) = (Gap, y + row + Gap, 0);
            var edge = border / pixel;
            sprites.Add(new()
            {
                Name = piece,
                Outer = new(x, y, picture.Width, picture.Height),
                Inner = new(x + edge, y + edge, picture.Width - 2 * edge, picture.Height - 2 * edge),
            });
            x += picture.Width + Gap;
            row = Math.Max(row, picture.Height);
        }

        var all = new Picture(width, y + row + Gap);
        for (var i = 0; i < ordered.Length; i++)
        {
            var (from, place) = (ordered[i].Picture.ToPicture(), sprites[i].Outer);
            for (var line = 0; line < from.Height; line++)
                from.Rgba.AsSpan(line * from.Width * 4, from.Width * 4).CopyTo(all.Rgba.AsSpan((((int)place.Y + line) * width + (int)place.X) * 4));
        }
        return (all, sprites);
    }
}
