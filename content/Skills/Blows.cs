/*
 * Builds the particle effects for hits, falls and boss entrances, and the data that tells the
 * battle which effect, sound, pause and slow motion belong to each. The table of scores feeds two
 * paths: Make turns each row into a template, and Looks turns the same row into an entry that
 * finds this template by its name. Falls, Gloom, Entrance and Quiet are built by hand beside them,
 * from the same few materials, which are drawn once on first use. Effects are layered by depth,
 * with darkness and glow behind the units and flashes, rings and scraps before them. Make, Falls
 * and Entrance go through the private Add, which sets real time and a single colour; Quiet and
 * Gloom call BattleEffects.Add directly and set both start colours themselves.
 */
using Vantoria.Content.Art;

namespace Vantoria.Content.Skills;

/// <summary>
/// Effects of hits, from a touch to the one that wins a wave: one effect with increasing strength. All of it runs in real time, because heavy hits
/// pause the battle. It doesn't rotate with a unit: x leads to the camera.
/// </summary>
internal static class Blows
{
    /// <summary>Before all toys, and behind them but before the place.</summary>
    const float Front = 9, Behind = -.9f;

    /// <summary>
    /// Unit for the short times in Make, .025 seconds: a ring of 13 beats lives .325 seconds.
    /// </summary>
    const float Beat = 1 / 40f;

    /// <summary>
    /// Names the template in Falls and is also part of its path in Looks, so both have to use this
    /// constant.
    /// </summary>
    const string FriendFalls = "FriendFalls";

    /// <summary>
    /// The pictures drawn here are pure white, so these tints give them their colour. Dusk gets its
    /// alpha where it is used, as each effect darkens by a different amount.
    /// </summary>
    static readonly Color white = new(1, 1, .93f), warm = new(1, .8f, .34f), dusk = new(.17f, .1f, .25f);

    /// <summary>Strength of a hit's effect. A size of 1 is a little larger than a companion.</summary>
    /// <param name="Dim">Darkness of the background behind the units.</param>
    /// <param name="Stop">Seconds for which the battle pauses.</param>
    /// <param name="Slow">Seconds of slow motion afterwards.</param>
    sealed record Score(string Name, float Loud, int Rays, int Rings, int Scraps, float Dim, float Stop, float Slow);

    // In the order of BlowShow.Weight.
    static readonly Score[] scores =
    [
        new("Touch", .38f, 0, 1, 3, 0, 0, 0),
        new("Plain", .6f, 0, 1, 7, 0, 0, 0),
        new("WeakPoint", .95f, 9, 2, 12, .22f, .05f, 0),
        new("Critical", 1.3f, 13, 3, 18, .5f, .15f, 0),
        new("Fall", 1.1f, 9, 2, 16, .3f, .1f, 0),
        new("WaveWon", 1.55f, 15, 3, 24, .58f, .2f, .2f),
        new("BattleWon", 2, 19, 4, 34, .7f, .3f, .45f),
    ];

    /// <summary>
    /// Drawn on first access and then shared, so changing one of these materials changes it in all
    /// effects that use it.
    /// </summary>
    static readonly Lazy<(Material Burst, Material Ray, Material Halo, Material Dark)> pictures = new(() =>
    (
        BattleEffects.Common("burst", false, c =>
        {
            // Long and short spikes, no two alike.
            var dice = new RandState(5);
            // The disc in the middle joins the spikes, so that they become one shape with a solid
            // core.
            var spikes = Shape.Circle(0, 0, 9);
            for (var i = 0; i < 14; i++)
            {
                // The spikes stand 360 / 14 = 25.7 degrees apart, and each is shifted by at most a
                // fifth of that. Neighbours thus keep at least 15 degrees between them and never
                // change places.
                var (sin, cos) = MathF.SinCos((i + dice.Range(-.2f, .2f)) * MathF.Tau / 14);
                // Even spikes are 51.6 to 60 long and odd ones 35.3 to 41, so the two kinds stay
                // distinct. The angle is drawn from the dice before the length: another order of
                // calls gives another star.
                var length = (i % 2 == 0 ? 60 : 41) * dice.Range(.86f, 1f);
                spikes |= Shape.Line(0, 0, cos * length, sin * length, 5.2f, .2f);
            }
            c.Fill(spikes, 0xFFFFFF, 1, 1.5f);
        }, 64),
        BattleEffects.Common("streak", true, c => c.Fill(Shape.Line(0, -30, 0, 22, .4f, 5), 0xFFFFFF, 1, 1.5f), 32),
        BattleEffects.Common("halo", true, c => c.Fill(Shape.Circle(0, 0, 54).Outline(1.5f), 0xFFFFFF, 1, 9)
            .Fill(Shape.Circle(0, 0, 55).Outline(2.4f), 0xFFFFFF, 1, 1.5f), 64),
        BattleEffects.Common("dark", false, c => c.Fill(Shape.Box(0, 0, 9, 9), 0xFFFFFF), 4)
    ));

