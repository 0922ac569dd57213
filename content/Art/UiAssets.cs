using System.Text.Json;

namespace Vantoria.Content.Art;

/// <summary>What every screen needs: both fonts with their faces, and the atlas of the widgets.</summary>
internal static class UiAssets
{
    public static void AddTo(BundleWriter bundle, string contentFolder)
    {
        var fonts = Path.Combine(contentFolder, "Fonts");
        foreach (var face in Directory.GetFiles(fonts, "*.ttf").Order(StringComparer.Ordinal))
            bundle.Add(Path.GetFileNameWithoutExtension(face), "face", File.ReadAllBytes(face));
        foreach (var font in (ReadOnlySpan<string>)["body", "title"])
            bundle.Add(font, "font", File.ReadAllBytes(Path.Combine(fonts, font + ".font.json")));

        // As ready files: the screens refer to the atlas by its name only.
        var sheet = UiSprites.Paint();
        var sprites = sheet.Sprites.ToDictionary(sprite => sprite.Name, Places);
        bundle.Add("ui", "texture", sheet.Picture.ToPng());
        bundle.Add("ui", "atlas", JsonSerializer.SerializeToUtf8Bytes(new { picture = "ui", pixel = UiSprites.PixelSize, sprites }));
    }

    /// <summary>Place and size, then the left, top, right and bottom border.</summary>
    static float[] Places(AtlasSprite sprite)
    {
        var (outer, inner) = (sprite.Outer, sprite.Inner);
        return [outer.X, outer.Y, outer.Width, outer.Height, inner.X - outer.X, inner.Y - outer.Y, outer.XMax - inner.XMax,
            outer.YMax - inner.YMax];
    }
}
