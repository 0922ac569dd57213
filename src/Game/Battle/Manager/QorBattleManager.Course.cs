namespace Vantoria.Game.Battle.Manager;

// How a battle goes: its moments, in the order in which they come. Each notes all that it means for the course, and nobody else does;
// whoever brings it about calls it and does the rest.
// The states between them: Init; for each wave Enter, Battle and NextWave; then Win, WinGUI and Result.
// Or Lose, from where the player goes back into Battle or leaves it with LoseToWorld. Who leads from one to the next stands in BeginState.
public partial class QorBattleManager
{
    internal BattleState battleState;

    /// <summary>Index of the wave, from 0.</summary>
    internal int nowWaveIndex;

    /// <summary>Number of the wave's turn, from 1.</summary>
    internal int battleTurn;

    /// <summary>Shots of the wave; gives the next shooter its place in the order of attacks.</summary>
    internal int shotCount;

    internal int totalContinueCount;

    /// <summary>Those before the extra boss: then the stage was won, and what it is counted for stands.</summary>
    internal int stageContinueCount;

    /// <summary>Reported with the result.</summary>
    internal int clearWaveCount, battleShotCount;

    internal bool resultWin;

    /// <summary>A wave was left since the battle began or was taken up.</summary>
    [Passing]
    internal bool firstWaveEndFlag;

    /// <summary>The battle was continued in this wave: the party is healed when it goes on.</summary>
    internal bool continueFlag;

    /// <summary>The turn in which a battle was interrupted, until it ends: what comes with its beginning has come.</summary>
    [Passing]
    internal bool resumeRecoveryTurn;

    /// <summary>The player comes from the map. The shots of all tries are reported together.</summary>
    public void ResetKPICount() => Report.retries = battleShotCount = 0;

    /// <summary>A battle begins, or is tried again; also the preview of a skill.</summary>
    internal void NoteBeginning(int wave)
    {
        (nowWaveIndex, battleTurn, shotCount) = (wave, 1, 0);
        totalContinueCount = stageContinueCount = clearWaveCount = 0;
        resultWin = firstWaveEndFlag = continueFlag = resumeRecoveryTurn = false;
        Hints.Forget();
    }

    /// <summary>It was interrupted, and goes on where it was. The numbers come through <see cref="ExchangeCourse"/>.</summary>
    /// <param name="isAmidTurn">False while the wave came in: its first turn is still to begin.</param>
    internal void NoteTakingUp(int wave, bool isAmidTurn) => (nowWaveIndex, resumeRecoveryTurn) = (wave, isAmidTurn);

    /// <summary>A unit is shot.</summary>
    /// <param name="isOrder">The princess has called it: it has its place in the order, but the player has used no shot.</param>
    internal void NoteShot(bool isOrder)
    {
        shotCount++;
        if (isOrder)
            return;
        battleShotCount++;
        BattleRecord.Chain = 0;
        BattleRecord.AddTotalShotCount(nowWaveIndex);
    }

    /// <summary>All sides have acted.</summary>
    void NoteTurnEnd()
    {
        battleTurn++;
        resumeRecoveryTurn = false;
    }

    /// <summary>Nothing is left to attack in the wave; or nobody to attack it, where only the result counts.</summary>
    internal void NoteWaveWon() => clearWaveCount = nowWaveIndex + 1;

    /// <summary>The party goes on. Where the player might have declined this wave, the battle was won already, and is open again.</summary>
    internal void NoteNextWave()
    {
        nowWaveIndex++;
        (battleTurn, shotCount) = (1, 0);
        firstWaveEndFlag = true;
        continueFlag = resumeRecoveryTurn = resultWin = false;
    }

    /// <summary>All waves are won, or the player declines those that remain.</summary>
    internal void NoteVictory()
    {
        (resultWin, Run.SelectBattleResult) = (true, QorDynamicStatusManager.BattleResult.Win);
        Run.BeginVictory();
    }

    /// <summary>The party has fallen, or the player gives up.</summary>
    internal void NoteDefeat()
    {
        (resultWin, Run.SelectBattleResult) = (false, QorDynamicStatusManager.BattleResult.Lose);
        Run.EndVictory();
    }

    /// <summary>The map tells how a hunt ended, also when the program was left before.</summary>
    internal static void KeepHuntResult() => SlotMark.HuntResult.Value = (int)Run.SelectBattleResult;

    /// <summary>After a defeat the wave goes on with a new party, in the same turn.</summary>
    internal void NoteContinuing()
    {
        totalContinueCount++;
        if (!IsExWaveBattle())
            stageContinueCount++;
        continueFlag = true;
        resumeRecoveryTurn = false;
    }

    /// <summary>The battle is left, begun anew or continued: nothing runs but what is started from now on.</summary>
    internal void StandStill()
    {
        StopRoutines();
        battleState = BattleState.None;
        pace.Alive()?.Usual = 1;
        PauseMenu.ForgetTurn();
    }

    /// <summary>The only way into another state. The state's routine has run up to its first wait when this returns.</summary>
    public void changeBattleState(BattleState state)
    {
        if (battleState == BattleState.Battle && state != BattleState.Battle)
            Field.EndAttacks();
        battleState = state;
        Choice.Close();
        pace.Alive()?.Usual = 1;
        PauseMenu.IsOffered = state is BattleState.None or BattleState.Battle or BattleState.MvpBounus or BattleState.ScoreGUI
            or BattleState.DamageTrialGUI;
        if (IsTakenUp(state) && QorBattleResume.Instance is { isResumeProcess: true } resume)
            resume.EndResumeProcess(QorUserStatusManager.Instance.SelectSlot);
        Foresight.Begin(state);
        BeginState(state);
        OnChangedBattleState.Raise(state);
    }

    /// <summary>Writes to the snapshot or reads from it.</summary>
    internal void ExchangeCourse(QorBattleResume.ValuePass pass)
    {
        pass("battleTurn", ref battleTurn);
        pass("shotCount", ref shotCount);
        pass("totalContinueCount", ref totalContinueCount);
        // Older versions have stored all continues here, too.
        pass("battleContinueCount", ref stageContinueCount);
        pass("battleShotCount", ref battleShotCount);
        pass("clearWaveCount", ref clearWaveCount);
    }
}
