using static Vantoria.Content.Sound.Effect;
using static Vantoria.Content.Sound.Mixing;

namespace Vantoria.Content.Sound;

/// <summary>Pull, let go, fly, bounce.</summary>
internal static class Throwing
{
    /// <summary>The bell rope tightens by one of these for each notch of the pull.</summary>
    static readonly string[] tension = ["D4", "E4", "G4", "A4", "B4", "D5", "E5", "G5"];

    static readonly string[] struck = ["D5", "D4 D5", "G4 D5"], middle = ["D5", "B4", "G4"], high = ["G5", "E5", "D5"];

    /// <summary>Fibres that slip over each other, one after another.</summary>
    static float[] Creak(float tight, int seed)
    {
        var random = new RandState(seed);
        return Mix([.. Enumerable.Range(0, 7).Select(i => Air
            .Rush(0.022f, _ => 700 + 1100 * tight + 300 * random.Range(0f, 1), 0.25f, seed + i)
            .Shaped(t => 0.5f * Swell(t, 0.2f))
            .Later(i * 0.013f * (1 + 0.4f * random.Range(0f, 1))))]);
    }

    /// <summary>More skin than depth: it must also be heard on a telephone.</summary>
    static float[] Thud(float force) => Mix(Drums.Felt(0, force).Until(0.2f, 0.15f).Db(-9), Drums.Frame(0, force));

    /// <summary>A figure flies past.</summary>
    static float[] Pass(float seconds, float top, int take) => Air
        .Rush(seconds, t => 350 + top * Swell(t, 0.4f), 0.55f, 40 + take)
        .Shaped(t => Swell(t, 0.35f) * Swell(t, 0.35f));

    public static IEnumerable<Effect> All() =>
    [
        .. Takes(tension.Length, "P_SE_Pull", -25, 0.35f, take => Mix(
            Creak(take / 7f, 20 + take * 9).Db(-3),
            Strike(Plucked.Short, tension[take], 0.35f + 0.05f * take).Until(0.22f, 0.15f))),
        // The cord snaps on the first note of the motif; the kick, a tenth of a second later, is the fourth above it.
        new("P_SE_Release", -21, 0.6f, () => Mix(
            Drums.Clack(0, 0.7f).Db(-7),
            Strike(Plucked.Short, "A4", 1),
            Strike(Plucked.Harp, "A3", 0.8f).Until(0.3f, 0.2f).Db(-4),
            Pass(0.14f, 2400, 0).Db(-3))),
        // The hand of a dial, while a companion is pulled.
        new("P_SE_Dial", -28, 0.48f, () => Strike(WoodBars.Play, "E5 B4 D5 B4", 0.4f, apart: 0.12f)) { Loops = true },
        .. Takes(3, "P_SE_Kick", -20, 0.6f, take => Mix(
            Thud(0.9f).Db(-3),
            Strike(Plucked.Short, struck[take], 1).Db(-2),
            Pass(0.26f, 1500 + take * 300, take).Later(0.03f))),
        .. Takes(3, "P_SE_Whoosh", -25, 0.6f, take => Pass(0.34f + take * 0.05f, 1100 + take * 350, take)),

        .. Takes(3, "P_SE_Bounce_Felt", -24, 0.4f, take => Mix(
            Thud(0.5f).Below(1200),
            Drums.Brush(0, 0.7f),
            Strike(Bell.Little, high[take], 0.3f).Db(-12))),
        .. Takes(3, "P_SE_Bounce_Wood", -23, 0.5f, take => Mix(
            Strike(WoodBars.Play, middle[take], 0.8f),
            Drums.Clack(0, 0.5f).Db(-8),
            Thud(0.3f).Db(-8))),
        .. Takes(3, "P_SE_Bounce_Brass", -22, 0.7f, take => Mix(
            Strike(Bell.Hand, high[take]),
            Drums.Clack(0, 0.3f).Db(-14))),
    ];
}
