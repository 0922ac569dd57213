using System.Buffers.Binary;
using System.IO.Compression;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Vantoria.Engine.Drawing.Pictures;

/// <summary>
/// Reads the files of <see cref="PngWriter"/> straight into the place where the pixels are needed: a screen that opens has dozens of them, and the
/// copies between the steps of a general reader cost more than the reading.
/// </summary>
static class PngReader
{
    const int PixelBytes = 4, HeadEnd = 33, ChunkFrame = 12;

    /// <summary>Rows are unpacked in portions of about so many bytes.</summary>
    const int Portion = 64 * 1024;

    const uint HighBits = 0x80808080, AllButLowBits = 0xFEFEFEFE;

    enum Kind : byte
    {
        Palette = 3,
        Rgba = 6,
    }

    enum Filter : byte
    {
        None,
        Left,
        Up,
        Mean,
        Nearest,
    }

    /// <summary>False when the file is of another kind, or damaged; then the pixels are undefined.</summary>
    public static bool TryRead(byte[] file, int width, int height, Span<uint> pixels, bool isFromBottom)
    {
        // 8 bits for each channel or colour number, and rows in their order.
        if (file.Length < HeadEnd || file[24] != 8 || (Kind)file[25] is not (Kind.Rgba or Kind.Palette) || file[28] != 0)
            return false;
        var isPalette = (Kind)file[25] == Kind.Palette;
        ReadOnlySpan<byte> colors = [], alphas = [];
        for (var at = HeadEnd; at + ChunkFrame <= file.Length;)
        {
            var length = BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(at));
            if (length < 0 || length > file.Length - at - ChunkFrame)
                return false;
            var kind = file.AsSpan(at + 4, 4);
            var data = at + 8;
            at += length + ChunkFrame;
            if (kind.SequenceEqual("PLTE"u8))
                colors = file.AsSpan(data, length);
            else if (kind.SequenceEqual("tRNS"u8))
                alphas = file.AsSpan(data, length);
            else if (kind.SequenceEqual("IDAT"u8))
            {
                // Other programs divide the pixels among several chunks.
                if (at + ChunkFrame > file.Length || !file.AsSpan(at + 4).StartsWith("IEND"u8))
                    return false;
                try
                {
                    using var rows = new ZLibStream(new MemoryStream(file, data, length), CompressionMode.Decompress);
                    return Unpack(rows, width, height, isPalette ? Palette(colors, alphas) : null, pixels, isFromBottom);
                }
                catch (Exception e) when (e is InvalidDataException or EndOfStreamException)
                {
                    return false;
                }
            }
        }
        return false;
    }

    static uint[] Palette(ReadOnlySpan<byte> colors, ReadOnlySpan<byte> alphas)
    {
        var palette = new uint[256];
        for (var i = 0; i < colors.Length / 3 && i < palette.Length; i++)
            palette[i] = (uint)(colors[3 * i] | colors[3 * i + 1] << 8 | colors[3 * i + 2] << 16 | (i < alphas.Length ? alphas[i] : 255) << 24);
        return palette;
    }

    static bool Unpack(ZLibStream from, int width, int height, uint[]? palette, Span<uint> pixels, bool isFromBottom)
    {
        // Before each row stands its filter.
        var length = 1 + width * (palette == null ? PixelBytes : 1);
        var portion = new byte[Math.Clamp(Portion / length, 1, height) * length];
        ReadOnlySpan<uint> above = new uint[width];
        for (var y = 0; y < height;)
        {
            var some = portion.AsSpan(0, Math.Min(portion.Length, (height - y) * length));
            from.ReadExactly(some);
            for (; some.Length > 0; some = some[length..], y++)
            {
                var row = pixels.Slice((isFromBottom ? height - 1 - y : y) * width, width);
                var filter = (Filter)some[0];
                var packed = some[1..length];
                if (palette == null)
                    Restore(filter, MemoryMarshal.Cast<byte, uint>(packed), above, row);
                else if (filter != Filter.None)
                    return false;
                else
                    for (var x = 0; x < row.Length; x++)
                        row[x] = palette[packed[x]];
                above = row;
            }
        }
        return true;
    }

    /// <summary>Adds to the stored differences what the filter expects from the neighbours.</summary>
    static void Restore(Filter filter, ReadOnlySpan<uint> differences, ReadOnlySpan<uint> above, Span<uint> row)
    {
        var left = 0u;
        switch (filter)
        {
            case Filter.None:
                differences.CopyTo(row);
                break;
            case Filter.Left:
                for (var x = 0; x < row.Length; x++)
                    row[x] = left = Add(left, differences[x]);
                break;
            case Filter.Up:
                for (var x = 0; x < row.Length; x++)
                    row[x] = Add(above[x], differences[x]);
                break;
            case Filter.Mean:
                for (var x = 0; x < row.Length; x++)
                    row[x] = left = Add((left & above[x]) + (((left ^ above[x]) & AllButLowBits) >> 1), differences[x]);
                break;
            case Filter.Nearest:
                RestoreNearest(differences, above, row);
                break;
            default:
                throw new InvalidDataException($"There is no filter {filter}");
        }
    }

    /// <summary>Expects the one of three neighbours that is nearest to their plane, for each channel.</summary>
    static void RestoreNearest(ReadOnlySpan<uint> differences, ReadOnlySpan<uint> above, Span<uint> row)
    {
        Vector128<short> left = default, corner = default;
        for (var x = 0; x < row.Length; x++)
        {
            var up = Widen(above[x]);
            Vector128<short> slope = up - corner, side = left - corner;
            Vector128<short> toLeft = Vector128.Abs(slope), toUp = Vector128.Abs(side), toCorner = Vector128.Abs(slope + side);
            var nearest = Vector128.ConditionalSelect(Vector128.LessThanOrEqual(toLeft, Vector128.Min(toUp, toCorner)), left,
                Vector128.ConditionalSelect(Vector128.LessThanOrEqual(toUp, toCorner), up, corner));
            left = nearest + Widen(differences[x]) & Vector128.Create((short)255);
            corner = up;
            row[x] = Vector128.Narrow(left.AsUInt16(), left.AsUInt16()).AsUInt32().ToScalar();
        }
    }

    static Vector128<short> Widen(uint pixel) => Vector128.WidenLower(Vector128.CreateScalar(pixel).AsByte()).AsInt16();

    /// <summary>Adds four bytes to four others, each without a carry into its neighbour.</summary>
    static uint Add(uint a, uint b) => (a & ~HighBits) + (b & ~HighBits) ^ (a ^ b) & HighBits;
}
