using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// The first state: a planned battle is loaded, or one that was interrupted is put together again.
public partial class QorBattleManager
{
    const float UncoverTime = 0.35f;

    IEnumerator startInitState()
    {
        poisonTable.CreateTable();
        ExpectStage(nowStageID);
        // There is no builder when the models were made elsewhere, for example in tests.
        if (bchara.Alive() is { } builder)
        {
            if (BattleRecord.friendInfo is { charaLevel: > 0 } friend)
                builder.CreateFriendAvatar(friend, 0);
            yield return StartRoutine(builder.CreatePetAvatar());
        }

        ResetBattle();
        yield return StartRoutine(loadBattleStage(nowStageID));
        if (resumeRecoveryFlag && !TakenUp.PutStageBack())
            yield break;

        yield return LoadUnits();
        // Some get up once more for each gift.
        PartyEffects.CountCopies();
        yield return InitializeUnits();
        drawStageClearTimeFlag = Tables.GetIntFromLabel("stagedatas", nowStageID, "stage_clear_time") == 1;
        Run.SelectStageClearTime = 0;
        PrepareWindows();
        playBattleBgm(nowWaveIndex);
        yield return StartRoutine(startBattleWarmup());
        if (nowWaveScr.Alive() is { } stage)
            yield return StartRoutine(stage.StartInitStage(nowWaveIndex));
        ShowEnemyArea();
        Garbage.MakeRoom();
        yield return null;

        if (resumeRecoveryFlag)
        {
            yield return StartRoutine(TakenUp.PutBack());
        }
        else
        {
            PartyEffects.Collect();
            PartyEffects.GiveHitPoints();
            changeBattleState(BattleState.Enter);
            StartRoutine(UncoverWhenDrawn());
        }

        // After the change on purpose: the state's first step sees the units without these buffs.
        setCostNavigatingTickets();
        StageBonuses.Collect();
        StageBonuses.ApplyDresses();
        StageBonuses.ShortenRest();
        battleMenuGUI_H.Alive()?.BunnerInit();
        battleMenuGUI_V.Alive()?.BunnerInit();
        battleSystemGUI.Alive()?.EnemyPopErrorLabel.Alive()?.Object.SetActive(false);
        if (App.IsDebugBuild)
            ReportMissingEnemies();
    }

    void ResetBattle()
    {
        Input.MultiTouch = true;
        (nowAreaNo, nowStageNo) = (nowStageID / 100, nowStageID % 100);
        Run.SelectBattleResult = QorDynamicStatusManager.BattleResult.None;
        PauseMenu.FreeButton();
        isWeakSpotHit = isTapUsed = isPartyHealed = resumeRecoveryFlag;
        kicksSentBack = 0;
        isCameraOut = QorOptionSettings.Instance?.GetOptionCameraOut() == true;
        // The snapshot has the values of a battle that is taken up again.
        if (!resumeRecoveryFlag)
        {
            ResetCounters();
            ResetRecord();
        }
        DressBonuses.Fill(BattleRecord);
        PrepareView();
    }

    /// <summary>Loads the units one after the other: the princess comes before the party that waits behind her, enemies last.</summary>
    IEnumerator LoadUnits()
    {
        battleCameraScr.SetAutoCameraToPlayerArea(0, false);
        if (nowWaveScr.Alive() is { } waves)
            waves.bgManager.Alive()?.ChangeBGMaterial(nowStageScr!.bgMaterialType, nowRankType);
        PlayCameraParticle(true);
        PauseMenu.IsOffered = true;
        yield return StartRoutine(startPreloadAssetBundles());
        battleMenuGUI_H.Alive()?.Init();
        battleMenuGUI_V.Alive()?.Init();
        if (nowWaveScr.Alive() is { } stage)
            yield return StartRoutine(stage.PreLoadingAllEnemyAssets());
        loadBattleStagePrincessResource();
        yield return StartRoutine(loadBattleStagePlayerResource());
        yield return StartRoutine(PrincessOrders.Load());
        battlePrincessSkillGUI.Alive()?.InitPrincessDressSkillData(resumeRecoveryFlag);
        battleNpcSkillGUI.Alive()?.InitBattleNpcSkillDisply(resumeRecoveryFlag);
        battleRouletteGUI.Alive()?.Open();
        yield return StartRoutine(loadBattleStageEnemyResource(resumeRecoveryFlag, nowStageLv));
        yield return StartRoutine(WaitPlayerPrincessNpcFriendCharacter());
        if (expansionUIAssetPaths.Length > 0)
            yield return StartRoutine(loadBattleExpansionUI([.. expansionUIAssetPaths]));
    }

    IEnumerator InitializeUnits()
    {
        SetInstallationEquipParam();
        calcAllEnemyBoundingBox();
        calcAllPlayerBoundingBox();
        for (var i = 0; i < playerUnits.Count; i++)
        {
            if (playerUnits[i].Alive() is QorPlayerBattleController2 unit)
                yield return StartRoutine(unit.NotifyBattleInitialize());
        }
        if (princessUnit.Alive() is { } princess)
            yield return StartRoutine(princess.NotifyBattleInitialize());
        ResetPlayerCharacterSkillSecondForce(true);
    }

