/*
 * Prepares companions that jump toward their foes and makes the skills shown on the way.
 * FromRoofToRoof names "LeapsOff" and "Alights", which Roofs yields; WithTheCart names "Vaults"
 * and CrushesGiants "Crush", which both come from Carts. The jump times are set on the
 * controllers, while clips and puffs are timed in the skills, so a change to one side needs a look
 * at the other.
 */
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Units.Traits;
using Rate = Vantoria.Game.Battle.Units.Traits.AttackByHitPoints.HpRateType;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Companions that jump in place of walking.</summary>
internal static class Leaps
{
    /// <summary>Factors of his attack when hardly any strength is left, and with his own rope when all of it is.</summary>
    const float Cornered = 1.5f, Fresh = 1.35f;

    public static readonly Knack HardToFell = new(Words.Joined([EffectWords.HarderWhenHurt(Cornered), LaterTrait.Survives]));

    /// <summary>With the weapon that is made for him, in place of the other.</summary>
    public static Words StrongWhileFresh => Words.Around(
        ("Instead, the more HP, the more attack: at most +{0}%.", "代わりに、自分のHPが多いほど攻撃アップ（最大+{0}%）。"), EffectWords.Share(Fresh - 1));

    public static void FromRoofToRoof(QorCyberHeroPlayerBattleController unit, UnitDef who)
    {
        var leap = unit.safeJump;
        // Always on to the next one, over the foe: leap after leap away from it would end out of reach.
        (leap.safeLandDepth, leap.safeJumpSkillName, leap.safeJumpEndSkillName) = (0, Wards.Own(who, "LeapsOff"), Wards.Own(who, "Alights"));
        (leap.safeJumpWait, leap.safeJumpTime, leap.safeJumpHeight) = (.05f, .45f, 2.4f);
        (leap.landingSearchPos, leap.landingSearchHeight, leap.landingSearchWidth) = (new(0, 1, 2.5f), 20, new(4, -9));
        unit.Object.With<QorReduceCriticalData>();
        unit.Object.With<QorGutsSystemComponent>(guts => (guts.MaxReviveCount, guts.gutsReviveSkillName) = (LaterTrait.Deadly, CommonSkills.Survives));
        // The less HP is left, the higher the factor: 1.15 from a share of .6, 1.3 from .4 and 1.5
        // from .2. The second table runs the other way and reaches 1.35 only at full HP.
        unit.Object.With<QorAdversitySystemComponent>(weak => weak.adversitySystem.atkUpRateSettings =
        [
            Step(.6f, 1.15f), Step(.4f, 1.3f), Step(.2f, Cornered),
        ]);
        unit.Object.With<QorMaxpowerSystemComponent>(strong => strong.maxpowerSystem.atkUpRateSettings =
        [
            Step(.5f, 1.1f), Step(.8f, 1.2f), Step(1, Fresh),
        ]);

        // The share is a fraction although the type says PERCENT: .6 stands for 60 percent of HP.
        // The rate is a factor, so 1.15 means 15 percent more attack.
        static AttackByHitPoints.AtkUpRateAsHP Step(float share, float rate) =>
            new() { hpRateType = Rate.PERCENT, limitHPRate = share, atkUpRate = rate };
    }

    public static IEnumerable<Template> Roofs(UnitDef unit) =>
    [
        SkillKit.Skill("LeapsOff", .6f, skill =>
        {
            // Loops so that the pose holds through the jump. The skill's .6 covers the wait of .05
            // and the .45 in the air.
            skill.Motion(0, "jump", WrapMode.Loop);
            skill.Shows(0, "Puff", .1f);
            skill.Sound(0, "P_SE_Whoosh_3");
        }),
        Lands("Alights"),
    ];

    public static void WithTheCart(QorKnightPlayerBattleController unit, UnitDef who)
    {
        unit.forwardStepSkillName = Wards.Own(who, "Vaults");
        // He could charge from farther away, but why?
        unit.enemySeartchBoxs[0]!.maxSearchLength = Knack.Near;
        (unit.maxJumpDistance, unit.maxJumpHeight, unit.minJumpRate) = (18, 4.5f, .1f);
        // "Vaults" puffs and whooshes at .1, just ahead of this; shift them together.
        unit.jumpStartTime = .12f;
        unit.riseTime = .28f;
        unit.jumpTime = 1.1f;
        unit.stepLength = 1;
        unit.frontAdjust = .8f;
    }

    public static void CrushesGiants(QorEvolvedPlayerSpecialWeaponData shaft, UnitDef who)
    {
        // Both entries below hold this one array, so a change to its contents would show in both.
        string[] crushes = who.SkillNames("Crush");
        shaft.m_ExpansionSkillNames = [new() { m_SkillNames = crushes }, new() { m_SkillNames = crushes }];
    }

    public static IEnumerable<Template> Carts(UnitDef unit) =>
    [
        SkillKit.Skill("Vaults", .3f, skill =>
        {
            skill.Motion(0, "jump", WrapMode.Loop);
            skill.Shows(.1f, "Puff", .1f);
            skill.Sound(.1f, "P_SE_Whoosh_3");
        }),
        .. CompanionSkills.Again(unit, "Crush", 1.9f, 1.4f),
    ];

    /// <summary>
    /// The landing, with a glad face for as long as the skill lasts.
    /// </summary>
    static Template Lands(string name) => SkillKit.Skill(name, .4f, skill =>
    {
        skill.Motion(0, "land");
        skill.Shows(0, "Puff", .1f);
        skill.Face(0, QorAvatar.LooksType.Joy, .4f);
    });
}
