namespace Vantoria.Content.Sound;

/// <summary>
/// Music as text. A sign lasts one beat; "_" halves it, "=" quarters it, "t" makes it a third, "." adds a half. "-" holds the note
/// before it, "0" rests, "|" ends a bar, and every bar must be full.
/// </summary>
internal static class Notation
{
    public readonly record struct Sign(string Text, double At, double Beats);

    public static List<Sign> Read(string text, int metre)
    {
        var signs = new List<Sign>();
        var bars = text.Split('|', StringSplitOptions.TrimEntries);
        var count = bars[^1] == "" ? bars.Length - 1 : bars.Length;
        for (var bar = 0; bar < count; bar++)
        {
            double at = bar * metre;
            foreach (var word in bars[bar].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))
            {
                var sign = word.TrimEnd('_', '=', 't', '.');
                double beats = 1;
                foreach (var c in word[sign.Length..])
                    beats *= c switch { '_' => 0.5, '=' => 0.25, 't' => 1 / 3.0, _ => 1.5 };
                if (sign != "-")
                    signs.Add(new(sign, at, beats));
                else if (signs.Count > 0)
                    signs[^1] = signs[^1] with { Beats = signs[^1].Beats + beats };
                at += beats;
            }
            if (Math.Abs(at - (bar + 1) * metre) > 0.001)
                throw new FormatException($"Bar {bar + 1} has {at - bar * metre:0.##} beats instead of {metre}: {bars[bar]}");
        }
        return signs;
    }

    /// <summary>"#4," is the raised fourth step, one octave down; "2'" the second step, one octave up.</summary>
    public static int Pitch(string step, Key key, int octave)
    {
        int pitch = key.Home + 12 * (octave + 1), shift = 0;
        foreach (var c in step)
            if (c is '\'' or ',')
                shift += c == '\'' ? 12 : -12;
            else if (c is '#' or 'b')
                shift += c == '#' ? 1 : -1;
            else if (c is >= '1' and <= '7')
                pitch += key.Above(c - '0');
            else
                throw new FormatException($"No step of a scale: {step}");
        return pitch + shift;
    }
}
