/*
 * Turns the event data of the server into icons on the map. CreateEventStageIcon empties the lists
 * of the last run, filters the stages, lets IconFor file each one by kind and name the icon it
 * needs, then creates and places the icons. IconFor answers 0 for a stage without an icon of its
 * own, while IconOf later tells which icon stands for it. Both work through lists and top ids kept
 * in sManager, so the filing must be complete before IconOf is asked.
 */
using System.Collections;

namespace Vantoria.Game.Screens.StageMap;

// Selects the event stages for the map: most have an isle of their own, some share an icon.
public partial class QorStageIconBaseController
{
    static readonly HashSet<EventStageType> plainEvents =
    [
        EventStageType.Collabo, EventStageType.Seasonal, EventStageType.OneTime, EventStageType.BanKakusei, EventStageType.LevelChange_Collabo,
        EventStageType.PlayTimeLimit, EventStageType.ClearOneTime, EventStageType.DamageTrial, EventStageType.TowerCollapse,
        EventStageType.ClearOneTimeConnection, EventStageType.ClearTwoTime, EventStageType.CheckerBasters,
    ];

    /// <summary>They belong to a group and count as events of their own all the same.</summary>
    static readonly int[] GroupTypeConversionCollaboKeys = [151001, 78602, 73804, 72705, 88705];

    /// <summary>The icons by their place beside the areas.</summary>
    readonly List<List<int>> EventStageIDList = [];

    /// <summary>Icons of one sort value share a place.</summary>
    readonly SortedDictionary<int, List<int>> eventsBySort = [];

    /// <summary>An event stage as the server tells it.</summary>
    readonly record struct EventStage(JsonTable Told)
    {
        public int ID => Told.Int("stage_id");
        public EventStageType Type => (EventStageType)Told.Int("event_type");
        public int Group => Told.Int("group_type");
        public int Week => Told.Int("weekday");

        /// <summary>
        /// Only ClearTwoTime events can count as played out; for other types the rule isn't asked.
        /// </summary>
        public bool IsPlayedOut => Type == EventStageType.ClearTwoTime && Rules.CheckClearTwoTimeStageClear(Told);
    }

    /// <summary>
    /// Hands out the list itself: ForgetEvents empties it and SetStagePosition fills it again, so
    /// it is empty while icons are being made.
    /// </summary>
    public List<List<int>> GetEventStageIDList() => EventStageIDList;

    /// <summary>The map waits for <see cref="QorStageSelectManager.WaitCreateEventStage"/>.</summary>
    public IEnumerator CreateEventStageIcon()
    {
        // A new player would only be led astray.
        sManager.WaitCreateEventStage = Novelties.IsThere(Novelties.Thing.VisitingIsles)
            && (User.GetTutorialsList(TutorialsType2.FinishTutorial) || !sManager.sTutorialManager.IsTutorial);
        // Runs even when no icons are to be made, so that nothing of the last run remains in the
        // lists.
        ForgetEvents();
        if (!sManager.WaitCreateEventStage)
            yield break;

        EventStage[] stages = [.. (Run.StageEventData ?? []).Tables().Select(told => new EventStage(told))];
        // Base stages of the isles with at least one stage that is flagged for display and not
        // played out. It is gathered before the filter below, because whether a played-out stage
        // stays depends on the others of its isle.
        var islesInPlay = stages.Where(stage => stage.Group != 0 && Rules.GetClearDispAtClearTwoTimeStage(stage.Told) && !stage.IsPlayedOut)
            .Select(stage => Rules.GetGroupBaseStageID(stage.Group)).ToHashSet();
        List<(EventStage Stage, int Icon)> icons = [];
        foreach (var stage in stages)
        {
            // Both filters come before IconFor, so if the first stage of a group is dropped, the
            // next one brings the isle.
            if (!IsOnMap(stage, islesInPlay) || !IsWhole(stage))
                continue;
            // Stages that get no icon of their own are noted here too, and are therefore marked
            // below.
            sManager.AllEventStageIDList.Add(stage.ID);
            if (IconFor(stage) is > 0 and var icon)
                icons.Add((stage, icon));
        }
        // Every icon is announced before the first one loads, hence the separate loops.
        foreach (var (_, icon) in icons)
            VisitingIsle.Expect(sManager, icon);
        foreach (var (stage, icon) in icons)
            yield return CreateIcon(stage, icon);
        SetStagePosition();
        // Has to wait for the whole first loop: IconOf reads top ids that later stages of a
        // rotation still overwrite. Stages that the filters dropped are not in the list and get no
        // mark.
        foreach (var stage in stages)
            if (sManager.AllEventStageIDList.Contains(stage.ID))
                Run.Gains.MarkEvent(stage.ID, IconOf(stage));
        sManager.StageIconBaseMoveManager.SetEventGUI(sManager.EventStageIcon.Values, EventStageIDList.Count);
        // Cleared last, when the icons are placed and handed to the move manager.
        sManager.WaitCreateEventStage = false;
    }

