/*
 * Sets up three kinds of unit that run through rows of foes, and builds the skills they use on the
 * way. Weaver, IsElsewhere and FollowsTheScarf write skill names, times and distances into a
 * unit's body data or controller; Weaving, Rows and Scarves build templates under the same names,
 * so the two halves of a pair must be changed together. Cuts is the common blow and lasts a given
 * number of seconds. That number is Through, Along or AlongWithScarf, which the setup also gives
 * to the movement, so that blow and run take equally long.
 */
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Engine.Tweens;
using Order = Vantoria.Game.Battle.Units.Traits.Attacks.QorSearchTargetTriangle.TargetSelectMode;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Companions who go right through their foes. Their classes move them; these skills run on the way.</summary>
internal static class Passing
{
    const float Middle = CompanionSkills.Middle;

    /// <summary>Distance within which they search foes to pass.</summary>
    const float Far = 12;

    /// <summary>Seconds of one way through a foe, and through a whole row.</summary>
    const float Through = .26f, Along = .1f, AlongWithScarf = .2f;

    /// <summary>Of many blows in a row, none may hold her for long.</summary>
    const string Nicked = "Nicked";

    /// <summary>
    /// Rows and Scarves add this template and pass its name to Cuts through move.Own(Nicked); a
    /// list with such a Cuts but without this would name a skill that it does not bring. The two
    /// differ in harms alone: Rows gives CompanionSkills.Harm, Scarves the wounds of Wounds.GoesOn.
    /// Weaves strikes with move.Struck and needs none of this.
    /// </summary>
    static Template Nicks(Action<SceneObject> harms) => CommonSkills.Blow(Nicked, "P_SE_Hit_Light_2", .02f, .15f, harms);

    /// <summary>How often of 100 blows she passes through the attacker.</summary>
    const int Often = 35;

    /// <summary>
    /// Often is told to the player here and handed to Lives.Answers in Weaver, so text and chance
    /// cannot drift apart. Weaves fills the skill, and needs the Rod from Weaving.
    /// </summary>
    public static readonly Knack BackThroughTheNext = new(Words.Joined([Whom.RowTwice, Bubbles.StrikesBack(Often)]))
    {
        Sight = Far, Moves = Weaves,
    };

    /// <summary>
    /// This skill strikes nobody: it has a pose, a puff, a sound and the screen, while the blows
    /// come from the Passes skills which IsElsewhere gives to the controller. Rows must be among
    /// the unit's templates, since Screen is made there.
    /// </summary>
    public static readonly Knack AlongTheRow = new(("Strikes the whole row of foes, there and back, once more with each level.", "並んだ敵をすべて、行きも帰りも攻撃。レベルごとに1往復増える。"))
    {
        Sight = Far,
        Moves = move =>
        {
            var skill = move.Skill;
            (skill.Get<QorSkill2>()!.intervalTime, skill.Get<QorSkill2>()!.endTime) = (.1f, .5f);
            skill.Motion(0, "attack3", blend: 0);
            skill.Shows(.05f, "Puff", Middle);
            skill.Sound(0, "P_SE_Page");
            skill.Keeps(move.Own("Screen"), .5f).offsetX = SkillKit.Front;
        },
    };

    /// <summary>
    /// Text alone, with neither Sight nor Moves: the run is set up in FollowsTheScarf and its blows
    /// are built in Scarves.
    /// </summary>
    public static readonly Knack FollowsHerScarf = new(("Then runs along the row of foes and back, and strikes all of them.", "そのあと、並んだ敵のあいだを往復し、全員を攻撃。"));

