/*
 * Makes a battle's particle effects in code: white pictures are painted once into shared
 * materials, and each effect tints them through its start colours. Factory methods pass a callback
 * to SkillKit.Effect, which fills the effect's object with children by way of Add. All gathers the
 * named templates, whereas AddTrail, AddThread, AddScraps and AddDust equip an object that already
 * exists. Shrinks, Grows, Fades, Scatter and Puff are building blocks shared by many effects.
 * Missiles and cords also hand their finished particle systems to a component on the effect's
 * object.
 */
using Vantoria.Content.Art;

namespace Vantoria.Content.Skills;

/// <summary>
/// Particle effects of a battle, made of a few white textures that each effect colours. Times are in beats of a fortieth of a second, as are those of
/// hits.
/// </summary>
internal static partial class BattleEffects
{
    public const string Bundle = "P_Common";

    /// <summary>Seconds that what the Hush throw is on its way.</summary>
    public const float ThrowTime = .35f;

    /// <summary>
    /// This is .025 seconds. Hit counts in it, so 8 * Beat is .2 seconds; the other effects here
    /// give plain seconds.
    /// </summary>
    const float Beat = 1 / 40f;

    static readonly Color warm = new(1, .86f, .45f), paper = new(1, .97f, .86f);

    /// <summary>
    /// The first read of any of them paints all seven, and later reads share the same materials.
    /// Glow and ray are made as light and get the adding shader; the rest blend, so they can also
    /// show colours darker than what is behind them.
    /// </summary>
    static readonly Lazy<(Material Glow, Material Ray, Material Star, Material Wool, Material Thread, Material Loop, Material Note)> pictures =
        new(() =>
        (
            Common("glow", true, c => c.Glow(0, 0, 15, 15, 0xFFFFFF, 1)),
            Common("ray", true, c => c.Fill(Shape.Oval(0, 0, 15, 2.6f), 0xFFFFFF, 1, 1.2f)),
            Common("star", false, c => c.Fill(Shape.Star(0, 0, 13, 6, 5, 1), 0xFFFFFF, 1, 1)),
            Common("wool", false, c => c.Glow(0, 0, 13, 13, 0xFFFFFF, .5f).Fill(Shape.Oval(0, 0, 8, 7), 0xFFFFFF, 1, 1)),
            Common("thread", false, c => c.Fill(Shape.Box(0, 0, 40, 20), 0xFFFFFF, 1, 6)),
            Common("loop", false, c => c.Fill(Shape.Circle(0, 0, 14.5f) - Shape.Circle(0, 0, 13.2f), 0xFFFFFF, 1, .8f)),
            Common("note", false, c =>
                c.Fill(Shape.Oval(-4, -8, 5.5f, 4.2f, 20) | Shape.Box(.6f, 1, 2, 19) | Shape.Line(.6f, 10, 8, 4, 2.4f, .8f), 0xFFFFFF, 1, .8f))
        ));

    /// <summary>Textures of all effects that use shared ones.</summary>
    public static IEnumerable<Texture> CommonPictures =>
        ((Material[])[Glow, pictures.Value.Ray, Star, Wool, Thread, Loop, pictures.Value.Note, .. Blows.Inks, .. Endings.Inks]).Distinct()
            .Select(ink => ink.MainTexture!);

    /// <summary>A texture whose thin places burn first, for dissolving.</summary>
    public static Texture Thin => thin.Value;

    public static Material Glow => pictures.Value.Glow;

    public static Material Loop => pictures.Value.Loop;

    public static Material Star => pictures.Value.Star;

    public static Material Wool => pictures.Value.Wool;

    public static Material Thread => pictures.Value.Thread;

    static readonly Lazy<Texture> thin = new(() =>
    {
        const int half = 32, spots = 90;
        var canvas = new Canvas(-half, -half, half, half, 1);
        canvas.Fill(Shape.Box(0, 0, 2 * half, 2 * half), 0x808080, 1, 0);
        // The fixed seed gives the same picture on every run. Each spot draws size, grey, x and y
        // in this order, so one more draw changes the whole pattern.
        var dice = new RandState(7);
        for (var i = 0; i < spots; i++)
        {
            var (size, grey) = (dice.Range(4f, 12), dice.Range(20, 250));
            // One grey fills all three colour bytes: 64 becomes 0x404040. The cast to float picks
            // the overload with fractions, so spots are not bound to whole points.
            canvas.Glow(dice.Range(-half, (float)half), dice.Range(-half, (float)half), size, size, grey << 16 | grey << 8 | grey, .8f);
        }
        var texture = canvas.ToPicture().ToTexture();
        texture.Name = "effect_thin";
        return texture;
    });

