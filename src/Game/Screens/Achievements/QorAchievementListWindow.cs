namespace Vantoria.Game.Screens.Achievements;

/// <summary>A list of achievements under three tabs: all, open ones, and completed ones.</summary>
public class QorAchievementListWindow : Component
{
    public RoomTabs tabArray;
    public RowList Rows;

    /// <summary>The completed share, and the text for an empty tab.</summary>
    public Label Rate, EmptyMessageLabel;

    public QorAchievementDetailWindow detailWindow;

    /// <summary>Told in place of an empty tab.</summary>
    internal int NothingDoneText = 2025005, AllDoneText = 2025006;

    /// <summary>A row was tapped that leads to a stage.</summary>
    internal Action<AchievementListContents> Leave = _ => { };

    /// <summary>A new achievement was looked at.</summary>
    internal Action<AchievementListContents> Seen = _ => { };

    List<AchievementListContents> all = [], shown = [];

    public enum ViewMode
    {
        ALL = 0,
        NOT_YET = 1,
        CLEARED = 2,
    }

    internal IReadOnlyList<AchievementListContents> Listed => all;

    ViewMode currentViewMode => (ViewMode)tabArray.Open;

    /// <param name="keepsTab">They only come in another order.</param>
    internal void Show(List<AchievementListContents> achievements, bool keepsTab = false)
    {
        all = achievements;
        if (!keepsTab)
            tabArray.Show((int)ViewMode.ALL);
        Rate.Text = DoneShare.Told(all.Count(one => one.isCleared), all.Count);
        Fill();
    }

    internal void Clear() => Rows.Clear();

    public void TapTab(SceneObject tab)
    {
        if (detailWindow.isEnable)
            return;
        tabArray.Show(tabArray.IndexOf(tab));
        Fill();
    }

    void Fill()
    {
        shown = currentViewMode == ViewMode.ALL ? all : all.FindAll(one => one.isCleared == (currentViewMode == ViewMode.CLEARED));
        EmptyMessageLabel.Text = Tables.GetText(currentViewMode == ViewMode.NOT_YET ? AllDoneText : NothingDoneText);
        Rows.Make = place =>
        {
            var row = Rows.Take<QorAchievementListContents>();
            Dress(row, shown[place]);
            return row;
        };
        Rows.Show(shown.Count, fromTop: true);
    }

    void Dress(QorAchievementListContents row, AchievementListContents achievement) =>
        row.SetAchievementData(achievement, () => Tap(row, achievement));

    void Tap(QorAchievementListContents row, AchievementListContents achievement)
    {
        if (detailWindow.isEnable)
            return;
        if (achievement.stageID != 0)
        {
            Leave(achievement);
            return;
        }
        detailWindow.Init(achievement);
        if (!achievement.IsNew)
            return;
        User.SetCheckNewAchievementList(achievement.ID);
        Dress(row, achievement);
        Seen(achievement);
    }
}