    /// <summary>White, to be coloured.</summary>
    public static Material Star => pictures.Value.Burst;

    public static Material Plain => pictures.Value.Dark;

    public static Material[] Inks => [Star, pictures.Value.Ray, pictures.Value.Halo, Plain];

    /// <summary>
    /// One entry for each score in the same order, then the fallen friend as the eighth, so a new
    /// score moves that last index. Only a Dim above .4 brings a sound of its own: Critical,
    /// WaveWon and BattleWon. The others get an empty name, which Assets filters out.
    /// </summary>
    public static BlowShow.Look[] Looks =>
        [.. scores.Select(score => new BlowShow.Look
        {
            effect = $"{BattleEffects.Bundle}:Blow{score.Name}",
            sound = score.Dim > .4f ? "P_SE_Hit_Critical_1" : "",
            stop = score.Stop,
            slow = score.Slow,
        }),
        new() { effect = $"{BattleEffects.Bundle}:{FriendFalls}", sound = "P_SE_Debuff", stop = .12f, slow = .25f }];

    /// <summary>Assets that every battle loads.</summary>
    public static string[] Assets =>
    [
        .. Looks.SelectMany(look => (string[])[look.effect, look.sound]).Where(name => name != "").Distinct(), Endings.Asset,
    ];

    /// <summary>
    /// The names of these templates have to match the paths in Looks, which are put together from
    /// the same score names.
    /// </summary>
    public static IEnumerable<Template> All => [.. scores.Select(Make), Gloom(), Entrance(), Quiet(), Falls()];

    /// <summary>The place draws back while a skill is seen.</summary>
    static Template Quiet() => SkillKit.Effect("Quiet", 0, o =>
        BattleEffects.Add(o.Child("Behind").At(Behind, 0), "Dim", pictures.Value.Dark, 1, .9f, 90, p =>
            (p.StartColor, p.StartColor2, p.ColorOverLife) = (dusk with { A = .42f }, dusk with { A = .42f },
                new((0, Color.White with { A = .2f }), (.08f, Color.White), (.7f, Color.White), (1, Color.White with { A = 0 })))));

    /// <summary>A party member falls, which is no moment to cheer: the place grows dim, one soft ring closes, and a few stars sink.</summary>
    static Template Falls() => SkillKit.Effect(FriendFalls, 1.6f, o =>
    {
        var (front, behind) = (o.Child("Front").At(Front, 0), o.Child("Behind").At(Behind, 0));
        // Unlike the dark in Make, this one fades in, over .15 * 1.3 = .2 seconds.
        Add(behind, "Dim", pictures.Value.Dark, 1, 1.3f, 90, p => (p.StartColor, p.ColorOverLife) = (dusk with { A = .5f },
            new((0, Color.White with { A = 0 }), (.15f, Color.White), (.6f, Color.White), (1, Color.White with { A = 0 }))));
        Add(behind, "Light", BattleEffects.Glow, 1, 1.2f, 5, p => (p.StartColor, p.ColorOverLife) = (white with { A = .5f }, BattleEffects.Fades()));
        // Shrinks from full size to a quarter, 4.4 to 1.1, where the rings of a blow grow.
        Add(front, "Ring", pictures.Value.Halo, 1, .9f, 4.4f, p => (p.StartColor, p.SizeOverLife, p.ColorOverLife) =
            (white with { A = .6f }, Over((0, 1), (1, .25f)), BattleEffects.Fades()));
        Add(front, "Stars", BattleEffects.Star, 5, 1.3f, .3f, p =>
        {
            p.Shape = EmitShape.Circle;
            p.Radius = 1;
            p.InWorld = true;
            p.StartSpeed = .5f;
            // Outweighs the small start speed: a star sent straight up turns after .5 / 1.6 = .3
            // seconds and then sinks.
            p.Force = new(0, -1.6f, 0);
            p.StartSize = MinMax.Between(.2f, .36f);
            p.Spin = 60;
            p.StartColor = warm;
            p.ColorOverLife = BattleEffects.Fades();
        });
    });

