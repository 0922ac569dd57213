using Vantoria.Content.Art.Toys;
using Vantoria.Content.World;

namespace Vantoria.Content.Skills;

/// <summary>
/// The visible part of a skill: a verb, an item and its colours. Targets, times and damage depend on the pattern alone. Each animation has four
/// phases: a sign at the start, the item large and still, the hit with scraps, and the happy owner.
/// </summary>
internal static partial class SkillShows
{
    /// <summary>Radius of the item, and thereby the height of its centre when it lies on the ground.</summary>
    const float Radius = 1.25f;

    /// <summary>Seconds for which the item stands large in the air before it moves on.</summary>
    const float Seen = .14f;

    public const string Usual = "Show";

    public static void Play(SceneObject skill, UnitDef unit, float size, string show)
    {
        skill.Keeps("Quiet", 1).rotationFix = true;
        var thing = skill.Keeps(Own(unit, show), 2.2f);
        (thing.offsetX, thing.size, thing.growsWithSkill) = (SkillKit.Front, size, true);
        skill.Sound(Seen, "P_SE_Star_2");
        // Home again.
        skill.Motion(1.02f, "idle2", blend: .2f);
        skill.Face(1.02f, QorAvatar.LooksType.Joy, .5f);
    }

    /// <summary>Something of the skill falls on each foe, at its own time.</summary>
    public static bool FallsOnEach(SkillVerb verb) => verb is SkillVerb.Orbit or SkillVerb.Close;

    public static void PlayFall(SceneObject skill, UnitDef unit)
    {
        var fall = skill.Keeps(Own(unit, "Fall"), 1);
        (fall.offsetX, fall.rotationFix) = (SkillKit.Front, true);
    }

    /// <param name="blow">Seconds after which the pattern strikes.</param>
    public static IEnumerable<Template> Make(UnitDef unit, float blow)
    {
        if (unit.Verb == SkillVerb.None)
            yield break;
        Action<SceneObject, UnitDef, BattleEffects.Dye, float> show = unit.Verb switch
        {
            SkillVerb.Drop => Drop,
            SkillVerb.Roll => Roll,
            SkillVerb.Dash => Dash,
            SkillVerb.Return => Return,
            SkillVerb.Swing => Swing,
            SkillVerb.Orbit => Orbit,
            SkillVerb.Close => Close,
            SkillVerb.Deal => static (o, unit, dye, blow) => Deal(o, unit, dye, blow),
            SkillVerb.Spin => Spin,
            SkillVerb.Guard => Guard,
            SkillVerb.Summon => Summon,
            SkillVerb.Still => Still,
            _ => throw new ArgumentOutOfRangeException(nameof(unit)),
        };
        yield return SkillKit.Effect(Usual, 0, o => show(o, unit, BattleEffects.Dye.Of(unit.Attribute), blow));
        if (FallsOnEach(unit.Verb))
            yield return Fall(unit);
    }

    static string Own(UnitDef unit, string name) => $"{CompanionSkills.Bundle(unit.Job)}:{name}";

    /// <summary>It hangs over the foes, lets them look up, and comes down.</summary>
    static void Drop(SceneObject o, UnitDef unit, BattleEffects.Dye dye, float blow)
    {
        const float ahead = 2.3f, height = 4.1f;
        var fall = blow - .12f;
        Thing(o, unit, dye, 1.2f, fall,
            [new() { Target = "position", Curves = [Curve.Constant(0),
                Curve.Of((0, height - .8f), (Seen, height), (fall, height + .25f), (blow, Radius * .8f),
                    (blow + .09f, Radius + .35f), (blow + .18f, Radius), (1.2f, Radius)),
                Curve.Constant(ahead)] },
            Sizes((0, 0, 0), (.08f, 1.3f, 1.3f), (Seen, .94f, .94f), (.2f, 1, 1), (fall, 1, 1), (fall + .05f, 1.2f, .86f), (blow, .6f, 1.3f),
                (blow + .09f, 1.12f, .92f), (blow + .18f, 1, 1), (.94f, 1, 1), (1.05f, 0, 0)),
            Turns((0, -40), (Seen, 6), (.3f, -5), (fall, 0), (blow, 0), (blow + .09f, 8), (blow + .18f, 0))]);
        // The target on which it will fall.
        var ground = o.Child("Ground").At(0, .25f, ahead);
        BattleEffects.Add(ground, "Below", BattleEffects.Loop, 2, blow - .06f, 4.2f, p =>
            (p.StartColor, p.StartColor2, p.SizeOverLife) = (dye.Light, dye.Light, BattleEffects.Shrinks()));
        Burst(ground, unit, dye, blow, 1);
    }

