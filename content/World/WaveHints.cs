using Vantoria.Content.World.Tables;

namespace Vantoria.Content.World;

/// <summary>
/// One line for each gimmick, enemy, neighbour or place that isn't understood by looking at it; the battle shows it once, one with each kick, in this
/// order.
/// </summary>
internal static class WaveHints
{
    const int Texts = 1600005001;

    static readonly (string Who, Words Words)[] isles =
    [
        // They cost a companion.
        ("Night Watchman", ("A watchman's light sends you home!", "夜回りの明かりに入ると帰される！")),
        ("Lamp Beam", ("Light sends you home. Fly below it!", "明かりに入ると帰される。下を飛ぼう！")),
        ("Coat Rack", ("The rack grabs companions below it!", "コート掛けは、下にいる仲間をつかむ！")),
        ("High Water", ("The flood takes a fifth of HP: stay dry!", "水につかるとHPが五分の一減る。ぬれないで！")),
        // Other blows do nothing.
        ("Mushroom Ring", ("Fly into the ring to strike them!", "キノコの輪の中へ飛びこめば当たる！")),
        ("P_BigTop", ("Only flies lit in order hurt the tent!", "テントに効くのは、順につけた蛍の明かりだけ！")),
        ("P_Drumskin", ("Fly into the drum: skills bounce off!", "太鼓には体当たり！技は、はね返される。")),
        .. Array.ConvertAll<string, (string, Words)>(["P_Pennymoth", "P_Goldpip", "P_TinMinnow", "P_GlazeMouse"],
            rare => (rare, ("Rare, and gone soon: strike it first!", "めずらしい敵！すぐ逃げるから、先にたたこう！"))),
        ("P_LastStitch", ("Fly into the last stitch to tear it!", "さいごの一針は、体当たりで切ろう！")),
        ("P_TeaLeaf", ("Fly into the thief: skills do nothing!", "どろぼうには体当たり！技は効かない。")),
        ("P_NaptimeCat", ("Strike the cat while it sleeps!", "猫は、眠っている間にたたこう！")),
        ("P_Butterball", ("Knock the butter until it is soft!", "バターは、やわらかくなるまでたたこう！")),
        ("P_ColdButterball", ("Knock the butter until it is soft!", "バターは、やわらかくなるまでたたこう！")),
        ("P_Nutling", ("Crack the shell first to hurt it!", "からを割れば、攻撃が効く！")),
        ("P_Rootling", ("Crack the shell first to hurt it!", "からを割れば、攻撃が効く！")),
        ("P_Potling", ("Crack the shell first to hurt it!", "からを割れば、攻撃が効く！")),
        .. Array.ConvertAll<string, (string, Words)>(["P_SeaChest", "P_CiderCrate", "P_PadlockClam", "P_KilnSafe"],
            chest => (chest, ("Larch's key opens it. Knocks take longer!", "ラーチの鍵ならすぐ開く。たたくと時間がかかる！"))),
        ("P_Waxguard", ("Only your companions break a Waxguard!", "ロウ番兵を割れるのは、仲間だけ！")),
        ("P_SkittleKing", ("Fell the king last: alone he totters!", "王さまは最後に。ひとりになると、ふらつく！")),
        // Those that leave something on a companion: once it has happened, the line comes too late.
        ("P_Knotling", ("A yarn loop tangles: your blows get softer!", "輪がからむと、攻撃が弱まる！")),
        ("P_Scribble", ("Chalk dust blinds. Watch for the sign!", "チョークの粉で目つぶし。印が出たら気をつけて！")),
        ("P_Wickmoth", ("The moth's soot blinds. Watch for the sign!", "すすで目つぶし。印が出たら気をつけて！")),
        ("P_Pithling", ("The orange stings. Watch for the sign!", "皮の汁がしみる。印が出たら気をつけて！")),
        ("P_Emberling", ("Sparks smoulder on. Watch for the sign!", "火の粉がくすぶり続ける。印が出たら気をつけて！")),
        ("P_Claybell", ("The clay bell deafens. Watch for the sign!", "鐘の音で耳が鳴る。印が出たら気をつけて！")),
        ("P_Reedling", ("Splashes weaken you. Watch for the sign!", "ぬれると守りが弱まる。印が出たら気をつけて！")),
        ("P_OldPump", ("Splashes weaken you. Watch for the sign!", "ぬれると守りが弱まる。印が出たら気をつけて！")),
        ("P_BellowsJack", ("Sparks smoulder on. Watch for the sign!", "火の粉がくすぶり続ける。印が出たら気をつけて！")),
        ("P_OldMuffler", ("Old Muffler pulls his scarf over your eyes!", "マフラーで目をふさいでくる！")),
        ("P_TheGreatHush", ("Its breath can fell you. Watch for the sign!", "息ひとつで倒される。印が出たら離れて！")),
        ("P_Snuffer", ("Its smoke snuffs out whoever is weak!", "弱った仲間は、煙でふっと消される！")),
        // Whoever doesn't know it still gets on.
        ("Sleeping Crab", ("Wake the crab and it pinches whoever is near!", "カニを起こすと、近くの者をはさむ！")),
        ("Weather Vane", ("The vane burns foes, then heals you all.", "風見は敵に火花を飛ばし、次に味方をいやす。")),
        ("Lantern 1", ("Lanterns lit by number hit them all!", "番号の順に明かりをつければ、敵みんなに当たる！")),
        ("Bell Beam", ("Cut the ropes and the bell falls!", "綱を切れば、鐘が落ちる！")),
        ("Hanging Kettle", ("Knock the kettle down on them!", "やかんを敵の上に落とそう！")),
        ("Pot Rack", ("Knock the pots down on them!", "なべを敵の上に落とそう！")),
        ("Crane Load", ("Knock the load down on them!", "積み荷を敵の上に落とそう！")),
        ("Hushed Bell", ("Strike the bell high up: it falls on the boss!", "高くつるした鐘をたたけば、ボスの上に落ちる！")),
        ("Bell Jar", ("The jar protects them while it is shut.", "ふたが閉じている間、敵は守られる。")),
        ("Sun Spot", ("A skill used in the sun heals everybody!", "日だまりの中で技を使えば、みんながいやされる！")),
        ("Glass Jelly", ("Something stings here. Only Rill sees it!", "何かが刺してくる。見えるのはリルだけ！")),
        ("Comb Lever", ("Each knock opens or shuts the doors!", "たたくたびに、扉が開いたり閉じたり！")),
        ("Cell", ("Fly through the cells: honey melts humbugs!", "巣穴をくぐれば蜜まみれ。あめによく効く！")),
        ("Greasy Pole", ("Knock the climber up, and prizes rain!", "たたいて上まで登らせれば、賞品が降る！")),
        ("Lantern Fly 1", ("Light the flies: 1, 2, 3!", "蛍の明かりを1、2、3の順につけよう！")),
        ("Old Stone", ("The old stone strikes back!", "古い石は、たたくとやり返す！")),
        ("Ore Train", ("The train hits foes on the rails!", "列車は、線路の上の敵をはねる！")),
        ("Stamp Hammer", ("The stamp hits foes below it!", "ハンマーは、下の敵に落ちる！")),
        ("P_PoleSnail", ("Get the climber up before the snails do!", "カタツムリより先に、てっぺんまで登らせよう！")),
        ("P_Muff", ("The muff guards the others: fell it first!", "マフがほかの敵を守る。先に倒そう！")),
        ("P_Sockling", ("A sock turned inside out gets up again!", "靴下には裏がある。倒しても、また起きる！")),
        ("P_QuickwittedSockling", ("A sock turned inside out gets up again!", "靴下には裏がある。倒しても、また起きる！")),
        ("P_Lidling", ("The jam jar heals the others: fell it first!", "近くの敵をいやす。先に倒そう！")),
        ("P_Soapling", ("One hit in three slips off the soap!", "石けんは、三度に一度つるりとかわす！")),
        ("P_SlipperySidler", ("It gets up once more after it falls!", "一度倒しても、もう一度起きあがる！")),
        ("P_BroodingHush", ("It gets up once more after it falls!", "一度倒しても、もう一度起きあがる！")),
        ("P_HushedBruin", ("It gets up once more after it falls!", "一度倒しても、もう一度起きあがる！")),
        ("P_HushedFlint", ("Flint hammers himself together again!", "フリントは自分を打ち直して、また起きる！")),
        ("P_HushedFennel", ("Fennel keeps getting up: don't give up!", "フェンネルは何度も起きあがる。あきらめるな！")),
        ("P_HushedTallow", ("His moths heal him, and he grows stronger!", "ガが体力を戻し、そのたびに強くなる！")),
        ("P_HushedReed", ("His reeds block hits until they break!", "まわりの葦は、折れるまで攻撃を防ぐ！")),
        ("P_HushedBramble", ("Each hurdle around him stops a hit!", "まわりの生け垣が、一枚につき一撃を防ぐ！")),
        ("P_HushedOtter", ("Whoever hits him is splashed!", "たたくと、水しぶきが返ってくる！")),
        ("P_Sootwing", ("With its feathers up it strikes back!", "羽を逆立てている間は、たたくとやり返す！")),
        ("P_HushedQuillExpress", ("Each hit sends letters back at you!", "たたくたびに、手紙が飛び返ってくる！")),
        ("P_Understudy", ("Felled, it comes on again for an encore!", "倒しても、アンコールでまた起きあがる！")),
        ("P_DoorDraught", ("One hit in five misses the draught!", "すきま風には、五度に一度当たらない！")),
        ("P_FlatIron", ("Hits only dent it: criticals go deeper!", "攻撃はへこみ一つだけ。クリティカルは深い！")),
        ("P_Stairling", ("One hit takes it down one step only!", "一撃で下がるのは、一段だけ！")),
        ("P_Haggler", ("One hit takes a third of it at most!", "一撃で減るのは、三分の一まで！")),
        ("P_BrickHeap", ("Any hit takes one brick, weak or strong!", "強くても弱くても、一撃でれんが一個！")),
        ("P_ChessPebble", ("Any hit takes one crumb, weak or strong!", "強くても弱くても、一撃でかけら一つ！")),
        ("P_PaintedBrickHeap", ("Water can't hurt wet paint!", "ぬれたペンキに、水は効かない！")),
        ("P_LayerCake", ("Water can't hurt it, but flames melt it!", "水は効かないけれど、火ならとける！")),
        ("P_TinWaistcoat", ("Flames hurt tin three times as much!", "ブリキには、火が三倍効く！")),
        ("P_Quilt", ("Each hit takes off one quilt first!", "まずは一撃で一枚ずつ、ふとんをはがそう！")),
        ("P_QuiltedSidler", ("Each hit takes off one quilt first!", "まずは一撃で一枚ずつ、ふとんをはがそう！")),
        ("P_QuiltedTower", ("Each hit takes off one quilt first!", "まずは一撃で一枚ずつ、ふとんをはがそう！")),
        ("P_EndlessScarf", ("Each hit takes off one loop first!", "まずは一撃でひと巻きずつ、ほどこう！")),
        ("P_OldBollard", ("Each hit takes off one rope first!", "まずは一撃で一本ずつ、綱をほどこう！")),
        ("P_Strawjack", ("It gets up once more after it falls!", "一度倒しても、もう一度起きあがる！")),
        ("P_PatchBag", ("Its patches stop two hits!", "つぎはぎが、二回まで攻撃を防ぐ！")),
        ("P_CoatWithTooManySleeves", ("Only tailors see all of its sleeves!", "袖がぜんぶ見えるのは、仕立屋だけ！")),
        ("P_Humbug", ("A weak attribute feeds it. Send another!", "不利な属性で当てると回復する。別の仲間で！")),
        ("P_StickyHumbug", ("It gets up once more after it falls!", "一度倒しても、もう一度起きあがる！")),
        ("P_Siltback", ("Poison does it good: it heals itself!", "毒は泥の薬。あびると回復する！")),
        ("P_WrappedHumbug", ("Its papers block hits, and cut when torn!", "包み紙は攻撃を防ぎ、破れると手を切る！")),
        ("P_RingOfNotes", ("Its notes block hits, and cut when torn!", "束の紙は攻撃を防ぎ、破れると手を切る！")),
        ("P_LostEcho", ("While it listens, blows come back at you!", "耳をすましている間は、たたくとはね返る！")),
        ("P_WetBlanket", ("Its umbrella stops two hits!", "かさが、攻撃を二度防ぐ！")),
        ("P_StraySheet", ("Used to the dark: blinding hardly helps!", "暗がり育ち。目つぶしは、ほとんど効かない！")),
        ("P_StoveDoor", ("Skills of cooks and stokers open the stove!", "料理番や火の番の技なら、かまどの戸がすぐ開く！")),
        (Allies.OldHedge.Model, ("The Old Hedge fights on your side!", "生け垣のじいさんは味方！いっしょに戦う。")),
        (Allies.OldStoker.Model, ("The Old Stoker fights on your side!", "釜焚きのじいさんは味方！いっしょに戦う。")),
        (Allies.OldWeaver.Model, ("The Old Weaver fights on your side!", "葦編みのばあさんは味方！いっしょに戦う。")),
        (Allies.NightClerk.Model, ("The Night Clerk fights on your side!", "夜番の係員は味方！いっしょに戦う。")),
    ];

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

    public static void Write(TextBook texts)
    {
        foreach (var (who, words) in all)
            texts.Add(TextOf(who), words, $"WaveHints.cs, {who}");
    }
}
