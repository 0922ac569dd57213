/*
 * Defines the requests on the board and writes them to the quest table with their texts. The
 * public Write joins the four lists into one row and gives each note the level of its list; the
 * private one derives ids, texts and the note that must be done before. Both a note's id and its
 * predecessor follow from its place in that row, so the order of the lists is data in itself.
 */
using static Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.QuestAchievementCondition;
using Condition = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.QuestAchievementCondition;

namespace Vantoria.Content.World;

/// <summary>A note on the board.</summary>
/// <param name="Way">Hint how to do it.</param>
/// <param name="Thanks">What the player gets in the story.</param>
/// <param name="Gift">The item that comes with it.</param>
internal sealed record QuestDef(Condition Kind, int Asks, Words Task, Words Way, Words Thanks, int Gift);

/// <summary>Requests of the people of the isles. Several threads run side by side; in each, a note appears when the one before is done.</summary>
internal static class Quests
{
    /// <summary>Levels at which the notes of the smiths and of the wanderers appear; pets go searching from the second on.</summary>
    const int SmithsLevel = 5, WanderersLevel = 10;

    /// <summary>For telling it to the friends of one network, and of the other.</summary>
    const int FirstThanks = Items.WhiteTicket, SecondThanks = Items.ContinueTicket;

    /// <summary>
    /// Each note owns four text ids in a row, starting at Texts + id * 4: note 1 has 789000004 to
    /// 789000007, and note 2 goes on at 789000008. A fifth text for a note would run into the block
    /// of the next.
    /// </summary>
    const int Texts = 789_000_000, TextsOfOne = 4;

    /// <summary>What the notes of each thread ask for.</summary>
    static readonly Condition[][] threads =
    [
        [ClaerStageCount], [UserLevel], [BattleKickTimes],
        [UpgradeItemTimes, GetGoldenBoxNumber], [GetCoinNumber], [ItemGetWeapon, ItemGetDress],
        [SearchTimes], [CasinoTimes],
    ];

    /// <summary>
    /// Within a kind the number asked grows down the list, here 1, 3, 7, 14, 21 and 28 stages,
    /// because each note follows the one before it in its thread. The hint spells the number out in
    /// both languages and isn't made from Asks, so change all three together. A note put in here,
    /// rather than at the end of the whole row, moves the id of each note behind it.
    /// </summary>
    static readonly QuestDef[] harbour =
    [
        new(ClaerStageCount, 1, ("Wake the quay", "波止場を起こす"), ("Win a stage.", "ステージに1回勝つ。"), ("a wave from the ferry", "渡し舟からの手ふり"), Items.WhiteTicket),
        new(ClaerStageCount, 3, ("Clear the path to the mill", "水車への道をあける"), ("Win three stages.", "3つのステージに勝つ。"), ("flour on your nose", "鼻についた小麦粉"), 2510001),
        new(UserLevel, 4, ("Show the ferry lad how it's done", "渡しの子に手本を見せる"), ("Reach level 4.", "レベル4になる。"), ("a seat at the bow", "へさきの席"), 2530001),
        new(ClaerStageCount, 7, ("Let the harbour bell be heard", "港の鐘を響かせる"), ("Win seven stages.", "7つのステージに勝つ。"), ("a song at the quay", "波止場の歌"), Items.WhiteTicket),
        new(BattleKickTimes, 100, ("Dust off a hundred caps", "帽子のほこりを100回はらう"), ("Kick companions a hundred times in won battles.", "勝った戦いで100回キックする。"), ("a cap without a dent", "へこみのない帽子"), Items.NavigationTicket),
        new(ClaerStageCount, 14, ("Follow the sound inland", "音をたどって島の奥へ"), ("Win fourteen stages.", "14のステージに勝つ。"), ("a map with a jam stain", "ジャムのしみの地図"), 2520002),
        new(UserLevel, 15, ("Carry the lantern", "ランタンを運ぶ"), ("Reach level 15.", "レベル15になる。"), ("a place by the stove", "ストーブのそばの席"), 2530002),
        new(ClaerStageCount, 21, ("Ring three isles awake", "三つの島を鳴らして起こす"), ("Win twenty-one stages.", "21のステージに勝つ。"), ("three postcards", "絵はがき三枚"), Items.WhiteTicket),
        new(BattleKickTimes, 1000, ("Wear out a pair of boots", "ブーツを一足はきつぶす"), ("Kick companions a thousand times in won battles.", "勝った戦いで1,000回キックする。"), ("new soles", "新しい靴底"), Items.RedTicket),
        new(ClaerStageCount, 28, ("Let nobody sleep through the morning", "だれも朝を寝すごさない島に"), ("Win twenty-eight stages.", "28のステージに勝つ。"), ("breakfast, for life", "一生ぶんの朝ごはん"), 2510003),
    ];

