using static System.MathF;
using static Vantoria.Content.Sound.Mixing;

namespace Vantoria.Content.Sound;

/// <summary>The slow wind on which the isles float; now and then it finds a note.</summary>
internal static class Wind
{
    public static float[] Play(float hertz, float force, float seconds = 4)
    {
        var length = seconds + 0.8f;
        var seed = (int)(hertz + seconds * 100);
        var gust = Air.Rush(length, t => 420 + 260 * Sin(2 * PI * (t + 0.1f)), 0.8f, seed);
        var note = Air.Rush(length, t => hertz * (1 + 0.01f * Sin(9 * t)), 0.03f, seed + 1).Shaped(t => 7 * Swell(t, 0.6f));
        return Mix(gust, note).Shaped(t => 0.5f * force * Swell(t, 0.45f));
    }
}
