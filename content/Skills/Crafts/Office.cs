/*
 * Holds the skills of units that label foes, cross them out, tie them up or bring them letters. A
 * method that takes a controller writes the skill names, and a partner that returns templates
 * builds them: GoesOn with NextOne, HasAnotherHand with OtherHand, Ties with Stamps, Delivers with
 * Posts. A unit needs both halves, since the names are plain strings that have to agree. The
 * knacks hold the descriptions and the worth of an attack, and for the ropes that worth is worked
 * out from the same numbers as the blows themselves.
 */
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.BottlePost;
using Vantoria.Game.Battle.Families.CupboardTheatre;
using Vantoria.Game.Battle.Families.LostProperty;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Skills of clerks and carriers: they label, cross out, tie up and deliver.</summary>
internal static class Office
{
    const float Middle = CompanionSkills.Middle;

    /// <summary>
    /// Read by the description and by the loop that sets the labels, so the two can't drift apart.
    /// </summary>
    const int Labels = 2;

    public static readonly Knack LabelsSores = new(Words.Joined([Whom.AroundOne(Labels), ("Aims at weak spots.", "弱点をねらう。")]))
    {
        FindsWeakSpots = true,
        Sight = 12,
        Moves = move =>
        {
            move.Skill.Motion(0, "attack3");
            move.Skill.Sound(.1f, "P_SE_Page");
            // With two labels they start at .25 and .55 seconds. Each runs the Sticks skill that
            // Brings adds below, so the ending has to be the same in both places.
            for (var i = 0; i < Labels; i++)
                move.Skill.StartsAtTarget(.25f + .3f * i, move.Own(move.Name + "Sticks"));
            move.Brings("Sticks", .6f, stuck =>
            {
                stuck.Shows(0, "Knock");
                stuck.Sound(0, "P_SE_Bounce_Wood_1");
                // Each label strikes with .95 of the power, so a foe hit by both takes 1.9.
                stuck.Strikes(.02f, 1.2f * move.Reach, .95f * move.Power, move.StruckHard, move.StruckWeak);
            }, stuck => stuck.hitEnemy = stuck.hitGimmick = true);
        },
    };

    /// <summary>On the body of the labelling unit: enemies that are hard all over count as without weak points.</summary>
    public static void KnowsShells(SceneObject body) =>
        body.With<QorVadiroPlayerBodyData>(hard => hard.idList = [Enemies.Siltback.Id, Enemies.MillWork.Id]);

    /// <summary>Of all ropes together, by level.</summary>
    static readonly int[] stamps = [5, 6, 7, 8, 9];

    /// <summary>
    /// The number of ropes in the text is the default of a fresh system. Ties doesn't set it, and a
    /// number set there would not reach this sentence. Worth is stamps times strength of each:
    /// StampOf divides by 4 + level, which is just the number of stamps, so the total comes to .92
    /// * (2 + level) * Grown. Before Grown that is 5 * .552 = 2.76 at level 1 and 9 * .716 = 6.44
    /// at level 5. Whoever changes the table must change that divisor, too.
    /// </summary>
    public static readonly Knack TiesFive =
        new(Whom.Nearest(new QorZenigataSystem().m_MaxWireNum))
            { Sight = 12, IsInsteadOfPattern = true, Worth = level => stamps[level - 1] * StampOf(level) };

    /// <summary>Strength of each.</summary>
    static float StampOf(int level) => .92f * CompanionSkills.Grown(level) * (2 + level) / (4 + level);

    /// <summary>
    /// Level stands for the number of foes here, as the text promises: at level 3, three foes at
    /// the share EachOfMore gives for that level.
    /// </summary>
    public static readonly Knack NextAddress =
        new(Words.Joined([Whom.NearestAndAround, ("Does so at 1 to 5 foes, one more with each level.", "同じ攻撃を1～5体の敵に続ける。レベルごとに1体増える。")]))
            { IsInsteadOfPattern = true, Sight = 12, Worth = level => level * CompanionMove.EachOfMore(level) * CompanionSkills.Grown(level) };