    /// <summary>
    /// Three threads take turns here. Levels raised and gold boxes share one, so the note for three
    /// gold boxes waits for the first five levels, and the one for 25 levels waits for the gold
    /// boxes. Weapons and dresses are interlocked in the same way, while coins run alone.
    /// </summary>
    static readonly QuestDef[] smiths =
    [
        new(UpgradeItemTimes, 5, ("Keep the anvil warm", "金床を温めておく"), ("Raise things by five levels in all.", "装備のレベルを合わせて5上げる。"), ("a nod from Flint", "フリントのうなずき"), Items.SmallStone),
        new(GetCoinNumber, 5000, ("Fill the tin under the bench", "作業台の下の缶をいっぱいに"), ("Win 5,000 coins in battles.", "戦いで5,000コインを集める。"), ("a tin with a lid", "ふた付きの缶"), Items.Stone),
        new(GetGoldenBoxNumber, 3, ("Bring hinges of gold boxes", "金の箱のちょうつがいを集める"), ("Open three gold boxes.", "金の箱を3つ開ける。"), ("a door that never squeaks", "きしまない戸"), Items.Stone),
        new(ItemGetWeapon, 12, ("Hang something on every hook", "全部の鉤に何かをかける"), ("Own twelve different weapons.", "武器を12種類持つ。"), ("one more hook", "もうひとつの鉤"), Items.Stone),
        new(UpgradeItemTimes, 25, ("Wear the hammer's handle smooth", "槌の柄をつるつるに"), ("Raise things by 25 levels in all.", "装備のレベルを合わせて25上げる。"), ("a second nod from Flint", "フリントの二度目のうなずき"), Items.BigStone),
        new(ItemGetDress, 8, ("Save the wardrobe from the moths", "衣装だんすを虫から守る"), ("Own eight different dresses.", "衣装を8種類持つ。"), ("a bag of lavender", "ラベンダーの小袋"), 2550001),
        new(GetCoinNumber, 100_000, ("Pay for the new bellows", "新しいふいごの代金"), ("Win 100,000 coins in battles.", "戦いで100,000コインを集める。"), ("your name on the bellows", "ふいごに入れた名前"), Items.BigStone),
        new(GetGoldenBoxNumber, 20, ("Gild the weathercock", "風見鶏に金をはる"), ("Open twenty gold boxes.", "金の箱を20個開ける。"), ("good weather on washing days", "洗濯日和"), 2550002),
        new(ItemGetWeapon, 25, ("Lend a tool to everybody", "みんなに道具を貸す"), ("Own 25 different weapons.", "武器を25種類持つ。"), ("most of them back", "返ってきた道具（だいたい）"), Items.BigStone),
        new(UpgradeItemTimes, 100, ("Make Flint speak", "フリントに口をきかせる"), ("Raise things by 100 levels in all.", "装備のレベルを合わせて100上げる。"), ("“Good.”", "「よし」"), Items.BellStone),
    ];

