namespace Vantoria.Content.Sound;

/// <summary>Reads a score as a teacher of composition would, and reports mistakes and dull places.</summary>
internal static class Reading
{
    public static IEnumerable<string> Faults(Score score)
    {
        var tune = Line(score, "tune");
        var second = Line(score, "second");
        var bass = Line(score, "bass");
        return
        [
            .. Parallels(score, tune, bass, "tune and bass"), .. Parallels(score, tune, second, "tune and second"),
            .. Parallels(score, second, bass, "second and bass"), .. Strangers(score, tune, "tune"), .. Strangers(score, second, "second"),
            .. Rubs(score, tune, second),
        ];
    }

    /// <summary>Range, share of steps, bars with a rhythm of their own, and how often the motif of the isles is heard.</summary>
    public static string Character(Score score)
    {
        var tune = Line(score, "tune");
        var moves = tune.Zip(tune.Skip(1), (a, b) => Math.Abs(b.Pitch - a.Pitch)).ToList();
        var rhythms = tune.GroupBy(n => (int)(n.At / score.Metre), n => n.At % score.Metre).Select(bar => string.Join(' ', bar)).ToList();
        int range = tune.Max(n => n.Pitch) - tune.Min(n => n.Pitch), steps = 100 * moves.Count(m => m is 1 or 2) / moves.Count;
        var own = rhythms.Distinct().Count();
        return $"{score.Bars,3} bars  range {range,2}  steps {steps,2} %  rhythms {own,2} of {rhythms.Count,2}  motif {Motifs(tune)}";
    }

    /// <summary>Up a fourth, down a third, up a fourth.</summary>
    static int Motifs(List<Note> tune)
    {
        var moves = tune.Zip(tune.Skip(1), (a, b) => b.Pitch - a.Pitch).ToList();
        return Enumerable.Range(0, Math.Max(0, moves.Count - 2)).Count(i => moves[i] == 5 && moves[i + 1] is -3 or -4 && moves[i + 2] is 5 or 6);
    }

    public static List<Note> Line(Score score, string name) =>
    [
        .. score.Staves.Where(p => p.Line == name).SelectMany(p => p.Notes)
            .GroupBy(n => n.At).Select(chord => chord.MaxBy(n => n.Pitch)).OrderBy(n => n.At),
    ];

    static Note? Sounding(List<Note> line, double at) =>
        line.FindLastIndex(n => n.At <= at + 0.01) is >= 0 and var i && line[i].At + line[i].Beats > at + 0.01 ? line[i] : null;

    /// <summary>Two voices that walk from one fifth or octave to the next lose their independence.</summary>
    static IEnumerable<string> Parallels(Score score, List<Note> upper, List<Note> lower, string names)
    {
        for (var i = 1; i < upper.Count; i++)
        {
            Note from = upper[i - 1], to = upper[i];
            if (to.At % 1 > 0.01 || Sounding(lower, to.At - 0.2) is not { } below || Sounding(lower, to.At) is not { } next || next.At != to.At)
                continue;
            int before = (from.Pitch - below.Pitch) % 12, now = (to.Pitch - next.Pitch) % 12;
            if (from.Pitch != to.Pitch && Math.Sign(to.Pitch - from.Pitch) == Math.Sign(next.Pitch - below.Pitch) && now == before && now is 0 or 7)
                yield return $"bar {Bar(score, to)}: {names} in parallel {(now == 0 ? "octaves" : "fifths")}";
        }
    }

    /// <summary>A long note on the beat that is not in the chord must go on by a step.</summary>
    static IEnumerable<string> Strangers(Score score, List<Note> line, string name)
    {
        for (var i = 0; i + 1 < line.Count; i++)
        {
            var chord = score.Chords.Last(c => c.At <= line[i].At + 0.01);
            bool strong = line[i].At % 1 < 0.01 && line[i].Beats >= 1, leaps = Math.Abs(line[i + 1].Pitch - line[i].Pitch) is 0 or > 2;
            if (strong && leaps && !chord.Tones.Contains(line[i].Pitch % 12))
                yield return $"bar {Bar(score, line[i])}: {name} leaps away from a note outside {chord.Name}";
        }
    }

    /// <summary>A half-note apart for half a beat or more, on or above the chord.</summary>
    static IEnumerable<string> Rubs(Score score, List<Note> tune, List<Note> second)
    {
        for (double at = 0; at < score.Bars * score.Metre; at += 0.5)
        {
            var chord = score.Chords.Last(c => c.At <= at + 0.01);
            if (Sounding(tune, at) is not { } high || high.Beats < 0.5)
                continue;
            var last = high.At + high.Beats - at;
            if (Sounding(second, at) is { } low && Math.Abs(high.Pitch - low.Pitch) % 12 is 1 or 11 && Math.Min(last, low.At + low.Beats - at) > 0.7)
                yield return $"bar {Bar(score, high)}.{at % score.Metre + 1}: tune and second rub";
            if (high.Beats >= 1 && high.At == at && !chord.Tones.Contains(high.Pitch % 12) && chord.Tones.Contains((high.Pitch + 11) % 12))
                yield return $"bar {Bar(score, high)}.{at % score.Metre + 1}: tune lies a half-note above {chord.Name}";
        }
    }

    static int Bar(Score score, Note note) => (int)(note.At / score.Metre) + 1;
}
