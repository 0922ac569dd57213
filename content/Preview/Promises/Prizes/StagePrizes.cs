using Vantoria.Content.Road;
using Vantoria.Content.World;
using Vantoria.Game.Data.Running;
using Condition = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.QuestAchievementCondition;
using Player = Vantoria.Server.Players.Player;
using Row = Vantoria.Server.Tables.Row;
using StageRecord = Vantoria.Server.Players.StageRecord;

namespace Vantoria.Content.Preview.Promises.Prizes;

/// <summary>What a stage pays beside the drops of its enemies: for the first win, for all missions, by the hunters' boards and for a score.</summary>
internal static class StagePrizes
{
    const int RankOfScores = 15, StageOfScores = 401;

    /// <summary>A helper's tickets: of a friend, and of somebody else.</summary>
    const int OfFriend = 10, OfStranger = 5;

    const int DaysAway = 40, FramesOfResult = 120;

    /// <summary>Battles that may be lost before a prize: at the highest ranks that happens.</summary>
    const int MostDefeats = 4;

    static QorBattleData2 Record => Run.BattleData;

    /// <summary>The first win of each stage, and all missions with it.</summary>
    public static IEnumerable<Promise> Wins(PrizeGame game, Func<string, bool> isChosen) =>
        Rewards(game).Where(row => row.Int("hunt_level") == 0).Select(row => (Row: row, Stage: Stages.Of(row.Int("mStageID1"))))
            .Where(one => isChosen(one.Stage.Name.En))
            .Select(one => Play(game, one.Stage, one.Row, 1, new StageRecord { OpenRank = 1 }));

    public static IEnumerable<Promise> Boards(PrizeGame game, Func<string, bool> isChosen) =>
        from row in Rewards(game)
        let level = row.Int("hunt_level")
        let stage = Stages.Of(row.Int("mStageID1"))
        where level > 0 && isChosen(stage.Name.En)
        select Play(game, stage, row, 1, new StageRecord { OpenRank = 1, Cleared = true, HuntLevel = level, BestHunt = level - 1 },
            () => QorDynamicStatusManager.Instance.Hunt = Run.Hunt with { Level = level });

    public static IEnumerable<Promise> Scores(PrizeGame game, Func<string, bool> isChosen) =>
        from row in game.World["score_bonuses"].Rows.ToArray()
        let score = row.Int("score")
        where isChosen("score")
        select Play(game, Stages.Of(StageOfScores), row, RankOfScores,
            new StageRecord
            {
                OpenRank = RankOfScores,
                Cleared = true,
                BestScore = score - 1,
                Missions = [.. Enumerable.Repeat(StageRecord.AllMissions, StageRecord.Ranks)],
            }, () => Record.ultimateInfo.TotalScore = score);

    /// <summary>All missions of each rank, on the first stage of each isle.</summary>
    public static IEnumerable<Promise> Missions(PrizeGame game, Func<string, bool> isChosen) =>
        from row in game.World["perfectclearbonus"].Rows.ToArray()
        let stage = Stages.Of(row.Int("stagedata_id"))
        where Stages.All.Contains(stage) && stage.Number == 1 && isChosen(stage.Name.En)
        from rank in Enumerable.Range(1, Stages.AreaOf(stage).TopRank)
        select Play(game, stage, row, rank, new StageRecord { OpenRank = rank, Cleared = true, BestScore = ScoreBonuses.BestRank }, () =>
        {
            Array.Fill(Record.completeMissions!, 1);
            if (Record.itemIdForPerfectClearBonus != row.Int($"clearbonus_rank{rank}"))
                Record.itemIdForPerfectClearBonus = 0;
        });

    static Row[] Rewards(PrizeGame game) => [.. game.World["mst_rewards"].Rows.Where(row => row.Int("mflg") == 1)];

