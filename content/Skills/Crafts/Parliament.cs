/*
 * Gives several birds their attacks and escapes: pecking in turn, sending ducklings, vanishing,
 * and rushing out and back. Methods that take a controller or a body write names, times and
 * places, while Votes, Panes and OnAString build the skills under those names. The times are bound
 * to each other across these halves, as the hop in the body's data and the blow in Peck, so one
 * can't be changed alone. The knacks share their numbers with the code that carries them out.
 */
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Engine.Tweens;
using Vantoria.Game.Battle.Families.ReedParliament;
using Flight = Vantoria.Game.Battle.Units.Projectiles.QorExBulletBattleController;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Skills of the members of the Reed Parliament.</summary>
internal static class Parliament
{
    /// <summary>
    /// Far is the sight of the knacks and also the width of the area in which HidesNothing looks
    /// for targets.
    /// </summary>
    const float Middle = CompanionSkills.Middle, Far = 14;

    /// <summary>Seconds from member to member, from the nod on.</summary>
    const float Nod = .08f, Hop = .24f;

    /// <summary>Seconds from one escape to the next: foes strike one after the other, and the second one finds nobody either.</summary>
    public const float BeforeNextFoe = .9f;

    /// <summary>
    /// Sets the number in the description as well as the number of moves in HasThreeVotes.
    /// </summary>
    const int Pecks = 3;

    public static readonly Knack PecksEach =
        new(Words.Joined([Whom.InTurn(Pecks), ("Returns when thrown off the field.", "場外に落ちても戻る。")]))
            { IsInsteadOfPattern = true, Sight = Far };

    public static readonly Knack AnswersNoInsult = new(("Dark foes can't strike back at him.", "闇の敵に反撃されない。"));

    public static readonly Knack IsWhereTheEyeWas =
        new(Words.Joined([Whom.AroundOne(CompanionMove.Rings), EffectWords.DodgesMost])) { IsInsteadOfPattern = true, Sight = Far };

    /// <summary>
    /// The text names the number at level 1, which is 3; at higher levels more are sent.
    /// </summary>
    public static readonly Knack LuresThemOut = new(Words.Joined([
        Whom.MostlyTheNearest(Ducklings(1)), ("Goes for foes with shields first.", "盾のある敵を優先してねらう。")]))
    {
        Sight = Far,
        Moves = move =>
        {
            move.Skill.Motion(0, "attack3");
            move.Skill.Sound(.1f, "P_SE_Whoosh_1");
            // The first duckling leaves at .15 seconds and the others .12 apart. With five of them
            // at level 5, the last one goes at .63.
            move.Skill.Every<QorSkillTargetSpawnElement2>(.12f, move.Number(Ducklings), .15f, duckling =>
            {
                (duckling.spawnAssetNames, duckling.rotationRandomAngle, duckling.isEnabledTargetSelector) = ([move.Own("Duckling")], 40, true);
                duckling.setTargetType = QorSkillTargetSpawnElement2.SetTargetType.Transform;
                // Half a turn upwards and half a turn downwards together make a full one.
                duckling.upRangeAngle = 180;
                duckling.downRangeAngle = 180;
            }).From(Middle, .5f);
        },
        // Whoever hides often does so behind others.
        Needs = unit => Sent.Aimed(unit, "Duckling", .95f, unit.Name.En, Flight.MoveType.Homing100, passes: true),
    };

    /// <summary>
    /// Whole-number division lets the count rise at every other level: 3, 3, 4, 4, 5. At level 2,
    /// (2 + 1) / 2 gives 1, and so 3 again.
    /// </summary>
    static int Ducklings(int level) => 2 + (level + 1) / 2;

    /// <summary>With his neck stretched out he is as long as he is tall.</summary>
    public static void IsAMember(QorGaouBattleController bird, UnitDef who)
    {
        (bird.xDefault, bird.changedColliderWhileJumping) = (8, true);
        bird.ShotCollider = new() { Height = 1.7f, Center = new(0, .6f, .1f), Axis = 2 };
    }