    /// <summary>On the weaving unit.</summary>
    public static Action<SceneObject> Weaver(int job) => body => body.With<QorSamuraiGirlsPlayerBodyData>(way =>
    {
        // Weaver knows the unit by its job number and has no UnitDef, so names are looked up here
        // and not with who.SkillNames as in the other setups.
        string[] Skills(string name) => CompanionSkills.Names(job, name);
        way.m_1stTapSkillNames = [.. Skills("Tap")];
        way.m_1stAttackSkillNames = [.. Skills("Turn")];
        way.m_2ndAttackSkillNames = [.. Skills("Next")];
        // Weaving makes Misses once, without a level, so the one name has to fill all five places.
        way.m_1stSukaSkillNames = [.. Enumerable.Repeat($"{CompanionSkills.Bundle(job)}:Misses", 5)];
        Lives.Answers(way.m_CounterSkillSystem, Skills("Answer"), Often);
        (way.m_Enabled2ndCounter, way.m_2ndCounterSkillNames, way.m_EnableEscapeCollider) = (true, [.. Skills("Next")], true);
        (way.m_Search1stAttack.m_TargetSelectMode, way.m_Search2ndAttack.m_TargetSelectMode) = (Order.NearToFar, Order.NearToFar);
        way.m_Search2ndAttack.m_AimWeakPoint = way.m_Search2ndAttack.m_IsHorizontalWeakSearch = true;
        // If one of the great is there, it is the next.
        (way.m_Search2ndAttack.m_TargetPriorityMode, way.m_Search2ndAttack.m_TargetRareType) =
            (DashSearch.PriorityMode.RareType, [QorBattleHpGUI.RareType.Boss, QorBattleHpGUI.RareType.ExBoss, QorBattleHpGUI.RareType.RaidBoss]);
        // Also from above: a tap may come while she flies over them.
        way.m_Search1stAttack.m_SearchTargetTriangle.m_SearchAngle = way.m_Search2ndAttack.m_SearchTargetTriangle.m_SearchAngle = 170;
        way.m_Search1stAttack.m_Offset = way.m_Search2ndAttack.m_Offset = [new(0, 0, 2.4f), new(0, 0, 3.2f), new(0, 0, 4.4f)];
        // She is off the ground when she sets out, and strikes where they were: the targets don't wait for her.
        way.m_HeightFromValueForITweenSystem = .04f;
        way.m_SkillTargetSetMode1stAttack = way.m_SkillTargetSetMode2ndAttack = Dashes.SkillTargetSetMode.TargetIdAndPosition;
        // Both attacks get the one object made here. Its time must stay Through: Weaves keeps the
        // blow out for as long, and turns her round at that moment.
        way.m_Move1stAttack = way.m_Move2ndAttack = new() { m_MoveTime = Through, m_MoveEaseType = EaseType.easeInOutQuad, m_Height = .5f };
    });

    /// <summary>
    /// Next and Answer run the same Weaves and differ in strength, 1.2 against .8. Weaver refers to
    /// both, and to Misses, by these names.
    /// </summary>
    public static IEnumerable<Template> Weaving(UnitDef unit) =>
    [
        .. CompanionSkills.Again(unit, "Next", 1.2f, 1, Weaves), .. CompanionSkills.Again(unit, "Answer", .8f, 1, Weaves),
        SkillKit.Skill("Misses", .6f, skill =>
        {
            skill.Motion(0, "attack1");
            skill.Face(.2f, QorAvatar.LooksType.Hurt, .4f);
            skill.Sound(.1f, "P_SE_Whoosh_1");
        }, skill => skill.intervalTime = .5f),
        Sweeps(unit, "Rod"),
    ];

    /// <summary>
    /// Pairs with Rows. Passes comes by level and is named through SkillNames; Unfolds exists once
    /// and is named through Wards.Own.
    /// </summary>
    public static void IsElsewhere(QorAssassinGirlsPlayerBattleController unit, UnitDef who)
    {
        (unit.Row.attackMoveSkillNames, unit.Row.warpReturnSkillName) = (who.SkillNames("Passes"), Wards.Own(who, "Unfolds"));
        unit.Row.warpMoveTime = .16f;
        unit.Row.warpEndWaitTime = .06f;
        unit.Row.attackMoveTime = Along;
        unit.Row.returnWaitTime = .02f;
        (unit.Row.startDistance, unit.Row.endDistance, unit.extraAtkCounts) = (3, 3, [1, 1, 2, 2, 2]);
    }

