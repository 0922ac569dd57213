using System.Collections;

namespace Vantoria.Game.Screens.Friends.Rankings;

/// <summary>One ranking, of all players or of friends. The server is only asked when what is there is too old.</summary>
public class QorRankingListScene : Component
{
    const int CoinsText = 2003000;

    /// <summary>Seconds for which a ranking counts as new.</summary>
    const float RequestRankingOverInterval = 1200, RequestRankingFriendInterval = 10, RequestLimitRankingInterval = 300;

    public QorRankingScene2 RankingScene2;
    public QorRankingListController RankingListController;

    /// <summary>All players, and friends. One that is over is only shown for all.</summary>
    public RoomTabs TabButton;

    /// <summary>The days of a limited ranking, on a note on the wall.</summary>
    public Label backBtnLimitLabel;

    internal TAB_TYPE ScoreTabType, EventTabType;

    public enum TAB_TYPE
    {
        ALL = 0,
        FRIEND = 1,
    }

    bool IsOfCoins => RankingScene2.SceneType == QorRankingScene2.SCENE_TYPE.SCORE_RANKING;

    Contest Contest => new(Run.LimitRankingDataID);

    Dictionary<int, LimitRankingListData> Limited => Tab == TAB_TYPE.ALL ? Run.LimitRankingDataAll : Run.LimitRankingDataFriend;

    /// <summary>Each of both kinds keeps its own.</summary>
    TAB_TYPE Tab
    {
        get => IsOfCoins ? ScoreTabType : RankingScene2.FromToRankingHistory ? TAB_TYPE.ALL : EventTabType;
        set
        {
            if (IsOfCoins)
                ScoreTabType = value;
            else
                EventTabType = value;
        }
    }

    /// <summary>Until the server has answered, everything stays as it was.</summary>
    internal IEnumerator UpdateRankingListScene()
    {
        if (IsDue)
        {
            var type = (int)Tab + 1;
            var answer = RankingScene2.Ask(done =>
            {
                if (IsOfCoins)
                    QorNetWorkAPI.Instance.GetRankingListData(type, Run.updatePeriod, done);
                else
                    QorNetWorkAPI.Instance.GetLimitRankingListData(type, Run.LimitRankingDataID, 0, done);
            });
            yield return answer;
            if (answer.IsGranted)
                Asked = Time.Now;
        }
        RankingScene2.Show(RankingScene2.SceneType);
        TabButton.Object.SetActive(!RankingScene2.FromToRankingHistory);
        TabButton.Show((int)Tab);
        ShowTitle();
        RankingListController.StartCreateRankingList(RankedPlayer.ListOf(Rows, hasGrades: !IsOfCoins, isCounted: !IsOfCoins && Tab == TAB_TYPE.FRIEND));
    }

    public void TapTab(SceneObject tab)
    {
        var wanted = (TAB_TYPE)TabButton.IndexOf(tab);
        if (RankingScene2.IsBusy || wanted == Tab)
            return;
        Tab = wanted;
        StartRoutine(UpdateRankingListScene());
    }

    /// <summary>When the ranking was asked for last; all limited ones together.</summary>
    float Asked
    {
        get => (IsOfCoins, Tab) switch
        {
            (true, TAB_TYPE.ALL) => Run.requestRankingOverAllTime,
            (true, _) => Run.requestRankingFriendTime,
            (_, TAB_TYPE.ALL) => Run.requestLimitRankingOverAllTime,
            _ => Run.requestLimitRankingFriendTime,
        };
        set
        {
            if (IsOfCoins && Tab == TAB_TYPE.ALL)
                Run.requestRankingOverAllTime = value;
            else if (IsOfCoins)
                Run.requestRankingFriendTime = value;
            else if (Tab == TAB_TYPE.ALL)
                Run.requestLimitRankingOverAllTime = value;
            else
                Run.requestLimitRankingFriendTime = value;
        }
    }

    bool IsDue
    {
        get
        {
            if (!IsOfCoins && !(Limited.TryGetValue(Run.LimitRankingDataID, out var known) && known.isValid))
                return true;
            // Nothing changes any more in one that is over.
            return !RankingScene2.FromToRankingHistory && Time.Now - Asked >= (IsOfCoins, Tab) switch
            {
                (true, TAB_TYPE.ALL) => RequestRankingOverInterval,
                (true, _) => RequestRankingFriendInterval,
                _ => RequestLimitRankingInterval,
            };
        }
    }

    JsonList Rows
    {
        get
        {
            if (!IsOfCoins)
                return Limited.TryGetValue(Run.LimitRankingDataID, out var ranking) ? ranking.ranking_data : [];
            if (Tab == TAB_TYPE.FRIEND)
                return Run.rankingOverAllFriendData?.ranking_data ?? [];
            if (Run.rankingOverAllData is not { isValid: true } all)
                return [];
            Run.updatePeriod = all.update_period;
            // The player may have another name or dress by now.
            all.UpdateSelfData();
            return all.ranking_data ?? [];
        }
    }

    void ShowTitle()
    {
        RankingScene2.ShowTitle(IsOfCoins ? Tables.GetText(CoinsText) : Contest.Name);
        backBtnLimitLabel.Text = IsOfCoins ? "" : Contest.Days("\n");
        backBtnLimitLabel.Transform.Parent!.Object.SetActive(backBtnLimitLabel.Text != "");
    }
}
