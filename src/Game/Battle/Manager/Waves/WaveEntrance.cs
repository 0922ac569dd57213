/*
 * Plays the start of a wave as one coroutine, PlayEntrance, which runs its stages in order:
 * leaders, boss, supporter, the remaining units, first strikes, missions, and last the change of
 * battle state. It waits for each stage before it begins the next. The entrances share isCutShort:
 * CutShort sets it, it is cleared before each entrance, and the waiting loops read it every frame.
 * A turn above 1 means that the wave is resumed; units are then only put in place, without
 * entrances or first strikes.
 */
using System.Collections;
using static Vantoria.Game.Battle.Manager.Waits;
using BattleState = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Game.Battle.Manager;

/// <summary>A wave is announced and its units come in: those who lead the others, the boss, whoever helps. Then some strike before the first turn.</summary>
internal sealed class WaveEntrance(QorBattleManager battle)
{
    readonly BattleField field = battle.Field;

    /// <summary>A touch has cut short the entrance that is playing; the next one plays again.</summary>
    bool isCutShort;

    /// <summary>
    /// Only sets the flag; the running entrance reacts in its next frame. A touch between two
    /// entrances has no effect, as the flag is cleared before the next one.
    /// </summary>
    public void CutShort() => isCutShort = true;

    public IEnumerator PlayEntrance()
    {
        battle.Keeper.Keep();
        battle.blowShow.Alive()?.Prepare();
        battle.blowShow.Alive()?.HoldSounds([.. field.Party.Concat(field.Enemies).Where(unit => unit != null)!]);
        battle.StartRoutine(nameof(Spares.FillPools), battle.Spares.FillPools());
        // Read once, before the first yield, so that all later steps agree even if the flag
        // changes while the entrance plays.
        var isFirstWave = !battle.firstWaveEndFlag;
        if (isFirstWave)
            battle.Music.Play(battle.nowWaveIndex);

        var popup = field.Stage.Alive()?.wavePopupType ?? QorStage2.WavePopupType.Normal;
        // The first running boss, or null when the wave has none; null skips the boss's entrance
        // and the waits tied to it.
        var boss = field.Enemies.Find(unit => unit.Alive() is QorEnemyBattleController2 { bossEnemy: true } enemy && enemy.IsRunning());
        var supporter = field.Supporters.FirstOrDefault().Alive() as QorSupporterBattleController2;
        var areShown = false;
        WakeParty();
        WakeGimmicks();

        if (battle.battleTurn > 1)
        {
            // Resumed in the middle of the wave: the entrances were played before.
            if (boss != null)
            {
                // Puts the boss through its enter mode for one frame; ShowUnits below then sets it
                // to standby like the others.
                boss.SetNowModeWithParts(CharaMode.Enter);
                yield return null;
            }
            (boss, supporter, areShown) = (null, null, true);
            ShowUnits(null, keepsDirection: true);
        }
        else if (battle.nowWaveIndex == 0)
        {
            // Noted only at the start of the first wave, so a battle resumed in a later turn keeps
            // the sum it began with. Missing members count as 0.
            Run.BattleData.GetWaveData(0)?.firstMaxHp = (long)field.Party.Sum(unit => unit.Alive()?.GetMaxHp() ?? 0);
        }

        if (isFirstWave && battle.battleSystemGUI.Alive() is { } system)
        {
            // The index counts from 0 and the announcement from 1: index 0 is announced as wave 1.
            system.StartWaveEvent(popup, battle.nowWaveIndex + 1, battle.firstWaveTelopDelayTime);
            if (popup != QorStage2.WavePopupType.Normal)
                yield return Wait.Seconds(battle.firstWaveBossTelopWaitTime);
        }

        if (battle.battleTurn <= 1)
            yield return battle.StartRoutine(EnterLeaders());
        if (boss != null)
            yield return battle.StartRoutine(EnterBoss(boss));
        // EnterSupporter sets IsDoneEnterSkill at its end, so a supporter that has made its
        // entrance does not repeat it.
        if (supporter != null && !string.IsNullOrEmpty(supporter.enterSkillName) && !supporter.IsDoneEnterSkill)
        {
            isCutShort = false;
            battle.battleHpManagerGUI.Alive()?.ShowAll(false);
            // The other units have to stand on the field before the supporter's entrance plays;
            // the call after it then does nothing, because areShown is set.
            ShowOthers();
            yield return battle.StartRoutine(EnterSupporter(supporter));
        }
        // A supporter whose entrance is already done still counts here, so these pauses are left
        // out for it too.
        if (boss == null && supporter == null)
        {
            yield return Wait.Seconds(0.1f);
            if (popup != QorStage2.WavePopupType.Normal)
                yield return Wait.Seconds(battle.enterStateBossWarningWaitTime);
        }
        ShowOthers();
        battle.ResetBattleCamera(true);
        yield return null;

        yield return battle.StartRoutine(StrikeFirst());
        if (isFirstWave || boss != null)
            battle.HeadInfo.Show(4);
        yield return battle.StartRoutine(ShowMissions(isFirstWave));
        if (boss != null)
            yield return Wait.Seconds(battle.enterStateLastBossDelayTime);
        // Has to come last: it changes the battle state, which ends the entrance phase.
        yield return battle.StartRoutine(Leave(boss as QorEnemyBattleController2, popup));

        void ShowOthers()
        {
            if (!areShown)
                ShowUnits(boss, keepsDirection: false);
            areShown = true;
        }
    }

