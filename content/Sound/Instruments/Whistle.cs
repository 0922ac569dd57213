using static System.MathF;
using static Vantoria.Content.Sound.Mixing;

namespace Vantoria.Content.Sound;

/// <summary>A wooden whistle with a round voice: more breath than edge, and a tremble that comes only when a note is held.</summary>
internal static class Whistle
{
    public static float[] Play(float hertz, float force, float seconds = 1)
    {
        const float fall = 0.09f;
        var sound = new float[Samples(seconds + fall)];
        double turn = 0;
        var gain = 0.34f * (0.4f + 0.6f * force) * Touch.Kinder(hertz);
        var breath = Air.Rush(seconds + fall, _ => hertz * 1.02f, 0.09f, (int)hertz);
        var air = Air.Rush(seconds + fall, _ => 4200, 1.2f, (int)hertz + 1);
        for (var i = 0; i < sound.Length; i++)
        {
            var t = (float)i / Rate;
            var tremble = Smooth(Math.Clamp((t - 0.22f) / 0.35f, 0, 1)) * Sin(2 * PI * 5.1f * t);
            var scoop = -0.022f * Exp(-t / 0.022f);  // the note is found from below
            turn += 2 * Math.PI * hertz * (1 + scoop + 0.0048f * tremble) / Rate;
            float x = (float)turn, swell = 1 + 0.10f * tremble;
            var tone = Sin(x) + 0.26f * Sin(2 * x) + 0.17f * Sin(3 * x) + 0.06f * Sin(4 * x) + 0.04f * Sin(5 * x);
            var shape = Smooth(Math.Min(1, t / 0.035f)) * Smooth(Math.Clamp((seconds + fall - t) / fall, 0, 1));
            sound[i] = gain * shape * (tone * swell + breath[i] * (1 + 2.5f * Exp(-t / 0.03f)) + air[i] * 0.05f);
        }
        return sound;
    }
}
