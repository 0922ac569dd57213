using Vantoria.Content.World;
using Order = Vantoria.Game.Battle.Skills.Targets.Search.QorSkillAreaTargetElement2.TargetSelectMode;

namespace Vantoria.Content.Skills;

/// <summary>Builds a companion's skill by its pattern.</summary>
/// <param name="name">Name of the template.</param>
internal sealed class CompanionMove(SceneObject skill, string name, UnitDef unit, int level, float power, float reach)
{
    /// <summary>Name of the blow with additional effects.</summary>
    public const string Bitten = "Bitten";

    /// <summary>So often a ring strikes all that it meets, and so many things fall from above or seek their foe.</summary>
    public const int Rings = 3, Drops = 5, Seekers = 3;

    const float Middle = CompanionSkills.Middle;

    /// <summary>Times at which the strikes of the clips hit.</summary>
    const float Sweep = .33f, Slam = .58f, Landing = .68f;

    /// <summary>When the first foe is called, and how long after it the next one.</summary>
    public const float RainFrom = .4f, SeekFrom = .2f, CallEvery = .12f;

    /// <summary>Distance of a wall from its owner: nearer it would be in the way of the party.</summary>
    const float BehindFoes = 7.5f;

    public SceneObject Skill => skill;

    /// <summary>Skills and things that this one starts or sends.</summary>
    public List<Template> Parts { get; } = [];

    public string Name => name;

    /// <summary>Played with the weapon that is made for its owner.</summary>
    public bool IsOwn => name.StartsWith(CompanionSkills.OwnSkill, StringComparison.Ordinal);

    /// <summary>Begins in mid-air, where its owner was tapped; the others begin on the ground.</summary>
    public bool IsTap => name.StartsWith(CompanionSkills.Tapped, StringComparison.Ordinal);

    /// <summary>Played by itself in each turn after the kick.</summary>
    public bool IsForTurns => name.Contains(CompanionSkills.ForTurns, StringComparison.Ordinal);

    public UnitDef Unit => unit;

    /// <summary>From 1 to 5.</summary>
    public int Level => level;

    public float Power => power;

    public float Reach => reach;

    /// <summary>The skill that runs on friends whom a healer helps.</summary>
    public required string Helping { get; init; }

    /// <summary>The picture of the skill.</summary>
    public string Show { get; set; } = SkillShows.Usual;

    /// <summary>Skills that run on its targets.</summary>
    public string Struck => StruckBy(unit, CommonSkills.Struck);

    public string StruckWeak => StruckBy(unit, CommonSkills.StruckWeak);

    public string StruckHard => StruckBy(unit, CommonSkills.StruckHard);

    public static string StruckBy(UnitDef unit, string usual) =>
        unit.HasOwnBlow ? $"{CompanionSkills.Bundle(unit.Job)}:{Bitten}" : usual;

    /// <summary>When a pattern that a thing can show begins to strike.</summary>
    public static float BlowOf(SkillPattern pattern) => pattern switch
    {
        SkillPattern.Ring or SkillPattern.Line or SkillPattern.Pull or SkillPattern.TimeStop or SkillPattern.Poison => Sweep,
        SkillPattern.Rain => RainFrom + CompanionSkills.Falling,
        SkillPattern.Homing => SeekFrom + CompanionSkills.Falling,
        SkillPattern.Leap => Landing,
        _ => Slam,
    };

    /// <summary>For companions with a skill item its effect comes first.</summary>
    void Casts(float time, float y, float z = 0)
    {
        if (unit.Verb == SkillVerb.None)
            skill.Shows(time, Own("Cast"), y, z);
    }

    /// <summary>
    /// How many things it sends at this level. They are as strong at any level, so where a level brings no further one, each is stronger instead.
    /// </summary>
    public int Number(Func<int, int> at)
    {
        skill.Get<QorSkill2>()!.sentShare = ShareOf(level, at);
        return at(level);
    }

    /// <summary>Strength of each thing that is sent at this level.</summary>
    /// <param name="at">Their number, by level.</param>
    public static float ShareOf(int level, Func<int, int> at) => 1 + .12f * Enumerable.Range(1, level - 1).Count(lower => at(lower) == at(level));

