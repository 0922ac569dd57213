using Vantoria.Content.Packing;
using Vantoria.Content.World;

namespace Vantoria.Content.Skills;

/// <summary>
/// The battle skills of all companions: what a trade does follows from its pattern, how strong it is from its skill level. Each has one for a
/// tap in its flight and one for every later turn.
/// </summary>
internal static class CompanionSkills
{
    const int Levels = 5;

    /// <summary>Whoever is called stands at the edge of the field, and reaches all of it.</summary>
    const float CallReach = 3;

    /// <summary>Seconds after which the next one may act: the blow has landed, the hop back is still to come.</summary>
    const float Rest = 1;

    /// <summary>Where a wall stands, from whoever raises it: nearer it would be in the way of the party.</summary>
    const float BehindFoes = 7.5f;

    /// <summary>Of a companion above its feet.</summary>
    const float Middle = .8f;

    /// <summary>When the blows of the clips touch.</summary>
    const float Sweep = .33f, Slam = .58f;

    public static IEnumerable<PackStep> Steps => Units.All.Select(unit => CommonSkills.Step(Bundle(unit.Job), () =>
        [.. Enumerable.Range(1, Levels).SelectMany(level => (Template[])[Make("Tap", unit, level, 1.25f), Make("Turn", unit, level, 1)]),
            .. unit.CallTurns > 0 ? (Template[])[Make("Call", unit, 1, 1.6f, CallReach)] : [], .. Hits(unit),
            BattleEffects.Wake("Wake", unit.Attribute), BattleEffects.Cast("Cast", unit.Pattern, unit.Attribute)]));

    public static string Bundle(int job) => $"P_Skill_{job:D3}";

    /// <summary>By level, as units want them.</summary>
    public static string[] Names(int job, string name) => [.. Enumerable.Range(1, Levels).Select(level => $"{Bundle(job)}:{name}{level}")];

    /// <summary>For units that the player can call.</summary>
    public static string Call(int job) => $"{Bundle(job)}:Call1";

    static Template Make(string name, UnitDef unit, int level, float strength, float farther = 1)
    {
        // A kick is reckoned as several blows: the unit's own and those of all friends that act after it.
        var power = 1.7f * strength * (.85f + .15f * level);
        var reach = (1 + .06f * level) * farther;
        return SkillKit.Skill(name + level, 1.5f, skill =>
        {
            skill.Face(0, QorAvatar.LooksType.Attack, 1.2f);
            skill.Shows(0, Bundle(unit.Job) + ":Wake", Middle);
            skill.Sound(0, "P_SE_Skill_" + (int)unit.Attribute);
            Fill(skill, unit, power, reach);
        }, skill => (skill.hitEnemy, skill.hitGimmick, skill.hitFriend, skill.intervalTime) =
            (unit.Pattern != SkillPattern.Heal, unit.Pattern != SkillPattern.Heal, unit.Pattern == SkillPattern.Heal, Rest));
    }

