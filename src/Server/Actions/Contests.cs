using System.Globalization;
using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>Contests on visiting isles. The date tells which run, in any year; whoever has taken part gets a letter with a prize at the end.</summary>
internal sealed class Contests(Realm realm)
{
    /// <summary>Months for which a contest stays in the list of those that are over; one in which the player took part stays for ever.</summary>
    const int Remembered = 12;

    /// <summary>The contest that ran for ever in earlier versions, and its number by the calendar.</summary>
    const int OldKites = 3, KitesOf2026 = 20261212;

    /// <summary>Texts of the letter: the place, and how many there were.</summary>
    const int ResultText = 908000001;

    /// <summary>The last of the made-up people join after this share of the time. Before it ends, everybody has shown that much of his skill.</summary>
    const double LastEntry = .5, SkillAtFirst = .6;

    /// <summary>Up to which percent of all players each prize is given; the first place has its own.</summary>
    const string PrizeTable = "contest_prizes";

    readonly People people = new(realm);

    World World => realm.World;

    public IEnumerable<Contest> RunningOn(DateTime day) => Contest.Around(World, day).Where(contest => contest.RunsAt(day));

    /// <summary>Those that run, the one of the month first, and then those that are over, in the order of their ends.</summary>
    public JsonArray List(Player player)
    {
        var now = player.Date;
        var known = Contest.Around(World, now).Where(contest => contest.From <= now && contest.End > now.AddMonths(-Remembered))
            .Concat(player.Contests.Keys.Select(id => Contest.Of(World, id)).OfType<Contest>())
            .DistinctBy(contest => contest.Id).OrderBy(contest => contest.End);
        return Records.List(known.OrderBy(contest => !contest.RunsAt(now) ? 2 : contest.IsOfMonth ? 0 : 1).Select(contest => new JsonObject
        {
            ["id"] = contest.Id,
            ["stage_id"] = contest.Stage,
            ["mflg"] = contest.RunsAt(now) ? 1 : 0,
            ["name"] = contest.Row.Int("name"),
            ["task"] = contest.Row.Int("task"),
            ["url"] = contest.Row.Text("url"),
            ["start_date"] = Day(contest.From),
            ["end_date"] = Day(contest.End.AddDays(-1)),
            ["own_place"] = player.ContestPlaces.GetValueOrDefault(contest.Id),
        }));
    }

    /// <summary>Counts a victory for the contests that ran when the battle began.</summary>
    public void Book(BattleReport report, Player player, StageRecord stage)
    {
        var day = Realm.LocalTime(player, report.Battle.At);
        foreach (var contest in RunningOn(report.Battle.Day ?? day).Where(contest => contest.Stage == report.Battle.Stage))
        {
            if (!report.IsWhole || player.ContestPlaces.ContainsKey(contest.Id))
                continue;
            // Each wave takes one.
            var kicks = Math.Max(report.KicksOfWin, report.Battle.OrdinaryWaves);
            // Many strike after one kick, but all of them together less than the heaviest blow that could be thought of. What the battle has brought
            // the server has planned itself, so that the player keeps it.
            if (report.Battle.HeaviestBlow is { } most && (report.HeaviestBlow > most || report.Damage > most * kicks))
                continue;
            var isFirst = !player.Contests.TryGetValue(contest.Id, out var best);
            var reached = contest.Question switch
            {
                Question.HeaviestBlow => Math.Min(report.HeaviestBlow, report.Damage),
                Question.LongestChain => report.LongestChain,
                Question.FewestKicks => kicks,
                Question.MostCoins => report.Coins,
                Question.MostDamage => report.Damage,
                Question.QuickestWin => SecondsOf(report),
                Question.WinsOnOneDay => stage.PlaysOn(day),
                Question.PerfectWins => best + (report.Missions.Count(mark => mark == 1) == 3 ? 1 : 0),
                Question.DamageForEachKick => report.Damage / kicks,
                Question.NearestDamage => Math.Max(Math.Abs(report.Damage - contest.Row.Int("measure")), 1),
                Question.DaysWithWin => best + (stage.PlaysOn(day) == 1 ? 1 : 0),
                _ => best + 1,
            };
            if (reached < 1 && !contest.IsOfLeast)
                continue;
            var result = (int)Math.Min(reached, int.MaxValue);
            player.Contests[contest.Id] = isFirst ? result : contest.IsOfLeast ? Math.Min(best, result) : Math.Max(best, result);
        }
    }