    /// <summary>The icons were destroyed by a restart of the game.</summary>
    void ForgetEvents()
    {
        eventsBySort.Clear();
        EventStageIDList.Clear();
        foreach (var list in (List<int>[])[
            sManager.AllEventStageIDList, sManager.WeakStageIDList, sManager.LimitStageIDList, sManager.PreVirwStageIDList,
            sManager.MvpBossStageIDList,
            sManager.CasinoStageIDList, sManager.TrueKakuseiStageIDList, sManager.CoinDungeonStageIDList, sManager.CreatedGroupStageIDList,
            sManager.RegisteredStageIDList, sManager.MoveTreasureShip, sManager.EventStageIDList])
            list.Clear();
        // GroupsOf gives null for a kind without a dictionary, which is skipped here.
        foreach (var kind in Enum.GetValues<GroupStageType>())
            GroupsOf(kind)?.Clear();
        sManager.GroupStageBaseIDList.Clear();
        sManager.BrokenEvents.Clear();
        sManager.ClearTwoTimeStageIDListAtGroupIsland.Clear();
        sManager.EventStageIcon.Clear();
        sManager.DestroyEventList.Clear();
        Map.EventAreaIconController.Clear();
        Map.EventStageIconTable.Clear();
    }

    bool IsOnMap(EventStage stage, HashSet<int> islesInPlay)
    {
        var id = stage.ID;
        // The order matters: StaysWhenPlayedOut also notes stages as a side effect, and it is
        // reached only by played-out ones that passed the two island checks.
        if (Rules.CheckEldraIsLandStageByStageID(id) && !Rules.CheckCreateEldraIsLand()
            || Rules.CheckChoiStarEggIsLandStageByStageID(id) && !Rules.CheckCreateChoiStarEggIsLand()
            || stage.IsPlayedOut && !StaysWhenPlayedOut(stage, islesInPlay))
            return false;
        return Rules.IsEventStage(id) && Rules.CheckThereIsARankStageCasinoExcl((int)stage.Type)
            && stage.Type is not (EventStageType.FrontierStage or EventStageType.FrontierOneTime)
            && (stage.Type != EventStageType.PlayTimeLimit || stage.Told.Int("time_limit", 1) > 0);
    }

    /// <summary>The casino's games have names of their own.</summary>
    bool IsWhole(EventStage stage) => stage.Type == EventStageType.Casino
        || Tables.ContainsId("stagedatas", stage.ID) && Rules.StageName(stage.ID) != ""
        || LeaveOut(stage.ID, "its row or name");

    /// <summary>The map opens all the same.</summary>
    bool LeaveOut(int stage, string missing)
    {
        // The constant false lets IsWhole use this as its last operand, so a stage is noted and
        // logged only when the checks before it have failed.
        sManager.BrokenEvents.Add(stage);
        QorLogManager.Instance.Alive()?.LogWarning($"QOR : event {stage} lacks {missing} and is left out");
        return false;
    }

