namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>The more hit points a unit has, the harder it strikes. Steps from the lowest limit up.</summary>
public class QorMaxpowerSystem() : AttackByHitPoints(3)
{
    protected override bool Reaches(float hitPoints, float limit) => hitPoints >= limit;

    /// <summary>Buffs make the most hit points fractional, which current hit points never reach: rounded down, a full unit counts as full.</summary>
    protected override float HpRate(QorBattleController2 unit)
    {
        var most = MathF.Floor(unit.GetMaxHp());
        return most > 0 ? Math.Min(unit.hpPower / most, 1) : 0;
    }
}
