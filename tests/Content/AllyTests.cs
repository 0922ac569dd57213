using Vantoria.Content.Preview;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Trials;
using Vantoria.Game.Battle.Units.Party;

namespace Vantoria.Content.Tests;

/// <summary>Neighbours who come to help.</summary>
public class AllyTests
{
    const float Endless = 1_000_000;

    [Fact]
    public void The_gull_of_the_steps_comes_and_takes_turns_of_her_own()
    {
        using var ground = new BattleGround(SharedBundles.Packed(), seed: 1);
        Objects.First<QorBattleTest3>()!.startWaveNo = 3;
        var battle = ground.Begin(103, 5);
        Until(() => battle.nowShotPlayer.Alive()?.nowMode == CharaMode.Set);
        var gull = (QorSupporterBattleController2)Assert.Single(battle.supporterUnits);
        Assert.Equal((true, Allies.StepGull.Id), (gull.IsDoneEnterSkill, gull.GetPopEnemyID()));
        foreach (var enemy in battle.enemyUnits)
            enemy.hpMaxPower = enemy.hpPower = Endless;

        new Marksman(Sparring.Good, seed: 1).Shoot(battle, battle.nowShotPlayer!);
        Until(() => gull.nowMode == CharaMode.SecondSkill);
        var before = battle.enemyUnits.Sum(enemy => enemy.hpPower);
        Until(() => battle.enemyUnits.Sum(enemy => enemy.hpPower) < before);

        Assert.Equal(CharaMode.SecondSkill, gull.nowMode);
    }

    static void Until(Func<bool> reached)
    {
        for (var end = Time.Now + 30; !reached(); Host.StepFrame())
            Assert.True(Time.Now < end, "It does not happen.");
    }
}
