using Vantoria.Content.Packing;
using Vantoria.Content.World;

namespace Vantoria.Content.Skills;

/// <summary>
/// The battle skills of all companions: the pattern defines the actions, and the skill level the strength. Each companion has one for a tap in flight
/// and one for later turns.
/// </summary>
internal static class CompanionSkills
{
    public const int Levels = 5;

    /// <summary>How much farther a skill reaches with the weapon that is made for its owner, and how much larger it is seen.</summary>
    public const float WithOwnWeapon = 1.3f;

    public const float Tap = 1.25f;

    /// <summary>Strength of skills for later turns.</summary>
    public const float Turn = Tap * QorPlayerBattleController2.ShareOfTurns;

    /// <summary>
    /// What friends get from a healer, after a kick and in each later turn: with as much each time no foe would be a danger. The skill level follows.
    /// </summary>
    public const string Fed = "Struck", Sipped = "Sipped";

    /// <summary>A rain that reaches so much farther falls on all of the field, also from its edge.</summary>
    public const float OnAll = 3;

    /// <summary>Seconds after which the next one may act at the latest: the blow has landed, the hop back is still to come.</summary>
    const float Rest = 1;

    /// <summary>So long a last blow is looked at before the next one begins: longer when the player has asked for it.</summary>
    const float Seen = .12f, Enjoyed = .2f;

    /// <summary>Whoever is carried along by a blow does so for this time, and stands again before he strikes back.</summary>
    const float Carried = .3f;

    /// <summary>From a foe's being called until something reaches it.</summary>
    public const float Falling = .35f;

    /// <summary>Height of a companion's centre above its feet.</summary>
    public const float Middle = .8f;

    /// <summary>Of stars that rise around a friend: they begin above the middle of the body, or half of them would lie in the ground.</summary>
    public const float AboveCenter = .4f;

    public static IEnumerable<PackStep> Steps => Units.All.Concat(OtherTools.All.Select(tool => tool.Plays)).Select(unit => CommonSkills.Step(Bundle(unit.Job), () =>
        StrikeThings(unit, [
            .. Enumerable.Range(1, Levels).SelectMany(level => (Template[])[.. Make(Tapped, unit, level, Tap), .. Make(ForTurns, unit, level, Turn),
                .. unit.OwnWeapon != null ? WithOwn(unit, level) : []]),
            .. unit.CallTurns > 0 ? Called(unit) : [], .. Hits(unit),
            BattleEffects.Wake("Wake", unit.Attribute), BattleEffects.Cast("Cast", unit.Pattern, unit.Attribute),
            .. SkillShows.Make(unit, CompanionMove.BlowOf(unit.Pattern)), .. unit.MoreSkills?.Invoke(unit) ?? [],
            .. unit.Knacks.SelectMany(knack => knack.Needs?.Invoke(unit) ?? [])]), inputs =>
    {
        inputs.Add($"{unit.Pattern}{unit.Verb}{unit.Attribute}{unit.CallTurns}{unit.OwnWeapon != null}");
        if (unit.MoreSkills != null)
            inputs.AddFiles("World/Families", "*.cs");
        if (OtherTools.Find(unit.Job) != null)
            inputs.AddFile("Art/Clothing/OtherThings.cs");
    }));

    /// <summary>
    /// Whatever strikes foes strikes crates and levers, too, and everything that falls on one. A part that looks for its next target looks for foes.
    /// </summary>
    static Template[] StrikeThings(UnitDef unit, Template[] made)
    {
        var findsWeakSpots = unit.Knacks.Any(knack => knack.FindsWeakSpots);
        foreach (var template in made)
        {
            foreach (var blow in template.GetAllBelow<StrikingElement>(inactive: true))
                blow.findsWeakPoints = findsWeakSpots;
            if (template.Get<QorSkill2>() is { hitEnemy: true } skill && template.GetAllBelow<StrikingElement>(inactive: true).Length > 0
                && !template.GetAllBelow<QorSkillBaseElement2>(inactive: true).Any(element => element is QorSkillAreaTargetElement2
                    or QorSkillAreaRangeTargetElement2 or QorSkillAreaTargetNodeGenerateElement2 or QorSkillTargetSpawnElement2 or FanElement))
            {
                skill.hitGimmick = true;
            }
        }
        // What somebody has called acts right after him.
        if (made.Any(template => template.Get<QorSummonBattleController2>() != null))
        {
            foreach (var template in made)
                template.Get<QorSkill2>()?.leadTime = 0;
        }
        return made;
    }

