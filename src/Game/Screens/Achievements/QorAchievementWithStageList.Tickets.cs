/*
 * Fills the shared list window with sources of tickets under three tabs: level feats, open stages,
 * and feats tied to map places. ShowGuide builds the entries and hands them to Show; stages become
 * entries in StageWithTicket, which relies on the rank scan in StageBonusTicketType. A tapped
 * entry with a stage number comes back through Feats.Leave to TapNextButton, which closes the
 * guide and moves the map there. The last tab is kept in guide, so that a return from the ranks
 * can reopen it.
 */
namespace Vantoria.Game.Screens.Achievements;

// The guide: levels, stages and feats that still pay a ticket.
public partial class QorAchievementWithStageList
{
    const int FirstTicket = 950000, Tickets = 100;

    /// <summary>Lower numbers are isles.</summary>
    const int FirstStage = 101;

    const int MissionsOfRank = 3;

    const int ClosedText = 20000135;

    enum DialogType
    {
        LEVEL = 0,
        TICKET = 1,
        ACHIVEMENT = 2,
    }

    enum TicketGetType
    {
        TICKET_NOT_GET = 0,
        TICKET_ALL_GET = 1,
        TICKET_NONE = 2,
    }

    DialogType guide;

    /// <summary>
    /// Both flags are cleared first, so that TapBackButton later goes back to the map and not to
    /// the ranks or the subjugation page.
    /// </summary>
    public void StartDrawTicketGuideStageList()
    {
        (isSubjugationSTage, isRankList) = (false, false);
        Open(isGuide: true);
        // Whoever comes back from a stage finds the page that led to it.
        ShowGuide(sManager.OldPhase == STAGE_PHASE.RANK_LIST ? guide : DialogType.LEVEL);
    }

    public void TapDialogTab(SceneObject tab)
    {
        if (!tPosition.Enabled && !Feats.detailWindow.isEnable)
            ShowGuide((DialogType)dialogTabArray.IndexOf(tab));
    }

    void ShowGuide(DialogType kind)
    {
        guide = kind;
        dialogTabArray.Show((int)kind);
        Feats.Leave = TapNextButton;
        Show(GuideTitle, kind switch
        {
            DialogType.LEVEL => AchievementListContents.Of(Achievements.LvUpAchievementIDList).Where(one => one.Gifts.Any(IsTicket)),
            DialogType.TICKET => Achievements.TicketGuideIDList.Where(IsOpenStage).Select(StageWithTicket).OfType<AchievementListContents>(),
            _ => Achievements.AchievementWithStageIDList.SelectMany(place => AchievementListContents.Of(place.Value)
                .Where(one => one.Gifts.Any(IsTicket))
                .Select(one => (Place: place.Key, Feat: one))).DistinctBy(one => one.Feat.ID).Select(one =>
                {
                    // The list window opens details for stageID 0 and calls Leave for other
                    // numbers, so the place is written here. A feat found under several places is
                    // kept once, with the first of them.
                    one.Feat.stageID = one.Place;
                    return one.Feat;
                }),
        }, areStages: kind == DialogType.TICKET);
    }

    /// <summary>
    /// True for 950000 to 950099; 950100 gives 100 and fails.
    /// </summary>
    static bool IsTicket(int item) => item - FirstTicket is >= 0 and < Tickets;

    /// <summary>Null when its missions pay none.</summary>
    static AchievementListContents? StageWithTicket(int stage)
    {
        var state = StageBonusTicketType(stage, out var at, out var ticket);
        return state == TicketGetType.TICKET_NONE ? null : new(stage, at, ticket)
        {
            isCleared = state == TicketGetType.TICKET_ALL_GET,
            myRecordSort = Tables.GetIntFromLabel("perfectclearbonus", stage, "ticket_sort"),
        };
    }

    /// <param name="at">The rank that pays the ticket.</param>
    /// <param name="ticket">The next one, or the last when all are earned.</param>
    static TicketGetType StageBonusTicketType(int stage, out int at, out int ticket)
    {
        at = ticket = 0;
        // The flags allow 15, 10 or 5 ranks and the limit may cut that: open_flg_rank6 with a
        // limit of 8 gives 8.
        var highest = Math.Min(Tables.GetIntFromLabel("stagedatas", stage, "open_flg_rank11") == 1 ? 15
            : Tables.GetIntFromLabel("stagedatas", stage, "open_flg_rank6") == 1 ? 10 : 5, QorStageAdjuster.Instance.getLimitRank(stage));
        var missions = User.GetStageClearData(stage)?.Mission;
        for (var rank = 1; rank <= highest; rank++)
        {
            if (Tables.GetIntFromLabel("perfectclearbonus", stage, "clearbonus_rank" + rank) is var bonus && !IsTicket(bonus))
                continue;
            (at, ticket) = (rank, bonus);
            // Missing data gives null, which differs from 3, so a rank without records counts as
            // not earned. With tickets at ranks 2 and 4 and only rank 2 complete, the scan stops
            // here with at = 4.
            if (missions?.ElementAtOrDefault(rank - 1)?.Take(MissionsOfRank).Count(done => done != 0) != MissionsOfRank)
                return TicketGetType.TICKET_NOT_GET;
        }
        // A ticket still at 0 means that no rank in reach pays one; otherwise it holds that of the
        // highest such rank.
        return ticket == 0 ? TicketGetType.TICKET_NONE : TicketGetType.TICKET_ALL_GET;
    }

    /// <summary>The player can go there now.</summary>
    static bool IsOpenStage(int stage)
    {
        // Ordinary stages are looked up by area: 203 / 100 gives key 2. Event stages need a
        // time_limit above 0, and those of type ClearTwoTime must not have passed their clear
        // check.
        var isOpen = !Rules.IsEventStage(stage)
            ? Run.OpenStageList.GetValueOrDefault(stage / 100)?.Contains(stage) == true
            : Rules.GetEventStageData(stage) is { } visitor && visitor.Int("time_limit", 1) > 0
                && !(visitor.Int("event_type") == (int)EventStageType.ClearTwoTime && Rules.CheckClearTwoTimeStageClear(visitor));
        // The stage named by clear_stage_id must also have an OpenRank above 1; 0 there asks for
        // nothing.
        return isOpen && (Tables.GetIntFromLabel("stagedatas", stage, "clear_stage_id") is var before
            && (before == 0 || User.GetStageClearData(before) is { OpenRank: > 1 }));
    }

    void TapNextButton(AchievementListContents stage)
    {
        if (tPosition.Enabled)
            return;
        // A stage whose time was bought, or is still to be bought, leads to its offer.
        if (Rules.GetEventStageData(stage.stageID) is { } visitor && visitor.Int("event_type") != (int)EventStageType.CoinDungeon
            && StageTime.Of(visitor, sManager.WorldMapInitStartTime) is { Minutes: < 1 })
        {
            // The guide stays open behind this message, since Close has not run yet.
            QorPopUpManager.Instance.CreateDialog(Core.Enums.DialogType.OK, _ => QorPopUpManager.Instance.RemoveDialog(), ClosedText, null);
            return;
        }
        Close();
        sManager.UpdateMask(false);
        sManager.UpdateDragStageState(true);
        sManager.sController.ReturnToMap();
        sManager.sController.eventReturn.SetBeforeRankListPhaseOnce(STAGE_PHASE.TICKET_GUIDE_POPUP);
        // A feat of an isle leads to the isle, and chooses none of its stages.
        sManager.StageIconBaseMoveManager.GoFromList(stage.stageID, stage.stageID < FirstStage ? 0 : stage.stageID);
    }
}