    /// <summary>As above, and with the weapon that is made for its owner one more. Together they are stronger then, but not twice as strong.</summary>
    public int NumberAndOwn(Func<int, int> at)
    {
        const float together = 1.25f;
        var usual = Number(at);
        if (!IsOwn)
            return usual;
        skill.Get<QorSkill2>()!.sentShare *= together * usual / (usual + 1);
        return usual + 1;
    }

    /// <summary>
    /// Strength of each blow for those who strike once more with each level: all together they grow as others do, and not eightfold.
    /// </summary>
    public static float EachOfMore(int level) => 1.45f * MathF.Pow(level, -.7f);

    public string Own(string name) => $"{CompanionSkills.Bundle(unit.Job)}:{name}";

    /// <summary>Adds another skill that this one starts, with the same strength.</summary>
    /// <returns>Its asset name.</returns>
    public string Brings(string part, float seconds, Action<SceneObject> elements, Action<QorSkill2>? set = null)
    {
        Parts.Add(SkillKit.Skill(name + part, seconds, elements, set));
        return Own(name + part);
    }

    /// <summary>What a companion's skill does beside its blow, for skills that take its place now and then, too.</summary>
    public static void AddKnacks(SceneObject skill, UnitDef unit)
    {
        foreach (var knack in unit.Knacks)
            knack.Adds?.Invoke(skill, unit);
    }

    public void Fill()
    {
        var way = unit.Knacks.FirstOrDefault(knack => knack.Moves != null);
        // Usual leaps have a way of their own back to the foes.
        if (way != null || unit.Pattern != SkillPattern.Leap)
            skill.TurnsBackPastAll();
        AddKnacks(skill, unit);
        if (unit.Knacks.Any(knack => knack.SendsMore))
            skill.Get<QorSkill2>()!.sentShare = CompanionSkills.Grown(level);
        if (way != null)
            way.Moves!(this);
        else
            FollowPattern();
    }

    void FollowPattern()
    {
        switch (unit.Pattern)
        {
            case SkillPattern.Blast:
                Pounds(0);
                Strikes(Slam, 3 * reach, 1.5f * power, StruckHard, StruckWeak).From(Middle);
                break;
            case SkillPattern.Line:
                Runs();
                break;
            case SkillPattern.Ring:
                Spins();
                break;
            case SkillPattern.Rain:
                skill.Motion(0, "attack2");
                Casts(.2f, Middle);
                skill.Sound(.2f, "P_SE_Whoosh_1");
                var visitsEach = unit.Knacks.Any(knack => knack.VisitsEach);
                // Weapons that are made for somebody promise their powder and rain to the whole field.
                Calls(RainFrom, Drops, visitsEach ? SkillKit.WholeField : 5 * reach, .42f * power, visitsEach || IsOwn ? Order.Random2 : Order.Random1);
                break;
            case SkillPattern.Homing:
                skill.Motion(0, "attack3");
                Casts(.1f, Middle);
                Calls(SeekFrom, Seekers, 6 * reach, .6f * power, Order.NearToFar);
                break;
            case SkillPattern.Shove:
                skill.TurnsToTarget();
                Touches("attack2", Slam, "P_SE_Whoosh_3", 3.4f);
                break;
            case SkillPattern.Pull:
                skill.TurnsToTarget();
                Touches("attack1", Sweep, "P_SE_Whoosh_1", 5);
                break;
            case SkillPattern.Poison or SkillPattern.TimeStop:
                Touches("attack1", Sweep, "P_SE_Whoosh_1", 3.4f);
                break;
            case SkillPattern.Leap:
                Leaps();
                break;
            case SkillPattern.Heal:
                Heals();
                break;
            case SkillPattern.Wall:
                RaisesWall();
                break;
        }
    }

    StrikingElement Strikes(float time, float radius, float strength, string struck, string struckWeak)
    {
        if (unit.Knacks.FirstOrDefault(knack => knack.Shape != null) is not { } own)
            return skill.Strikes(time, radius, strength, struck, struckWeak);
        var blow = own.Shape!(skill, time, radius);
        blow.atkPowerRate = strength;
        blow.normalHitSkillAssetName = struck;
        blow.weakHitSkillAssetName = struckWeak;
        blow.hitSkillPosition = HitSkillPos.HitPoint;
        if (blow is QorSkillSphereHitRangeAtkPowerElement near)
            near.atkPowerRateMinMax *= strength;
        return blow;
    }

