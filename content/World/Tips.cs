/*
 * Holds the hints that the game tells its players, each in English and Japanese, with a picture
 * number and limits on who should see it. Most are written out by hand; Today makes those for days
 * on which something is cheaper or likelier, and one more is made for each bell in Draws that
 * belongs to a month. All of them end up in a single array, built once when the class is first
 * used, so Draws must be ready by then.
 */
using Vantoria.Server;

namespace Vantoria.Content.World;

/// <summary>
/// The texts state rules of the game as plain words: one flight in each wave, attributes from rank
/// 6 on, double pay for cards, F9 for turning the window. Nothing ties these words to the code that
/// keeps the rules, so whoever changes a rule must look here as well, and in both languages. The
/// level for the tip about pets is different: it is taken from Feats.Grown and moves with it.
/// </summary>
internal static class Tips
{
    /// <summary>
    /// Place in the array matters, so new tips belong at the very end; one put in between would
    /// move all that follow. The bells are spread into the middle, so the places after them depend
    /// on how many bells have a month. A bell with Month 0 is left out. One with Month 3 becomes a
    /// tip with picture 1, the bell's name as its title, its info after "This month only.", and
    /// Month 3, from level 10 on.
    /// </summary>
    public static readonly TipDef[] All =
    [
        new(2, ("One flight each", "飛べるのは1回ずつ"),
            ("Each companion flies once in a wave. If foes still stand then, the battle is lost: strike as many as you can with each kick.",
                "1つのウェーブで飛べるのは、1人1回です。みんなが飛んでも敵が残れば負け。一度に多くをねらいましょう。"), ToLevel: 30, Weight: 40),
        new(1, ("Every hit rings", "当たれば鳴る"),
            ("Whoever has flown stays in the field and strikes again after each kick.", "飛んだ仲間は場に残り、キックのたびにまた攻撃します。"), ToLevel: 30, Weight: 20),
        // The first boss is near.
        new(1, ("Weak spots", "弱点"),
            ("Bosses have a weak spot, marked WEAK while you pull. A skill started close to it does more damage.",
                "ボスには弱点があり、引いているあいだ「弱点」と出ます。すぐそばで技を出すと、ダメージが増えます。"), FromLevel: 4),
        new(2, ("Use the walls", "壁をつかおう"),
            ("A kick comes back from a wall: so it reaches foes who hide, too.", "壁ではね返るので、隠れた敵にも届きます。"), ToLevel: 30, Weight: 20),
        new(2, ("Fair wind", "追い風"),
            ("The farther you pull, the harder the kick. Let go at the edge of the ring.", "長く引くほど強く飛びます。輪の端まで引いて放しましょう。"), ToLevel: 30, Weight: 20),
        new(3, ("Not ready yet?", "まだ早い？"),
            ("Skills behind buttons wait until their gauge is full. Each kick fills it, and the next wave doesn't empty it.", "ボタンの技は、ゲージがたまると使えます。キックするたびにたまり、次のウェーブにも続きます。"), FromLevel: 3),
        new(3, ("Three missions", "三つのミッション"),
            ("Each rank of a stage has three missions. Do all three, in one battle or several, and win its prize.", "どのランクにもミッションが三つ。一度の戦いでなくても、すべて果たせばごほうびがもらえます。")),
        new(4, ("At the anvil", "金床の前で"),
            ("A weapon learns in battles. When its experience is full, improve it. Keep whetstones for those with four stars or more.",
                "武器は、経験値がいっぱいになると強化できます。砥石は、星四つからの武器にとっておきましょう。"), FromLevel: 3),
        new(4, ("A new trade", "新しい職"),
            ("Your weapon is your trade: change it, and you fight in another way.", "武器が職を決めます。持ち替えれば、戦い方も変わります。"), FromLevel: 3),
        new(5, ("Wood, flame, water", "木と炎と水"),
            ("From rank 6 on wood beats flame, flame beats water, and water beats wood.", "ランク6からは、木は炎に、炎は水に、水は木に強いです。"), FromLevel: 10),
        new(5, ("Small friends", "小さな友だち"),
            ("One pet comes along and makes you stronger. Send another one out to search: it brings things home.", "ペットを一匹連れていくと、あなたが強くなります。ほかのペットは探索に出すと、品物を持って帰ります。"), FromLevel: Feats.Grown),
        new(6, ("Make friends", "フレンドになろう"),
            ("Other helpers come each day. Ask one to be friends after a battle, and you can choose him every day.",
                "助っ人の顔ぶれは毎日変わります。戦いのあとフレンドになれば、いつでも選べます。"), FromLevel: 3),
        new(6, ("Turn the page", "向きをかえて"),
            ("Most screens work both wide and upright. F9 turns the window.", "多くの画面は、横でも縦でも見られます。F9で向きが変わります。"), Weight: 5),

        // Further ones at the end: some are told by their numbers.
        Today(4, Upgrade.Thing, ("Things you wear are improved for less today.", "今日は装備の強化がお手ごろです。")),
        Today(4, Upgrade.Skill, ("Skills are learned for less today.", "今日は技を、お手ごろに習えます。")),
        Today(1, Upgrade.Member, ("Companions are trained for less today.", "今日は仲間の稽古がお得です。")),
        Today(5, Upgrade.Pet, ("Pets are raised for less today.", "今日はペットの強化がお得です。")),
        Today(3, Upgrade.GreatSuccess, ("Great successes are likelier in the kitchen today.", "今日は台所で、大成功しやすくなっています。")),
        Today(3, Upgrade.Ingredients, ("Boxes hold more ingredients than usual today.", "今日の箱には、いつもより材料がよく入っています。")),
        Today(5, Upgrade.PetGrowth, ("Pets make super growth more often today.", "今日はペットが大成長しやすくなっています。")),
        Today(6, Upgrade.Reels, ("The reels of the Medal House bring more free spins today.", "今日はメダルの館で、フリースピン増量中です。")),
        Today(6, Upgrade.Cards, ("Cards pay double in the Medal House today.", "今日はメダルの館で、カードの配当が2倍です。")),
        .. Draws.All.Where(bell => bell.Month > 0)
            .Select(bell => new TipDef(1, bell.Name, ($"This month only. {bell.Info.En}", $"今月だけ。{bell.Info.Ja}"), FromLevel: 10, Weight: 20)
                { Month = bell.Month }),
        new(1, ("In mid-air", "空の上で"),
            ("Tap anywhere while a companion flies: its skill starts right there. Beside a foe it hurts most.", "飛んでいるあいだに画面をタップすると、その場で技が出ます。敵のそばがいちばん効きます。"),
            ToLevel: 30, Weight: 40),
        new(2, ("Who is next?", "次はだれ？"),
            ("The wheel in the corner shows who flies next. Tap another face on it, and that one steps forward.",
                "角の輪は、次に飛ぶ仲間です。ほかの顔をタップすると、その仲間が前に出ます。"), ToLevel: 30, Weight: 20),
        new(3, ("One more skill", "もう一つの技"),
            ("Some companions have one more skill. Once they stand in the field, the button with the three figures lights up: tap it!",
                "技をもう一つもつ仲間もいます。飛び出したあと、三人のしるしのボタンが光ったらタップしましょう！"), FromLevel: 2, ToLevel: 30, Weight: 20),
        new(2, ("Over the crates", "木箱をこえて"),
            ("A flat kick bounces off stacked crates. Pull down as well as back, and it flies over them.",
                "低いキックは、積んだ木箱にはね返されます。後ろだけでなく下へも引けば、飛びこえます。"), ToLevel: 30, Weight: 20),
        Today(3, Upgrade.Recipes, ("Boxes hold more recipes than usual today.", "今日の箱には、いつもよりレシピがよく入っています。")),
        new(5, ("Signs above foes", "敵の頭の印"),
            ("A sign above one of the Hush tells what its next blow leaves behind. Fell it before, or bring somebody who cures, like Sorrel.",
                "敵の頭に印が出たら、次の攻撃で悪いものが残ります。先に倒すか、ソレルのように治せる仲間を連れていきましょう。"), FromLevel: 4, Weight: 30),
    ];

    /// <summary>
    /// Gives all tips about a day's bargain the same title, weight and first level, so that only
    /// picture, kind and message differ. The message says "today", which is true only while that
    /// bargain runs; Sale keeps the kind with the tip, so that it can be matched to the day. No
    /// last level is given, unlike in many of the tips for beginners.
    /// </summary>
    static TipDef Today(int picture, Upgrade sale, Words message) =>
        new(picture, ("Today", "今日のお得"), message, FromLevel: 5, Weight: 30) { Sale = sale };
}
