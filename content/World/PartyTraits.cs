/*
 * Gathers the effects that companions have on the whole party into one array when PartyTrait is
 * first used, and picks from it by a unit's job. Bonuses come from one table, teaching and finding
 * from gain tables that ReadGains boils down per job, and the rest is written out by hand. Since
 * tables are read while static fields are being set, a cell that doesn't parse or a missing title
 * keeps the type from loading. The wording fields must stay above All: fields are set from top to
 * bottom, and Tell needs them by then.
 */
using System.Globalization;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World.Families;
using Vantoria.Content.World.Tables;
using static Vantoria.Game.Data.BattleRecord.QorDeckEffectData;

namespace Vantoria.Content.World;

/// <summary>What companions do for the whole party by coming along. Battles tell it when they begin, and their pages before they are chosen.</summary>
/// <param name="Jobs">Of those who do it.</param>
internal sealed record PartyTrait(int[] Jobs, Words Name, Words Note)
{
    /// <summary>Rows of Texts/values.csv with those who are so quick.</summary>
    const int ShortenRests = 800001801, ShortenWaits = 800001803;

    const int TeaHostess = 950;

    /// <summary>What is raised, by the first copy and by each further one.</summary>
    static readonly Words more = ("{0} +{1}%, with each plus {2}% more.", "{0}+{1}%。プラスごとにさらに+{2}%。");

    /// <summary>
    /// Tell looks up each effect but PowerfulEnemyDamageReduction here, so a new effect in the
    /// bonus table needs an entry or the lookup throws.
    /// </summary>
    static readonly Dictionary<EffectTypes, Words> raised = new()
    {
        [EffectTypes.HP] = ("Party HP", "全員のHP"),
        [EffectTypes.WeakDamage] = ("Party damage at weak spots", "全員の弱点へのダメージ"),
        [EffectTypes.PositiveAttributeDamage] = ("Party damage with a strong attribute", "全員の有利な属性のダメージ"),
        [EffectTypes.NegativeAttributeDamage] = ("Party damage with a weak attribute", "全員の不利な属性のダメージ"),
    };

    public static readonly PartyTrait[] All =
    [
        .. ReadBonuses(),
        .. ReadTaught(),
        .. ReadFound("mst_extra_coin_buff", ("Heavy purse", "ずっしり財布"), ("Coins", "コインの価値"), TraitRows.ShareOfCoin),
        .. ReadFound("mst_extra_material_buff", LaterTrait.FullBasket, LaterTrait.Materials, percent => percent),
        .. ReadFound("mst_extra_jewel_buff", LaterTrait.EyeForGlitter, LaterTrait.JewelBoxes, percent => percent),
        new(EffectWords.Settings(ShortenWaits), ("Quick help", "すぐに助けを"),
            ("Dress skills are ready one kick sooner.", "衣装の技が、キック1回ぶん早く使える。")),
        new(EffectWords.Settings(ShortenRests), ("Short rest", "短いお休み"),
            ("Where kicked companions rest, they rest one turn less.", "キックした仲間が休む場所で、お休みが1ターン短くなる。")),
        new([TeaHostess], ("Under the cosy", "ティーコゼーの下"), Words.Joined(
        [
            Words.Around(("On the field, as own trade or helper: party takes {0} to {1}% less damage.",
                    "自分の職か助っ人が場にいるあいだ、全員が受けるダメージ-{0}～{1}%。"),
                (int)Neighbours.Covered[0], (int)Neighbours.Covered[^1]),
            Words.Around(("As your own trade, with only small companions: attack +{0} to {1}%.", "自分の職で小さな仲間だけなら、攻撃+{0}～{1}%。"),
                EffectWords.Share(Neighbours.SmallOnes[0] - 1), EffectWords.Share(Neighbours.SmallOnes[^1] - 1)),
        ])),
    ];

    public static IEnumerable<PartyTrait> Of(UnitDef unit) => All.Where(trait => trait.Jobs.Contains(unit.Job));