    /// <summary>An isle keeps its stages until all of them are played out.</summary>
    bool StaysWhenPlayedOut(EventStage stage, HashSet<int> islesInPlay)
    {
        // Say stages A and B share an isle of kind Group, both flagged for display. If only A is
        // played out, B keeps the isle in play and A stays; once B is played out as well, both go.
        // Kinds other than the three named keep their flagged stages regardless.
        if (Rules.GetClearDispAtClearTwoTimeStage(stage.Told))
            return stage.Group > 0 && (islesInPlay.Contains(Rules.GetGroupBaseStageID(stage.Group))
                || Rules.CheckGroupStageType(stage.Group) is not (GroupStageType.Group or GroupStageType.GroupExpansion
                    or GroupStageType.GroupRevision));
        // The stage still leaves the map, but its data is kept for the group island. TryAdd keeps
        // the first entry if an id comes twice.
        if (Rules.GetClearTwoTimeStageIdListAtGroupIsland().Contains(stage.ID))
            sManager.ClearTwoTimeStageIDListAtGroupIsland.TryAdd(stage.ID, stage.Told);
        return false;
    }

    /// <summary>Notes the stage in the list of its kind.</summary>
    /// <returns>The icon to be made for it; 0 when it has none or shares one that stands already.</returns>
    int IconFor(EventStage stage)
    {
        var id = stage.ID;
        // The group is looked at before the type, so a grouped Seasonal event goes to its isle and
        // gets no icon of its own.
        if (stage.Group != 0)
            return IsleFor(id, stage.Group);
        if (plainEvents.Contains(stage.Type))
            return id;
        switch (stage.Type)
        {
            case EventStageType.CoinDungeon:
                sManager.CoinDungeonStageTopID = sManager.CoinDungeonStageIDTop;
                // The shared icon bears the manager's top id, not necessarily the id of the stage
                // that brought it. If that id is 0 or less, the caller makes no icon.
                return First(sManager.CoinDungeonStageIDList, id, sManager.CoinDungeonStageTopID);
            case EventStageType.Casino:
                if (sManager.CasinoStageIDList.Count == 0)
                    sManager.CasinoStageTopID = id;
                return First(sManager.CasinoStageIDList, id, id);
            // Takes ordinary Normal stages only. Previews and awakenings fail the condition and
            // reach ListedIcon through the next case but one label below, so the order of the two
            // must stay.
            case EventStageType.Normal when !sManager.IsPreview(id) && !sManager.IsAwakening(id):
                if (id > sManager.PreViewStageDefaultIDMax)
                    return 0;
                sManager.MvpBossStageTopID = sManager.MvpBossStageIDTop;
                return First(sManager.MvpBossStageIDList, id, sManager.MvpBossStageTopID);
            case EventStageType.Normal or EventStageType.Guerrilla or EventStageType.Week:
                return ListedIcon(stage);
            default:
                return 0;
        }

        static int First(List<int> stages, int stage, int icon)
        {
            stages.Add(stage);
            // Only the stage that finds the list empty brings the icon. This relies on
            // ForgetEvents having cleared the list; otherwise a second run would make none.
            return stages.Count == 1 ? icon : 0;
        }
    }

    /// <summary>Known only when all of them are there: the last stage of a rotation stands for it.</summary>
    int IconOf(EventStage stage)
    {
        var id = stage.ID;
        // The first arm that fits wins. A Normal stage with a composite parent above 0 fits
        // neither of the Normal arms and stands for itself, as plain events do.
        return stage.Type switch
        {
            // An isle tells of all its stages, also of one that is open only for a while.
            _ when stage.Group != 0 => Rules.GetGroupBaseStageID(stage.Group),
            EventStageType.Guerrilla => sManager.LimitStageTopID,
            EventStageType.Week => sManager.WeakStageTopID,
            EventStageType.CoinDungeon => sManager.CoinDungeonStageTopID,
            EventStageType.Normal when Rules.GetCompositStageDataParentID(id) <= 0 && id <= sManager.PreViewStageDefaultIDMax =>
                sManager.IsPreview(id) ? sManager.PreViewStageTopID : sManager.MvpBossStageTopID,
            EventStageType.Normal when Rules.GetCompositStageDataParentID(id) <= 0 && sManager.IsAwakening(id) => sManager.TrueKakuseiStageTopID,
            _ => id,
        };
    }