    /// <summary>
    /// Searches and reels are separate threads, so the first note of each waits for the player's
    /// level alone, and the two can be done in any order.
    /// </summary>
    static readonly QuestDef[] wanderers =
    [
        new(SearchTimes, 3, ("Look for the other glove", "手袋の片方をさがす"), ("Have pets come home from three searches.", "ペットが探索から3回戻る。"), ("a warm handshake", "あたたかい握手"), 2510001),
        new(CasinoTimes, 20, ("Keep the reels from rusting", "回り鐘をさびつかせない"), ("Turn the reels of the Medal House 20 times.", "メダルの館で回り鐘を20回まわす。"), ("a drop of oil", "ひとしずくの油"), Items.Stone),
        new(SearchTimes, 20, ("See what's behind the hill", "丘の向こうを見てくる"), ("Have pets come home from twenty searches.", "ペットが探索から20回戻る。"), ("a drawing of the hill", "丘のスケッチ"), 2520003),
        new(CasinoTimes, 200, ("Hear the reels' whole song", "回り鐘の歌を最後まで聴く"), ("Turn the reels of the Medal House 200 times.", "メダルの館で回り鐘を200回まわす。"), ("a tune that stays all day", "一日じゅう耳に残るメロディー"), Items.RedTicket),
    ];

    /// <summary>Behind the last bell: visiting isles, ships and planets count as well. Each goes on where the others have ended.</summary>
    static readonly QuestDef[] farther =
    [
        new(ClaerStageCount, 36, ("Hold the ropes for the visitors", "お客の島のもやい綱をとる"), ("Win 36 stages; isles that drift past count, too.", "36のステージに勝つ。流れてくる島も数える。"), ("a rope with salt on it", "塩のふいた綱"), Items.WhiteTicket),
        new(ClaerStageCount, 45, ("Stamp the harbour's guest book", "港の宿帳に判を押す"), ("Win 45 stages.", "45のステージに勝つ。"), ("a stamp with your face", "あなたの顔の判子"), Items.BigStone),
        new(UserLevel, 30, ("Learn the wind by heart", "風をそらでおぼえる"), ("Reach level 30.", "レベル30になる。"), ("a weathercock's respect", "風見鶏の尊敬"), Items.RedTicket),
        new(BattleKickTimes, 3000, ("Kick up a good wind", "いい風を蹴りおこす"), ("Kick companions 3,000 times in won battles.", "勝った戦いで3,000回キックする。"), ("a flag that never hangs", "たれたことのない旗"), Items.BellStone),
        new(ClaerStageCount, 55, ("Teach the gulls a new song", "かもめに新しい歌を教える"), ("Win 55 stages.", "55のステージに勝つ。"), ("the song, all night long", "一晩じゅうつづく歌"), Items.RedTicket),
        new(ClaerStageCount, 65, ("Draw the map beyond its edge", "地図のふちの外を描く"), ("Win 65 stages.", "65のステージに勝つ。"), ("a bigger sheet of paper", "もっと大きな紙"), Items.BellStone),
        new(UserLevel, 50, ("Let the young ones ask you", "若い子に道を聞かれる人になる"), ("Reach level 50.", "レベル50になる。"), ("a chair in the sun", "日なたの椅子"), Items.SmallGift),
        new(BattleKickTimes, 10_000, ("Reach the thunder's ears", "雷の耳にとどかせる"), ("Kick companions 10,000 times in won battles.", "勝った戦いで10,000回キックする。"), ("a rumble that means hello", "こんにちはという雷鳴"), Items.SmallGift),
        new(ClaerStageCount, 75, ("Leave no stone unrung", "鳴らない石をなくす"), ("Win 75 stages.", "75のステージに勝つ。"), ("a stone that hums", "鼻歌をうたう石"), Items.GreatGift),
        new(UserLevel, 75, ("Become a saying", "ことわざになる"), ("Reach level 75.", "レベル75になる。"), ("“as they say on the quay”", "「波止場ではこう言う」"), Items.GreatGift),
        new(UpgradeItemTimes, 250, ("Make the hammer sing", "槌に歌わせる"), ("Raise things by 250 levels in all.", "装備のレベルを合わせて250上げる。"), ("a tune in iron", "鉄の調べ"), Items.RedTicket),
        new(SearchTimes, 60, ("Find what nobody has lost", "だれも失くしていない物を見つける"), ("Have pets come home from sixty searches.", "ペットが探索から60回戻る。"), ("somebody who says it's his", "自分のだと言う人"), 2530002),
    ];

