/*
 * Turns a picture's RGBA bytes into a PNG file held in memory. The public Write numbers the
 * colours as it meets them; up to 256 of them give a palette and one byte per pixel, more give
 * four bytes per pixel in filtered rows. Both ways end in the private Write, which puts the chunks
 * in order and has AddChunk close each with its checksum. For filtering, Pack tries the five
 * filters on each row, Subtract measures one of them in vectors, and Guess predicts the bytes from
 * their neighbours.
 */
using System.Buffers.Binary;
using System.IO.Compression;
using System.Runtime.InteropServices;

namespace Vantoria.Engine.Drawing.Pictures;

/// <summary>Writes pictures as PNG files.</summary>
static class PngWriter
{
    const int PixelBytes = 4;

    /// <summary>
    /// Entry n is n after eight steps of the reflected CRC-32, so that Crc can take a whole byte at
    /// a time. The shift binds tighter than the exclusive or.
    /// </summary>
    static readonly uint[] crcTable = [.. Enumerable.Range(0, 256).Select(n => Enumerable.Range(0, 8).Aggregate((uint)n,
        (c, _) => (c & 1) != 0 ? 0xEDB88320 ^ c >> 1 : c >> 1))];

    /// <summary>A picture of few colours names each of them once.</summary>
    public static byte[] Write(Picture picture)
    {
        const int most = 256;
        var colors = new Dictionary<uint, byte>(most);
        // One byte more per row, for the filter type. At width 3, pixel 3 opens the second row and
        // goes to 3 + 3 / 3 + 1 = 5, just behind that row's filter byte at 4.
        var places = new byte[(picture.Width + 1) * picture.Height];
        var pixels = MemoryMarshal.Cast<byte, uint>(picture.Rgba);
        for (var i = 0; i < pixels.Length; i++)
        {
            if (!colors.TryGetValue(pixels[i], out var place))
            {
                // A 257th colour no longer fits a byte index, so the numbering is dropped and the
                // picture written with all its channels.
                if (colors.Count == most)
                    return Write(picture, 6, [], Pack(picture));
                // Count is read before the colour goes in, so the first gets 0. These numbers must
                // match the order of colors.Keys, from which the palette is written.
                colors.Add(pixels[i], place = (byte)colors.Count);
            }
            // Each row begins with its filter type: none (0), the best for palette indices.
            places[i + i / picture.Width + 1] = place;
        }
        return Write(picture, 3, [.. colors.Keys], Pack(places));
    }

    /// <param name="kind">6 for red, green, blue and alpha in each pixel, 3 for numbers of colours.</param>
    static byte[] Write(Picture picture, byte kind, uint[] colors, byte[] pixels)
    {
        var head = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(head, picture.Width);
        BinaryPrimitives.WriteInt32BigEndian(head.AsSpan(4), picture.Height);
        (head[8], head[9]) = (8, kind);  // bits a channel

        using var file = new MemoryStream();
        file.Write([0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10]);
        AddChunk(file, "IHDR"u8, head);
        if (colors.Length > 0)
        {
            // The lowest byte of a colour is red and the highest alpha. PLTE has no room for
            // alpha, so tRNS carries it in the same order; both must precede IDAT.
            AddChunk(file, "PLTE"u8, [.. colors.SelectMany(color => (byte[])[(byte)color, (byte)(color >> 8), (byte)(color >> 16)])]);
            AddChunk(file, "tRNS"u8, Array.ConvertAll(colors, color => (byte)(color >> 24)));
        }
        AddChunk(file, "IDAT"u8, pixels);
        AddChunk(file, "IEND"u8, []);
        return file.ToArray();
    }

    static byte[] Pack(byte[] rows)
    {
        using var packed = new MemoryStream();
        // Closing the zip stream writes its last block and checksum, so this must happen before
        // ToArray.
        using (var zip = new ZLibStream(packed, CompressionLevel.Optimal))
            zip.Write(rows);
        return packed.ToArray();
    }

