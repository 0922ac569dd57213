namespace Vantoria.Content.Art.Clothing;

/// <summary>The three colours of a companion, which all its clothes use, and the colours of its body.</summary>
/// <param name="Large">Colour of the largest item; similar to that of the attribute.</param>
/// <param name="Answer">Colour of the clothes, as a contrast to the largest item.</param>
/// <param name="Accent">For small parts only.</param>
internal readonly record struct Dye(int Large, int Answer, int Accent, int Skin = Dye.Rosy, int Hair = 0x6A4A2E)
{
    public const int Fair = 0xFBD9BC, Rosy = 0xF9C8A0, Olive = 0xE0AC80, Tan = 0xC98E66, Brown = 0xA86E4A, Dark = 0x84523A;
    public const int Cream = 0xFFF3DC, Brass = 0xF6BE3E, Oak = 0xB8743E, Tin = 0xBCC6D8, Ink = 0x4A3048, Leaf = 0x6AAA48;

    /// <summary>For sleeves and linings: the same colour, washed often.</summary>
    public static int Pale(int color, float share = .55f)
    {
        var mixed = 0;
        for (var part = 0; part < 24; part += 8)
            mixed |= (int)Maths.Lerp(color >> part & 255, Cream >> part & 255, share) << part;
        return mixed;
    }

    /// <summary>For seams, hems and boards: the same colour with less light.</summary>
    public static int Deep(int color, float share = .74f) =>
        (int)((color >> 16 & 255) * share) << 16 | (int)((color >> 8 & 255) * share * .94f) << 8 | (int)((color & 255) * MathF.Min(1,
            share * 1.06f));
}
