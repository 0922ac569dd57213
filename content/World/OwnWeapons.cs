/*
 * Keeps the names of the weapons made for single companions and puts together the words that tell
 * players what such a weapon changes. Three tables work side by side, all keyed by the companion's
 * English name: one names the weapon, one holds fixed notes, and one lists those whose skill
 * becomes a different one. NoteOf starts from the fixed note and, for companions outside the third
 * table, adds the gains in damage and reach that SkillWeights reports. Several notes take their
 * numbers from the constants of skills and battle code, so the text follows when those change.
 * Nothing is altered after the tables are filled.
 */
using Vantoria.Content.Skills;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World.Families;
using Vantoria.Game.Battle.Families.Matinee;

namespace Vantoria.Content.World;

/// <summary>
/// Weapons that are made for one companion each: the thing of its trade, twice as large and in brass. With it a companion has all skills of its trade
/// again, played with the weapon; <see cref="Role.Grown{T}"/> sets its other effects.
/// </summary>
internal static class OwnWeapons
{
    /// <summary>
    /// The key has to be the English name of the companion exactly as Units has it, since Of looks
    /// it up by that. A taller self is a companion of its own here: Flint has the Anvil Hammer and
    /// Flint Ash the Sun Hammer, while Tam of the Crane has a weapon and Tam none. A misspelled key
    /// raises no error in this class; its companion is just left without a weapon. Nor does a key
    /// written twice: with this way of filling a dictionary, the later line silently replaces the
    /// earlier one.
    /// </summary>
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

    /// <summary>
    /// Sentences that several notes share. They have to stand above the notes, because static
    /// fields are filled in the order of the text and the notes read these while they are being
    /// built; further down, Quill Express, whose whole note is the first of them, would get an
    /// empty entry. A change of wording here reaches all the notes that use it.
    /// </summary>
    static readonly Words better = ("In attribute battles, always has the better attribute.", "属性の戦いで、いつも有利な属性で攻撃。"),
        oneMore = ("Strikes one foe more.", "敵をもう1体攻撃。");

    /// <summary>What they bring besides strength, unless the skill of their owner tells it already.</summary>
    static readonly Dictionary<string, Words> notes = new()
    {
        ["Barley"] = ("Strikes the strongest foe and all around it instead, then all foes near him.",
            "代わりにいちばん強い敵とそのまわりを攻撃し、最後に自分のまわりも攻撃。"),
        ["Wren"] = Words.Joined([("Rings a single bell, harder than the others, for all foes around.", "ほかより強い鐘ひとつで、まわりの敵をすべて攻撃。"), better, EffectWords.HarderOnBosses(Isles.Pricked)]),
        ["Cobb"] = ("Strikes bosses harder.", "ボスをより強く攻撃。"),
        ["Juniper"] = Words.Joined([("Then the sun strikes the nearest foe and all around it.", "そのあと、太陽がいちばん近い敵とそのまわりを攻撃。"), better]),
        ["Flint"] = ("Gets up once more when felled.", "起き上がる回数が1回増える。"),
        ["Thistle"] = Words.Joined([("Strikes twice.", "2回攻撃。"), EffectWords.HarderOnBosses(Isles.Pricked)]),
        ["Larch"] = Words.Joined([EffectWords.StopsNext, EffectWords.HarderOnBosses(Isles.Packed)]),
        ["Swift"] = Leaps.StrongWhileFresh,
        ["Fennel"] = Lives.WithBrassClappers,
        ["Reed"] = Words.Joined([("Shields throw blows back.", "盾が攻撃をはね返す。"), ("Returns when thrown off the field.", "場外に落ちても戻る。"),
            EffectWords.HarderOnBosses(Isles.Pricked)]),
        ["Pike"] = EffectWords.MoreCriticals(Callers.LuckOfFullMoon),
        ["Garnet"] = Words.Joined([Lives.MasksOf(new EquippedKabukimonoReviveSystem { npcReviveCount = Neighbours.SpareMasks }),
            EffectWords.HarderWithCoins(Lives.Throws * Lives.ThrownToMasks)]),
        ["Tam of the Crane"] = Words.Joined([("Strikes the strongest foe.", "いちばん強い敵を攻撃。"), better]),
        ["Quill Express"] = better,
        ["Dunnock Ridge"] = Words.Joined([better, EffectWords.HarderOnBosses(Isles.Pricked)]),
        ["Rill of the Fountains"] = Words.Joined([("Later attacks have all forms at once.", "あとの攻撃は、すべての形を同時に使う。"), EffectWords.HarderOnBosses(Isles.Pricked)]),
        ["Copper Fortune"] = ("If this is your own trade, some cards let you turn one more.", "自分の職なら、もう1枚めくれる札がまざる。"),
        ["Marl Risen"] = Words.Around(("One sweet makes him as large as he gets: HP and attack +{0}%.", "お菓子1つで最大まで大きくなり、HPと攻撃+{0}%。"),
            EffectWords.Share(OtherForms.RisenAtOnce.Strong - 1)),
        ["Tumble Aloft"] = EffectWords.HarderOnBosses(Isles.Pricked),
        ["Encore"] = oneMore,
        ["Twine"] = Farther(CompanionSkills.WithOwnWeapon),
        ["Hayward"] = ("Also pushes foes away that are farther off.", "離れた敵も押しやる。"),
        ["Sprig"] = ("The seed packet turns more slowly: the best seed is easier to hit.", "種の袋がゆっくり回り、いちばんよい種で止めやすい。"),
        ["Gourda"] = ("Critical hits also land on foes that resist them.", "クリティカルを防ぐ敵にも、クリティカルになる。"),
        ["Neep"] = oneMore,
        ["Colly"] = ("Reaches all over the field.", "フィールドの端から端まで届く。"),
        ["Cobbet"] = oneMore,
        ["Steeple"] = ("Drops the clapper of a great bell on a foe, which strikes all around it.", "敵に大鐘の舌を落とし、まわりの敵もすべて攻撃。"),
        ["Skate"] = ("The way back strikes harder, and no foe strikes back.", "帰りの攻撃が強くなり、敵に反撃されない。"),
        ["Icicle"] = ("Her coat of ice strikes farther away, and also on a tap.", "氷のコートがもっと遠くまで届き、タップでも攻撃。"),
        ["The Tree"] = Words.Around(("When a foe has no more than {0} lives left, strikes once more.", "残りの命が{0}以下の敵がいれば、もう一度攻撃。"), QorBC310BattleController.ManyLives),
        ["Cork"] = Farther(CompanionSkills.WithOwnWeapon),
        ["Flask"] = ("Strikes harder, and farther around each foe.", "攻撃が強くなり、敵のまわりに広く届く。"),
        ["Noon"] = ("When Umber takes her place, all friends get HP back. After her best forecast, Umber strikes every foe.",
            "アンバーと交代するとき、仲間全員のHPを回復。最高の予報のあと、アンバーが敵全員を攻撃。"),
        // Players read it with Noon's umbrella, which she holds.
        ["Umber"] = ("After Noon's best forecast, strikes every foe.", "ヌーンの最高の予報のあと、敵全員を攻撃。"),
    };

