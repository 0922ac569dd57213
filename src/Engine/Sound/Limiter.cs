namespace Vantoria.Engine.Sound;

/// <summary>
/// Turns the sum of all sounds down for a moment where it would be cut off. It hears everything a little before the player does, so a strong blow
/// keeps its shape.
/// </summary>
sealed class Limiter
{
    public const float Ceiling = 0.97f;

    /// <summary>Frames between hearing a peak and letting it out: about 1.5 ms.</summary>
    public const int Ahead = 64;

    /// <summary>Share of the missing volume that comes back with each frame: most of it within a tenth of a second.</summary>
    const float Recovery = 0.0005f;

    const int Channels = 2;

    readonly float[] waiting = new float[Ahead * Channels];
    int at, hold;
    float gain = 1, wanted = 1, fall;

    /// <param name="sound">Left and right in turn.</param>
    public void Pass(Span<float> sound)
    {
        for (var i = 0; i + 1 < sound.Length; i += Channels)
        {
            float left = sound[i], right = sound[i + 1], peak = MathF.Max(MathF.Abs(left), MathF.Abs(right));
            if (peak > Ceiling)
                Expect(Ceiling / peak);
            if (gain > wanted)
                gain = MathF.Max(wanted, gain - fall);
            else if (hold == 0)
            {
                (wanted, fall) = (1, 0);
                gain += (1 - gain) * Recovery;
            }
            if (hold > 0)
                hold--;
            (sound[i], waiting[at]) = (waiting[at] * gain, left);
            (sound[i + 1], waiting[at + 1]) = (waiting[at + 1] * gain, right);
            at = (at + Channels) % waiting.Length;
        }
    }

    void Expect(float level)
    {
        hold = Ahead + 1;
        if (level >= wanted)
            return;
        wanted = level;
        fall = MathF.Max(fall, (gain - level) / Ahead);
    }
}
