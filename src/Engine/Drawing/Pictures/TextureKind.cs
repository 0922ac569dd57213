/*
 * Loads textures from stored assets and stores them again, with wrap, smoothing and mipmap bias as
 * text options beside the picture. Write leaves out options at their defaults, and Read falls back
 * to the same defaults, so the two must change together.
 */
using System.Globalization;

namespace Vantoria.Engine.Drawing.Pictures;

sealed class TextureKind() : AssetKind<Texture>("texture", ".png")
{
    protected override Texture Read(AssetSource from)
    {
        var texture = Texture.FromBytes(from.Data) ?? throw new InvalidDataException("Neither a PNG nor a JPEG picture, or too large");
        texture.Wrap = Enum.TryParse<WrapMode2D>(from.Option("wrap"), out var wrap) ? wrap : WrapMode2D.Clamp;
        texture.Smooth = from.Option("smooth", "true") != "false";
        texture.MipmapBias = float.TryParse(from.Option("bias"), CultureInfo.InvariantCulture, out var bias) ? bias : 0;
        // Downloaded textures are soon drawn. Most of the shipped ones belong to screens that may never open.
        if (!from.IsShipped)
        {
            // Without an Awaited list the texture counts as wanted soon; with one, only if it is
            // named there. The upload is queued only in that last case.
            texture.Expect(DecodingQueue.Awaited?.Contains(from.Name) != false);
            if (DecodingQueue.Awaited?.Contains(from.Name) == true)
                DecodingQueue.AddUpload(texture);
        }
        return texture;
    }

    protected override void Write(Texture asset, AssetTarget to)
    {
        // A texture made from a file gives back those very bytes, so a JPEG stays one; only
        // painted pixels are packed as PNG.
        to.Data = asset.File ?? Packed(asset);
        if (asset.Wrap != WrapMode2D.Clamp)
            to.SetOption("wrap", asset.Wrap.ToString());
        if (!asset.Smooth)
            to.SetOption("smooth", "false");
        if (asset.MipmapBias != 0)
            to.SetOption("bias", asset.MipmapBias.ToString(CultureInfo.InvariantCulture));
    }

    protected override Texture Neutral() => new(1, 1, () => [128, 128, 128, 255]);

    static byte[] Packed(Texture asset)
    {
        var picture = new Picture(asset.Width, asset.Height);
        (asset.Pixels() ?? throw new InvalidOperationException($"The texture {asset.Name} has no picture to store")).CopyTo(picture.Rgba, 0);
        return picture.ToPng();
    }
}
