/*
 * Builds the table of second tools once and answers lookups in it by name, companion, item id and
 * isle. Each row goes through the private Of, which finds the companion, derives an item from its
 * job, and describes the tool as a unit with a skill of its own. That happens while the static
 * fields are filled, so Units and UnitRows have to be usable by then. The lookups share the
 * finished array, and the index by name is made from it directly afterwards.
 */
using Vantoria.Content.Art.Clothing;
using static Vantoria.Content.Art.Clothing.OtherThings;
using static Vantoria.Content.World.SkillPattern;
using static Vantoria.Content.World.SkillVerb;

namespace Vantoria.Content.World;

/// <summary>
/// Second tools for trades with one tool alone. Each has one idea, which its name, its shape and the first throw tell alike. Their knacks stand with
/// those of the companions, under the names of the tools.
/// </summary>
internal static class OtherTools
{
    /// <summary>
    /// The last four digits of the item ids here. Job 302, for example, gives 302 * 10,000 + 50 =
    /// 3,020,050. From 10,000 on, this number would run into the ids of the next job.
    /// </summary>
    const int Number = 50;

    /// <summary>
    /// A companion may have one row at most: a second one would get the same item id, and the
    /// searches by companion and by id stop at the first match. Of the two figures after the
    /// companion, the first is the rank, which sets the strength, and the second the isle, by which
    /// On picks the tools.
    /// </summary>
    public static readonly ToolDef[] All =
    [
        // Mossgate Quay
        Of("Moss", 3, 1, ("Washtub Pond", "たらいの池"), ("Belly Flop", "どぼん"), Blast, Drop,
            Washtub, new(0xB8743E, 0x3E9A86, 0x4EA84A)),
        Of("Otter", 3, 1, ("Life Ring on a Line", "綱つきの浮き輪"), ("Back Aboard", "船へおかえり"), Pull, Return,
            LifeRing, new(0xE8503F, 0x3E7AB0, 0xF6BE3E)),
        Of("Kestrel", 3, 1, ("Silk Parachute", "絹の落下傘"), ("Wherever the Wind Likes", "風まかせ"), Leap, None,
            Parachute, new(0xF0843A, 0x3E7AB0, 0x5AB0E0)),
        Of("Gorse", 3, 1, ("Welcome Mat", "玄関マット"), ("Mind the Rug", "足もとに注意"), Line, Roll,
            DoorMat, new(0xB5643A, 0x6A4A3A, 0xE8B84A)),
        Of("Magpie", 3, 1, ("Horseshoe Magnet", "馬蹄の磁石"), ("Come Here, Shiny", "光るもの、おいで"), Pull, Swing,
            Magnet, new(0xE8384A, 0x4A4A6A, 0xF6BE3E)),
        Of("Penny Clay", 2, 1, ("Penny Whistle", "一文笛"), ("Everybody Listen", "みんな、聞いて"), Pull, None,
            OtherThings.PennyWhistle, new(0xC8CED8, 0x5AA0B0, 0xC8603A)),

        // Lantern Orchard
        Of("Hazel", 2, 2, ("Hoop With a Net", "網つきの輪"), ("Caught You", "つかまえた"), Pull, Swing,
            HoopNet, new(0xD99A4E, 0x3E9E93, 0xE8607E)),
        Of("Dunnock", 2, 2, ("Thatcher's Broom", "屋根ふきのほうき"), ("Off My Roof", "屋根から下りて"), Shove, Return,
            Broom, new(0xE8B84A, 0x5A7A5A, 0xC8603A)),
        Of("Linnet", 2, 2, ("Lullaby Book", "子守歌の本"), ("Sleep, Little One", "おやすみ、いい子"), Homing, None,
            LullabyBook, new(0xFFE48A, 0x5A5EA8, 0xF6BE3E)),
        Of("Pasty", 2, 2, ("Custard Jug", "カスタードの水差し"), ("More Custard?", "カスタードは？"), Blast, None,
            CustardJug, new(0x5E9ACB, 0x5E9ACB, 0xC83A5A)),
        Of("Ribbons", 2, 2, ("Bag of Confetti", "紙吹雪の袋"), ("Hooray", "ばんざい"), Rain, None,
            Confetti, new(0x6AB860, 0xF6C85A, 0xE8507A)),
        Of("Tumble", 3, 2, ("Ginger Beer Tap", "しょうがビールの栓"), ("Shaken First", "ふってから"), Line, None,
            ShakenTap, new(0xE8A83A, 0x4E9A9A, 0xE8603A)),

        // Glasswater Locks
        Of("Rill", 2, 3, ("Giant Sponge", "大きなスポンジ"), ("Wrung Out", "ぎゅっとしぼって"), Blast, Drop,
            Sponge, new(0xF0C85A, 0x5A8AB0, 0x6AD0F0)),
        Of("Tansy", 3, 3, ("String of Cranes", "折り鶴の糸"), ("A Thousand Wishes", "千の願い"), Homing, None,
            StringOfCranes, new(0xE8607E, 0x6A8AC0, 0xF6BE3E)),
        Of("Vesper", 3, 3, ("Sunset Glass", "夕焼けのグラス"), ("The Last Light", "最後の光"), Line, None,
            SunsetGlass, new(0xE87A5A, 0x3E3A5E, 0xFFC85A)),
        Of("Auntie Cosy", 3, 3, ("Lucky Teapot", "茶柱の急須"), ("A Leaf Stands Up", "茶柱が立った"), Heal, None,
            Teapot, new(0xD8607E, 0xF0B8A0, 0x4EA8A0)),
        Of("Thimble", 3, 3, ("Pincushion", "針山"), ("Mind the Pins", "針にご用心"), Ring, Guard,
            Pincushion, new(0xE8483F, 0x4E72B8, 0xF6BE3E)),

        // Thunder Kiln
        Of("Ember", 2, 4, ("Kiln Bellows", "窯のふいご"), ("Hot Breath", "熱い息"), Line, None,
            Bellows, new(0x8A4434, 0xC4804A, 0xF0B040)),
        Of("Marl", 2, 4, ("Spinning Plate", "まわる皿"), ("Still Turning", "まだまわる"), Ring, None,
            SpinningPlate, new(0x48A8A0, 0xC4643E, 0xE8803E)),
        Of("Copper", 3, 4, ("Skimming Stone", "水切りの石"), ("Seven Hops", "七つはね"), Line, None,
            SkimmingStone, new(0x8A9AB0, 0xC8603A, 0xF6BE3E)),
        Of("Figgy", 3, 4, ("Sugar Sieve", "粉砂糖のふるい"), ("A Little Snow", "ひとふりの雪"), Rain, None,
            SugarSieve, new(0x8E4E34, 0x3E9A86, 0xE8384A)),
        Of("Tinker", 3, 4, ("Tin Bees", "ブリキの蜂"), ("Out of the Hive", "巣から出ておいで"), Homing, None,
            TinBee, new(0xF6BE3E, 0x4EA898, 0xFFFFFF)),
        Of("Tolly", 3, 4, ("Ring Toss", "輪投げの輪"), ("Everybody Wins", "みんな当たり"), Rain, None,
            TossRings, new(0xE8503F, 0x3E72A8, 0xF6BE3E)),
        Of("Whizz", 2, 4, ("Box of Sparklers", "線香花火の箱"), ("All of Them at Once", "ぜんぶ一度に"), Ring, None,
            Sparklers, new(0xE8503F, 0x5AB09A, 0xFFD45A)),
    ];

