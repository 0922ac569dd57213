namespace Vantoria.Game.Battle.Cameras;

/// <summary>
/// Shows a figure in front of the active camera of the battle, turned and drawn as that camera needs it.
/// Available to template authors; no template uses it yet.
/// </summary>
public class QorBattleVerozaBG : QorBattleMikuBG
{
    public RotaionMode rotationMode;
    public Vector3 rotationValue;
    public LayerMode layerMode;
    public int layerValue;

    // The same while the usual camera shows the battle.
    public RotaionMode rotationModeWithDefaultCamera;
    public Vector3 rotationValueWithDefaultCamera;
    public LayerMode layerModeWithDefaultCamera;
    public int layerValueWithDefaultCamera;

    public enum RotaionMode
    {
        None = 0,
        Set = 1,

        /// <summary>Adds the rotation to the camera's.</summary>
        Add = 2,
    }

    public enum LayerMode
    {
        None = 0,
        Set = 1,

        /// <summary>The lowest one that the camera draws.</summary>
        Camera = 2,
    }

    protected override void updateBG()
    {
        var battle = QorBattleManager.Instance;
        if (battle != null && battle.mainBattleCamera != null && (targetCamera != battle.mainBattleCamera || targetCameraTransform == null))
        {
            targetCamera = battle.mainBattleCamera;
            targetCameraTransform = targetCamera.Transform;
        }
        if (targetCameraTransform == null)
            return;

        Transform.Position = targetCameraTransform.Position with { X = Transform.Position.X };
        if (battle != null && targetCamera == battle.battleCameraScr.Alive()?.nowCamera)
        {
            Turn(rotationModeWithDefaultCamera, rotationValueWithDefaultCamera);
            ChangeLayer(layerModeWithDefaultCamera, layerValueWithDefaultCamera);
        }
        else
        {
            Turn(rotationMode, rotationValue);
            ChangeLayer(layerMode, layerValue);
        }
    }

    void Turn(RotaionMode mode, Vector3 value)
    {
        if (mode == RotaionMode.None)
            return;
        var rotation = Maths.Euler(mode == RotaionMode.Add ? targetCameraTransform!.Euler + value : value);
        if (Transform.Rotation != rotation)
            Transform.Rotation = rotation;
    }

    void ChangeLayer(LayerMode mode, int value)
    {
        if (mode == LayerMode.None)
            return;
        var layer = mode == LayerMode.Camera ? LowestLayer() : value;
        if (layer is >= 0 and < 32 && layer != Object.Layer)
            Object.SetLayerTree(layer);
    }

    int LowestLayer() => targetCamera == null || targetCamera.Mask == 0 ? 0 : BitOperations.TrailingZeroCount(targetCamera.Mask);
}
