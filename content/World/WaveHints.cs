/*
 * Gives each hint a text number and finds that number, or the English line, from the name of a
 * gimmick, model or stage layout. The list "all" is put together once, from the isles here, the
 * planets, the events and the foes, and the place of an entry in it decides its number. TextOf
 * searches the list, LineOf goes back from the number to the entry, and Write stores the words
 * under the numbers that TextOf gives. Order joins the names in the same sequence; some contain
 * spaces themselves, so it can be compared but not split into names again.
 */
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Skills;
using Vantoria.Content.World.Tables;

namespace Vantoria.Content.World;

/// <summary>
/// One line for each gimmick, enemy, neighbour or place that isn't understood by looking at it; the battle shows it once, one with each kick, in this
/// order.
/// </summary>
internal static class WaveHints
{
    /// <summary>
    /// Number of the first hint; the entry at index i has Texts + i. "Night Watchman" at 0 gets
    /// 1600005001, "Lamp Beam" at 1 gets 1600005002. As these numbers are above 0, TextOf can
    /// answer 0 for a name without a hint, and LineOf counts on that: it goes on only with a number
    /// above 0, then takes Texts off again to reach the index. The numbers that follow the last
    /// hint have to stay free, since the list takes one more with each new entry.
    /// </summary>
    const int Texts = 1600005001;

