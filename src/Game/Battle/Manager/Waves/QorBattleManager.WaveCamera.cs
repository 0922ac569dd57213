using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// The camera's way to the next stage, on which the wave is announced.
public partial class QorBattleManager
{
    /// <summary>Parts of the camera's way to the next stage after which the wave is announced and its colours change.</summary>
    const float WaveCallStart = 0.05f, WaveCallNormal = 0.5f;

    IEnumerator GoToStage(QorStage2 oldStage, bool areHeadsShown)
    {
        yield return StartRoutine(startStageAnimationForNextWave(oldStage));
        if (areHeadsShown)
        {
            var arrival = WaveCallNormal * battleCameraScr.cameraWaveMoveHokanTime + 0.2f;
            float warning = nowStageScr!.wavePopupType == QorStage2.WavePopupType.Normal ? 0 : 1;
            StartRoutine(startDispAllCharacterHeadInfo(arrival + warning, 0, HeadInfoWeakDelay));
        }
        yield return StartRoutine(startWaveCameraAndInactiveCharacter());
    }

    IEnumerator startStageAnimationForNextWave(QorStage2 oldStage)
    {
        if (oldStage.Alive() is not QorStage3 animated)
            yield break;
        m_AnimatingStage = animated;
        animated.StartAnimationForNextWave(battleCameraScr);
        while (animated != null && animated.IsAnimationForNextWave())
            yield return null;
        // A cancelled one has ended itself.
        animated.Alive()?.StopAnimationForNextWave();
    }

    IEnumerator startWaveCameraAndInactiveCharacter()
    {
        var stage = nowStageScr!;
        var enemyArea = stage.enemyAreaObject;
        // A stage may want to show something else first; afterwards its enemies count again.
        if (stage.waveStartCustomCameraTarget.Alive() is { } own)
            stage.enemyAreaObject = own.Object;
        battleCameraScr.SetAutoCameraNextWave(stage.cameraMinSize, stage.cameraMaxSize, stage.startCameraSize,
            GetCameraWaveMoveHokanTimeAndResetForNextWave());
        stage.enemyAreaObject = enemyArea;
        battleCameraScr.SetEnemyArea(enemyArea.Alive()?.Transform);
        yield return Wait.Seconds(WaveCallStart * battleCameraScr.cameraWaveMoveHokanTime);

        var isNormal = stage.wavePopupType == QorStage2.WavePopupType.Normal;
        if (!isNormal)
            battleSystemGUI.Alive()?.StartWaveEvent(stage.wavePopupType, nowWaveIndex + 1, 0);
        yield return Wait.Seconds((WaveCallNormal - WaveCallStart) * battleCameraScr.cameraWaveMoveHokanTime);

        SwitchElsaMariaShader();
        if (isNormal)
            battleSystemGUI.Alive()?.StartWaveEvent(stage.wavePopupType, nowWaveIndex + 1, 0);
        nowWaveScr.Alive()?.bgManager.Alive()?.ChangeBGMaterial(stage.bgMaterialType, nowRankType);
        yield return Wait.Seconds((1 - WaveCallNormal) * battleCameraScr.cameraWaveMoveHokanTime);

        inactiveAllPlayer();
        inactivePrincess();
        inactiveFriend();
        yield return null;
    }

    /// <summary>Below 0 the camera takes its usual time.</summary>
    float GetCameraWaveMoveHokanTimeAndResetForNextWave()
    {
        if (m_AnimatingStage.Alive() is not { IsCanceled: true } stage)
            return -1;
        m_AnimatingStage = null;
        return stage.OverrideCameraWaveMoveHokanTime;
    }
}