    /// <summary>The trail of a thrown unit: the faster, the denser.</summary>
    public static void AddTrail(SceneObject o)
    {
        o.With<ParticleSystem>(p =>
        {
            // Nothing comes out until whoever holds the object turns emission on.
            p.EmissionOn = false;
            p.Rate = 0;
            // Puffs come by distance and not by time: at 20 units a second that is 120 a second,
            // of which about 48 are alive given a life of .4, and none while the unit rests.
            p.RatePerUnit = 6;
            p.Shape = EmitShape.Point;
            p.StartSpeed = 0;
            p.InWorld = true;
            (p.StartLifetime, p.StartSize, p.SizeOverLife) = (.4f, 1.1f, Shrinks());
            (p.StartColor, p.StartColor2, p.ColorOverLife) = (new(1, .97f, .8f, .7f), new(1, .93f, .7f, .7f), Fades());
        });
        o.Get<ParticleRenderer>()!.SharedMaterial = pictures.Value.Wool;
    }

    /// <summary>The way it has just come, for eyes that lost it at a bounce.</summary>
    public static void AddThread(SceneObject o) => o.With<TrailRenderer>(thread =>
    {
        thread.Emitting = false;
        thread.Time = .35f;
        thread.MinimumDistance = .15f;
        thread.StartWidth = .7f;
        thread.EndWidth = 0;
        (thread.StartColor, thread.EndColor) = (warm with { A = .8f }, paper with { A = 0 });
        thread.SharedMaterial = pictures.Value.Thread;
    });

    /// <summary>What a cord loses where it is let go.</summary>
    public static ParticleSystem AddScraps(SceneObject o) => AddAgainAndAgain(o, 7, p =>
    {
        (p.Shape, p.Radius, p.Angle) = (EmitShape.Cone, .1f, 24);
        (p.StartSpeed, p.StartSize, p.StartLifetime, p.Drag) = (MinMax.Between(5, 13), MinMax.Between(.14f, .3f), MinMax.Between(.18f, .34f), 4);
        (p.StartColor, p.StartColor2, p.ColorOverLife) = (paper, new(.86f, .4f, .32f), Fades());
    });

    /// <summary>Below somebody who leaves the ground.</summary>
    public static ParticleSystem AddDust(SceneObject o) => AddAgainAndAgain(o, 12, p =>
    {
        (p.Shape, p.Radius, p.Force) = (EmitShape.Circle, .35f, new(0, 3, -6));
        (p.StartSpeed, p.StartSize, p.StartLifetime, p.Drag) = (MinMax.Between(1.5f, 4.5f), MinMax.Between(.45f, .95f), MinMax.Between(.25f, .5f), 4);
        (p.StartColor, p.StartColor2, p.ColorOverLife, p.SizeOverLife) =
            (new(1, .97f, .88f, .9f), new(.93f, .86f, .74f, .9f), Fades(), Shrinks());
    });

    /// <summary>A small cloud that stays in the battle and is let go whenever it is needed.</summary>
    static ParticleSystem AddAgainAndAgain(SceneObject o, int count, Action<ParticleSystem> set)
    {
        // Neither started nor looped, and without a steady rate: each start lets go one burst of
        // exactly count particles, as Min equals Max. The callback runs last and can replace these
        // defaults; the returned system is what the caller starts.
        o.With<ParticleSystem>(p =>
        {
            (p.Loop, p.PlayAtStart, p.InWorld, p.Rate, p.Duration) = (false, false, true, 0, .1f);
            p.Bursts = [new() { Min = count, Max = count }];
            set(p);
        });
        o.Get<ParticleRenderer>()!.SharedMaterial = pictures.Value.Wool;
        return o.Get<ParticleSystem>()!;
    }