    /// <summary>
    /// Sorted by how much it costs not to know: first what takes a companion out, then foes that
    /// other blows hardly hurt, then lasting harm, then the rest. A new line belongs in its group,
    /// though it moves the numbers of those after it. Names are compared whole, so "Lantern 1"
    /// gives its line to the first lantern alone. Each ConvertAll makes one entry per name: the
    /// four rare foes take places 7 to 10, and "P_LastStitch" gets 1600005012. Figures come from
    /// the constants of the tricks, so that words and battle agree.
    /// </summary>
    static readonly (string Who, Words Words)[] isles =
    [
        // They cost a companion.
        ("Night Watchman", ("Keep out of his light, or miss this wave!", "夜回りの明かりに入ると、このウェーブは休み！")),
        ("Lamp Beam", ("Fly below the light, or miss this wave!", "明かりに入ると、このウェーブは休み。下を飛ぼう！")),
        ("Coat Rack", ("The coat rack strikes friends below it!", "コート掛けは、下にいる仲間を攻撃する！")),
        ("High Water", Words.Around(("The flood takes {0}% of HP: stay dry!", "水につかるとHPが{0}%減る。ぬれないで！"), VisitorSkills.Soaked)),
        // Other blows do nothing.
        ("Mushroom Ring", ("Fly into the ring: from outside blows do little!", "輪の中へ飛びこもう。外からの攻撃は効きにくい！")),
        ("P_BigTop", ("Only the flies hurt the tent: light them in order!", "テントに効くのは蛍だけ。番号の順につけよう！")),
        ("P_Drumskin", ("Fly into the drum: skills bounce off!", "太鼓には体当たり！技は、はね返される。")),
        .. Array.ConvertAll<string, (string, Words)>(["P_Pennymoth", "P_Goldpip", "P_TinMinnow", "P_GlazeMouse"],
            rare => (rare, ("Rare, and gone soon: strike it first!", "めずらしい敵！すぐ逃げるから、先にたたこう！"))),
        ("P_LastStitch", ("Fly into the last stitch to tear it!", "さいごの一針は、体当たりで切ろう！")),
        ("P_TeaLeaf", ("Fly into the thief: skills do nothing!", "どろぼうには体当たり！技は効かない。")),
        ("P_NaptimeCat", ("Strike the cat while it sleeps!", "猫は、眠っている間にたたこう！")),
        ("P_Butterball", ("Go on striking: only soft butter takes damage!", "たたき続けよう。やわらかくなれば、攻撃が効く！")),
        ("P_ColdButterball", ("Go on striking: only soft butter takes damage!", "たたき続けよう。やわらかくなれば、攻撃が効く！")),
        ("P_Nutling", ("Crack the shell first to hurt it!", "からを割れば、攻撃が効く！")),
        ("P_Rootling", ("Crack the shell first to hurt it!", "からを割れば、攻撃が効く！")),
        ("P_Potling", ("Crack the shell first to hurt it!", "からを割れば、攻撃が効く！")),
        .. Array.ConvertAll<string, (string, Words)>(["P_SeaChest", "P_CiderCrate", "P_PadlockClam", "P_KilnSafe"],
            chest => (chest, ("A key opens the chest. Knocks take longer!", "鍵ならすぐ開く。たたくと時間がかかる！"))),
        ("P_Waxguard", ("You and the helper can't hurt it: send others!", "主人公と助っ人の攻撃は効かない。ほかの仲間を！")),
        ("P_SkittleKing", ("Fell the king last: alone he takes more damage!", "王さまは最後に。ひとりになると、攻撃がよく効く！")),
        // Those that leave something on a companion: once it has happened, the line comes too late.
        ("P_Knotling", ("Its loop of yarn lowers attack!", "毛糸の輪がからむと、攻撃ダウン！")),
        ("P_Scribble", ("Chalk dust blinds. Watch for the sign!", "チョークの粉で目つぶし。印が出たら気をつけて！")),
        ("P_Wickmoth", ("The moth's soot blinds. Watch for the sign!", "すすで目つぶし。印が出たら気をつけて！")),
        ("P_Pithling", ("Its juice poisons. Watch for the sign!", "皮の汁は毒。印が出たら気をつけて！")),
        ("P_Emberling", ("Its sparks leave burns. Watch for the sign!", "火の粉でやけど。印が出たら気をつけて！")),
        ("P_Claybell", ("The clay bell stuns. Watch for the sign!", "鐘の音で気絶。印が出たら気をつけて！")),
        ("P_Reedling", ("Splashes lower defence. Watch for the sign!", "ぬれると防御ダウン。印が出たら気をつけて！")),
        ("P_OldPump", ("Splashes lower defence. Watch for the sign!", "ぬれると防御ダウン。印が出たら気をつけて！")),
        ("P_BellowsJack", ("Its sparks leave burns. Watch for the sign!", "火の粉でやけど。印が出たら気をつけて！")),
        ("P_OldMuffler", ("Old Muffler's scarf blinds!", "マフラーで目つぶしをしてくる！")),
        ("P_TheGreatHush", ("Its breath can fell you. Watch for the sign!", "息ひとつで倒される。印が出たら離れて！")),
        ("P_Snuffer", ("Its smoke fells weak friends at once!", "煙は、弱った仲間を一撃で倒す！")),
        // Whoever doesn't know it still gets on.
        ("Sleeping Crab", ("Wake the crab, and it pinches foes and friends!", "カニを起こすと、近くの敵も仲間もはさむ！")),
        ("Weather Vane", ("The vane burns foes, then heals all friends.", "風見は敵を焼き、次に仲間全員を回復する。")),
        ("Lantern 1", ("Light lanterns in order: they strike every foe!", "明かりを番号の順につければ、敵全員を攻撃！")),
        ("Bell Beam", ("Cut the ropes: the bell falls on foes below!", "綱を切れば、鐘が敵の上に落ちる！")),
        ("Hanging Kettle", ("Knock the kettle down on foes below!", "やかんを敵の上に落とそう！")),
        ("Pot Rack", ("Knock the pots down on foes below!", "なべを敵の上に落とそう！")),
        ("Crane Load", ("Knock the load down on foes below!", "積み荷を敵の上に落とそう！")),
        ("Hushed Bell", ("Strike the bell high up: it falls on the boss!", "高くつるした鐘をたたけば、ボスの上に落ちる！")),
        ("Bell Jar", ("Strike when the jar is open: shut, it protects!", "ふたが開いたらたたこう。閉じると敵を守る！")),
        ("Sun Spot", ("A skill used in the sun heals all friends!", "日だまりの中で技を使えば、仲間全員が回復！")),
        ("Glass Jelly", ("Something stings here. Only Rill sees it!", "何かが刺してくる。見えるのはリルだけ！")),
        ("Comb Lever", ("Each knock opens or shuts the doors!", "たたくたびに、扉が開いたり閉じたり！")),
        ("Cell", ("Fly through the cells: honey hurts humbugs!", "巣穴をくぐれば蜜まみれ。あめによく効く！")),
        ("Greasy Pole", ("Knock the climber up, and prizes rain!", "たたいて上まで登らせれば、賞品が降る！")),
        ("Lantern Fly 1", ("Light the flies in order: they strike every foe!", "蛍を番号の順につければ、敵全員を攻撃！")),
        ("Old Stone", ("The old stone strikes back!", "古い石は、たたくとやり返す！")),
        ("Ore Train", ("The train strikes foes on the rails!", "列車は、線路の上の敵をはねる！")),
        ("Stamp Hammer", ("The stamp strikes foes below it!", "ハンマーは、下の敵に落ちる！")),
        ("P_PoleSnail", ("Get the climber up before a snail does!", "カタツムリより先に、てっぺんまで登らせよう！")),
        ("P_Muff", ("The muff guards other foes: fell it first!", "マフがほかの敵を守る。先に倒そう！")),
        // Once, and twice from the sixth rank on.
        ("P_Sockling", ("It gets up again after it falls!", "倒しても、また起きあがる！")),
        ("P_QuickwittedSockling", ("It gets up once more after it falls!", "一度倒しても、もう一度起きあがる！")),
        ("P_Lidling", ("The jam jar heals other foes: fell it first!", "近くの敵をいやす。先に倒そう！")),
        ("P_Soapling", Words.Around(("One blow in {0} misses the soap!", "石けんには、{0}度に一度当たらない！"), FoeTricks.Soapy)),
        ("P_SlipperySidler", ("It gets up once more after it falls!", "一度倒しても、もう一度起きあがる！")),
        ("P_BroodingHush", ("It gets up once more after it falls!", "一度倒しても、もう一度起きあがる！")),
        ("P_HushedBruin", ("It gets up once more after it falls!", "一度倒しても、もう一度起きあがる！")),
        ("P_HushedFlint", ("Flint gets up again after he falls!", "フリントは、倒してもまた起きあがる！")),
        ("P_HushedFennel", ("Fennel gets up again several times!", "フェンネルは、倒しても何度か起きあがる！")),
        ("P_HushedTallow", ("His moths heal him and raise his attack!", "ガがHPを回復し、攻撃も上げる！")),
        ("P_HushedReed", ("His reeds stop blows until they break!", "まわりの葦は、折れるまで攻撃を防ぐ！")),
        ("P_HushedBramble", ("Each hurdle around him stops one blow!", "まわりの生け垣が、一枚につき一撃を防ぐ！")),
        ("P_HushedOtter", ("Each blow is answered with a splash!", "攻撃するたびに、水しぶきでやり返す！")),
        ("P_Sootwing", ("With its feathers up it strikes back!", "羽を逆立てている間は、たたくとやり返す！")),
        ("P_HushedQuillExpress", ("It answers each blow with letters that hurt!", "攻撃するたびに、手紙を投げ返してくる！")),
        ("P_Understudy", ("It gets up again after it falls!", "倒しても、また起きあがる！")),
        ("P_DoorDraught", Words.Around(("One blow in {0} misses the draught!", "すきま風には、{0}度に一度当たらない！"), FoeTricks.Draughty)),
        ("P_FlatIron", ("Any blow makes one dent, a critical hit more!", "強くても弱くても、へこみ一つ。クリティカルは深い！")),
        ("P_Stairling", ("One blow takes a third of its HP at most!", "一撃で減るHPは、三分の一まで！")),
        ("P_Haggler", ("One blow takes a third of its HP at most!", "一撃で減るHPは、三分の一まで！")),
        ("P_BrickHeap", ("Any blow takes one brick, weak or strong!", "強くても弱くても、一撃でれんが一個！")),
        ("P_ChessPebble", ("Any blow takes one crumb, weak or strong!", "強くても弱くても、一撃でかけら一つ！")),
        ("P_PaintedBrickHeap", ("Water can't hurt wet paint!", "ぬれたペンキに、水は効かない！")),
        ("P_LayerCake", ("Water can't hurt it, but flame hurts it more!", "水は効かないけれど、炎はよく効く！")),
        ("P_TinWaistcoat", Words.Around(("Flame hurts tin {0} times as much!", "ブリキには、炎が{0}倍効く！"), FoeTricks.Bends)),
        ("P_Quilt", ("Each quilt stops one blow!", "ふとん一枚につき、攻撃を一度防ぐ！")),
        ("P_QuiltedSidler", ("Each quilt stops one blow!", "ふとん一枚につき、攻撃を一度防ぐ！")),
        ("P_QuiltedTower", ("Each quilt stops one blow!", "ふとん一枚につき、攻撃を一度防ぐ！")),
        ("P_EndlessScarf", ("Each loop stops one blow!", "ひと巻きにつき、攻撃を一度防ぐ！")),
        ("P_OldBollard", ("Each rope stops one blow!", "綱一本につき、攻撃を一度防ぐ！")),
        ("P_Strawjack", ("It gets up once more after it falls!", "一度倒しても、もう一度起きあがる！")),
        ("P_PatchBag", Words.Around(("Its patches stop {0} blows!", "つぎはぎが、攻撃を{0}度防ぐ！"), FoeTricks.Patches)),
        ("P_CoatWithTooManySleeves", ("Some sleeves strike unseen: tailors see them!", "見えない袖もたたいてくる。見えるのは仕立屋だけ！")),
        ("P_Humbug", ("A weak attribute heals it. Send another!", "不利な属性で当てると回復する。別の仲間で！")),
        ("P_StickyHumbug", ("It gets up once more after it falls!", "一度倒しても、もう一度起きあがる！")),
        ("P_Siltback", ("Poison heals it!", "毒をあびると回復する！")),
        ("P_WrappedHumbug", ("Its papers stop blows, and hurt you when torn!", "包み紙は攻撃を防ぎ、破れるとダメージ！")),
        ("P_RingOfNotes", ("Its notes stop blows, and hurt you when torn!", "束の紙は攻撃を防ぎ、破れるとダメージ！")),
        ("P_LostEcho", ("While it listens, it strikes back!", "耳をすましている間は、たたくとやり返す！")),
        ("P_WetBlanket", Words.Around(("Its umbrella stops {0} blows!", "かさが、攻撃を{0}度防ぐ！"), FoeTricks.RunOff)),
        ("P_StraySheet", ("Blinding hardly helps against it!", "目つぶしは、ほとんど効かない！")),
        ("P_StoveDoor", ("Skills of cooks and stokers open the stove!", "料理番や火の番の技なら、かまどの戸がすぐ開く！")),
        (Allies.OldHedge.Model, ("The Old Hedge fights on your side!", "生け垣のじいさんは味方！いっしょに戦う。")),
        (Allies.OldStoker.Model, ("The Old Stoker fights on your side!", "釜焚きのじいさんは味方！いっしょに戦う。")),
        (Allies.OldWeaver.Model, ("The Old Weaver fights on your side!", "葦編みのばあさんは味方！いっしょに戦う。")),
        (Allies.NightClerk.Model, ("The Night Clerk fights on your side!", "夜番の係員は味方！いっしょに戦う。")),
    ];

