using System.Globalization;
using Vantoria.Content.Skills;
using Vantoria.Content.Skills.Knacks;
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

    /// <summary>In which coins bring more attack.</summary>
    const int Steps = 5;

    /// <summary>Number of blows that would fell somebody and don't.</summary>
    public const int Deadly = 1;

    public static readonly Words Survives =
        Words.Around(("Survives {0} deadly blow(s) in each battle.", "バトルごとに{0}回、倒れるはずの攻撃に耐える。"), Deadly);

    public static readonly Lesson StandsFirm = new(Survives,
        unit => Rule<QorGutsSystemComponent>(unit, guts => (guts.MaxReviveCount, guts.gutsReviveSkillName) = (Deadly, CommonSkills.Survives)));

    /// <summary>How much harder it strikes with little left, with much left, when whole, and with all coins.</summary>
    const float AtWorst = .4f, AlmostWhole = .1f, Whole = .2f, Rich = .25f;

    const float Much = .8f;

    /// <summary>Percent against bosses with each copy.</summary>
    const int EachCopy = 5;

    public static readonly Lesson Defies = new(EffectWords.HarderWhenHurt(1 + AtWorst),
        unit => Rule<QorAdversitySystemComponent>(unit, weak => weak.adversitySystem.atkUpRateSettings = [From(.6f, 1.1f), From(.4f, 1.2f), From(.2f, 1 + AtWorst)]));

    public static readonly Lesson IsFresh = new(Words.Around(("Attack +{0}% with {1}% of HP or more, +{2}% at full HP.", "HPが{1}%以上で攻撃+{0}%、満タンで+{2}%。"),
        EffectWords.Share(AlmostWhole), EffectWords.Share(Much), EffectWords.Share(Whole)),
        unit => Rule<QorMaxpowerSystemComponent>(unit, whole => whole.maxpowerSystem.atkUpRateSettings = [From(Much, 1 + AlmostWhole), From(1, 1 + Whole)]));

    public static readonly Lesson FacesBosses = new(Words.Around(("{0}% more damage to bosses with each plus.", "プラスごとに、ボスへのダメージ+{0}%。"), EachCopy),
        unit => Rule<QorGiantKillingSystemComponent>(unit, tall =>
            (tall.giantKillingSystem.targetRareType, tall.giantKillingSystem.plusChangeMode, tall.giantKillingSystem.atkUpPlusNumberPercent) =
                ([QorBattleHpGUI.RareType.Boss, QorBattleHpGUI.RareType.ExBoss], true, [.. Enumerable.Range(0, Most + 1).Select(copies => 100 + EachCopy * copies)])));

    public static readonly Lesson CountsCoins = new(EffectWords.HarderWithCoins(Rich),
        unit => Rule<QorOhineriComponent>(unit, purse => purse.ohineriSystem.atkUpRateSettings =
            [.. Enumerable.Range(1, Steps).Select(step => new QorOhineriSystem.AtkUpRateAsCoin { limitCoinRate = 50 * step * step, atkUpRate = 1 + Rich * step / Steps })]));

    public static readonly Words FullBasket = ("Full basket", "かごいっぱい"), Materials = ("Materials", "素材"),
        EyeForGlitter = ("Eye for glitter", "光り物好き"), JewelBoxes = ("Jewel boxes", "宝石箱");

    static readonly Gain whetstone = Teaches(("Whetstone", "砥石"), ("Weapons", "武器"), "w_exp_rate"),
        thread = Teaches(("Good thread", "いい糸"), ("Dresses", "衣装"), "d_exp_rate"),
        cloth = Teaches(("Polishing cloth", "みがき布"), ("Accessories", "アクセサリー"), "a_exp_rate"),
        pockets = Teaches(("Deep pockets", "大きなポケット"), ("Goods", "小物"), "p_exp_rate"),
        basket = Leaves(FullBasket, Materials, "mst_extra_material_buff"),
        eye = Leaves(EyeForGlitter, JewelBoxes, "mst_extra_jewel_buff");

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

    /// <summary>Percent of experience that they gain more from the first such copy on, and with each further one.</summary>
    const int More = 10, EachMore = 5;

    /// <param name="first">Percent.</param>
    public static Words Taught(Words things, int first, int each) =>
        Words.Around(("{0}: experience ×{1}, +{2} with each further plus. Several add up.", "{0}の経験値×{1}。プラスごとに+{2}。複数の倍率は足し算。"), things,
            Rate(first), Rate(each));

    /// <summary>Percent that foes leave more.</summary>
    public static Words Found(Words things, int least, int most) =>
        Words.Around(("{0} +{1} to {2}%, by skill level and plus.", "{0}+{1}～{2}%。技のレベルとプラスで増える。"), things, least, most);

    /// <summary>Battles add the rates of all who have one: "+10%" would promise less for two of them.</summary>
    static Words Rate(int percent)
    {
        var rate = (percent / 100f).ToString(CultureInfo.InvariantCulture);
        return (rate, rate);
    }

    static Gain Teaches(Words name, Words things, string column) => new(name, Taught(things, 100 + More, EachMore), (tables, row, more, source) =>
    {
        var gain = tables["mst_extra_exp_buff"].Add(row, source);
        foreach (var each in (string[])["w_exp_rate", "a_exp_rate", "d_exp_rate", "p_exp_rate"])
            gain[each] = each == column ? 100 + More + EachMore * more : 100;
    });

    static Gain Leaves(Words name, Words things, string table) =>
        new(name, Found(things, Left(1, Late), Left(UnitRows.SkillLevels, Most)), (tables, row, more, source) =>
            tables[table].Add(row, source).Fill("skill_lv{0}", 1, Enumerable.Range(1, UnitRows.SkillLevels).Select(level => Left(level, Late + more))));

    /// <summary>Percent that foes leave more.</summary>
    static int Left(int level, int copies) => 2 * level + copies - Late;

    /// <param name="Adds">The rule, to the unit.</param>
    internal sealed record Lesson(Words Note, Action<SceneObject> Adds);

    /// <param name="Fill">Writes the row for so many copies more than it takes.</param>
    sealed record Gain(Words Name, Words Note, Action<TableSet, int, int, string> Fill);
}
