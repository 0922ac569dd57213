using System.Collections;

namespace Vantoria.Game.Battle.Manager;

/// <summary>The camera's way to the next stage, on which the wave is announced.</summary>
internal sealed class WaveJourney(QorBattleManager battle)
{
    /// <summary>Parts of the way after which the wave is announced and its colours change.</summary>
    const float CallStart = 0.05f, CallNormal = 0.5f;

    readonly BattleField field = battle.Field;

    /// <summary>A stage that moves on to the next one before the camera does.</summary>
    QorStage3? moving;

    public IEnumerator Play(QorStage2 oldStage, bool areHeadsShown)
    {
        yield return battle.StartRoutine(Leave(oldStage));
        if (areHeadsShown)
        {
            var arrival = CallNormal * battle.battleCameraScr.cameraWaveMoveHokanTime + 0.2f;
            float warning = field.Stage!.wavePopupType == QorStage2.WavePopupType.Normal ? 0 : 1;
            battle.StartRoutine(battle.HeadInfo.ShowLater(arrival + warning));
        }
        yield return battle.StartRoutine(GoToStage());
    }

    public IEnumerator Leave(QorStage2 oldStage)
    {
        if (oldStage.Alive() is not QorStage3 animated)
            yield break;
        moving = animated;
        animated.StartAnimationForNextWave(battle.battleCameraScr);
        while (animated != null && animated.IsAnimationForNextWave())
            yield return null;
        // A cancelled one has ended itself.
        animated.Alive()?.StopAnimationForNextWave();
    }

    public void CutShort()
    {
        if (moving != null && moving.IsAnimationForNextWave())
            moving.CancelAnimationForNextWave();
    }

    IEnumerator GoToStage()
    {
        var (stage, camera) = (field.Stage!, battle.battleCameraScr);
        var enemyArea = stage.enemyAreaObject;
        // A stage may want to show something else first; afterwards its enemies count again.
        if (stage.waveStartCustomCameraTarget.Alive() is { } own)
            stage.enemyAreaObject = own.Object;
        camera.SetAutoCameraNextWave(stage.cameraMinSize, stage.cameraMaxSize, stage.startCameraSize, TakeOwnTime());
        stage.enemyAreaObject = enemyArea;
        camera.SetEnemyArea(enemyArea.Alive()?.Transform);
        yield return Wait.Seconds(CallStart * camera.cameraWaveMoveHokanTime);

        var isNormal = stage.wavePopupType == QorStage2.WavePopupType.Normal;
        if (!isNormal)
            Announce(stage);
        yield return Wait.Seconds((CallNormal - CallStart) * camera.cameraWaveMoveHokanTime);

        battle.SwitchElsaMariaShader();
        if (isNormal)
            Announce(stage);
        field.Waves.Alive()?.bgManager.Alive()?.ChangeBGMaterial(stage.bgMaterialType, battle.nowRankType);
        yield return Wait.Seconds((1 - CallNormal) * camera.cameraWaveMoveHokanTime);

        battle.PartyLine.Park();
        yield return null;
    }

    void Announce(QorStage2 stage) => battle.battleSystemGUI.Alive()?.StartWaveEvent(stage.wavePopupType, battle.nowWaveIndex + 1, 0);

    /// <summary>Below 0 the camera takes its usual time.</summary>
    float TakeOwnTime()
    {
        if (moving.Alive() is not { IsCanceled: true } stage)
            return -1;
        moving = null;
        return stage.OverrideCameraWaveMoveHokanTime;
    }
}