    static IEnumerable<PartyTrait> ReadBonuses()
    {
        var titles = EffectWords.Read("Texts", "texts.csv").ToDictionary(row => row[0], row => (Words)(row[1], row[2]));
        // Rows that agree from the third cell on become one trait: such rows for jobs 11 and 12
        // give Jobs [11, 12]. Cells are compared as text, and a difference in row[5] alone keeps
        // two traits apart.
        return EffectWords.Read("Tables", "mst_deck_effect_datas.csv")[1..]
            .GroupBy(row => string.Join(' ', row[2..]), row => row)
            .Select(same => (Row: same.First(), Jobs: same.Select(row => Number(row[1]))))
            .Select(same => new PartyTrait([.. same.Jobs], titles[same.Row[6]],
                Tell((EffectTypes)Number(same.Row[2]), Number(same.Row[3]), Number(same.Row[4]))));
    }

    /// <summary>Those who do so from the first copy on.</summary>
    static IEnumerable<PartyTrait> ReadTaught()
    {
        const int usual = 100;
        // In the order of the table's columns after the id, as one index serves both these and the
        // rates.
        Words[] things = [("Weapons", "武器"), ("Accessories", "アクセサリー"), ("Dresses", "衣装"), ("Goods", "小物")];
        return ReadGains("mst_extra_exp_buff").GroupBy(gain => string.Join(' ', gain.First)).Select(same =>
        {
            // The group's first job speaks for all, and figures come from the first kind above
            // 100: 120, then 125 with the next copy, passes on 120 and 5. Without such a kind the
            // index is -1 and throws.
            var (_, first, next, _) = same.First();
            var kind = Array.FindIndex(first, rate => rate > usual);
            return new PartyTrait([.. same.Select(gain => gain.Job)], ("Patient teacher", "教え上手"),
                LaterTrait.Taught(Words.List(things.Where((_, i) => first[i] > usual)), first[kind], next[kind] - first[kind]));
        });
    }

    /// <param name="share">What a figure of the table is in percent.</param>
    static IEnumerable<PartyTrait> ReadFound(string table, Words name, Words things, Func<int, int> share) => ReadGains(table)
        .Select(gain => new PartyTrait([gain.Job], name, LaterTrait.Found(things, share(gain.First[0]), share(gain.Last[^1]))));

    /// <summary>What a companion gives alone, with the next copy, and with all.</summary>
    static IEnumerable<(int Job, int[] First, int[] Next, int[] Last)> ReadGains(string table)
    {
        const int perCompanion = 100;
        // Integer division takes the job from the row id: 95001 and 95002 both give 950. Copies
        // are picked by place, so each job needs two rows or more, in rising order.
        foreach (var copies in EffectWords.Read("Tables", "Gains", $"{table}.csv")[1..].GroupBy(row => Number(row[0]) / perCompanion))
        {
            int[][] gains = [.. copies.Select(row => Array.ConvertAll(row[1..], Number))];
            yield return (copies.Key, gains[0], gains[1], gains[^1]);
        }
    }

    static Words Tell(EffectTypes effect, int rate, int more)
    {
        // A rate of 110 is told as +10%; for bosses the rate is already the reduction and goes in
        // unchanged.
        const int usual = 100;
        const float tenth = .1f;
        if (effect != EffectTypes.PowerfulEnemyDamageReduction)
            return Words.Around(PartyTrait.more, raised[effect], rate - usual, more);
        // The step for bosses counts tenths of a percent: 15 is told as 1.5, and 20 as 2.
        var each = (more * tenth).ToString("0.#", CultureInfo.InvariantCulture);
        return Words.Around(("Damage from bosses -{0}% for the others, with each plus {1}% more.", "ほかの仲間が受けるボスのダメージ-{0}%。プラスごとにさらに-{1}%。"),
            rate, (each, each));
    }

    static int Number(string cell) => int.Parse(cell, CultureInfo.InvariantCulture);
}
