/*
 * Runs two independent effects: particles, which belong to the current wave, and shaders, which
 * belong to the battle camera. Particles start only while isAllowPlayCameraParticle is set; a
 * routine sets it again after a pause. Both shaders share isReplacementShader, which notes that
 * one is on and still has to be taken off.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// Effects that cover the picture.
public partial class QorBattleManager
{
    /// <summary>The area with a shader of its own, and in which of its waves that begins and ends.</summary>
    const int ShaderAreaNo = 183, ShaderWaveIndex = 3;

    bool isAllowPlayCameraParticle = true;
    bool isReplacementShader;

    /// <summary>Particles in front of the camera; they depend on the stage and its rank.</summary>
    public void PlayCameraParticle(bool sw)
    {
        if (nowWaveScr.Alive() is not { } wave)
            return;
        // Needs no permission, so particles can be cleared while new ones are forbidden.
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
        // Only later calls are held back; particles already shown stay until they are switched
        // off.
        isAllowPlayCameraParticle = false;
        StartRoutine(nameof(WaitAndAllowCameraParticle), WaitAndAllowCameraParticle(stopTime));
    }

    IEnumerator WaitAndAllowCameraParticle(float t)
    {
        yield return Wait.Seconds(t);
        isAllowPlayCameraParticle = true;
    }

    internal void SwitchElsaMariaShader()
    {
        if (nowAreaNo != ShaderAreaNo || battleCameraScr.Alive() is not { } camera)
            return;
        // The index counts from 0: the shader comes on in the fourth wave (3) and goes off in the
        // fifth (4), if one is still noted as on. Other waves change nothing.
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

    internal void ResetReplacementShader()
    {
        // Without a camera the flag stays set, so that a later call can still do the reset.
        if (!isReplacementShader || battleCameraScr.Alive() is not { } camera)
            return;
        camera.ResetReplacementShader();
        isReplacementShader = false;
    }
}
