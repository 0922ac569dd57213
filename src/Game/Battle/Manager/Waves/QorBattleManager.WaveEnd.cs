using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// Ends a wave when its enemies are beaten or when no unit is left to be shot.
public partial class QorBattleManager
{
    const float LoseDelay = 0.5f;

    /// <summary>Treasure ships are not beaten but emptied.</summary>
    internal static bool IsTreasureShip => Run.SelectBattleType is BattleType.TreasureShip or BattleType.ExTreasureShip;

    public bool CheckWin() => Field.AreEnemiesBeaten;

    /// <summary>Whether a treasure ship is won: all treasures must be collected, too.</summary>
    internal bool checkWinOfTreasureShip() => CheckWin()
        && BattleRecord.GetTotalCrownCount(nowWaveIndex) >= BattleRecord.GetStageCoinCount(nowWaveIndex)
        && BattleRecord.GetTotalTiaraCount(nowWaveIndex) >= BattleRecord.GetStageTiaraCount(nowWaveIndex);

    /// <summary>Nothing is left to attack.</summary>
    public bool CheckWinGeneral() => IsTreasureShip ? checkWinOfTreasureShip() : CheckWin();

    /// <summary>Called in every frame of a battle: ends the wave as soon as it is won and all actions are over.</summary>
    void CheckWaveEnd()
    {
        var isTreasureShip = IsTreasureShip;
        if (!CheckWinGeneral() || !isTreasureShip && runingStageGimmick)
            return;
        if (!PrincessOrders.TryEnd() || battlePrincessSkillGUIWindow.Alive()?.IsSkillPlay() == true)
            return;

        battleStageGUI.Alive()?.ForceGageZero();
        stopAllBattleStateCoroutine();
        NoteWaveWon();
        if (!isTreasureShip)
            UpdateEnemyPopInfo();
        // The next state may change the turn.
        var wonInTurn = battleTurn;
        changeBattleState(BattleRecord.CheckWaveClear(nowWaveIndex) ? BattleState.Win : BattleState.NextWave);
        if (!isTreasureShip)
            ScoreAttackJudgeTapSkillAllKill(wonInTurn);
    }

    /// <summary>Ends all scripted attacks: units land, time resumes and no further target is attacked.</summary>
    void EndAttacks()
    {
        foreach (var units in (ReadOnlySpan<List<QorBattleController2>>)[playerUnits, enemyUnits, supporterUnits,
            summonUnits, petUnits, gimmickUnits])
        {
            for (var i = units.Count - 1; i >= 0; i--)
                units[i].Alive()?.EndAttack();
        }
    }

    /// <summary>What follows when no unit is left to be shot: the defeat, except in battles that only count the result.</summary>
    internal BattleState StateWithoutShooter => Run.SelectBattleType switch
    {
        BattleType.TreasureShip or BattleType.ExTreasureShip or BattleType.DamageTrial => BattleState.Win,
        BattleType.TowerCollapse => BattleRecord.CheckWaveClear(nowWaveIndex) ? BattleState.Win : BattleState.NextWave,
        BattleType.CheckerBasters when QorGenericFunction.Instance.CheckEvasionCheckerBastersStage(nowStageID) => BattleState.Win,
        _ => BattleState.Lose,
    };

    IEnumerator EndWithoutShooter()
    {
        yield return Wait.Seconds(LoseDelay);
        while (PauseMenu.IsOpen)
            yield return null;
        var next = StateWithoutShooter;
        if (next == BattleState.Win)
        {
            NoteWaveWon();
            if (Run.IsDamageTrialStage())
                UpdateEnemyPopInfo();
        }
        changeBattleState(next);
    }

    /// <summary>Notes in the record how the wave's enemies are now.</summary>
    internal void UpdateEnemyPopInfo()
    {
        if (QorDynamicStatusManager.Instance.Alive()?.BattleData is not { } record || nowWaveIndex < 0 || nowWaveIndex >= record.GetWaveCount()
            || record.GetWaveData(nowWaveIndex)?.enemyPops is not { } pops)
        {
            return;
        }
        for (var i = 0; i < pops.Length; i++)
        {
            if (pops[i] is not { enemyID: > 0 } pop)
                continue;
            pop.UpdateDataForRecovery(enemyUnits.Find(unit =>
                unit.Alive() is QorEnemyBattleController2 enemy && enemy.popID - 1 == i
                    && enemy.popEnemyID == pop.enemyID) as QorEnemyBattleController2);
        }
    }
}
