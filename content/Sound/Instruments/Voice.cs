using static System.MathF;
using static Vantoria.Content.Sound.Mixing;

namespace Vantoria.Content.Sound;

/// <summary>How a small felt person sounds.</summary>
/// <param name="Low">The two notes between which the voice moves.</param>
/// <param name="Size">Size of the head: small heads have bright vowels.</param>
/// <param name="Breath">Share of breath: 0 is clear, 1 whispered.</param>
internal sealed record Speaker(string Name, string Low, string High, float Size, string Vowels, float Breath = 0.15f, float Quick = 1);

/// <summary>Wordless voices: a hum shaped by a mouth that glides from vowel to vowel.</summary>
internal static class Voice
{
    /// <summary>Formants of the vowels in hertz, for a head of size 1.</summary>
    static readonly Dictionary<char, float[]> mouths = new()
    {
        ['a'] = [850, 1350, 2700],
        ['e'] = [520, 1950, 2750],
        ['i'] = [330, 2350, 3100],
        ['o'] = [500, 920, 2600],
        ['u'] = [350, 780, 2400],
    };

    /// <param name="notes">Frequencies that the voice passes, evenly in time.</param>
    /// <param name="vowels">The same for the mouth.</param>
    public static float[] Say(Speaker who, float seconds, float[] notes, string vowels)
    {
        var sound = new float[Samples(seconds)];
        var breath = Air.Rush(seconds, t => Mouth(vowels, t)[1] / who.Size, 0.5f, who.Name.Length * 31 + notes.Length);
        Span<float> levels = stackalloc float[36], steps = stackalloc float[36];
        double turn = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            float t = (float)i / sound.Length, hertz = Glide(notes, t) * (1 + 0.012f * Sin(2 * PI * 6.3f * i / Rate));
            if (i % 64 == 0)
            {
                var mouth = Mouth(vowels, Math.Min(1, t + 64f / sound.Length));
                for (var n = 0; n < levels.Length; n++)
                    steps[n] = (Throat((n + 1) * hertz * who.Size, mouth) / Pow(n + 1, 0.55f) * ((n + 1) * hertz < 8500 ? 1 : 0) - levels[n]) / 64;
            }
            turn += hertz / Rate;
            turn -= Math.Floor(turn);
            float sum = 0;
            for (var n = 0; n < levels.Length && (n + 1) * hertz < 9000; n++)
            {
                levels[n] += steps[n];
                sum += levels[n] * Sin(2 * PI * (n + 1) * (float)turn);
            }
            var shape = Smooth(Math.Min(1, i / (0.018f * Rate))) * Smooth(Math.Min(1, (1 - t) / 0.35f));
            sound[i] = shape * (sum * (1 - who.Breath * 0.6f) + breath[i] * (who.Breath * 1.6f + 0.5f * Exp(-i / (0.02f * Rate))));
        }
        return sound.Below(5200).Db(-8);
    }

    static float Throat(float hertz, float[] mouth)
    {
        var sum = 0.05f;
        for (var f = 0; f < mouth.Length; f++)
        {
            var away = (hertz - mouth[f]) / (90 + mouth[f] * 0.09f);
            sum += (f == 0 ? 1 : f == 1 ? 0.6f : 0.25f) / (1 + away * away);
        }
        return sum;
    }

    static float[] Mouth(string vowels, float t)
    {
        var at = t * (vowels.Length - 1);
        var n = Math.Min((int)at, Math.Max(0, vowels.Length - 2));
        float[] from = mouths[vowels[n]], to = mouths[vowels[Math.Min(n + 1, vowels.Length - 1)]];
        var part = Smooth(Math.Clamp(at - n, 0, 1));
        return [from[0] + (to[0] - from[0]) * part, from[1] + (to[1] - from[1]) * part, from[2] + (to[2] - from[2]) * part];
    }

    static float Glide(float[] notes, float t)
    {
        var at = t * (notes.Length - 1);
        var n = Math.Min((int)at, notes.Length - 2);
        return notes[n] * Pow(notes[n + 1] / notes[n], Smooth(at - n));
    }
}
