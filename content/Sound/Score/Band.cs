using static System.MathF;
using static Vantoria.Content.Sound.Mixing;

namespace Vantoria.Content.Sound;

/// <summary>Plays a score: people, not a machine, in a room.</summary>
internal static class Band
{
    /// <summary>Seconds for which a piece is heard after its last bar.</summary>
    const float Ringing = 1.6f;

    static readonly Dictionary<string, float> loudness = [];

    public static float[] Play(Score score, float loud)
    {
        var all = Together(score, score.Loops);
        all = Levels.Limit(all.Db(loud - (score.Loops ? Levels.Loudness(all) : Levels.Punch(all))), score.Loops);
        if (!score.Loops)
            return all.Until(all.Length / (float)Rate, 0.9f);
        var opening = Samples(score.Time((score.Opening - 1) * score.Metre));
        return [.. all[opening..], .. all[..opening]];
    }

    /// <summary>Plays pieces one after another as one round: each rings on into the next, and the last into the first.</summary>
    public static float[] PlayRound(IReadOnlyCollection<Score> pieces, float loud)
    {
        var played = pieces.AsParallel().AsOrdered().Select(piece =>
        {
            var sound = Together(piece, loops: false);
            return sound.Db(loud - Levels.Loudness(sound)).Until(sound.Length / (float)Rate, Ringing);
        }).ToArray();
        var round = new float[pieces.Sum(piece => Samples(piece.Seconds))];
        var start = 0;
        foreach (var (piece, sound) in pieces.Zip(played))
        {
            for (var i = 0; i < sound.Length; i++)
                round[(start + i) % round.Length] += sound[i];
            start += Samples(piece.Seconds);
        }
        return Levels.Limit(round, loop: true);
    }

    /// <summary>Mixes all staves, as loud as they were written.</summary>
    /// <param name="loops">What rings after the end is heard at the beginning; otherwise the sound is longer by it.</param>
    static float[] Together(Score score, bool loops)
    {
        var length = Samples(score.Seconds);
        if (!loops)
            length += Samples(Ringing);
        var dry = new float[length];
        var toRoom = new float[length];
        var notes = score.Staves.SelectMany(stave => stave.Notes.Select(note => (stave, note))).ToList();
        var made = notes.Select(n => Sketch(score, n.stave, n.note)).Distinct().AsParallel()
            .ToDictionary(s => s, s => s.Instrument(s.Pitch == 0 ? 0 : Hertz(s.Pitch), s.Force, s.Seconds));
        foreach (var (stave, note) in notes)
        {
            var sound = made[Sketch(score, stave, note)];
            float gain = Gain(stave.Level) / Reference(stave), room = gain * Gain(stave.Room - 9);
            var start = Samples(score.Time(note.At) + Late(stave, note));
            for (var i = 0; i < sound.Length; i++)
            {
                var at = start + i;
                if (loops)
                    at = (at + length) % length;
                else if (at < 0 || at >= length)
                    continue;
                dry[at] += sound[i] * gain;
                toRoom[at] += sound[i] * room;
            }
        }
        return Clean(Mix(dry, new Room().Answer(toRoom, loops)), loops);
    }

    readonly record struct Sound(Instrument Instrument, int Pitch, float Force, float Seconds);

    /// <summary>Stronger on the first beat, growing towards the middle of a phrase; in twelve degrees, so that equal notes are made once.</summary>
    static Sound Sketch(Score score, Stave stave, Note note)
    {
        double beat = note.At % score.Metre, phrase = note.At / score.Metre % 4 / 4;
        var accent = beat < 0.01 ? 1.10f : beat % 1 < 0.01 ? 1 : 0.88f;
        var force = note.Force * accent * (0.94f + 0.12f * Sin(PI * (float)phrase));
        var seconds = (float)(score.Time(note.At + note.Beats) - score.Time(note.At)) * 0.94f;
        return new(stave.Instrument, note.Pitch, Math.Clamp(Round(force * 12) / 12, 0.08f, 1), Round(seconds * 50) / 50);
    }

    /// <summary>Players are slightly off time; chords roll upwards.</summary>
    static double Late(Stave stave, Note note)
    {
        if (stave.Line == "beat")
            return 0;
        var together = stave.Notes.Count(n => n.At == note.At && n.Pitch < note.Pitch);
        var hash = (uint)(note.Pitch * 7919 + (int)(note.At * 48) * 104729);
        return 0.004 + hash % 1000 / 1000.0 * 0.006 + together * 0.009;
    }

    /// <summary>How loud an instrument is by itself, at a middling force around the pitch of its stave.</summary>
    static float Reference(Stave stave)
    {
        var pitch = stave.Notes.Select(n => n.Pitch).Order().ElementAt(stave.Notes.Count / 2) / 6 * 6;
        var name = $"{stave.Instrument.Method.DeclaringType} {stave.Instrument.Method.Name} {pitch}";
        lock (loudness)
            if (loudness.TryGetValue(name, out var known))
                return known;
        var measured = Gain(Levels.Punch(stave.Instrument(pitch == 0 ? 0 : Hertz(pitch), 0.7f, 0.5f)) + 20);
        lock (loudness)
            return loudness[name] = measured;
    }

    /// <summary>Removes the offset and all inaudibly low frequencies, and raises the high ones a little.</summary>
    static float[] Clean(float[] sound, bool loop)
    {
        var twice = loop ? [.. sound, .. sound] : sound;
        twice = twice.Above(38);
        float low = 0, pace = 1 - Exp(-2 * PI * 2600 / Rate);
        for (var i = 0; i < twice.Length; i++)
        {
            low += (twice[i] - low) * pace;
            twice[i] += 0.9f * (twice[i] - low);
        }
        return twice[^sound.Length..];
    }
}