    /// <summary>
    /// Has to stay below All: static fields are filled from top to bottom, and further up All would
    /// still be null. Two tools with the same English name make ToDictionary throw, and then the
    /// class can't be used at all.
    /// </summary>
    static readonly Dictionary<string, ToolDef> byName = All.ToDictionary(tool => tool.Item.Name.En);

    /// <summary>
    /// Matches the English name exactly, capitals included; null if no tool is called that.
    /// </summary>
    public static ToolDef? Find(string name) => byName.GetValueOrDefault(name);

    /// <summary>
    /// Null for a companion without a second tool.
    /// </summary>
    public static ToolDef? Of(UnitDef who) => Array.Find(All, tool => tool.Who == who);

    /// <summary>
    /// Throws for an unknown name where Find gives null, so it suits names that have to exist.
    /// </summary>
    public static int IdOf(string name) => byName[name].Item.Id;

    /// <summary>
    /// Takes the whole item id, such as 3020050, and not the job.
    /// </summary>
    public static ToolDef? Find(int item) => Array.Find(All, tool => tool.Item.Id == item);

    /// <summary>For the golden boxes of an isle.</summary>
    public static IEnumerable<(int Item, int Weight)> On(int isle) => All.Where(tool => tool.Isle == isle).Select(tool => (tool.Item.Id, 4));

    static ToolDef Of(string companion, int rank, int isle, Words name, Words skill, SkillPattern pattern, SkillVerb verb, Held shape, Dye dye)
    {
        var who = Units.Named(companion);
        // Power and step follow from the tool's rank alone, so two tools of rank 3 are equally
        // strong as items, whoever holds them.
        var item = new ItemDef(who.Job * 10_000 + Number, name, rank, UnitRows.WeaponPower(rank), UnitRows.WeaponStep(rank), name.En);
        // The rank in here is the companion's and not the tool's. Name and id are those of the
        // tool, which keeps its skill apart from the companion's. Side is copied separately
        // because the constructor call doesn't carry it.
        var plays = new UnitDef(item.Id, name, who.Trade, who.Attribute, who.Rank, who.Growth, name, skill, pattern, verb) { Side = who.Side };
        return new(who, item, plays, isle, shape, dye);
    }
}