    public static IEnumerable<Template> Rows(UnitDef unit) =>
    [
        .. CompanionSkills.Again(unit, "Passes", .4f, 1, move =>
            Cuts(move, Along, CompanionMove.EachOfMore(move.Level), move.Own(Nicked))), Nicks(blow => CompanionSkills.Harm(unit, blow)),
        SkillKit.Skill("Unfolds", .6f, skill =>
        {
            // Waits .16 s, the same as warpMoveTime in IsElsewhere; move both numbers together, or
            // puff and sound no longer fit the warp.
            skill.Shows(.16f, "Puff", Middle);
            skill.Sound(.16f, "P_SE_Page");
            skill.Face(.2f, QorAvatar.LooksType.Joy, .4f);
        }),
        // Her screen stands for a moment longer than she does, and falls flat.
        SkillKit.Effect("Screen", 0, o =>
        {
            var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
            score.Piece("Thing", unit.Name.En, 1.3f,
                [new(0, 0, .6f, .3f), new(.07f, 0, 1.5f, 1.25f), new(.14f, 0, 1.35f), new(.26f, 0, 1.35f), new(.36f, 1, .7f, 1, 80),
                    new(.42f, 1.2f, .2f, 0, 92)]);
            // Three lengths are nested: the last key at .42, the score at .45, and the .5 s for
            // which AlongTheRow keeps the effect. Stretch the outer ones first, or the screen is
            // gone before it lies flat.
            score.Play(.45f);
        }),
    ];

    /// <summary>
    /// Pairs with Scarves, which makes Follows, Fringe, Glow and Wraps.
    /// </summary>
    public static void FollowsTheScarf(QorBC564GirlsPlayerBattleController unit, UnitDef who)
    {
        unit.fearsNoRevengeOf = NewAttributeType.Yami;
        unit.Row.attackMoveSkillNames = who.SkillNames("Follows");
        unit.scarfTime = .45f;
        unit.attack1stSkillNames = who.SkillNames("Fringe");
        unit.attack2ndSkillNames = who.SkillNames("Glow");
        unit.Row.warpReturnSkillName = Wards.Own(who, "Wraps");
        (unit.Row.warpMoveTime, unit.Row.warpEndWaitTime, unit.Row.attackMoveTime) = (.3f, .1f, AlongWithScarf);
        (unit.Row.startDistance, unit.Row.endDistance, unit.attackSkillDerayTime) = (3, 4, 1.1f);
    }

    public static IEnumerable<Template> Scarves(UnitDef unit) =>
    [
        .. CompanionSkills.Again(WithoutShow(unit), "Follows", .55f, 1, move => Cuts(move, AlongWithScarf, 1, move.Own(Nicked))),
        // In her own colour, but as far as her other blows.
        Nicks(Wounds.GoesOn.Wounds!),
        // Both stay behind on the way, and go when she does.
        .. CompanionSkills.Again(WithoutShow(unit), "Fringe", .3f, 1, move =>
        {
            Stays(move);
            move.Skill.Every<QorSkillParticleElement2>(.06f, 6, 0, wool => wool.particleName = BattleEffects.Bundle + ":Trail").From(Middle);
            // A blow with 3 times move.Reach, against the 1.2 of Cuts: it does not travel through
            // the foes, so it must find them from where it stays.
            move.Skill.Strikes(.1f, 3 * move.Reach, move.Power, move.Struck, move.StruckWeak).From(Middle);
        }),
        .. CompanionSkills.Again(WithoutShow(unit), "Glow", .3f, 1, move =>
        {
            Stays(move);
            move.Skill.Shows(.05f, "Spark", Middle);
            // The size of the capsule is fixed; unlike Fringe's blow it does not grow with
            // move.Reach.
            move.Skill.At<QorSkillItemCapsuleHitElement3>(.05f, finds => (finds.hitRadius, finds.hitLength) = (2, 8));
        }),
        SkillKit.Skill("Wraps", .6f, skill =>
        {
            // Pose and smile wait .3 s, which is warpMoveTime in FollowsTheScarf.
            skill.Motion(.3f, "idle2", blend: 0);
            skill.Face(.3f, QorAvatar.LooksType.Joy, .4f);
        }),
    ];