    void ResetCounters()
    {
        Tickets.Clear();
        Frontier.Begin();
        Report.Begin();
    }

    void ResetRecord()
    {
        var battle = BattleRecord;
        battle.ResetData();
        Run.GetBattleFreeTicket = Run.GetBattleRedTicket = false;
        var ranks = User.GetStageClearData(Run.SelectStageID)?.Mission;
        if (battle.oldCompleteMissions is { } complete && ranks?.ElementAtOrDefault(Run.SelectStageLV - 1) is { } achieved)
        {
            for (var i = 0; i < Math.Min(complete.Length, achieved.Count); i++)
            {
                if (achieved[i] > 0)
                    complete[i] = 1;
            }
        }
        battle.InitializeForPerfectClearBonus();
    }

    void PrepareView()
    {
        if (QorSceneManager.Instance is { } scenes)
        {
            setGUIRotation(scenes.ScreenAcpect);
            battleCameraScr.SetScreenRotation(scenes.ScreenAcpect, false);
        }
        battleCameraScr.SetAllLimmit(true);
        QorCameraQuakeManager.Instance?.StopCameraQuake();
        SwitchElsaMariaShader();
    }

    void PrepareWindows()
    {
        if (battleStageGUI.Alive() is { } stageWindow)
        {
            var battle = BattleRecord;
            var wave = battle.GetWaveData(nowWaveIndex);
            var hasTiaras = CheckTiaraMode(nowWaveIndex);
            stageWindow.Init(wave?.totalHp ?? 0, wave?.nowHp ?? 0, CountCrowns(battle, hasTiaras), hasTiaras);
            stageWindow.SetPanelZ(false);
        }
        battleSystemGUI.Alive()?.Init();
        AllowLeaving();
        dispMask(false);
        if (!CheckForceTutorialFinish())
            battlePauseGUI.Alive()?.TutorialsSet();
        ShowGauges();
    }

    int CountCrowns(QorBattleData2 battle, bool hasTiaras) => CheckCoinSearch()
        ? hasTiaras ? battle.GetStageTiaraPutCount(nowWaveIndex) : battle.GetStageCoinPutCount(nowWaveIndex)
        : battle.CheckExWave(nowWaveIndex) ? battle.GetStageCoinPutCount(nowWaveIndex) : battle.GetStageCoinCountNotEx();

    /// <summary>Enables the buttons for retry and retreat in the battle's menus.</summary>
    void AllowLeaving()
    {
        var canRetry = CanRetry;
        var canLeave = CheckForceTutorialFinish();
        foreach (var menu in new[] { battleMenuGUI_H, battleMenuGUI_V })
        {
            menu.Alive()?.SetRetryButtonAccess(canRetry);
            menu.Alive()?.SetWorldButtonAccess(canLeave);
        }
        if (battleOverGUI.Alive() is { } over)
        {
            over.SetRetryButtonAccess(canRetry);
            over.SetWorldButtonAccess(canLeave);
            over.SetContinueButtonAccess(canLeave && CanContinue());
        }
    }

    /// <summary>
    /// Whether the battle can begin again from its own windows. Others are entered through the map, which takes their price, looks at their time, and
    /// tells how many tries are left.
    /// </summary>
    bool CanRetry => (Run.SelectBattleType is BattleType.NormalBattle or BattleType.Casino or BattleType.FrontierStage
        || !Enum.IsDefined(Run.SelectBattleType)) && Frontier.Kind != FrontierBattleType.Bonus;

    /// <summary>Apart from the tutorial: some stages have to be won at one go.</summary>
    bool CanContinue() =>
        !Run.isChallengeStage
        && Frontier.Kind != FrontierBattleType.Puzzle
        && Run.SelectBattleType != BattleType.CheckerBasters
        && !IsNotContinueStageID();

    internal void ShowGauges()
    {
        if (battleHpManagerGUI.Alive() is not { } gauges)
            return;
        gauges.Init();
        gauges.ShowWindow(true);
    }

    // A stage may have a place of its own to look at when its battle starts; afterwards its enemies count again.
    void ShowEnemyArea()
    {
        if (nowStageScr.Alive() is not { } stage)
            return;
        var area = battleCameraScr.GetEnemyArea();
        if (stage.waveStartCustomCameraTarget.Alive() is { } own)
            battleCameraScr.SetEnemyArea(own);
        battleCameraScr.SetAutoCameraToEnemyArea(0, stage.startCameraSize, false);
        battleCameraScr.SetEnemyArea(area);
    }

    /// <summary>By then the units stand there, and what is drawn for the first time has not held up anything that is seen.</summary>
    IEnumerator UncoverWhenDrawn()
    {
        yield return Wait.Seconds(coveredStageTime);
        Graphics.DrawBehindCover();
        yield return null;
        yield return null;
        Uncover();
    }

    internal static void Uncover()
    {
        QorFadeSingleton.Instance?.FadeIn(UncoverTime);
        QorPopUpManager.Instance?.DrawWaitCircle(false);
    }
}
