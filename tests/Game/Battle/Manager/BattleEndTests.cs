using Vantoria.Game.Battle.Units;
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Game.Tests.Battle.Manager;

/// <summary>How waves and battles end.</summary>
public sealed class BattleEndTests
{
    [Fact]
    public void A_battle_of_three_waves_is_won_and_taken_down()
    {
        using var run = new SmallBattle(waves: 3);
        var battle = run.Manager;
        run.Start();
        for (int wave = 0; wave < 3; wave++)
        {
            run.Until(State.Battle);
            Assert.Equal((wave, 1), (battle.nowWaveIndex, battle.battleTurn));
            Assert.Equal(wave * 60, battle.princessUnit!.Transform.Position.Z, 5f);
            Assert.Equal(["player", "npc_24"], battle.playerUnits.Select(unit => unit.Name));
            Assert.Single(battle.enemyUnits).SetDeadMode();
            run.Run.Frames(2);
        }
        run.Until(State.WinGUI);
        Assert.Equal([State.Init, State.Enter, State.Battle, State.NextWave, State.Enter, State.Battle, State.NextWave, State.Enter, State.Battle, State.Win, State.WinGUI],
            run.States);
        Assert.Equal((true, QorDynamicStatusManager.BattleResult.Win, 3), (battle.resultWin, run.State.SelectBattleResult, battle.clearWaveCount));

        var field = battle.battleObjectsNode!;
        battle.DestroyBattle();
        run.Run.Frames(2);
        Assert.Equal((State.None, 0, 0), (battle.battleState, field.Count, battle.playerUnits.Count + battle.enemyUnits.Count));
        Assert.Null(battle.nowWaveScr);
        Assert.DoesNotContain(run.Run.Errors, error => !error.Contains("P_Common") && !error.Contains("P_Winsound"));

        // The party was only parked: the next battle has it again.
        run.Record.ResetData();
        run.Start();
        run.Until(State.Battle);
        Assert.Equal(["player", "npc_24"], battle.playerUnits.Select(unit => unit.Name));
    }
}
