namespace Vantoria.Game.Battle.Stage;

/// <summary>Reports units that enter and leave an area, such as the water, to a part of the stage.</summary>
public class QorStageHitArea : Component
{
    public StageHitAreaType stageHitAreaType;
    public SceneObject? messageTarget;

    public enum StageHitAreaType
    {
        Numa = 0,
    }

    protected override void TriggerStep(Collider other) => messageTarget.Alive()?.Send("StageHitAreaEnterMessage", other);

    protected override void TriggerPartingStep(Collider other) => messageTarget.Alive()?.Send("StageHitAreaExitMessage", other);
}
