using System.Buffers.Binary;
using System.Runtime.InteropServices;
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
    public static byte[]? Decode(byte[] file)
    {
        if (!TrySize(file, out var width, out var height))
            return null;
        var pixels = GC.AllocateUninitializedArray<byte>(width * height * 4);
        return TryRead(file, width, height, MemoryMarshal.Cast<byte, uint>(pixels.AsSpan()), isFromBottom: false) ? pixels : null;
    }

    /// <summary>Decodes a file of a known size; false when it is damaged.</summary>
    /// <param name="isFromBottom">The last row comes first.</param>
    public static bool TryRead(byte[] file, int width, int height, Span<uint> pixels, bool isFromBottom)
    {
        var isPng = file.AsSpan().StartsWith(PngStart);
        if (isPng && PngReader.TryRead(file, width, height, pixels, isFromBottom))
            return true;
        Image image;
        fixed (byte* data = file, kind = isPng ? ".png\0"u8 : ".jpg\0"u8)
            image = Raylib.LoadImageFromMemory((sbyte*)kind, data, file.Length);
        if (image.Data == null)
            return false;
        try
        {
            Raylib.ImageFormat(&image, PixelFormat.UncompressedR8G8B8A8);
            if (image.Width != width || image.Height != height)
                return false;
            var rows = new ReadOnlySpan<uint>(image.Data, width * height);
            for (var y = 0; y < height; y++)
                rows.Slice(y * width, width).CopyTo(pixels[((isFromBottom ? height - 1 - y : y) * width)..]);
            return true;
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
