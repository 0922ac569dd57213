/*
 * Writes the lines that tell what tickets, kettle stones, honeys, plus boxes and evolution
 * materials are for. Write joins five lists of thing and words, and puts each line under Texts
 * plus the number of the thing. Prices, limits and bounds are read from the draws, the hammer
 * dialog, the items and the tables, so the words follow when those change. The rows of both tables
 * must be filled before Write is called, as Gifts and Evolving read them then.
 */
using Vantoria.Game.Screens.Equipment.Lists;

namespace Vantoria.Content.World;

/// <summary>What a thing in the bag is for, below its name: for those whose figures alone don't tell it.</summary>
internal static class Uses
{
    /// <summary>The number of a thing follows.</summary>
    const int Texts = 40_000_000;

    public static void Write(TableSet tables, TextBook texts)
    {
        // The groups must not share a thing: its number alone makes the number of the text, so two
        // lines would be added under the same one.
        foreach (var (thing, words) in Tickets.Concat(Kettle).Concat(Gifts(tables)).Concat(Evolving(tables)).Concat(Honeys))
            texts.Add(Texts + thing, words, "Uses.cs");
    }

    /// <summary>
    /// Built anew at each reading, with prices found by the English names of the bells.
    /// </summary>
    static IEnumerable<(int Thing, Words Words)> Tickets =>
    [
        (Items.RedTicket, Words.Around(("{0} ring most of the bells once, 1 lets a lost battle go on.", "{0}枚でほとんどの鐘を1回鳴らせます。1枚で、負けた戦いを続けられます。"),
            PriceOf("The Great Bell"))),
        (Items.WhiteTicket, Words.Around(("{0} ring the Friends' Bell once.", "{0}枚で友の鐘を1回鳴らせます。"), PriceOf("The Friends' Bell"))),
        (Items.GoldTicket, Words.Around(("{0} rings the Golden Bell once, {1} ring the Collector's Bell.", "{0}枚で金の鐘を、{1}枚で集め人の鐘を1回鳴らせます。"),
            PriceOf("The Golden Bell"), PriceOf("The Collector's Bell"))),
        (Items.ContinueTicket, ("1 lets a lost battle go on, with everybody healed.", "1枚で、負けた戦いを全員が回復して続けられます。")),
        (Items.NavigationTicket, ("1 shows where kicks lead for a battle, or rings the Ship's Bell.", "1枚で、戦いのあいだキックの道すじが見えます。船の鐘も鳴らせます。")),
        (Items.RedrawTicket, ("1 rings the Patient Bell again, before you choose what to keep.", "1枚で、待つ鐘を決める前にもう一度鳴らせます。")),
        (Items.TitleScroll, ("Brings a title for your profile.", "プロフィールにつける称号が手に入ります。")),
        (Items.MemberCoin, ("Coins, in place of a companion who has every plus already.", "プラスがいっぱいの仲間のかわりに、コインが届きます。")),
        (Items.IronHammer, Hammer(QorItemEquipHammerSelectDialog.IronHammerConstMax)),
        (Items.GoldHammer, Hammer(QorItemEquipHammerSelectDialog.GoldHammerMax)),
    ];

    /// <summary>
    /// PowerAt counts in hundredths of a percent: 1500 reads as +15%.
    /// </summary>
    static IEnumerable<(int Thing, Words Words)> Kettle => Items.All.Where(item => item.Id is Items.LuckyClover or Items.LuckyStar)
        .Select(stone => (stone.Id, Words.Around(("In the kettle: great success +{0}%, once.", "鍋に入れると、1回だけ大成功+{0}%。"), stone.PowerAt(0) / 100)));

    /// <summary>Each planet has its own.</summary>
    static IEnumerable<(int Thing, Words Words)> Honeys => Planets.All.SelectMany(planet => planet.Honeys.Items.Select(honey => (honey.Id, Words.Around(
        ("Enough of it opens the honey chamber of {0}, and buys prizes.", "たくさん集めると、{0}の蜜の間が開きます。蜜の景品とも替えられます。"),
        planet.Spot.Name))));

    /// <summary>
    /// The key of a row is itself the number of the thing.
    /// </summary>
    static IEnumerable<(int Thing, Words Words)> Gifts(TableSet tables) => tables["mst_plusone_datas"].Rows.Select(box => (box.Key, Words.Around(
        ("Gives a companion at +{0} to +{1} another plus: more attack and HP.", "プラス{0}から{1}の仲間に、プラスがもう一つつき、攻撃とHPが上がります。"),
        box["plus_cap_min"].Int, box["plus_cap_max"].Int)));

    /// <summary>
    /// Grouped by material, since one may evolve several pets but has room for one line. Distinct
    /// keeps a pet with several rows from being named twice, and each s_id needs its pet in
    /// Pets.All.
    /// </summary>
    static IEnumerable<(int Thing, Words Words)> Evolving(TableSet tables) => tables["mst_supporter_evolution"].Rows
        .GroupBy(way => way["e_item_id"].Int, way => way["s_id"].Int)
        .Select(material => (material.Key, Words.Around(("Evolves {0}. Also for cooking.", "{0}が進化します。料理にも使います。"),
            Words.List(material.Distinct().Select(pet => Array.Find(Pets.All, one => one.Id == pet)!.Name)))));

    static Words Hammer(int things) =>
        Words.Around(("In the Dressing Loft: improves up to {0} things with one blow.", "衣装部屋で、{0}個までをひと打ちで強化できます。"), things);

    /// <summary>
    /// The name must match exactly: after renaming a bell, change it in Tickets too, or nothing is
    /// found and Write fails.
    /// </summary>
    static int PriceOf(string bell) => Array.Find(Draws.All, draw => draw.Name.En == bell)!.Tickets;
}
