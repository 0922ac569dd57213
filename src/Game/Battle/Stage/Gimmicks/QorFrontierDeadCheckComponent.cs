namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>A member has fallen, by the same rule as in the missions: one that is made for a single shot has not.</summary>
public class QorFrontierDeadCheckComponent : QorFrontierStateCheckComponent
{
    protected override bool CheckState(QorBattleManager battle) =>
        QorDynamicStatusManager.Instance.Alive()?.BattleData is { isPlayerUnitsNoDead: false };
}
