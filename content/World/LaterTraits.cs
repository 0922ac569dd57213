using Vantoria.Content.Skills;
using Vantoria.Content.World.Tables;
using Vantoria.Game.Battle.Hud.Life;
using Vantoria.Game.Battle.Units;
using Vantoria.Game.Battle.Units.Traits;

namespace Vantoria.Content.World;

/// <summary>What a companion learns with further copies, each family in its own way: soon something for battles, much later something for home.</summary>
/// <param name="Copies">Beyond the first, from which on.</param>
internal sealed record LaterTrait(int Copies, Words Name, Words Note)
{
    public const int Soon = 2;

    const int Late = 7, Most = 11;

    /// <summary>Number of blows that would fell somebody and don't.</summary>
    public const int Deadly = 1;

    public static readonly Words Survives =
        Words.Around(("Survives {0} deadly blow(s) in each battle.", "バトルごとに{0}回、倒れるはずの攻撃に耐える。"), Deadly);

    public static readonly Lesson StandsFirm = new(Survives,
        unit => Rule<QorGutsSystemComponent>(unit, guts => (guts.MaxReviveCount, guts.gutsReviveSkillName) = (Deadly, CommonSkills.Heal)));

    public static readonly Lesson Defies = new(("The less HP it has, the harder it strikes.", "HPが少ないほど、強く攻撃。"),
        unit => Rule<QorAdversitySystemComponent>(unit, weak => weak.adversitySystem.atkUpRateSettings = [From(.6f, 1.1f), From(.4f, 1.2f), From(.2f, 1.4f)]));

    public static readonly Lesson IsFresh = new(("Strikes harder while its HP are almost full.", "HPがほぼ満タンのあいだ、強く攻撃。"),
        unit => Rule<QorMaxpowerSystemComponent>(unit, whole => whole.maxpowerSystem.atkUpRateSettings = [From(.8f, 1.1f), From(1, 1.2f)]));

    public static readonly Lesson FacesBosses = new(("Strikes bosses harder, and more so with each gift.", "ボスを強く攻撃。贈り物ごとに、もっと強く。"),
        unit => Rule<QorGiantKillingSystemComponent>(unit, tall =>
            (tall.giantKillingSystem.targetRareType, tall.giantKillingSystem.plusChangeMode, tall.giantKillingSystem.atkUpPlusNumberPercent) =
                ([QorBattleHpGUI.RareType.Boss, QorBattleHpGUI.RareType.ExBoss], true, [.. Enumerable.Range(0, Most + 1).Select(copies => 100 + 5 * copies)])));

    public static readonly Lesson CountsCoins = new(("The more coins won in the battle, the harder it strikes.", "バトルで得たコインが多いほど、強く攻撃。"),
        unit => Rule<QorOhineriComponent>(unit, purse => purse.ohineriSystem.atkUpRateSettings =
            [.. Enumerable.Range(1, 5).Select(step => new QorOhineriSystem.AtkUpRateAsCoin { limitCoinRate = 50 * step * step, atkUpRate = 1 + .05f * step })]));

    static readonly Gain whetstone = Teaches(("Whetstone", "砥石"), ("Weapons gain more experience.", "武器の経験値が増える。"), "w_exp_rate"),
        thread = Teaches(("Good thread", "いい糸"), ("Dresses gain more experience.", "衣装の経験値が増える。"), "d_exp_rate"),
        cloth = Teaches(("Polishing cloth", "みがき布"), ("Accessories gain more experience.", "アクセサリーの経験値が増える。"), "a_exp_rate"),
        pockets = Teaches(("Deep pockets", "大きなポケット"), ("Goods gain more experience.", "小物の経験値が増える。"), "p_exp_rate"),
        basket = Leaves(("Full basket", "かごいっぱい"), ("Foes leave more materials.", "敵の落とす素材が増える。"), "mst_extra_material_buff"),
        eye = Leaves(("Eye for glitter", "光り物好き"), ("Jewel boxes turn up more often.", "宝石箱が見つかりやすくなる。"), "mst_extra_jewel_buff");

