using System.Collections;

namespace Vantoria.Game.Screens.Achievements.Quests;

/// <summary>The notice board: quests from the people of the isles, one after the other.</summary>
public class QorQuestScene : RoomScreen
{
    const int Title = 2016000;

    public QorBackButton backBtn;

    /// <summary>Tabs for running and completed quests.</summary>
    public RoomTabs Tabs;
    public RowList Rows;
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
        ShowTab(0);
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
        Rows.Show(Shown.Count);
    }
}