    /// <summary>The path of a carried unit.</summary>
    public static Template Wind(World.Attribute attribute) => Author.Template("Wind", o => o.With<TrailRenderer>(wind =>
    {
        var dye = Dye.Of(attribute);
        wind.Time = .45f;
        wind.MinimumDistance = .1f;
        wind.StartWidth = 1;
        wind.EndWidth = .15f;
        (wind.StartColor, wind.EndColor, wind.SharedMaterial) = (dye.Deep, dye.Light with { A = .3f }, pictures.Value.Thread);
    }));

    /// <summary>
    /// Runs the factories anew at each call. Fall and Thrown are given the same names, but Thrown
    /// puts a word before its own, which keeps Blob and ThrownBlob apart. Wake, Cast, Seek and Wind
    /// are not in the list: they need an attribute from their caller.
    /// </summary>
    public static Template[] All() =>
    [
        .. Blows.All, Hit("Spark", 1, 7), Hit("Crack", 1.35f, 12),
        Puffs("Knock", 5, .8f, new(1, .97f, .88f)), Puffs("Puff", 8, 1.2f, new(.97f, .94f, .86f)), Puffs("Trail", 2, .5f, new(1, .95f, .75f, .7f)), Exhaust(),
        Puffs("Dust", 16, 2.6f, new(.74f, .7f, .86f)), Gone(), Confetti(), Greeting(), Threat("Threat", 1), Threat("Menace", 2.6f),
        Rings("Ring", 3, 5, warm), Rings("Toll", 5, 9, new(.7f, .95f, 1)), Rings("Wave", 1, 3, new(.6f, .9f, 1)),
        Landing(),
        Rise("Heal", new(.55f, .95f, .45f)), Rise("Rise", warm), Rise("Sink", new(.55f, .45f, .8f)), Rise("Venom", new(.65f, .4f, .85f)),
        Fall("Shower", warm), Fall("Blob", new(.5f, .45f, .62f)), Fall("Ember", new(1, .5f, .2f)), Fall("Drop", new(.45f, .8f, 1)),
        Fall("Leaf", new(.5f, .85f, .35f)), Flash(), .. Shows,
        Thrown("Blob", new(.62f, .5f, .85f)), Thrown("Ember", new(1, .5f, .2f)), Thrown("Drop", new(.3f, .65f, 1)), Thrown("Leaf", new(.45f, .8f, .3f)),
        Cord(), Sip(),
    ];

    /// <summary>The score of a blow: a white core, warm light, rays, rings, and at its end scraps.</summary>
    static Template Hit(string name, float size, int scraps) => SkillKit.Effect(name, .9f, o =>
    {
        // Not so bright that it hides how the target flinches.
        Add(o, "Light", pictures.Value.Glow, 1, 7 * Beat, 4.6f * size, p => (p.StartColor, p.SizeOverLife) = (warm with { A = .5f }, Shrinks()));
        Add(o, "Core", pictures.Value.Glow, 1, 4 * Beat, 2 * size, p => p.SizeOverLife = Shrinks());
        var rays = Add(o, "Rays", pictures.Value.Ray, 13, 8 * Beat, .9f * size, p =>
        {
            (p.Shape, p.Radius, p.StartSpeed) = (EmitShape.Circle, .3f, MinMax.Between(3 * size, 9 * size));
            p.SizeOverLife = Shrinks();
        });
        rays.MakeLong(2.5f);
        // The bursts below replace the single one from Add: rings start at .05, .1125 and .175
        // seconds and live .3, so the last is gone at .475.
        Add(o, "Rings", pictures.Value.Loop, 1, 12 * Beat, 2.4f * size, p =>
        {
            (p.StartColor, p.SizeOverLife, p.ColorOverLife) = (warm, Grows(), Fades());
            p.Bursts = [new() { Min = 1, Max = 1, Time = 2 * Beat }, new() { Min = 1, Max = 1, Time = 4.5f * Beat },
                new() { Min = 1, Max = 1, Time = 7 * Beat }];
        });
        // Both kinds get half of the scraps in whole numbers, and one more: 7 gives 4 of each, 12
        // gives 7 of each.
        foreach (var (kind, picture, color) in (ReadOnlySpan<(string, Material, Color)>)[("Wool", pictures.Value.Wool, paper),
            ("Stars", pictures.Value.Star, warm)])
            Add(o, kind, picture, scraps / 2 + 1, 34 * Beat, .34f * size, p => Scatter(p, size, color));
    });

