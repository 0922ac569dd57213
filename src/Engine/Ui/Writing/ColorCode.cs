using System.Globalization;

namespace Vantoria.Engine.Ui.Writing;

/// <summary>Codes in texts that change the colour of the following text: "[RRGGBB]", and "[-]" for the colour before.</summary>
static class ColorCode
{
    /// <summary>Length of the code that begins here; 0 when none does.</summary>
    public static int LengthAt(string text, int i)
    {
        if (text[i] != '[')
            return 0;
        if (i + 2 < text.Length && text[i + 1] == '-' && text[i + 2] == ']')
            return 3;
        if (i + 7 >= text.Length || text[i + 7] != ']')
            return 0;
        for (var digit = i + 1; digit < i + 7; digit++)
            if (!char.IsAsciiHexDigit(text[digit]))
                return 0;
        return 8;
    }

    /// <summary>Parses the colour of a code of 8 characters.</summary>
    public static Color32 ColorAt(string text, int i)
    {
        var rgb = int.Parse(text.AsSpan(i + 1, 6), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture);
        return new((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb, 255);
    }
}