    void Pounds(float ahead)
    {
        skill.Motion(0, "attack2");
        skill.Sound(Slam - .1f, "P_SE_Whoosh_3");
        Casts(Slam, Middle, ahead);
        skill.Quake(Slam, .2f);
    }

    /// <summary>Something runs ahead of the unit, strikes all that it passes and leaves its track on the ground.</summary>
    void Runs()
    {
        const float seconds = .45f;
        skill.Motion(0, "attack1");
        skill.Sound(Sweep, "P_SE_Whoosh_2");
        Casts(Sweep, Middle, .5f);
        var run = skill.At<QorSkillMovingHitElement2>(Sweep, hit =>
        {
            hit.keepTime = seconds;
            hit.findsHeight = true;
            hit.hitRadius = 1.1f;
            hit.atkPowerRate = 1.25f * power;
            hit.normalHitSkillAssetName = Struck;
            hit.weakHitSkillAssetName = StruckWeak;
            hit.itemHit = true;
            hit.hitSkillPosition = HitSkillPos.HitPoint;
        }).From(Middle);
        run.Object.With<ClipPlayer>(player => player.Clips = [player.Default = new()
        {
            Name = skill.Name,
            Length = seconds,
            Wrap = WrapMode.ClampForever,
            Tracks = [new() { Target = "position", Curves = [Curve.Constant(0), Curve.Constant(Middle), Curve.Line(0, 0, seconds, 6 * reach)] }],
        }]);
        // The wave's effects move along with it.
        skill.Every<QorSkillExParticleElement2>(.09f, 5, Sweep, wave => (wave.particleName, wave.linkMode, wave.linkTarget) =
            (BattleEffects.Bundle + ":Wave", LinkMode.NodeTrace, run.Transform)).From(Middle);
        const int steps = 6;
        skill.Every<QorSkillGroundFitSpawnElement2>(seconds / steps, steps, Sweep, track =>
            (track.spawnAssetNames, track.spawnWidth, track.checkCharacter) = ([Own("Track")], 6 * reach / steps, false)).From(.2f, .5f);
    }

    void Spins()
    {
        skill.Motion(0, "attack1");
        skill.Sound(Sweep, "P_SE_Gift_Ring");
        Casts(Sweep, Middle);
        skill.Every<QorSkillSphereHitElement2>(.18f, Rings, Sweep + .05f, ring =>
        {
            ring.hitRadius = 4 * reach;
            ring.atkPowerRate = .5f * power;
            ring.normalHitSkillAssetName = Struck;
            ring.weakHitSkillAssetName = StruckWeak;
            ring.hitSkillPosition = HitSkillPos.HitPoint;
        }).From(Middle);
    }

    void Calls(float time, int count, float area, float strength, Order order)
    {
        var falls = Brings("Falls", .8f, drop =>
        {
            if (SkillShows.FallsOnEach(unit.Verb))
                SkillShows.PlayFall(drop, unit);
            else if (unit.Pattern == SkillPattern.Homing)
                drop.Shows(0, Own("Seek"), Middle);
            else
                drop.Shows(0, unit.Attribute switch { World.Attribute.Flame => "Ember", World.Attribute.Water => "Drop", _ => "Leaf" });
            drop.Strikes(CompanionSkills.Falling, 1.1f, strength, Struck, StruckWeak);
        }, drop => drop.hitEnemy = true);
        skill.Every<QorSkillAreaTargetElement2>(CallEvery, count, time, call =>
            (call.areaLength, call.generateSkillAssetNames, call.targetSelectMode) = (area, [falls], order));
    }

    /// <summary>Its consequences are part of the skill that runs on the target, also where that was hit at a weak point.</summary>
    void Touches(string clip, float time, string sound, float radius)
    {
        skill.Motion(0, clip);
        skill.Sound(time - .1f, sound);
        Casts(time, Middle, 1);
        Strikes(time, radius * reach, power, Own("Struck"), Own("Struck")).From(Middle, 1);
    }