    /// <summary>
    /// Throws particles out in a circle, to tumble and sink. It sets its own ranges of life and
    /// size over the values given to Add, so change those here. The parameter size raises just the
    /// top speed: 1 gives 4.5 to 10, 1.35 gives 4.5 to 10.7.
    /// </summary>
    public static void Scatter(ParticleSystem p, float size, Color color)
    {
        (p.Shape, p.Radius, p.InWorld) = (EmitShape.Circle, .3f, true);
        (p.StartSpeed, p.StartSize, p.StartLifetime) = (MinMax.Between(4.5f, 8 + 2 * size), MinMax.Between(.2f, .42f), MinMax.Between(.5f, .85f));
        p.Drag = 2.2f;
        p.GravityModifier = .5f;
        p.Spin = MinMax.Between(-300, 300);
        p.StartRotation = MinMax.Between(0, 360);
        (p.StartColor, p.StartColor2, p.ColorOverLife) = (color, color with { G = color.G * .85f }, Fades());
    }

    static Template Puffs(string name, int count, float reach, Color color) => SkillKit.Effect(name, .8f, o => Puff(o, count, reach, color));

    /// <summary>
    /// The reach sets both speed and largest size: 1.2 gives speeds of 1.2 to 2.64 and sizes of .3
    /// to .66. These ranges replace the life and size passed to Add. Through the returned renderer
    /// a caller can change the system further, as Exhaust does.
    /// </summary>
    static ParticleRenderer Puff(SceneObject o, int count, float reach, Color color) =>
        Add(o, "Wool", pictures.Value.Wool, count, .55f, .6f, p =>
        {
            p.Shape = EmitShape.Circle;
            p.Radius = .25f;
            p.InWorld = true;
            p.Drag = 3;
            (p.StartSpeed, p.StartSize, p.StartLifetime) =
                (MinMax.Between(reach, reach * 2.2f), MinMax.Between(.3f, .3f + reach * .3f), MinMax.Between(.35f, .7f));
            p.StartColor = color;
            p.StartColor2 = color;
            p.ColorOverLife = Fades();
            p.SizeOverLife = Grows();
        });

    /// <summary>Of one of the Hush nothing is left but wool, and the sounds that it had swallowed fly away.</summary>
    static Template Gone() => SkillKit.Effect("Gone", 1.2f, o =>
    {
        var puff = Puff(o, 22, 3.4f, new(.74f, .7f, .86f));
        o.With<WoolScraps>(scraps => scraps.wool = [puff.Get<ParticleSystem>()]);
        Add(o, "Star", Blows.Star, 1, .22f, 5.5f, p => (p.StartColor, p.StartColor2, p.SizeOverLife) = (warm, warm, Shrinks()));
        Spreads(o, 5, .45f, warm);
        FlyUp(o, 9);
    });

    static Template Greeting() => SkillKit.Effect("Greeting", .8f, o => FlyUp(o, 4), fitsOwner: true);

    /// <summary>Notes that rise from a unit.</summary>
    static void FlyUp(SceneObject o, int count) =>
        Add(o.Child("Up").Turned(-90, 0, 0), "Notes", pictures.Value.Note, count, 1.1f, .7f, p =>
        {
            // A cone emits along z, which the turned parent points up. In the world's space the
            // notes go on rising where they were let go, even if the unit moves.
            p.Shape = EmitShape.Cone;
            p.Radius = .6f;
            p.Angle = 35;
            p.InWorld = true;
            p.Drag = 1.4f;
            (p.StartSpeed, p.StartSize, p.StartLifetime) = (MinMax.Between(3, 7), MinMax.Between(.5f, .85f), MinMax.Between(.7f, 1.1f));
            (p.StartColor, p.StartColor2, p.ColorOverLife) = (warm, paper, Fades());
        });

    static Template Confetti() => SkillKit.Effect("Confetti", 1.8f, o =>
    {
        var up = o.Child("Up").Turned(-90, 0, 0);
        foreach (var (name, picture, deep, light) in (ReadOnlySpan<(string, Material, Color, Color)>)
            [("Wool", pictures.Value.Wool, new(1, .4f, .35f), new(1, .85f, .3f)),
                ("Notes", pictures.Value.Note, new(.3f, .65f, 1), new(.5f, .9f, .45f))])
        {
            Add(up, name, picture, 8, 1.6f, .4f, p =>
            {
                p.Shape = EmitShape.Cone;
                p.Radius = .3f;
                p.Angle = 28;
                p.InWorld = true;
                p.Drag = 1.6f;
                p.GravityModifier = .35f;
                p.Spin = MinMax.Between(-260, 260);
                p.StartRotation = MinMax.Between(0, 360);
                (p.StartSpeed, p.StartSize, p.StartLifetime) = (MinMax.Between(7, 14), MinMax.Between(.3f, .55f), MinMax.Between(1.1f, 1.7f));
                Colours(p, new(deep, light));
            });
        }
    });

