namespace Vantoria.Game.Battle.Results;

/// <summary>A window that brings its own result with it, for trying the pages without the scene.</summary>
public class QorBattleResult : QorSceneGUIBase
{
    protected override void CreationStep()
    {
        base.CreationStep();
        QorBattleResultManager.Instance.Alive()?.initialize();
    }
}
