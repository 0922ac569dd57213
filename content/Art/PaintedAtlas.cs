using System.Text.Json;

namespace Vantoria.Content.Art;

/// <summary>One large painting as an atlas of a single sprite, for the sky of a screen or a title.</summary>
internal static class PaintedAtlas
{
    /// <summary>Without anything transparent in it the picture can be packed much smaller.</summary>
    public static void Add(BundleWriter bundle, string name, Canvas canvas, bool isOpaque)
    {
        var picture = canvas.ToPicture();
        bundle.Add(name, "texture", isOpaque ? picture.ToJpeg(88) : picture.ToPng());
        bundle.Add(name, "atlas", JsonSerializer.SerializeToUtf8Bytes(new
        {
            picture = name,
            pixel = 1 / canvas.Density,
            sprites = new Dictionary<string, int[]> { [name] = [0, 0, canvas.Width, canvas.Height, 0, 0, 0, 0] },
        }));
    }

    /// <summary>Shows the whole painting at the size it was painted for.</summary>
    public static Sprite Painting(this SceneObject o, string name, Canvas canvas, float x, float y, int depth) => o.Child(name).At(x, y)
        .Scaled(canvas.Width / canvas.Density, canvas.Height / canvas.Density)
        .With<Sprite>(s => (s.Atlas, s.SpriteName, s.Depth) = (new() { Name = name }, name, depth));
}
