using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// Time that stands still, and what the camera adds to the picture.
public partial class QorBattleManager
{
    /// <summary>Everything stands still for the weight of a hit, or while time is stopped.</summary>
    internal bool sceneStopFlag, sceneTimeStopFlag;

    /// <summary>On the game clock.</summary>
    internal float sceneStopEndTime;

    /// <summary>Search gimmicks catch nobody while time is stopped.</summary>
    internal bool disableTimeStopTheSearchGimmick;

    internal bool isAllowPlayCameraParticle = true;
    internal bool isReplacementShader;

    public void StartSceneStop(float time) => throw new NotImplementedException();

    public bool IsSceneStop() => sceneStopFlag;

    internal void EndSceneStop() => throw new NotImplementedException();

    public void StartTimeStop() => throw new NotImplementedException();

    public void EndTimeStop() => throw new NotImplementedException();

    public bool IsSceneTimeStop() => sceneTimeStopFlag;

    public bool CheckSearchGimmickRunning() => throw new NotImplementedException();

    public void SetDisableTimeStopTheSearchGimmick(bool sw) => disableTimeStopTheSearchGimmick = sw;

    public void PlayCameraParticle(bool sw) => throw new NotImplementedException();

    public bool IsAllowPlayCameraParticle() => isAllowPlayCameraParticle;

    public void AllowPlayCameraParticle() => throw new NotImplementedException();

    public void DisallowPlayCameraParticle(float stopTime) => throw new NotImplementedException();

    internal IEnumerator WaitAndAllowCameraParticle(float t) => throw new NotImplementedException();

    internal void SwitchElsaMariaShader() => throw new NotImplementedException();

    public void EnableOverlayShader(bool _flag, bool _instant) => throw new NotImplementedException();

    internal void ResetReplacementShader() => throw new NotImplementedException();
}
