/*
 * Shows the places that can be visited as rows on four pages and passes the chosen one to
 * sManager. Open and Refresh first call CheckEventState to refill the lists, then ShowPage
 * flattens the sections of a page into lines, and MakeRow turns an index in lines into a heading
 * or an icon. A tap on an icon comes back through TapEventStageIcon, which slides the list out and
 * leaves for the stage. Changing the page only calls ShowPage, so it uses the lists as they were
 * last filled.
 */
using Entries = System.Collections.Generic.List<Vantoria.Game.Screens.WorldMap.QorEventStageSortClass>;
using Groups = System.Collections.Generic.SortedDictionary<int, System.Collections.Generic.List<Vantoria.Game.Screens.WorldMap.QorEventStageSortClass>>;

namespace Vantoria.Game.Screens.WorldMap;

/// <summary>The timetable of the harbour: every place that can be gone to, under headings and on four pages.</summary>
public partial class QorEventStageList : StageTable
{
    public RoomTabs Tabs;

    /// <summary>A heading among the rows.</summary>
    public Template Heading;

    /// <summary>
    /// Outlives closing, so that Open can return to the same page; it starts as EVENT.
    /// </summary>
    ViewMode currentViewMode;

    /// <summary>
    /// The rows of the current page from top to bottom, headings included. A row's place is its
    /// index here.
    /// </summary>
    readonly List<Line> lines = [];

    /// <summary>
    /// The values are also the places of the tabs in Tabs, in both directions: a new or moved page
    /// needs its tab at the same place.
    /// </summary>
    public enum ViewMode
    {
        EVENT = 0,
        JOB = 1,
        MAIN = 2,
        UNIVERS = 3,
    }

    /// <param name="Stage">Null for the heading above its stages.</param>
    readonly record struct Line(int Title, int Text, QorEventStageSortClass? Stage = null);

    /// <summary>The player comes back from a stage that was chosen here: everything lies as it was left.</summary>
    bool IsComingBack => sManager is QorStageSelectManager
    {
        OldPhase: STAGE_PHASE.STAGE_SELECT_LIST or STAGE_PHASE.RANK_LIST or STAGE_PHASE.SELECT_BACKER or STAGE_PHASE.LIMIT_STAGE_CHECK
            or STAGE_PHASE.KAKUSEI_MATERIAL_FLOOR_CHECK
    };

    /// <summary>
    /// Depends on lines, so ShowPage has to fill them before it gives their number to Rows.Show.
    /// </summary>
    protected override Component MakeRow(int place) => lines[place] is { Stage: { } stage }
        ? Rows.Take<QorEventStageIcon>().SetIcon(stage, this)
        : Rows.Take<QorEventStageTitle>(Heading).SetTitle(lines[place].Title, lines[place].Text);

    public void Open()
    {
        SlideIn();
        // The planets' page is offered only under QorStageSelectManager and once
        // CheckOpenFrontierLevel agrees.
        Tabs.Tabs[(int)ViewMode.UNIVERS].SetActive(sManager is QorStageSelectManager && Rules.CheckOpenFrontierLevel());
        CheckEventState();
        // Coming back keeps both the page and the scroll position; any other way in starts at the
        // top of the event page.
        ShowPage(IsComingBack ? currentViewMode : ViewMode.EVENT, fromTop: !IsComingBack);
    }

    public void Close() => SlideOut();

    /// <summary>The map was brought up to date.</summary>
    internal void Refresh()
    {
        // A hidden list can stay out of date, since Open fills it anew.
        if (!Object.Active)
            return;
        CheckEventState();
        ShowPage(currentViewMode, fromTop: false);
    }

    public void TapTab(SceneObject tab)
    {
        if (!IsMoving)
            ShowPage((ViewMode)Tabs.IndexOf(tab), fromTop: true);
    }

    internal void TapEventStageIcon(int stage)
    {
        // The list is still sliding, so a second tap can't choose another stage on the way out.
        if (IsMoving)
            return;
        SlideOut();
        sManager.GoFromList(stage);
    }

    void ShowPage(ViewMode page, bool fromTop)
    {
        currentViewMode = page;
        Tabs.Show((int)page);
        lines.Clear();
        // Sections without stages get no heading. Each stage line repeats its heading's texts, but
        // only the null Stage makes a line a heading.
        foreach (var (title, text, stages) in SectionsOf(page))
            if (stages.Count > 0)
                lines.AddRange([new(title, text), .. stages.Select(stage => new Line(title, text, stage))]);
        Rows.Show(lines.Count, fromTop);
    }

    /// <summary>
    /// The order here is the order on the page. Groups split between two pages use opposite
    /// filters, so none is lost or shown twice. Group 3 counted from 2002230 and 2002281 gets title
    /// 2002233 and text 2002287, and SetTitle adds 2002288 as the second line.
    /// </summary>
    IEnumerable<(int Title, int Text, Entries Stages)> SectionsOf(ViewMode page) => page switch
    {
        ViewMode.EVENT =>
        [
            .. OfGroups(GroupStageTopIDList, 2002230, 2002281), .. OfGroups(ClearOneTimeConnectionStageIDList, 2002510, 2002518),
            (2002123, 2002245, OneTimeIDList), (2002543, 2002544, TwoTimeIDList), (2002120, 2002247, CollaboIDList),
            .. OfGroups(ZedureStageIDList, 2002230, 2002281), (2002302, 2002303, PlayTimeLimitIDList),
            .. OfGroups(EldraIslandStageIDList, 2002510, 2002518), (2002121, 2002249, SeasonalIDList),
            .. OfGroups(HikariSaitenStageIDList, 2002510, 2002518), .. OfGroups(EleventhAnniversaryStageIDList, 2002510, 2002518),
            .. OfGroups(GroupStageIDList, 2002230, 2002281, number => !IsMainTabGroupType(number)),
            .. OfGroups(GroupExpansionStageIDList, 2002510, 2002518),
            .. OfGroups(GroupRevisionStageIDList, 2042000, 2039999),
            .. OfGroups(CandyCastleStageIDList, 2002376, 2002358, number => !IsMainTabCandyCastleType(number)),
            (2002396, 2002397, CoinDungeonIDList), .. OfGroups(SubjugationStageIDList, 2002315, 2002323), (2002119, 2002253, MVPIDList),
            (2090092, 2002251, SpecialRaidIDList), .. OfGroups(ChallengeStageIDList, 2002221, 2002263),
        ],
        ViewMode.JOB =>
        [
            (2002118, 2002259, LimitIDList), (2002117, 2002257, WeekIDList), (2002386, 2002387, TrueKakuseiIDList), (2002188, 2002255, PreViewIDList),
        ],
        ViewMode.MAIN =>
        [
            (2002219, 2002261, AreaIDList), .. OfGroups(CandyCastleStageIDList, 2002376, 2002358, IsMainTabCandyCastleType),
            (2002491, 2002492, DamageTrialIDList), .. OfGroups(GroupStageIDList, 2002230, 2002281, IsMainTabGroupType),
            (2002290, 2002263, CasinoIDList),
        ],
        _ => OfGroups(FrontierIDList, 2002407, 2002410),
    };

    /// <summary>A heading for each group: its number is counted from these texts, of which the second has two lines.</summary>
    static IEnumerable<(int Title, int Text, Entries Stages)> OfGroups(Groups groups, int title, int text, Predicate<int>? isHere = null) =>
        groups.Where(group => isHere?.Invoke(group.Key) ?? true).Select(group => (title + group.Key, text + 2 * group.Key, group.Value));
}
