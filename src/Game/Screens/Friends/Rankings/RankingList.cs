using System.Collections;

namespace Vantoria.Game.Screens.Friends.Rankings;

/// <summary>One ranking as the game knows it: by coins or of the contest that is shown, of all players or of friends.</summary>
internal readonly record struct RankingList(bool IsOfCoins, bool IsOfFriends)
{
    /// <summary>Seconds for which a ranking counts as new.</summary>
    const float RequestRankingOverInterval = 1200, RequestRankingFriendInterval = 10, RequestLimitRankingInterval = 300;

    /// <summary>The contest's ranking of all players is asked for when it is opened next.</summary>
    public static void OutdateContest() => Run.RankingRequests.Remove((IsOfCoins: false, IsOfFriends: false));

    public List<RankedPlayer> Players => RankedPlayer.ListOf(Rows, hasGrades: !IsOfCoins, isCounted: !IsOfCoins && IsOfFriends);

    Dictionary<int, LimitRankingListData> Limited => IsOfFriends ? Run.LimitRankingDataFriend : Run.LimitRankingDataAll;

    JsonList Rows
    {
        get
        {
            if (!IsOfCoins)
                return Limited.TryGetValue(Run.LimitRankingDataID, out var ranking) ? ranking.ranking_data : [];
            if (IsOfFriends)
                return Run.rankingOverAllFriendData?.ranking_data ?? [];
            if (Run.rankingOverAllData is not { isValid: true } all)
                return [];
            Run.updatePeriod = all.update_period;
            // The player may have another name or dress by now.
            all.UpdateSelfData();
            return all.ranking_data ?? [];
        }
    }

    /// <summary>Requests the ranking if the cached one is too old.</summary>
    /// <param name="isOver">The contest is finished, so its cache never expires.</param>
    public IEnumerator Refresh(RoomScreen screen, bool isOver = false)
    {
        if (!IsDue(isOver))
            yield break;
        var (type, isOfCoins) = (IsOfFriends ? 2 : 1, IsOfCoins);
        var answer = screen.Ask(done =>
        {
            if (isOfCoins)
                QorNetWorkAPI.Instance.GetRankingListData(type, Run.updatePeriod, done);
            else
                QorNetWorkAPI.Instance.GetLimitRankingListData(type, Run.LimitRankingDataID, 0, done);
        });
        yield return answer;
        if (answer.IsGranted)
            Run.RankingRequests[(IsOfCoins, IsOfFriends)] = Time.Now;
    }

    bool IsDue(bool isOver)
    {
        if (!IsOfCoins && !(Limited.TryGetValue(Run.LimitRankingDataID, out var known) && known.isValid))
            return true;
        var interval = (IsOfCoins, IsOfFriends) switch
        {
            (true, false) => RequestRankingOverInterval,
            (true, _) => RequestRankingFriendInterval,
            _ => RequestLimitRankingInterval,
        };
        return !isOver && !(Run.RankingRequests.TryGetValue((IsOfCoins, IsOfFriends), out var asked) && Time.Now - asked < interval);
    }
}
