using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// Pauses of the whole battle, and effects that cover the picture.
public partial class QorBattleManager
{
    /// <summary>The area with a shader of its own, and in which of its waves that begins and ends.</summary>
    const int ShaderAreaNo = 183, ShaderWaveIndex = 3;

    /// <summary>Everything stands still for the weight of a hit, or while time is stopped.</summary>
    internal bool sceneStopFlag, sceneTimeStopFlag;

    /// <summary>End of the stop, on the game clock.</summary>
    internal float sceneStopEndTime;

    /// <summary>Turns off search gimmicks while time is stopped.</summary>
    internal bool disableTimeStopTheSearchGimmick;

    bool isAllowPlayCameraParticle = true;
    bool isReplacementShader;

    /// <summary>A second one meanwhile changes nothing.</summary>
    public void StartSceneStop(float time)
    {
        if (sceneStopFlag)
            return;
        sceneStopFlag = true;
        sceneStopEndTime = Time.Now + time;
        if (battleCameraScr.Alive() is { } camera)
            camera.Enabled = false;
        QorSkillPoolManager.Instance.Alive()?.AllHitStop(time);
    }

    public bool IsSceneStop() => sceneStopFlag;

    void EndSceneStop()
    {
        if (!sceneStopFlag)
            return;
        sceneStopFlag = false;
        if (battleCameraScr.Alive() is { } camera)
            camera.Enabled = true;
    }

    /// <summary>Stops everybody but the caller until it calls the end.</summary>
    public void StartTimeStop()
    {
        if (sceneTimeStopFlag)
            return;
        sceneTimeStopFlag = true;
        QorSkillPoolManager.Instance.Alive()?.StartAllTimeStop();
        nowWaveScr.Alive()?.StartTimeStop();
    }

    public void EndTimeStop()
    {
        if (!sceneTimeStopFlag)
            return;
        sceneTimeStopFlag = false;
        QorSkillPoolManager.Instance.Alive()?.EndAllTimeStop();
        nowWaveScr.Alive()?.EndTimeStop();
    }

    public bool IsSceneTimeStop() => sceneTimeStopFlag;

    public bool CheckSearchGimmickRunning() => !(sceneTimeStopFlag && disableTimeStopTheSearchGimmick);

    /// <summary>Particles in front of the camera; they depend on the stage and its rank.</summary>
    public void PlayCameraParticle(bool sw)
    {
        if (nowWaveScr.Alive() is not { } wave)
            return;
        if (!sw)
            wave.ResetCameraParticle();
        else if (isAllowPlayCameraParticle && nowStageScr.Alive() is { } stage)
        {
            wave.SetCameraParticle(nowRankType switch
            {
                BattleRankType.Technical => stage.technicalCameraParticleID,
                BattleRankType.Ultimate => stage.ultimateCameraParticleID,
                _ => stage.playCameraParticleID,
            });
        }
    }

    public bool IsAllowPlayCameraParticle() => isAllowPlayCameraParticle;

    public void DisallowPlayCameraParticle(float stopTime)
    {
        isAllowPlayCameraParticle = false;
        StartRoutine(nameof(WaitAndAllowCameraParticle), WaitAndAllowCameraParticle(stopTime));
    }

    IEnumerator WaitAndAllowCameraParticle(float t)
    {
        yield return Wait.Seconds(t);
        isAllowPlayCameraParticle = true;
    }

    void SwitchElsaMariaShader()
    {
        if (nowAreaNo != ShaderAreaNo || battleCameraScr.Alive() is not { } camera)
            return;
        if (nowWaveIndex == ShaderWaveIndex)
        {
            camera.EnableElsaMariaShader(true);
            isReplacementShader = true;
        }
        else if (nowWaveIndex == ShaderWaveIndex + 1 && isReplacementShader)
        {
            camera.EnableElsaMariaShader(false);
            isReplacementShader = false;
        }
    }

    public void EnableOverlayShader(bool _flag, bool _instant)
    {
        // The picture can have only one of the two.
        if (battleCameraScr.Alive() is not { } camera || nowAreaNo == ShaderAreaNo && nowWaveIndex == ShaderWaveIndex)
            return;
        camera.EnableOverlayShader(_flag, _instant);
        isReplacementShader = _flag;
    }

    void ResetReplacementShader()
    {
        if (!isReplacementShader || battleCameraScr.Alive() is not { } camera)
            return;
        camera.ResetReplacementShader();
        isReplacementShader = false;
    }
}
