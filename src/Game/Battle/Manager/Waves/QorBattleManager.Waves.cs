/*
 * Takes the party from a won wave to the next one, in a coroutine spread over many frames.
 * startNextWaveState settles the old wave, moves the index and the stage on, loads the new
 * enemies, travels there, brings in the party and at last changes to BattleState.Enter. The steps
 * share nowWaveIndex, nowStageScr and nowWaveScr, which mean the old wave before EnterNextStage
 * and the new one after it, so their order is fixed. For an extra boss there is no celebration and
 * the former wave goes before the move. activeWave stands apart and jumps straight to a wave.
 */
using System.Collections;
using static Vantoria.Game.Battle.Manager.Waits;

namespace Vantoria.Game.Battle.Manager;

// Changes from one wave to the next.
public partial class QorBattleManager
{
    /// <summary>An effect of a stage's sensors; it would find units that are no longer there.</summary>
    const string SensorEffect = "Pansy_NoDamage_Effect";

    /// <summary>How long the last box of the anniversary gauge opens.</summary>
    const float GaugeBoxTime = 3;

    /// <summary>Goes when the camera has left it.</summary>
    FormerWave? formerWave;

    public bool IsExWaveBattle() => Run.BattleData.CheckExWave(nowWaveIndex);

    IEnumerator startNextWaveState()
    {
        if (Run.IsAnniv17Gauge)
            yield return Wait.Seconds(GaugeBoxTime);
        PauseMenu.FreeButton();
        // Checked once per frame: while the pause menu is open, nothing of the old wave is torn
        // down behind it.
        while (PauseMenu.IsOpen)
            yield return null;
        yield return StartRoutine(nameof(waitPlayerGroupSkillIntervalTime), waitPlayerGroupSkillIntervalTime());

        // Has to be asked before EnterNextStage, while nowWaveIndex is still the wave being left:
        // at index 2 the question is about the wave that follows 2.
        var isExNext = BattleRecord.CheckNextWaveIsEx(nowWaveIndex);
        yield return LeaveWave(isExNext);
        // Held here because nowStageScr means the new stage after the next call, while the move
        // and the swap of the ships still need the old one.
        var oldStage = nowStageScr!;
        EnterNextStage();
        // This and the survivors are built before Field.Forget and FillStage, while the battle
        // still holds what the old wave has left.
        formerWave = new(this);
        var survivors = new WaveSurvivors(this);
        if (isExNext)
            yield return formerWave.RemoveObstacles();
        Field.Forget();
        yield return FillStage();

        // The extra boss appears where the party stands, so the remaining objects there are removed first.
        if (isExNext)
        {
            yield return formerWave.Remove();
            oldStage.DispWavePrivateObject(false);
            yield return GoToStage(oldStage, areHeadsShown: false);
        }
        else
        {
            nowWaveScr!.StartNextWave(nowWaveIndex);
            // FillStage has loaded the new enemies by now, so HasBoss speaks of the coming wave.
            // With a boss ahead the heads stay hidden on the way.
            yield return GoToStage(oldStage, areHeadsShown: !HasBoss);
            yield return formerWave.Remove();
        }
        survivors.NoteLateHealing();
        yield return BringParty(survivors);
        yield return ShowStage(oldStage, isExNext);
        battleCameraScr.SetAllLimmit(true);
        changeBattleState(BattleState.Enter);
    }

    /// <summary>
    /// Searched anew at each call, so the answer depends on which enemies are loaded at that
    /// moment. Units that are no longer alive as objects do not count.
    /// </summary>
    bool HasBoss => enemyUnits.Exists(unit => unit.Alive() is QorEnemyBattleController2 { bossEnemy: true });