    /// <summary>Of the skills after a kick.</summary>
    public const string Tapped = "Tap";

    /// <summary>The names of skills that are only for later turns end so: they are as weak as these already.</summary>
    public const string ForTurns = "Turn";

    /// <summary>Of the skills that all have with the weapon that is made for them: after a kick, and in later turns.</summary>
    public const string OwnSkill = "Own", OwnTurn = "OwnTurn";

    public static string Bundle(int job) => $"P_Skill_{job:D3}";

    /// <summary>Asset names by level, in the order that units expect.</summary>
    public static string[] Names(int job, string name) => [.. Enumerable.Range(1, Levels).Select(level => $"{Bundle(job)}:{name}{level}")];

    /// <summary>Asset name for units that the player can call.</summary>
    public static string Call(int job) => $"{Bundle(job)}:Call1";

    /// <summary>Another version of the usual skill at each level, for units whose class sometimes plays a different one.</summary>
    /// <param name="strength">Strength; that of a tap is 1.25.</param>
    /// <param name="moves">Replaces the usual actions.</param>
    /// <param name="farther">How much farther it reaches; as much as it is larger unless it is told.</param>
    public static IEnumerable<Template> Again(UnitDef unit, string name, float strength, float larger, Action<CompanionMove>? moves = null,
        float? farther = null) =>
        Enumerable.Range(1, Levels).SelectMany(level => Make(name, unit, level, strength, farther ?? larger, larger, moves));

    /// <summary>The answer to a blow. It lands on whoever has struck, however far away.</summary>
    /// <param name="shown">The effect that is seen there.</param>
    public static IEnumerable<Template> Answers(UnitDef unit, string name, float strength, string shown) => Again(unit, name, strength, 1, move =>
    {
        var answer = move.Brings("Lands", .7f, lands =>
        {
            lands.Shows(0, shown);
            lands.Quake(.2f, .2f);
            lands.Answers(.2f, 2 * move.Reach, move.Power, move.Struck, move.StruckWeak);
        }, lands => (lands.hitEnemy, lands.hitGimmick, lands.linkMode) = (true, true, LinkMode.Custom));
        move.Skill.Motion(0, "attack3");
        move.Skill.Sound(.1f, "P_SE_Whoosh_3");
        // Its owner may look at somebody else by then.
        var begins = move.Skill.StartsAtTarget(.3f, answer);
        (begins.spawnBasePosition, begins.staysWithTarget) = (QorSkillVectorSpawnElement.SpawnBasePosition.SkillTargetPosition, true);
    });

    /// <summary>The same at one level only, which is part of the name.</summary>
    public static IEnumerable<Template> Once(UnitDef unit, string name, int level, float strength, Action<CompanionMove>? moves = null) =>
        Make(name, unit, level, strength, moves: moves);

    /// <summary>For neighbours who help the party with a companion's skill: they never leave their place, so it reaches much farther.</summary>
    public const string Afar = "Afar" + ForTurns;

    /// <param name="moves">Replaces the usual actions.</param>
    public static IEnumerable<Template> FromAfar(UnitDef unit, float farther = 2, Action<CompanionMove>? moves = null) =>
        Enumerable.Range(1, Levels).SelectMany(level => Make(Afar, unit, level, Turn, farther, moves: moves));

    /// <summary>Wherever the last throws have left it, it reaches whoever is there: the next call is many throws away.</summary>
    static Template[] Called(UnitDef unit)
    {
        const float all = SkillKit.WholeField;
        // Whoever is light because its class adds much to a tap has nothing but the pattern here.
        const float pattern = .85f;
        var made = Make("Call", unit, 1, 1.6f * MathF.Max(1, pattern / SkillWeights.Of(unit)), all / 3);
        foreach (var looks in made[0].GetAllBelow<QorSkillBaseElement2>(inactive: true))
        {
            switch (looks)
            {
                case QorSkillAreaTargetElement2 sky:
                    sky.areaLength = all;
                    break;
                case QorSkillAreaTargetNodeGenerateElement2 next:
                    next.searchAreaSize = new(all);
                    break;
                case QorSkillSearchTargetsSpawnElement any:
                    any.m_SkillTargetSelector.areaWidth = all;
                    break;
                case QorSkillTriangleTargetSpawnElement2 fan:
                    fan.targetRange = fan.generateSkills[^1].range = all;
                    break;
            }
        }
        return made;
    }