    /// <summary>An enemy breathes in: the effect that announces its attack.</summary>
    static Template Threat(string name, float size) => SkillKit.Effect(name, .5f, o =>
    {
        Dye dusk = new(new(.42f, .16f, .5f), new(.95f, .3f, .35f));
        Add(o, "Loop", pictures.Value.Loop, 1, .42f, 4 * size, p => (p.StartColor, p.SizeOverLife) = (dusk.Light, Shrinks()));
        // Radius, speed and life are matched for any size: 5 * size * .4 = 2 * size. For Menace
        // that is 5.2 units at 13 a second, so the wool arrives just as it dies.
        Add(o, "Gathers", pictures.Value.Wool, 14, .4f, .35f * size, p => Inwards(p, 2 * size, 5 * size, dusk)).MakeLong(2);
    });

    static Template Rings(string name, int count, float size, Color color) => SkillKit.Effect(name, 1, o => Ring(o, count, size, color));

    /// <summary>
    /// The 1 given to Add is replaced by count bursts of one ring each, .12 seconds apart: 3 gives
    /// rings at 0, .12 and .24.
    /// </summary>
    static ParticleRenderer Ring(SceneObject o, int count, float size, Color color) =>
        Add(o, "Rings", pictures.Value.Loop, 1, .6f, size, p =>
        {
            p.Bursts = [.. Enumerable.Range(0, count).Select(i => new Burst { Min = 1, Max = 1, Time = i * .12f })];
            (p.StartColor, p.SizeOverLife, p.ColorOverLife) = (color, Grows(), Fades());
        });

    /// <summary>The wave of somebody who lands, as large as that unit.</summary>
    static Template Landing() => SkillKit.Effect("Landing", 1, o =>
    {
        var wave = Ring(o, 1, 3, new(.6f, .9f, 1)).Object;
        o.With<QorParticleAutoScaling>(size => size.particleGroup = [new() { targetNode = wave }]);
    });

    /// <summary>Smoke of a rocket, as thick as that, and unseen while that is unseen.</summary>
    static Template Exhaust() => SkillKit.Effect("Exhaust", .8f, o =>
    {
        // Puff chooses .3 to .48 for a reach of .6; the thicker range has to be set afterwards, or
        // Puff would overwrite it.
        Puff(o, 3, .6f, new(1, .97f, .9f, .85f)).Get<ParticleSystem>()!.StartSize = MinMax.Between(.6f, 1.1f);
        o.With<QorSkillParticleScaling>(size => (size.baseScale, size.realTimeScaling) = (1, true));
        o.With<QorSkillAdjustParticleLayerToAvatar>(hides => hides.targetObject = [o]);
    });

    /// <summary>Over the whole picture, which still shines through.</summary>
    static Template Flash() => SkillKit.Effect("Flash", .3f, o => Add(o, "White", pictures.Value.Glow, 1, .28f, 60, p =>
        (p.StartColor, p.ColorOverLife) = (new(1, 1, .95f, .75f), new((0, Color.White), (.2f, Color.White), (1, Color.White with { A = 0 })))));

    /// <summary>Small lights that climb beside a unit.</summary>
    static Template Rise(string name, Color color) => SkillKit.Effect(name, 1.2f, o =>
    {
        Add(o, SkillKit.Light, pictures.Value.Glow, 1, .7f, 3, p => (p.StartColor, p.ColorOverLife) = (color with { A = .5f }, Fades()));
        Add(o, "Stars", pictures.Value.Star, 12, .9f, .35f, p =>
        {
            p.Shape = EmitShape.Circle;
            p.Radius = .9f;
            p.InWorld = true;
            p.StartSpeed = .4f;
            (p.Force, p.StartSize, p.StartLifetime) = (new(0, 5, 0), MinMax.Between(.2f, .4f), MinMax.Between(.5f, 1));
            p.StartColor = color;
            p.StartColor2 = paper;
            p.ColorOverLife = Fades();
            p.Spin = 200;
        });
    }, fitsOwner: true);

