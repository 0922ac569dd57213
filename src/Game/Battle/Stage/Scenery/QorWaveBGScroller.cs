namespace Vantoria.Game.Battle.Stage.Scenery;

/// <summary>Scenery of one wave that scrolls against the camera. Available to template authors; no template uses it yet.</summary>
public class QorWaveBGScroller : Component
{
    /// <summary>Prepared.</summary>
    public QorStage2? myStage;

    public SceneObject?[] BG = [];

    /// <summary>Parallax factor of each layer.</summary>
    public float[] BGMoveVal = [];

    /// <summary>Further away from the centre the layers stand still.</summary>
    public float BGLimitCameraVal = 60;

    /// <summary>Where the camera is when each layer stands in its own place.</summary>
    public Transform? BGCenter;

    float[] DefaultBGPos = [];

    void editorSetup() => myStage = Get<QorStage2>();

    protected override void CreationStep() => DefaultBGPos = Array.ConvertAll(BG, layer => layer.Alive()?.Transform.Position.Z ?? 0);

    public bool IsActive() => myStage != null && QorBattleManager.Instance.Alive()?.nowStageScr == myStage;

    // After the camera has moved: when it travels, a step behind would show the end of the sky.
    protected override void LateStep()
    {
        if (BGCenter == null || !IsActive() || QorBattleManager.Instance.battleCameraScr is var camera && camera == null)
            return;
        var way = Math.Clamp(camera.Transform.Position.Z - BGCenter.Position.Z, -BGLimitCameraVal, BGLimitCameraVal);
        QorBGManager.Drift(BG, BGMoveVal, DefaultBGPos, way);
    }
}
