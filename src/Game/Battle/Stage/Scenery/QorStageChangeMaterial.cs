namespace Vantoria.Game.Battle.Stage.Scenery;

/// <summary>A material of a stage, and those that replace it at higher ranks.</summary>
public class QorStageChangeMaterial
{
    public Material? materialNormal, materialTechnical, materialUltimate;

    /// <summary>Prepared: all that wear the normal one.</summary>
    public Renderer?[] stageRenderers = [];

    internal static void Prepare(QorStageChangeMaterial[] infos, SceneObject stage)
    {
        var renderers = stage.GetAllBelow<Renderer>(inactive: true);
        foreach (var info in infos)
            info.stageRenderers = StageLook.With(renderers, info.materialNormal);
    }

    /// <param name="rank">0 normal, 1 technical, 2 ultimate, which may look like the technical one.</param>
    internal void Wear(int rank) => StageLook.Wear(stageRenderers, rank switch
    {
        0 => materialNormal,
        1 => materialTechnical,
        _ => materialUltimate != null ? materialUltimate : materialTechnical,
    });
}
