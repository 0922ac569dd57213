using Vantoria.Content.Road;
using Vantoria.Content.World;
using Vantoria.Game.Data.Achievements;
using Vantoria.Game.Screens.Achievements;
using Vantoria.Server.Actions;
using static Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater;
using Condition = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.QuestAchievementCondition;
using Player = Vantoria.Server.Players.Player;

namespace Vantoria.Content.Preview.Promises.Prizes;

/// <summary>The flags of the Sampler Wall: each is reached by a player who has all others, so that nothing else is paid with it.</summary>
internal static class FeatPrizes
{
    /// <summary>Greater than any number that a feat asks for.</summary>
    const int Plenty = 1_000_000;

    /// <summary>After this long each box can be opened.</summary>
    static readonly TimeSpan longAgo = TimeSpan.FromDays(30);

    static QorQuestAchievementManager Wall => QorQuestAchievementManager.Instance;

    public static IEnumerable<Promise> Play(PrizeGame game, Func<string, bool> isChosen)
    {
        foreach (var feat in Feats.All.Where(feat => feat.Gifts.Length > 0 && isChosen(feat.Task.En)))
            yield return Play(game, feat);
    }

    static Promise Play(PrizeGame game, FeatDef feat)
    {
        if (feat.Month > 0)
            game.WaitFor(feat.Month);
        if (feat.Kind == Condition.StageClear && !game.GoTo(feat.Asks))
            return new("Sampler Wall", feat.Task.En, "the stage is never open", PromiseEnd.NotPlayed);
        // The map pays what it sees, so nobody looks at it in between.
        game.Game.Arrange(player => Prepare(player, feat));
        // A device that has never heard of the others does not think that it has missed them.
        SlotMark.KnownFeats.Delete();
        // As the map does it when it opens, but without looking for what is done.
        game.Game.Ask(RoadGame.Server.GetAchievementList);
        Wall.SetCheckAchievementList();
        // Boxes hang on no wall: their shelf shows what lies in them.
        var shown = AchievementListContents.Of([feat.Id]).FirstOrDefault();
        var isWelcome = feat.Id == MedalHouse.FirstVisit;
        var (isKept, seen) = game.Receive(isWelcome ? [.. feat.Gifts, (PrizeGame.Medals, MedalHouse.Welcome)] : feat.Gifts, () =>
        {
            Reach(game, feat);
            game.OpenMap();
        }, again: game.OpenMap);
        // A landing is told on its planet.
        if (feat.Wall == AchievementDisplayType.Collabo && feat.Kind == Condition.Lesson)
            shown = null;
        if (shown != null && game.News.Split(shown.conditionText).Length - 1 is not 1 and var times)
            (isKept, seen) = (false, $"{seen}; told {times} times");
        if (shown != null && !game.News.Contains(shown.Reward, StringComparison.Ordinal))
            (isKept, seen) = (false, $"{seen}; no card has named the prize, only: {game.News}");
        if (isKept && feat.Title != null && game.Game.Ask(told => RoadGame.Server.ChangeTitleName(feat.Id, told)) is not ErrorCode.s_OK and var refused)
            (isKept, seen) = (false, $"{seen}; the title can't be worn: {refused}");
        return Promise.Played("Sampler Wall", $"{feat.Task.En}: {shown?.Reward ?? Tables.GetItemNameFromID(feat.Gifts[0].Item)}", seen, isKept);
    }

    /// <summary>A player who has done everything but this, and has just done what it asks for.</summary>
    static void Prepare(Player player, FeatDef feat)
    {
        player.Title = 0;
        player.Achievements = [.. Feats.All.Select(other => other.Id).Where(id => id != feat.Id)];
        if (feat.Kind is (Condition)TreasureChallengType.NewUser or (Condition)TreasureChallengType.LimitedTimeOffer)
        {
            player.Achievements.ExceptWith(Feats.All.Where(other => other.Kind == feat.Kind && other.Id > feat.Id).Select(other => other.Id));
            player.BoxesOpened[(int)feat.Kind] = Clock.Utc - longAgo;
        }
        player.Tally = new() { Kicks = Plenty, Coins = Plenty, GoldenBoxes = Plenty, Searches = Plenty, Spins = Plenty };
        foreach (var job in player.Things.Keys.Where(item => item < 1000))
            player.SkillLevels[job] = 5;
        player.Month.Calendar = int.MaxValue;
        player.Month.Wins = Plenty;
        player.Contests[player.Today / 100 * 100] = 1;
        PrizeGame.WinAll(player);
        if (feat.Kind == Condition.StageClear)
            player.StageOf(feat.Asks).OpenRank = Math.Max(feat.Rank + 1, 2);
        if (feat.Foe != null)
            player.Met.Add(feat.Foe.Id);
    }

    /// <summary>Tells the game's own wall what the room or the battle tells it in which such a feat is done.</summary>
    static void Reach(PrizeGame game, FeatDef feat)
    {
        switch (feat.Kind)
        {
            case Condition.PlayerLevel or Condition.StageClear or Condition.Group or Condition.ItemGetWeapon or Condition.ItemGetDress
                or Condition.GetEvolutionSupporter or Condition.SearchTimes or Condition.CasinoTimes or Condition.GiftsOfMonth
                or Condition.WinsOfMonth or Condition.ContestsOfMonth:
                // The map looks for them itself.
                return;
            case Condition.Lesson when feat.Id == MedalHouse.FirstVisit:
                game.EnterMedalHouse();
                return;
            case (Condition)TreasureChallengType.NewUser or (Condition)TreasureChallengType.LimitedTimeOffer or Condition.Lesson:
                game.Game.Ask(told => RoadGame.Server.AchievementClear($"{feat.Id}", told));
                return;
            case Condition.StageClearTime:
                Wall.StageClearTimeAchievementCheck(feat.Asks, feat.Rank, feat.Limit);
                break;
            case Condition.StageKickCountUnder:
                Wall.StageClearKickUnderAchievementCheck(feat.Asks, feat.Rank);
                break;
            case Condition.AnyStageClear:
                Wall.CheckClearAnyStageAchivement();
                break;
            default:
                Wall.CheckQuestNewClearedByCondition(feat.Kind, feat.Asks, CompareType.MoreThanAndEqual);
                break;
        }
        Wall.RequestUpdateQuestListData(null);
    }
}
