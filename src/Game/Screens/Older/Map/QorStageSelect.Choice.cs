using STAGE_TYPE = Vantoria.Game.Screens.StageMap.QorStageSelectList.STAGE_TYPE;

namespace Vantoria.Game.Screens.Older.Map;

// From the resting map to a stage and one of its ranks.
public partial class QorStageSelect
{
    const int TimeIsOver = 20000080;

    /// <summary>Seconds until the ranks are at their place.</summary>
    const float RanksTime = 0.3f;

    QorStageIconBaseMoveController Mover => StageIconBaseMoveController;

    /// <summary>First rank of the visible page.</summary>
    internal int FirstRank => Mover.BattleType == QorStageIconBaseMoveController.BATTLE_TYPE.SURVIVAL ? QorRankListController.TecnicalStart + 1 : 1;

    /// <summary>Nothing moves, and neither menu nor help lies over the stages.</summary>
    bool CanChoose => !SceneMove && !Mover.MoveStage && !MoveLevelBase && MenuState == MENU_STATE.CLOSE && HelpState == MENU_STATE.CLOSE
        && StagePhase is >= PHASE.MOVE_SHIP and <= PHASE.SSS_BONUS_CHECK;

    void startStageSelect()
    {
        Run.SelectBattleResult = QorDynamicStatusManager.BattleResult.None;
        UIScr.UpdateDragStageState(MenuState == MENU_STATE.CLOSE);
        // A room above the map was opened from the battle plan, which is still there.
        if (WindowType != WINDOW_TYPE.NONE)
            changeStageSelectState(WindowType == WINDOW_TYPE.PARTY ? PHASE.PARTY_INFO : PHASE.SELECT_BACKER);
    }

    public void TapStageButton(SceneObject button) => TapStageButton(button.Name);

    public void TapStageButton(string ID)
    {
        if (CanChoose)
            SetSelectStageInfo(NumberIn(ID));
    }

    public void TapEventStageButton(SceneObject button) => TapEventStageIDButton(button.Name);

    /// <summary>Called by a stage, or by the button for stages that take turns.</summary>
    public void TapEventStageIDButton(string ID)
    {
        if (!CanChoose)
            return;
        var stage = NumberIn(ID);
        ListStageType = stage == WeakButtonID ? STAGE_TYPE.WEAK : stage == LimitButtonID ? STAGE_TYPE.LIMIT : KindButtons.GetValueOrDefault(stage);
        if (ListStageType != STAGE_TYPE.NONE)
        {
            var top = TopOf(ListStageType);
            StandAt(top);
            User.SetSelectStageID(top);
            changeStageSelectState(PHASE.STAGE_SELECT_LIST);
        }
        else
            ChooseEvent(stage);
    }

    void ChooseEvent(int stage)
    {
        if (ChosenStage.EventOf(stage) is { } told && told.Int("event_type") == (int)EventStageType.Guerrilla && told.Int("time_limit") < 1)
            QorPopUpManager.Instance.CreateDialog(DialogType.OK, LVisnotEnough, TimeIsOver, null);
        else
            SetSelectEventStageInfo(stage);
    }

    /// <summary>A stage of the isles. A ship that lies over it is meant in its place.</summary>
    void SetSelectStageInfo(int sID)
    {
        if (User.GetStageClearData(sID) is not { Open: true })
            return;
        Choose(sID);
        StandAt(sID);
        isMVPBossStage = MVPBossStageID.Contains(sID);
        isTreasureShipStage = TreasureEventID.TryGetValue(sID, out var ship);
        if (isTreasureShipStage)
        {
            ChosenStage.Take(ship);
            Run.SelectStory = "";
        }
        UpdateLevelBase();
    }

    void SetSelectEventStageInfo(int sID)
    {
        Choose(sID);
        isMVPBossStage = isTreasureShipStage = false;
        if (!NotUpdateModelPos)
            StandAt(sID);
        NotUpdateModelPos = false;
        if (Run.SelectBattleType == BattleType.Guerrilla)
        {
            Run.SelectStageWeek = ChosenStage.EventOf(sID)!.Int("weekday");
            changeStageSelectState(PHASE.LIMIT_CHECK);
        }
        else
            AskForMember();
    }

    /// <summary>Brings the ranks in. On board of a ship there is only one.</summary>
    public void UpdateLevelBase()
    {
        if (isTreasureShipStage)
        {
            TapStageStartButton("LevelBase1");
            return;
        }
        // The card before them is gone: the isles can be dragged, and others chosen.
        if (StagePhase is PHASE.NEED_NPC or PHASE.LIMIT_CHECK)
            changeStageSelectState(PHASE.LEVEL_SELECT);
        Run.SelectStageLV = 1;
        MoveLevelBase = true;
        UIScr.UpdateLevelBase();
        if (LevelState == MENU_STATE.CLOSE)
            UIScr.OpenLevelBase(true);
        LevelState = MENU_STATE.OPEN;
        CallLater(nameof(WaitLevelBaseMove), RanksTime);
    }