    /// <summary>It gets dark around a boss that appears for the first time.</summary>
    static Template Gloom() => SkillKit.Effect("Gloom", 2.1f, o =>
    {
        var behind = o.Child("Behind").At(Behind, 0);
        BattleEffects.Add(behind, "Dim", pictures.Value.Dark, 1, 2.05f, 90, p =>
            (p.StartColor, p.StartColor2, p.ColorOverLife) = (dusk with { A = .78f }, dusk with { A = .78f },
                new((0, Color.White with { A = .5f }), (.04f, Color.White), (.8f, Color.White), (1, Color.White with { A = 0 }))));
        // The target's glow is visible through the dark.
        BattleEffects.Add(behind.At(Behind + .1f, 2.2f), "Hum", BattleEffects.Glow, 1, 1.1f, 9, p =>
        {
            p.StartColor = warm with { A = .5f };
            p.StartColor2 = warm with { A = .5f };
            // Swells to .6, dips, and reaches full size at 1.1 seconds, just as CommonSkills.Enter
            // lets the bell toll at 1.08.
            p.SizeOverLife = Over((0, 0), (.5f, .6f), (.6f, .5f), (1, 1));
        });
    });

    static Template Entrance() => SkillKit.Effect("Entrance", 1.2f, o =>
    {
        // The light lies a tenth nearer to the camera than Behind.
        var (front, behind) = (o.Child("Front").At(Front, 0), o.Child("Behind").At(Behind + .1f, 0));
        // All light is behind it: it doesn't cover the entering unit.
        foreach (var (name, color, size) in (ReadOnlySpan<(string, Color, float)>)[("Gold", warm, 17), ("White", white, 13)])
            Add(behind, name, pictures.Value.Burst, 1, .55f, size, p => (p.StartColor, p.SizeOverLife, p.Spin) =
                (color, Over((0, .3f), (.1f, 1.08f), (.6f, .9f), (1, 0)), 24));
        for (var i = 0; i < 4; i++)
        {
            // A for loop has one variable for all its rounds, so the lambda gets a copy that keeps
            // its value whenever it runs.
            var ring = i;
            Add(front, "Ring" + i, pictures.Value.Halo, 1, .7f, 11 + 3 * ring, p =>
            {
                // The rings start at 0, .13, .26 and .39 seconds. The last ends at 1.09, within
                // the 1.2 seconds of the effect; a fifth would run beyond it.
                p.StartDelay = ring * .13f;
                p.StartColor = new Color(1, .88f, .5f, .5f - ring * .09f);
                p.SizeOverLife = Over((0, .2f), (.35f, .72f), (1, 1));
                p.ColorOverLife = BattleEffects.Fades();
            });
        }
        // Two cones of dust, the second turned half round, so that it flies off to both sides.
        foreach (var side in (ReadOnlySpan<float>)[0, 180])
            Add(front.Child("Ground").At(0, -1.7f).Turned(0, side, 0), "Dust", BattleEffects.Wool, 16, .9f, 1, p =>
            {
                p.Shape = EmitShape.Cone;
                p.Radius = .5f;
                p.Angle = 13;
                p.InWorld = true;
                p.Drag = 3;
                (p.StartSpeed, p.StartSize, p.StartLifetime) = (MinMax.Between(4, 17), MinMax.Between(.5f, 1.3f), MinMax.Between(.5f, .9f));
                (p.StartColor, p.ColorOverLife) = (new(.86f, .8f, .92f), BattleEffects.Fades());
            });
    });

