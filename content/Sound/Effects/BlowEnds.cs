using static Vantoria.Content.Sound.Effect;
using static Vantoria.Content.Sound.Mixing;

namespace Vantoria.Content.Sound;

/// <summary>A second sound of a blow: the material of the attacker. Short and soft, since it comes with nearly every hit.</summary>
internal static class BlowEnds
{
    /// <summary>Many small things, closer and closer together or further and further apart.</summary>
    /// <param name="pace">Seconds between the first two, and how much longer each pause is than the one before.</param>
    static float[] Scatter(int count, (float First, float Growth) pace, Func<int, float[]> one)
    {
        float at = 0, pause = pace.First;
        return Mix([.. Enumerable.Range(0, count).Select(i =>
        {
            var piece = one(i).Db(-1.5f * i).Later(at);
            (at, pause) = (at + pause, pause * pace.Growth);
            return piece;
        })]);
    }

    static IEnumerable<Effect> End(BlowEnding ending, float longest, Func<int, float[]> make) =>
        Takes(Skills.Endings.Takes, $"P_SE_End_{ending}", -25, longest, make);

    public static IEnumerable<Effect> All() =>
    [
        // Two beats of a wing.
        .. End(BlowEnding.Feathers, .5f,
            take =>
                Mix(Sweep(.13f, 900, 1900, top: .3f, width: 1.1f), Sweep(.19f, 700, 1500 + take * 200, top: .4f, width: 1.1f).Later(.12f).Db(-3))),
        // A drop falls in, and its ring closes.
        .. End(BlowEnding.Splash, .5f, take => Mix(Sweep(.22f, 2600, 700, top: .08f, width: .9f),
            Scatter(3, (.07f, 1.2f),
                i => Air.Rush(.06f, t => (i % 2 == take ? 620 : 860) * (1 + 1.1f * t), .09f, 70 + i)
                    .Shaped(t => 1.6f * Swell(t, .15f))).Later(.05f))),
        .. End(BlowEnding.Sparks, .45f,
            take => Scatter(9, (.016f, 1.22f),
                i => Air.Rush(.014f, _ => 3600 + (i * 7 + take * 3) % 5 * 700, .5f, 90 + i).Shaped(t => 1.4f * Swell(t, .1f)))),
        // Something baked breaks, and pieces fall.
        .. End(BlowEnding.Crumbs, .45f, take => Mix(Drums.Frame(0, .5f).Below(900),
            Scatter(6, (.035f, 1.18f),
                i => Air.Rush(.028f, _ => 900 + (i * 5 + take * 2) % 4 * 260, .35f, 110 + i).Shaped(t => 1.2f * Swell(t, .12f))))),
        // A harp under leaves.
        .. End(BlowEnding.Petals, .6f,
            take => Mix(Drums.Brush(0, .4f).Db(-6), Strike(Plucked.Harp, take == 0 ? "B5 G5 D5" : "A5 E5 D5", .35f, apart: .05f))),
        .. End(BlowEnding.Steam, .6f, take => Air.Rush(.5f, t => 2300 + take * 300 + 1900 * t, .8f, 130 + take).Shaped(t => .8f * Swell(t, .12f))),
        // Torn, and then it flutters.
        .. End(BlowEnding.Paper, .5f,
            take => Mix(Scatter(8, (.011f, 1.02f),
                i => Air.Rush(.016f, _ => 1700 + i * 190 + take * 150, .7f, 150 + i).Shaped(t => 1.1f * Swell(t, .2f))),
                Sweep(.16f, 2600, 1500, width: .9f).Later(.13f).Db(-8))),
        .. End(BlowEnding.Chimes, .6f, take => Strike(Bell.Little, take == 0 ? "D6 A5 B5" : "B5 D6 G5", .4f, apart: .045f)),
        // Two soft pillows.
        .. End(BlowEnding.Wool, .4f,
            take => Mix(Drums.Felt(0, .5f).Until(.16f, .12f).Db(-14), Drums.Frame(0, .5f).Db(-8),
                Sweep(.16f, 500, 1100, width: 1.1f).Later(.03f + take * .02f))),
        .. End(BlowEnding.Chips, .45f,
            take => Scatter(4, (.045f, 1.25f),
                i => Mix(Drums.Clack(0, .45f), Strike(WoodBars.Play, (i + take) % 2 == 0 ? "D6" : "A5", .25f).Until(.09f, .06f).Db(-5)))),
        // Steps on frozen snow, and one crystal.
        .. End(BlowEnding.Snow, .6f,
            take => Mix(Scatter(5, (.02f, 1.05f), i => Air.Rush(.03f, _ => 1300 + i * 130, .3f, 170 + i).Shaped(t => Swell(t, .3f))).Db(-3),
                Strike(MusicBox.Play, take == 0 ? "G6 D6" : "A6 E6", .3f, apart: .06f).Later(.05f))),
    ];
}
