using Vantoria.Content.World;
using Row = Vantoria.Server.Tables.Row;

namespace Vantoria.Content.Preview.Promises;

/// <summary>
/// What a stage announces and the server has to plan, take or pay. All of it is read from the tables with which the game makes the sentence, so a
/// new stage is played without a word here.
/// </summary>
internal sealed partial class BookedPromises(StageDesk desk, StageDef stage)
{
    /// <summary>Battles that are planned to see a chance, and by how many percent it may seem different then.</summary>
    const int Often = 200, Luck = 15;

    int Id => stage.Id;

    IEnumerable<int> Ranks => desk.RanksOf(stage);

    Row Stage => desk.World.Stages[Id];

    Row Visit => desk.World["events"][Id];

    public IEnumerable<Promise> Play() =>
        [.. FirstWin(), .. AllMissions(), .. Scores(), .. Contest(), .. Kites(), .. Lines(), .. OldBoxes(), .. Listed(), .. Coats(), .. Deck(),
            .. Bets(), .. Offered(), .. Hunt(), .. HuntersLevel(), .. Honey()];

    Promise Told(string words, string seen, bool isKept) => Promise.Played(stage.Name.En, words, seen, isKept);

    /// <summary>Rewards of a first win, which no second one brings.</summary>
    IEnumerable<Promise> FirstWin()
    {
        foreach (var reward in Rewards().Where(row => row.Int("hunt_level") == 0))
        {
            var (item, count) = reward.Items().First();
            desk.Come(stage);
            int[] given = [Given(reward), Given(reward)];
            yield return Told($"{desk.TextOf(reward.Int("mDetailTxtID"))}: {count} × {desk.NameOf(item)}",
                $"first and second win: {given[0]}, {given[1]}", given is [1, 0]);
        }
    }

    IEnumerable<Row> Rewards() => desk.World["mst_rewards"].Rows.Where(row => row.Int("mStageID1") == Id && row.Int("mflg") == 1);

    /// <summary>How often a win brings it; -1 without a win.</summary>
    int Given(Row reward, int level = Hunts.FirstLevel) => desk.SetOutAnew(stage) && desk.Win(more: Hunted(level)) is { } result
        ? result["crl"]?.AsArray().Count(id => (int)id! == reward.Int("reward_id")) ?? 0 : -1;

    /// <summary>The prize for all missions of a rank.</summary>
    IEnumerable<Promise> AllMissions()
    {
        foreach (var rank in Ranks)
        {
            if (desk.World["perfectclearbonus"][Id].Int($"clearbonus_rank{rank}") is not (> 0 and var prize))
                continue;
            desk.Come(stage, rank);
            int[] given = [Won("1,1,0"), Won("1,1,1"), Won("1,1,1")];
            yield return Told($"Rank {rank}, all missions: {desk.NameOf(prize)}", $"one too few, all, and again: {string.Join(", ", given)}",
                given is [0, 1, 0]);

            int Won(string missions)
            {
                // A first win has a prize of its own.
                desk.Player.StageOf(Id).Cleared = true;
                var before = Tickets();
                return desk.SetOutAnew(stage, rank) && desk.Win(missions) != null ? Math.Clamp(Tickets() - before, -1, 1) : -1;
            }

            int Tickets() => desk.Owned(prize);
        }
    }

    /// <summary>Rewards for a score, once each.</summary>
    IEnumerable<Promise> Scores()
    {
        const int scoreRank = 15;
        if (!Ranks.Contains(scoreRank))
            yield break;
        desk.Come(stage, scoreRank);
        desk.Player.StageOf(Id).Cleared = true;
        foreach (var bonus in desk.World["score_bonuses"].Rows.Where(row => row.Int("score") > 0))
        {
            var (score, (item, count)) = (bonus.Int("score"), bonus.Items().First());
            int[] given = [Won(score - 1), Won(score), Won(score)];
            yield return Told($"Score {score}: {count} × {desk.NameOf(item)}", $"one point less, that score, and again: {string.Join(", ", given)}",
                given[0] == 0 && given[1] == count && given[2] == 0);

            int Won(int reached)
            {
                var before = desk.Owned(item);
                desk.SetOutAnew(stage, scoreRank);
                desk.Plan.Waves.ForEach(wave => wave.Foes.Clear());
                return desk.Win("0,0,0", more: new() { ["~sc"] = $"{reached}" }) == null ? -1 : desk.Owned(item) - before;
            }
        }
    }

    /// <summary>Wins count for a ranking that runs.</summary>
    IEnumerable<Promise> Contest()
    {
        foreach (var contest in Server.Tables.Contest.Around(desk.World, StageDesk.NewYear.AddYears(1))
            .Where(contest => contest.Stage == Id && contest.From > StageDesk.NewYear))
        {
            desk.Come(stage);
            desk.Now = DateTime.SpecifyKind(contest.From.AddHours(12), DateTimeKind.Utc);
            var won = desk.SetOut(stage) && desk.Win() != null;
            var isCounted = desk.Player.Contests.ContainsKey(contest.Id);
            yield return Told($"{desk.TextOf(contest.Row.Int("name"))}: {desk.TextOf(contest.Row.Int("task"))}",
                isCounted ? $"after a win: {desk.Player.Contests[contest.Id]}" : "not counted", won && isCounted);
        }
    }
}
