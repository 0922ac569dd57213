namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>A member has fallen.</summary>
public class QorFrontierDeadCheckComponent : QorFrontierStateCheckComponent
{
    protected override bool CheckState(QorBattleManager battle)
    {
        foreach (var unit in battle.playerUnits)
        {
            if (unit != null && !unit.IsRunning())
                return true;
        }
        return false;
    }
}
