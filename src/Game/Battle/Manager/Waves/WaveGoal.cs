using System.Collections;
using BattleState = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Game.Battle.Manager;

/// <summary>Ends a wave when its enemies are beaten, or when no unit is left to be shot.</summary>
internal sealed class WaveGoal(QorBattleManager battle)
{
    const float LoseDelay = 0.5f;

    readonly BattleField field = battle.Field;

    /// <summary>Gimmicks have their turn; the wave can't be won before it ends.</summary>
    public bool WaitsForGimmicks { get; set; }

    /// <summary>Treasure ships are not beaten but emptied.</summary>
    public bool IsReached => QorBattleManager.IsTreasureShip ? IsShipEmpty : battle.Field.AreEnemiesBeaten;

    public bool IsShipEmpty
    {
        get
        {
            var (record, wave) = (Run.BattleData, battle.nowWaveIndex);
            return battle.Field.AreEnemiesBeaten && record.GetTotalCrownCount(wave) >= record.GetStageCoinCount(wave)
                && record.GetTotalTiaraCount(wave) >= record.GetStageTiaraCount(wave);
        }
    }

    /// <summary>What follows when no unit is left to be shot: the defeat, except in battles that only count the result.</summary>
    public BattleState StateWithoutShooter => Run.SelectBattleType switch
    {
        BattleType.TreasureShip or BattleType.ExTreasureShip or BattleType.DamageTrial => BattleState.Win,
        BattleType.TowerCollapse => IsLastWave ? BattleState.Win : BattleState.NextWave,
        BattleType.CheckerBasters when QorGenericFunction.Instance.CheckEvasionCheckerBastersStage(battle.nowStageID) => BattleState.Win,
        _ => BattleState.Lose,
    };

    bool IsLastWave => Run.BattleData.CheckWaveClear(battle.nowWaveIndex);

    /// <summary>Called in every frame of a battle: ends the wave as soon as it is won and no order of the princess is open. Skills that still run end in what follows.</summary>
    public void Check()
    {
        var isTreasureShip = QorBattleManager.IsTreasureShip;
        if (!IsReached || !isTreasureShip && WaitsForGimmicks)
            return;
        if (!battle.PrincessOrders.TryEnd() || battle.battlePrincessSkillGUIWindow.Alive()?.IsSkillPlay() == true)
            return;

        battle.battleStageGUI.Alive()?.ForceGageZero();
        battle.stopAllBattleStateCoroutine();
        battle.NoteWaveWon();
        if (!isTreasureShip)
            NoteEnemies();
        // The next state may change the turn.
        var wonInTurn = battle.battleTurn;
        battle.changeBattleState(IsLastWave ? BattleState.Win : BattleState.NextWave);
        if (!isTreasureShip)
            battle.ScoreAttack.EndWave(wonInTurn);
    }

    public IEnumerator EndWithoutShooter()
    {
        yield return Wait.Seconds(LoseDelay);
        while (battle.PauseMenu.IsOpen)
            yield return null;
        var next = StateWithoutShooter;
        if (next == BattleState.Win)
        {
            battle.NoteWaveWon();
            if (Run.IsDamageTrialStage())
                NoteEnemies();
        }
        battle.changeBattleState(next);
    }

    /// <summary>Notes in the record how the wave's enemies are now.</summary>
    public void NoteEnemies()
    {
        if (Run.BattleData.waveDatas?.ElementAtOrDefault(battle.nowWaveIndex)?.enemyPops is not { } pops)
            return;
        for (var i = 0; i < pops.Length; i++)
        {
            if (pops[i] is not { enemyID: > 0 } pop)
                continue;
            pop.UpdateDataForRecovery(field.Enemies.Find(unit =>
                unit.Alive() is QorEnemyBattleController2 enemy && enemy.popID - 1 == i
                    && enemy.popEnemyID == pop.enemyID) as QorEnemyBattleController2);
        }
    }
}
