/*
 * Turns a picture into a PNG file in memory, always with four channels of eight bits. Write lays
 * down signature, header, pixel data and end chunk; Pack supplies the data, trying five filters
 * per row with Guess as predictor and compressing the row with the smallest sum of differences.
 */
using System.Buffers.Binary;
using System.IO.Compression;

namespace Vantoria.Engine.Drawing;

/// <summary>Writes pictures as PNG files.</summary>
static class PngWriter
{
    const int PixelBytes = 4;

    static readonly uint[] checks = [.. Enumerable.Range(0, 256).Select(n => Enumerable.Range(0, 8).Aggregate((uint)n,
        (c, _) => (c & 1) != 0 ? 0xEDB88320 ^ c >> 1 : c >> 1))];

    public static byte[] Write(Picture picture)
    {
        var head = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(head, picture.Width);
        BinaryPrimitives.WriteInt32BigEndian(head.AsSpan(4), picture.Height);
        (head[8], head[9]) = (8, 6);  // bits a channel; red, green, blue and alpha

        using var file = new MemoryStream();
        file.Write([0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10]);
        AddChunk(file, "IHDR"u8, head);
        AddChunk(file, "IDAT"u8, Pack(picture));
        AddChunk(file, "IEND"u8, []);
        return file.ToArray();
    }

    /// <summary>Each row as differences to its neighbours, in whichever of the five ways gives the smallest ones.</summary>
    static byte[] Pack(Picture picture)
    {
        var length = picture.Width * PixelBytes;
        var above = new byte[length];
        // The extra byte in front holds the filter type, which a reader needs to undo the row.
        var row = new byte[length + 1];
        var best = new byte[length + 1];
        using var packed = new MemoryStream();
        using (var zip = new ZLibStream(packed, CompressionLevel.SmallestSize))
        {
            for (var y = 0; y < picture.Height; y++)
            {
                var pixels = picture.Rgba.AsSpan(y * length, length);
                var least = long.MaxValue;
                for (byte way = 0; way < 5; way++)
                {
                    row[0] = way;
                    long sum = 0;
                    for (var i = 0; i < length; i++)
                    {
                        // Left of the first pixel everything counts as 0, as does the row above
                        // the first one.
                        int left = i < PixelBytes ? 0 : pixels[i - PixelBytes], corner = i < PixelBytes ? 0 : above[i - PixelBytes];
                        // Differences wrap around at 256: 5 - 250 = -245 becomes 11, and a reader
                        // gets 250 + 11 = 261, which is 5 again. As a signed byte, 255 counts as a
                        // size of 1.
                        var difference = (byte)(pixels[i] - Guess(way, left, above[i], corner));
                        row[i + 1] = difference;
                        sum += Math.Abs((int)(sbyte)difference);
                    }
                    if (sum >= least)
                        continue;
                    // The swap keeps the winner in best, while the next try refills row
                    // completely.
                    least = sum;
                    (row, best) = (best, row);
                }
                zip.Write(best);
                // The next row is predicted from the plain pixels, not from their differences.
                pixels.CopyTo(above);
            }
        }
        return packed.ToArray();
    }

    static int Guess(int way, int left, int up, int corner)
    {
        switch (way)
        {
            case 0:
                return 0;
            case 1:
                return left;
            case 2:
                return up;
            case 3:
                return (left + up) / 2;
            default:
                // These are the distances of the three neighbours from left + up - corner. The
                // order of the comparisons settles ties as PNG prescribes: left, up, corner.
                int toLeft = Math.Abs(up - corner), toUp = Math.Abs(left - corner), toCorner = Math.Abs(left + up - 2 * corner);
                return toLeft <= toUp && toLeft <= toCorner ? left : toUp <= toCorner ? up : corner;
        }
    }

    static void AddChunk(Stream file, ReadOnlySpan<byte> kind, ReadOnlySpan<byte> data)
    {
        Span<byte> number = stackalloc byte[4];
        BinaryPrimitives.WriteInt32BigEndian(number, data.Length);
        file.Write(number);
        file.Write(kind);
        file.Write(data);
        BinaryPrimitives.WriteUInt32BigEndian(number, ~Check(data, Check(kind, uint.MaxValue)));
        file.Write(number);
    }

    /// <summary>
    /// Takes the running value, so that kind and data can be checked one after the other as if
    /// joined.
    /// </summary>
    static uint Check(ReadOnlySpan<byte> data, uint check)
    {
        foreach (var b in data)
            check = checks[(check ^ b) & 255] ^ check >> 8;
        return check;
    }
}