    /// <summary>Of stages in rotation, only those with a model stand on the map; the others are found in their list.</summary>
    int ListedIcon(EventStage stage)
    {
        var id = stage.ID;
        // A Guerrilla or Week stage with weekday 0 that is no preview isn't listed, so it is shown
        // even without a model. Otherwise it could be found nowhere.
        bool isListed = stage.Type == EventStageType.Normal || stage.Week > 0 || sManager.IsPreview(id),
            isShown = !isListed || VisitingIsle.ModelOf(id) != "";
        switch (stage.Type)
        {
            case EventStageType.Guerrilla:
                (sManager.LimitStageWeak, sManager.LimitStageTopID) = Note(sManager.LimitStageIDList, sManager.LimitStageWeak,
                    sManager.LimitStageTopID);
                break;
            case EventStageType.Week:
                (sManager.WeakStageWeak, sManager.WeakStageTopID) = Note(sManager.WeakStageIDList, sManager.WeakStageWeak, sManager.WeakStageTopID);
                break;
            case EventStageType.Normal when sManager.IsPreview(id):
                (sManager.PreViewStageWeek, sManager.PreViewStageTopID) =
                    Note(sManager.PreVirwStageIDList, sManager.PreViewStageWeek, sManager.PreViewStageTopID);
                break;
            default:
                (sManager.TrueKakuseiStageWeek, sManager.TrueKakuseiStageTopID) =
                    Note(sManager.TrueKakuseiStageIDList, sManager.TrueKakuseiStageWeek, sManager.TrueKakuseiStageTopID);
                break;
        }
        // Each shown stage gets its own icon here, unlike the kinds that go through First.
        return isShown ? id : 0;

        (int Week, int Top) Note(List<int> stages, int week, int top)
        {
            if (isListed)
                stages.Add(id);
            // Weekday and top id move independently: the first follows the last listed stage, the
            // second the last shown one. With listed stages 1, 2 and 3, of which 2 and 3 have no
            // model, the top id stays 1 while the weekday comes from 3.
            return (isListed ? stage.Week : week, isShown ? id : top);
        }
    }

    /// <summary>The first stage of a group brings its isle.</summary>
    int IsleFor(int id, int group)
    {
        var kind = Rules.CheckGroupStageType(group);
        int number = Rules.CheckGroupStageNO(kind, group), isle = Rules.CreateGroupIsLandID(number, kind);
        // The kind must be one for which GroupsOf has a dictionary, as null isn't handled here.
        var groups = GroupsOf(kind)!;
        if (!groups.TryGetValue(number, out var stages))
            groups[number] = stages = [];
        if (!stages.Contains(id))
            stages.Add(id);
        // The converted keys are left out of this list only; they remain in their group's list and
        // in GroupStageBaseIDList.
        if (!sManager.RegisteredStageIDList.Contains(id) && !GroupTypeConversionCollaboKeys.Contains(id))
            sManager.RegisteredStageIDList.Add(id);
        sManager.GroupStageBaseIDList[id] = Rules.GetGroupBaseStageID(group);
        // Subjugations have a signboard.
        if (kind == GroupStageType.Subjugation || sManager.CreatedGroupStageIDList.Contains(isle))
            return 0;
        // The stage was filed above before any return, so later stages of the group join its list
        // although they bring no icon.
        sManager.CreatedGroupStageIDList.Add(isle);
        return isle;
    }

    /// <summary>
    /// A new kind needs an arm here before IsleFor can file its stages; ForgetEvents then clears it
    /// without further change.
    /// </summary>
    Dictionary<int, List<int>>? GroupsOf(GroupStageType kind) => kind switch
    {
        GroupStageType.Group => sManager.GroupStageIDList,
        GroupStageType.Challenge => sManager.ChallengeStageIDList,
        GroupStageType.Subjugation => sManager.SubjugationStageIDList,
        GroupStageType.CandyCastle => sManager.CandyCastleStageIDList,
        GroupStageType.GroupExpansion => sManager.GroupExpansionStageIDList,
        GroupStageType.GroupRevision => sManager.GroupRevisionStageIDList,
        _ => null,
    };
}