    IEnumerator LeaveWave(bool isExNext)
    {
        battleCameraScr.NotifyNextWaveState();
        QuietBattle();
        Tutorial.CloseTutorialPopup();
        if (!isExNext)
        {
            yield return null;
            yield return SkillsOf(enemyUnits);
        }
        // The loop is suspended while a fallen unit gets up, and a List that changes during a
        // foreach throws, so a copy is walked.
        foreach (var unit in playerUnits.ToArray())
        {
            // The turn in which it would get up never ends. Some stand up in the next wave anyway, and as good as new.
            if (unit.Alive() is QorPlayerBattleController2 { nowMode: CharaMode.Dead, forceRestoreNextWave: false, GetsUp: true } fallen)
                yield return StepsOf(fallen, fallen.StartResurrection());
        }
        yield return TurnEnd.ServeSecondHelpings();
        // What goes on in the next wave has had this turn, too.
        EffectClocks.EndTurn(playerUnits);
        ResumeSnapshot(false, true);
        battleStageGUI.Alive()?.ShowWindow(false);
        battleHpManagerGUI.Alive()?.ShowAll(false);
        HideSubWave();
        if (!isExNext)
            yield return Celebrate();
        // Under such rules nobody is put out, and the dead keep their mode. Otherwise whoever is
        // still Dead at this point is out, unless forceRestoreNextWave is set.
        if (BattleRules.BringsFallenBack)
            yield break;
        foreach (var unit in playerUnits)
        {
            if (unit.Alive() is QorPlayerBattleController2 { nowMode: CharaMode.Dead, forceRestoreNextWave: false } fallen)
                LeaveBehind(fallen);
        }
    }

    /// <summary>Out for the rest of the battle.</summary>
    internal void LeaveBehind(QorPlayerBattleController2 unit)
    {
        // DeadOut replaces Dead, so checks for Dead pass this unit by from now on. The object is
        // switched off, not destroyed, and the unit stays in the party's list.
        unit.hpPower = 0;
        unit.SetNowMode(CharaMode.DeadOut);
        unit.GetSkillManager()?.EndSkill();
        unit.Object.SetActive(false);
        battleRouletteGUI.Alive()?.DelIcon(unit.GetID());
    }

    /// <summary>Fills the stage with its enemies before it is shown.</summary>
    IEnumerator FillStage()
    {
        var stage = nowStageScr!;
        stage.SetStageMode(QorStage2.StageMode.AllOn);
        // Hidden until ShowStage decides which of the two ships is seen.
        stage.DispShip(false);
        yield return StartRoutine(loadBattleStageEnemyResource(false, nowStageLv));
        // With a boss among the enemies nobody is shown early, neither the other enemies nor the
        // supporters.
        if (!HasBoss)
            ShowNewcomers();
        playBattleBgm(nowWaveIndex);
        PauseMenu.IsButtonKept = true;
        PlayCameraParticle(true);
    }

    IEnumerator BringParty(WaveSurvivors survivors)
    {
        clearVictoryGuestUnits();
        QorSkillPoolManager.Instance.Alive()?.RemoveParticleManager(SensorEffect, QorSkillPoolManager.ParticleStopMode.FadeOut);
        loadBattleStagePrincessResource();
        yield return StartRoutine(loadBattleStagePlayerResource());
        SetInstallationEquipParam();
        // Lining up needs the players that were loaded just before, and the bounding boxes below
        // are calculated only when everyone has a place.
        survivors.LineUp();
        NortifySetupNextWaveState();
        calcAllEnemyBoundingBox();
        calcAllPlayerBoundingBox();
        yield return null;
    }

    IEnumerator ShowStage(QorStage2 oldStage, bool isEx)
    {
        // In an ordinary wave the new ship replaces the old one. For an extra boss this happens
        // only if the stage asks for it; otherwise the old ship stays in view and the new one
        // hidden.
        if (!isEx || nowStageScr!.CheckExWaveDispShip())
        {
            nowStageScr!.DispShip(true);
            oldStage.DispShip(false);
        }
        yield return null;
        ShowGauges();
        ShowNewWave();
        UpdateArrowPosition();
        // Only an extra wave drawn as ArtDraw is not activated here, and it saves the additional
        // frame, too.
        if (!isEx || nowWaveScr!.sideDrawType != QorWaveStage.SideDrawType.ArtDraw)
        {
            nowWaveScr!.ActiveWave(nowWaveIndex);
            yield return null;
        }
    }

