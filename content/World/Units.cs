using static Vantoria.Content.World.Attribute;
using static Vantoria.Content.World.Growth;
using static Vantoria.Content.World.SkillPattern;

namespace Vantoria.Content.World;

/// <summary>The companions of the isles. A new line makes a new companion.</summary>
internal static class Units
{
    const string Base = "QorPlayerBattleController2";

    public static readonly UnitDef[] All =
    [
        new(1, ("Tam", "タム"), ("Ferry lad", "渡しの子"), Water, 1, 0, Even, Base, ("Ferry Pole", "渡しの竿"), ("Long Push", "ひと押し"), Shove, "blue cap, short, pole"),
        new(2, ("Brisa", "ブリサ"), ("Kite maker", "凧作り"), Wood, 2, 0, Swift, Base, ("Kite Reel", "凧の糸巻き"), ("Upwind", "風のぼり"), Leap, "green scarf, slim, kite on the back"),
        new(3, ("Odo", "オド"), ("Stone mason", "石工"), Wood, 3, 0, Tough, Base, ("Mason's Mallet", "石工の木槌"), ("Dry Wall", "空積み"), Wall, "grey apron, broad, mallet"),
        new(4, ("Pell", "ペル"), ("Wick trimmer", "灯心切り"), Flame, 4, 0, Even, Base, ("Wick Shears", "灯心ばさみ"), ("Snip and Spark", "火花切り"), Blast, "amber hood, short, shears", 6),
        new(5, ("Sorrel", "ソレル"), ("Herb cook", "薬草の料理人"), Wood, 5, 1, Tough, Base, ("Soup Ladle", "汁のおたま"), ("Second Helping", "おかわり"), Heal, "leaf bonnet, round, ladle", 6),
        new(6, ("Quill", "クイル"), ("Letter runner", "文の走り手"), Water, 6, 1, Swift, "QorFlightPlayerBattleController", ("Post Horn", "郵便らっぱ"), ("Express", "速達"), Line, "white cap, slim, satchel and wings of paper"),
        new(7, ("Hazel", "ヘーゼル"), ("Hoop roller", "輪回し"), Wood, 7, 1, Even, "QorTeraReveduzidBattleController", ("Willow Hoop", "柳の輪"), ("Rolling Ring", "ころがる輪"), Ring, "brown braids, short, large hoop", Verb: SkillVerb.Roll),
        new(8, ("Dunnock", "ダノック"), ("Roof thatcher", "屋根ふき"), Wood, 8, 0, Tough, Base, ("Thatch Rake", "茅の熊手"), ("Falling Straw", "わらの雨"), Rain, "straw hat, broad, rake", 5),
        new(9, ("Ember", "エンバ"), ("Kiln tender", "窯番"), Flame, 9, 1, Strong, Base, ("Fire Poker", "火かき棒"), ("Open the Kiln", "窯開き"), Blast, "red kerchief, tall, poker"),
        new(10, ("Rill", "リル"), ("Well keeper", "井戸守り"), Water, 10, 1, Even, Base, ("Well Bucket", "井戸の桶"), ("Draw Water", "水くみ"), Pull, "blue hood, short, bucket on a rope"),
        new(11, ("Barley", "バーリー"), ("Drum baker", "太鼓のパン屋"), Flame, 11, 2, Tough, "QorAssaultCaptainPlayerBattleController", ("Bread Drum", "パンの太鼓"), ("Crust Beat", "皮のひびき"), Ring, "cream apron, round, drum", Verb: SkillVerb.Roll),
        new(12, ("Wren", "レン"), ("Bell ringer", "鐘つき"), Wood, 12, 2, Swift, "QorHawkManPlayerBattleController", ("Hand Bell", "手持ちの鐘"), ("Clear Note", "澄んだ音"), Ring, "moss cape, slim, bell and small wings", Verb: SkillVerb.Deal),
        new(13, ("Cobb", "コブ"), ("Cart pusher", "荷車押し"), Wood, 13, 2, Tough, "QorKnightPlayerBattleController", ("Cart Shaft", "荷車の柄"), ("Downhill", "坂下り"), Line, "brown vest, broad, cart wheel as a shield"),
        new(14, ("Sedge", "セッジ"), ("Reed weaver", "葦編み"), Water, 14, 2, Even, "QorRozorizPlayerBattleController2", ("Weaving Hook", "編み鉤"), ("Fine Mesh", "細かい網"), Pull, "reed hat, tall, hook and woven bands", Verb: SkillVerb.Swing),
        new(15, ("Linnet", "リネット"), ("Song seller", "歌売り"), Flame, 15, 1, Swift, Base, ("Song Sheets", "歌の紙束"), ("Catchy Tune", "耳に残る歌"), Homing, "orange dress, slim, paper sheets", 5),
        new(16, ("Marl", "マール"), ("Clay thrower", "ろくろ師"), Wood, 16, 1, Strong, Base, ("Clay Ball", "土の玉"), ("Off the Wheel", "ろくろ飛ばし"), Blast, "clay apron, broad, ball of clay", Verb: SkillVerb.Drop),
        new(17, ("Tansy", "タンジー"), ("Charm folder", "お守り折り"), Flame, 17, 2, Slow, "QorOnmyoujiPlayerBattleController2", ("Folded Charm", "折り守り"), ("Hush a While", "しばしの静けさ"), TimeStop, "yellow robe, slim, folded papers", Verb: SkillVerb.Still),
        new(18, ("Juniper", "ジュニパ"), ("Star reader", "星読み"), Water, 18, 2, Slow, "QorAstrologerPlayerBattleController", ("Star Chart", "星の図"), ("Shooting Stars", "流れ星"), Rain, "night cloak, tall, round chart", 6, Verb: SkillVerb.Orbit),
        new(19, ("Moss", "モス"), ("Frog friend", "蛙の友"), Water, 19, 2, Even, "QorKappaBattleController", ("Lily Pad", "睡蓮の葉"), ("Big Hop", "大きなひと跳び"), Leap, "green hood, round, frog on the head", Verb: SkillVerb.Return),
        new(20, ("Bracken", "ブラッケン"), ("Shield carver", "盾彫り"), Wood, 20, 2, Tough, "QorPaladinPlayerBattleController", ("Oak Shield", "樫の盾"), ("Standing Oak", "立つ樫"), Wall, "oak helmet, broad, carved shield"),
        new(21, ("Flint", "フリント"), ("Spark smith", "火花鍛冶"), Flame, 21, 2, Strong, "QorMechanicEVPlayerBattleController", ("Spark Hammer", "火花の槌"), ("Shower of Sparks", "火花の雨"), Rain, "black goggles, short, hammer"),
        new(22, ("Otter", "オッタ"), ("Raft racer", "いかだ乗り"), Water, 22, 2, Swift, "QorAcceleratorPlayerBattleController2", ("Raft Paddle", "いかだの櫂"), ("White Water", "早瀬"), Line, "teal vest, slim, paddle"),
        new(23, ("Yarrow", "ヤロウ"), ("Shadow player", "影絵師"), Wood, 23, 3, Slow, "QorNecromancerPlayerBattleController", ("Shadow Lamp", "影絵の灯"), ("Borrowed Shapes", "借りた形"), Homing, "violet hood, tall, lamp and paper shapes", Verb: SkillVerb.Summon),
        new(24, ("Thistle", "シスル"), ("Thorn fencer", "とげの剣士"), Wood, 24, 3, Strong, "QorKengouPlayerBattleController", ("Thorn Foil", "とげの細剣"), ("One Fine Cut", "ひとすじの技"), Line, "purple tuft, slim, thorn foil"),
        new(25, ("Copper", "コッパー"), ("Coin flipper", "コイン投げ"), Flame, 25, 2, Even, "QorGamblerPlayerBattleController2", ("Lucky Copper", "幸運の銅貨"), ("Heads or Tails", "裏か表か"), Blast, "copper waistcoat, short, large coin", Verb: SkillVerb.Spin),
        new(26, ("Larch", "ラーチ"), ("Tool trader", "道具の商人"), Wood, 26, 2, Even, "QorWeaponDealerPlayerBattleController", ("Folding Ruler", "折り尺"), ("Everything Must Go", "大安売り"), Rain, "green coat, broad, pack full of tools", Verb: SkillVerb.Close),
        new(27, ("Swift", "スウィフト"), ("Roof leaper", "屋根跳び"), Water, 27, 3, Swift, "QorCyberHeroPlayerBattleController", ("Chimney Rope", "煙突の綱"), ("From the Gable", "屋根の上から"), Leap, "slate mask, slim, rope"),
        new(28, ("Fennel", "フェンネル"), ("Step dancer", "足ぶみの踊り手"), Flame, 28, 2, Strong, "QorOuenBanchoPlayerBattleController", ("Clapper Shoes", "鳴り靴"), ("All Together", "みんなで"), Ring, "red sash, tall, wooden shoes"),
        new(29, ("Bramble", "ブランブル"), ("Hedge giant", "生け垣の大男"), Wood, 29, 3, Tough, "QorBehemothPlayerBattleController2", ("Hedge Roller", "生け垣の丸太"), ("Make Way", "道をあけて"), Shove, "leafy giant, very broad, log", Verb: SkillVerb.Guard),
        new(30, ("Kestrel", "ケストレル"), ("Sail pilot", "帆の操り手"), Water, 30, 3, Swift, "QorPilotPlayerBattleController2", ("Sail Boom", "帆桁"), ("Tailwind", "追い風"), Line, "white scarf, slim, small sail", Verb: SkillVerb.Dash),
        new(31, ("Tallow", "タロウ"), ("Night candle", "夜の灯"), Flame, 31, 3, Slow, "QorNightStarPlayerBattleController", ("Long Candle", "長いろうそく"), ("Warm Dark", "あたたかな闇"), Poison, "cream cloak, tall, candle on the hat"),
        new(32, ("Reed", "リード"), ("Flute teacher", "笛の先生"), Water, 32, 2, Even, "QorIemotoPlayerBattleController", ("Reed Flute", "葦笛"), ("First Lesson", "はじめの稽古"), Heal, "straw robe, tall, flute", 6),
        new(33, ("Gorse", "ゴース"), ("Door guard", "門番"), Flame, 33, 2, Tough, "QorDidaziPlayerBattleController2", ("Door Bar", "かんぬき"), ("Closed Today", "本日休み"), Shove, "yellow tabard, broad, door bar"),
        new(34, ("Pike", "パイク"), ("Moon skipper", "月の船長"), Water, 34, 3, Strong, "QorSPiratePlayerBattleController", ("Moon Anchor", "月の錨"), ("High Tide", "満ち潮"), Pull, "silver hat, tall, anchor"),
    ];

    /// <summary>Members of a new player's first party.</summary>
    public static readonly int[] FirstParty = [1, 2, 3, 4];
}