    /// <summary>By family: how it calls what it learns for battles, that itself, and what it learns for home.</summary>
    static readonly Dictionary<Family, (Words Name, Lesson Soon, Gain Late)> families = new()
    {
        [Families.Isles.Family] = (("Harbour breakfast", "港の朝ごはん"), IsFresh, basket),
        [Families.Neighbours.Family] = (("Own front door", "わが家の戸口"), Defies, basket),
        [Families.Terraces.Family] = (("Market day", "市の立つ日"), CountsCoins, basket),
        [Families.CupboardTheatre.Family] = (("Full house", "大入り満員"), IsFresh, thread),
        [Families.Bakers.Family] = (("Fresh from the oven", "焼きたて"), IsFresh, pockets),
        [Families.Allotments.Family] = (("Deep roots", "深い根"), StandsFirm, basket),
        [Families.Hedges.Family] = (("Cut and grown again", "刈られても伸びる"), Defies, basket),
        [Families.Matinee.Family] = (("Knows every line", "せりふは完ぺき"), IsFresh, thread),
        [Families.ReedParliament.Family] = (("Speaks up", "はっきり物申す"), FacesBosses, eye),
        [Families.MendingStreet.Family] = (("Frayed temper", "ほつれた堪忍袋"), Defies, thread),
        [Families.WashingLine.Family] = (("Freshly ironed", "アイロンかけたて"), IsFresh, thread),
        [Families.AllNightInn.Family] = (("Second wind", "夜はこれから"), Defies, pockets),
        [Families.Belfries.Family] = (("Not a single crack", "ひびひとつない"), IsFresh, whetstone),
        [Families.WeatherHouse.Family] = (("Storm warning", "暴風警報"), FacesBosses, eye),
        [Families.BottlePost.Family] = (("Postage paid", "切手は足りてる"), CountsCoins, pockets),
        [Families.LostProperty.Family] = (("Finder's reward", "拾い主のお礼"), CountsCoins, cloth),
        [Families.Lighthouses.Family] = (("Seen from afar", "遠くからでも見える"), FacesBosses, cloth),
        [Families.FrostFair.Family] = (("On thin ice", "薄い氷の上"), Defies, cloth),
        [Families.CostumeAttic.Family] = (("Brand-new costume", "おろしたての衣装"), IsFresh, thread),
        [Families.SunAndSoot.Family] = (("Glows on", "消えない残り火"), Defies, whetstone),
        [Families.ToyGuard.Family] = (("Never falls back", "一歩も引かない"), Defies, whetstone),
        [Families.Brood.Family] = (("For the chicks", "ひよこのため"), Defies, pockets),
    };

    /// <summary>Hard to fell from the beginning, with any rope.</summary>
    const string Steady = "Swift";

    /// <summary>The traits of all families.</summary>
    public static readonly LaterTrait[] All = [.. families.Values.SelectMany(TraitsOf).Distinct()];

    /// <summary>None for those who grow otherwise: little ones with their skills, and whoever outgrows himself.</summary>
    public static LaterTrait[] Of(UnitDef unit) => LearntBy(unit) is { } family ? [.. TraitsOf(family)] : [];

    /// <summary>Its rules for battles, which hold once there are enough copies.</summary>
    public static void AddRules(SceneObject o, UnitDef unit) => LearntBy(unit)?.Soon.Adds(o);

    public static void WriteGains(UnitDef unit, TableSet tables)
    {
        for (var copies = Late; copies <= Most; copies++)
            LearntBy(unit)?.Late.Fill(tables, unit.Job * 100 + copies, copies - Late, unit.Name.En);
    }

    static (Words Name, Lesson Soon, Gain Late)? LearntBy(UnitDef unit) =>
        unit.IsTaller || unit.IsSeedling || unit.FormOf != null || unit.Name.En == Steady || Array.Exists(Units.All, other => other.FormerSelf?.Job == unit.Job)
            ? null : families[Array.Find(Units.Families, family => Array.Exists(family.Members, member => member.Job == unit.Job))!];

    static IEnumerable<LaterTrait> TraitsOf((Words Name, Lesson Soon, Gain Late) family) =>
        [new(Soon, family.Name, family.Soon.Note), new(Late, family.Late.Name, family.Late.Note)];

    static void Rule<T>(SceneObject unit, Action<T> set) where T : QorCharacterComponentBase => unit.With<T>(rule =>
    {
        rule.takesCopies = Soon;
        set(rule);
    });

    static AttackByHitPoints.AtkUpRateAsHP From(float share, float rate) => new() { limitHPRate = share, atkUpRate = rate };

    static Gain Teaches(Words name, Words note, string column) => new(name, note, (tables, row, more, source) =>
    {
        var gain = tables["mst_extra_exp_buff"].Add(row, source);
        foreach (var each in (string[])["w_exp_rate", "a_exp_rate", "d_exp_rate", "p_exp_rate"])
            gain[each] = each == column ? 110 + 5 * more : 100;
    });

    static Gain Leaves(Words name, Words note, string table) => new(name, note, (tables, row, more, source) =>
        tables[table].Add(row, source).Fill("skill_lv{0}", 1, Enumerable.Range(1, UnitRows.SkillLevels).Select(level => 2 * level + more)));

    /// <param name="Adds">The rule, to the unit.</param>
    internal sealed record Lesson(Words Note, Action<SceneObject> Adds);

    /// <param name="Fill">Writes the row for so many copies more than it takes.</param>
    sealed record Gain(Words Name, Words Note, Action<TableSet, int, int, string> Fill);
}
