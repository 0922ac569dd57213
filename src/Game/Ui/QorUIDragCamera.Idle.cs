namespace Vantoria.Game.Ui;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorUIDragCamera
{
    public void InitCameraCenterPos(int index, int lastIndex, Vector3 center, Vector3 pre, Vector3 next)
    {
        (this.index, this.lastIndex) = (index, lastIndex);
        (cameraTargetCenterLocalPos, cameraTargetCenterLocalPos_Pre, cameraTargetCenterLocalPos_Next) = (center, pre, next);
        if (index != lastIndex)
            return;
        ReadDirection();
        if (backFrame.Alive()?.Transform is { } frame)
            frame.LocalPosition *= isDragDirectionVertical ? new Vector3(1, -1, 1) : new Vector3(-1, 1, 1);
    }
}