    static void Fill(SceneObject skill, UnitDef unit, float power, float reach)
    {
        var (own, cast) = (Bundle(unit.Job) + ":Struck", Bundle(unit.Job) + ":Cast");
        switch (unit.Pattern)
        {
            case SkillPattern.Blast:
                skill.Motion(0, "attack2");
                skill.Sound(Slam - .1f, "P_SE_Whoosh_3");
                skill.Shows(Slam, cast, Middle);
                skill.Quake(Slam, .2f);
                skill.Strikes(Slam, 3 * reach, 1.5f * power, CommonSkills.StruckHard).From(.8f);
                break;
            case SkillPattern.Line:
                skill.Motion(0, "attack1");
                skill.Sound(Sweep, "P_SE_Whoosh_2");
                skill.Shows(Sweep, cast, Middle, .5f);
                Runs(skill, Sweep, 9 * reach, .45f, 1.1f, 1.25f * power, CommonSkills.Struck);
                break;
            case SkillPattern.Ring:
                skill.Motion(0, "attack1");
                skill.Sound(Sweep, "P_SE_Gift_Ring");
                skill.Shows(Sweep, cast, Middle);
                skill.Every<QorSkillSphereHitElement2>(.18f, 3, Sweep + .05f, ring =>
                    (ring.hitRadius, ring.atkPowerRate, ring.normalHitSkillAssetName, ring.weakHitSkillAssetName, ring.hitSkillPosition) =
                        (4 * reach, .5f * power, CommonSkills.Struck, CommonSkills.StruckWeak, HitSkillPos.HitPoint)).From(.8f);
                break;
            case SkillPattern.Rain:
                skill.Motion(0, "attack2");
                skill.Shows(.2f, cast, Middle);
                skill.Sound(.2f, "P_SE_Whoosh_1");
                Calls(skill, .4f, 5, 9 * reach, .42f * power, Bundle(unit.Job) + ":Rain", QorSkillAreaTargetElement2.TargetSelectMode.Random1);
                break;
            case SkillPattern.Homing:
                skill.Motion(0, "attack3");
                skill.Shows(.1f, cast, Middle);
                Calls(skill, .2f, 3, 12 * reach, .6f * power, Bundle(unit.Job) + ":Rain", QorSkillAreaTargetElement2.TargetSelectMode.NearToFar);
                break;
            case SkillPattern.Pull or SkillPattern.Shove or SkillPattern.Poison or SkillPattern.TimeStop:
                skill.Motion(0, unit.Pattern == SkillPattern.Shove ? "attack2" : "attack1");
                var time = unit.Pattern == SkillPattern.Shove ? Slam : Sweep;
                skill.Sound(time - .1f, unit.Pattern == SkillPattern.Shove ? "P_SE_Whoosh_3" : "P_SE_Whoosh_1");
                skill.Shows(time, cast, Middle, 1);
                skill.Strikes(time, (unit.Pattern == SkillPattern.Pull ? 5 : 3.4f) * reach, power, own).From(.8f, 1);
                break;
            case SkillPattern.Leap:
                skill.Motion(0, "jump", WrapMode.Loop);
                skill.Motion(.72f, "land");
                skill.At<QorSkillMovingElement2>(0, up => (up.movingPosition, up.hokanTime) = (new(0, 3.2f, 0), .4f));
                skill.At<QorSkillMovingElement2>(.45f, down => (down.movingPosition, down.hokanTime) = (new(0, -3.2f, 0), .22f));
                skill.Shows(0, "Puff", .1f);
                skill.Sound(.45f, "P_SE_Whoosh_3");
                skill.Shows(.68f, cast, .3f);
                skill.Quake(.68f, .3f);
                skill.Strikes(.68f, 3.2f * reach, 1.5f * power, CommonSkills.StruckHard).From(.5f);
                break;
            case SkillPattern.Heal:
                skill.Motion(0, "win");
                skill.Shows(.3f, cast, Middle);
                skill.At<QorSkillSphereHitElement2>(.4f, heal =>
                    (heal.hitRadius, heal.normalHitSkillAssetName, heal.weakHitSkillAssetName, heal.hitSkillPosition) =
                        (12, own, own, HitSkillPos.HitCharacterCenter)).From(.8f);
                break;
            case SkillPattern.Wall:
                skill.Motion(0, "attack2");
                skill.Sound(Slam - .1f, "P_SE_Whoosh_3");
                skill.Shows(Slam, cast, Middle, 1);
                skill.Quake(Slam, .2f);
                skill.Shows(Slam, "Puff", .2f, BehindFoes);
                skill.Strikes(Slam, 2.8f * reach, 1.2f * power, CommonSkills.StruckHard).From(.8f, 1);
                skill.At<QorSkillSpawnElement2>(Slam, wall => (wall.spawnAssetNames, wall.positionAdjustMode) =
                    ([Bundle(unit.Job) + ":Wall"], QorSkillSpawnElement2.PositionAdjustMode.Princess)).From(0, BehindFoes);
                break;
        }
    }