    /// <summary>Whose skill is another one with their weapon, and not the usual one with more strength.</summary>
    static readonly HashSet<string> others =
    [
        "Barley", "Batten", "Copper Fortune", "Crank", "Cupola", "Ember Sweep", "Magpie Royal", "Prism", "Snowball", "Steeple", "Tam of the Crane", "Thunder Sheet", "Trapdoor",
        "Wren", "Thistle", "Rill of the Fountains", "Encore", "Twine", "Neep", "Cobbet", "Skate", "Icicle", "The Tree",
        "Flask", "Noon", "Umber", "Colly",
    ];

    /// <summary>A ladder to the clouds, and a rope that hangs on the weathercock.</summary>
    public static bool ReachesFlyers(int item) => Units.Named("Dunnock Ridge").IsOwnWeapon(item) || Units.Named("Swift").IsOwnWeapon(item);

    /// <summary>
    /// The keys of both tables one after the other, without removing doubles: Barley has a weapon
    /// and a note and so comes twice. Whoever counts companions by this has to make the names
    /// distinct first. It is a way to hold the keys against the real names of the units.
    /// </summary>
    public static IEnumerable<string> Names => all.Keys.Concat(notes.Keys);

    /// <summary>
    /// Null means that this companion has no weapon of its own. The search goes by the exact name
    /// and doesn't fall back on a former self, so a taller self without a line gets null even if
    /// the smaller one has a weapon.
    /// </summary>
    public static Words? Of(UnitDef unit) => all.TryGetValue(unit.Name.En, out var own) ? own : null;

    /// <summary>What it changes about the skill of its owner. Where that skill tells it, players only have to know that this is the weapon.</summary>
    public static Words NoteOf(UnitDef unit)
    {
        // The list is new with each call, so what is added below never gets into the table. The
        // fixed note comes first, then damage, then reach, and players read them in that order.
        // Whether the companion has such a weapon isn't asked here: words come back for anybody,
        // and it is Of that tells whether there is a weapon to describe.
        List<Words> told = notes.TryGetValue(unit.Name.En, out var note) ? [note] : [];
        // For those in the other table, a comparison with the usual skill would mislead, as the
        // weapon plays a different one. They get their fixed note alone. Barley is told about the
        // strongest foe, and no percentage follows. Whoever gives a companion a different skill
        // with the weapon has to add the name there, or the gains below are told as well.
        if (!others.Contains(unit.Name.En))
        {
            // Both are factors on the usual skill, with 1 for no change. A power of 1.5 leaves .5
            // for the share and adds the sentence about damage; at 1 or below nothing is said, so
            // players never read of a gain of zero.
            var (power, reach) = SkillWeights.WithOwnWeapon(unit);
            // Reach is told if three things hold: it grows, the skill follows its pattern, and
            // that pattern isn't healing. A healer with a reach of 1.5 therefore gets no such
            // sentence, though the damage sentence above may still stand.
            if (power > 1)
                told.Add(Words.Around(("Damage +{0}%.", "ダメージ+{0}%。"), EffectWords.Share(power - 1)));
            // Whatever is sent to foes gets there anyway.
            if (reach > 1 && unit.FollowsPattern && unit.Pattern != SkillPattern.Heal)
                told.Add(Farther(reach));
        }
        // Keeps the text from being empty. Batten, for one, has no fixed note and is among those
        // with a different skill, so nothing is collected and players read that the weapon is made
        // for Batten. As soon as there is a single sentence, this line is dropped, because the
        // owner isn't named in the joined text.
        return told.Count > 0 ? Words.Joined(told) : Words.Around(("Made for {0}.", "{0}専用。"), unit.Name);
    }

    /// <summary>
    /// Takes a factor and not a gain: 1.5 becomes a share of .5. It has to be above 1, or the
    /// sentence would promise nothing or less. NoteOf checks that before it calls; the notes of
    /// Twine and Cork pass their constant unchecked while the table is filled, so that constant has
    /// to keep to the rule by itself.
    /// </summary>
    static Words Farther(float reach) => Words.Around(("Reaches {0}% farther.", "届く範囲+{0}%。"), EffectWords.Share(reach - 1));
}