    /// <summary>Filters each row by whichever of the five PNG filters gives the smallest differences.</summary>
    static byte[] Pack(Picture picture)
    {
        var length = picture.Width * PixelBytes;
        // Before a row's first pixel stands a clear one; behind the last one there is room for a whole vector.
        var room = PixelBytes + length + Vector<short>.Count;
        // Shorts hold differences and sums of bytes without overflow. Pixels start at PixelBytes,
        // so index i is the left neighbour of i + PixelBytes; above stays zero for the first row.
        short[] row = new short[room], above = new short[room], differences = new short[room], best = new short[room];
        var packedRow = new byte[length + 1];
        using var packed = new MemoryStream();
        using (var zip = new ZLibStream(packed, CompressionLevel.Optimal))
        {
            for (var y = 0; y < picture.Height; y++)
            {
                var pixels = picture.Rgba.AsSpan(y * length, length);
                for (var i = 0; i < length; i++)
                    row[PixelBytes + i] = pixels[i];
                var least = long.MaxValue;
                for (byte way = 0; way < 5; way++)
                {
                    // On a tie the earlier filter stays. A better one swaps its array into best,
                    // and the next try overwrites the loser.
                    var sum = Subtract(way, row, above, length, differences);
                    if (sum >= least)
                        continue;
                    (least, packedRow[0]) = (sum, way);
                    (differences, best) = (best, differences);
                }
                for (var i = 0; i < length; i++)
                    packedRow[i + 1] = (byte)best[i];
                zip.Write(packedRow);
                (row, above) = (above, row);
            }
        }
        return packed.ToArray();
    }

    /// <summary>Returns the sum of the differences' sizes.</summary>
    static long Subtract(byte way, short[] row, short[] above, int length, short[] differences)
    {
        var sum = Vector<int>.Zero;
        // The last vector may reach past the row, and inRow clears those lanes: with 16 lanes and
        // 20 bytes, the second step counts only lanes 0 to 3.
        for (var i = 0; i < length; i += Vector<short>.Count)
        {
            var guess = Guess(way, new(row, i), new(above, i + PixelBytes), new(above, i));
            var inRow = Vector.LessThan(Vector<short>.Indices, new((short)Math.Min(length - i, Vector<short>.Count)));
            // Interpreted as a signed byte.
            var difference = (new Vector<short>(row, i + PixelBytes) - guess) << 8 >> 8 & inRow;
            difference.CopyTo(differences, i);
            Vector.Widen(Vector.Abs(difference), out var low, out var high);
            sum += low + high;
        }
        return Vector.Sum(sum);
    }

    static Vector<short> Guess(byte way, Vector<short> left, Vector<short> up, Vector<short> corner)
    {
        switch (way)
        {
            case 0:
                return Vector<short>.Zero;
            case 1:
                return left;
            case 2:
                return up;
            case 3:
                return left + up >> 1;
            default:
                // The Paeth filter: of the three neighbours, the nearest to left + up - corner,
                // with ties going to left, then up. For left 10, up 20 and corner 12 the distances
                // are 8, 2 and 6, so up is taken.
                Vector<short> toLeft = Vector.Abs(up - corner), toUp = Vector.Abs(left - corner), toCorner = Vector.Abs(left + up - corner - corner);
                return Vector.ConditionalSelect(Vector.LessThanOrEqual(toLeft, Vector.Min(toUp, toCorner)), left,
                    Vector.ConditionalSelect(Vector.LessThanOrEqual(toUp, toCorner), up, corner));
        }
    }

    static void AddChunk(Stream file, ReadOnlySpan<byte> kind, ReadOnlySpan<byte> data)
    {
        Span<byte> number = stackalloc byte[4];
        BinaryPrimitives.WriteInt32BigEndian(number, data.Length);
        file.Write(number);
        file.Write(kind);
        file.Write(data);
        // The checksum covers kind and data but not the length. It starts with all bits set and is
        // inverted at the end, as PNG demands.
        BinaryPrimitives.WriteUInt32BigEndian(number, ~Crc(data, Crc(kind, uint.MaxValue)));
        file.Write(number);
    }

    static uint Crc(ReadOnlySpan<byte> data, uint crc)
    {
        foreach (var b in data)
            crc = crcTable[(crc ^ b) & 255] ^ crc >> 8;
        return crc;
    }
}