    public static void GoesOn(QorGoemonBattleController unit, UnitDef who) => unit.killedSkillName = NextOf(who);

    /// <summary>
    /// The controller takes a single name for this and not one per level, so the version of level 3
    /// serves at all of them.
    /// </summary>
    public static string NextOf(UnitDef who) => Wards.Own(who, "Next3");

    /// <summary>The line was long enough for two.</summary>
    public static IEnumerable<Template> NextOne(UnitDef unit) => InSteps.AtFoe(unit, "Next", .5f, 1, 1.6f, skill =>
    {
        skill.Motion(0, "attack1");
        skill.Sound(0, "P_SE_Page");
    }, crossed => crossed.Shows(.2f, "Knock")).Concat(ByNight(unit));

    /// <summary>His colleague of the night draws longer lines. Odds that grow with strength are the party's alone, so his are always the same.</summary>
    static IEnumerable<Template> ByNight(UnitDef unit)
    {
        const string crossed = "CrossedByNight";
        // Gathered into an array because the lines are walked through twice, once to change their
        // blows and once to be returned. A lazy sequence could build new ones the second time,
        // without the change.
        Template[] lines = [.. CompanionSkills.FromAfar(unit)];
        // Ordinary and weak hits alike lead to the one crossing skill. Inactive parts are
        // searched, too, so that blows in templates that are switched off aren't missed.
        foreach (var blow in lines.SelectMany(line => line.GetAllBelow<StrikingElement>(inactive: true)))
            blow.normalHitSkillAssetName = blow.weakHitSkillAssetName = Wards.Own(unit, crossed);
        // The crossing skill has to come along with the lines that name it. Bites must give it a
        // death element, or setting the check type throws.
        return
        [
            .. lines, CompanionSkills.Bites(unit, crossed, blow =>
                blow.GetBelow<QorSkillDeathDamageElement2>()!.checkType = QorSkillDeathDamageElement2.CheckType.Direct),
        ];
    }

    public static void HasAnotherHand(QorFujikoBattleController unit, UnitDef who) => unit.secondAttackSkillNames = who.SkillNames("Other");

    public static IEnumerable<Template> OtherHand(UnitDef unit) => InSteps.AtFoe(unit, "Other", .6f, .5f, 1.6f, skill =>
    {
        skill.Motion(0, "attack3");
        skill.Sound(0, "P_SE_Whoosh_1");
    }, slapped =>
    {
        // Shows the leap that is appended below under the same name.
        slapped.Keeps(Wards.Own(unit, "OtherShown"), .6f).offsetX = 7;
        slapped.Sound(.2f, "P_SE_Bounce_Felt_2");
    }).Append(Wards.Leaps(unit, "OtherShown", .9f, .8f, .4f));

    public static void Ties(QorZenigataBattleController unit, UnitDef who)
    {
        var ropes = unit.ropes;
        ropes.m_WirePrefab = Lines.Line(who);
        ropes.m_StartNodeName = "Grip";
        ropes.m_Speed = 24;
        // A copy, so that a change on the unit leaves the table alone, which the worth of TiesFive
        // still reads.
        ropes.m_HitCountsBySkillLevel = [.. stamps];
        // Replaces the whole selector. Near to far keeps the promise of the description that the
        // nearest are tied.
        ropes.m_SkillTargetSelector = new() { areaWidth = 26, areaHeight = 14, targetSelectMode = QorSkillTargetSelector.TargetSelectMode.NearToFar };
        unit.tapSkillNames = who.SkillNames("Stamps");
        // The same names as for a tap, but in a list of its own.
        unit.normalSkillNames = [.. unit.tapSkillNames];
        // Throws, Holds and LetsGo serve tap and ordinary attack alike; Stamps builds each of them
        // once.
        unit.attackStartNormalSkillName = unit.attackStartTapSkillName = Wards.Own(who, "Throws");
        unit.attackLoopNormalSkillName = unit.attackLoopTapSkillName = Wards.Own(who, "Holds");
        unit.attackEndNormalSkillName = unit.attackEndTapSkillName = Wards.Own(who, "LetsGo");
        unit.attackStartWaitTime = .2f;
        unit.attackStartEndTime = .1f;
        unit.attackSukaWaitTime = .3f;
        unit.attackLoopWaitTime = .2f;
        unit.attackEndWaitTime = .3f;
        unit.hitIntervalTime = .2f;
    }

