/*
 * Plays what surrounds the battles of an evening, and the week of exploring after them. EndEvening
 * sets the clock to the next evening and BeginEvening works through its errands, from the map and
 * letters to friends, kitchen, reels and a hunt. Explore repeats this pair and fights the stages
 * that Visits offers. Visits and Hunt read Run.StageEventData, so the map is requested from the
 * server first and again after fights that may open something. Results gather in fields shared
 * with the rest of the class, such as won, lostInRow, battles and the diary.
 */
using Vantoria.Content.World;
using Condition = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.QuestAchievementCondition;

namespace Vantoria.Content.Road;

// Occasional actions: presents, achievements, the pet's search, the kitchen, the reels, and event stages.
internal sealed partial class Wayfarer
{
    /// <summary>
    /// An evening begins at 18 o'clock. Spins times Bet is the number of medals that must be in
    /// hand before the reels are turned.
    /// </summary>
    const int FirstHour = 18, Spins = 5, Bet = 1;

    const int NoAid = -1, NoSearch = -1, LongestSearch = 3, IsCollected = 1;

    /// <summary>
    /// The first is the player's level from which BeginEvening hunts, the second the lowest level
    /// at which an enemy is met.
    /// </summary>
    const int LevelOfHunters = 12, FirstHunt = 25;

    /// <summary>The medal house's id for a first visit.</summary>
    const int FirstVisit = 9000000;

    /// <summary>Event stages without a price, ticket, time limit or board.</summary>
    static readonly EventStageType[] simple =
        [
            EventStageType.Seasonal, EventStageType.Week, EventStageType.Collabo, EventStageType.ClearTwoTime, EventStageType.FrontierStage,
            EventStageType.FrontierOneTime,
        ];

    static QorQuestAchievementManager Wall => QorQuestAchievementManager.Instance;

    /// <summary>
    /// Simulates a week after the last isle: each evening new stages on planets and visiting isles, the easiest first, and two hunts.
    /// </summary>
    void Explore()
    {
        const int days = 7, tries = 3, triesForGuardian = 5, mostForHoney = 15;
        diary.Begin("Beyond", Level);
        // Lives through the whole week, so the tries of a stage add up over the evenings and don't
        // begin anew each day.
        var tried = new Dictionary<StageDef, int>();
        for (var day = 0; day < days; day++)
        {
            EndEvening();
            BeginEvening();
            // The second hunt of the evening; the first is in BeginEvening, which leaves it out
            // below the hunters' level.
            Hunt();
            // Chosen anew after each fight, so a stage opened by a win can follow on the same
            // evening. The loop ends when what is open is won or out of tries.
            while (New() is { } next)
            {
                if (battles % BattlesToVisit == 0)
                    CareForParty();
                // Counted before the fight, so a defeat uses up a try as well; this keeps the loop
                // from running forever at a stage that is too hard.
                tried[next] = tried.GetValueOrDefault(next) + 1;
                Fight(next, 1);
                game.Ask(Server.WorldMap);
            }
        }

        foreach (var planet in Planets.Open)
        {
            // Their last stage opens when the others have brought enough honey.
            for (var battle = 0; battle < mostForHoney && IsReached(planet.Stages[0].Stage) && !won.Contains((planet.BonusStage, 1)); battle++)
            {
                var isOpen = Run.StageEventData!.Tables().Any(row => row.Int("stage_id") == planet.BonusStage && row.Int("bsopchk") == 1);
                // While the last stage is closed, repeats the won stage that gives the most honey,
                // or the planet's first stage if none is won yet.
                Fight(isOpen ? Stages.Of(planet.BonusStage)
                    : planet.Stages.Where(one => won.Contains((one.Stage.Id, 1))).MaxBy(one => one.Honey)?.Stage ?? planet.Stages[0].Stage, 1);
                game.Ask(Server.WorldMap);
            }
        }

        // Only rank 1 counts here. A planet's guardian gets five tries, other stages three; null
        // means that nothing is left for this evening.
        StageDef? New() => Visits().Where(one => one.Rank == 1 && !won.Contains((one.Stage.Id, 1))
            && tried.GetValueOrDefault(one.Stage) < (Planets.Open.Any(planet => planet.Guardian == one.Stage) ? triesForGuardian : tries))
            .OrderBy(LevelOf).Select(one => one.Stage).FirstOrDefault();
    }

