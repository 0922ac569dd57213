/*
 * Lays notice cards over the map and takes them away again. PopUpPhase picks the card; Tell covers
 * the map, locks the buttons and shows it, and CardLeft undoes the cover and the lock. Newly
 * opened technical ranks go their own way: startOpenRank6 shows the first waiting entry, and
 * startCloseRank6 notes it as seen and may set OpenStageType to RANK6, from which startOpenStage
 * plays the effect on the map.
 */
using OPEN_STAGE_TYPE = Vantoria.Game.Data.Running.QorDynamicStatusManager.OPEN_STAGE_TYPE;

namespace Vantoria.Game.Screens.Older.Map;

// Announcements in front of the isles. The cards are those of the newer map.
public partial class QorStageSelect
{
    /// <summary>Index of the first technical battle.</summary>
    const int FirstTechnicalRank = QorRankListController.TecnicalStart;

    /// <summary>The front card; null when the phase has none.</summary>
    internal MapNotice? Notice => PopUpPhase switch
    {
        PHASE.OPEN_RANK6 => OpenRank6NoticePopUp,
        PHASE.NEED_NPC => NeedNPCPopUp,
        PHASE.LIMIT_CHECK => FirstBillingCampaignInfoPopUp,
        _ => NoticeOf(PopUpPhase),
    };

    /// <summary>
    /// Several phases share a card, so the card alone doesn't tell which announcement is in front;
    /// PopUpPhase does.
    /// </summary>
    MapNotice? NoticeOf(PHASE phase) => phase switch
    {
        PHASE.ADMIN_MESSAGE or PHASE.REQUEST_COUNT or PHASE.NEW_INFO_NUM => AdminPopUp,
        PHASE.LOGIN_BONUS or PHASE.SSS_BONUS_CHECK => LoginBonus,
        PHASE.FRIEND_REQUEST => AddFriend,
        PHASE.COLLABORATION => CollaborationPopUp,
        PHASE.GET_FREE_TICKET or PHASE.GET_RED_TICKET => BonusPopUp,
        PHASE.PREMIUM_SLOT_LIMIT => PremiumSlotLimitPopUp,
        PHASE.TICKET_TUTORIAL => FirstBillingCampaignInfoPopUp,
        PHASE.QUEST_CLEAR => SNSPopUp,
        PHASE.DRAW_LIMIT_USED => LimitStageUsedPopUp,
        _ => null,
    };

    /// <summary>
    /// Told comes last because it removes the very quest that SetSNS has just read from
    /// ClearQuestList. That list must not be empty in phase QUEST_CLEAR.
    /// </summary>
    void Tell(PHASE phase, MapNotice notice)
    {
        Cover(phase);
        UIScr.UpdateAllButtonState(false);
        if (phase == PHASE.QUEST_CLEAR)
            SNSPopUp.SetSNS(ClearQuestList[0]);
        else
            notice.Show();
        Told(phase);
    }

    /// <summary>Marks the announcement as shown.</summary>
    void Told(PHASE phase)
    {
        // One cleared quest goes per card, so three quests need three announcements. Phases not
        // named here leave nothing to remove.
        switch (phase)
        {
            case PHASE.QUEST_CLEAR: ClearQuestList.RemoveAt(0); break;
            case PHASE.PREMIUM_SLOT_LIMIT: PremiumSlotLimitTime.Clear(); break;
        }
    }

    /// <summary>
    /// The list needs at least one entry. It stays there while the card is up, since
    /// startCloseRank6 reads it again.
    /// </summary>
    public void startOpenRank6()
    {
        Cover(PHASE.OPEN_RANK6);
        UIScr.UpdateAllButtonState(false);
        OpenRank6NoticePopUp!.EnabledOpenRank6NoticePopUp();
        OpenRank6NoticePopUp!.SetText(TechnicalBattleOoenNoticeList[0], _isTecnical: true);
    }

    /// <summary>The new ranks are seen next, unless the last battle has opened more than them.</summary>
    public void startCloseRank6()
    {
        // A tap while the card is turning is dropped, so no entry is noted or removed twice.
        if (OpenRank6NoticePopUp!.IsTurning)
            return;
        var opened = TechnicalBattleOoenNoticeList;
        // With three entries, skipping notes all three as seen; otherwise one is noted and two
        // still wait for their cards.
        var told = OpenRank6NoticePopUp!.IsSkipList() ? opened.Count : 1;
        foreach (var id in opened.Take(told))
            User.SetTechnicalBattleOoenNotice(id);
        if (Run.OpenStageType == OPEN_STAGE_TYPE.NONE)
        {
            // An event's entry is a stage already; any other is an area, whose first stage is
            // taken: 12 becomes 1201. This must happen before RemoveRange, which takes opened[0]
            // away.
            var stage = Rules.IsEventStage(opened[0]) ? opened[0] : opened[0] * 100 + 1;
            (Run.SelectStageID, Run.SelectStageLV, Run.OpenStageType) = (stage, FirstTechnicalRank, OPEN_STAGE_TYPE.RANK6);
            User.SetSelectStageID(stage);
        }
        opened.RemoveRange(0, told);
        // The card's position is handed on only when a single entry was told; after several, Close
        // gets null.
        Close(told == 1 ? OpenRank6NoticePopUp.tPosition : null, OpenRank6NoticePopUp!.DisabledOpenRank6NoticePopUp);
    }

    protected override void CardLeft()
    {
        Uncover();
        UIScr.UpdateAllButtonState(true);
    }

    /// <summary>
    /// Undoes what Tell has covered and locked, then goes on to the next effect, so that a card
    /// with nothing to show doesn't hold up the chain.
    /// </summary>
    internal override void NothingToShow()
    {
        CardLeft();
        CheckNextStageEffect();
    }
}