    /// <summary>It winds itself up, rolls through them, bumps against the air and comes back.</summary>
    static void Roll(SceneObject o, UnitDef unit, BattleEffects.Dye dye, float blow)
    {
        const float from = 1.3f, to = 6.2f, home = .2f;
        float turned = blow + .3f, end = blow + .62f;
        Thing(o, unit, dye, end + .2f, blow - .05f,
            [new() { Target = "position", Curves = [Curve.Constant(0),
                Curve.Of((0, Radius), (.08f, Radius + .7f), (Seen, Radius), (turned - .04f, Radius),
                    (turned + .08f, Radius + .7f), (turned + .18f, Radius), (end + .2f, Radius)),
                Curve.Of((0, from), (Seen, from), (blow - .05f, from - .35f), (turned, to), (end, home))] },
            Sizes((0, 0, 0), (.08f, 1.3f, 1.3f), (Seen, .92f, 1.06f), (.2f, 1, 1), (turned - .02f, 1, 1), (turned + .03f, 1.2f, .8f),
                (turned + .12f, 1, 1), (end, 1, 1), (end + .08f, 0, 0)),
            Turns((0, 0), (Seen, 0), (blow - .05f, -50), (turned, 300), (end, -130))]);
        Burst(o.Child("Turn").At(0, .6f, to), unit, dye, turned, .6f);
    }

    /// <param name="fast">Seconds after which it leaves a trail.</param>
    static void Thing(SceneObject o, UnitDef unit, BattleEffects.Dye dye, float seconds, float fast, Track[] tracks)
    {
        var way = o.Child("Way");
        var model = way.Child("Model").Scaled(Radius, Radius, Radius);
        model.With<MeshHolder>(holder => holder.SharedMesh = SkillThings.Of(unit.Name.En));
        model.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
        way.With<ClipPlayer>(player => player.Clips = [player.Default = new() { Name = "way", Length = seconds, Wrap = WrapMode.ClampForever, Tracks =
            [.. tracks, new() { Path = "Trail", Target = "active", Curves = [Curve.Of((0, 0), (fast, 0), (fast + .01f, 1))] }] }]);
        Trail(way.Child("Trail").At(-.6f, 0), dye);
    }

    /// <summary>Height and width.</summary>
    static Track Sizes(params (float Time, float High, float Wide)[] sizes)
    {
        var wide = Curve.Of([.. sizes.Select(size => (size.Time, size.Wide))]);
        return new() { Target = "scale", Curves = [wide, Curve.Of([.. sizes.Select(size => (size.Time, size.High))]), wide] };
    }

    static Track Turns(params (float Time, float Degrees)[] turns) =>
        new() { Target = "euler", Curves = [Curve.Of(turns), Curve.Constant(0), Curve.Constant(0)] };

    /// <summary>Behind fast moving things.</summary>
    static void Trail(SceneObject o, BattleEffects.Dye dye) =>
        BattleEffects.Add(o, "Wool", BattleEffects.Wool, 0, .26f, 1.1f, p =>
        {
            p.Loop = true;
            p.Duration = 5;
            p.Bursts = [];
            p.RatePerUnit = 4;
            p.InWorld = true;
            (p.Shape, p.Radius, p.SizeOverLife) = (EmitShape.Circle, .7f, BattleEffects.Shrinks());
            (p.StartColor, p.StartColor2, p.ColorOverLife) = (dye.Deep, dye.Light, BattleEffects.Fades());
        });

    /// <summary>Where it strikes: the flash of its kind in the dye, rings along the ground, dust, and small ones of its own kind.</summary>
    static void Burst(SceneObject o, UnitDef unit, BattleEffects.Dye dye, float time, float size)
    {
        var ending = Endings.LookOf(unit);
        BattleEffects.Add(o.Child("Up").At(0, .9f), "Flash", ending.flash!, 1, .22f, 8.5f * size * ending.breadth, p =>
        {
            p.StartDelay = time;
            p.StartColor = dye.Light;
            p.StartColor2 = dye.Light;
            p.SizeOverLife = BattleEffects.Shrinks();
        });
        for (var i = 0; i < 2; i++)
        {
            var (delay, color) = (time + i * .07f, i == 0 ? dye.Light : dye.Deep);
            BattleEffects.Add(o, "Ring" + i, BattleEffects.Loop, 1, .4f, (7 + 2 * i) * size, p =>
            {
                p.StartDelay = delay;
                p.StartColor = color;
                p.StartColor2 = color;
                p.SizeOverLife = BattleEffects.Grows();
                p.ColorOverLife = BattleEffects.Fades();
            });
        }
        BattleEffects.Add(o, "Dust", BattleEffects.Wool, (int)(18 * size), .6f, 1, p =>
        {
            p.Shape = EmitShape.Circle;
            p.Radius = .5f;
            p.Arc = 180;
            p.InWorld = true;
            p.Drag = 4;
            p.StartDelay = time;
            (p.StartSpeed, p.StartSize) = (MinMax.Between(5 * size, 14 * size), MinMax.Between(.5f, 1.1f));
            (p.StartColor, p.StartColor2, p.ColorOverLife) = (dye.Deep, dye.Light, BattleEffects.Fades());
        });
        var scraps = BattleEffects.Add(o, "Scraps", Blows.Plain, (int)(8 * size), .9f, .3f, p =>
        {
            var color = SkillThings.ScrapsOf(unit.Name.En);
            BattleEffects.Scatter(p, 1.6f, color);
            p.StartDelay = time;
            p.GravityModifier = 1.1f;
            p.Arc = 180;
            p.StartSize = MinMax.Between(.18f, .34f);
            p.StartLifetime = MinMax.Between(.6f, .95f);
        });
        (scraps.Form, scraps.Mesh) = (ParticleForm.Mesh, SkillThings.Of(unit.Name.En));
    }
}
