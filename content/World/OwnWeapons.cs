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
        ["Griddle"] = ("Whoever gets up again gets another one, and whoever gets up even then, the last.", "起き上がった敵にもう一枚。それでも起きたら、とっておきの一枚。"),
        ["Trapdoor"] = ("When the hatch has shut, a painted hill rolls in over them.", "戸が閉まると、書き割りの丘が敵の上へころがりこむ。"),
        ["Thunder Sheet"] = ("He rides in on the trolley and lets the thunder go over everybody.", "台車で乗りこみ、みんなの頭上で雷を鳴らす。"),
        ["Batten"] = ("Ropes come down in place of the sandbags and tie all of them up.", "砂袋の代わりに綱が下りてきて、全員をしばりあげる。"),
        ["Encore"] = ("Flowers for the whole house: they fly farther and land harder.", "客席じゅうへの花束。もっと遠くへ、もっと強く。"),
        ["Twine"] = ("The bean climbs higher, and each round takes in more foes.", "豆のつるがもっと伸び、ひと回りごとに多くの敵を巻きこむ。"),
        ["Marrow"] = ("Digs deeper: the push reaches the second row as well.", "もっと深く掘り、二列目までまとめて押しやる。"),
        ["Hayward"] = ("So loud that foes far off are driven away, too.", "音が大きいので、遠くの敵まで追いはらう。"),
        ["Sprig"] = ("The packet turns more slowly, so that the best seed is easier to stop at.", "種の袋がゆっくり回り、いちばんよい種で止めやすい。"),
        ["Gourda"] = ("No foe is too thick-skinned any more to be struck where it hurts.", "急所を守っている敵にも、クリティカルが通る。"),
        ["Peasy and Posy"] = ("Two barrels: both of them strike harder and over more ground.", "筒がふたつ。ふたりとも、もっと広く、もっと強く打つ。"),
        ["Halcyon"] = ("The dive goes deeper and comes up farther away.", "もっと深くもぐり、もっと遠くで浮かびあがる。"),
        ["Neep"] = ("One turnip more rolls along, and each strikes harder.", "ころがるかぶがひとつふえ、どれも強く当たる。"),
        ["Rhubarb"] = ("One leaf slaps as many as two did before.", "一枚の葉で、二枚ぶんの敵をはたく。"),
        ["Nip"] = ("Drills down harder, and shakes the ground around the hole.", "もっと強くもぐり、穴のまわりの地面までゆらす。"),
        ["Colly"] = ("The cloud of powder covers the field from one end to the other.", "白粉の雲が、畑の端から端までをおおう。"),
        ["Artie"] = ("The scales come down harder, and over a wider field.", "うろこが、もっと広い畑に、もっと強く降る。"),
        ["Cobbet"] = ("Corn for one foe more: it pops farther and louder.", "とうもろこしが、もうひとりぶん。もっと遠くまで、大きくはじける。"),
        ["Steeple"] = ("She hangs the great bell over their heads and lets it fall.", "敵の頭上に大鐘をつるして、落とす。"),
        ["Cupola"] = ("Once in a wave it is the shot itself, and rolls through whoever is in the way.", "ウェーブに一度、自分が弾になり、じゃまな敵をころがりぬける。"),
        ["Gable"] = ("Lands on the thin spot with a stone that is larger than the gable.", "破風より大きな石ごと、弱点に着地する。"),
        ["Skate"] = ("The line back is cut deeper, and nothing of it comes back at her.", "帰りの線がもっと深く刻まれ、はね返されることもない。"),
        ["Snowball"] = ("One large snowball in place of many, and it is never thrown back.", "たくさんの代わりに大きな雪玉をひとつ。投げ返されることはない。"),
        ["Icicle"] = ("Her coat flies farther, and she throws it off at every tap.", "氷のコートがもっと遠くへ飛び、タップのたびに脱ぎすてる。"),
        ["The Tree"] = ("It shakes its leaves once more over whoever has no more than two lives left.", "残りの命が二つまでの敵に、もう一度葉をふらせる。"),
        ["Flask"] = ("Whoever stands beside the address reads the letter, too.", "宛先のそばにいる敵も、手紙を読まされる。"),
        ["Peg"] = ("The line holds more: the swing goes wider, and the pinch is harder.", "綱がもっと長くもち、大きくゆれて、強くつまむ。"),
        ["Crank"] = ("She winds up the best of the three tin figures each time.", "三つのブリキ人形のうち、いつもいちばんの子を巻く。"),
        ["Prism"] = ("One beam goes in, and many come out.", "ひとすじの光が、いくすじにもなって出てくる。"),
        ["Noon"] = ("When she goes in, it stays open a while: all friends get something of their strength back. What her dial promised at its best "
            + "becomes a flood over the whole field.",
            "家に入るとき、傘はしばらく開いたまま。仲間みんなが少し元気になる。文字盤が最高のところで止まれば、あたり一面の大水。"),
        // Players read it with Noon's umbrella, which she holds.
        ["Umber"] = ("What Noon's dial promised at its best becomes a flood over the whole field.", "ヌーンの文字盤が最高のところで止まれば、あたり一面の大水。"),
        ["Mizzle"] = ("The drizzle falls finer: it reaches farther and wets them through.", "霧雨がもっと細かくなり、遠くまでとどいて、ずぶぬれに。"),
        ["Gust"] = ("One breath more: the wind pushes harder, and more of them.", "もうひと吹き。風はもっと強く、もっと多くの敵を押しやる。"),
        ["Hail"] = ("She aims much farther.", "ずっと遠くをねらう。"),
        ["Starch"] = ("Lands on a foe and presses it flat, three times in a wave.", "敵の上に降りて、ぺしゃんこに押す。ウェーブに三度。"),
        ["Cork"] = ("He writes another ending, and it is a larger one.", "別の結末を書く。それも、もっと大きな結末を。"),
    };

    /// <summary>A ladder to the clouds, and a rope that hangs on the weathercock.</summary>
    public static bool ReachesFlyers(int item) => Units.Named("Dunnock Ridge").IsOwnWeapon(item) || Units.Named("Swift").IsOwnWeapon(item);

    public static Words? Of(UnitDef unit) => all.TryGetValue(unit.Name.En, out var own) ? own : null;

    /// <summary>Description of its extra effect.</summary>
    public static Words? NoteOf(UnitDef unit) => notes.TryGetValue(unit.Name.En, out var note) ? note : null;
}
