namespace Vantoria.Game.Battle.Skills.Moves;

/// <summary>Lifts its unit to the height of the target and brings it back.</summary>
public class QorSkillMechanicMovingElement2 : TripElement
{
    protected override Vector3? FindEnd(QorSkillManager2 manager)
    {
        if (parentBattleController.Alive() is not { isTargetPos: true } unit)
            return null;
        var target = unit.GetEnemyTargetPoint();
        // A companion doesn't take off for a target beyond its reach.
        var isInReach = unit is not QorPlayerBattleController2 player || player.CheckSearchBox(target, unit.GetEnemyTargetRadius());
        return startPosition with { Y = isInReach ? target.Y : startPosition.Y };
    }
}