    void EndEvening()
    {
        // Counts from midnight of the current day: Monday 23:10 leads to Tuesday 18:00, but an
        // evening that ran on to Tuesday 01:00 leads to Wednesday 18:00.
        Clock.Fix(Clock.Utc.Date.AddDays(1).AddHours(FirstHour));
        diary.Now.Days++;
    }

    void BeginEvening()
    {
        evening = Clock.Utc;
        // Slept over, a defeat is forgotten.
        lostInRow.Clear();
        // Taken before the requests and given to Earn after the Refresh, but before friends,
        // kitchen and reels change the purses again.
        var purse = Money();
        game.Ask(Server.WorldMap);
        ReadLetters();
        game.Ask(Server.GetQuestListData);
        game.Refresh();
        Earn(purse);
        CareForFriends();
        SearchAndCook();
        if (Level >= 10)
            TurnReels();
        if (Level >= LevelOfHunters)
            Hunt();
    }

    /// <summary>An enemy on the board of the player's hunting level.</summary>
    void Hunt()
    {
        var hunt = Hunts.All[chance.Range(0, Hunts.All.Length)];
        // A missing or lower record is raised to 25; a record of 30 stays 30.
        var level = Math.Max(User.GetStageClearData(hunt.Stage.Id)?.SubjugationLevel ?? 0, FirstHunt);
        var who = chance.Range(0, hunt.Foes.Length);
        // Without a row for this stage in the event data there is no fight. The enemy's id is the
        // stage's id with the foe's index as last digit: stage 4021 and foe 2 give 40212.
        if (Run.StageEventData?.Tables().Any(row => row.Int("stage_id") == hunt.Stage.Id) == true)
            Fight(hunt.Stage, 1, (hunt.Stage.Id * 10 + who, level));
    }

    /// <summary>Does the same as the map when it opens.</summary>
    void TakeFeats()
    {
        // The members' conditions follow each other in the order of jobs: job 1 gives Member1Level
        // itself, job 3 the one two places on.
        foreach (var job in User.GetDeckInfo(0).NpcIDs)
            Wall.CheckQuestNewClearedByCondition((Condition)((int)Condition.Member1Level - 1 + job), User.GetItemLevel(job),
                QorQuestAchievementManagerParamater.CompareType.MoreThanAndEqual);
        Wall.CheckQuestNewClearedByCondition(Condition.PlayerLevel, Level, QorQuestAchievementManagerParamater.CompareType.MoreThanAndEqual);
        Wall.CheckStageClearAchivement();
        Wall.CheckAchivementGroupClear();
        Wall.CheckGetItemCategory_PossessionNumber(null);
        game.Refresh();
    }

    void ReadLetters()
    {
        game.Ask(Server.GetNewsList);
        // Accepts requests of friendship from players who aren't friends yet. The array is
        // complete before the first answer is sent, so nothing that a request does to the list can
        // disturb the loop.
        foreach (var letter in Run.InfoList?.Tables()
            .Where(letter => letter.Int("news_type") == 0 && letter.Table("news_friend") is { } asks
                && User.GetFriendData($"{asks.Int("friend_cd")}") == null).ToArray() ?? [])
            game.Ask(told => Server.ApprovalFriendRequest(letter.Int("news_id"), told));
        Run.InfoList?.Clear();
    }

    void CareForFriends()
    {
        game.Ask(Server.GetHelperList);
        // One new request an evening at most, to the first helper who isn't a friend.
        if (Run.HelperList?.Tables().FirstOrDefault(helper => helper.Int("friend_flg") == 0) is { } stranger)
            game.Ask(told => Server.RequestFriendcd(stranger.Int("friend_cd"), 1, told));
        game.Ask(Server.GetFriendList);
        if (User.GetAllFriendData()?.FirstOrDefault() is not { } friend)
            return;
        game.Ask(told => Server.PostFriendMessage("The bells ring well today!", friend.FriendCode, told));
        // Gives a stone away only if another one remains.
        if (User.GetItemNumInfo(Items.SmallStone) > 1)
            game.Ask(told => Server.PostFriendGift(Items.SmallStone, friend.FriendCode, told));
        diary.Buy("letters to friends", 0, Purse.Coins);
    }