    /// <summary>
    /// All parts have to end within 1.1 seconds. BattleWon comes closest: its scraps start at .8 *
    /// .3 = .24 and live .75, which makes .99. A longer pause or slow motion in the table needs a
    /// longer effect here.
    /// </summary>
    static Template Make(Score score) => SkillKit.Effect("Blow" + score.Name, 1.1f, o =>
    {
        var (loud, stop) = (score.Loud, score.Stop);
        var (front, behind) = (o.Child("Front").At(Front, 0), o.Child("Behind").At(Behind, 0));
        // Touch and Plain have no darkness. Otherwise it outlasts the pause and the slow motion by
        // nine beats: for Critical .15 + .225 = .375 seconds, with the fade beginning after 60% of
        // that.
        if (score.Dim > 0)
            Add(behind, "Dim", pictures.Value.Dark, 1, stop + score.Slow + 9 * Beat, 90, p =>
                (p.StartColor, p.ColorOverLife) =
                    (dusk with { A = score.Dim }, new((0, Color.White), (.6f, Color.White), (1, Color.White with { A = 0 }))));
        // The star: gold behind white, there at once, and gone before the faces are missed.
        var shine = 5 * Beat + stop * .45f;
        var parts = o.With<BlowParts>(parts =>
        {
            // The gold star is larger than the white one, so that a rim of it shows. Both sizes
            // have to be set before Flash reads them below.
            parts.edgeSize = 4.6f * loud;
            parts.coreSize = 3.7f * loud;
            // Whole-number division: 3 scraps in the table give 3 stars, 34 give 19.
            parts.scrapCount = score.Scraps / 2 + 2;
            parts.scrapSize = .55f + .35f * loud;
            // This and scrapSize are only handed to BlowParts. The stars made below take their
            // speed and size from the ranges in Scraps.
            parts.scrapSpeed = 3 + 7 * loud;
        });
        // Most blows are light ones, so theirs has few parts.
        var isTouch = score == scores[0];
        // For a touch, parts.glow is not assigned and no WoolScraps is added.
        if (!isTouch)
            parts.glow = Add(behind, "Light", BattleEffects.Glow, 1, stop + 10 * Beat, 5.6f * loud, p =>
                (p.StartColor, p.ColorOverLife) = (warm with { A = .75f }, BattleEffects.Fades())).Get<ParticleSystem>();
        parts.edge = Flash("Gold", warm, parts.edgeSize);
        parts.core = Flash("White", white, parts.coreSize);
        if (score.Rays > 0)
            Add(front, "Rays", pictures.Value.Ray, score.Rays, shine + 3 * Beat, .34f * loud, p =>
            {
                (p.Shape, p.Radius, p.StartSpeed) = (EmitShape.Circle, 1.4f * loud, MinMax.Between(5 * loud, 12 * loud));
                (p.StartColor, p.SizeOverLife) = (white, Over((0, 1), (1, 0)));
            }).MakeLong(5);

        // The sound runs out when time goes on again.
        parts.rings = [.. Enumerable.Range(0, score.Rings).Select(ring =>
            Add(front, "Ring" + ring, pictures.Value.Halo, 1, 13 * Beat, (3.1f + ring * .5f) * loud, p =>
            {
                // The first ring starts while the battle still stands, and the others follow 2.5
                // beats apart. Critical: .6 * .15 + .025 = .115 seconds, then .1775 and .24.
                p.StartDelay = stop * .6f + (1 + ring * 2.5f) * Beat;
                // Later rings are fainter. The fourth still has an alpha of .37, but a seventh
                // would fall below zero.
                p.StartColor = new Color(1, .93f, .66f, .85f - ring * .16f);
                p.SizeOverLife = Over((0, .18f), (.35f, .72f), (1, 1));
                p.ColorOverLife = BattleEffects.Fades();
            }).Get<ParticleSystem>()!)];
        parts.scraps = Scraps("Scraps", BattleEffects.Star, warm, parts.scrapCount);
        if (!isTouch)
        {
            var wool = Scraps("Wool", BattleEffects.Wool, new(1, .97f, .88f), score.Scraps / 3 + 1);
            o.With<WoolScraps>(flying => flying.wool = [wool]);
        }

        // Bursts open from about a third of its size, overshoots a little at 14% of its life, then
        // shrinks to nothing instead of fading.
        ParticleSystem Flash(string name, Color color, float size) => Add(front, name, pictures.Value.Burst, 1, shine, size, p =>
            (p.StartColor, p.SizeOverLife) = (color, Over((0, .35f), (.14f, 1.08f), (.5f, .94f), (1, 0)))).Get<ParticleSystem>()!;

        ParticleSystem Scraps(string name, Material picture, Color color, int count) => Add(front, name, picture, count, 30 * Beat, .4f, p =>
        {
            // Has to come first, so that the delay, speed and size set after it are the ones that
            // count. The delay lets the scraps fly shortly before the pause ends, for Critical at
            // .12 of .15 seconds.
            BattleEffects.Scatter(p, loud, color);
            (p.StartDelay, p.StartSpeed, p.StartSize) = (stop * .8f, MinMax.Between(4 * loud, 10 * loud), MinMax.Between(.24f, .3f + .26f * loud));
        }).Get<ParticleSystem>()!;
    });

    static ParticleRenderer Add(SceneObject o, string name, Material picture, int count, float life, float size, Action<ParticleSystem> set) =>
        BattleEffects.Add(o, name, picture, count, life, size, p =>
        {
            // Keeps the particles moving while the battle is paused or slowed.
            p.InRealTime = true;
            set(p);
            // Comes after set, to take over the colour chosen there. A StartColor2 given in set is
            // therefore overwritten.
            p.StartColor2 = p.StartColor;
        });

    /// <summary>
    /// Times are shares of the particle's life and sizes are shares of its start size, so (.5f,
    /// .6f) means 60% of the size at half its life.
    /// </summary>
    static SizeOverLife Over(params (float Time, float Size)[] sizes) => new() { Enabled = true, Curve = Curve.Of(sizes), XMultiplier = 1 };
}
