using static System.MathF;
using static Vantoria.Content.Sound.Mixing;

namespace Vantoria.Content.Sound;

/// <summary>Skin, seeds and wood. The pitch of a note is taken as a hint; 0 leaves it to the drum.</summary>
internal static class Drums
{
    /// <summary>A big drum struck with a felt ball.</summary>
    public static float[] Felt(float hertz, float force, float seconds = 1)
    {
        var sound = new float[Samples(0.5f)];
        double turn = 0;
        for (var i = 0; i < sound.Length; i++)
        {
            var t = (float)i / Rate;
            turn += 2 * Math.PI * (66 + 46 * Exp(-t / 0.028f)) / Rate;
            var x = (float)turn;
            sound[i] = (0.3f + 0.7f * force) * Smooth(Math.Min(1, t / 0.003f)) * Exp(-t / 0.11f)
                * (Sin(x) + 0.22f * Sin(2 * x) * Exp(-t / 0.05f)) * 0.9f;
        }
        var felt = Air.Rush(0.06f, t => 420 - 200 * t, 0.9f, 3).Shaped(t => 0.20f * force * Swell(t, 0.1f));
        return Mix(sound, felt).Until(0.5f, 0.1f);
    }

    /// <summary>A frame drum touched with the fingertips.</summary>
    public static float[] Frame(float hertz, float force, float seconds = 1)
    {
        var level = 0.5f * (0.25f + 0.75f * force);
        Mode[] skin = [new(1, 1, 0.30f), new(1.59f, 0.6f, 0.20f), new(2.14f, 0.4f, 0.15f), new(2.65f, 0.25f, 0.11f), new(3.6f, 0.15f, 0.08f)];
        var ring = Ringing.Ring(196, skin.Select(m => m with { Level = m.Level * level }), 0.002f);
        return Mix(ring, Air.Rush(0.05f, _ => 1500, 1, 4).Shaped(t => 0.22f * force * Swell(t, 0.08f)));
    }

    /// <summary>Seeds in a gourd: they gather, then strike.</summary>
    public static float[] Shaker(float hertz, float force, float seconds = 1)
    {
        var length = 0.05f + 0.05f * force;
        return Air.Rush(length, _ => 6200, 0.8f, 6 + (int)(force * 40))
            .Shaped(t => 0.34f * (0.2f + 0.8f * force) * Swell(t, 0.45f) * Swell(t, 0.45f));
    }

    /// <summary>Two sticks of pear wood.</summary>
    public static float[] Clack(float hertz, float force, float seconds = 1) =>
        Ringing.Ring(830, [new(1, 0.5f * force, 0.06f), new(1.62f, 0.3f * force, 0.045f), new(2.7f, 0.12f * force, 0.03f)], 0.001f);

    /// <summary>A brush over wool.</summary>
    public static float[] Brush(float hertz, float force, float seconds = 1) =>
        Air.Rush(0.16f, t => 2600 - 900 * t, 1.1f, 8).Shaped(t => 0.30f * force * Swell(t, 0.12f) * (1 - t));
}
