namespace Vantoria.Game.Battle.Cameras;

// What the camera may show, and where it stands now.
public partial class Qor2DCameraController
{
    public void SetAllLimmit(bool sw) => allLimitOff = !sw;

    public void SetFreeY(bool sw) => throw new NotImplementedException();

    public void SetNowCameraSize(float size) => nowCameraSize = Math.Clamp(size, cameraMinSize, cameraMaxSize);

    public void SetPlayerCameraSize(float size) => playerCameraSize = size;

    public void SetEnemyArea(Transform? t) => throw new NotImplementedException();

    public Transform? GetEnemyArea() => throw new NotImplementedException();

    public void ResetScreenOffset() => throw new NotImplementedException();

    public void calcCamearMinSize() => throw new NotImplementedException();

    public void SetViewportBoxCollider(BoxCollider? screenBox) => throw new NotImplementedException();

    public bool CheckCameraOperation() => throw new NotImplementedException();

    /// <summary>The players' side is in view and at rest, so the wheel of the shot may open.</summary>
    public bool IsRouletteDraw() => throw new NotImplementedException();

    public Vector3 ClampScreen(Vector3 pos) => throw new NotImplementedException();

    public bool ContainsScreen(Vector3 pos) => throw new NotImplementedException();

    public bool CheckCameraMove() => nowCamera.Velocity.Z > 3;

    public Camera GetCamera() => nowCamera;

    public float GetNowCameraSize() => nowCameraSize;

    public Vector3 GetNowCameraPos() => nowCameraPos;

    public Transform GetTransform() => Transform;

    public float getNowCameraAspect() => nowCamera.Aspect;

    public Vector2 WorldToScreenPos(Vector3 pos) => new(0, 0);
}
