/*
 * Runs the opening of a wave as one coroutine, startEnterState, which hands over to the battle or
 * to the choice of an ex or pay wave by changing the battle state. Its steps follow each other
 * strictly: leading enemies, boss, supporter, the remaining units, lead attacks, missions. The
 * entrances share enterCancel, which is cleared before each of them and polled in every frame, so
 * a touch left over from one doesn't cut the next. With battleTurn above 1 the wave is being taken
 * up again, and entrances and lead attacks are left out.
 */
using System.Collections;
using static Vantoria.Game.Battle.Manager.Waits;

namespace Vantoria.Game.Battle.Manager;

// A wave is announced and its units come in. A touch cuts short the entrance that is playing.
public partial class QorBattleManager
{
    internal Spares Spares => field ??= new(this);

    IEnumerator startEnterState()
    {
        ResumeSnapshot(false, true);
        blowShow.Alive()?.Prepare();
        blowShow.Alive()?.HoldSounds([.. playerUnits.Concat(enemyUnits).Where(unit => unit != null)!]);
        // Not yielded, so the pools fill while the entrances play.
        StartRoutine(nameof(Spares.FillPools), Spares.FillPools());
        // Goes by a flag and not by nowWaveIndex. Later waves get their announcement on the
        // camera's way, in startWaveCameraAndInactiveCharacter, so only the first is announced
        // here.
        var isFirstWave = !firstWaveEndFlag;
        if (isFirstWave)
            playBattleBgm(nowWaveIndex);

        var popup = nowStageScr.Alive()?.wavePopupType ?? QorStage2.WavePopupType.Normal;
        var boss = enemyUnits.Find(unit => unit.Alive() is QorEnemyBattleController2 { bossEnemy: true } enemy && enemy.IsRunning());
        var supporter = supporterUnits.FirstOrDefault().Alive() as QorSupporterBattleController2;
        // Set once the units are on display. ShowUnits is reached from two places, and this keeps
        // dispAllStageUnits from running twice.
        var areShown = false;
        WakeParty();
        GoEnterSkillByGimmicks();

        if (battleTurn > 1)
        {
            // Resumed in the middle of the wave: the entrances were played before.
            if (boss != null)
            {
                boss.SetNowModeWithParts(CharaMode.Enter);
                yield return null;
            }
            (boss, supporter, areShown) = (null, null, true);
            // With boss and supporter nulled, the conditions below skip both entrances, and
            // LeaveEnterState gets no boss. The wait for a wave without either still applies.
            dispAllStageUnits(null, true);
        }
        else if (nowWaveIndex == 0)
        {
            BattleRecord.GetWaveData(0)?.firstMaxHp = (long)PtMaxHPGet();
        }

        if (isFirstWave && battleSystemGUI.Alive() is { } system)
        {
            // The index counts from 0 and the announcement from 1: index 0 is shown as wave 1.
            system.StartWaveEvent(popup, nowWaveIndex + 1, firstWaveTelopDelayTime);
            if (popup != QorStage2.WavePopupType.Normal)
                yield return Wait.Seconds(firstWaveBossTelopWaitTime);
        }

        if (battleTurn <= 1)
            yield return StartRoutine(EnterLeaders());
        if (boss != null)
            yield return StartRoutine(EnterBoss(boss));
        // A supporter stays for several waves, so IsDoneEnterSkill keeps its entrance from being
        // repeated. The units must be shown before it, as its camera takes in all characters. The
        // gauges hidden here come back at the end of EnterSupporter.
        if (supporter != null && !string.IsNullOrEmpty(supporter.enterSkillName) && !supporter.IsDoneEnterSkill)
        {
            enterCancel = false;
            battleHpManagerGUI.Alive()?.ShowAll(false);
            ShowUnits();
            yield return StartRoutine(EnterSupporter(supporter));
        }
        if (boss == null && supporter == null)
        {
            yield return Wait.Seconds(0.1f);
            if (popup != QorStage2.WavePopupType.Normal)
                yield return Wait.Seconds(enterStateBossWarningWaitTime);
        }
        // Does nothing if the supporter's entrance or a resumed wave has shown them already.
        // Otherwise the others appear only now, after the boss has had the stage to itself.
        ShowUnits();
        ResetBattleCamera(true);
        yield return null;

        yield return StartRoutine(startLeadAttack());
        if (isFirstWave || boss != null)
            dispAllCharacterHeadInfo(4, HeadInfoWeakDelay);
        yield return StartRoutine(ShowMissions(isFirstWave));
        if (boss != null)
            yield return Wait.Seconds(enterStateLastBossDelayTime);
        yield return StartRoutine(LeaveEnterState(boss as QorEnemyBattleController2, popup));

        void ShowUnits()
        {
            if (!areShown)
                dispAllStageUnits(boss, false);
            areShown = true;
        }
    }

