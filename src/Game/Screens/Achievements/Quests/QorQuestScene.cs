using System.Collections;
using Condition = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.QuestAchievementCondition;

namespace Vantoria.Game.Screens.Achievements.Quests;

/// <summary>The notice board: quests from the people of the isles, one after the other.</summary>
public class QorQuestScene : RoomScreen
{
    const int Title = 2016000;

    public QorBackButton backBtn;

    /// <summary>Tabs for running and completed quests.</summary>
    public RoomTabs Tabs;
    public RowList Rows;

    /// <summary>What an empty board says, for each tab.</summary>
    public SceneObject[] Nothing = [];

    public QorQuestSNSPopUp PopupMenu;

    List<QuestGUIData> processingList = [], clearedList = [];

    List<QuestGUIData> Shown => Tabs.Open == 0 ? processingList : clearedList;

    public void TapTabButton(SceneObject tab)
    {
        if (!IsBusy && !PopupMenu.isShowMove)
            ShowTab(Tabs.IndexOf(tab));
    }

    internal void ShowSNSPopup(QuestGUIData quest)
    {
        if (!IsBusy)
            PopupMenu.SetSNS(quest);
    }

    protected override IEnumerator Prepare()
    {
        backBtn.SetTitleLabel(Title);
        Rows.Make = place =>
        {
            var row = Rows.Take<QuestInfoBtn>();
            row.initData(this, Shown[place]);
            return row;
        };
        var answer = Ask(QorNetWorkAPI.Instance.GetQuestListData);
        yield return answer;
        if (!answer.IsGranted)
        {
            Leave();
            yield break;
        }
        (processingList, clearedList) = QuestGUIData.Read(Run.questListData ?? new());
        yield return CountDeeds();
        ShowTab(0);
    }

    /// <summary>Finds the progress of the running quests.</summary>
    IEnumerator CountDeeds()
    {
        for (var i = 0; i < processingList.Count; i++)
        {
            var quest = processingList[i];
            // Achievements count mastered ranks under the quests' number for won stages.
            var count = quest.Kind == Condition.ClaerStageCount
                ? User.StageDataList?.Values.Count(stage => stage.Clear > 0)
                : QorAchivementStateController.KnownCount(quest.Kind);
            // The server tells its counts by achievement: any that asks for the same will do.
            if (count == null && Tables.GetTableData("mst_achievements") is { } feats
                && feats.ContainsIntData("condition1", (int)quest.Kind) is >= 0 and var row)
            {
                var answer = Ask(done => QorNetWorkAPI.Instance.GetNumberOfAchievement(feats.GetIntFromIndex(row, "id"), done));
                yield return answer;
                count = answer.IsGranted ? Run.NumberOfAchievement : null;
            }
            processingList[i] = quest with { Count = count };
        }
    }

    protected override void GoBack()
    {
        if (!PopupMenu.GoBack())
            Leave();
    }

    protected override void CleanUp() => Rows.Clear();

    void ShowTab(int tab)
    {
        Tabs.Show(tab);
        for (var i = 0; i < Nothing.Length; i++)
            Nothing[i].SetActive(i == tab);
        Rows.Show(Shown.Count, fromTop: true);
    }
}
