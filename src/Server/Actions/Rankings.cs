/*
 * Builds the rankings by coins and by contest scores, for all people or only those around the
 * player. Rank settles friends, scores everyone and sorts; the Shown methods turn places of that
 * list into records through People. Places count from 1 while the lists count from 0, and rank 0
 * stands for a player who is not listed. StatusOf looks up the details of a single person by code.
 */
using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>Rankings of all players and of friends. Made-up people have scores of their own.</summary>
internal sealed class Rankings(Realm realm, Friends friends)
{
    const int OnlyFriends = 2;
    const int OnlyOwn = 1;
    const int NoRank = 0, NoScore = -1;

    /// <summary>Number of players in a reply; of long rankings only the top is sent.</summary>
    const int MostShown = 100;

    /// <summary>Places on the small list beside a stage.</summary>
    const int BesideStage = 5;

    /// <summary>
    /// Day 0 of the update period that Overall reports as a number of whole days.
    /// </summary>
    static readonly DateTime firstDay = new(2020, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    readonly People people = new(realm);
    readonly Contests contests = new(realm);

    public JsonObject Overall(Request request, Player player)
    {
        var month = new DateTime(realm.Now.Year, realm.Now.Month, 1, 0, 0, 0, DateTimeKind.Utc);
        var places = Rank(player, request.Int("ranking_type") == OnlyFriends, Coins);
        return new()
        {
            ["update_period"] = Today,
            ["myrank"] = RankOf(places, player),
            ["start_period"] = Seconds(month),
            ["end_period"] = Seconds(month.AddMonths(1)),
            ["mycoin"] = player.Wallet.Coins,
            ["ranking_data"] = Records.List(Shown(places)),
        };
    }

    /// <summary>The best, and always the player.</summary>
    public JsonArray BesideStages(Player player)
    {
        var ranking = Rank(player, onlyFriends: true, Coins);
        int[] places = [.. Enumerable.Range(1, Math.Min(ranking.Count, BesideStage))];
        // A player below the fifth place takes the last line: with rank 12 the places are 1, 2, 3,
        // 4 and 12.
        if (RankOf(ranking, player) is > BesideStage and var own)
            places[^1] = own;
        return Records.List(places.Select(place => Shown(ranking, place)));
    }

    /// <summary>Ranking of a contest, running or over.</summary>
    public JsonObject OfStage(Request request, Player player)
    {
        // A contest that is over still has its ranking; only an unknown one or one yet to begin is
        // refused.
        if (Contest.Of(realm.World, request.Int("rid")) is not { } contest || contest.From > player.Date)
            throw new Refused(Code.NoRankingYet);
        // Contests do the ranking here instead of Rank, so friends have to be settled separately
        // before people are read.
        friends.Settle(player);
        var places = contests.Rank(contest, request.Int("rt") == OnlyFriends ? people.Around(player) : people.All);
        var rank = RankOf(places, player);
        var reply = new JsonObject
        {
            ["mr"] = rank,
            ["mc"] = rank == NoRank ? NoScore : places[rank - 1].Score,
            ["mp"] = Percentile(rank, places.Count),
        };
        if (request.Int("of") == OnlyOwn)
            return reply;
        var rows = Shown(places);
        // Measured against all places, not just the rows shown, so that it agrees with the
        // player's own value above.
        foreach (var row in rows)
            row["per"] = Percentile(row["rank"]!.GetValue<int>(), places.Count);
        reply["rd"] = Records.List(rows);
        return reply;
    }

    public JsonObject StatusOf(Request request, Player player)
    {
        var code = request.Int("friend_cd");
        if (people.Find(code) is not { } profile)
            throw new Refused(Code.NotFriendCode);
        var reply = profile.Details();
        (reply["s_atk"], reply["s_hp"]) = realm.Status.OfPet(profile.Pet.Item, profile.Pet.Level);
        return reply;
    }

    int Today => (int)(realm.Now - firstDay).TotalDays;

    /// <summary>Codes and scores, the best first.</summary>
    /// <param name="score">Calculates the score from code and level.</param>
    List<(int Code, long Score)> Rank(Player player, bool onlyFriends, Func<int, int, long> score)
    {
        friends.Settle(player);
        // The sort is stable, so people with equal scores keep the order in which People lists
        // them.
        return [.. (onlyFriends ? people.Around(player) : people.All)
            .Select(person => (person.Code, Score: score(person.Code, person.Level)))
            .OrderByDescending(place => place.Score)];
    }

    /// <summary>
    /// Sends at most the first 100 places; a player further down appears only through the separate
    /// rank field.
    /// </summary>
    List<JsonObject> Shown(List<(int Code, long Score)> ranking) =>
        [.. Enumerable.Range(1, Math.Min(ranking.Count, MostShown)).Select(place => Shown(ranking, place))];

    JsonObject Shown(List<(int Code, long Score)> ranking, int place) =>
        people.Find(ranking[place - 1].Code)!.Ranked(place, ranking[place - 1].Score);

    /// <summary>Made-up people have saved something between a seventh and all of what players have earned by that level.</summary>
    long Coins(int code, int level) => realm.Accounts.Look(code)?.Wallet.Coins ?? (long)level * level * level * (code % 7 + 1) / 2;

    /// <summary>
    /// FindIndex gives -1 for a missing player, which the addition turns into NoRank.
    /// </summary>
    static int RankOf(List<(int Code, long Score)> ranking, Player player) => ranking.FindIndex(place => place.Code == player.Code) + 1;

    /// <summary>
    /// Rank 30 of 200 gives 15, and rank 1 of 250 gives 1 instead of 0. Without a rank the result
    /// is 100, which also avoids dividing by zero for an empty ranking.
    /// </summary>
    static int Percentile(int rank, int players) => rank == NoRank ? 100 : Math.Max(rank * 100 / players, 1);

    /// <summary>
    /// The time must be of kind UTC, as DateTimeOffset would read an unspecified one as local time
    /// and shift the result.
    /// </summary>
    static int Seconds(DateTime time) => (int)new DateTimeOffset(time).ToUnixTimeSeconds();
}