    void WakeParty()
    {
        if (princessUnit.Alive()?.GetAvatar() is { } princess)
        {
            princess.ResetFace();
            princess.StartBlink();
        }
        foreach (var unit in playerUnits)
        {
            if (unit.Alive() is not { } member || !member.IsRunning() || member.GetAvatar() is not { } ava)
                continue;
            ava.ResetFace();
            ava.StartBlink();
            // In a battle that is taken up some have attacked already, and may have changed for it.
            if (member.nowMode != CharaMode.Standby)
                ava.ResetCostume();
        }
        foreach (var unit in petUnits)
        {
            if (unit.Alive() is not { } pet || !pet.IsRunning() || pet.GetAvatar() is not { } ava)
                continue;
            ava.ResetFace();
            ava.ResetCostume();
        }
    }

    void GoEnterSkillByGimmicks()
    {
        // Goes through a copy, since a list that changes during a foreach throws, and a skill that
        // starts may bring in or remove gimmicks.
        foreach (var unit in gimmickUnits.ToArray())
            unit.Alive()?.GoEnterSkill();
    }

    /// <summary>Enemies that come in before the others, one a frame.</summary>
    IEnumerator EnterLeaders()
    {
        // The list is fixed here, so enemies that are called during these entrances aren't waited
        // for.
        var leaders = enemyUnits.FindAll(unit => unit.Alive() is { } enemy && enemy.IsRunning() && enemy.GetLeadEnterSkillName() != "");
        enterCancel = false;
        foreach (var leader in leaders)
        {
            leader.SetNowModeWithParts(CharaMode.Enter);
            leader.GoLeadEnterSkill();
            yield return null;
        }
        if (leaders.Count == 0)
            yield break;
        var patience = new Patience();
        while (leaders.Exists(leader => IsInSkill(leader) && patience.With(leader)))
        {
            // The flag stays set, so the cancel is repeated in each frame until no leader is in
            // its skill. A touch that came while they were still being started, one a frame, takes
            // effect here too.
            if (enterCancel)
            {
                foreach (var leader in leaders)
                    leader.Alive()?.CancelLeadEnterSkill();
            }
            yield return null;
        }
        yield return null;
    }

    IEnumerator EnterBoss(QorBattleController2 boss)
    {
        enterCancel = false;
        boss.SetNowModeWithParts(CharaMode.Enter);
        boss.GoEnterSkill();
        yield return null;
        // Shown a frame after its skill has begun, so that it doesn't appear in its pose from
        // before the entrance.
        boss.SetDisplay(true, false);
        var patience = new Patience();
        while (IsInSkill(boss) && patience.With(boss))
        {
            // A boss whose component has isWaitEnter set can't be cut short yet. The touch isn't
            // lost: enterCancel stays true, and the entrance ends in the first frame in which
            // isWaitEnter is false. Without the component it ends at once.
            if (enterCancel && boss.Object.Get<NonStopEnterComponent>() is not { isWaitEnter: true })
            {
                boss.ForceStopSkill();
                QorObjectPoolManager.Instance?.ClearDespawnObjects();
                yield break;
            }
            yield return null;
        }
    }

    IEnumerator EnterSupporter(QorSupporterBattleController2 supporter)
    {
        battleCameraScr.SetAutoCameraToAllCharacter(0.5f, supporter.Transform, 3, false, false, Qor2DCameraController.EndLimitMode.None, true);
        supporter.GoEnterSkill();
        yield return null;
        supporter.SetDisplay(true, false);
        var patience = new Patience();
        // A touch ends only the wait; the lines below must run either way, as they bring back the
        // gauges and mark the entrance as done.
        while (IsInSkill(supporter) && !enterCancel && patience.With(supporter))
            yield return null;
        supporter.IsDoneEnterSkill = true;
        battleHpManagerGUI.Alive()?.ShowAll(true);
        dispAllCharacterHeadInfo(0, HeadInfoWeakDelay);
    }

