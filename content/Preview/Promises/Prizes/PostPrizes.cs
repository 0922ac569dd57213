/*
 * Plays announced gifts one by one as the caller enumerates them, on the one player whom the
 * PrizeGame holds. Letters and Notes set that player up and leave the rest to Open, which lets the
 * game ask for its post and counts what came; Notes then also tells two networks of the same note.
 * Calendar prepares no player but moves the clock from day to day. In all three, PrizeGame.Receive
 * counts before and after the deed, then repeats it to see that nothing comes twice.
 */
using Vantoria.Content.Road;
using Vantoria.Content.World;
using Vantoria.Game.Data.Achievements;
using Vantoria.Game.Screens.Achievements.Quests;
using Vantoria.Game.Screens.Friends.Letters;
using Vantoria.Server.Tables;
using Condition = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.QuestAchievementCondition;
using Player = Vantoria.Server.Players.Player;

namespace Vantoria.Content.Preview.Promises.Prizes;

/// <summary>What comes by the post hatch, for a note on the board or for growing, and what lies in the pockets of the calendar.</summary>
internal static class PostPrizes
{
    const string Quests = "mst_quests";

    /// <summary>Greater than any number that a note asks for.</summary>
    const int Plenty = 1_000_000;

    /// <summary>
    /// The filter is asked about the fixed word "level", so it takes all letters or none. MailLevel
    /// is set one below Level, as 10 and 9, so that only the letter of that one level lies between
    /// them.
    /// </summary>
    public static IEnumerable<Promise> Letters(PrizeGame game, Func<string, bool> isChosen) =>
        from row in game.World["mail"].Rows.ToArray()
        let gift = row.Int("item_id")
        where gift != 0 && isChosen("level")
        select Open(game, $"a letter at level {row.Int("level")}", gift, player =>
            (player.Level, player.MailLevel) = (row.Int("level"), row.Int("level") - 1));

    public static IEnumerable<Promise> Notes(PrizeGame game, Func<string, bool> isChosen)
    {
        foreach (var row in game.World[Quests].Rows.ToArray())
        {
            var (id, note) = (row.Int("quest_id"), new QuestGUIData(row.Int("quest_id"), true));
            if (!isChosen(note.questInfo))
                continue;
            // Open runs this after it has put the ids of all notes into player.Quests, so taking
            // one out leaves just this note to be played.
            yield return Open(game, note.questInfo, note.Gift, player =>
            {
                player.Quests.Remove(id);
                player.OnceGiven.Clear();
                PrizeGame.WinAll(player);
                // Neither the tally nor the won stages raise a level, so such a note needs its own
                // step. Max only lifts: a player of level 20 stays there for a note that asks for
                // 15.
                if (row.Int("mCompletedConditionID") == (int)QorQuestAchievementManagerParamater.QuestAchievementCondition.UserLevel)
                    player.Level = Math.Max(player.Level, row.Int("mCompletedConditionValue"));
                player.Tally = new() { Kicks = Plenty, Coins = Plenty, GoldenBoxes = Plenty, Searches = Plenty, Spins = Plenty };
            });
            foreach (var network in (int[])[QuestPosts.Twitter, QuestPosts.FaceBook])
            {
                // No player is arranged between the networks, so the second is told on what the
                // first has left.
                var (isKept, seen) = game.Receive([(note.RewardOf(network), 1)], Tell, again: Tell);
                yield return Promise.Played("Notes", $"{note.questInfo}, told to friends: {Tables.GetItemNameFromID(note.RewardOf(network))}", seen, isKept);

                void Tell() => game.Game.Ask(told => RoadGame.Server.SNSPopup(id, network, told));
            }
        }
    }

    /// <summary>Each day of a long month; the others have their gifts from the same hands. The card waits where something else was told first.</summary>
    public static IEnumerable<Promise> Calendar(PrizeGame game, Func<string, bool> isChosen)
    {
        // January of next year has 31 days and lies ahead of the clock, whatever its date.
        var month = new DateTime(Clock.Utc.Year + 1, 1, 1, 12, 0, 0, DateTimeKind.Utc);
        var opened = 0;
        foreach (var row in game.World["login_days"].Rows.Where(row => row.Int("day") / 100 == month.Month).ToArray())
        {
            // The key is month times 100 plus day: 105 is 5 January.
            var (day, gift) = (row.Int("day") % 100, (Item: row.Int("item_id"), Count: row.Int("item_num")));
            var words = Tables.GetItemNameFromID(gift.Item) + (gift.Count > 1 ? $" ×{gift.Count}" : "");
            if (!isChosen(words))
                continue;
            // Counted after the filter, since a skipped day is never visited: if only days 3 and 9
            // are chosen, they are the first and second pocket.
            opened++;
            // So many pockets are a feat of the month.
            var thanks = Feats.All.Where(feat => feat.Kind == Condition.GiftsOfMonth && feat.Month == month.Month && feat.Asks == opened)
                .SelectMany(feat => feat.Gifts);
            // The clock moves within the deed, after Receive has counted, so that the gift of the
            // new day falls between the two counts.
            var (isKept, seen) = game.Receive([gift, .. thanks], () =>
            {
                // An open map goes along with the day by itself.
                Clock.Fix(month.AddDays(day - 1));
                game.OpenMap();
            }, again: game.OpenMap);
            // Split gives a single piece when the words don't occur. The news still holds what the
            // second opening of the map has told, so a card that waited until then counts too.
            if (game.News.Split(words).Length < 2)
                (isKept, seen) = (false, $"{seen}; no card has named it");
            yield return Promise.Played("Calendar", $"day {day}: {words}", seen, isKept);
        }
    }

    static Promise Open(PrizeGame game, string why, int gift, Action<Player> prepare)
    {
        game.Game.Arrange(player =>
        {
            player.Letters.Clear();
            player.Quests = [.. game.World[Quests].Rows.Select(row => row.Int("quest_id"))];
            prepare(player);
        });
        var (isKept, seen) = game.Receive([(gift, 1)], Ask, again: Ask);
        // Counted after both askings: no letter breaks the promise, and so do two.
        if (new LetterBox().WithGifts().Count(letter => letter.Gift == gift) is not 1 and var letters)
            (isKept, seen) = (false, $"{seen}; {letters} letters tell of it");
        return Promise.Played("Post Hatch", $"{why}: {Tables.GetItemNameFromID(gift)}", seen, isKept);

        void Ask()
        {
            Run.FirstGetNewsList = true;
            game.Game.Ask(RoadGame.Server.GetQuestListData);
            game.Game.Ask(RoadGame.Server.GetNewsList);
        }
    }
}