    public static IEnumerable<Template> Stamps(UnitDef unit) =>
    [
        Moves("Throws", "attack2", "P_SE_Whoosh_2"), Moves("Holds", "attack3", "P_SE_Bounce_Wood_1"), Moves("LetsGo", "idle2", "P_SE_Page"),
        .. Enumerable.Range(1, 5).Select(level => SkillKit.Skill("Stamps" + level, .5f, skill =>
        {
            skill.Shows(0, "Knock");
            skill.Sound(0, "P_SE_Bounce_Wood_2");
            // StampOf is also what TiesFive counts with, so blow and worth change together.
            skill.Strikes(.02f, 1.2f, StampOf(level), CompanionMove.StruckBy(unit, CommonSkills.StruckHard));
        }, skill => skill.hitEnemy = skill.hitGimmick = true)),
    ];

    public static void Delivers(QorMorgianaPlayerBattleController unit, UnitDef who)
    {
        unit.tapSkillNames = who.SkillNames("Posts");
        unit.normalSkillNames = [.. unit.tapSkillNames];
        unit.endSkillName = Wards.Own(who, "Empty");
        // The unit's own weapon swaps in OwnPosts, which Posts builds stronger and wider than the
        // plain letters: .95 against .82, and 2.6 against 1.5.
        unit.Object.With<QorSpecialWeaponData>(seal =>
            (seal.m_TapSkillNames, seal.m_AttackSkillNames) = ([.. who.SkillNames("OwnPosts")], [.. who.SkillNames("OwnPosts")]));
    }

    /// <param name="wide">Who stands so near reads it, too.</param>
    static IEnumerable<Template> Letters(UnitDef unit, string name, float strength, float wide) => InSteps.AtFoe(unit, name, .3f, strength, wide, skill =>
    {
        skill.Motion(0, "attack3", blend: .05f);
        skill.Sound(0, "P_SE_Page");
    }, read =>
    {
        // Both kinds of post show the same Letter effect, so Posts builds it only once.
        read.Keeps(Wards.Own(unit, "Letter"), .6f).offsetX = 7;
        read.Sound(.2f, "P_SE_Bounce_Felt_1");
    }, CompanionMove.StruckBy(unit, CommonSkills.Struck), CompanionMove.EachOfMore);

    public static IEnumerable<Template> Posts(UnitDef unit) =>
    [
        .. Letters(unit, "Posts", .82f, 1.5f), .. Letters(unit, "OwnPosts", .95f, 2.6f),
        SkillKit.Effect("Letter", 0, o =>
        {
            var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
            // The last key lies at .5 seconds, inside the .55 of the score and the .6 for which
            // Letters keeps the effect.
            score.Ribbon(score.Piece("Thing", unit.Name.En, .8f,
                [new(0, -2.2f, 2.6f, .4f, -60), new(.1f, -1, 2.4f, 1, 0), new(.2f, 0, .9f, 1.1f, 120, .8f), new(.4f, .3f, 1.2f, .9f, 180),
                    new(.5f, .4f, 1.6f, 0, 200)]), .02f, .4f, .18f);
            score.Play(.55f);
        }),
        Moves("Empty", "win", "P_SE_Draw_Open_1"),
    ];

    /// <summary>
    /// A gesture without a blow: it moves, puffs and sounds for .4 seconds, and any damage has to
    /// come from another skill.
    /// </summary>
    static Template Moves(string name, string clip, string sound) => SkillKit.Skill(name, .4f, skill =>
    {
        skill.Motion(0, clip);
        skill.Shows(0, "Puff", Middle);
        skill.Sound(0, sound);
    });
}