    /// <summary>Comes down onto its place and is there after .35 seconds.</summary>
    static Template Fall(string name, Color color) => SkillKit.Effect(name, .6f, o =>
    {
        // Way and time are tied: 7 / .35 gives 20 units a second, and the drop lives just as long
        // as it falls. The ring and the splash wait for the same time, so a change here keeps them
        // in step.
        const float height = 7, time = .35f;
        var from = o.Child("From").At(0, height).Turned(90, 0, 0);
        foreach (var (part, size, shade) in (ReadOnlySpan<(string, float, Color)>)[("Drop", .75f, color), ("Core", .35f, paper)])
            Add(from, part, pictures.Value.Wool, 1, time, size, p =>
            {
                p.Shape = EmitShape.Point;
                p.StartSpeed = height / time;
                p.StartColor = shade;
                p.InWorld = true;
            }).MakeLong(3.4f);
        Spreads(o, 2.8f, .3f, color, time);
        Add(o, "Splash", pictures.Value.Star, 9, .4f, .3f, p =>
        {
            Scatter(p, .8f, color);
            p.StartDelay = time;
        });
    });

    /// <summary>What one of the Hush throws at a unit: with an outline, as skies have its colours, and with a tail that tells from whom it comes.</summary>
    static Template Thrown(string name, Color color) => SkillKit.Effect("Thrown" + name, .7f, o =>
    {
        // The missile flies for ThrowTime, and the ring and splash below are delayed by it, so
        // that they show on its arrival.
        AddMissile(o, color, 1);
        Spreads(o, 2.8f, .3f, color, ThrowTime);
        Add(o, "Splash", pictures.Value.Star, 9, .4f, .3f, p =>
        {
            Scatter(p, .8f, color);
            p.StartDelay = ThrowTime;
        });
    });

    /// <summary>What somebody has got out of a foe: it goes to whoever gets well by it.</summary>
    static Template Sip() => SkillKit.Effect("Sip", .7f, o => AddMissile(o, new(.45f, .9f, .35f), .55f).comesHome = true);

    /// <summary>
    /// Makes a puff for the start and, as its children, four systems that live for ThrowTime, then
    /// gives them to ThrownMissile. The size scales the widths but not the speeds. The component is
    /// returned so that Sip can set comesHome on it.
    /// </summary>
    static ThrownMissile AddMissile(SceneObject o, Color color, float size)
    {
        const int tail = 10;
        const float apart = .016f;
        Color outline = new(.2f, .12f, .28f);
        var puff = Add(o, "Puff", pictures.Value.Wool, 6, .35f, .9f * size, p =>
        {
            (p.Shape, p.Radius, p.InWorld, p.StartSpeed) = (EmitShape.Circle, .3f, true, MinMax.Between(1.5f, 3.5f));
            (p.StartColor, p.StartColor2, p.ColorOverLife) = (color, paper, Fades());
        }).Object;
        // Outline, ball and core form one blob: at size 1 the outline of 2.1 leaves a rim of .175
        // around the ball of 1.75, with the core of .8 inside.
        ParticleSystem[] pieces =
        [
            Flies("Tail", 1.4f, color with { A = .8f }, p =>
            {
                // Counting from 1 keeps the tail behind the ball, which leaves at 0: the first
                // piece follows after .016 seconds and the tenth after .16.
                p.Bursts = [.. Enumerable.Range(1, tail).Select(i => new Burst { Min = 1, Max = 1, Time = i * apart })];
                p.SizeOverLife = Shrinks();
            }),
            Flies("Outline", 2.1f, outline), Flies("Ball", 1.75f, color), Flies("Core", .8f, paper),
        ];
        o.With<ThrownMissile>(missile => (missile.time, missile.start, missile.pieces) = (ThrowTime, puff.Get<ParticleSystem>(), pieces));
        return o.Get<ThrownMissile>()!;

        // Sets no start speed, but a strong pull downwards that bends a throw into an arc: to be
        // level again after .35 seconds, a piece has to leave upwards at 90 * .35 / 2 = 15.75
        // units a second.
        ParticleSystem Flies(string piece, float wide, Color shade, Action<ParticleSystem>? set = null) =>
            Add(puff, piece, pictures.Value.Wool, 1, ThrowTime, wide * size, p =>
            {
                (p.InWorld, p.Force, p.StartColor, p.StartColor2) = (true, new(0, -90, 0), shade, shade);
                set?.Invoke(p);
            }).Get<ParticleSystem>()!;
    }

