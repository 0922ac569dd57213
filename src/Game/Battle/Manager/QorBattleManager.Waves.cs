/*
 * Takes the battle from a finished wave to the next one and puts the party back on its feet there.
 * startNextWaveState drives it as one long routine: it waits for open actions to end, records how
 * the members came out, loads the new stage, moves the camera, destroys the old units, reloads the
 * party and finally switches to BattleState.Enter. The old units live on in the backup lists
 * meanwhile, so that the live lists can be emptied and refilled. nowWaveIndex, nowStageScr and the
 * unit lists are shared by these steps, which makes their order matter. The ticket and extra boss
 * questions and the direct display of a wave use the same state.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// From one wave to the next.
public partial class QorBattleManager
{
    /// <summary>An effect of a stage's sensors; it would find units that are no longer there.</summary>
    const string SensorEffect = "Pansy_NoDamage_Effect";

    /// <summary>How long the last box of the anniversary gauge opens.</summary>
    const float GaugeBoxTime = 3;

    /// <summary>Parts of the camera's way to the next stage after which the wave is announced and its colours change.</summary>
    const float WaveCallStart = 0.05f, WaveCallNormal = 0.5f;

    /// <summary>How a member comes out of a wave.</summary>
    /// <param name="IsLeft">It stays behind for the rest of the battle, unless fallen members are revived.</param>
    readonly record struct WaveSurvivor(float Hp, bool IsGrown, bool IsLeft);

    public bool IsExWaveBattle() => Run.BattleData.CheckExWave(nowWaveIndex);

    /// <summary>Fallen members come back in the next wave.</summary>
    public bool IsResurrectedPlayerNextWave() => IsAttributeBattle()
        ? m_ForcedAttributeBattleData.IsForcedAttributeResurrectionBattle()
        : IsNewAttributeBattle() || !IsNoneResurrectionBattle();

    internal IEnumerator startNextWaveState()
    {
        if (Run.IsAnniv17Gauge)
            yield return Wait.Seconds(GaugeBoxTime);
        ClearPauseButtonInvisibleCount();
        // Holds the change of wave as long as the pause menu is open. QuietBattle, further down,
        // clears the same flag, so this wait has to come first.
        while (pauseMenuOpenFlag)
            yield return null;
        yield return StartRoutine(nameof(waitPlayerGroupSkillIntervalTime), waitPlayerGroupSkillIntervalTime());

        firstWaveEndFlag = true;
        battleCameraScr.NotifyNextWaveState();
        QuietBattle();
        CloseTutorialPopup();
        // Asked with the index of the wave that has just ended, because EnterNextStage raises it
        // later. The answer is kept in a local, as it decides the order of several later steps.
        bool isExNext = BattleRecord.CheckNextWaveIsEx(nowWaveIndex);
        if (!isExNext)
        {
            // One frame passes before the first check, even if no enemy is in a skill. An extra
            // wave skips this wait and the celebration.
            do
                yield return null;
            while (enemyUnits.Exists(IsInSkill));
        }
        ResumeSnapshot(false, true);
        battleStageGUI.Alive()?.ShowWindow(false);
        battleHpManagerGUI.Alive()?.ShowAll(false);
        HideSubWave();
        if (!isExNext)
            yield return Celebrate();

        // Takes the dead off the field before the way to the next stage begins. A member with
        // forceRestoreNextWave is spared, since TakeAlong gives it hit points for the next wave.
        if (!IsResurrectedPlayerNextWave())
        {
            foreach (var unit in playerUnits)
            {
                if (unit.Alive() is QorPlayerBattleController2 { nowMode: CharaMode.Dead, forceRestoreNextWave: false } fallen)
                    LeaveBehind(fallen);
            }
        }

        // Must be fetched before EnterNextStage replaces nowStageScr: the old stage is still
        // needed for its closing animation and for hiding its ship.
        var oldStage = nowStageScr!;
        EnterNextStage();
        // Makes one record per entry of playerUnits, in the same order, even for a missing unit.
        // It has to happen before ForgetUnits empties the list, and LineUpSurvivors later finds
        // the records by index.
        var survivors = playerUnits.ConvertAll(TakeAlong);
        // Before an extra wave, gimmicks and summons go at once. DestroyBackup empties their
        // lists, so the general clearing below finds nothing more in them and merely spends a
        // frame on each.
        if (isExNext)
        {
            yield return DestroyBackup(backupGimmickUnits);
            yield return DestroyBackup(backupSummonUnits);
        }
        ForgetUnits();
        var stage = nowStageScr!;
        stage.SetStageMode(QorStage2.StageMode.AllOn);
        nowWaveScr!.ChangeStageObject(nowRankType);
        stage.DispShip(false);
        yield return StartRoutine(loadBattleStageEnemyResource(false, nowStageLv));

        // Meaningful only after the load: ForgetUnits had emptied enemyUnits, so a boss found here
        // belongs to the new wave.
        bool hasBoss = enemyUnits.Exists(unit => unit.Alive() is QorEnemyBattleController2 { bossEnemy: true });
        if (!hasBoss)
            ShowNewcomers();
        playBattleBgm(nowWaveIndex);
        pauseMenuWaitFlag = true;
        PlayCameraParticle(true);
        // On the normal way the camera travels first and the old units are destroyed afterwards.
        // For an extra wave the destruction comes first, and the animation and camera follow it.
        if (!isExNext)
        {
            nowWaveScr.StartNextWave(nowWaveIndex);
            yield return StartRoutine(startStageAnimationForNextWave(oldStage));
            if (!hasBoss)
            {
                // With a camera time of 2 seconds, arrival is 0.5 * 2 + 0.2 = 1.2; a popup other
                // than Normal adds 1, giving 2.2. The routine is started without yielding, so it
                // runs beside the camera routine below.
                float arrival = WaveCallNormal * battleCameraScr.cameraWaveMoveHokanTime + 0.2f;
                float warning = stage.wavePopupType == QorStage2.WavePopupType.Normal ? 0 : 1;
                StartRoutine(startDispAllCharacterHeadInfo(arrival + warning, 0, HeadInfoWeakDelay));
            }
            yield return StartRoutine(startWaveCameraAndInactiveCharacter());
        }
        foreach (var old in (List<QorBattleController2>?[])
            [backupEnemyUnits, backupSupporterUnits, backupGimmickUnits, backupCoinUnits, backupItemUnits, backupSummonUnits])
            yield return DestroyBackup(old);
        if (isExNext)
        {
            oldStage.DispWavePrivateObject(false);
            yield return StartRoutine(startStageAnimationForNextWave(oldStage));
            yield return StartRoutine(startWaveCameraAndInactiveCharacter());
        }

        clearVictoryGuestUnits();
        QorSkillPoolManager.Instance.Alive()?.RemoveParticleManager(SensorEffect, QorSkillPoolManager.ParticleStopMode.FadeOut);
        loadBattleStagePrincessResource();
        // Fills playerUnits again. LineUpSurvivors needs it filled, and in the order in which
        // TakeAlong went through the old party.
        yield return StartRoutine(loadBattleStagePlayerResource());
        SetInstallationEquipParam();
        LineUpSurvivors(survivors);
        NortifySetupNextWaveState();
        calcAllEnemyBoundingBox();
        calcAllPlayerBoundingBox();
        yield return null;

        // The new stage's ship has been hidden since before the load. In an extra wave whose stage
        // does not ask for it, it stays hidden and the old stage's ship is left as it is.
        if (!isExNext || stage.CheckExWaveDispShip())
        {
            stage.DispShip(true);
            oldStage.DispShip(false);
        }
        yield return null;
        ShowGauges();
        ShowNewWave();
        UpdateArrowPosition();
        if (!isExNext || nowWaveScr.sideDrawType != QorWaveStage.SideDrawType.ArtDraw)
        {
            nowWaveScr.ActiveWave(nowWaveIndex, nowRankType);
            yield return null;
        }
        resultWin = false;
        battleCameraScr.SetAllLimmit(true);
        // Comes last, so that the Enter state finds units, gauges, arrow and camera limits already
        // set.
        changeBattleState(BattleState.Enter);
    }

    /// <summary>The player's hands off: what comes now is watched.</summary>
    void QuietBattle()
    {
        battleShotLineManagerGUI.Alive()?.DelAllShotLine();
        ShowArrow(false);
        SetCameraControl(false);
        HideMenus();
        ShowMask(false);
        battleScene.Alive()?.CloseWebView();
        pauseMenuOpenFlag = false;
    }

    void HideSubWave() => battleSystemGUI.Alive()?.waveGUI.Alive()?.subWaveLabel.Alive()?.ShowLabel(false);

    /// <summary>
    /// The two waits add up: 1.5 seconds from the stage and 0.5 from nextWaveWinWaitTime make 2. A
    /// value of 0.01 or less is skipped, without even a frame's delay.
    /// </summary>
    IEnumerator Celebrate()
    {
        goWinSkill(true);
        if (nowStageScr.Alive() is { winWaitTime: > 0.01f } stage)
            yield return Wait.Seconds(stage.winWaitTime);
        if (nextWaveWinWaitTime > 0.01f)
            yield return Wait.Seconds(nextWaveWinWaitTime);
    }

    /// <summary>Out for the rest of the battle.</summary>
    void LeaveBehind(QorPlayerBattleController2 unit)
    {
        // Used twice on the way to a new wave: for the dead of the old party, and in
        // LineUpSurvivors for the newly loaded unit at the index of a member that was left.
        unit.hpPower = 0;
        unit.SetNowMode(CharaMode.DeadOut);
        unit.GetSkillManager()?.EndSkill();
        unit.Object.SetActive(false);
        battleRouletteGUI.Alive()?.DelIcon(unit.GetID());
    }

    /// <summary>
    /// Moves wave and stage on, resets the counters of the wave and fills the backup lists. These
    /// are new lists holding the same units, so ForgetUnits can clear the live ones without losing
    /// what DestroyBackup has to destroy.
    /// </summary>
    void EnterNextStage()
    {
        nowWaveIndex++;
        foreach (var gimmick in gimmickUnits)
            gimmick.Alive()?.disableOutCheck = true;
        nowStageScr = nowWaveScr!.GetStageScr(nowWaveIndex);
        (continueFlag, battleTurn, shotCount) = (false, 1, 0);
        battleRouletteGUI.Alive()?.AllDelIcon();
        battleDamageManagerGUI.Alive()?.DelAllDamage();
        battleShotLineManagerGUI.Alive()?.DelAllShotLine();
        battleShotLineManagerGUI.Alive()?.DelAllWeakPoint();
        if (battlePrincessSkillGUIWindow.Alive() != null)
            BattleRecord.PrincessDreamUsedNowWave = false;
        (backupEnemyUnits, backupGimmickUnits, backupCoinUnits) = ([.. enemyUnits], [.. gimmickUnits], [.. coinUnits]);
        (backupItemUnits, backupSupporterUnits, backupSummonUnits) = ([.. itemUnits], [.. supporterUnits], [.. summonUnits]);
    }

    /// <summary>
    /// Turns one member into its record and, if it is transformed, hands its state back to its
    /// owner form. It reads hit points, mode and buffs, so it has to run while the old unit still
    /// exists.
    /// </summary>
    WaveSurvivor TakeAlong(QorBattleController2 entry)
    {
        // A missing unit still yields a record, which keeps the indexes of the members after it
        // right.
        if (entry.Alive() is not QorPlayerBattleController2 unit)
            return new(0, false, true);
        var owner = unit.GetTransformOwnerPlayerBattleController() ?? unit;
        bool isTransformed = owner != unit;
        // Three cases: a forced restore keeps a running unit's points, at least 1, and otherwise
        // gives full health; a member that is out gets 1 if the fallen are revived, else 0; the
        // others keep theirs, at least 1. A transformed unit with a share of 0.4 whose owner has a
        // maximum of 500 comes out with 200.
        var survivor = (unit.forceRestoreNextWave, unit.nowMode is CharaMode.Dead or CharaMode.Out or CharaMode.DeadOut) switch
        {
            (true, _) => new(unit.IsRunning() ? MathF.Max(unit.hpPower, 1) : unit.GetMaxHp(), unit.powerUpSweets, false),
            (_, true) => new(IsResurrectedPlayerNextWave() ? 1 : 0, false, true),
            // Its other form has another maximum; the share stays.
            _ => new WaveSurvivor(MathF.Max(isTransformed ? unit.GetHpPercent() * owner.GetMaxHp() : unit.hpPower, 1), unit.powerUpSweets, false),
        };
        if (!isTransformed)
            return survivor;
        // Buffs pass to the owner form only from a member that got through the wave by itself, not
        // from one that is out or restored by force.
        if (!survivor.IsLeft && !unit.forceRestoreNextWave)
        {
            owner.CopySkillBuff(unit, false);
            unit.ResetAllSkillBuff(true);
        }
        if (unit.GetMyPet() is { } pet)
        {
            owner.CopyBattleParamaterTransform(unit);
            pet.ChangeMyMaster(owner);
        }
        return survivor;
    }

    /// <summary>
    /// Empties the lists but destroys nothing. Called before EnterNextStage has made its backups,
    /// it would drop the references by which the old enemies, gimmicks and items are found again.
    /// </summary>
    void ForgetUnits()
    {
        princessUnit = null;
        nowShotPlayer = null;
        foreach (var units in (List<QorBattleController2>[])
            [playerUnits, enemyUnits, gimmickUnits, coinUnits, itemUnits, summonUnits, supporterUnits, petUnits])
            units.Clear();
    }

    /// <summary>Those without an entrance of their own stand there already when the camera comes.</summary>
    void ShowNewcomers()
    {
        // Called only for a wave without a boss. An enemy that names an enter skill is passed over
        // here.
        foreach (var enemy in enemyUnits)
        {
            if (enemy.Alive() != null && string.IsNullOrEmpty(enemy.GetLeadEnterSkillName()))
                enemy.SetDisplay(true, false);
        }
        foreach (var supporter in supporterUnits)
            supporter.Alive()?.SetDisplay(true, false);
    }

    /// <summary>One kind a frame: destroying many units takes time.</summary>
    IEnumerator DestroyBackup(List<QorBattleController2>? units)
    {
        if (units is null)
            yield break;
        // Compares the list objects, not their contents, so callers must pass the backup field
        // itself; a copy would leave the gauges of its units undeleted.
        bool haveGauges = units == backupEnemyUnits || units == backupSupporterUnits;
        foreach (var unit in units)
        {
            if (unit.Alive() == null)
                continue;
            if (haveGauges)
            {
                battleHpManagerGUI.Alive()?.DelCharacterHp(unit.GetID());
                unit.DestroyPartsObject();
            }
            Destroy(unit.Object);
        }
        // Emptying the list makes a second call harmless to units already destroyed. An empty list
        // still costs one frame, a null one none.
        units.Clear();
        yield return null;
    }

    /// <summary>The party as it came out of the wave before. Who is out takes no place in the line.</summary>
    void LineUpSurvivors(List<WaveSurvivor> survivors)
    {
        bool isRevived = IsResurrectedPlayerNextWave();
        var start = nowStageScr!.PrincessAreaObject.Alive()?.Transform.Position ?? default;
        // The line runs towards lower Z. With the area at Z 0, a start distance of 2 and an
        // interval of 1, members stand at -2, -3 and -4; one that is left behind does not move the
        // place on, so no gap appears.
        var place = new Vector3(0, start.Y + PartyHeight, start.Z - playerComaStartZ);
        for (int i = 0; i < playerUnits.Count; i++)
        {
            if (playerUnits[i].Alive() is not QorPlayerBattleController2 unit)
                continue;
            var before = survivors.ElementAtOrDefault(i);
            // With revival on, IsLeft is ignored and the member stands up with the 1 point from
            // its record. Without it, members that were Out rather than Dead are also put away
            // here.
            if (before.IsLeft && !isRevived)
                LeaveBehind(unit);
            else
            {
                Stand(unit, before, place);
                place.Z -= playerComaIntervalZ;
            }
            unit.DeleteSkillBuff(deleteBuffs, false);
            // The unit's other form is loaded too: it is set to Transform mode and receives the
            // components of the form now standing.
            if (unit.GetTransformPlayerBattleController() is { } other)
            {
                other.SetNowMode(CharaMode.Transform);
                CopyCharacterComponent(other, unit);
            }
            unit.StopSkill();
        }
        foreach (var pet in petUnits)
        {
            pet.Alive()?.GetAvatar()?.ResetFace();
            pet.Alive()?.GetAvatar()?.ResetCostume();
        }
    }

    /// <summary>
    /// Sets up one member at its place in the line. hpPower is written before the gauge and the
    /// roulette icon are refreshed, so their calls come when the carried-over value is in place.
    /// </summary>
    void Stand(QorPlayerBattleController2 unit, WaveSurvivor before, Vector3 place)
    {
        if (before.IsGrown)
            unit.StartBodyScalingIn(PowerUpType.NextWave, true);
        unit.hpPower = before.Hp;
        battleHpManagerGUI.Alive()?.FlashId(unit.GetID());
        battleRouletteGUI.Alive()?.SetDying(unit.GetID(), unit.CheckDying());
        if (unit.GetAvatar() is { } avatar)
        {
            avatar.ResetFace();
            avatar.StartBlink();
            avatar.ResetCostume();
        }
        unit.Transform.Position = place;
        // Follows the assignment of Position, which would otherwise overwrite the height.
        // SetShotWaitPosition below gets the plain place.
        AddColliderHeightPosition(unit);
        if (nowStageScr!.playerComaAreaObject.Alive()?.Transform is { } area)
        {
            unit.SetPlayerComaTransform(area);
            unit.SetShotPosition(area.Position);
        }
        unit.SetShotWaitPosition(place);
        // Ends movement left in the body; a kinematic one is skipped.
        if (unit.GetRigidbody() is { IsKinematic: false } body)
            body.Stop();
    }

    void ShowNewWave()
    {
        var battle = BattleRecord;
        bool hasTiaras = CheckTiaraMode(nowWaveIndex);
        // Missing wave data counts as 0 total hit points. The second value is the number of tiaras
        // in tiara mode, otherwise that of coins.
        battleStageGUI.Alive()?.NextWave(battle.GetWaveData(nowWaveIndex)?.totalHp ?? 0,
            hasTiaras ? battle.GetStageTiaraPutCount(nowWaveIndex) : battle.GetStageCoinPutCount(nowWaveIndex),
            CheckCoinSearch() || IsExWaveBattle(), hasTiaras);
    }

    internal IEnumerator startStageAnimationForNextWave(QorStage2 oldStage)
    {
        // Only a QorStage3 has this animation; for other stages the routine ends at once and
        // m_AnimatingStage keeps its value. The stage is remembered because the camera routine,
        // which runs next, asks it for a cancelled animation's camera time.
        if (oldStage.Alive() is not QorStage3 animated)
            yield break;
        m_AnimatingStage = animated;
        animated.StartAnimationForNextWave(battleCameraScr);
        while (animated != null && animated.IsAnimationForNextWave())
            yield return null;
        // A cancelled one has ended itself.
        animated.Alive()?.StopAnimationForNextWave();
    }

    /// <summary>
    /// Its three waits make up the whole camera time: at 2 seconds they last 0.1, 0.9 and 1. A
    /// special popup is announced after the first, a normal one after the second together with the
    /// change of colours, and the old party, princess and friend are made inactive after the third.
    /// </summary>
    internal IEnumerator startWaveCameraAndInactiveCharacter()
    {
        var stage = nowStageScr!;
        var enemyArea = stage.enemyAreaObject;
        // A stage may want to show something else first; afterwards its enemies count again.
        if (stage.waveStartCustomCameraTarget.Alive() is { } own)
            stage.enemyAreaObject = own.Object;
        battleCameraScr.SetAutoCameraNextWave(stage.cameraMinSize, stage.cameraMaxSize, stage.startCameraSize,
            GetCameraWaveMoveHokanTimeAndResetForNextWave());
        stage.enemyAreaObject = enemyArea;
        battleCameraScr.SetEnemyArea(enemyArea.Alive()?.Transform);
        yield return Wait.Seconds(WaveCallStart * battleCameraScr.cameraWaveMoveHokanTime);

        bool isNormal = stage.wavePopupType == QorStage2.WavePopupType.Normal;
        if (!isNormal)
            battleSystemGUI.Alive()?.StartWaveEvent(stage.wavePopupType, nowWaveIndex + 1, 0);
        yield return Wait.Seconds((WaveCallNormal - WaveCallStart) * battleCameraScr.cameraWaveMoveHokanTime);

        SwitchElsaMariaShader();
        if (isNormal)
            battleSystemGUI.Alive()?.StartWaveEvent(stage.wavePopupType, nowWaveIndex + 1, 0);
        nowWaveScr.Alive()?.bgManager.Alive()?.ChangeBGMaterial(stage.bgMaterialType, nowRankType);
        yield return Wait.Seconds((1 - WaveCallNormal) * battleCameraScr.cameraWaveMoveHokanTime);

        inactiveAllPlayer();
        inactivePrincess();
        inactiveFriend();
        yield return null;
    }

    /// <summary>The player chooses whether to fight the extra boss.</summary>
    internal IEnumerator startSelectExWaveState()
    {
        PrepareChoice();
        battleExBossGUI.Alive()?.ShowWindow(true);
        battleExBossGUI.Alive()?.Init();
        yield break;
    }

    internal IEnumerator startSelectPayWaveState()
    {
        PrepareChoice();
        if (battleExShipBonusGUI.Alive() is not { } ship)
            yield break;
        var battle = BattleRecord;
        ship.SetAllActive(true);
        ship.Open(new()
        {
            playerLevel = Player.GetLevel(),
            price = battle.GetStageTiaraValue(nowWaveIndex),
            allNum = battle.GetStageTiaraPutCount(),
            needTicketNum = battle.GetWavePayTicketCount(nowWaveIndex),
        });
    }

    void PrepareChoice()
    {
        ResumeSnapshot(false, true);
        ClearPauseButtonInvisibleCount();
        battleCameraScr.SetAutoCameraToPlayerArea(turnChangeCameraMoveTime, false);
    }

    /// <summary>Shows a wave without the way to it.</summary>
    internal void activeWave(int waveIndex)
    {
        // Without a wave object the current stage is kept and shown; if there is no stage either,
        // nothing is changed.
        if (nowWaveScr.Alive() is { } waves)
            nowStageScr = waves.GetStageScr(waveIndex);
        if (nowStageScr.Alive() is not { } stage)
            return;
        // A preview is drawn over its screen, a battle over the sky that the stage has drawn.
        bool isPreview = IsSkillPreView();
        battleCameraScr.SetupStageParam(isPreview, stage.cameraMinSize, stage.cameraMaxSize, stage.startCameraSize, isPreview ? 2 : -10,
            isPreview ? ClearMode.Depth : ClearMode.Nothing);
        // Set after SetupStageParam, so that it stays one step above the battle camera's final
        // depth.
        battle2DCamera.Alive()?.Depth = battleCameraScr.GetCamera().Depth + 1;
        nowShotPlayer = null;
        UpdateArrowPosition();
        battleShotLineManagerGUI.Alive()?.DelAllShotLine();
        nowWaveScr.Alive()?.ActiveWave(waveIndex, nowRankType);
    }

    internal IEnumerator payWaveOkProcess()
    {
        usePayWaveTicket = 1;
        TakeBet();
        // The bet is taken before this wait and paid after it, so a routine stopped in between has
        // not charged anything.
        yield return Wait.Seconds(PayDelay);
        PayPremiumTickets(useTiaraTicketBetNum);
        totalPayWaveTicketCount += useTiaraTicketBetNum;
        ShowTicketsAndClose(Player.getTicket(true));
        battleExShipBonusGUI.Alive()?.SetAllActive(false);
        EnterPaidWave();
    }

    internal IEnumerator payWaveContinueTicketOkProcess()
    {
        usePayWaveTicket = 2;
        TakeBet();
        yield return Wait.Seconds(PayDelay);
        Player.ContinueTicketNum -= useTiaraTicketBetNum;
        totalPayWaveContinueTicketCount += useTiaraTicketBetNum;
        ShowTicketsAndClose(Player.ContinueTicketNum);
        battleExShipBonusGUI.Alive()?.SetAllActive(false);
        EnterPaidWave();
    }

    /// <summary>Below 0 the camera takes its usual time.</summary>
    internal float GetCameraWaveMoveHokanTimeAndResetForNextWave()
    {
        // A cancelled stage is handed out once: m_AnimatingStage is cleared, and the next call
        // returns -1 again. A stage that was not cancelled stays remembered.
        if (m_AnimatingStage.Alive() is not { IsCanceled: true } stage)
            return -1;
        m_AnimatingStage = null;
        return stage.OverrideCameraWaveMoveHokanTime;
    }

    /// <summary>For building a stage: shows how it ends.</summary>
    public void startStageAnimationForNextWaveFromEditor()
    {
        if (nowStageScr != null)
            StartRoutine(startStageAnimationForNextWave(nowStageScr));
    }
}