    /// <param name="played">What the player has done there so far.</param>
    /// <param name="won">Between the victory and its report.</param>
    static Promise Play(PrizeGame game, StageDef stage, Row prize, int rank, StageRecord played, Action? won = null, int defeats = 0)
    {
        var gifts = prize.Items().ToArray();
        var words = $"{string.Join(" + ", gifts.Select(gift => $"{Tables.GetItemNameFromID(gift.Item)} ×{gift.Count}"))}{
            (prize.Int("hunt_level") is > 0 and var level ? $" at level {level}" : prize.Int("score") is > 0 and var score ? $" for {score}"
                : prize.Int($"clearbonus_rank{rank}") is > 0 and var bonus ? $"{Tables.GetItemNameFromID(bonus)} for all missions of rank {rank}" : "")}";
        // The wall has a flag of its own for many a first win.
        var feats = prize.Int("reward_id") == stage.Id
            ? Array.FindAll(Feats.All, feat => feat.Kind == Condition.StageClear && feat.Asks == stage.Id && feat.Rank == rank && feat.Gifts.Length > 0) : [];
        game.Game.Arrange(player =>
        {
            PrizeGame.WinAll(player);
            Praise(player);
            player.Stages[stage.Id] = played;
            if (Array.Exists(Planets.All, planet => planet.BonusStage == stage.Id))
                player.Planets[stage.Id / 1000] = new() { Openings = 1, OpenUntil = Clock.Utc.AddYears(1), Tries = 1 };
        });
        if (!game.GoTo(stage.Id))
            return new(stage.Name.En, words, "the stage isn't open", PromiseEnd.NotPlayed);
        // Some stages are there in another month, which has feats of its own.
        game.Game.Arrange(Praise);
        // A lesson would wait for a tap that the machine never makes.
        QorBattleManager.Instance.debugNoTutorialCheck = true;
        try
        {
            var isWon = false;
            var (isKept, seen) = game.Receive([.. gifts, .. feats.SelectMany(feat => feat.Gifts)], () =>
            {
                int[] honeys = [.. Planets.All.SelectMany(planet => planet.Honeys.Items).Select(honey => honey.Id)], before = [];
                var helps = 0;
                var prey = Array.Find(Hunts.All, hunt => hunt.Stage == stage) == null ? default
                    : (stage.Id * 10, Math.Max(User.GetStageClearData(stage.Id)?.SubjugationLevel ?? 0, Hunts.FirstLevel));
                (isWon, _, _, _, _) = RoadBattle.Play(game.Game, stage.Id, rank, new(Wayfarer.Aim, stage.Id + defeats), prey, won: () =>
                {
                    won?.Invoke();
                    var (things, coins) = FindLedger.Shown();
                    // The price of the battle is no part of the promise, and nothing comes any more while the result is read.
                    game.BeginHere();
                    game.Game.Step(FramesOfResult);
                    foreach (var thing in things.Where(thing => !honeys.Contains(thing)))
                        game.Expect(thing);
                    game.Expect(PrizeGame.Coins, (int)coins);
                    game.Expect(Items.WhiteTicket, helps);
                    if (Record.completeMissions!.All(done => done > 0) && Record.oldCompleteMissions!.Any(done => done == 0)
                        && Record.itemIdForPerfectClearBonus > 0)
                        game.Expect(Record.itemIdForPerfectClearBonus);
                    before = Array.ConvertAll(honeys, User.GetItemNumInfo);
                }, helper: helpers =>
                {
                    helps = helpers[0].Int("friend_flg") == 1 ? OfFriend : OfStranger;
                    return helpers[0];
                });
                // How much honey a battle brings beside its boxes is told by the planet.
                foreach (var (honey, had) in honeys.Zip(before))
                    game.Expect(honey, User.GetItemNumInfo(honey) - had);
                // Whoever looks at the map only after weeks finds other isles there.
                if (feats.Length > 0 && game.World["events"].Has(stage.Id))
                    game.Sleep(DaysAway);
                game.OpenMap();
            });
            if (!isWon)
                return defeats + 1 < MostDefeats ? Play(game, stage, prize, rank, played, won, defeats + 1)
                    : new(stage.Name.En, words, $"{MostDefeats} battles were lost", PromiseEnd.NotPlayed);
            // Scores are told in the battle's own windows.
            if (prize.Int("reward_id") > 0 && !game.News.Contains(Tables.GetText(prize.Int("mQuestInfoTxtID")), StringComparison.Ordinal))
                (isKept, seen) = (false, $"{seen}; no card has told of it, only: {game.News}");
            return Promise.Played(stage.Name.En, words, seen, isKept);
        }
        catch (InvalidOperationException refusal)
        {
            game.Restart();
            return new(stage.Name.En, words, refusal.Message[..Math.Min(refusal.Message.Length, 400)], PromiseEnd.NotPlayed);
        }

        void Praise(Player player) => player.Achievements = [.. Feats.All.Except(feats).Select(feat => feat.Id)];
    }
}