    /// <summary>Between one of the Hush and whom it draws out of the line.</summary>
    static Template Cord() => SkillKit.Effect("ThrownCord", .5f, o =>
    {
        Color yarn = new(.5f, .24f, .42f);
        var cord = Add(o, "Cord", pictures.Value.Wool, 70, .4f, .42f, p =>
        {
            (p.Shape, p.InWorld, p.StartColor, p.StartColor2, p.ColorOverLife) = (EmitShape.Line, true, yarn, yarn, Fades());
        });
        Add(o, "Loop", pictures.Value.Loop, 1, .4f, 3.2f, p => (p.StartColor, p.StartColor2, p.SizeOverLife) = (yarn, yarn, Shrinks()));
        o.With<ThrownCord>(thrown => thrown.cord = cord.Get<ParticleSystem>());
    });

    /// <summary>
    /// Defaults come first: one burst of count particles from a point, without loop, steady rate or
    /// speed. Then set runs and may replace any of them, which is how delayed bursts and ranges of
    /// life and size come about. The renderer comes with the system and is fetched after it. It is
    /// returned for chaining: MakeLong changes it, and Object or Get leads back to the child.
    /// </summary>
    public static ParticleRenderer Add(SceneObject o, string name, Material picture, int count, float life, float size, Action<ParticleSystem> set)
    {
        var particles = o.Child(name);
        particles.With<ParticleSystem>(p =>
        {
            p.Loop = false;
            p.Rate = 0;
            p.Bursts = [new() { Min = count, Max = count }];
            p.Shape = EmitShape.Point;
            p.StartSpeed = 0;
            (p.StartLifetime, p.StartSize) = (life, size);
            set(p);
        });
        var renderer = particles.Get<ParticleRenderer>()!;
        renderer.SharedMaterial = picture;
        return renderer;
    }

    public static SizeOverLife Shrinks() => new() { Enabled = true, Curve = Curve.Line(0, 1, 1, 0), XMultiplier = 1 };

    /// <summary>
    /// Starts at .12 and does most of its growing early: a ring of size 5 is .6 wide at birth, 4 at
    /// half its life and 5 at its end.
    /// </summary>
    public static SizeOverLife Grows() => new() { Enabled = true, Curve = Curve.Of((0, .12f), (.5f, .8f), (1, 1)), XMultiplier = 1 };

    /// <summary>
    /// Full for the first 55 percent of life, then clear at its end: with a life of 1 second the
    /// fading starts at .55. White leaves the start colour as it is.
    /// </summary>
    public static Gradient Fades() => new((0, Color.White), (.55f, Color.White), (1, Color.White with { A = 0 }));

    /// <summary>A material for many skills: it is shipped with the program, so that no skill's bundle contains it.</summary>
    public static Material Common(string name, bool isLight, Action<Canvas> paint, float half = 16)
    {
        var ink = Ink(name, isLight, half, paint);
        ink.Name = ink.MainTexture!.Name = "effects/" + name;
        return ink;
    }

    /// <param name="half">Half of the texture's size, in its points.</param>
    public static Material Ink(string name, bool isLight, float half, Action<Canvas> paint)
    {
        // The canvas runs half to each side of the centre, so 16 gives 32 by 32 points, and paint
        // draws around 0, 0.
        var canvas = new Canvas(-half, -half, half, half, 2);
        paint(canvas);
        return Ink(name, canvas, isLight);
    }

    /// <summary>
    /// Makes a new texture and material at each call and keeps neither, so callers hold on to the
    /// result, as pictures does with Lazy. Both shaders must be there to be found by name.
    /// </summary>
    public static Material Ink(string name, Canvas canvas, bool isLight = false)
    {
        var texture = canvas.ToPicture().ToTexture();
        texture.Name = "effect_" + name;
        return new(Shader.Find(isLight ? "Effect/Add" : "Effect/Blend")!) { Name = texture.Name, MainTexture = texture };
    }
}
