namespace Vantoria.Game.Battle.Cameras;

// What others ask the camera to look at. Names that begin with a small letter also move it while it is locked or held by the player.
public partial class Qor2DCameraController
{
    public void setAutoCameraToPosition(Vector3 tpos, float tsize, float htime, bool enearea, bool notify, bool freeY = false,
        bool limitOff = false, EndLimitMode endLimitMode = EndLimitMode.None) => throw new NotImplementedException();

    public void SetAutoCameraToPosition(Vector3 pos, float tsize, float htime, bool freeY = false, bool limitOff = false) =>
        throw new NotImplementedException();

    public void SetAutoCameraToPosition(Vector3 pos, float htime, bool freeY, bool limitOff, EndLimitMode endLimitMode) =>
        throw new NotImplementedException();

    public void SetAutoCameraToEnemyArea(float htime, float size, bool notify) => throw new NotImplementedException();

    public void setAutoCameraToAllEnemy(float htime, bool zoom, float boundCenterZ, float boundExtentsZ, bool notify) =>
        throw new NotImplementedException();

    public void SetAutoCameraToPlayerArea(float htime, bool notify, bool isInit = false) => throw new NotImplementedException();

    public void SetAutoCameraToPrincess(float htime, float size, bool notify) => throw new NotImplementedException();

    public void SetAutoCameraToAllCharacter(float htime, Transform? target, float csize, bool freeY = false, bool limitOff = false,
        EndLimitMode endLimitMode = EndLimitMode.None, bool limitPlayerCameraSize = true) => throw new NotImplementedException();

    public void SetAutoCameraToBoundingBox(Bounds bound, float htime, Transform? target, bool freeY = false, bool limitOff = false,
        EndLimitMode endLimitMode = EndLimitMode.None, bool limitPlayerCameraSize = true) => throw new NotImplementedException();

    public Vector3 Setpos(Transform? target) => throw new NotImplementedException();

    public void SetAutoCameraToObjectLock(SceneObject? obj, float maxLength) => throw new NotImplementedException();

    public void SetAutoCameraToCharacterLock(SceneObject? obj, float maxLength, float customMoveHokanTime, float customDistHokanTime,
        bool fixSize, float cameraSize, bool freeY = false, bool limitOff = false, EndLimitMode endLimitMode = EndLimitMode.None) =>
        throw new NotImplementedException();

    public void SetAutoCameraToShotObject(SceneObject? obj) => throw new NotImplementedException();

    public void SetAutoCameraLockPosition(Vector3 pos) => throw new NotImplementedException();

    public void ReleaseAutoCameraLockPosition(float csize) => throw new NotImplementedException();

    public void setAutoCameraToNearArea() => throw new NotImplementedException();

    public void setAutoCameraNone() => throw new NotImplementedException();

    /// <summary>Seconds in which nobody else moves the camera; at most ten.</summary>
    public void SetAutoCameraLockTime(float addtime) => throw new NotImplementedException();

    public void ResetAutoCameraLockTime() => throw new NotImplementedException();

    public bool CheckAutoCameraLock() => throw new NotImplementedException();

    /// <summary>An ordinary request may move the camera now.</summary>
    public bool checkAutoCameraMove() => throw new NotImplementedException();
}
