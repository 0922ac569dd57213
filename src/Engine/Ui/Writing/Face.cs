using System.Buffers.Binary;
using System.Collections.Concurrent;

namespace Vantoria.Engine.Ui.Writing;

/// <summary>One font file: the characters that it has and their widths.</summary>
sealed class Face : EngineObject
{
    /// <summary>Baseline of a glyph's square, from its top; the same for all faces, so that they can share a line.</summary>
    public const float Baseline = 0.88f;

    // Fonts share faces, and so the glyphs drawn from them.
    static readonly ConcurrentDictionary<(int Length, uint CheckSum), Face> known = new();

    readonly Dictionary<int, Glyph> glyphs = [];
    readonly int segments, groups, widths, widthCount, unitsPerEm;

    Face(byte[] file)
    {
        Bytes = file;
        int head = Table("head"), lines = Table("hhea"), characters = Table("cmap");
        widths = Table("hmtx");
        unitsPerEm = Math.Max(1, Number(head + 18));
        Ascent = (short)Number(lines + 4);
        Descent = (short)Number(lines + 6);
        widthCount = Math.Max(1, Number(lines + 34));
        for (var i = 0; i < Number(characters + 2); i++)
        {
            var at = characters + (int)Long(characters + 8 + 8 * i);
            if (Number(at) == 4)
                segments = at;
            else if (Number(at) == 12)
                groups = at;
        }
        if (segments == 0 && groups == 0)
            throw new InvalidDataException("The font has no table of characters that is known here");
    }

    /// <summary>The whole file.</summary>
    public byte[] Bytes { get; }

    public int Ascent { get; }

    public int Descent { get; }

    /// <summary>Height of a line as the file has it, in parts of the letters' square.</summary>
    public float LineHeight => (Ascent - Descent) / (float)unitsPerEm;

    public static Face Of(byte[] file)
    {
        // The sum over the whole file that every font carries in its "head" table.
        var face = new Face(file);
        return known.GetOrAdd((file.Length, face.Long(face.Table("head") + 8)), face);
    }

    /// <summary>Null when the face does not have the character.</summary>
    public Glyph? Find(int character)
    {
        lock (glyphs)
        {
            if (glyphs.TryGetValue(character, out var glyph))
                return glyph;
            var index = IndexOf(character);
            if (index == 0)
                return null;
            var width = Number(widths + 4 * Math.Min(index, widthCount - 1)) / (float)unitsPerEm;
            return glyphs[character] = new Glyph(this, character, width);
        }
    }

    int IndexOf(int character)
    {
        if (groups != 0)
        {
            int low = 0, high = (int)Long(groups + 12) - 1;
            while (low <= high)
            {
                int middle = (low + high) / 2, at = groups + 16 + 12 * middle;
                if (character < Long(at))
                    high = middle - 1;
                else if (character > Long(at + 4))
                    low = middle + 1;
                else
                    return (int)Long(at + 8) + character - (int)Long(at);
            }
            return 0;
        }

        var count = Number(segments + 6) / 2;
        for (var i = 0; i < count; i++)
        {
            if (character > Number(segments + 14 + 2 * i))
                continue;
            int start = segments + 16 + 2 * count + 2 * i, first = Number(start);
            if (character < first)
                return 0;
            int shift = Number(start + 2 * count), offset = Number(start + 4 * count);
            if (offset == 0)
                return character + shift & 0xFFFF;
            var index = Number(start + 4 * count + offset + 2 * (character - first));
            return index == 0 ? 0 : index + shift & 0xFFFF;
        }
        return 0;
    }

    int Table(string tag)
    {
        for (var i = 0; i < Number(4); i++)
        {
            var at = 12 + 16 * i;
            if (Bytes[at] == tag[0] && Bytes[at + 1] == tag[1] && Bytes[at + 2] == tag[2] && Bytes[at + 3] == tag[3])
                return (int)Long(at + 8);
        }
        throw new InvalidDataException($"The font has no table \"{tag}\"");
    }

    int Number(int at) => BinaryPrimitives.ReadUInt16BigEndian(Bytes.AsSpan(at));

    uint Long(int at) => BinaryPrimitives.ReadUInt32BigEndian(Bytes.AsSpan(at));
}
