namespace Vantoria.Game.Battle.Stage.Scenery;

/// <summary>
/// Changes materials of a part of the stage with the rank, apart from the stage's own ones.
/// Available to template authors; no template uses it yet.
/// </summary>
public class QorStageMaterialChanger : Component
{
    public StageMaterialType stageMaterialType;
    public QorStageChangeMaterial[] changeMaterialInfos = [];

    public enum StageMaterialType
    {
        Normal = 0,
        Technical = 1,
        Ultimate = 2,
    }

    void editorSetup() => QorStageChangeMaterial.Prepare(changeMaterialInfos, Object);

    public void ChangeStageMaterial(StageMaterialType stType)
    {
        stageMaterialType = stType;
        foreach (var info in changeMaterialInfos)
            info.Wear((int)stType);
    }
}
