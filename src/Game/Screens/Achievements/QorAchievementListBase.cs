/*
 * Runs the screen as two layers, the flags above and one list page below, with SceneType telling
 * which is in use. Prepare groups the achievements by kind; a tap on a flag picks a kind, fills
 * the page and slides the flags off, and going back slides them over it again. The sort order is
 * read from SlotMark.FeatOrder and written back at a change. Looking at a new achievement in the
 * list calls back through Seen, which redraws the flags.
 */
using System.Collections;
using SORT_TYPE = Vantoria.Game.Screens.Achievements.AchievementOrder.SORT_TYPE;

namespace Vantoria.Game.Screens.Achievements;

/// <summary>The sampler wall: flags for all kinds of achievements, and behind each its list.</summary>
public class QorAchievementListBase : RoomScreen
{
    const int TEXT_ID_ACHIEVEMENT = 2002125, NothingText = 20000131;

    /// <summary>By <see cref="SORT_TYPE"/>.</summary>
    static readonly int[] orders = [2018026, 2018027, 2018028, 2018029, 2018030];

    /// <summary>With the flags; it lies over the list and slides away.</summary>
    public PositionTween MainTween;

    public QorAchievementTopObject[] TopMenu = [];

    public SceneObject ListPage;
    public QorAchievementListWindow achievementWindow;
    public Label SortLabel;
    public QorBackButton backButtonScr;

    /// <summary>Names of the kinds.</summary>
    public Label[] Names = [];

    Dictionary<AchievementDisplayType, List<AchievementListContents>> achievementList = [];

    SORT_TYPE SortType;

    SCENE_TYPE SceneType;

    public enum SCENE_TYPE
    {
        TOP = 0,
        LIST = 1,
    }

    internal AchievementDisplayType SelectType { get; private set; }

    public void TapTopMenuListContents(SceneObject flag)
    {
        var place = Array.FindIndex(TopMenu, one => one.Object == flag);
        if (IsBusy || SceneType != SCENE_TYPE.TOP || place < 0)
            return;
        SelectType = TopMenu[place].AchievementType;
        // An empty kind gets a message while SceneType stays TOP, so the flags can still be tapped
        // afterwards.
        if (ListOf(SelectType).Count == 0)
        {
            QorPopUpManager.Instance.CreateDialog(DialogType.OK, _ => QorPopUpManager.Instance.RemoveDialog(), NothingText, null);
            return;
        }
        SceneType = SCENE_TYPE.LIST;
        ListPage.SetActive(true);
        // Names is read with the place found in TopMenu, so both arrays must keep the same order.
        backButtonScr.SetTitleLabel(Names[place].Get<QorTextController>()!.TextID);
        ShowList();
        Rest();
        MainTween.Play();
    }

    public void TapSortButton()
    {
        if (IsBusy || achievementWindow.detailWindow.isEnable)
            return;
        // Steps to the next order, and from the last one before MAX back to 0.
        SortType = (SORT_TYPE)(((int)SortType + 1) % (int)SORT_TYPE.MAX);
        SlotMark.FeatOrder.Value = (int)SortType;
        ShowList(keepsTab: true);
    }

    protected override IEnumerator Prepare()
    {
        Run.Handover.NextAddScene = SCENE.STAGE_SELECT;
        // A stored number outside the enum is pulled into range, because it becomes an index into
        // orders.
        SortType = (SORT_TYPE)Math.Clamp(SlotMark.FeatOrder.Value, 0, (int)SORT_TYPE.MAX - 1);
        achievementList = AchievementListContents.All().GroupBy(one => one.achievementDisplayType)
            .ToDictionary(kind => kind.Key, kind => kind.ToList());
        achievementWindow.Seen = _ => UpdateTopCategoryNew();
        backButtonScr.SetTitleLabel(TEXT_ID_ACHIEVEMENT);
        ListPage.SetActive(false);
        UpdateTopCategoryNew();
        yield break;
    }

    protected override void GoBack()
    {
        // Back undoes one layer at a time: the details, then the list, then the screen.
        if (achievementWindow.detailWindow.isEnable)
            achievementWindow.detailWindow.TapBackButton();
        else if (SceneType == SCENE_TYPE.TOP)
            Leave();
        else
            StartRoutine(ShowFlags());
    }

    protected override void CleanUp() => achievementWindow.Clear();

    /// <summary>
    /// A kind without achievements has no key in the dictionary and gives an empty list, so its
    /// flag can show 0/0.
    /// </summary>
    List<AchievementListContents> ListOf(AchievementDisplayType kind) => achievementList.GetValueOrDefault(kind) ?? [];

    void UpdateTopCategoryNew()
    {
        foreach (var flag in TopMenu)
            flag.Show(ListOf(flag.AchievementType));
    }

    void ShowList(bool keepsTab = false)
    {
        SortLabel.Text = Tables.GetText(orders[(int)SortType]);
        achievementWindow.Show(ListOf(SelectType).By(SortType), keepsTab);
    }

    IEnumerator ShowFlags()
    {
        SceneType = SCENE_TYPE.TOP;
        backButtonScr.SetTitleLabel(TEXT_ID_ACHIEVEMENT);
        Rest();
        MainTween.Play(forward: false);
        // The list stays filled until the flags have covered it; clearing it earlier would empty
        // it in plain view.
        while (MainTween.Enabled)
            yield return null;
        achievementWindow.Clear();
        ListPage.SetActive(false);
    }
}
