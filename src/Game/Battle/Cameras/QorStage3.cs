namespace Vantoria.Game.Battle.Cameras;

/// <summary>The stage of a wave after which the camera travels and parts of the stage move before the next one.</summary>
public partial class QorStage3 : QorStage2
{
    public float m_WaitAnimationNextWaveForSeconds;
    public float m_OverrideCameraWaveMoveHokanTime;

    bool m_IsCanceled;

    public bool IsCanceled => m_IsCanceled;

    public float OverrideCameraWaveMoveHokanTime => m_OverrideCameraWaveMoveHokanTime;

    public void StartAnimationForNextWave(Qor2DCameraController? battleCamera) => throw new NotImplementedException();

    public void StopAnimationForNextWave() => throw new NotImplementedException();

    public void CancelAnimationForNextWave() => m_IsCanceled = true;

    public bool IsAnimationForNextWave() => throw new NotImplementedException();
}
