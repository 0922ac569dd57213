using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Companions with several forms: they stand up, rise like dough or lift off.</summary>
internal static class OtherForms
{
    const float Middle = CompanionSkills.Middle;

    /// <summary>A companion at this table has no eye for them.</summary>
    static readonly Words pricksGiants = Words.Around(("As own trade or helper, {0}% more damage to bosses.", "自分の職か助っ人なら、ボスへのダメージ+{0}%。"),
        World.Families.Isles.Pricked - 100);

    public static readonly Knack StandsUp = new(Words.Joined([("After a tap, Bobbin Upright takes her place: strikes all foes in a row ahead.",
            "タップのあと、立ったボビンと交代：前に並んだ敵をすべて攻撃。"), pricksGiants])),
        SitsDown = new(Words.Joined([("After a tap, Mother Bobbin takes its place.", "タップのあと、ボビン母さんと交代。"), pricksGiants]));

    /// <summary>When a tap is over, and the table gets up or sits down.</summary>
    const float Changes = 1.05f;

    /// <summary>The table has had enough of sitting.</summary>
    public static IEnumerable<Template> Pedals(UnitDef unit) =>
    [
        .. Taps(unit, "Pedals", 1.25f, 1, "Rises"), .. TapsWithOwn(unit, "Treads", 1.25f, 1, "Rises"),
        // Sweets grow on the wrong colour: she has a thread in each.
        .. CompanionSkills.Again(unit, "Unwraps", 1.9f, 1.3f, move =>
        {
            move.Skill.Motion(0, "attack2");
            move.Skill.Sound(.4f, "P_SE_Page");
            move.Skill.Every<QorSkillSphereHitElement2>(.16f, 3, .5f, shears =>
            {
                shears.hitRadius = 6 * move.Reach;
                shears.atkPowerRate = .6f * move.Power;
                shears.normalHitSkillAssetName = Wards.Own(unit, "Unwrapped");
                shears.weakHitSkillAssetName = Wards.Own(unit, "Unwrapped");
                shears.hitSkillPosition = HitSkillPos.HitPoint;
            }).From(Middle);
            Turns(move, "Rises");
        }),
        CommonSkills.Blow("Unwrapped", "P_SE_Page", .06f, .3f, blow =>
            blow.At<QorSkillDamageElement2>(0, cut => cut.attributeChangeMode = QorSkillDamageElement2.AttributeChangeMode.ToStrong)),
        .. Change,
    ];

    public static IEnumerable<Template> Stitches(UnitDef unit) =>
    [
        .. Taps(unit, "Stitches", 1.35f, 1.1f, "Sits"), .. TapsWithOwn(unit, "Hems", 1.35f, 1.1f, "Sits"), .. Change,
    ];

    /// <summary>How large dough is after each sweet, and how strong.</summary>
    public static readonly (float Large, float Strong)[] Sizes = [(1.5f, 1.25f), (2, 1.5f), (2.5f, 1.8f)];

    /// <summary>With the bowl that never empties.</summary>
    public static readonly (float Large, float Strong) RisenAtOnce = (2.7f, 2);

    /// <summary>He takes a breath with each sweet.</summary>
    public static IEnumerable<Template> Rises(UnitDef unit) =>
    [
        SkillKit.Skill("Grows", .7f, skill =>
        {
            skill.Shows(0, "Puff");
            skill.Shows(.1f, "Rise", CompanionSkills.Middle);
            skill.Sound(0, "P_SE_Buff");
            skill.Sound(.25f, "P_SE_Bounce_Felt_2");
        }),
    ];

    /// <summary>The heat from his chimney keeps him up.</summary>
    public static IEnumerable<Template> Heat(UnitDef unit) =>
    [
        SkillKit.Skill("Hover", -1, skill =>
        {
            skill.At<QorSkillSoundElement2>(0, opens => (opens.audioName, opens.audioVolume) = ("P_SE_Whoosh_1", .4f));
            skill.Every<QorSkillParticleElement2>(.3f, -1, 0, sparks => sparks.particleName = BattleEffects.Bundle + ":Rise").From(-.3f);
            skill.Every<QorSkillParticleElement2>(.12f, -1, .05f, heat => heat.particleName = BattleEffects.Bundle + ":Trail").From(-.1f);
        }, skill => skill.linkMode = LinkMode.RootTrace),
    ];

    static Template[] Change =>
    [
        SkillKit.Skill("Rises", .6f, skill =>
        {
            skill.Motion(0, "land", blend: 0);
            skill.Shows(0, "Ring", Middle);
            skill.Shows(0, "Dust", .1f);
            skill.Sound(0, "P_SE_Bounce_Wood_1");
            skill.Quake(0, .25f);
        }),
        SkillKit.Skill("Sits", .6f, skill =>
        {
            skill.Motion(0, "land", blend: 0);
            skill.Shows(0, "Puff", .1f);
            skill.Sound(0, "P_SE_Bounce_Wood_2");
            skill.Face(0, QorAvatar.LooksType.Joy, .6f);
        }),
    ];

    /// <param name="change">Skill that runs when the other form has appeared.</param>
    public static IEnumerable<Template> Taps(UnitDef unit, string name, float strength, float larger, string change) =>
        Taps<QorSkillAvatarTransformationElement2>(unit, name, strength, larger, change);

    /// <summary>The same with the weapon that is made for its owner.</summary>
    static IEnumerable<Template> TapsWithOwn(UnitDef unit, string name, float strength, float larger, string change)
    {
        var (power, reach) = SkillWeights.WithOwnWeapon(unit);
        return Taps(unit, name, strength * power, larger * reach, change);
    }

    public static IEnumerable<Template> Taps<T>(UnitDef unit, string name, float strength, float larger, string change, Action<T>? set = null)
        where T : QorSkillAvatarTransformationElement2 => CompanionSkills.Again(unit, name, strength, larger, move =>
    {
        move.Fill();
        Turns(move, change, set);
    });

    static void Turns(CompanionMove move, string change) => Turns<QorSkillAvatarTransformationElement2>(move, change, null);

    static void Turns<T>(CompanionMove move, string change, Action<T>? set) where T : QorSkillAvatarTransformationElement2 =>
        move.Skill.At<T>(Changes, form =>
        {
            (form.transformationAfterSkillName, form.enableEscapeCollider) = (move.Own(change), true);
            set?.Invoke(form);
        });
}
