using BattleType = Vantoria.Game.Screens.QorDynamicStatusManager.BattleType;
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Game.Tests.Battle.Manager;

/// <summary>From the plan of a battle to its first shot.</summary>
public sealed class BattleStartTests
{
    [Fact]
    public void A_planned_battle_loads_its_stage_and_comes_to_the_first_shot()
    {
        using var run = new SmallBattle();
        run.Start();
        // What starts a battle sees it started.
        Assert.Equal(State.Init, run.Manager.battleState);
        run.Until(State.Battle);

        var battle = run.Manager;
        Assert.Equal([State.Init, State.Enter, State.Battle], run.States);
        Assert.Equal((1, 1, 2), (battle.battleTurn, battle.nowAreaNo, battle.nowStageNo));
        Assert.Equal(["player", "npc_24"], battle.playerUnits.Select(unit => unit.Name));
        Assert.Equal("princess", battle.princessUnit!.Name);
        var enemy = Assert.Single(battle.enemyUnits);
        Assert.Equal((long)enemy.GetMaxHp(), run.Record.GetWaveData(0)!.totalHp);
        // The line behind the princess, one place for each member.
        Assert.Equal(1.7f, battle.playerUnits[0].Transform.Position.Z - battle.playerUnits[1].Transform.Position.Z, 3);
    }
}
