/*
 * Checks that a player unit with cutReflectDamage and a cutRate of 25 takes only 75 of 100
 * reflected damage, which leaves 925 of 1000.
 */
using Vantoria.Game.Tests.Battle.Units;

namespace Vantoria.Game.Tests.Battle.Families;

public class GuestTests
{
    [Fact]
    public void Less_comes_back_to_somebody_from_the_fair()
    {
        using var run = new UnitRun();
        var (enemy, skater) = (run.Unit(), run.Unit<QorFatePlayerBattleController>(UnitType.Player));
        (skater.cutReflectDamage, skater.cutRate) = (true, 25);
        enemy.buffStatus.Add(Giving.Effect(BuffType.DamageReflect));
        enemy.ReflectDamage(skater, 100, forceExec: false);
        Assert.Equal(925, skater.hpPower);
    }
}
