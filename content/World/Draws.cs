/*
 * Lists the bells that players can ring and what each may bring, as pairs of an item and its
 * weight. All is built once, when the class is first used: ten bells are written out, and Visitors
 * adds twelve more, one for each month. Helpers further down choose companions and tools from
 * Units by rank or ownership and give each the same weight, so the lists follow the companions
 * without being edited. A companion stands in these lists under its job number, in the same place
 * as an item id.
 */
using Vantoria.Content.World.Families;

namespace Vantoria.Content.World;

/// <summary>The bells of chance.</summary>
internal static class Draws
{
    /// <summary>
    /// Visitors counts up from here by month, so January's bell has the id 11 and December's 22.
    /// The bells written out use 1 to 9 and 9100; a new one must keep clear of 11 to 22. The order
    /// of the visitors' rows is therefore the calendar: moving a row changes both its id and its
    /// month.
    /// </summary>
    const int FirstVisitors = 11;

    /// <summary>Hours at which the Evening Bell begins and ends.</summary>
    const int DuskFrom = 12, DuskUntil = 24;

    /// <summary>As the game numbers its versions where something comes once with each: this one is 0.0.1.</summary>
    public const int ThisVersion = 10_100_001;

    /// <summary>
    /// Used twice by the Harvest Bell, for the names in its text and for its items, so what it
    /// promises and what it brings cannot drift apart. It must stay above All, which reads it while
    /// static fields are being filled from top to bottom. Nothing removes a job that MembersOfRank
    /// lists as well; it would then stand there twice, and its weights would add up.
    /// </summary>
    static readonly (int Job, int Weight)[] harvesters = [(9, 60), (15, 60), (17, 30), (31, 12)];

