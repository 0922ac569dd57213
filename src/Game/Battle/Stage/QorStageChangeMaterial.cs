namespace Vantoria.Game.Battle.Stage;

/// <summary>A material of a stage, and those that replace it at higher ranks.</summary>
public class QorStageChangeMaterial
{
    public Material? materialNormal, materialTechnical, materialUltimate;

    /// <summary>Prepared: all that wear the normal one.</summary>
    public Renderer[] stageRenderers = [];
}
