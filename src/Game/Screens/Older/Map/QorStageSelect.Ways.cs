using STAGE_TYPE = Vantoria.Game.Screens.StageMap.QorStageSelectList.STAGE_TYPE;

namespace Vantoria.Game.Screens.Older.Map;

// Screens between a stage and its battle, the lists of stages, and the way back from all of them.
public partial class QorStageSelect
{
    const int EventsTitle = 2002122;

    /// <summary>Seconds after closing a window in which a double tap doesn't open the menu.</summary>
    const float MenuLock = 0.3f;

    internal bool HasNeededMember => QorStageSelectBattle.HasMember(StageNeedNPC) && User.CharaInfo!.partyNpcIds.Contains(StageNeedNPC);

    void UpdateNeedCoinPopUp(int coin, bool isSecond)
    {
        (StageNeedCoin, EventStageisSecond) = (coin, isSecond);
        changeStageSelectState(PHASE.NEED_COIN);
    }

    void startNeedCoin()
    {
        Cover(PHASE.NEED_COIN);
        NeedCoin!.EnabledNeedCoinPopUp();
        NeedCoin!.SetUp(StageNeedCoin, EventStageisSecond);
    }

    public void closeNeedCoinPopUp() => NeedCoin!.ClosePopUp(TapBackButtonType.NONE);

    void UpdateNeedNPCPopUp(int npc)
    {
        StageNeedNPC = npc;
        changeStageSelectState(PHASE.NEED_NPC);
    }

    void startNeedNPC()
    {
        Cover(PHASE.NEED_NPC);
        NeedNPCPopUp.Show();
    }

    /// <summary>A stage that is open only for a while says so first.</summary>
    void startLimitCheck()
    {
        Cover(PHASE.LIMIT_CHECK);
        FirstBillingCampaignInfoPopUp!.Show();
    }

    void gotoNPC()
    {
        Uncover();
        AskForMember();
    }

    /// <summary>The stages that take turns, or are of one kind.</summary>
    void startStageSelectList()
    {
        OpenList(PHASE.STAGE_SELECT_LIST, ListStageType switch
        {
            STAGE_TYPE.WEAK => QorStageSelectController.WeakTitleID[WeakStageWeak],
            STAGE_TYPE.LIMIT => QorStageSelectController.LimitTitleID[LimitStageWeak],
            STAGE_TYPE.PREVIEW => QorStageSelectController.PreviewTitle,
            STAGE_TYPE.MVPBOSS => QorStageSelectController.BossTitle,
            _ => QorStageSelectController.AwakeningTitle,
        });
        StageSelectList!.Open(ListStageType);
    }

    void startEventStageList()
    {
        OpenList(PHASE.EVENT_STAGE_LIST, EventsTitle);
        EventStageList!.Open();
    }

    /// <summary>Goes back one step.</summary>
    public void TapBattlePlanBackButton()
    {
        menuOpenLockTime = Time.Now + MenuLock;
        switch (StagePhase)
        {
            case PHASE.EVENT_STAGE_LIST:
                EventStageList!.Close();
                ReturnToMap();
                break;
            case PHASE.STAGE_SELECT_LIST:
                StageSelectList!.CloseSelectStageList();
                ReturnToMap();
                break;
            case PHASE.SELECT_BACKER:
                WindowType = WINDOW_TYPE.NONE;
                SlidePlan(PlanHelpers, PlanAway);
                SelectBacker.Alive()?.StopBaseMove();
                MoveLevelBase = isTreasureShipStage = isMVPBossStage = false;
                ReturnToMap();
                break;
            case PHASE.PARTY_INFO:
                WindowType = WINDOW_TYPE.HELPER;
                changeStageSelectState(PHASE.SELECT_BACKER);
                ReturnToHelpers();
                break;
        }
    }

    /// <summary>All windows over the isles are closed: the player can act, or the next queued notice opens.</summary>
    internal override void ReturnToMap()
    {
        Uncover();
        HideBackButton();
        UIScr.UpdateMenuButtonState(true);
        if (WaitResumePopUp)
        {
            WaitResumePopUp = false;
            StagePhase = PHASE.SELECT_STAGE;
            CheckNextStageEffect();
        }
        else
            changeStageSelectState(PHASE.SELECT_STAGE);
    }

    void AskForMember()
    {
        if (ChosenStage.MemberFor(Run.SelectStageID) is not 0 and var member)
            UpdateNeedNPCPopUp(member);
        else
            UpdateLevelBase();
    }

    void OpenList(PHASE list, int title)
    {
        Cover(list);
        UIScr.UpdateMenuButtonState(false);
        UIScr.UpdateDragStageState(false);
        ShowBackButton(title);
    }

    /// <summary>Covers the isles: they get no taps, and automatic effects wait.</summary>
    void Cover(PHASE by)
    {
        PopUpPhase = by;
        UpdateMask(true);
    }

    void Uncover()
    {
        PopUpPhase = PHASE.NONE;
        UpdateMask(false);
    }
}