    /// <summary>
    /// A weight counts for each single entry, not for its group. In the Great Bell one companion of
    /// rank 1 has 60 and one of rank 3 has 8, so the first comes 7.5 times as often. Whoever joins
    /// a rank makes all other entries of that bell a little rarer. The Patient Bell has a second
    /// list for its better chances, with rank 3 raised from 10 to 20. Visitors weighs guests by 60
    /// - 15 * rank, but at least 4: ranks 0 to 3 get 60, 45, 30 and 15, and rank 4 gets 4 instead
    /// of 0.
    /// </summary>
    public static readonly DrawDef[] All =
    [
        new(1, QorSlotTypes.FriendSlot, ("The Friends' Bell", "友の鐘"),
            ("Everyday things, and a companion now and then.", "身近な品と、ときどき仲間が出ます。"), 5, 1,
            [.. MembersOfRank(0, 30), .. MembersOfRank(1, 10), (Items.SmallStone, 200), (Items.Stone, 100), (Items.CoinChest, 60), (2510001, 200),
                (970001, 60), (970002, 60), (2010001, 50), (2020001, 50),
                (Items.SmallGift, 15), .. Weapons.OfRank(0, 10), .. Weapons.OfRank(1, 10), .. Weapons.OfRank(2, 5)]),
        new(2, QorSlotTypes.PremiumSlot, ("The Great Bell", "大きな鐘"),
            ("Always brings a companion, of 2 to 4 stars.", "★2から★4の仲間が、かならず来ます。"), 5, 0,
            [.. MembersOfRank(1, 60), .. MembersOfRank(2, 25), .. MembersOfRank(3, 8)]),
        new(3, QorSlotTypes.EventSlotPlus, ("The Harvest Bell", "実りの鐘"),
            Words.Around(("More often: {0}. Ten rings bring eleven.", "{0}が来やすく、10回で11回分鳴らせます。"),
                Words.List(harvesters.Select(one => Units.Of(one.Job).Name))), 5, 0,
            [.. harvesters, .. MembersOfRank(1, 30), .. MembersOfRank(2, 12)]),
        new(4, QorSlotTypes.GoldSlot, ("The Golden Bell", "金の鐘"),
            ("Fine dresses, rare pets, and weapons made for one companion.", "よい衣装やめずらしいペット、仲間専用の武器が出ます。"), 1, 0,
            [(980007, 20), (980008, 20), (980009, 20), (980010, 8), (980011, 8), (980013, 8), (980012, 2), (980014, 2), (980015, 2), (2500007, 20), (2500008, 20),
                (2500009, 8), (2500010, 8),
                (Items.GreatGift, 8), .. Weapons.OfRank(3, 2), .. Weapons.OfRank(4, 2), .. OwnThings(1), .. GrownTools(1)]),
        new(5, QorSlotTypes.NavigationSlot, ("The Ship's Bell", "船の鐘"),
            ("Brings companions who know the water.", "水を知る仲間が来ます。"), 1, 0,
            [(1, 60), (6, 50), (10, 50), (14, 25), (19, 25), (22, 25), (27, 10), (30, 10), (34, 10)]),
        new(6, QorSlotTypes.Enjoy, ("The Children's Bell", "子どもの鐘"),
            ("Free, for each new version: whetstones, biscuits and things to wear.", "新しいバージョンごとに無料です。砥石やビスケット、装備が出ます。"), 0, 0,
            [(Items.Stone, 40), (2510002, 40), (970003, 20), (2020001, 20), (Items.BigStone, 10)], Achievement: ThisVersion),
        new(7, QorSlotTypes.RedrawSlotPlus, ("The Patient Bell", "待つ鐘"),
            ("A redraw ticket rings again, with better chances. Keep one roll.", "鳴らし直しチケットで鳴らすほどよい仲間が来やすく、一つを選べます。"), 5, 0,
            [.. MembersOfRank(2, 20), .. MembersOfRank(3, 10)], [.. MembersOfRank(2, 20), .. MembersOfRank(3, 20)]),
        new(8, QorSlotTypes.EventSlot, ("The Evening Bell", "宵の鐘"),
            Words.Around(("Rings from {0}:00 to {1}:00. Dusk folk come more often.", "{0}時から{1}時まで鳴らせます。宵を好む仲間が来やすくなります。"),
                DuskFrom, DuskUntil), 5, 0,
            // Whizz, Juniper, Yarrow, Tallow, Pike and Vesper. Each rarity is as likely as if all came alike.
            [(41, 144), (18, 140), (23, 19), (31, 19), (34, 19), (37, 19), .. MembersOfRank(1, 28), .. MembersOfRank(2, 23), .. MembersOfRank(3, 5)],
            Hours: (DuskFrom, DuskUntil)),
        new(9, QorSlotTypes.PremiumSlot, ("The Patrons' Bell", "後見人の鐘"),
            ("Companions of 3 and 4 stars. First ring: red tickets bought with shells.", "★3と★4の仲間が来ます。はじめの1回は、貝で買った赤チケットだけで鳴らせます。"), 5, 0,
            [.. MembersOfRank(2, 20), .. MembersOfRank(3, 20)], BoughtRings: 1),
        new(9100, QorSlotTypes.GoldSlot, ("The Collector's Bell", "集め人の鐘"),
            ("Brings only things that you have never had.", "まだ持っていないものだけが来ます。"), 3, 0,
            [(980007, 20), (980008, 20), (980009, 20), (980010, 8), (980011, 8), (980013, 8), (2500007, 20), (2500008, 20), (2500009, 8),
                (2500010, 8), .. OwnThings(2), .. GrownTools(2)]),
        .. Visitors,
    ];

