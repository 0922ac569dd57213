using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// What runs in each state, and in each frame.
public partial class QorBattleManager
{
    /// <summary>Names of routines that belong to a state or a turn, in the order in which they are stopped.</summary>
    static readonly string[] battleRoutines =
    [
        nameof(BattleBeginning.PlayBeginning), nameof(WaveEntrance.PlayEntrance), nameof(startBattleState), nameof(Victory.PlayVictory),
        nameof(VictoryWindows.ShowResult), nameof(Defeat.PlayDefeat), nameof(VictoryWindows.ShowScore), nameof(VictoryWindows.ShowTrialDamage),
        nameof(WaveChange.GoToNextWave), nameof(TakenUpBattle.TakeUp), nameof(PetTurns.startPetSkill),
        nameof(startPlayer2ndSkill), nameof(FriendTurns.EndSecondSkill), nameof(SummonTurns.startSummonSkillByNowShotPlayer), nameof(startSummon2ndSkill),
        nameof(startEnemy2ndSkill),
        nameof(Waits.ActionsOf), nameof(startGimmick2ndSkill), nameof(FoeTurns.runEnemy2ndAttack), nameof(GimmickTurns.runGimmick2ndAttack),
        nameof(startSupporter2ndSkill),
        nameof(Waits.IntervalsOf), nameof(TurnEnd.TellParty), nameof(Waits.SkillFinishesOf), nameof(Waits.SkillEnd),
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

    /// <summary>Runs a unit's own routine as long as the unit exists: the steps of a destroyed unit would never end.</summary>
    internal IEnumerator StepsOf(Component owner, IEnumerator steps)
    {
        // A unit that is out may be brought back by these very steps.
        var unit = owner as QorBattleController2;
        var mayBeOut = Waits.IsLost(unit);
        var running = StartRoutine(steps);
        var patience = new Patience();
        try
        {
            while (running is { Done: false } && owner != null && (mayBeOut || !Waits.IsLost(unit)) && !patience.IsOverFor(owner))
                yield return null;
        }
        finally
        {
            StopRoutine(running);
        }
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

    /// <summary>Each under its name, by which it is stopped. Behind it: the states that can follow, and who leads there.</summary>
    void BeginState(BattleState state)
    {
        switch (state)
        {
            case BattleState.ResumeRecovery: StartRoutine(nameof(TakenUpBattle.TakeUp), TakenUp.TakeUp()); break; // Enter, NextWave, Win or Lose, as it was
            case BattleState.Init: StartRoutine(nameof(BattleBeginning.PlayBeginning), Beginning.PlayBeginning()); break; // Enter
            case BattleState.PreView: StartRoutine(nameof(PreviewBattle.Play), Preview.Play()); break;

            case BattleState.Enter: StartRoutine(nameof(WaveEntrance.PlayEntrance), Entrance.PlayEntrance()); break; // Battle, after a question before an extra or a paid wave
            case BattleState.SelectExWave: WaveChoice.AskForExtraWave(); break; // Battle, or WinGUI without it
            case BattleState.SelectPayWave: WaveChoice.AskForTickets(); break; // Battle, or Win without it
            case BattleState.Battle: StartRoutine(nameof(startBattleState), startBattleState()); break; // NextWave, Win or Lose: WaveGoal
            case BattleState.NextWave: StartRoutine(nameof(WaveChange.GoToNextWave), WaveChange.GoToNextWave()); break; // Enter

            case BattleState.Win: StartRoutine(nameof(Victory.PlayVictory), Victory.PlayVictory()); break; // WinGUI, or NextWave when an extra one is left
            case BattleState.WinGUI: StartRoutine(nameof(VictoryWindows.ShowResult), Victory.Windows.ShowResult()); break; // ScoreGUI, DamageTrialGUI or Result
            case BattleState.ScoreGUI: StartRoutine(nameof(VictoryWindows.ShowScore), Victory.Windows.ShowScore()); break; // Result
            case BattleState.DamageTrialGUI: StartRoutine(nameof(VictoryWindows.ShowTrialDamage), Victory.Windows.ShowTrialDamage()); break; // Result
            case BattleState.Lose: StartRoutine(nameof(Defeat.PlayDefeat), Defeat.PlayDefeat()); break; // Battle after a continue: Continuation; or LoseToWorld
            case BattleState.LoseToWorld: StartRoutine(nameof(Defeat.GoHome), Defeat.GoHome()); break;
            case BattleState.Result: StartRoutine(Exit.LeaveScene()); break;
        }
    }

    void UpdateBattle()
    {
        // The boxes cost a look at every unit: one side a frame is enough for the camera.
        if (Time.FrameCount % 2 == 0)
            calcAllEnemyBoundingBox();
        else
            calcAllPlayerBoundingBox();

        if (battleState == BattleState.Battle)
        {
            Footing.WatchMembers();
            Goal.Check();
            if (battleState != BattleState.Battle)
                Watch.IsAwake = false;
        }
        ShotOrder.FollowWheel();
        UpdateSkillButtons();
        PauseMenu.UpdateButton();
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
