using static Vantoria.Game.Screens.StageSelect.Phases.QorStageSelectController.STAGE_PHASE;

namespace Vantoria.Game.Screens.StageSelect;

/// <summary>
/// The queue of announcements, which are shown one after the other when nothing else is in front of the map. What the player has won is told at once.
/// Beside that each visit shows one of the automatic windows, and after a boss two; none where the victory itself had much to show. The others are
/// dropped and queued again at the next visit, so a window counts as seen only when it has opened.
/// </summary>
public partial class QorStageSelectManager
{
    /// <summary>Windows that open by themselves, the most important first.</summary>
    static readonly List<STAGE_PHASE> unasked =
    [
        SLOT_REDRAW_REDUME, SUBJUGATION_RESULT, FRONTIER_SWEET_RESULT, LOGIN_BONUS, REWARD_CLEAR, OPEN_RANK6, OPEN_RANK11,
        DRAW_LIMIT_USED, ENJOY_SLOT_POPUP,
        ITEMMASTER_NOTICE, ITEM_MIXED_APPEAL, FRIEND_REQUEST, COLLABORATION, SPECIAL_RAID_HELP, GRANT_EXP_HELP, TICKET_GUIDE_HELP, EVENT_ICON_HELP,
        RETRY_BUTTON_HELP, PREMIUM_SLOT_LIMIT, GET_RED_TICKET, GET_FREE_TICKET, SSS_BONUS_STAGE_CHECK_POPUP,
        NEW_USER_TC_LIST_POPUP_AUTO, TC_LIST_POPUP_AUTO,
        REQUEST_COUNT, AD_DISPLAY, NEW_INFO_NUM, LATEST_INFO_DISPLAY, SHOW_WEB_INFO, GO_INFO_SCENE, WRITE_REVIEW,
    ];

    /// <summary>They tell what the last battle has brought, and are never dropped.</summary>
    static readonly STAGE_PHASE[] won = [SUBJUGATION_RESULT, FRONTIER_SWEET_RESULT, REWARD_CLEAR];

    /// <summary>One of them also comes beside another window: whoever only plays on wins a prize in each battle, and would never see them.</summary>
    static readonly STAGE_PHASE[] offers = [FRIEND_REQUEST, COLLABORATION];

    /// <summary>Phases that lock the map until the lesson has been given, so they are never dropped.</summary>
    static readonly STAGE_PHASE[] lessons = [GENERIC_MESSAGE, TUTORIAL_DRAW, TUTORIAL_STORY];

    /// <summary>Whoever wins much in each battle would never be told anything else: after so many of them one notice comes all the same.</summary>
    const int MostCrowdedVisits = 10;

    int windowsLeft = 1;

    bool hasOffered;

    internal bool HasRoomForWindow => windowsLeft > 0 && Run.HasRoomForWindow();

    /// <summary>The player comes to the map, from a battle or from another screen.</summary>
    internal void BeginVisit(int windows)
    {
        GetTask()?.RemoveAll(CanWait);
        (windowsLeft, hasOffered) = (windows, false);
        Run.CrowdedVisits++;
    }

    public void SetTask(STAGE_PHASE phase)
    {
        if (GetTask() is { } tasks && !tasks.Contains(phase))
            tasks.Add(phase);
    }

    public void SetTaskTop(STAGE_PHASE phase)
    {
        if (GetTask() is { } tasks && !tasks.Contains(phase))
            tasks.Insert(0, phase);
    }

    /// <summary>
    /// The way to a room that the player has chosen comes first, then praise, then the end of a search that he has started, then the windows with those
    /// that tell what was won, then openings on the map. Steps of a tutorial come last.
    /// </summary>
    internal void ArrangeTasks()
    {
        if (GetTask() is not { Count: > 0 } tasks)
            return;
        // The way to the planets is a lesson too, and goes on after its story.
        var isTaught = tasks.Exists(lessons.Contains) || sTutorialManager.TutorialsType == TutorialsType2.FinFrontierTutorial;
        tasks.RemoveAll(phase => CanWait(phase) && (isTaught || !HasRoomFor(phase)));
        STAGE_PHASE[] arranged = [.. tasks.OrderBy(Place)];
        tasks.Clear();
        tasks.AddRange(arranged);

        static int Place(STAGE_PHASE phase) => phase == CASINO_WELCOME ? -3
            : phase is UNSEEN_THINGS or ACHIEVEMENT_CLEAR ? -2
            : phase == SEARCH_END ? -1
            : lessons.Contains(phase) ? unasked.Count + 1
            : unasked.IndexOf(phase) is >= 0 and var place ? place : unasked.Count;
    }

    static bool CanWait(STAGE_PHASE phase) => unasked.Contains(phase) && !won.Contains(phase);

    /// <summary>
    /// Who still grows and wins a prize in each battle would never be asked about a friend if that waited for a quiet victory. Whoever gets to know the
    /// map has enough to learn.
    /// </summary>
    bool HasRoomFor(STAGE_PHASE phase) => Run.CrowdedVisits > MostCrowdedVisits && !offers.Contains(phase) ||
        (Run.HasRoomForWindow() || phase == FRIEND_REQUEST && !Novelties.IsNewcomer && !Acquaintance.HasAskedToday)
        && (offers.Contains(phase) ? !hasOffered : windowsLeft > 0);

    public void RemoveTask(STAGE_PHASE phase) => GetTask()?.Remove(phase);

    public bool CheckTask(STAGE_PHASE phase) => GetTask()?.Contains(phase) == true;

    public List<STAGE_PHASE>? GetTask() => Run.WorlMapTaskQue;

    public STAGE_PHASE GetTopTask() => GetTask() is [var top, ..] ? top : SELECT_STAGE;

    /// <param name="wasSeen">The task has really shown something.</param>
    internal void DropTopTask(bool wasSeen = true)
    {
        if (GetTask() is not [var top, ..] tasks)
            return;
        tasks.RemoveAt(0);
        if (!wasSeen)
            return;
        if (top != OPEN_STAGE)
            Run.CountWindow();
        if (unasked.Contains(top) || lessons.Contains(top))
            windowsLeft--;
        hasOffered |= offers.Contains(top);
        if (CanWait(top) && !offers.Contains(top))
            Run.CrowdedVisits = 0;
    }
}