    /// <summary>Enemies and gimmicks that strike before the first turn, one after the other.</summary>
    IEnumerator startLeadAttack()
    {
        if (battleTurn > 1)
            yield break;
        // A copy: an attack may call new units.
        foreach (var unit in (List<QorBattleController2>)[.. enemyUnits, .. gimmickUnits])
        {
            // Checked when its turn comes and not beforehand, so a unit that an earlier attack has
            // felled is passed over.
            if (unit.Alive() is not { } attacker || !attacker.IsRunning() || attacker.IsDoneLeadAttackSkill()
                || attacker.GetLeadAttackSkillName() == "")
                continue;
            attacker.GoDirectSkill(attacker.GetLeadAttackSkillName(), true, false);
            yield return SkillsOf([attacker]);
            // Marked only after the skill has ended or the wait for it was given up; from then on
            // the check above skips this unit.
            attacker.SetDoneLeadAttackSkill();
            ResetPlayerCharacterSkillSecondForce(false);
        }
    }

    IEnumerator ShowMissions(bool isFirstWave)
    {
        if (isFirstWave)
        {
            // Runs beside this routine: only firstWaveMissionDispWaitTime is waited for here, and
            // the display may still be open when the battle starts.
            if (debugMessageObject.Alive() == null)
                StartRoutine(nameof(startMissionDisplay), startMissionDisplay());
            yield return Wait.Seconds(firstWaveMissionDispWaitTime);
        }
        else if (battleMenuMissionGUI.Alive() is { } missions)
        {
            missions.SetMissionClear(nowStageID, nowStageLv);
            missions.SetContinueTimePosition();
        }
        yield return Wait.Seconds(enterStateLastWaitTime);
    }

    IEnumerator startMissionDisplay()
    {
        if (battleMenuMissionGUI.Alive() is not { } missions || !HasMissions)
            yield break;
        var battle = BattleRecord;
        missions.SetMissionClear(nowStageID, nowStageLv);
        missions.SetBattleInfo(nowStageID, nowWaveIndex, battle.GetToldWaveCount(nowWaveIndex), battle.coinBuff, battle.dropBuff);
        missions.ShowToCenterPosition(true);
        yield return Wait.Seconds(firstWaveMissionDispTime);
        missions.ShowToCenterPosition(false);

        if (drawStageClearTimeFlag && !IsExWaveBattle() && battleStageCrearTimeGUI.Alive() is { } clearTime)
        {
            yield return Wait.Seconds(1);
            clearTime.ShowWindow(true);
            clearTime.StartMeasurement();
        }
    }

    IEnumerator LeaveEnterState(QorEnemyBattleController2? boss, QorStage2.WavePopupType popup)
    {
        var battle = BattleRecord;
        // Any result below 1 counts as not yet chosen, while a pay wave asks only at exactly 0.
        var asksForExWave = battle.CheckExWave(nowWaveIndex) && battle.exWaveSelectResult < 1;
        var asksForTickets = battle.CheckPayWave(nowWaveIndex) && battle.GetPayWaveResult(nowWaveIndex) == 0;
        if (asksForExWave && battleSystemGUI.Alive() is { } system)
        {
            if (boss.Alive() != null)
                system.StartExBossLevelText(AdjustFixedDeckStagePlayerLevel(User.GetLevel()), boss!.level);
            else if (IsBattleWaveType(BattleWaveType.HatsuneMiku))
                system.StartExWaveText(popup, nowWaveIndex + 1, 0);
            // Waited even if neither text was started.
            yield return Wait.Seconds(exBossTelopWaitTime);
        }

        // Tickets come first: if both questions are open, the state becomes SelectPayWave. With a
        // pay result of 1 and exWaveSelectResult 0 in an ex wave it is SelectExWave, and with both
        // answered, Battle.
        changeBattleState(asksForTickets ? BattleState.SelectPayWave : asksForExWave ? BattleState.SelectExWave : BattleState.Battle);
    }
}
