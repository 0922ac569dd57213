using System.Collections;
using PrincessType = Vantoria.Game.Battle.Units.Princess.QorPrincessBattleController2.PrincessType;

namespace Vantoria.Game.Battle.Manager;

/// <summary>The player leaves the battle, or begins it anew: it is reported and taken down.</summary>
internal sealed class BattleExit(QorBattleManager battle)
{
    readonly BattleField field = battle.Field;

    /// <summary>Enables the buttons for leaving and trying again in the battle's menus, as far as this battle allows it.</summary>
    public void Offer()
    {
        var canRetry = CanRetry;
        var canLeave = battle.CheckForceTutorialFinish();
        foreach (var menu in new[] { battle.battleMenuGUI_H, battle.battleMenuGUI_V })
        {
            menu.Alive()?.SetRetryButtonAccess(canRetry);
            menu.Alive()?.SetWorldButtonAccess(canLeave);
        }
        if (battle.battleOverGUI.Alive() is { } over)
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
        || !Enum.IsDefined(Run.SelectBattleType)) && battle.Frontier.Kind != FrontierBattleType.Bonus;

    /// <summary>Apart from the tutorial: some stages have to be won at one go.</summary>
    bool CanContinue() =>
        !Run.isChallengeStage
        && battle.Frontier.Kind != FrontierBattleType.Puzzle
        && Run.SelectBattleType != BattleType.CheckerBasters
        && !IsWonAtOneGo();

    bool IsWonAtOneGo() =>
        Tables.Alive()?.GetIntArrayFromTextStartupData(battle.NOT_CONTINUE_STAGE_ID, '$') is { } stages && stages.Contains(Run.SelectStageID);

    // Other routines of the battle must not run at the same time.
    public void Retry()
    {
        battle.StandStill();
        battle.StartRoutine(BeginAnew());
    }

    public void Leave()
    {
        battle.StandStill();
        battle.StartRoutine(LeaveScene());
    }

    IEnumerator BeginAnew()
    {
        if (battle.battleStageGUI.Alive() is { } counters)
        {
            counters.ShowWindow(false);
            battle.battleClearGUI.Alive()?.ResetExp();
            battle.battlePrincessSkillGUI.Alive()?.ClearConditionCount(PrincessType.Player);
            battle.battlePrincessSkillGUI.Alive()?.ClearConditionCount(PrincessType.Friend);
        }
        battle.battleHpManagerGUI.Alive()?.ShowWindow(false);
        battle.Report.retries++;
        yield return FadeOutWithTip();
        if (battle.drawStageClearTimeFlag && battle.battleStageCrearTimeGUI.Alive() is { } clearTime)
        {
            clearTime.ShowWindow(false);
            clearTime.StopMeasurement();
            clearTime.ClearDisabledClearTimeFlag();
            clearTime.ResetTimeLabelSize();
        }
        battle.Tickets.KeepAimingGuide();
        if (!battle.Plan.IsTest)
            yield return battle.StartRoutine(battle.Report.SendAbort());
        if (battle.Plan.IsTest || Run.BattleData.IsSuccess())
        {
            TellOfRetry();
            TakeDown(isOver: true);
            battle.Report.retries = 0;
            // Taking it down has ended this routine, too.
            battle.StartRoutine(PlanAnew());
        }
        else
        {
            battle.battleScene.Alive()?.GoMapSelect();
        }
    }

    IEnumerator PlanAnew()
    {
        yield return Wait.FrameEnd;
        yield return battle.StartRoutine(battle.Plan.AskAgain());
        if (!Run.BattleData.IsSuccess())
        {
            battle.battleScene.Alive()?.GoMapSelect();
            yield break;
        }
        battle.Keeper.KeepPlan();
        battle.StartBattle(Run.SelectStageID, Run.SelectStageLV, 0, false);
    }

    /// <summary>To the treasures after a victory, otherwise to the map.</summary>
    public IEnumerator LeaveScene()
    {
        QorBattleResume.Instance.Alive()?.EndResumeProcess(User.SelectSlot);
        if (!battle.resultWin)
            QorSoundManager2.Instance.Alive()?.StopBgm(BattleMusic.FadeTime);
        QorPopUpManager.Instance.Alive()?.DrawWaitCircle(true);
        yield return FadeOutWithTip();
        QorAvatarManager.Instance.Alive()?.DestroyAvatar("friend");
        if (!battle.resultWin && !battle.Plan.IsTest)
            yield return battle.StartRoutine(battle.Report.SendAbort());
        TakeDown(isOver: true);
        Input.MultiTouch = false;
        battle.StartRoutine(ChangeScreen());
    }

