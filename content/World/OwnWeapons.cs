namespace Vantoria.Content.World;

/// <summary>
/// Weapons that are made for one companion each: the thing of its trade, twice as large and in brass. With it a companion has all skills of its trade
/// again, played with the weapon; <see cref="Role.Grown{T}"/> sets its other effects.
/// </summary>
internal static class OwnWeapons
{
    static readonly Dictionary<string, Words> all = new()
    {
        // The isles and their neighbours.
        ["Sorrel"] = ("Grandmother's Ladle", "おばあさんのおたま"),
        ["Barley"] = ("Thunder Drum", "雷の太鼓"),
        ["Wren"] = ("Great Handbell", "大きな手鐘"),
        ["Cobb"] = ("Golden Shaft", "黄金の柄"),
        ["Sedge"] = ("Silver Hook", "銀の鉤"),
        ["Juniper"] = ("Chart of All Skies", "満天の図"),
        ["Bracken"] = ("Heart of Oak", "樫の心"),
        ["Flint"] = ("Anvil Hammer", "金床の槌"),
        ["Yarrow"] = ("Lamp of Many Shapes", "百影の灯"),
        ["Thistle"] = ("Four Thorns", "四つのとげ"),
        ["Larch"] = ("Golden Rule", "黄金の折り尺"),
        ["Swift"] = ("Weathercock Rope", "風見の綱"),
        ["Fennel"] = ("Brass Clappers", "真鍮の鳴り靴"),
        ["Bramble"] = ("Old Hedge Roller", "古い生け垣の丸太"),
        ["Tallow"] = ("Candle of a Thousand Nights", "千夜のろうそく"),
        ["Reed"] = ("Master's Flute", "師匠の笛"),
        ["Pike"] = ("Anchor of the Full Moon", "満月の錨"),
        ["Garnet"] = ("Mask of Masks", "面の中の面"),
        ["Tolly"] = ("Mallet of the Great Fair", "大縁日の木槌"),
        ["Turnpike"] = ("King's Toll Bar", "王の関所の棒"),
        // Taller selves.
        ["Tam of the Crane"] = ("Great Hook", "大鉤の竿"),
        ["Brisa Gale"] = ("Reel of the Four Winds", "四つの風の糸巻き"),
        ["Odo the Great"] = ("Keystone Mallet", "要石の木槌"),
        ["Pell Chandler"] = ("Snuffer of the Sun", "太陽の火消し"),
        ["Sorrel Sage"] = ("Golden Ladle", "黄金のおたま"),
        ["Quill Express"] = ("Horn of the Last Post", "最終便のらっぱ"),
        ["Dunnock Ridge"] = ("Ladder to the Clouds", "雲へのはしご"),
        ["Ember Sweep"] = ("Golden Poker", "黄金の火かき"),
        ["Rill of the Fountains"] = ("Silver Bucket", "銀の桶"),
        ["Linnet Aloud"] = ("Song Without End", "終わらない歌"),
        ["Marl Risen"] = ("Bowl That Never Empties", "空にならない鉢"),
        ["Flint Ash"] = ("Sun Hammer", "太陽の槌"),
        ["Copper Fortune"] = ("Coin With Two Heads", "両面表の銅貨"),
        ["Magpie Royal"] = ("Eye of the Crown", "王冠の目"),
        ["Tumble Aloft"] = ("Golden Tap", "黄金の栓"),
        ["Mother Bobbin"] = ("Silver Shears", "銀の裁ちばさみ"),
        ["Bobbin Upright"] = ("Guild Shears", "組合の大ばさみ"),
        // The All-Night Inn.
        ["Griddle"] = ("Pan of the Midnight Feast", "真夜中のフライパン"),
        // The Cupboard Theatre.
        ["Trapdoor"] = ("Hatch to the Hills", "丘へつづく戸"),
        ["Thunder Sheet"] = ("Trolley of Storms", "嵐の台車"),
        ["Batten"] = ("Golden Pulley", "黄金の滑車"),
        ["Encore"] = ("Flowers of the Last Night", "千秋楽の花束"),
        // The Allotments.
        ["Twine"] = ("Bean of the Sky", "空まで伸びる豆"),
        ["Marrow"] = ("Head Gardener's Dibber", "庭師長の穴あけ棒"),
        ["Hayward"] = ("Thunder Rattle", "雷の鳴子"),
        ["Sprig"] = ("Scoop of Surprises", "びっくりの種さじ"),
        ["Gourda"] = ("Gourd of the Fair", "品評会のひょうたん"),
        ["Peasy and Posy"] = ("Double Pea Shooter", "二連の豆鉄砲"),
        ["Halcyon"] = ("Hook for the Deep", "深みの釣り針"),
        ["Neep"] = ("Trowel of the Show", "品評会の移植ごて"),
        ["Rhubarb"] = ("Leaf for Two", "ふたり用の葉"),
        ["Nip"] = ("Golden Spade", "黄金の鋤"),
        ["Colly"] = ("Powder of the Court", "宮廷の白粉"),
        ["Artie"] = ("Scale of the Heart", "芯のうろこ"),
        ["Cobbet"] = ("Pan of Plenty", "山盛りの鍋"),
        // The walking belfries.
        ["Steeple"] = ("Clapper of the Great Bell", "大鐘の舌"),
        ["Cupola"] = ("Ball of All Weathers", "全天候の玉"),
        ["Gable"] = ("Golden Coping Stone", "黄金の笠石"),
        // The Frost Fair.
        ["Skate"] = ("Runner of the First Frost", "初霜の刃"),
        ["Snowball"] = ("Scarf of the Long Winter", "長い冬のマフラー"),
        ["Icicle"] = ("Icicle That Never Melts", "とけないつらら"),
        // The Costume Attic.
        ["Crank"] = ("Golden Key", "黄金の鍵"),
        // The Nine Lighthouses.
        ["Prism"] = ("Lens of the Ninth Light", "九番灯のレンズ"),
        // The school play.
        ["The Tree"] = ("Branch in Full Bloom", "満開の枝"),
        // Other guests.
        ["Noon"] = ("Umbrella for Everybody", "みんなの傘"),
        ["Umber"] = ("Umbrella of the Great Flood", "大洪水の傘"),
        ["Mizzle"] = ("Sieve of a Thousand Holes", "千の穴のふるい"),
        ["Gust"] = ("Bellows of the Storm", "嵐のふいご"),
        ["Hail"] = ("Ladle Without a Bottom", "底なしの杓子"),
        ["Starch"] = ("Iron of the Grand Hotel", "大ホテルのこて"),
        ["Cork"] = ("Letter With Another Ending", "別の結末の手紙"),
        ["Flask"] = ("Seal of the Express", "速達の大印"),
        ["Peg"] = ("Spool of the Longest Line", "いちばん長い綱の糸巻き"),
    };

