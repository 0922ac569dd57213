using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Effects after a fencer's cut: one of four thorns.</summary>
internal static class Thorns
{
    /// <summary>Chance of instant death in percent. The thorn itself was drawn by chance, so it always works.</summary>
    public const int Surely = 101;

    /// <summary>The four thorns: plain damage, instant death, poison, and one that pins the foe down.</summary>
    public const string Plain = "Plain", Last = "Last", Festers = "Festers", Pins = "Pins";

    /// <summary>Before the names of those that fly from the foil that is made for her.</summary>
    public const string Own = "Own";

    /// <summary>Chances in percent by kind of foe, in the order plain, poison, pinning and instant death.</summary>
    static readonly float[][] odds =
    [
        [50, 20, 20, 10], [58, 20, 18, 4], [55, 20, 20, 5], [70, 22, 8, 0], [70, 22, 8, 0], [72, 22, 6, 0], [75, 20, 5, 0],
        [100, 0, 0, 0], [75, 20, 5, 0],
    ];

    /// <summary>The same with her own foil: the plain one, poison that pins down, and the last.</summary>
    static readonly float[][] ownOdds =
    [
        [50, 40, 10], [56, 40, 4], [55, 40, 5], [60, 40, 0], [60, 40, 0], [62, 38, 0], [65, 35, 0], [100, 0, 0], [65, 35, 0],
    ];

    public static readonly Knack OneOfFour =
        new(Words.Around(("Then strikes it again: strong poison ({0}%), stun ({1}%), or fells it at once (up to {2}%, no bosses).",
            "続けてもう一度攻撃：猛毒（{0}%）、気絶（{1}%）、一撃で倒す（最大{2}%、ボス以外）のどれかがつくことも。"), [.. odds[0][1..].Select(odd => (Words)(int)odd)]));

    public static void HasOdds(SceneObject body) => body.With<QorVadiroPlayerBodyData>(numbers =>
    {
        numbers.fdatas = Flat(odds);
        numbers.fdatas2 = Flat(ownOdds);
    });

    /// <summary>The enemy that took her voice has three of them: a party member is never felled at once.</summary>
    public static void Follow(QorKengouEnemyBattleController fencer)
    {
        var thistle = Units.Named("Thistle");
        (fencer.the3rdSwordSkillNames, fencer.the5thSwordSkillNames, fencer.the6thSwordSkillNames) =
            (thistle.SkillNames(Plain), thistle.SkillNames(Festers), thistle.SkillNames(Pins));
        fencer.buffRateLv1 = fencer.buffRateLv2 = fencer.buffRateLv3 = fencer.buffRateLv4 = fencer.buffRateLv5 = [75, 15, 10, 0];
    }

    public static IEnumerable<Template> Of(UnitDef unit) =>
    [
        .. Thorn(unit, Plain, "Spark", 1, blow => blow.At<QorSkillDamageElement2>(0)),
        .. Thorn(unit, Last, "Crack", 1, blow => blow.At<QorSkillDeathDamageElement2>(0, last =>
        {
            last.checkType = QorSkillDeathDamageElement2.CheckType.Direct;
            last.directPercent = Surely;
            last.skillTarget = DeadlyElement.NotifyTaeget.OwnersEnemy;
            last.deathDamageSkillName = CommonSkills.Undone;
        })),
        .. Thorn(unit, Festers, "Venom", .7f, blow =>
        {
            blow.At<QorSkillDamageElement2>(0);
            Marks.Pricks.Leaves!(blow);
        }),
        // With her own foil two of them fly.
        .. Thorn(unit, Own + Plain, "Spark", .6f, blow => blow.At<QorSkillDamageElement2>(0)),
        .. Thorn(unit, Own + Festers, "Venom", .45f, blow =>
        {
            blow.At<QorSkillDamageElement2>(0);
            Marks.Pricks.Leaves!(blow);
            PinsDown(blow);
        }),
        .. Thorn(unit, Pins, "Ring", .7f, blow =>
        {
            blow.At<QorSkillDamageElement2>(0);
            PinsDown(blow, isStrong: true);
        }),
        SkillKit.Skill("Leap", .3f, skill =>
        {
            skill.Motion(0, "jump", WrapMode.Loop);
            skill.Shows(0, "Puff", .1f);
            skill.Sound(0, "P_SE_Whoosh_3");
        }, skill => skill.intervalTime = .2f),
        SkillKit.Skill("Stand", .4f, skill =>
        {
            skill.Motion(0, "land");
            skill.Shows(0, "Puff", .1f);
            skill.Sound(0, "P_SE_Bounce_Felt_1");
        }, skill => skill.intervalTime = .2f),
        Thrown(unit),
    ];

    static void PinsDown(SceneObject blow, bool isStrong = false) =>
        blow.At<QorSkillStunBuffElement2>(.06f, pin => Knacks.Marks.ByKind(pin, "stun", isStrong));

    /// <summary>It leaves her foil, turns once in the air and goes where the foe is.</summary>
    static IEnumerable<Template> Thorn(UnitDef unit, string name, string shown, float strength, Action<SceneObject> stings) =>
    [
        .. Enumerable.Range(1, 5).SelectMany(level => (Template[])
        [
            SkillKit.Skill(name + level, .6f, skill =>
            {
                skill.Sound(0, "P_SE_Whoosh_1");
                skill.StartsAtTarget(.05f, Wards.Own(unit, $"{name}Stings{level}"));
            }, skill => skill.hitEnemy = skill.hitGimmick = true),
            SkillKit.Skill($"{name}Stings{level}", .7f, skill =>
            {
                skill.Keeps(Wards.Own(unit, "ThornShown"), .5f).offsetX = 7;
                skill.Shows(.16f, shown);
                skill.Strikes(.16f, .9f, 1.1f * strength * (.85f + .15f * level), Wards.Own(unit, name + "Sting"), Wards.Own(unit, name + "Sting"));
            }, skill => skill.hitEnemy = skill.hitGimmick = true),
        ]),
        CommonSkills.Blow(name + "Sting", "P_SE_Hit_Light_2", .06f, .2f, stings),
    ];

    static Template Thrown(UnitDef unit) => SkillKit.Effect("ThornShown", 0, o =>
    {
        var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
        score.Ribbon(score.Piece("Thing", unit.Name.En, .8f, [new(0, -2.6f, 2.2f, 0, -60), new(.05f, -2, 2.6f, 1.2f, 20), new(.15f, 0, .2f, 1, 130),
            new(.3f, .1f, .2f, 1, 130),
            new(.42f, .1f, .2f, 0, 130)], straight: true), .05f, .3f, .15f);
        score.Play(.5f);
    });

    /// <summary>Rows end with a number that is never rolled.</summary>
    static float[] Flat(float[][] rows) => [.. rows.SelectMany(row => row.Append(QorKengouPlayerBattleController.DELIMIT_DATA)).SkipLast(1)];
}