    IEnumerator FadeOutWithTip()
    {
        if (QorFadeSingleton.Instance.Alive() is { } fade)
            yield return battle.StartRoutine(fade.WaitTipsOut(Run.FadeTime, true));
    }

    IEnumerator ChangeScreen()
    {
        yield return null;
        battle.battleScene.Alive()?.GoMapSelect();
    }

    /// <summary>Ends the battle or the preview. Does nothing without one.</summary>
    /// <param name="isOver">False when the caller itself is a routine of the manager, and goes on with another stage.</param>
    public void TakeDown(bool isOver)
    {
        battle.Tutorial.endTutorial();
        battle.StopCoroutineForAutoNPC();
        if (isOver)
            battle.StandStill();
        QorLayerCollisionMatrixManager.Instance.SetDefaultLayerCollisionMatrixDatas();
        battle.FinalSpell.Forget();
        TellOfEnd();
        battle.Preview.HideCircle();
        LeaveCameras();
        DestroyUnits();
        ClearField();
        ClearWindows();

        battle.PauseMenu.Forget();
        battle.ShowArrow(false);
        field.TakeDown();
        battle.nowStageID = 0;
        battle.EventStageisSecond = false;
        battle.Expected.Forget();
        battle.blowShow.Alive()?.Forget();
        Objects.AreBegunAhead = false;
        QorSceneManager.Instance.Alive()?.SetSkillPreViewUICamera(false);
        if (isOver)
            QorBattleManager.SetFrames(isBattle: false);
    }

    void LeaveCameras()
    {
        battle.ResetReplacementShader();
        if (battle.battleCameraScr.Alive() is { } camera)
        {
            camera.SetAllLimmit(true);
            camera.NotifyDestroyBattle();
        }
        battle.ShowCameras(false);
        battle.mainBattleCamera = null;
    }

    void DestroyUnits()
    {
        // The party's models are kept for the next battle.
        if (battle.IsSkillPreView())
            BattleField.Destroy(field.Party);
        else
            battle.PartyLine.Park();
        battle.PrincessOrders.Unload();
        foreach (var units in (List<QorBattleController2>[])
            [field.Enemies, field.Supporters, field.Gimmicks, field.Coins, field.Items, field.Summons, field.Pets])
            BattleField.Destroy(units);
        battle.bchara.Alive()?.DestroyPetAvatar();
        battle.WaveChange.Forget();
        field.DismissGuests();
    }

    void ClearField()
    {
        foreach (var left in field.Things())
        {
            left.Transform.Parent = null;
            if (QorObjectPoolManager.Instance.Alive() is { } pool)
                pool.Despawn(left);
            else
                Objects.Destroy(left);
        }
        QorSkillPoolManager.Instance.Alive()?.DeleteAllSkillAndParticle();
    }

    void ClearWindows()
    {
        battle.battleRouletteGUI.Alive()?.AllDelIcon();
        battle.battleHpManagerGUI.Alive()?.DelAllCharacterHp();
        battle.battleDamageManagerGUI.Alive()?.DelAllDamage();
        if (battle.battleShotLineManagerGUI.Alive() is not { } lines)
            return;
        lines.DelAllShotLine();
        lines.DelAllWeakPoint();
        lines.ShowWindow(false);
    }

    void TellOfEnd()
    {
        field.TellParty(unit => unit.NotifyBattleDestroy());
        // Their models go on into the next battle.
        foreach (var entry in field.Party)
        {
            if (entry.Alive() is not QorPlayerBattleController2 unit)
                continue;
            TakeLivesBack(unit);
            TakeLivesBack(OtherFormOf(unit));
        }
    }

    void TellOfRetry()
    {
        foreach (var entry in field.Party.ToArray())
        {
            if (entry.Alive() is not QorPlayerBattleController2 unit)
                continue;
            unit.NotifyBattleRetry();
            unit.SetMuteki(false);
            // Inactive objects don't get the notification.
            if (!unit.Object.Active)
                TakeLivesBack(unit);
            TakeLivesBack(OtherFormOf(unit));
        }
    }

    /// <summary>Lives that a unit gained in the old battle are gone.</summary>
    static void TakeLivesBack(QorPlayerBattleController2? unit) => unit.Alive()?.Object.Get<QorReviveComponent>()?.ResetComponent();

    static QorPlayerBattleController2? OtherFormOf(QorPlayerBattleController2 unit) =>
        unit.GetTransformOwnerPlayerBattleController() is { } owner && owner != unit ? owner : unit.GetTransformPlayerBattleController();
}
