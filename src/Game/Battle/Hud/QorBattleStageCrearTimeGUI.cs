namespace Vantoria.Game.Battle.Hud;

/// <summary>The time until the stage is cleared.</summary>
public partial class QorBattleStageCrearTimeGUI : QorBattleGUIBase
{
    public void StartMeasurement() => throw new NotImplementedException();

    public void DisabledClearTime() => throw new NotImplementedException();

    public void ResumeStageClearTime() => throw new NotImplementedException();
}
