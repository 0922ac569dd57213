using System.Buffers.Binary;
using System.Text;
using Vantoria.Content.Packing;

namespace Vantoria.Content.Art;

/// <summary>A warden's bell over the isles: the sign of the program on desktops, in bars and on its window.</summary>
internal static class ProgramIcon
{
    const int Full = 1024, OfWindow = 256;

    /// <summary>Sizes that Windows shows, from the title of a window to large icons in a folder.</summary>
    static readonly int[] windowsSizes = [16, 24, 32, 48, 64, 128, 256];

    static readonly (string Kind, int Size)[] macSizes = [("ic11", 32), ("ic12", 64), ("ic07", 128), ("ic08", 256), ("ic09", 512), ("ic10", Full)];

    public static PackStep Step => new("icon", inputs =>
    {
        inputs.AddPainting();
        inputs.AddFile("Art/ProgramIcon.cs");
    }, outputs =>
    {
        var painting = Paint().ToPicture();
        outputs.Write("program/icon.png", Shrink(painting, OfWindow).ToPng());
        // Only for programs that are given away; the build of the program looks for them there.
        outputs.Write("icons/Vantoria.ico", ForWindows(painting));
        outputs.Write("icons/Vantoria.icns", ForMac(painting));
    });

    static Canvas Paint()
    {
        const float half = 50, bell = 27;
        var canvas = new Canvas(-half, -half, half, half, Full / (2 * half)) { Grain = .3f };
        var patch = Shape.Box(0, 0, 92, 92, 22);
        canvas.Felt(patch, 0x3E9CCB, 0xBDEDE4, rim: 3, ink: 2);
        canvas.Glow(0, 2, 44, 44, 0xFFF6C8, .75f, 1.4f);
        canvas.Felt(patch & Shape.Hill(x => -22 + 5 * MathF.Sin(x / 17 + 2), -half, half, -half, 0), 0xB4E072, 0x5FAE4A, rim: 2);
        canvas.Fill(patch.Grown(-4.5f).Outline(.7f),
            (p, _) => Canvas.Rgb(0xFFFDF0, Maths.Repeat((MathF.Abs(p.X) > MathF.Abs(p.Y) ? p.Y : p.X) / 8, 1) < .6f ? .8f : 0));
        canvas.Shadow(Canvas.BellShape(0, -2, bell), 2, -4, 5, .4f);
        canvas.Fill((Canvas.BellShape(0, -2, bell) | Shape.Circle(0, -2 - bell * .86f, bell * .2f)
            | Shape.Circle(0, -2 + bell * 1.02f, bell * .26f)).Grown(2.2f), Canvas.Ink);
        return canvas.Bell(0, -2, bell);
    }

    static unsafe Picture Shrink(Picture painting, int size)
    {
        var small = new Picture(size, size);
        fixed (byte* pixels = painting.Rgba)
            small.Take(pixels, Full, 0, Full, Full, fromBottom: false);
        return small;
    }

    /// <summary>A directory of pictures, then the pictures. Only the largest may be in a file format of its own.</summary>
    static byte[] ForWindows(Picture painting)
    {
        const int head = 6, entry = 16;
        var pictures = Array.ConvertAll(windowsSizes, size => size == OfWindow ? Shrink(painting, size).ToPng() : Bitmap(Shrink(painting, size)));
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write([0, 0, 1, 0, (byte)pictures.Length, 0]);
        var place = head + entry * pictures.Length;
        for (var i = 0; i < pictures.Length; i++)
        {
            // 256 doesn't fit into a byte and is written as 0.
            var side = (byte)windowsSizes[i];
            writer.Write([side, side, 0, 0, 1, 0, 32, 0]);
            writer.Write(pictures[i].Length);
            writer.Write(place);
            place += pictures[i].Length;
        }
        foreach (var picture in pictures)
            writer.Write(picture);
        return file.ToArray();
    }

    /// <summary>Rows from below in blue, green, red and cover, then a mask from older times that may stay empty.</summary>
    static byte[] Bitmap(Picture picture)
    {
        const int head = 40, depth = 32;
        using var bitmap = new MemoryStream();
        using var writer = new BinaryWriter(bitmap);
        // The height counts the mask, too.
        foreach (var value in (ReadOnlySpan<int>)[head, picture.Width, 2 * picture.Height, 1 | depth << 16, 0, 0, 0, 0, 0, 0])
            writer.Write(value);
        for (var y = picture.Height - 1; y >= 0; y--)
            foreach (var pixel in picture.Rgba.AsSpan(y * picture.Width * 4, picture.Width * 4).ToArray().Chunk(4))
                writer.Write([pixel[2], pixel[1], pixel[0], pixel[3]]);
        writer.Write(new byte[(picture.Width + 31) / 32 * 4 * picture.Height]);
        return bitmap.ToArray();
    }

    /// <summary>Pictures one after the other, each with its kind and its length including these; so has the whole.</summary>
    static byte[] ForMac(Picture painting)
    {
        return Part("icns", [.. macSizes.SelectMany(picture => Part(picture.Kind, Shrink(painting, picture.Size).ToPng()))]);

        static byte[] Part(string kind, byte[] content)
        {
            var length = new byte[4];
            BinaryPrimitives.WriteInt32BigEndian(length, content.Length + 8);
            return [.. Encoding.ASCII.GetBytes(kind), .. length, .. content];
        }
    }
}
