namespace Vantoria.Game.Battle.Hud;

/// <summary>The time until the stage is cleared.</summary>
public partial class QorBattleStageCrearTimeGUI : QorBattleGUIBase
{
    /// <summary>Seconds after which nobody counts any more.</summary>
    public float MaxTimeCount = 600;

    public void StartMeasurement() => throw new NotImplementedException();

    public void DisabledClearTime() => throw new NotImplementedException();

    public void ResumeStageClearTime() => throw new NotImplementedException();

    public void StopMeasurement() => throw new NotImplementedException();

    public void ReStartMeasurement() => throw new NotImplementedException();

    public void ResetTimeLabelSize() => throw new NotImplementedException();

    public void ClearDisabledClearTimeFlag() => throw new NotImplementedException();

    public float GetTimeCount() => throw new NotImplementedException();

    public bool GetDisabledClearTimeFlag() => throw new NotImplementedException();
}