    /// <summary>
    /// The lists are joined in a fixed order: harbour has ids 1 to 10, smiths 11 to 20, wanderers
    /// 21 to 24, and farther the rest. New notes belong at the very end, where they move no id.
    /// </summary>
    public static void Write(TableSet tables, TextBook texts)
    {
        // Players' records know them by their place in this row.
        (QuestDef Note, int Level)[] notes =
        [
            .. harbour.Select(note => (note, 1)), .. smiths.Select(note => (note, SmithsLevel)), .. wanderers.Select(note => (note, WanderersLevel)),
            .. farther.Select(note => (note, WanderersLevel)),
        ];
        // Splits the pairs into two arrays of equal length; the same index must mean the same note
        // in both.
        Write([.. notes.Select(note => note.Note)], [.. notes.Select(note => note.Level)], tables["mst_quests"], texts);
    }

    static void Write(QuestDef[] quests, int[] levels, WorldTable table, TextBook texts)
    {
        foreach (var (i, quest) in quests.Index())
        {
            // Ids start at 1, which leaves 0 free to mean that no note comes before.
            var (id, source) = (1 + i, $"Quests.cs, {quest.Task.En}");
            // Each kind in use has to stand in one of the threads. The exclamation mark only
            // quiets the compiler and checks nothing, so add a new kind to threads together with
            // its first note.
            var thread = Array.Find(threads, kinds => kinds.Contains(quest.Kind))!;
            // Looks back over earlier notes only, so a note can't wait for itself or for a later
            // one, and takes the nearest of the same thread. For the note asking for 36 stages, id
            // 25, that is the harbour's last, id 10, across both lists between them. The result is
            // an index, or -1 for the first note of a thread.
            var before = Array.FindLastIndex(quests[..i], other => thread.Contains(other.Kind));
            var text = Texts + id * TextsOfOne;
            // The order is fixed by the row below, which refers to these lines as text, text + 1,
            // text + 2 and text + 3. The third is made from the task: "Wake the quay" becomes
            // "Done: wake the quay". Only the first letter is lowered, so a task that opens with a
            // name would lose its capital, and an empty English task would throw.
            Words[] words =
            [
                quest.Task, quest.Way, ($"Done: {char.ToLowerInvariant(quest.Task.En[0])}{quest.Task.En[1..]}", $"達成：{quest.Task.Ja}"), quest.Thanks,
            ];
            foreach (var (place, line) in words.Index())
                texts.Add(text + place, line, source);
            // Level and predecessor are both stored as conditions for opening. An index of 9 is
            // stored as quest 10, and -1 as 0. The gift differs from note to note, while the two
            // thanks for telling friends are the same for all.
            var row = table.Add(id, source);
            (row["mOpenConditionLevel"], row["mOpenConditionClearQuestID"]) = (levels[i], before < 0 ? 0 : 1 + before);
            (row["mCompletedConditionID"], row["mCompletedConditionValue"]) = ((int)quest.Kind, quest.Asks);
            (row["mQuestInfoTxtID"], row["mDetailTxtID"], row["mAchievementText"], row["mGetNameTxtID"]) = (text, text + 1, text + 2, text + 3);
            (row["mIconImageID"], row["mGpgsId"]) = ("-", "-");
            (row["gift_item_id"], row["mPopupFlag"]) = (quest.Gift, 1);
            (row["tw_item_id"], row["fb_item_id"]) = (FirstThanks, SecondThanks);
        }
    }
}
