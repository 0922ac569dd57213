using System.Collections;

namespace Vantoria.Game.Screens.Older.Map;

// Requests of the map at its start and after an absence. One that returns here refused is not sent again, and the player has read so: the map opens
// without what it asked for, or, where that can't be, the title does.
public partial class QorStageSelect
{
    /// <summary>Seconds in the background after which everything is asked for again.</summary>
    const int LongAbsence = 300;

    static QorNetWorkManager Net => QorNetWorkManager.Instance;

    public void startInitState()
    {
        UIScr.SetGUIPos();
        var next = Run.GameStart || Run.ReGetStartGameData ? PHASE.GET_CHARACTER_INFO
            : Run.ReGetStartGamaData ? PHASE.RE_GET_FIRST_DATA
            : PHASE.GET_ALWAYS_DATA;
        if (next == PHASE.RE_GET_FIRST_DATA)
            Run.ReGetStartGamaData = false;
        changeStageSelectState(next);
    }

    void startGetCharacterInfo() => Net.GetCharacterMoive(_ => changeStageSelectState(PHASE.GET_FIRST_DATA));

    void startGetFirstData() => Net.GetStartGameData(Needed(FinGetStartGameData));

    void startReGetFirstData() => Net.ReGetStartGameData(Needed(FinGetStartGameData));

    void FinGetStartGameData()
    {
        Run.GameStart = Run.ReGetStartGameData = false;
        Run.SetLastGetFriendListTime();
        QorStageSelectMiscellaneous.SettleStartData();
        SettleInterrupted(goOn: () => changeStageSelectState(PHASE.GET_ALWAYS_DATA));
    }

    void startGetAlwaysData()
    {
        Rules.ChangeWorldMapBGM(true, null, true);
        QorPatchManager.Instance.CheckHashList();
        Net.WorldMap(Needed(() =>
        {
            TakeWorld();
            HelpList!.StartCerateHelpList();
            changeStageSelectState(PHASE.GET_USER_DECK);
        }));
    }

    void startGetUserDeck() => Net.GetUserDeck(Needed(() => changeStageSelectState(PHASE.GET_TICKER)));

    void startGetTicker() => Net.GetTicker(_ => changeStageSelectState(PHASE.UPDATE_PARAM));

    void startUpdateParam()
    {
        CreateModel(false);
        StartRoutine(WaitStartOpenEffectCheck());
    }

    /// <summary>The isles stand before they are seen.</summary>
    IEnumerator WaitStartOpenEffectCheck()
    {
        yield return WaitClearedQuests();
        // Their letters count, too.
        UpdateParamater();
        InitStageIcon();
        SetStartStagePotition();
        while (WaitCreateEventStage || QorPatchManager.Instance.GetProgressCount() > 0 || IsDressing(Princess) || IsDressing(Player))
            yield return null;
        StartAreas();
        UIScr.TickerController.SetupTicker();
        QorPopUpManager.Instance.DrawWaitCircle(false);
        Garbage.MakeRoom();
        Fades.FadeIn(Run.FadeTime);
        Device.Notifications.IsQuiet = false;
        yield return Wait.Seconds(Run.FadeTime);
        isSceneInit = false;
        UIScr.UpdateAllButtonState(true);
        CheckNextStageEffect();

        static bool IsDressing(QorAvatar? figure) => figure.Alive()?.CheckLoading() == false;
    }

    /// <summary>Applies the server's data about the world.</summary>
    void TakeWorld()
    {
        Rules.SetTimeOffset(true);
        WorldMapInitStartTime = Rules.GetOffsetNowClientTime();
        Rules.CheckOpenTechnicalBattle(this);
        // Thanks for help are tickets, too.
        Run.GetBattleFreeTicket |= Run.FriendRequstCount != 0;
        PremiumSlotLimitTime.Clear();
        if (Run.DrawSlotLimit && QorOptionSettings.Instance.IsShowSlotInfoPopup())
            PremiumSlotLimitTime.AddRange(QorStageSelectDecision.EndingDraws);
        Run.DrawSlotLimit = false;
    }

    /// <summary>Announces newly completed quests. Quests completed before this map was first opened don't count as new.</summary>
    IEnumerator WaitClearedQuests()
    {
        ErrorCode? answer = null;
        QorNetWorkAPI.Instance.GetQuestListData(eCode => answer = eCode);
        while (answer == null)
            yield return null;
        if (answer == ErrorCode.s_OK)
            GetClearQuestIDList();
    }

    void GetClearQuestIDList()
    {
        var told = SlotMark.ToldQuests.Values;
        int[] cleared = [.. Run.questListData?.Cleared ?? []];
        if (told.Length > 0)
            ClearQuestList.AddRange(cleared.Except(told).Where(quest => Tables.GetIntFromLabel("mst_quests", quest, "mPopupFlag") == 1));
        // Never empty: an empty value would count as a first visit.
        SlotMark.ToldQuests.Values = [0, .. cleared];
    }

    IEnumerator CheckResume()
    {
        QorCollaborationManager.Instance.Alive()?.CheckAllUrlSchemeLaunch();
        if (Math.Abs(Clock.Unix - ResumeTime) <= LongAbsence)
            yield break;
        yield return QorPatchManager.Instance.StartRoutine(QorPatchManager.Instance.WaitCheckHashList());
        if (StagePhase == PHASE.ADD_SCENE)
            AfterResume = true;
        else
            Net.WorldMap(FinReGetStageInfo);
    }

    void FinReGetStageInfo(ErrorCode eCode)
    {
        if (eCode != ErrorCode.s_OK)
            return;
        // Meanwhile other draws may be about to end.
        Run.DrawSlotLimit = true;
        TakeWorld();
        StartRoutine(UpdateResumeScene());
    }

    /// <summary>Events may have come and gone.</summary>
    IEnumerator UpdateResumeScene()
    {
        AfterResume = false;
        RecycleVisitors();
        foreach (var isle in DstroyEventList)
            Destroy(isle);
        DstroyEventList.Clear();
        EventStageIcon.Clear();
        EventStageID.Clear();
        EventStageIDList.Clear();
        StageIconBaseScript.EventStageIconTable.Clear();
        StageIconBaseScript.EventAreaIconController.Clear();
        DraeEventInfoMark = false;
        Mover.ReSetEventGUI();
        InitStageIcon();
        while (WaitCreateEventStage)
            yield return null;
        StartAreas();
        // Nothing opens behind a question or a page of help. Its answer may lead away from the map.
        while (QorPopUpManager.Instance.CheckDrawPopUp())
            yield return null;
        if (!SceneMove)
            CheckNextStageEffect();
    }
}
