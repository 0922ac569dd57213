using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>Rankings of all players and of friends. The scores of made-up people grow from day to day.</summary>
internal sealed class Rankings(Realm realm, Friends friends)
{
    const int OnlyFriends = 2;
    const int OnlyOwn = 1;
    const int NoRank = 0;

    static readonly DateTime firstDay = new(2020, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    readonly People people = new(realm);

    public JsonObject Overall(Request request, Player player)
    {
        var month = new DateTime(realm.Now.Year, realm.Now.Month, 1, 0, 0, 0, DateTimeKind.Utc);
        var rows = Rank(player, request.Int("ranking_type") == OnlyFriends, profile => Coins(player, profile));
        return new()
        {
            ["update_period"] = Today,
            ["myrank"] = RankOf(rows, player),
            ["start_period"] = Seconds(month),
            ["end_period"] = Seconds(month.AddMonths(1)),
            ["mycoin"] = player.Wallet.Coins,
            ["ranking_data"] = Records.List(rows),
        };
    }

    public JsonObject OfStage(Request request, Player player)
    {
        var ranking = realm.World["mst_limit_ranking_datas"][request.Int("rid")];
        if (ranking.Int("mflg") != 1)
            throw new Refused(Code.NoRankingYet);
        var stage = ranking.Int("stage_id");
        var rows = Rank(player, request.Int("rt") == OnlyFriends, profile => Plays(player, profile, stage));
        foreach (var row in rows)
            row["per"] = Percentile(row["rank"]!.GetValue<int>(), rows.Count);
        var reply = new JsonObject
        {
            ["mr"] = RankOf(rows, player),
            ["mc"] = player.Stages.GetValueOrDefault(stage)?.Plays ?? 0,
            ["mp"] = Percentile(RankOf(rows, player), rows.Count),
        };
        if (request.Int("of") != OnlyOwn)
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

    List<JsonObject> Rank(Player player, bool onlyFriends, Func<Profile, long> score)
    {
        friends.Settle(player);
        return [.. people.All
            .Where(profile => !onlyFriends || profile.Code == player.Code || player.IsFriend(profile.Code))
            .Select(profile => (Profile: profile, Score: score(profile)))
            .OrderByDescending(entry => entry.Score)
            .Select((entry, i) => entry.Profile.Ranked(i + 1, entry.Score))];
    }

    long Coins(Player player, Profile profile) =>
        profile.Code == player.Code ? player.Wallet.Coins
        : people.IsMadeUp(profile.Code) ? (long)profile.Level * (profile.Code % 7 + 1) * Today
        : realm.Accounts.Look(profile.Code)!.Wallet.Coins;

    long Plays(Player player, Profile profile, int stage) =>
        people.IsMadeUp(profile.Code) ? profile.Level * (profile.Code % 5 + 1) / 4
        : realm.Accounts.Look(profile.Code)!.Stages.GetValueOrDefault(stage)?.Plays ?? 0;

    static int RankOf(List<JsonObject> rows, Player player) =>
        rows.Find(row => row["friend_cd"]!.GetValue<int>() == player.Code)?["rank"]!.GetValue<int>() ?? NoRank;

    static int Percentile(int rank, int players) => rank == NoRank ? 100 : Math.Max(rank * 100 / players, 1);

    static int Seconds(DateTime time) => (int)new DateTimeOffset(time).ToUnixTimeSeconds();
}
