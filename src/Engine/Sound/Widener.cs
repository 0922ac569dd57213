namespace Vantoria.Engine.Sound;

/// <summary>
/// Makes a centred sound wide at no cost in its file: what the walls throw back reaches one ear as it is and the other one upside down. A device with
/// one loudspeaker adds both, and plays the sound as it was.
/// </summary>
sealed class Widener
{
    const int Ears = 2;

    /// <summary>Hertz under which a sound moves into the middle: a bass that comes from one side sounds broken.</summary>
    const float Middle = 250;

    /// <summary>The later and the weaker, and no delay a multiple of another one: otherwise single notes would jump from ear to ear.</summary>
    static readonly (float Seconds, float Level)[] walls = [(.0071f, .32f), (.0123f, -.28f), (.0197f, .24f), (.0291f, -.2f)];

    readonly int[] delays;
    readonly float[] past;
    readonly float pace;
    short[] heard = [];
    float low;
    int at;

    public Widener(int rate)
    {
        delays = [.. walls.Select(wall => (int)(wall.Seconds * rate))];
        past = new float[delays[^1] + 1];
        pace = 1 - MathF.Exp(-2 * MathF.PI * Middle / rate);
    }

    /// <summary>Left and right in turn; overwritten by the next call.</summary>
    public ReadOnlySpan<short> Pass(ReadOnlySpan<short> sound)
    {
        if (heard.Length < sound.Length * Ears)
            heard = new short[sound.Length * Ears];
        for (var i = 0; i < sound.Length; i++)
        {
            past[at] = sound[i];
            var back = 0f;
            for (var wall = 0; wall < delays.Length; wall++)
            {
                var then = at - delays[wall];
                back += past[then < 0 ? then + past.Length : then] * walls[wall].Level;
            }
            low += (back - low) * pace;
            heard[i * Ears] = Round(sound[i] + back - low);
            heard[i * Ears + 1] = Round(sound[i] - back + low);
            at = (at + 1) % past.Length;
        }
        return heard.AsSpan(0, sound.Length * Ears);
    }

    static short Round(float sample) => (short)Math.Clamp(MathF.Round(sample), short.MinValue, short.MaxValue);
}
