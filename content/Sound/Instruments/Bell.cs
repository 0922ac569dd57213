using static Vantoria.Content.Sound.Touch;

namespace Vantoria.Content.Sound;

/// <summary>
/// Brass bells, from the one on a companion's belt to the great ones of the isles. They are cast without a third, so that one bell serves
/// merry and sad tunes.
/// </summary>
internal static class Bell
{
    static readonly Mode[] hand =
    [
        new(1, 1, 2.9f), new(2, 0.22f, 1.7f), new(3, 0.46f, 1.4f), new(4.21f, 0.22f, 0.8f), new(5.43f, 0.18f, 0.55f), new(6.79f, 0.13f, 0.4f),
        new(8.21f, 0.08f, 0.25f),
    ];

    static readonly Mode[] little = [new(1, 1, 1.5f), new(2.76f, 0.42f, 0.8f), new(5.40f, 0.20f, 0.35f), new(8.93f, 0.08f, 0.2f)];

    static readonly Mode[] great =
    [
        new(0.5f, 0.55f, 6.5f), new(1, 0.70f, 4.2f), new(1.5f, 0.34f, 3.0f), new(2, 0.80f, 2.8f),
        new(2.67f, 0.14f, 1.5f), new(3.01f, 0.26f, 1.3f), new(4.17f, 0.16f, 0.8f), new(5.43f, 0.10f, 0.5f), new(6.79f, 0.06f, 0.35f),
    ];

    /// <summary>A handbell: clear, for tunes.</summary>
    public static float[] Hand(float hertz, float force, float seconds = 1) => Strike(hand, hertz, force, 0.0016f, 6500);

    /// <summary>The small bell that every companion wears.</summary>
    public static float[] Little(float hertz, float force, float seconds = 1) => Strike(little, hertz, force, 0.0012f, 8000);

    /// <summary>A tower bell, wrapped in its own hum.</summary>
    public static float[] Great(float hertz, float force, float seconds = 1) => Strike(great, hertz, force, 0.0032f, 3400);

    static float[] Strike(Mode[] modes, float hertz, float force, float attack, float bright)
    {
        float above = bright * (0.45f + force), level = 0.5f * (0.3f + 0.7f * force) * Kinder(hertz);
        return Ringing.Ring(hertz, modes.Select(m => m with
        {
            Level = m.Level * level * Mellow(m.Ratio * hertz, above) / Mellow(hertz, above),
            Seconds = m.Seconds * Shorter(hertz),
        }), attack, beating: 1.1f);
    }
}
