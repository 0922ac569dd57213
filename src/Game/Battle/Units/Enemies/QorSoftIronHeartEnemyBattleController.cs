namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Cold Butterball: Stands up again, and nothing bad sticks to it while it is hard.</summary>
public class QorSoftIronHeartEnemyBattleController : QorSoftEnemyBattleController
{
    public override void SetMuteki(bool sw)
    {
        base.SetMuteki(sw);
        if (IsMuteki())
            AddFeature(UnitFeature.InvalidBadStatus);
        else
            DeleteFeature(UnitFeature.InvalidBadStatus);
    }
}
