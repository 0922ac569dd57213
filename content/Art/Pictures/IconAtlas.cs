namespace Vantoria.Content.Art.Pictures;

/// <summary>Puts pictures into the rows of one, the tallest first.</summary>
internal static class IconAtlas
{
    /// <summary>Clear pixels between neighbours, which the graphics card mixes.</summary>
    const int Gap = 2;

    /// <summary>Makes an atlas of icons that are never stretched, with one pixel per design unit.</summary>
    /// <param name="isSmall">Uses 256 colours, which needs a third of the space.</param>
    public static Atlas Make(string name, (string Name, Canvas Icon)[] icons, bool isSmall = false) =>
        Make(name, 1, [.. icons.Select(icon => (icon.Name, icon.Icon, 0f))], isSmall);

    /// <param name="pixel">Design units of a pixel.</param>
    /// <param name="pieces">With the part of their edges that is not stretched, in design units.</param>
    public static Atlas Make(string name, float pixel, (string Name, Canvas Picture, float Border)[] pieces, bool isSmall = false)
    {
        var (picture, sprites) = Lay(pixel, pieces);
        if (isSmall)
            FewColors.Reduce(picture);
        var texture = Texture.FromBytes(picture.ToPng())!;
        texture.Name = name;
        return new() { Name = name, Texture = texture, SpriteList = sprites, PixelSize = pixel };
    }

    /// <inheritdoc cref="Make(string, float, ValueTuple{string, Canvas, float}[])"/>
    public static (Picture Picture, List<AtlasSprite> Sprites) Lay(float pixel, (string Name, Canvas Picture, float Border)[] pieces)
    {
        // Icons that look the same are one picture under many names.
        Canvas[] pictures = [.. pieces.Select(piece => piece.Picture).Distinct().OrderByDescending(picture => picture.Height)];
        int area = pictures.Sum(picture => (picture.Width + Gap) * (picture.Height + Gap)), widest = pictures.Max(picture => picture.Width);
        var width = Math.Max((int)MathF.Sqrt(area * 1.05f), widest) + 2 * Gap;
        var places = new Dictionary<Canvas, (int X, int Y)>();
        int x = Gap, y = Gap, row = 0;
        foreach (var picture in pictures)
        {
            if (x + picture.Width + Gap > width)
                (x, y, row) = (Gap, y + row + Gap, 0);
            places.Add(picture, (x, y));
            x += picture.Width + Gap;
            row = Math.Max(row, picture.Height);
        }

        var all = new Picture(width, y + row + Gap);
        foreach (var (canvas, place) in places)
        {
            var from = canvas.ToPicture();
            for (var line = 0; line < from.Height; line++)
                from.Rgba.AsSpan(line * from.Width * 4, from.Width * 4).CopyTo(all.Rgba.AsSpan(((place.Y + line) * width + place.X) * 4));
        }
        return (all, [.. pieces.Select(piece =>
        {
            var (place, edge) = (places[piece.Picture], piece.Border / pixel);
            return new AtlasSprite
            {
                Name = piece.Name,
                Outer = new(place.X, place.Y, piece.Picture.Width, piece.Picture.Height),
                Inner = new(place.X + edge, place.Y + edge, piece.Picture.Width - 2 * edge, piece.Picture.Height - 2 * edge),
            };
        })]);
    }
}