    public static void IsAMemberForTheChimneys(QorGaouDarkBattleController bird, UnitDef who)
    {
        IsAMember(bird, who);
        // Carries out what AnswersNoInsult says in words; a bird given one should be given the
        // other.
        bird.fearsNoRevengeOf = NewAttributeType.Yami;
    }

    /// <summary>
    /// Returns the step instead of taking it, so it can be applied to a body later. It is built
    /// from a job number, and so makes its names from the bundle and not through Wards.Own.
    /// </summary>
    public static Action<SceneObject> HasThreeVotes(int job) => body => body.With<QorGaouBodyData>(way =>
    {
        (way.EnableEscapeCollider, way.endSkillName) = (true, $"{CompanionSkills.Bundle(job)}:SitsDown");
        // Three places, each farther back than the last, one for each of the three pecks. If Pecks
        // changes, this list doesn't follow by itself.
        way.Offset = [new(0, -.3f, -1.5f), new(0, -.4f, -2.4f), new(0, -.8f, -3.6f)];
        var pecks = CompanionSkills.Names(job, "Peck");
        // All moves are alike, and tap and attack share one set of names. Each takes Nod and then
        // Hop, .32 seconds, before he has arrived.
        way.SkillMoveDatas = [.. Enumerable.Range(0, Pecks).Select(_ => new QorGaouBodyData.SkillMoveData
        {
            m_TapSkillNames = pecks, m_AttackSkillNames = pecks, m_WaitTime = Nod, m_MoveTime = Hop, m_Height = 1.6f,
            m_MoveEaseType = EaseType.easeOutQuad,
        })];
        way.Landing.outLandingStartSkillName = $"{CompanionSkills.Bundle(job)}:TakesWing";
        // Both times match the .9 seconds of TakesWing, so the wings beat for the whole way back.
        way.Landing.outLandingMoveTime = .9f;
        way.Landing.outLandingHeightTime = .9f;
    });

    public static IEnumerable<Template> Votes(UnitDef unit) =>
    [
        .. CompanionSkills.Again(unit, "Peck", .62f, 1, move =>
        {
            // The skill ends at .42 seconds, .1 after the blow. Nod and Hop have to stay below
            // that sum, or he is done before he strikes.
            var (skill, peck) = (move.Skill, move.Skill.Get<QorSkill2>()!);
            (peck.linkMode, peck.endTime, peck.intervalTime) = (LinkMode.RootTrace, .42f, .42f);
            skill.Motion(0, "attack1", blend: 0);
            skill.Sound(Nod, "P_SE_Whoosh_1");
            // Nod + Hop is .08 + .24 = .32 seconds, when the hop set in HasThreeVotes is over;
            // sound, spark and blow wait for it.
            skill.Sound(Nod + Hop, "P_SE_Bounce_Wood_2");
            skill.Shows(Nod + Hop, "Spark", Middle, 1.4f);
            skill.Strikes(Nod + Hop, 1.9f * move.Reach, move.Power, move.Struck, move.StruckWeak).From(Middle, 1);
        }),
        SkillKit.Skill("SitsDown", .5f, skill =>
        {
            skill.Motion(0, "land");
            skill.Face(0, QorAvatar.LooksType.Joy, .5f);
            skill.Shows(0, "Puff", .1f);
        }),
        SkillKit.Skill("TakesWing", .9f, skill =>
        {
            // The flight loops and has no end of its own, so the skill stops it when it is over.
            skill.Motion(0, "fly", WrapMode.Loop);
            skill.Sound(0, "P_SE_Whoosh_3");
        }, skill => skill.stopAnimationAtTheEnd = true),
    ];

    public static void HasWings(QorMessatsuHayabusaBattleController unit, UnitDef who)
    {
        // Has to come first: Vanishes switches the escape collider on, and the line below switches
        // it off again for this unit.
        Vanishes(unit.Wings, who);
        // Behind a foe often stands the next one, and whoever makes room for it strikes nobody.
        unit.Wings.EnableEscapeCollider = false;
        (unit.Strike.attackTeleportOffset, unit.Strike.attackRotationAngle, unit.Strike.attackMuteki) = (new(0, .5f, 1.8f), 0, true);
        unit.Strike.Landing = new() { StartOffset = new(0, 3, -2), RandomZ = 1, Above = new(.3f, .6f), FirstSearchZ = -6, SecondSearchZ = 6 };
    }

