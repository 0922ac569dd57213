namespace Vantoria.Game.Net;

// Prizes for points and frontier materials, quests and achievements.
public partial class QorNetWorkAPI
{
    /// <param name="up">Points used; <paramref name="ap"/> is the remainder.</param>
    public void PointPrizeExchange(int iid, int eid, int num, int up, long ap, NetWorkCallBack _cb) =>
        Ask("point_prize_exchange", ConnectType.PointPrizeExchange, _cb, () => new()
        {
            ["iid"] = iid,
            ["eid"] = eid,
            ["in"] = num,
            ["up"] = up,
            ["ap"] = ap,
        });

    public void PointPrizeExchangeInfo(NetWorkCallBack _cb) =>
        Ask("point_prize_exchange_info", ConnectType.PointPrizeExchangeInfo, _cb, () => new() { ["hash"] = Run.PointPrizes.Known });

    /// <param name="_umi">The materials; 0 fills unused places.</param>
    /// <param name="_umn">Number used of each material.</param>
    /// <param name="_amn">Remainder of each material.</param>
    public void FrontierPrizeExchange(int iid, int eid, int pid, int num, int[]? _umi, int[]? _umn, int[]? _amn, NetWorkCallBack _cb) =>
        Ask("frontier_prize_exchange", ConnectType.FrontierPrizeExchange, _cb, () =>
        {
            var members = new JsonTable { ["iid"] = iid, ["eid"] = eid, ["pid"] = pid, ["in"] = num };
            AddFrom(members, "umi", _umi, least: 1);
            AddFrom(members, "umn", _umn, least: 0);
            AddFrom(members, "amn", _amn, least: 0);
            return members;
        });

    public void FrontierPrizeExchangeInfo(int _store_id, NetWorkCallBack _cb) =>
        Ask("frontier_prize_exchange_info", ConnectType.FrontierPrizeExchangeInfo, _cb, () => new()
        {
            ["hash"] = Run.FrontierPrizes.Known,
            ["store_id"] = _store_id,
            ["send_id"] = Filler(1000, 10000),
            ["ten_ti"] = GenerateRandomString(14),
        });

    public void GetQuestListData(NetWorkCallBack _cb) => Ask("quest_view", ConnectType.GetQuestList, _cb);

    /// <param name="questIDsStr">The quests cleared.</param>
    public void UpdateQuestListData(string questIDsStr, NetWorkCallBack _cb) =>
        Ask("quest_clear", ConnectType.GetQuestList, _cb, () => new() { ["quest_ids"] = questIDsStr });

    public void GetAchievementList(NetWorkCallBack _cb) => Ask("get_clear_achievement", ConnectType.GetAchievementList, _cb);

    /// <summary>The game reports them by itself, wherever the player is: a refusal must not throw him out there.</summary>
    /// <param name="achievementIDsStr">Newly cleared achievements.</param>
    public void AchievementClear(string achievementIDsStr, NetWorkCallBack _cb) => ForRoom(() =>
        Ask("achievement_clear", ConnectType.AchievementClear, _cb, () => new() { ["achievement_ids"] = achievementIDsStr }));

    /// <summary>Asks for the number of players with this achievement.</summary>
    public void GetNumberOfAchievement(int aid, NetWorkCallBack _cb) =>
        Ask("get_number_of_achievement", ConnectType.GetNumberOfAchievement, _cb, () => new() { ["aid"] = aid });

    static void AddFrom(JsonTable members, string key, int[]? values, int least)
    {
        if (values != null && values.Any(value => value >= least))
            members[key] = CommaList(values.Where(value => value >= least));
    }
}
