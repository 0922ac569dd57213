using static Vantoria.Content.Sound.Mixing;

namespace Vantoria.Content.Sound;

/// <summary>One note: when and how long in beats, how high, how strong.</summary>
internal readonly record struct Note(double At, double Beats, int Pitch, float Force);

/// <summary>Notes of one line, played by one instrument at one level.</summary>
/// <param name="Line">"tune", "second" and "bass" are read as voices when the piece is checked; other names accompany.</param>
/// <param name="Level">Decibels; every instrument is equally loud at 0.</param>
internal sealed record Stave(string Line, Instrument Instrument, float Level, float Room, List<Note> Notes);

/// <summary>A piece of music, written bar by bar. Bars count from 1.</summary>
internal sealed class Score(string name, string key, float tempo, int metre = 4, float swing = 0.5f)
{
    public string Name { get; } = name;
    public Key Key { get; private set; } = new(key);
    public float Tempo { get; } = tempo;
    public int Metre { get; } = metre;
    public List<Stave> Staves { get; } = [];
    public List<Chord> Chords { get; private set; } = [];
    public int Bars => (int)Math.Round(Chords[^1].At + Chords[^1].Beats) / Metre;
    public double Seconds => Bars * Metre * 60 / Tempo;

    /// <summary>False for a fanfare: it ends instead of beginning anew.</summary>
    public bool Loops { get; init; } = true;

    /// <summary>The bar with which a piece that begins anew is heard first.</summary>
    public int Opening { get; init; } = 1;

    public Score Harmony(string chords, int low = 55)
    {
        Chords = Sound.Harmony.Read(chords, Key, Metre, low);
        return this;
    }

    /// <summary>A melody in steps of the scale, from a bar on.</summary>
    public Score Tune(string line, Instrument instrument, int octave, int from, string steps, float level = 0, float force = 0.7f, float room = 0)
    {
        var notes = Notation.Read(steps, Metre).Where(s => s.Text != "0")
            .Select(s => new Note((from - 1) * Metre + s.At, s.Beats, Notation.Pitch(s.Text, Key, octave), force)).ToList();
        Staves.Add(new(line, instrument, level, room, notes));
        return this;
    }

    /// <summary>
    /// A figure over the chords, repeated from one bar to another. "a" to "d" are the chord's voices from below, "r" is its bass, "o" the
    /// octave above that, "f" the fifth, "n" a step into the next bass; "abc" sound together. A capital is struck harder.
    /// </summary>
    public Score Figure(string line, Instrument instrument, int from, int to, string figure, float level = 0, float force = 0.55f, float room = 0)
    {
        var notes = new List<Note>();
        var signs = Notation.Read(figure, Metre);
        var length = Whole(signs);
        for (double start = (from - 1) * Metre; start < to * Metre; start += length)
            foreach (var sign in signs.Where(s => s.Text != "0" && start + s.At < to * Metre))
            {
                var chord = Chords.Last(c => c.At <= start + sign.At + 0.01);
                var beats = Math.Min(sign.Beats, Math.Max(chord.At + chord.Beats - start - sign.At, 0.25));
                foreach (var c in sign.Text)
                {
                    var pitch = c == 'n' ? Lead(chord) : Tone(chord, char.ToLower(c));
                    notes.Add(new(start + sign.At, beats, pitch, Math.Min(1, char.IsUpper(c) ? force * 1.35f : force)));
                }
            }
        Staves.Add(new(line, instrument, level, room, notes));
        return this;
    }

    /// <summary>The last step before the next bass, against the way of the tune; its fifth or octave when the bass stays.</summary>
    int Lead(Chord chord)
    {
        var next = Chords[(Chords.IndexOf(chord) + 1) % Chords.Count];
        var change = chord.At + chord.Beats;
        var tune = Reading.Line(this, "tune");
        var before = tune.LastOrDefault(n => n.At < change - 0.01).Pitch;
        var rise = Math.Sign(tune.FirstOrDefault(n => n.At >= change - 0.01).Pitch - before);
        if (next.Bass == chord.Bass)
            return Tone(chord, (Tone(chord, 'f') - before) % 12 == 0 ? 'o' : 'f');
        var side = rise != 0 ? rise : Math.Sign(chord.Bass - next.Bass);
        return next.Bass + side * (Key.Holds(next.Bass + side * 2) ? 2 : 1);
    }

    static int Tone(Chord chord, char sign) => sign switch
    {
        'r' => chord.Bass,
        'o' => chord.Bass + 12,
        'f' => chord.Bass + Enumerable.Range(5, 6).OrderBy(i => Math.Abs(i - 7)).First(i => chord.Tones.Contains((chord.Bass + i) % 12)),
        >= 'a' and <= 'e' when sign - 'a' is var i => chord.Voices[i % chord.Voices.Length] + i / chord.Voices.Length * 12,
        _ => throw new FormatException($"No voice of a chord: {sign}"),
    };

    /// <summary>A rhythm for a drum: "X" strong, "x" plain, "o" hardly touched.</summary>
    public Score Beat(Instrument drum, int from, int to, string rhythm, float level = 0, float room = 0)
    {
        var signs = Notation.Read(rhythm, Metre);
        var length = Whole(signs);
        var notes = new List<Note>();
        for (double start = (from - 1) * Metre; start < to * Metre; start += length)
            notes.AddRange(signs.Where(s => s.Text != "0" && start + s.At < to * Metre)
                .Select(s => new Note(start + s.At, s.Beats, 0, s.Text switch { "X" => 0.95f, "x" => 0.65f, _ => 0.3f })));
        Staves.Add(new("beat", drum, level, room, notes));
        return this;
    }

    /// <summary>The drummer turns the page: one bar more, at the end of every so many.</summary>
    public Score Fill(Instrument drum, int first, int every, string rhythm, float level = 0)
    {
        for (var bar = first; bar <= Bars; bar += every)
            Beat(drum, bar, bar, rhythm, level);
        return this;
    }

    /// <summary>The whole piece, as it is, to the nearest place where another key of the same scale is at home.</summary>
    public Score MoveTo(string key)
    {
        var there = new Key(key);
        const int octave = 12, half = octave / 2;
        var up = (there.Home - Key.Home + octave + half) % octave - half;
        Key = there;
        Chords = [.. Chords.Select(chord => chord with
        {
            Tones = [.. chord.Tones.Select(tone => (tone + up + octave) % octave)],
            Voices = [.. chord.Voices.Select(voice => voice + up)], Bass = chord.Bass + up,
        })];
        foreach (var stave in Staves)
            for (var i = 0; i < stave.Notes.Count; i++)
                // Drums have no pitch.
                if (stave.Notes[i] is { Pitch: > 0 } note)
                    stave.Notes[i] = note with { Pitch = note.Pitch + up };
        return this;
    }

    /// <summary>Beats until the bar line after the last sign.</summary>
    int Whole(List<Notation.Sign> signs) => (int)Math.Ceiling((signs[^1].At + signs[^1].Beats - 0.01) / Metre) * Metre;

    /// <summary>When a beat sounds: with swing the second half of each beat comes late.</summary>
    public double Time(double beat)
    {
        double whole = Math.Floor(beat + 0.0001), part = beat - whole;
        return (whole + (part < 0.5 ? part * 2 * swing : swing + (part - 0.5) * 2 * (1 - swing))) * 60 / Tempo;
    }
}