    static IEnumerable<Template> WithOwn(UnitDef unit, int level)
    {
        var (power, reach) = SkillWeights.WithOwnWeapon(unit);
        Template[] made =
            [.. Make(OwnSkill, unit, level, Tap * power, reach, WithOwnWeapon), .. Make(OwnTurn, unit, level, Turn * power, reach, WithOwnWeapon)];
        // What is sent has the strength of its owner and not of the skill.
        foreach (var template in made)
            template.Get<QorSkill2>()?.sentShare *= power;
        return made;
    }

    /// <summary>What a skill level is worth, for blows and for help.</summary>
    internal static float Grown(int level) => .85f + .15f * level;

    /// <summary>
    /// For a blow beside the pattern whose skill is the same at any level: it is as strong as told for owners of the first one, and grows with them.
    /// </summary>
    public static void GrowsWithOwner(this QorSkillSphereHitElement2 blow)
    {
        (blow.useExCustomSkillInfo, blow.exCustomInfoTarget) = (true, QorSkillSphereHitElement2.ExCustomInfoTarget.TopOwner);
        blow.exSkillInfos = [.. Enumerable.Range(1, Levels).Select(level => new QorSkillSphereHitElement2.ExSkillInfo
        {
            atkPowerRate = blow.atkPowerRate * Grown(level),
            normalHitSkillAssetName = blow.normalHitSkillAssetName,
            weakHitSkillAssetName = blow.weakHitSkillAssetName,
        })];
    }

    /// <returns>The skill and those that it starts.</returns>
    static Template[] Make(string name, UnitDef unit, int level, float strength, float farther = 1, float size = 1,
        Action<CompanionMove>? moves = null)
    {
        List<Template> parts = [];
        // The balance of a shot counts several hits: the unit's own and those of all friends who act after it.
        var power = 1.7f * strength * Grown(level) * SkillWeights.Of(unit);
        var reach = (1 + .06f * level) * farther;
        var made = SkillKit.Skill(name + level, 1.5f, skill =>
        {
            skill.Face(0, QorAvatar.LooksType.Attack, 1.2f);
            skill.Keeps(Bundle(unit.Job) + ":Wake", .7f, Middle);
            skill.Sound(0, "P_SE_Skill_" + (int)unit.Attribute);
            var move = new CompanionMove(skill, name + level, unit, level, power, reach) { Helping = (strength < Tap ? Sipped : Fed) + level };
            if (moves != null)
                moves(move);
            else
                move.Fill();
            if (unit.Pattern == SkillPattern.Heal)
                move.Splashes();
            parts = move.Parts;
            if (unit.Verb != SkillVerb.None)
                SkillShows.Play(skill, unit, size, move.Show);
        }, skill =>
        {
            skill.hitEnemy = unit.Pattern != SkillPattern.Heal;
            skill.hitGimmick = unit.Pattern != SkillPattern.Heal;
            skill.hitFriend = unit.Pattern == SkillPattern.Heal;
            skill.intervalTime = Rest;
        });
        var isForTurns = name.EndsWith(ForTurns, StringComparison.Ordinal);
        // Who brings his own steps knows how long they take.
        if (made.Get<QorSkill2>()!.intervalTime == Rest)
        {
            // What friends get from one may make the blow of the next stronger, and what flies off by itself strikes later than anybody knows.
            made.GivesWay(!isForTurns ? Enjoyed : unit.Pattern is SkillPattern.Shove or SkillPattern.Pull ? Carried : Seen,
                isForTurns && unit.Pattern != SkillPattern.Heal && !unit.Knacks.Any(knack => knack.IsForFriends || knack.Needs != null));
        }
        if (isForTurns)
        {
            foreach (var template in parts.Prepend(made))
                template.Get<QorSkill2>()?.ownShare = QorPlayerBattleController2.ShareOfTurns;
        }
        return [made, .. parts];
    }