    void WaitLevelBaseMove() => MoveLevelBase = false;

    /// <summary>The finger lifts from the sea between the isles.</summary>
    public void TapStageSelectBG()
    {
        if (SceneMove || Mover.MoveStage || MoveLevelBase)
            return;
        if (LevelState == MENU_STATE.OPEN)
            CloseLevelBaseForDrag();
        else
            Mover.TapHitArea();
    }

    void PutRanksAway()
    {
        LevelState = MENU_STATE.CLOSE;
        UIScr.CloseLevelBase();
    }

    public void CloseLevelBaseForDrag()
    {
        PutRanksAway();
        // After an opening of ranks, further announcements follow.
        if (StagePhase != PHASE.OPEN_STAGE)
            changeStageSelectState(PHASE.SELECT_STAGE);
    }

    public void TapCloseLevelBase()
    {
        CloseLevelBaseForDrag();
        UIScr.UpdateMenuButtonState(true);
        Mover.TapScreen = isTreasureShipStage = isMVPBossStage = false;
    }

    public void TapStageStartButton(SceneObject button) => TapStageStartButton(button.Name);

    /// <summary>The price of the rank, then the choice of a helper.</summary>
    public void TapStageStartButton(string ID)
    {
        Run.SelectStageLV = NumberIn(ID);
        if (Run.SelectStageLV == 1 && !isTreasureShipStage)
            ChosenStage.TakeStory(Run.SelectStageID);
        else
            Run.SelectStory = "";
        PutRanksAway();
        var price = ChosenStage.PriceOf(Run.SelectStageID, Run.SelectStageLV);
        Run.eventStagePrice = price;
        if (price == 0)
            TapSelectBacker();
        else
            UpdateNeedCoinPopUp(price, ChosenStage.EventOf(Run.SelectStageID) is { } told
                && told.Int("event_type") == (int)EventStageType.Guerrilla && told.Int("second_time") == 1);
    }

    /// <summary>The result of the last battle was left with the wish to play the stage again.</summary>
    void GoOnceMore()
    {
        var (stage, rank) = (Run.retrySelectStageID, Run.retrySelectStageLV);
        Run.SetRetryStage(0, 0);
        if (stage == 0)
            return;
        if (!HasEvent(stage))
        {
            // The isle has left while the player was there.
            QorPopUpManager.Instance.Hint((int)ErrorCode.e_NoPlayableTimeSelectStageError);
            return;
        }
        Choose(stage);
        if (ChosenStage.MemberFor(stage) is not 0 and var member)
            StageNeedNPC = member;
        TapStageStartButton("LevelBase" + rank);
    }

    /// <summary>Opens the information about the stage from the server and from friends, before its ranks.</summary>
    public void TapStageInfoButton()
    {
        if (LevelState != MENU_STATE.OPEN || MoveLevelBase || QorPopUpManager.Instance.CheckDrawPopUp())
            return;
        var stage = Run.SelectStageID;
        QorNetWorkAPI.Instance.GetStageDetail(stage / 100, stage % 100, (int)Run.SelectBattleType, code =>
        {
            // The player may have gone on meanwhile.
            if (code != ErrorCode.s_OK || LevelState != MENU_STATE.OPEN || Run.SelectStageID != stage)
                return;
            if (isMVPBossStage)
                MVPStageInfo.Init();
            else
                StageInfo.Init();
        });
    }

    /// <summary>The back key. False when nothing is told of a stage.</summary>
    internal bool CloseStageInfo() => StageInfo.GoBack() || MVPStageInfo.GoBack();

    void Choose(int stage)
    {
        ChosenStage.Forget();
        ChosenStage.Take(stage);
        (SelectStageID, EventStageisSecond, StageNeedNPC) = (stage, false, -1);
        ChosenStage.TakeRatio(stage);
        ChosenStage.TakeStory(stage);
        User.SetSelectStageID(stage);
        Mover.SetSelectAreaID(stage);
        UIScr.UpdateMenuButtonState(false);
        changeStageSelectState(PHASE.LEVEL_SELECT);
    }

    /// <summary>Names of icons and ranks hold their number.</summary>
    static int NumberIn(string name) => int.TryParse(name.Replace("Button", "").Replace("LevelBase", ""), out var number) ? number : 0;
}