    public void WakeParty()
    {
        if (field.Princess.Alive()?.GetAvatar() is { } princess)
        {
            princess.ResetFace();
            princess.StartBlink();
        }
        foreach (var unit in field.Party)
        {
            if (unit.Alive() is not { } member || !member.IsRunning() || member.GetAvatar() is not { } ava)
                continue;
            ava.ResetFace();
            ava.StartBlink();
            // In a battle that is taken up some have attacked already, and may have changed for it.
            if (member.nowMode != CharaMode.Standby)
                ava.ResetCostume();
        }
        // Pets get their costume reset whatever their mode, unlike party members, and are not told
        // to blink.
        foreach (var unit in field.Pets)
        {
            if (unit.Alive() is not { } pet || !pet.IsRunning() || pet.GetAvatar() is not { } ava)
                continue;
            ava.ResetFace();
            ava.ResetCostume();
        }
    }

    public void WakeGimmicks()
    {
        // Loops over a copy, since a list that changes during a foreach makes the loop throw.
        foreach (var unit in field.Gimmicks.ToArray())
            unit.Alive()?.GoEnterSkill();
    }

    /// <summary>Shows all units at their starting places, after the entrances.</summary>
    /// <param name="boss">Has shown itself already.</param>
    /// <param name="keepsDirection">They are put back as they stood.</param>
    public void ShowUnits(QorBattleController2? boss, bool keepsDirection)
    {
        foreach (var unit in field.Enemies)
        {
            // Stand is evaluated first, so the boss too is set to standby and turned; only the
            // call to SetDisplay is spared for it.
            if (Stand(unit, -Vector3.UnitZ) && unit != boss)
                unit.SetDisplay(true, false);
        }
        foreach (var unit in field.Supporters)
        {
            if (Stand(unit, Vector3.UnitZ))
                unit.SetDisplay(true, false);
        }

        bool Stand(QorBattleController2? unit, Vector3 direction)
        {
            // Comparing with true covers both a unit that is gone, which gives null, and one that
            // is not running.
            if (unit.Alive()?.IsRunning() != true)
                return false;
            unit!.SetNowModeWithParts(CharaMode.Standby);
            if (!keepsDirection)
                unit.SetDir(direction);
            return true;
        }
    }

