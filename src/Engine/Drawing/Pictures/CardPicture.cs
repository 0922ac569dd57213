using System.Runtime.InteropServices;

namespace Vantoria.Engine.Drawing.Pictures;

/// <summary>
/// A picture as the graphics card takes it: rows from the bottom up, because coordinates count from the lower left, then each smaller copy
/// down to one pixel. Made on any thread: where there is no card, its driver would make the copies while the game waits.
/// </summary>
static class CardPicture
{
    const uint EvenBytes = 0x00FF00FF, Half = 0x00020002;

    public static int Copies(int width, int height) => 1 + BitOperations.Log2((uint)Math.Max(width, height));

    /// <summary>
    /// Makes a picture for the graphics card from pixels with the first row on top; null when they are missing or do not fit the size.
    /// </summary>
    public static byte[]? Make(ReadOnlySpan<byte> pixels, int width, int height)
    {
        if (pixels.Length != width * height * 4)
            return null;
        var all = Reserve(width, height);
        for (var y = 0; y < height; y++)
            pixels.Slice(y * width * 4, width * 4).CopyTo(all.AsSpan((height - 1 - y) * width * 4));
        AddCopies(all, width, height);
        return all;
    }

    /// <summary>Makes a picture for the graphics card from a PNG or JPEG file of a known size; null when the file is damaged.</summary>
    public static byte[]? Read(byte[] file, int width, int height)
    {
        var all = Reserve(width, height);
        if (!PictureFile.TryRead(file, width, height, MemoryMarshal.Cast<byte, uint>(all.AsSpan(0, width * height * 4)), isFromBottom: true))
            return null;
        AddCopies(all, width, height);
        return all;
    }

    static byte[] Reserve(int width, int height)
    {
        var size = 0;
        for (var i = 0; i < Copies(width, height); i++)
            size += Math.Max(1, width >> i) * Math.Max(1, height >> i) * 4;
        return GC.AllocateUninitializedArray<byte>(size);
    }

    static void AddCopies(byte[] all, int width, int height)
    {
        var rest = MemoryMarshal.Cast<byte, uint>(all.AsSpan());
        while (width > 1 || height > 1)
        {
            var smaller = rest[(width * height)..];
            Halve(rest, width, height, smaller);
            rest = smaller;
            (width, height) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
        }
    }

    static void Halve(ReadOnlySpan<uint> from, int width, int height, Span<uint> to)
    {
        int half = Math.Max(1, width / 2), right = width > 1 ? 1 : 0;
        for (var y = 0; y < Math.Max(1, height / 2); y++)
        {
            var low = from.Slice(2 * y * width, width);
            var high = from.Slice(Math.Min(2 * y + 1, height - 1) * width, width);
            var row = to.Slice(y * half, half);
            for (var x = 0; x < row.Length; x++)
                row[x] = Mean(low[2 * x], low[2 * x + right], high[2 * x], high[2 * x + right]);
        }
    }

    /// <summary>Two of the four colours at a time: their sums have room in 16 bits.</summary>
    static uint Mean(uint a, uint b, uint c, uint d)
    {
        var even = (a & EvenBytes) + (b & EvenBytes) + (c & EvenBytes) + (d & EvenBytes) + Half;
        var odd = (a >> 8 & EvenBytes) + (b >> 8 & EvenBytes) + (c >> 8 & EvenBytes) + (d >> 8 & EvenBytes) + Half;
        return even >> 2 & EvenBytes | (odd >> 2 & EvenBytes) << 8;
    }
}
