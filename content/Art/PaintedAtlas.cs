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
}
