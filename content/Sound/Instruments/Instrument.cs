using static System.MathF;

namespace Vantoria.Content.Sound;

/// <summary>Plays one note. Force runs from 0 to 1; struck things ring on after "seconds", blown ones end there.</summary>
internal delegate float[] Instrument(float hertz, float force, float seconds);

/// <summary>Code that several instruments share.</summary>
internal static class Touch
{
    /// <summary>Takes treble away: 1 below the frequency, falling above it.</summary>
    public static float Mellow(float hertz, float above) => 1 / (1 + hertz * hertz / (above * above));

    /// <summary>High notes die away sooner; 1 at C5.</summary>
    public static float Shorter(float hertz, float slope = 0.5f) => Pow(523 / hertz, slope);

    /// <summary>Keeps the highest notes from piercing.</summary>
    public static float Kinder(float hertz) => hertz < 900 ? 1 : Pow(900 / hertz, 0.45f);
}