    void SearchAndCook()
    {
        // An earlier search is collected before a new one is sent out, and the Refresh between
        // them lets its finds count below.
        game.Ask(Server.GetSearchInfo);
        if (Run.SearchToken != NoSearch && game.Ask(told => Server.ResultSearch(IsCollected, told)) == ErrorCode.s_OK)
            diary.Buy("searches of pets", 0, Purse.Coins);
        game.Refresh();
        // Order of preference: the first map that the player owns is used. Array.Find gives 0 if
        // he has none, and then no pet leaves.
        int[] maps = [2520003, 2520002, 2520001];
        if (Level >= 10 && Array.Find(maps, map => User.GetItemNumInfo(map) > 0) is > 0 and var map
            && Pets.All.FirstOrDefault(pet => User.GetItemNumInfo(pet.Id) > 0 && !pet.IsFree) is { } pet)
            game.Ask(told => Server.StartSearch(pet.Id, map, NoAid, LongestSearch, told));

        foreach (var recipe in Recipes.All)
        {
            // Cooks what the player has a recipe for and no meal of, at no more than half his
            // coins. One of each ingredient must remain: with a need of 3, three in stock are too
            // few and four are enough.
            if (User.GetItemNumInfo(recipe.Id) == 0 || User.GetItemNumInfo(recipe.Makes) > 0 || recipe.Coins * 2 > User.Gold
                || recipe.Needs.Any(need => User.GetItemNumInfo(need.Item) <= need.Count))
                continue;
            // Ingredients and their counts travel as two lists that must keep the same order.
            game.Ask(told => Server.GetMixedResultData(recipe.Coins, User.Gold - recipe.Coins,
                string.Join(',', recipe.Needs.Select(need => need.Item)), string.Join(',', recipe.Needs.Select(need => need.Count)),
                recipe.Id, recipe.Makes, recipe.Greats.Length > 3 ? 1 : 0, -1, told));
            diary.Buy("meals for the kettle", recipe.Coins, Purse.Coins);
            game.Refresh();
        }
    }

    void TurnReels()
    {
        // Noted in the game and told to the server once; on later evenings the mark skips this.
        if (!User.GetClearAchievementList(FirstVisit))
        {
            User.SetClearAchievementList(FirstVisit);
            game.Ask(told => Server.AchievementClear($"{FirstVisit}", told));
        }
        game.Refresh();
        if (User.CasinoMedal < Spins * Bet)
            return;
        var medals = User.CasinoMedal;
        game.TurnReels(Spins);
        diary.Buy("turns of the reels", 0, Purse.Medals);
        // Books the net change, stakes included: from 20 medals to 23 is 3, from 20 to 16 is -4.
        diary.Earn(Purse.Medals, User.CasinoMedal - medals);
    }

    /// <summary>Stages that are open at this hour, on the isles and beyond.</summary>
    internal static IEnumerable<(StageDef Stage, int Rank)> Visits() =>
        from row in Run.StageEventData?.Tables() ?? []
        where simple.Contains((EventStageType)row.Int("event_type")) && Stages.Everywhere.Any(stage => stage.Id == row.Int("stage_id"))
        let stage = Stages.Of(row.Int("stage_id"))
        where Stages.Events.FirstOrDefault(visitor => visitor.Stage == stage) is null or { Price: null, Needs: null }
            && !Hunts.All.Any(hunt => hunt.Stage == stage) && !Planets.Open.Any(planet => planet.BonusStage == stage.Id)
        where IsReached(stage)
        from rank in Enumerable.Range(1, Math.Clamp(row.Int("open_rank"), 1, Stages.TopRankOf(stage)))
        select (stage, rank);

    /// <summary>
    /// A planet lies open once the guardian before it is beaten, who waits for the last stage of the planet before and fights only once.
    /// </summary>
    static bool IsReached(StageDef stage)
    {
        // A guardian is found under the same index as the stages of its planet.
        var place = Array.FindIndex(Planets.Open, planet => planet.Guardian == stage || planet.Stages.Any(one => one.Stage == stage));
        // Stages that belong to no planet have no such condition.
        if (place < 0)
            return true;
        // A guardian is open from the win before it until its own defeat. Other stages of planet 2
        // need the guardian of planet 1 beaten; the first planet, or one after a planet without a
        // guardian, is open at once.
        return Planets.Open[place].Guardian == stage
            ? IsWon(Planets.Open[place].LastBeforeGuardian) && !IsWon(stage)
            : place == 0 || Planets.Open[place - 1].Guardian is not { } guardian || IsWon(guardian);

        // Read from the player's record, where a win shows as an open rank above 1; a stage
        // without a record isn't won.
        static bool IsWon(StageDef stage) => User.GetStageClearData(stage.Id) is { OpenRank: > 1 };
    }
}
