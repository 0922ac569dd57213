using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// What runs in each state, and in each frame.
public partial class QorBattleManager
{
    /// <summary>Names of routines that belong to a state or a turn, in the order in which they are stopped.</summary>
    static readonly string[] battleRoutines =
    [
        nameof(startInitState), nameof(WaveEntrance.PlayEntrance), nameof(startBattleState), nameof(Victory.PlayVictory),
        nameof(VictoryWindows.ShowResult), nameof(Defeat.PlayDefeat), nameof(VictoryWindows.ShowScore), nameof(VictoryWindows.ShowTrialDamage),
        nameof(WaveChange.GoToNextWave), nameof(startSelectExWaveState), nameof(TakenUpBattle.TakeUp),
        nameof(startSelectPayWaveState), nameof(PetTurns.startPetSkill),
        nameof(startPlayer2ndSkill), nameof(FriendTurns.EndSecondSkill), nameof(SummonTurns.startSummonSkillByNowShotPlayer), nameof(startSummon2ndSkill),
        nameof(startEnemy2ndSkill),
        nameof(startWaitAllPlayerAction), nameof(startGimmick2ndSkill), nameof(FoeTurns.runEnemy2ndAttack), nameof(GimmickTurns.runGimmick2ndAttack),
        nameof(startSupporter2ndSkill),
        nameof(waitPlayerGroupSkillIntervalTime), nameof(WaitAndNotifyTurnEnd), nameof(WaitForPlayersSkillFinish), nameof(WaitForMySkillFinish),
        nameof(startAbsorptionDeBuffSkill), nameof(startEndTurnBuffSkill), nameof(TurnEnd.PlayEffectsOf), nameof(VictoryRun.BringGuest),
    ];

    /// <summary>Stops all routines of a state or a turn. A routine that calls this ends at its next wait.</summary>
    internal void stopAllBattleStateCoroutine()
    {
        foreach (var name in battleRoutines)
            StopRoutine(name);
        Tutorial.stopTutorialCoroutine();
        StopCoroutineForAutoNPC();
    }

    protected override void FrameStep()
    {
        Standstill.Step();
        if (battleState != BattleState.None)
            UpdateBattle();
    }

    /// <summary>States in which the restoring of an interrupted battle has ended.</summary>
    static bool IsTakenUp(BattleState state) => state is BattleState.Battle or BattleState.WinWait or BattleState.Win
        or BattleState.WinGUI or BattleState.Lose
        or BattleState.MvpBounus or BattleState.LoseToWorld or BattleState.NextWave or BattleState.SelectExWave or BattleState.SelectPayWave
        or BattleState.ScoreGUI or BattleState.DamageTrialGUI;

    // Under its name, by which the state's routine is stopped.
    Routine? StartStateRoutine(BattleState state) => state switch
    {
        BattleState.Init => StartRoutine(nameof(startInitState), startInitState()),
        BattleState.Enter => StartRoutine(nameof(WaveEntrance.PlayEntrance), Entrance.PlayEntrance()),
        BattleState.Battle => StartRoutine(nameof(startBattleState), startBattleState()),
        BattleState.Win => StartRoutine(nameof(Victory.PlayVictory), Victory.PlayVictory()),
        BattleState.WinGUI => StartRoutine(nameof(VictoryWindows.ShowResult), Victory.Windows.ShowResult()),
        BattleState.Lose => StartRoutine(nameof(Defeat.PlayDefeat), Defeat.PlayDefeat()),
        BattleState.Result => StartRoutine(nameof(endProcess), endProcess()),
        BattleState.PreView => StartRoutine(nameof(PreviewBattle.Play), Preview.Play()),
        BattleState.LoseToWorld => StartRoutine(nameof(Defeat.GoHome), Defeat.GoHome()),
        BattleState.NextWave => StartRoutine(nameof(WaveChange.GoToNextWave), WaveChange.GoToNextWave()),
        BattleState.SelectExWave => StartRoutine(nameof(startSelectExWaveState), startSelectExWaveState()),
        BattleState.ResumeRecovery => StartRoutine(nameof(TakenUpBattle.TakeUp), TakenUp.TakeUp()),
        BattleState.SelectPayWave => StartRoutine(nameof(startSelectPayWaveState), startSelectPayWaveState()),
        BattleState.ScoreGUI => StartRoutine(nameof(VictoryWindows.ShowScore), Victory.Windows.ShowScore()),
        BattleState.DamageTrialGUI => StartRoutine(nameof(VictoryWindows.ShowTrialDamage), Victory.Windows.ShowTrialDamage()),
        _ => null,
    };

    void UpdateBattle()
    {
        // The boxes cost a look at every unit: one side a frame is enough for the camera.
        if (Time.FrameCount % 2 == 0)
            calcAllEnemyBoundingBox();
        else
            calcAllPlayerBoundingBox();

        if (battleState == BattleState.Battle)
        {
            CheckWaveEnd();
            if (battleState != BattleState.Battle)
                Watch.IsAwake = false;
        }
        UpdateRoulette();
        UpdateSkillButtons();
        PauseMenu.UpdateButton();
    }

    void UpdateRoulette()
    {
        if (battleState == BattleState.Init || battleRouletteGUI.Alive() is not { } roulette)
            return;
        if (!Choice.IsOpen || !battleCameraScr.IsRouletteDraw())
        {
            roulette.Close();
            return;
        }
        roulette.Open();
        if (roulette.selectIconId != 0)
        {
            setPlayerID(roulette.selectIconId);
            battleHpManagerGUI.Alive()?.ShowId(roulette.selectIconId, 0);
        }
    }

    // One rule for the buttons of both kinds of skills; without a princess on the field there is neither.
    void UpdateSkillButtons()
    {
        if (princessUnit.Alive() == null)
            return;
        var isOpen = Choice.IsOpen && battleCameraScr.IsRouletteDraw();
        if (battlePrincessSkillGUI.Alive() is { } princessSkill)
        {
            if (isOpen)
                princessSkill.Open();
            else
                princessSkill.Close();
        }
        if (battleNpcSkillGUI.Alive() is { } npcSkill)
        {
            if (isOpen)
                npcSkill.Open();
            else
                npcSkill.Close();
        }
    }
}