    /// <summary>Each month other people lodge at the quay, and go home again.</summary>
    static IEnumerable<DrawDef> Visitors => new (Words Place, Words From, Family[] Guests)[]
    {
        (("The Barometer Bell", "晴雨計の鐘"), ("the weather house", "お天気の家"), [WeatherHouse.Family]),
        (("The Thimble Bell", "指ぬきの鐘"), ("Mending Street and elsewhere", "つくろい通りなど"), [MendingStreet.Family, ToyGuard.Family]),
        (("The Reed Bell", "葦の鐘"), ("the reeds and elsewhere", "葦原など"), [ReedParliament.Family, Brood.Family]),
        (("The Terrace Bell", "棚庭の鐘"), ("the Terraces", "棚庭"), [Terraces.Family]),
        (("The Garden Bell", "畑の鐘"), ("the Allotments and elsewhere", "市民農園など"), [Allotments.Family, Hedges.Family, Seedlings.Family]),
        (("The Lighthouse Bell", "灯台の鐘"), ("the nine lighthouses", "九つの灯台"), [Lighthouses.Family]),
        (("The Letter Bell", "手紙の鐘"), ("the Bottle Post and elsewhere", "びん郵便など"), [BottlePost.Family, LostProperty.Family]),
        (("The Peg Bell", "洗濯ばさみの鐘"), ("the washing line and elsewhere", "物干し綱など"), [WashingLine.Family, LostProperty.Family]),
        (("The Missing Bell", "さがしものの鐘"), ("the walking belfries", "歩く鐘楼"), [Belfries.Family]),
        (("The Curtain Bell", "幕あきの鐘"), ("the Cupboard Theatre and elsewhere", "戸棚劇場など"), [CupboardTheatre.Family, Matinee.Family, CostumeAttic.Family]),
        (("The Night Bell", "夜の呼び鈴"), ("the All-Night Inn and elsewhere", "終夜亭など"), [AllNightInn.Family, SunAndSoot.Family]),
        (("The Snow Bell", "雪の鐘"), ("the frost fair and the ovens", "氷の市と蜜の窯"), [FrostFair.Family, Bakers.Family]),
    }.Select((month, i) => new DrawDef(FirstVisitors + i, QorSlotTypes.EventSlot, month.Place,
        ($"Red tickets call guests from {month.From.En}.", $"赤チケットで、{month.From.Ja}の人たちを呼べます。"), 5, 0,
        // Companions that are a form of another one come with that one.
        [.. month.Guests.SelectMany(family => family.Members).Where(guest => guest.FormOf == null)
            .Select(guest => (guest.Job, Math.Max(60 - 15 * guest.Rank, 4)))], Month: i + 1));

    /// <summary>
    /// Looks through all units, not only the hired ones, and passes over those without a weapon of
    /// their own and those that are a form of another. A taller one yields two tools, its own and
    /// the player's, and each gets the full weight: with a weight of 2 such a companion adds 4 to
    /// the sum, any other 2.
    /// </summary>
    static IEnumerable<(int Item, int Weight)> OwnThings(int weight) => Units.All.Where(unit => unit.OwnWeapon != null && unit.FormOf == null)
        .SelectMany(unit => unit.IsTaller ? (int[])[unit.OwnWeaponId, unit.PlayersOwnWeaponId] : [unit.OwnWeaponId]).Select(tool => (tool, weight));

    /// <summary>With these a companion outgrows itself, or the player takes up the trade of one who has, or of a guest.</summary>
    static IEnumerable<(int Item, int Weight)> GrownTools(int weight) =>
        Units.Hired.Where(unit => unit.Rank >= 4).SelectMany(unit => (int[])[unit.WeaponId, unit.PlayersWeaponId]).Distinct()
            .Concat(Units.All.Where(unit => unit.Teaches).Select(unit => unit.PlayersWeaponId)).Select(tool => (tool, weight));

    /// <summary>
    /// Ranks count from 0 and stars from 1, so the Great Bell's ranks 1 to 3 are its 2 to 4 stars.
    /// The weight goes to each member: three companions at 8 bring 24 into the sum. Taller ones are
    /// left out here; their weapons come through GrownTools, if their rank is 4 or more, or through
    /// OwnThings. A rank without members gives an empty sequence, which adds nothing to a bell.
    /// </summary>
    static IEnumerable<(int Item, int Weight)> MembersOfRank(int rank, int weight) =>
        Units.Hired.Where(unit => !unit.IsTaller && unit.Rank == rank).Select(unit => (unit.Job, weight));
}
