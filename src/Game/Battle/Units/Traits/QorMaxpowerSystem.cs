namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>The more hit points a unit has, the harder it strikes. Steps from the lowest limit up.</summary>
public class QorMaxpowerSystem() : AttackByHitPoints(3)
{
    protected override bool Reaches(float hitPoints, float limit) => hitPoints >= limit;

    /// <summary>Buffs bring the most hit points to a fraction that nobody can have: without it a full unit counts as full.</summary>
    protected override float HpRate(QorBattleController2 unit)
    {
        var most = MathF.Floor(unit.GetMaxHp());
        return most > 0 ? Math.Min(unit.hpPower / most, 1) : 0;
    }
}
