namespace Vantoria.Game.Battle.Results;

/// <summary>Shows the missions of the battle.</summary>
public partial class QorBattleMenuMissionGUI : QorBattleGUIBase
{
    /// <summary>The battle has the mission to take little damage.</summary>
    internal bool isMissionLowDamageClear;

    public void SetMissionClear(int stageid, int stagelv) => throw new NotImplementedException();

    public void SetBattleInfo(int stageId, int nowWave, int maxWave, int stageCoinBuff, int stageDropBuff) => throw new NotImplementedException();

    public void UpdateAttributePanelTween(bool state) => throw new NotImplementedException();

    public void ShowToCenterPosition(bool flag) => throw new NotImplementedException();

    public void SetContinueTimePosition() => throw new NotImplementedException();
}
