using System.Buffers.Binary;
using System.IO.Compression;
using System.Runtime.InteropServices;

namespace Vantoria.Engine.Drawing.Pictures;

/// <summary>Writes pictures as PNG files.</summary>
static class PngWriter
{
    const int PixelBytes = 4;

    static readonly uint[] checks = [.. Enumerable.Range(0, 256).Select(n => Enumerable.Range(0, 8).Aggregate((uint)n,
        (c, _) => (c & 1) != 0 ? 0xEDB88320 ^ c >> 1 : c >> 1))];

    /// <summary>A picture of few colours names each of them once.</summary>
    public static byte[] Write(Picture picture)
    {
        const int most = 256;
        var colors = new Dictionary<uint, byte>(most);
        var places = new byte[(picture.Width + 1) * picture.Height];
        var pixels = MemoryMarshal.Cast<byte, uint>(picture.Rgba);
        for (var i = 0; i < pixels.Length; i++)
        {
            if (!colors.TryGetValue(pixels[i], out var place))
            {
                if (colors.Count == most)
                    return Write(picture, 6, [], Pack(picture));
                colors.Add(pixels[i], place = (byte)colors.Count);
            }
            // A row begins with the way in which its neighbours foretell it: none, for names of colours.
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
        using (var zip = new ZLibStream(packed, CompressionLevel.Optimal))
            zip.Write(rows);
        return packed.ToArray();
    }

    /// <summary>Each row as differences to its neighbours, in whichever of the five ways gives the smallest ones.</summary>
    static byte[] Pack(Picture picture)
    {
        var length = picture.Width * PixelBytes;
        var above = new byte[length];
        var row = new byte[length + 1];
        var best = new byte[length + 1];
        using var packed = new MemoryStream();
        using (var zip = new ZLibStream(packed, CompressionLevel.Optimal))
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
                        int left = i < PixelBytes ? 0 : pixels[i - PixelBytes], corner = i < PixelBytes ? 0 : above[i - PixelBytes];
                        var difference = (byte)(pixels[i] - Guess(way, left, above[i], corner));
                        row[i + 1] = difference;
                        sum += Math.Abs((int)(sbyte)difference);
                    }
                    if (sum >= least)
                        continue;
                    least = sum;
                    (row, best) = (best, row);
                }
                zip.Write(best);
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

    static uint Check(ReadOnlySpan<byte> data, uint check)
    {
        foreach (var b in data)
            check = checks[(check ^ b) & 255] ^ check >> 8;
        return check;
    }
}
