namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Cold Butterball: Gets hard again with each new life, and nothing bad sticks to it while it is.</summary>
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
