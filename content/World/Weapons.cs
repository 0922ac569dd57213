/*
 * Lists the weapons a companion can have besides its first one, and hands them out by rank for
 * weighted draws. Of makes each item from category, number and rank; the tools of OtherTools join
 * at the end, so OfRank finds them as well.
 */
namespace Vantoria.Content.World;

/// <summary>Alternative weapons of companions.</summary>
internal static class Weapons
{
    /// <summary>
    /// Number 1 of each category is the first weapon of UnitDef, so numbers here begin at 2. Within
    /// a category each may be used once, or two items get the same id.
    /// </summary>
    public static readonly ItemDef[] All =
    [
        Of(1, 3, 1, "Birch Pole", "白樺の竿"), Of(1, 4, 3, "Lantern Pole", "灯の竿"), Of(1, 5, 4, "Pole of the Ninth Quay", "九番波止場の竿"),
        Of(2, 2, 1, "Cork Reel", "コルクの糸巻き"), Of(2, 3, 2, "Wind-Worn Reel", "風なれた糸巻き"), Of(2, 4, 3, "Whistling Reel", "歌う糸巻き"),
        Of(2, 5, 4, "Reel of All Winds", "八風の糸巻き"),
        Of(3, 2, 1, "Apprentice's Mallet", "弟子の木槌"), Of(3, 3, 2, "Quarry Mallet", "石切り場の木槌"), Of(3, 4, 3, "Bridge Mallet", "橋かけの木槌"),
        Of(3, 5, 4, "Mallet of the First Wall", "はじまりの壁の木槌"),
        Of(4, 2, 1, "Kitchen Shears", "台所ばさみ"), Of(4, 3, 2, "Chapel Shears", "礼拝堂のはさみ"), Of(4, 4, 3, "Midnight Shears", "真夜中のはさみ"),
        Of(4, 5, 4, "Shears of the Last Candle", "最後のろうそくのはさみ"),
        Of(5, 2, 0, "Wooden Spoon", "木のさじ"), Of(5, 3, 2, "Festival Ladle", "祭りのおたま"), Of(5, 4, 3, "Silver Ladle", "銀のおたま"),
        Of(6, 2, 0, "Tin Horn", "ブリキのらっぱ"), Of(6, 3, 2, "Harbour Horn", "港のらっぱ"), Of(6, 4, 3, "Horn of Good News", "吉報のらっぱ"),

        // Only for companions with all copies.
        Of(1, 21, 3, "Noonday Pole", "真昼の竿"), Of(2, 21, 3, "Noonday Reel", "真昼の糸巻き"), Of(3, 21, 3, "Noonday Mallet", "真昼の木槌"),
        Of(4, 21, 3, "Noonday Shears", "真昼のはさみ"),
        Of(1, 22, 3, "Chimney Pole", "煙突の竿"), Of(2, 22, 3, "Chimney Reel", "煙突の糸巻き"), Of(3, 22, 3, "Chimney Mallet", "煙突の木槌"),
        Of(4, 22, 3, "Chimney Shears", "煙突のはさみ"),

        // Weapons that evolve their owner.
        Of(801, 2, 3, "Short Crane Pole", "短い起重機の竿"), Of(802, 2, 3, "Little Storm Reel", "小嵐の糸巻き"),
        Of(803, 2, 3, "Side-Gate Mallet", "脇門の木槌"), Of(804, 2, 3, "Stair Snuffer", "階段の火消し"),
        Of(805, 2, 3, "Pocket Ladle", "懐のおたま"), Of(806, 2, 3, "Bicycle Horn", "自転車のらっぱ"), Of(808, 2, 3, "Library Ladder", "書庫のはしご"),
        Of(809, 2, 3, "Hearth Poker", "いろりの火かき"), Of(810, 2, 3, "Birdbath Bucket", "小鳥の水浴び桶"), Of(815, 2, 3, "First Verse", "一番の歌詞"),
        Of(816, 2, 3, "Bun Bowl", "丸パンの鉢"), Of(821, 2, 3, "Ember Hammer", "おき火の槌"), Of(825, 2, 3, "Bent Penny", "曲がった銅貨"),
        Of(844, 2, 3, "Pocket Glass", "懐の虫めがね"), Of(851, 2, 3, "Cellar Tap", "地下蔵の栓"), Of(862, 2, 3, "Buttonhole Shears", "ボタン穴のはさみ"),

        .. OtherTools.All.Select(tool => tool.Item),
    ];

    /// <summary>
    /// The weight goes to each weapon whole and isn't shared out: ten weapons at weight 5 make 50
    /// together, so a new one raises the share of its rank. Rank 3 includes the noonday, chimney
    /// and evolving weapons. A rank without weapons gives an empty sequence.
    /// </summary>
    public static IEnumerable<(int Item, int Weight)> OfRank(int rank, int weight) =>
        All.Where(weapon => weapon.Rank == rank).Select(weapon => (weapon.Id, weight));

    /// <summary>
    /// Category 1 with number 3 makes 10003, and 801 with 2 makes 8010002. Numbers must stay below
    /// 10000, or they run into the next category. Power and step depend on rank alone.
    /// </summary>
    static ItemDef Of(int category, int number, int rank, string en, string ja) =>
        new(category * 10_000 + number, (en, ja), rank, UnitRows.WeaponPower(rank), UnitRows.WeaponStep(rank), en);
}