    /// <summary>
    /// By the battle's own clock, which knows nothing of the way into it and of the windows after it. It can't have run for longer than the server's,
    /// or for less than the waves take.
    /// </summary>
    long SecondsOf(BattleReport report)
    {
        var passed = (long)Math.Max((realm.Now - report.Battle.At).TotalSeconds, 1);
        return report.Seconds == 0 ? passed : Math.Min(Math.Max(report.Seconds, realm.WaveSeconds * report.Battle.OrdinaryWaves), passed);
    }

    /// <summary>
    /// Gives places and prizes for all contests that are over, also long ago. Called when the player sees the map: a battle from before the end is
    /// decided by then.
    /// </summary>
    public void Settle(Player player)
    {
        if (player.Contests.Remove(OldKites, out var bows))
            player.Contests[KitesOf2026] = Math.Max(bows, player.Contests.GetValueOrDefault(KitesOf2026));
        foreach (var id in player.Contests.Keys.Where(id => !player.ContestPlaces.ContainsKey(id)).ToList())
        {
            if (Contest.Of(World, id) is not { } contest || !IsOver(contest))
                continue;
            var ranking = Rank(contest, people.All);
            var place = ranking.FindIndex(other => other.Code == player.Code) + 1;
            if (place == 0)
                continue;
            player.ContestPlaces[id] = place;
            var percent = place * 100 / ranking.Count;
            var prize = World[PrizeTable].Rows.First(row => place <= row.Int("place") || percent <= row.Int("percent"));
            Letters.Send(realm, player, new()
            {
                Kind = LetterKind.PictureNotice,
                At = Min(realm.Now, contest.End.AddSeconds(-player.TimeZone)),
                Title = contest.Row.Int("name"),
                Message = World.Text(ResultText, player.Language).Replace("%p0", $"{place}").Replace("%p1", $"{ranking.Count}"),
                Item = prize.Int("item_id"),
            });
        }
    }

    /// <summary>
    /// Everybody with a result, the best first; as long as it runs, whoever looks without having one stands at the end. Each finds himself before
    /// those who are as good, so that the same result brings all the same place and prize.
    /// </summary>
    public List<(int Code, long Score)> Rank(Contest contest, IEnumerable<(int Code, int Level)> among)
    {
        // Whoever has not played yet has no place, and the player whose clock is ahead sees nobody's future.
        var share = contest.ShareAt(realm.Reader is { } reader ? realm.LocalTime(reader) : realm.Now);
        var ranking = new List<(int Code, long Score)>();
        foreach (var (code, level) in among)
        {
            if (realm.Accounts.Look(code) is { } player)
            {
                if (player.Contests.TryGetValue(contest.Id, out var result))
                    ranking.Add((code, result));
            }
            else if (ResultOf(code, level, contest, share) is { } madeUp)
                ranking.Add((code, madeUp));
        }
        ranking = [.. (contest.IsOfLeast ? ranking.OrderBy(place => place.Score) : ranking.OrderByDescending(place => place.Score))
            .ThenByDescending(place => place.Code == realm.Reader?.Code)];
        if (share < 1 && realm.Reader is { } own && !own.Contests.ContainsKey(contest.Id))
            ranking.Add((own.Code, 0));
        return ranking;
    }

    /// <summary>Players in the west may still be in its last day.</summary>
    bool IsOver(Contest contest) => realm.Accounts.Players.Where(player => player.Contests.ContainsKey(contest.Id))
        .All(player => realm.LocalTime(player) >= contest.End || player.Date >= contest.End);

    /// <summary>Of somebody made-up: the same whenever it is asked for, better towards the end, and null until he has joined.</summary>
    static long? ResultOf(int code, int level, Contest contest, double share)
    {
        var luck = new Random((int)((code * 31L + contest.Id) % int.MaxValue));
        var (entry, talent) = (luck.NextDouble() * LastEntry, luck.NextDouble());
        if (share < entry * entry)
            return null;
        var skill = (level / 100.0 + talent) / 2 * (SkillAtFirst + (1 - SkillAtFirst) * share);
        var (worst, best) = (contest.Row.Int("worst"), contest.Row.Int("best"));
        return (long)Math.Round(worst + (best - (double)worst) * skill);
    }

    static DateTime Min(DateTime one, DateTime other) => one < other ? one : other;

    static string Day(DateTime day) => day.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);
}