    /// <summary>
    /// Must stand below isles and above Order, because static fields are set from top to bottom and
    /// each of these reads the one before. Setting it up also reads Planets, Stages and Enemies;
    /// none of them may ask TextOf or LineOf while it is being set up itself, as this list could
    /// still be null. An event without a line is left out, and one with a line goes by its layout.
    /// Foes may share a model: DistinctBy keeps the first that has a hint, so its words serve them
    /// all. A new hint for a planet moves the numbers of all events and foes behind it.
    /// </summary>
    static readonly (string Who, Words Words)[] all =
    [
        .. isles, .. Planets.All.SelectMany(planet => planet.Hints),
        .. Stages.Events.Where(visitor => visitor.Stage.Line != null).Select(visitor => (visitor.Stage.Layout, visitor.Stage.Line!.Value)),
        .. Enemies.All.Where(foe => foe.Hint != null).DistinctBy(foe => foe.Model).Select(foe => (foe.Model, foe.Hint!.Value)),
    ];

    /// <summary>A line has its number by its place: one more anywhere, and all who come later have to be packed with another.</summary>
    public static string Order { get; } = string.Join(' ', all.Select(hint => hint.Who));

    /// <param name="who">A gimmick, or the model of a unit.</param>
    /// <returns>0 without a hint.</returns>
    public static int TextOf(string who) => Array.FindIndex(all, hint => hint.Who == who) is >= 0 and var index ? Texts + index : 0;

    /// <returns>Null without a hint.</returns>
    public static string? LineOf(string who) => TextOf(who) is > 0 and var text ? all[text - Texts].Words.En : null;

    /// <summary>
    /// Stores the words under the numbers that TextOf hands out, so both must work from the same
    /// list: with a hint added, moved or taken out, texts written earlier no longer fit the numbers
    /// after it and have to be written again. Gimmicks, planets, events and foes all go through
    /// here, and none needs a call of its own. The last argument names the entry, so that a text
    /// can be traced to its line here.
    /// </summary>
    public static void Write(TextBook texts)
    {
        // The number is looked up by name instead of counted along, and TextOf stops at the first
        // match. A name must therefore be in the list only once, across all four sources: a second
        // entry would be added under the number of the first, while its own place stayed without a
        // text. DistinctBy sees to this among the foes alone, so before giving a foe a Hint, look
        // whether its model already has a line among the isles or the planets.
        foreach (var (who, words) in all)
            texts.Add(TextOf(who), words, $"WaveHints.cs, {who}");
    }
}
