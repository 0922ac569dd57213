namespace Vantoria.Game.Battle.Cameras;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class Qor2DCameraController
{
    /// <summary>Centre of the picture that shows all units.</summary>
    public Vector3 Setpos(Transform? target) => CenterOf(CharacterBounds, target);

    /// <summary>Always obeyed.</summary>
    public void SetAutoCameraToShotObject(SceneObject? obj)
    {
        if (obj == null || autoCameraMode == AutoMode.LockShotObject && autoCameraTargetObject == obj)
            return;
        Follow(obj, AutoMode.LockShotObject);
        autoCameraTargetPos = nowCameraPos - obj.Transform.Position;
        autoCameraTargetSize = playerCameraSize;
        userAllLimitOff = false;
    }

    public void SetFreeY(bool sw) => autoCameraYRailDisable = sw;

    public void SetPlayerCameraSize(float size) => playerCameraSize = size;

    public Vector3 GetNowCameraPos() => nowCameraPos;

    public Vector2 WorldToScreenPos(Vector3 pos)
    {
        var point = nowCamera.WorldToScreen(pos);
        return new(point.X, point.Y);
    }

    public bool CheckCameraMove() => nowCamera.Velocity.Z > 3;
}