    /// <summary>She moves so fast that only panes of light are seen.</summary>
    public static void Vanishes(Game.Battle.Units.Traits.Vanishing way, UnitDef who)
    {
        (way.TeleportStartSkillName, way.TeleportEndSkillName, way.EnableEscapeCollider) = (Wards.Own(who, "Gone"), Wards.Own(who, "There"), true);
        (way.TeleportStartIntervalTime, way.TeleportWaitTime, way.TeleportEndIntervalTime) = (.1f, .12f, .12f);
        (way.TeleportIntervalTime, way.TeleportMutekiTime, way.OffsetX) = (BeforeNextFoe, .6f, 0);
        // Starts the search above and behind. Leaving, waiting and arriving take .1 + .12 + .12 =
        // .34 seconds, well within the .6 of TeleportMutekiTime.
        way.EscapePlace = new() { StartOffset = new(0, 4, -3), RandomZ = 2, Above = new(.3f, 1.2f), FirstSearchZ = -5, SecondSearchZ = 5 };
    }

    /// <summary>
    /// The two skills that Vanishes names; a unit set up there needs these templates as well.
    /// </summary>
    public static IEnumerable<Template> Panes(UnitDef unit) => [Glints("Gone", "P_SE_Whoosh_1"), Glints("There", "P_SE_Star_1")];

    public static void HidesNothing(QorChibiNekoValkyrieHanaPlayerBattleController unit, UnitDef who)
    {
        unit.useFlight = false;
        unit.useTargetPoint = true;
        unit.enableReturnMove = true;
        unit.movingSkillName = Wards.Own(who, "Paddles");
        (unit.targetSelector.areaWidth, unit.targetSelector.targetSelectMode) = (Far, QorSkillTargetSelector.TargetSelectMode.NearToFar);
        // The list is complete as it stands here: another kind of barrier has to be added by hand.
        unit.BarrierBuffTypes =
        [
            BuffType.ATField, BuffType.ATFieldEva, BuffType.Guard, BuffType.BehemothShield, BuffType.CounterShield,
            // Reeds, and papers that turn about a foe.
            BuffType.Onmyouji, BuffType.SuperOnmyouji,
        ];
        (unit.minDistance, unit.maxDistance, unit.attackAngle) = (2.6f, 4, 14);
        // With its wait the way out takes .35 seconds and the way back .4, so Paddles with its .4
        // is long enough for either.
        unit.attackMoveTime = .3f;
        unit.attackMoveWaitTime = .05f;
        unit.returnMoveTime = .35f;
        unit.returnMoveWaitTime = .05f;
        (unit.attackMoveEaseType, unit.returnMoveEaseType) = (EaseType.easeOutQuad, EaseType.easeInOutQuad);
    }

    public static IEnumerable<Template> OnAString(UnitDef unit) =>
    [
        SkillKit.Skill("Paddles", .4f, skill =>
        {
            skill.Motion(0, "run", WrapMode.Loop);
            skill.Sound(0, "P_SE_Wave");
            // Five puffs of foam from 0 to .28 seconds, all before the skill ends at .4.
            skill.Every<QorSkillParticleElement2>(.07f, 5, 0, foam => foam.particleName = BattleEffects.Bundle + ":Trail").From(.2f);
        }, skill => (skill.linkMode, skill.stopAnimationAtTheEnd) = (LinkMode.RootTrace, true)),
    ];

    /// <summary>
    /// Going and coming look the same and differ only in the sound.
    /// </summary>
    static Template Glints(string name, string sound) => SkillKit.Skill(name, .3f, skill =>
    {
        skill.Shows(0, "Spark", Middle);
        skill.Shows(0, "Puff", Middle);
        skill.Sound(0, sound);
    });
}
