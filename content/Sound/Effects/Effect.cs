using static System.MathF;
using static Vantoria.Content.Sound.Mixing;

namespace Vantoria.Content.Sound;

/// <summary>
/// One sound of the game. All tones of effects are D, E, G, A or B: every piece of music holds these five notes, so a hit is
/// always in tune with what is playing.
/// </summary>
/// <param name="Loud">Loudness of its loudest fifth of a second.</param>
/// <param name="Longest">Seconds until it has faded. Only thirty sounds play at once, so frequent ones must end soon.</param>
/// <param name="Make">The sound without its room.</param>
internal sealed record Effect(string Name, float Loud, float Longest, Func<float[]> Make)
{
    static readonly Room hall = new(0.8f);

    /// <summary>Loudness of the room's echo, in decibels.</summary>
    public float Room { get; init; } = -15;

    /// <summary>The sound repeats until it is stopped: its echo after the end is mixed into the beginning.</summary>
    public bool Loops { get; init; }

    public float[] Render()
    {
        if (Loops)
            return RenderRound();
        var sound = hall.Around(Make(), Room).Above(45).Until(Longest, Longest * 0.6f);
        sound = Levels.Limit(sound.Db(Loud - Levels.Punch(sound)));
        var silence = sound.Max(Abs) * 0.0016f;
        var end = Array.FindLastIndex(sound, x => Abs(x) > silence);
        return sound.Until((end + 1f) / Rate + 0.02f, 0.06f);
    }

    float[] RenderRound()
    {
        var round = new float[Samples(Longest)];
        var sound = Make().Above(45);
        for (var i = 0; i < sound.Length; i++)
            round[i % round.Length] += sound[i];
        round = Mix(round, hall.Answer(round, loop: true).Db(Room));
        return round.Db(Loud - Levels.Punch(round));
    }

    /// <summary>Takes of the same sound, for places that choose one at random; "take" counts from 0.</summary>
    public static IEnumerable<Effect> Takes(int takes, string name, float loud, float longest, Func<int, float[]> make) =>
        Enumerable.Range(0, takes).Select(take => new Effect($"{name}_{take + 1}", loud, longest, () => make(take)));

    /// <summary>Notes on one instrument, together or one after another.</summary>
    public static float[] Strike(Instrument instrument, string notes, float force = 0.7f, float apart = 0) =>
        Mix([.. notes.Split(' ').Select((note, i) => instrument(Hertz(note), force, 0.4f).Later(i * apart))]);

    /// <summary>Air or cloth moving from one frequency to another, strongest at "top" of its time.</summary>
    public static float[] Sweep(float seconds, float from, float to, float top = 0.4f, float width = 0.6f) =>
        Air.Rush(seconds, t => from * Pow(to / from, t), width, (int)(from + to * 3 + seconds * 1000)).Shaped(t => 0.6f * Swell(t, top));
}
