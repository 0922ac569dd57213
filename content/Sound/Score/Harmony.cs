namespace Vantoria.Content.Sound;

/// <summary>A chord for a while: its tones as a player with few fingers would lay them, and the bass below.</summary>
internal sealed record Chord(string Name, double At, double Beats, int[] Tones, int[] Voices, int Bass);

/// <summary>
/// Chords by the step they stand on, in the tones of the key: "1", "4", "5". After it "M" or "m" bends the third, "d" makes it lead home
/// (major with a minor seventh), "7", "9", "6" add a tone, "s" holds the fourth; "/3" puts another step into the bass.
/// </summary>
internal static class Harmony
{
    public static List<Chord> Read(string text, Key key, int metre, int low)
    {
        var chords = new List<Chord>();
        int[]? before = null;
        var bass = 43;
        var bars = text.Split('|', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        for (var bar = 0; bar < bars.Length; bar++)
        {
            var names = bars[bar].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            var beats = (double)metre / names.Length;
            for (var i = 0; i < names.Length; i++)
            {
                var (tones, root) = Tones(names[i], key);
                bass = Enumerable.Range(38, 12).Where(p => p % 12 == root).MinBy(p => Math.Abs(p - bass) + Math.Abs(p - 43) / 2);
                before = Lay(tones, before, low, chords.Count == 0 ? 0 : bass - chords[^1].Bass, bass);
                chords.Add(new(names[i], bar * metre + i * beats, beats, tones, before, bass));
            }
        }
        return chords;
    }

    static (int[] Tones, int Bass) Tones(string name, Key key)
    {
        var halves = name.Split('/');
        int sharp = halves[0][0] switch { 'b' => -1, '#' => 1, _ => 0 }, step = halves[0][Math.Abs(sharp)] - '0';
        int Tone(int above) => key.Home + key.Above(step + above) + sharp;
        int root = Tone(0), third = Tone(2), fifth = Tone(4);
        var tones = new List<int>();
        foreach (var c in halves[0][(1 + Math.Abs(sharp))..])
            switch (c)
            {
                case 'M': (third, fifth) = (root + 4, root + 7); break;
                case 'm': (third, fifth) = (root + 3, root + 7); break;
                case 'd': (third, fifth) = (root + 4, root + 7); tones.Add(root + 10); break;
                case 's': third = root + 5; break;
                case '6': tones.Add(Tone(5)); break;
                case '7': tones.Add(Tone(6)); break;
                case '9': tones.Add(Tone(8)); break;
                default: throw new FormatException($"No chord: {name}");
            }
        tones.InsertRange(0, [root, third, fifth]);
        int[] all = [.. tones.Select(t => t % 12).Distinct()];
        return (all, halves.Length > 1 ? Notation.Pitch(halves[1], key, 3) % 12 : all[0]);
    }

    /// <summary>Every voice goes to the nearest tone it can, and none of them marches in fifths or octaves beside the bass.</summary>
    static int[] Lay(int[] tones, int[]? before, int low, int step, int bass)
    {
        int[]? best = null;
        var least = double.MaxValue;
        foreach (var order in Orders(tones.Length > 4 ? tones[1..] : tones))
        {
            var voices = new int[order.Length];
            for (int i = 0, at = low; i < order.Length; i++)
                at = voices[i] = at + (order[i] - at % 12 + 12) % 12;
            double cost = Math.Max(0, voices[^1] - voices[0] - 12) + voices.Zip(voices[1..]).Count(v => v.Second - v.First < 3) * 2;
            cost += before == null
                ? Math.Abs(voices.Average() - low - 7)
                : voices.Sum(v => before.Min(b => Math.Abs(v - b))) + Math.Abs(voices[^1] - before[^1]) * 0.5;
            if (before?.Length == voices.Length && step != 0)
                cost += voices.Where((v, i) => v - before[i] == step && (v - bass) % 12 is 0 or 7).Count() * 3;
            if (cost < least)
                (least, best) = (cost, voices);
        }
        return best!;
    }

    static IEnumerable<int[]> Orders(int[] tones)
    {
        if (tones.Length == 1)
            return [tones];
        return tones.SelectMany((t, i) => Orders([.. tones.Where((_, j) => j != i)]).Select(rest => (int[])[t, .. rest]));
    }
}
