namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>The fewer hit points a unit has left, the harder it strikes. Steps from the highest limit down.</summary>
public class QorIndomitableSpiritSystem() : AttackByHitPoints(4)
{
    protected override bool Reaches(float hitPoints, float limit) => hitPoints <= limit;
}