    /// <summary>For skills after the first: the show already ran when she began.</summary>
    static UnitDef WithoutShow(UnitDef unit) => unit with { Verb = SkillVerb.None };

    /// <summary>
    /// Changes the two times and nothing else. Cuts also sets linkMode to RootTrace, because its
    /// blow must go along with the runner; these skills must not, so it is left alone.
    /// </summary>
    static void Stays(CompanionMove move) => (move.Skill.Get<QorSkill2>()!.intervalTime, move.Skill.Get<QorSkill2>()!.endTime) = (.1f, .9f);

    /// <summary>
    /// The turn starts at Through and takes .08 s, so it is done at .26 + .08 = .34, before the
    /// intervalTime of .36 that Cuts sets. The rod is kept for .45, just under the endTime of .46.
    /// A longer Through moves the turn and both times along, but not the rod.
    /// </summary>
    static void Weaves(CompanionMove move)
    {
        Cuts(move, Through, .8f, move.Struck);
        move.Skill.Keeps(move.Own("Rod"), .45f).offsetX = SkillKit.Front;
        // Back again, by the time that she looks for the next one.
        move.Skill.At<QorSkillDirectionFlipElement>(Through, turn => (turn.keepTime, turn.rotationSpeed) = (.08f, 3600));
    }

    /// <summary>All foes on her way.</summary>
    static void Cuts(CompanionMove move, float seconds, float power, string struck)
    {
        // All times follow from the passage: for Along that is .1 s of blow, a trail until .15,
        // intervalTime .2 and endTime .3. The skill must already hold a QorSkill2, or the next
        // line fails on null.
        var (skill, way) = (move.Skill, move.Skill.Get<QorSkill2>()!);
        (way.linkMode, way.intervalTime, way.endTime) = (LinkMode.RootTrace, seconds + .1f, seconds + .2f);
        skill.Motion(0, "attack1", blend: 0);
        skill.Sound(0, "P_SE_Whoosh_2");
        skill.At<QorSkillTrailElement>(0, wind => (wind.trailEffectPrefab, wind.linkMode, wind.linkTime) =
            (BattleEffects.Wind(move.Unit.Attribute), QorSkillTrailElement.TrailLinkMode.CenterTrace, seconds + .05f));
        skill.At<QorSkillMovingHitElement4>(0, through =>
        {
            (through.keepTime, through.findsHeight) = (seconds, true);
            through.hitRadius = 1.2f * move.Reach;
            through.ownerHitType = QorSkillMovingHitElement4.IgnoreOwnerType.Owner;
            through.itemHit = true;
            through.atkPowerRate = power * move.Power;
            // Weak points get the same struck skill as the rest, so one name decides how the blow
            // is felt: move.Struck from Weaves, Nicked from the runs along a row.
            through.normalHitSkillAssetName = struck;
            through.weakHitSkillAssetName = struck;
            through.hitSkillPosition = HitSkillPos.HitPoint;
        }).From(Middle);
    }

    /// <summary>Her thing, large before all eyes, and then where she goes.</summary>
    static Template Sweeps(UnitDef unit, string name) => SkillKit.Effect(name, 0, o =>
    {
        var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
        score.Ribbon(score.Piece("Thing", unit.Name.En, 1.5f, [new(0, 0, 1.8f, 0, -70), new(.05f, .2f, 2.7f, 1.25f, -40),
            new(.13f, .2f, 2.6f, 1, -34), new(.24f, 3.4f, 1.2f, 1, 80),
            new(.32f, 6, .8f, .9f, 110), new(.36f, 6.6f, .8f, 0, 116)]), .13f, .5f, .2f);
        // The keys end at .36 and Weaves keeps the effect for .45; this length has to stay between
        // them, or the swing is cut short.
        score.Play(.42f);
    });
}