    /// <summary>Something runs ahead of the unit and strikes all that it passes.</summary>
    static void Runs(SceneObject skill, float time, float way, float seconds, float radius, float power, string struck)
    {
        var run = skill.At<QorSkillMovingHitElement2>(time, hit => (hit.keepTime, hit.hitRadius, hit.atkPowerRate, hit.normalHitSkillAssetName,
            hit.weakHitSkillAssetName, hit.itemHit, hit.hitSkillPosition) =
            (seconds, radius, power, struck, CommonSkills.StruckWeak, true, HitSkillPos.HitPoint)).From(.8f);
        run.Object.With<ClipPlayer>(player => player.Clips = [player.Default = Way(skill.Name, way, seconds)]);
    }

    static Clip Way(string name, float way, float seconds) => new()
    {
        Name = name,
        Length = seconds,
        Wrap = WrapMode.ClampForever,
        Tracks = [new() { Target = "position", Curves = [Curve.Constant(0), Curve.Constant(.8f), Curve.Line(0, 0, seconds, way)] }],
    };

    static void Calls(SceneObject skill, float time, int count, float reach, float power, string child, QorSkillAreaTargetElement2.TargetSelectMode order) =>
        skill.Every<QorSkillAreaTargetElement2>(.12f, count, time, call =>
            (call.areaLength, call.generateSkillAssetNames, call.targetSelectMode) = (reach, [child], order));

    /// <summary>The skills that the first ones start on others.</summary>
    static IEnumerable<Template> Hits(UnitDef unit) => unit.Pattern switch
    {
        SkillPattern.Rain or SkillPattern.Homing =>
        [
            SkillKit.Skill("Rain", .8f, skill =>
            {
                skill.Shows(0, unit.Pattern == SkillPattern.Homing ? Bundle(unit.Job) + ":Seek" : Falls(unit), unit.Pattern == SkillPattern.Homing ? Middle : 0);
                skill.Strikes(.35f, 1.1f, .5f, CommonSkills.Struck);
            }, skill => skill.hitEnemy = true),
            .. unit.Pattern == SkillPattern.Homing ? (Template[])[BattleEffects.Seek("Seek", unit.Attribute)] : [],
        ],
        SkillPattern.Wall => [StandingWall.Make(Bundle(unit.Job) + ":Wall")],
        SkillPattern.Pull => [Moves(-2.4f)],
        SkillPattern.Shove => [Moves(3.2f)],
        SkillPattern.Poison => [Marks(BuffType.Poison, "Venom", 1)],
        SkillPattern.TimeStop => [Marks(BuffType.Stun, "Sink", 1)],
        SkillPattern.Heal =>
        [
            SkillKit.Skill("Struck", 1, skill =>
            {
                skill.At<QorSkillRecoveryElement2>(0, heal => heal.recoveryRitu = .22f);
                skill.Shows(0, "Heal");
                skill.Sound(0, "P_SE_Heal");
            }),
        ],
        _ => [],
    };

    static Template Moves(float along) => Struck(skill =>
        skill.At<QorSkillMovingElement2>(.08f, move => (move.movingPosition, move.isWorld, move.hokanTime) = (new(0, 0, along), true, .45f)));

    static Template Marks(BuffType buff, string effect, int level) => Struck(skill =>
    {
        skill.At<QorSkillBuffElement2>(.1f, mark => (mark.buffType, mark.buffLevel) = (buff, level));
        skill.Shows(.1f, effect);
        skill.Sound(.1f, "P_SE_Debuff");
    });

    static Template Struck(Action<SceneObject> more) => SkillKit.Skill("Struck", 1, skill =>
    {
        skill.At<QorSkillDamageElement2>(0);
        skill.At<QorSkillHitStopElement2>(0, stop => stop.pauseTime = .075f);
        skill.Shows(0, "Spark");
        skill.Sound(0, "P_SE_Hit_Light_2");
        more(skill);
    }, skill => skill.hitStopRunning = true);

    static string Falls(UnitDef unit) => unit.Attribute switch
    {
        World.Attribute.Flame => "Ember",
        World.Attribute.Water => "Drop",
        _ => "Leaf",
    };
}