    /// <summary>Notes for the weapons of guests. Those of the isles show the usual skills of their owners.</summary>
    static readonly Dictionary<string, Words> notes = new()
    {
        ["Griddle"] = ("Strikes foes again that get up again, up to twice.", "起き上がった敵を、2回までもう一度攻撃。"),
        ["Trapdoor"] = ("Then a painted hill rolls over all foes ahead.", "そのあと、書き割りの丘が前の敵をすべて攻撃。"),
        ["Thunder Sheet"] = ("Later attacks strike every foe.", "あとの攻撃は敵全員に当たる。"),
        ["Batten"] = Words.Around(("In place of the sandbags, ropes strike and stun the {0} nearest foes.", "砂袋の代わりに、綱が近い敵{0}体を攻撃して気絶させる。"), Skills.Crafts.Backstage.Knots),
        ["Encore"] = ("Strikes farther and harder.", "もっと遠くまで、もっと強く攻撃。"),
        ["Twine"] = ("Each round strikes more foes.", "ひと回りで、もっと多くの敵を攻撃。"),
        ["Marrow"] = ("Strikes and pushes foes farther away, too.", "もっと遠くの敵も攻撃し、押しやる。"),
        ["Hayward"] = ("Drives away foes that are farther off, too.", "もっと遠くの敵も追いはらう。"),
        ["Sprig"] = ("The seed packet turns more slowly: the best seed is easier to hit.", "種の袋がゆっくり回り、いちばんよい種で止めやすい。"),
        ["Gourda"] = ("Critical hits also land on foes that resist them.", "クリティカルを防ぐ敵にも、クリティカルになる。"),
        ["Peasy and Posy"] = ("Both strike harder and farther.", "ふたりとも、もっと広く、もっと強く攻撃。"),
        ["Halcyon"] = ("Strikes farther and harder.", "もっと遠くまで、もっと強く攻撃。"),
        ["Neep"] = ("One turnip more, and each strikes harder.", "かぶがひとつ増え、どれも強く攻撃。"),
        ["Rhubarb"] = ("Strikes twice as many foes at once.", "一度に2倍の数の敵を攻撃。"),
        ["Nip"] = ("Strikes harder, and foes around the hole, too.", "もっと強く攻撃し、穴のまわりの敵にも当たる。"),
        ["Colly"] = ("Reaches all over the field.", "フィールドの端から端まで届く。"),
        ["Artie"] = ("Strikes farther and harder.", "もっと遠くまで、もっと強く攻撃。"),
        ["Cobbet"] = ("Strikes one foe more, farther and harder.", "敵をもう1体、もっと遠くまで強く攻撃。"),
        ["Steeple"] = ("Drops the great bell on foes.", "敵の頭上に大鐘を落とす。"),
        ["Cupola"] = ("Once in a wave, strikes the first foe it touches with full strength.", "ウェーブに1回、最初にふれた敵を全力で攻撃。"),
        ["Gable"] = ("Strikes weak spots harder and with more around them.", "弱点を、もっと広く、もっと強く攻撃。"),
        ["Skate"] = ("The way back strikes harder, and no foe strikes back.", "帰りの攻撃が強くなり、敵に反撃されない。"),
        ["Snowball"] = ("One large snowball in place of many. No foe strikes back.", "たくさんの代わりに大きな雪玉をひとつ。敵に反撃されない。"),
        ["Icicle"] = ("Her coat of ice strikes farther away, and also on a tap.", "氷のコートがもっと遠くまで届き、タップでも攻撃。"),
        ["The Tree"] = ("Strikes foes with two lives or fewer left once more.", "残りの命が2つまでの敵を、もう一度攻撃。"),
        ["Flask"] = ("Also strikes foes beside the one it reaches.", "届いた敵のそばにいる敵も攻撃。"),
        ["Peg"] = ("Strikes farther and harder.", "もっと遠くまで、もっと強く攻撃。"),
        ["Crank"] = ("Always brings the strongest tin figure.", "いつもいちばん強いブリキの人形が出る。"),
        ["Prism"] = ("A beam for each foe.", "敵一体ごとに光線を一本。"),
        ["Noon"] = ("When Umber takes her place, all friends get HP back. After her best forecast, Umber strikes every foe.",
            "アンバーと交代するとき、仲間全員のHPを回復。最高の予報のあと、アンバーが敵全員を攻撃。"),
        // Players read it with Noon's umbrella, which she holds.
        ["Umber"] = ("After Noon's best forecast, strikes every foe.", "ヌーンの最高の予報のあと、敵全員を攻撃。"),
        ["Mizzle"] = ("Strikes farther and harder.", "もっと遠くまで、もっと強く攻撃。"),
        ["Gust"] = ("Strikes and pushes more foes, and harder.", "もっと多くの敵を、もっと強く攻撃して押しやる。"),
        ["Hail"] = ("Strikes much farther away.", "ずっと遠くの敵にも届く。"),
        ["Starch"] = ("Strikes harder, three times in a wave.", "ウェーブに3回、もっと強く攻撃。"),
        ["Cork"] = ("Strikes farther and harder.", "もっと遠くまで、もっと強く攻撃。"),
    };

    /// <summary>A ladder to the clouds, and a rope that hangs on the weathercock.</summary>
    public static bool ReachesFlyers(int item) => Units.Named("Dunnock Ridge").IsOwnWeapon(item) || Units.Named("Swift").IsOwnWeapon(item);

    public static Words? Of(UnitDef unit) => all.TryGetValue(unit.Name.En, out var own) ? own : null;

    /// <summary>Description of its extra effect.</summary>
    public static Words? NoteOf(UnitDef unit) => notes.TryGetValue(unit.Name.En, out var note) ? note : null;
}