    /// <summary>Ignores the player's touches while the next wave is shown.</summary>
    void QuietBattle()
    {
        battleShotLineManagerGUI.Alive()?.DelAllShotLine();
        ShowArrow(false);
        SetCameraControl(false);
        PauseMenu.Close();
        dispMask(false);
        battleScene.Alive()?.CloseWebView();
        battleSystemGUI.Alive()?.EndBonuses();
    }

    void HideSubWave() => battleSystemGUI.Alive()?.waveGUI.Alive()?.subWaveLabel.Alive()?.ShowLabel(false);

    IEnumerator Celebrate()
    {
        goWinSkill(true);
        // The two waits add up: 1.5 from the stage and 0.5 from nextWaveWinWaitTime make 2
        // seconds. Values up to 0.01 count as no wait. The stage is still the one being left.
        if (nowStageScr.Alive() is { winWaitTime: > 0.01f } stage)
            yield return Wait.Seconds(stage.winWaitTime);
        if (nextWaveWinWaitTime > 0.01f)
            yield return Wait.Seconds(nextWaveWinWaitTime);
    }

    void EnterNextStage()
    {
        // Comes first, because GoToWave below takes nowWaveIndex and has to get the index of the
        // new wave.
        NoteNextWave();
        foreach (var gimmick in gimmickUnits)
            gimmick.Alive()?.disableOutCheck = true;
        Field.GoToWave(nowWaveIndex);
        battleRouletteGUI.Alive()?.AllDelIcon();
        battleDamageManagerGUI.Alive()?.DelAllDamage();
        battleShotLineManagerGUI.Alive()?.DelAllShotLine();
        battleShotLineManagerGUI.Alive()?.DelAllWeakPoint();
        // The flag counts for one wave, so it is cleared on entering the next, provided that the
        // princess window exists.
        if (battlePrincessSkillGUIWindow.Alive() != null)
            BattleRecord.PrincessDreamUsedNowWave = false;
    }

    /// <summary>Shows enemies without an entrance before the camera arrives.</summary>
    void ShowNewcomers()
    {
        foreach (var enemy in enemyUnits)
        {
            if (enemy.Alive() != null && string.IsNullOrEmpty(enemy.GetLeadEnterSkillName()))
                enemy.SetDisplay(true, false);
        }
        foreach (var supporter in supporterUnits)
            supporter.Alive()?.SetDisplay(true, false);
    }

    void ShowNewWave()
    {
        var battle = BattleRecord;
        // Decides both which treasure is counted, tiaras or coins, and how the window is told to
        // show it. A wave without data counts as 0 total hp.
        var hasTiaras = CheckTiaraMode(nowWaveIndex);
        battleStageGUI.Alive()?.NextWave(battle.GetWaveData(nowWaveIndex)?.totalHp ?? 0,
            hasTiaras ? battle.GetStageTiaraPutCount(nowWaveIndex) : battle.GetStageCoinPutCount(nowWaveIndex),
            CheckCoinSearch() || IsExWaveBattle(), hasTiaras);
    }

    /// <summary>Shows a wave without the way to it.</summary>
    void activeWave(int waveIndex)
    {
        // The field moves on even when there is no stage; camera, arrow and shot lines are then
        // left as they were.
        Field.GoToWave(waveIndex);
        if (nowStageScr.Alive() is not { } stage)
            return;
        // A preview is drawn over its screen, a battle over the sky that the stage has drawn.
        var isPreview = IsSkillPreView();
        battleCameraScr.SetupStageParam(isPreview, stage.cameraMinSize, stage.cameraMaxSize, stage.startCameraSize, isPreview ? 2 : -10,
            isPreview ? ClearMode.Depth : ClearMode.Nothing);
        // Has to follow SetupStageParam, since it builds on the depth that the battle camera has
        // afterwards, and stays one above it.
        battle2DCamera.Alive()?.Depth = battleCameraScr.GetCamera().Depth + 1;
        Field.Shooter = null;
        UpdateArrowPosition();
        battleShotLineManagerGUI.Alive()?.DelAllShotLine();
        nowWaveScr.Alive()?.ActiveWave(waveIndex);
    }
}
