using System.Text.Json;
using Vantoria.Content.Art.Pictures;

namespace Vantoria.Content.Art;

/// <summary>Assets that every screen needs: both fonts with their faces, and the atlas of the widgets.</summary>
internal static class UiAssets
{
    public static void AddTo(BundleWriter bundle, string contentFolder)
    {
        AddFonts(bundle, contentFolder);
        AddWidgets(bundle);
    }

    public static void AddFonts(BundleWriter bundle, string contentFolder)
    {
        var fonts = Path.Combine(contentFolder, "Fonts");
        foreach (var face in Directory.GetFiles(fonts, "*.ttf").Order(StringComparer.Ordinal))
            bundle.Add(Path.GetFileNameWithoutExtension(face), "face", File.ReadAllBytes(face));
        foreach (var font in (ReadOnlySpan<string>)["body", "title"])
            bundle.Add(font, "font", File.ReadAllBytes(Path.Combine(fonts, font + ".font.json")));
    }

    public static void AddWidgets(BundleWriter bundle)
    {
        var sheet = UiSprites.Paint();
        AddAtlas(bundle, "ui", sheet.Picture, UiSprites.PixelSize, sheet.Sprites);
    }

    /// <inheritdoc cref="IconAtlas.Make(string, float, ValueTuple{string, Canvas, float}[], bool)"/>
    public static void AddAtlas(BundleWriter bundle, string name, float pixel, (string Name, Canvas Picture, float Border)[] pieces)
    {
        var (picture, sprites) = IconAtlas.Lay(pixel, pieces);
        AddAtlas(bundle, name, picture, pixel, sprites);
    }

    /// <summary>As ready files: the screens refer to the atlas by its name only.</summary>
    public static void AddAtlas(BundleWriter bundle, string name, Picture picture, float pixel, IEnumerable<AtlasSprite> all)
    {
        var sprites = all.ToDictionary(sprite => sprite.Name, Places);
        bundle.Add(name, "texture", picture.ToPng());
        bundle.Add(name, "atlas", JsonSerializer.SerializeToUtf8Bytes(new { picture = name, pixel, sprites }));
    }

    /// <summary>Place and size, then the left, top, right and bottom border.</summary>
    static float[] Places(AtlasSprite sprite)
    {
        var (outer, inner) = (sprite.Outer, sprite.Inner);
        return [outer.X, outer.Y, outer.Width, outer.Height, inner.X - outer.X, inner.Y - outer.Y, outer.XMax - inner.XMax,
            outer.YMax - inner.YMax];
    }
}