    /// <summary>The skills that the first ones start on others.</summary>
    static IEnumerable<Template> Hits(UnitDef unit) =>
    [
        .. PatternHits(unit),
        .. unit.Pattern != SkillPattern.Heal && unit.HasOwnBlow
            ? (Template[])[Bites(unit, CompanionMove.Bitten)] : [],
    ];

    /// <summary>The blow of a companion whose blows are more than damage.</summary>
    public static Template Bites(UnitDef unit, string name, Action<SceneObject>? otherwise = null) =>
        CommonSkills.Blow(name, "P_SE_Hit_Heavy_1", .1f, .35f, blow =>
        {
            Harm(unit, blow);
            otherwise?.Invoke(blow);
        });

    static IEnumerable<Template> PatternHits(UnitDef unit) => unit.Pattern switch
    {
        SkillPattern.Homing => [BattleEffects.Seek("Seek", unit.Attribute)],
        SkillPattern.Line => [SkillKit.Skill("Track", .6f, skill => skill.Shows(0, "Knock", .25f))],
        SkillPattern.Wall => [StandingWall.Make(Bundle(unit.Job) + ":Wall")],
        SkillPattern.Pull => [Moves(unit, -2.4f)],
        SkillPattern.Shove => [Moves(unit, 3.2f)],
        SkillPattern.Poison => [Poisons(unit)],
        SkillPattern.TimeStop => [HoldsStill(unit)],
        SkillPattern.Heal => Enumerable.Range(1, Levels).SelectMany(level => (Template[])
            [Heals(unit, Fed + level, HealedAt(level)), Heals(unit, Sipped + level, SippedAt(level))]),
        _ => [],
    };

    /// <summary>Share of their hit points that a healer gives friends after a kick.</summary>
    public static float HealedAt(int level) => .12f * Grown(level);

    /// <summary>The same in each later turn.</summary>
    public static float SippedAt(int level) => .04f * Grown(level);

    /// <summary>The skill that a tap starts, and those that it starts itself.</summary>
    public static Template[] AtLevel(UnitDef unit, int level) => Make(Tapped, unit, level, Tap);

    static Template Heals(UnitDef unit, string name, float share) => SkillKit.Skill(name, 1, skill =>
    {
        skill.At<QorSkillRecoveryElement2>(0, heal => heal.recoveryRitu = share);
        skill.Shows(0, "Heal", AboveCenter);
        skill.Sound(0, "P_SE_Heal");
        foreach (var knack in unit.Knacks)
            knack.Leaves?.Invoke(skill);
    });

    static Template Moves(UnitDef unit, float along) => Struck(unit, skill => skill.Carries(.08f, along, Carried));

    static Template HoldsStill(UnitDef unit) => Struck(unit, skill =>
    {
        Knacks.Marks.Holds(skill, .1f);
        skill.Shows(.1f, "Sink");
        skill.Sound(.1f, "P_SE_Debuff");
    });

    static Template Poisons(UnitDef unit) => Struck(unit, skill =>
    {
        skill.At<QorSkillPoisonBuffElement2>(.1f, poison =>
            poison.buffTurnEndSkillNameS = poison.buffTurnEndSkillNameM = poison.buffTurnEndSkillNameL = CommonSkills.Poisoned);
        skill.Shows(.1f, "Venom");
        skill.Sound(.1f, "P_SE_Debuff");
    });

    /// <summary>Damage with the companion's additional effects.</summary>
    public static void Harm(UnitDef unit, SceneObject blow)
    {
        if (unit.Knacks.FirstOrDefault(knack => knack.Wounds != null) is { } own)
            own.Wounds!(blow);
        else if (unit.StrikesWithItsSide)
            blow.At<QorSkillNewAttributeDamageElement2>(0);
        else
            blow.At<QorSkillDamageElement2>(0);
        foreach (var knack in unit.Knacks)
        {
            knack.Leaves?.Invoke(blow);
            if (knack.Sign != null)
                Knacks.Signs.Show(blow, knack.Sign);
        }
    }

    static Template Struck(UnitDef unit, Action<SceneObject> more) => SkillKit.Skill("Struck", 1, skill =>
    {
        Harm(unit, skill);
        skill.At<QorSkillHitStopElement2>(0, stop => stop.pauseTime = .075f);
        skill.Sound(0, "P_SE_Hit_Light_2");
        more(skill);
    }, skill => skill.hitStopRunning = true);
}
