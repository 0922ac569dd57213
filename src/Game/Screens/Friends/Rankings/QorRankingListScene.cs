using System.Collections;

namespace Vantoria.Game.Screens.Friends.Rankings;

/// <summary>One ranking, of all players or of friends.</summary>
public class QorRankingListScene : Component
{
    const int CoinsText = 2003000;

    public QorRankingScene2 RankingScene2;
    public QorRankingListController RankingListController;

    /// <summary>All players, and friends. One that is over is only shown for all.</summary>
    public RoomTabs TabButton;

    /// <summary>The days of a limited ranking, on a note on the wall.</summary>
    public Label backBtnLimitLabel;

    internal TAB_TYPE EventTabType;

    TAB_TYPE ScoreTabType;

    public enum TAB_TYPE
    {
        ALL = 0,
        FRIEND = 1,
    }

    bool IsOfCoins => RankingScene2.SceneType == QorRankingScene2.SCENE_TYPE.SCORE_RANKING;

    Contest Contest => new(Run.LimitRankingDataID);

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
        var ranking = new RankingList(IsOfCoins, Tab == TAB_TYPE.FRIEND);
        yield return ranking.Refresh(RankingScene2, RankingScene2.FromToRankingHistory);
        RankingScene2.Show(RankingScene2.SceneType);
        TabButton.Object.SetActive(!RankingScene2.FromToRankingHistory);
        TabButton.Show((int)Tab);
        ShowTitle();
        RankingListController.StartCreateRankingList(ranking.Players);
    }

    public void TapTab(SceneObject tab)
    {
        var wanted = (TAB_TYPE)TabButton.IndexOf(tab);
        if (RankingScene2.IsBusy || wanted == Tab)
            return;
        Tab = wanted;
        StartRoutine(UpdateRankingListScene());
    }

    void ShowTitle()
    {
        RankingScene2.ShowTitle(IsOfCoins ? Tables.GetText(CoinsText) : Contest.Name);
        backBtnLimitLabel.Text = IsOfCoins ? "" : $"{Contest.Task}\n{Contest.Stage}\n{Contest.Days("\n")}";
        backBtnLimitLabel.Transform.Parent!.Object.SetActive(backBtnLimitLabel.Text != "");
    }
}