    /// <summary>Enemies that come in before the others, one a frame.</summary>
    IEnumerator EnterLeaders()
    {
        var leaders = field.Enemies.FindAll(unit => unit.Alive() is { } enemy && enemy.IsRunning() && enemy.GetLeadEnterSkillName() != "");
        isCutShort = false;
        // The skills overlap: with three leaders they start in three successive frames, and the
        // loop below waits until the last has ended. A touch during these frames is kept in the
        // flag and handled there.
        foreach (var leader in leaders)
        {
            leader.SetNowModeWithParts(CharaMode.Enter);
            leader.GoLeadEnterSkill();
            yield return null;
        }
        if (leaders.Count == 0)
            yield break;
        var patience = new Patience();
        // A cancelled entrance does not leave the loop at once; it goes on until no leader is in a
        // skill or patience runs out.
        while (leaders.Exists(leader => IsInSkill(leader) && patience.With(leader)))
        {
            if (isCutShort)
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
        isCutShort = false;
        boss.SetNowModeWithParts(CharaMode.Enter);
        boss.GoEnterSkill();
        yield return null;
        // Shown a frame after the skill has started, so that the boss is not shown before its
        // entrance has begun.
        boss.SetDisplay(true, false);
        var patience = new Patience();
        while (IsInSkill(boss) && patience.With(boss))
        {
            // While isWaitEnter is true the touch is held back, not lost: the flag stays set and
            // works once the wait is over. A boss without the component can be cut short at any
            // time.
            if (isCutShort && boss.Object.Get<NonStopEnterComponent>() is not { isWaitEnter: true })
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
        battle.battleCameraScr.SetAutoCameraToAllCharacter(0.5f, supporter.Transform, 3, false, false, Qor2DCameraController.EndLimitMode.None, true);
        supporter.GoEnterSkill();
        yield return null;
        supporter.SetDisplay(true, false);
        var patience = new Patience();
        // A touch ends only the waiting here; unlike the boss's skill, the supporter's is not
        // stopped. The lines below run either way, so the gauges hidden by PlayEntrance come back.
        while (IsInSkill(supporter) && !isCutShort && patience.With(supporter))
            yield return null;
        supporter.IsDoneEnterSkill = true;
        battle.battleHpManagerGUI.Alive()?.ShowAll(true);
        battle.HeadInfo.Show();
    }

    /// <summary>Enemies and gimmicks that strike before the first turn, one after the other.</summary>
    IEnumerator StrikeFirst()
    {
        if (battle.battleTurn > 1)
            yield break;
        // A copy: an attack may call new units.
        foreach (var unit in (List<QorBattleController2>)[.. field.Enemies, .. field.Gimmicks])
        {
            // Checked when the unit's turn comes, so one that an earlier strike has removed is
            // passed over. Units called in by a strike are not in the copy and don't strike in
            // this round.
            if (unit.Alive() is not { } attacker || !attacker.IsRunning() || attacker.IsDoneLeadAttackSkill()
                || attacker.GetLeadAttackSkillName() == "")
                continue;
            attacker.GoDirectSkill(attacker.GetLeadAttackSkillName(), true, false);
            yield return SkillsOf([attacker]);
            // Marked only after its skills have ended; the check above then keeps it from striking
            // again.
            attacker.SetDoneLeadAttackSkill();
            battle.ResetPlayerCharacterSkillSecondForce(false);
        }
    }

    IEnumerator ShowMissions(bool isFirstWave)
    {
        if (isFirstWave)
        {
            // Started but not waited for: the missions are shown on their own timing, while the
            // entrance goes on after the wait below. A test plan skips the missions but keeps that
            // wait.
            if (!battle.Plan.IsTest)
                battle.StartRoutine(TellMissions());
            yield return Wait.Seconds(battle.firstWaveMissionDispWaitTime);
        }
        else if (battle.battleMenuMissionGUI.Alive() is { } missions)
        {
            missions.SetMissionClear(battle.nowStageID, battle.nowStageLv);
            missions.SetContinueTimePosition();
        }
        yield return Wait.Seconds(battle.enterStateLastWaitTime);
    }

    IEnumerator TellMissions()
    {
        if (battle.battleMenuMissionGUI.Alive() is not { } missions || !StageMissions.AreShown)
            yield break;
        var (record, wave) = (Run.BattleData, battle.nowWaveIndex);
        missions.SetMissionClear(battle.nowStageID, battle.nowStageLv);
        missions.SetBattleInfo(battle.nowStageID, wave, record.GetToldWaveCount(wave), record.coinBuff, record.dropBuff);
        missions.ShowToCenterPosition(true);
        yield return Wait.Seconds(battle.firstWaveMissionDispTime);
        missions.ShowToCenterPosition(false);

        if (battle.drawStageClearTimeFlag && !battle.IsExWaveBattle() && battle.battleStageCrearTimeGUI.Alive() is { } clearTime)
        {
            // The clear time appears, and its measurement starts, one second after the missions
            // have left the centre.
            yield return Wait.Seconds(1);
            clearTime.ShowWindow(true);
            clearTime.StartMeasurement();
        }
    }

    IEnumerator Leave(QorEnemyBattleController2? boss, QorStage2.WavePopupType popup)
    {
        var (record, wave) = (Run.BattleData, battle.nowWaveIndex);
        // Results below 1 lead to the question; from 1 on it is skipped.
        var asksForExWave = record.CheckExWave(wave) && record.exWaveSelectResult < 1;
        var asksForTickets = record.CheckPayWave(wave) && record.GetPayWaveResult(wave) == 0;
        if (asksForExWave && battle.battleSystemGUI.Alive() is { } system)
        {
            // Null in a resumed wave, where PlayEntrance has dropped the boss, so its level is not
            // announced again.
            if (boss.Alive() != null)
                system.StartExBossLevelText(battle.AdjustFixedDeckStagePlayerLevel(User.GetLevel()), boss!.level);
            else if (battle.IsBattleWaveType(BattleWaveType.HatsuneMiku))
                system.StartExWaveText(popup, wave + 1, 0);
            yield return Wait.Seconds(battle.exBossTelopWaitTime);
        }

        // Tickets go first: if both questions are due, SelectPayWave is chosen, though the extra
        // wave's text and wait have already run.
        battle.changeBattleState(asksForTickets ? BattleState.SelectPayWave : asksForExWave ? BattleState.SelectExWave : BattleState.Battle);
    }
}
