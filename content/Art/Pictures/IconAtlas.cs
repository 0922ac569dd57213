namespace Vantoria.Content.Art.Pictures;

/// <summary>Puts icons of one size into the rows of a square picture.</summary>
internal static class IconAtlas
{
    /// <summary>Clear pixels between neighbours, which the graphics card mixes.</summary>
    const int Gap = 2;

    public static Atlas Make(string name, (string Name, Canvas Icon)[] icons)
    {
        int side = icons[0].Icon.Width, cell = side + Gap, perRow = (int)MathF.Ceiling(MathF.Sqrt(icons.Length));
        var all = new Picture(perRow * cell + Gap, (icons.Length + perRow - 1) / perRow * cell + Gap);
        var sprites = new List<AtlasSprite>();
        for (var i = 0; i < icons.Length; i++)
        {
            int x = Gap + i % perRow * cell, y = Gap + i / perRow * cell;
            var icon = icons[i].Icon.ToPicture();
            for (var row = 0; row < side; row++)
                icon.Rgba.AsSpan(row * side * 4, side * 4).CopyTo(all.Rgba.AsSpan(((y + row) * all.Width + x) * 4));
            var place = new Rect(x, y, side, side);
            sprites.Add(new() { Name = icons[i].Name, Outer = place, Inner = place });
        }
        var texture = Texture.FromBytes(all.ToPng())!;
        texture.Name = name;
        return new() { Name = name, Texture = texture, SpriteList = sprites };
    }
}
