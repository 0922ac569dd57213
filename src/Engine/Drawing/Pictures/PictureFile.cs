using System.Buffers.Binary;
using Raylib_cs;

namespace Vantoria.Engine.Drawing.Pictures;

/// <summary>Reads PNG and JPEG files.</summary>
static unsafe class PictureFile
{
    /// <summary>Largest texture that every graphics card supports; files with larger ones are refused.</summary>
    const int LongestSide = 8192;

    const int MostPixels = 32 << 20;

    static ReadOnlySpan<byte> PngStart => [0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10];

    static ReadOnlySpan<byte> JpegStart => [0xFF, 0xD8, 0xFF];

    /// <summary>Reads the head only; false when it is neither kind or too large.</summary>
    public static bool TrySize(ReadOnlySpan<byte> file, out int width, out int height)
    {
        (width, height) = (0, 0);
        if (file.StartsWith(PngStart) && file.Length >= 24)
        {
            width = BinaryPrimitives.ReadInt32BigEndian(file[16..]);
            height = BinaryPrimitives.ReadInt32BigEndian(file[20..]);
        }
        else if (file.StartsWith(JpegStart))
            FindJpegSize(file, ref width, ref height);
        return width is > 0 and <= LongestSide && height is > 0 and <= LongestSide && width * height <= MostPixels;
    }

    /// <summary>Red, green, blue and alpha, the first row on top; null when the file is damaged. On any thread.</summary>
    public static byte[]? Decode(byte[] file) => Decode(file, pixels => pixels.ToArray());

    /// <summary>Decodes a file and passes its pixels to a converter, without copying them.</summary>
    public static byte[]? Decode(byte[] file, Func<ReadOnlySpan<byte>, byte[]?> use)
    {
        if (!TrySize(file, out var width, out var height))
            return null;
        Image image;
        fixed (byte* data = file, kind = file.AsSpan().StartsWith(PngStart) ? ".png\0"u8 : ".jpg\0"u8)
            image = Raylib.LoadImageFromMemory((sbyte*)kind, data, file.Length);
        if (image.Data == null)
            return null;
        try
        {
            Raylib.ImageFormat(&image, PixelFormat.UncompressedR8G8B8A8);
            return image.Width == width && image.Height == height
                ? use(new(image.Data, width * height * 4))
                : null;
        }
        finally
        {
            Raylib.UnloadImage(image);
        }
    }

    // The size stands in the frame's head; the segments before it are skipped by their lengths.
    static void FindJpegSize(ReadOnlySpan<byte> file, ref int width, ref int height)
    {
        for (var at = 2; at + 9 < file.Length && file[at] == 0xFF;)
        {
            int marker = file[at + 1];
            if (marker is >= 0xC0 and <= 0xCF and not (0xC4 or 0xC8 or 0xCC))
            {
                height = BinaryPrimitives.ReadUInt16BigEndian(file[(at + 5)..]);
                width = BinaryPrimitives.ReadUInt16BigEndian(file[(at + 7)..]);
                return;
            }
            at += marker == 0xFF ? 1 : 2 + BinaryPrimitives.ReadUInt16BigEndian(file[(at + 2)..]);
        }
    }
}
