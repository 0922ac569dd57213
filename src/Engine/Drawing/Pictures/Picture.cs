namespace Vantoria.Engine.Drawing.Pictures;

/// <summary>Pixels in main memory, the first row on top.</summary>
public sealed class Picture(int width, int height)
{
    public int Width { get; } = width;

    public int Height { get; } = height;

    public byte[] Rgba { get; } = new byte[width * height * 4];

    /// <summary>False in frames that are only played, and not drawn.</summary>
    public static bool IsOnScreen => Host.IsDrawn;

    /// <summary>
    /// Copies the screen. Correct only after <see cref="Wait.FrameEnd"/> of a frame that is drawn; at other times and without a window the picture is
    /// black.
    /// </summary>
    public static Picture FromScreen()
    {
        var picture = new Picture(Screen.Width, Screen.Height);
        if (!Window.Read(picture))
            for (var i = 3; i < picture.Rgba.Length; i += 4)
                picture.Rgba[i] = 255;
        return picture;
    }

    /// <summary>Reads the texture's picture; transparent without a window.</summary>
    public static Picture FromTexture(RenderTexture texture)
    {
        var picture = new Picture(texture.Width, texture.Height);
        texture.Read(picture);
        return picture;
    }

    public byte[] ToPng() => PngWriter.Write(this);

    public byte[] ToJpeg(int quality = 75) => JpegWriter.Write(this, quality);

    /// <summary>Makes a texture with a copy of the present pixels.</summary>
    public Texture ToTexture()
    {
        var pixels = (byte[])Rgba.Clone();
        return new Texture(Width, Height, () => pixels);
    }

    /// <summary>
    /// Scales a picture into this one: each pixel is the mean of the area that it covers. Width and height are those of the used part.
    /// </summary>
    internal unsafe void Take(byte* from, int stride, int left, int width, int height, bool fromBottom)
    {
        for (var y = 0; y < Height; y++)
        {
            int row = fromBottom ? Height - 1 - y : y, y0 = row * height / Height, y1 = Math.Max(y0 + 1, (row + 1) * height / Height);
            for (var x = 0; x < Width; x++)
            {
                int x0 = x * width / Width, x1 = Math.Max(x0 + 1, (x + 1) * width / Width);
                int r = 0, g = 0, b = 0, a = 0, n = (y1 - y0) * (x1 - x0);
                for (var j = y0; j < y1; j++)
                {
                    var p = from + (j * stride + left + x0) * 4;
                    for (var i = x0; i < x1; i++, p += 4)
                        (r, g, b, a) = (r + p[0], g + p[1], b + p[2], a + p[3]);
                }
                var at = (y * Width + x) * 4;
                (Rgba[at], Rgba[at + 1], Rgba[at + 2], Rgba[at + 3]) = ((byte)(r / n), (byte)(g / n), (byte)(b / n), (byte)(a / n));
            }
        }
    }
}