    void Leaps()
    {
        const float height = 3.2f;
        if (unit.Verb == SkillVerb.None && IsTap)
        {
            LeapsDown(height);
            return;
        }
        if (unit.Verb == SkillVerb.None)
        {
            skill.Motion(0, "jump", WrapMode.Loop);
            skill.Motion(.72f, "land");
            skill.At<QorSkillMovingElement2>(0, up => (up.movingPosition, up.hokanTime) = (new(0, height, 0), .4f));
            skill.At<QorSkillMovingElement2>(.45f, down => (down.movingPosition, down.hokanTime) = (new(0, -height, 0), .22f));
            skill.Shows(0, "Puff", .1f);
        }
        else
            // The thing leaps instead.
            skill.Motion(0, "attack2");
        Lands();
    }

    /// <summary>From where its owner was tapped to the ground below: a landing in mid-air is none.</summary>
    void LeapsDown(float height)
    {
        var radius = 3.6f * reach;
        var self = skill.Get<QorSkill2>()!;
        // The next one waits until it has landed.
        (self.intervalTime, self.stopAnimationAtTheEnd) = (1.1f, true);
        skill.Motion(0, "jump", WrapMode.Loop);
        skill.Shows(0, "Puff", .1f);
        skill.Sound(.3f, "P_SE_Whoosh_3");
        skill.At<QorSkillLandingMoveElement2>(0, leap =>
        {
            (leap.jumpHeight, leap.moveTime, leap.extendSkilEndTime) = (height, .7f, true);
            leap.landingReach = radius;
            // Straight down, and not onto a board above its head.
            (leap.landingSearchPos, leap.landingSearchWidth) = (new(0, .5f, 0), new(2, -2));
            // Beside a foe: in one it would be pressed into the ground.
            leap.hitEnemyAndGimmick = true;
            leap.landingSkillName = Brings("Lands", .7f, lands =>
            {
                lands.Motion(0, "land");
                lands.Shows(0, Own("Cast"), .3f);
                lands.Quake(0, .3f);
                lands.Strikes(0, radius, 1.5f * power, StruckHard, StruckWeak).From(.5f);
            }, lands => lands.hitEnemy = lands.hitGimmick = true);
        });
    }

    /// <summary>For those whose class makes the leap.</summary>
    public void Lands()
    {
        skill.Sound(.45f, "P_SE_Whoosh_3");
        Casts(Landing, .3f);
        skill.Quake(Landing, .3f);
        // Up to the second of a row, also at the first level.
        skill.Strikes(Landing, 3.6f * reach, 1.5f * power, StruckHard, StruckWeak).From(.5f);
    }

    void Heals()
    {
        skill.Motion(0, "win");
        skill.Shows(.3f, Own("Cast"), Middle);
        skill.At<QorSkillSphereHitElement2>(.4f, heal =>
        {
            heal.reachesWaiting = true;
            heal.hitRadius = SkillKit.WholeField;
            heal.normalHitSkillAssetName = Own(Helping);
            heal.weakHitSkillAssetName = Own(Helping);
            heal.hitSkillPosition = HitSkillPos.HitCharacterCenter;
        }).From(Middle);
    }

    /// <summary>Healing also hurts enemies, because healers are sometimes alone with them.</summary>
    public void Splashes() => skill.At<QorSkillSpawnElement2>(.45f, hot =>
    {
        // With a target it would strike nobody else.
        hot.copyTargetID = false;
        // Where the healer was tapped, as with all others: in flight it would be carried past the foes.
        hot.inWorldSpace = true;
        hot.spawnAssetNames = [Brings("Splash", .6f, splash =>
        {
            splash.Shows(0, "Splash", Middle, 1.2f);
            splash.Strikes(.02f, 4 * reach, .65f * power, CommonSkills.Struck).From(Middle, 1.2f);
        }, splash => splash.hitEnemy = splash.hitGimmick = true)];
    });

    void RaisesWall()
    {
        Pounds(1);
        skill.Strikes(Slam, 2.8f * reach, 1.2f * power, StruckHard, StruckWeak).From(Middle, 1);
        foreach (var part in (string[])[Own("Wall"), Brings("Dust", .6f, dust => dust.Shows(0, "Puff", .2f))])
            skill.At<QorSkillSpawnElement2>(Slam, spawn => (spawn.spawnAssetNames, spawn.positionAdjustMode) =
                ([part], QorSkillSpawnElement2.PositionAdjustMode.BehindEnemies)).From(0, BehindFoes);
    }
}
