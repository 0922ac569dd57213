namespace Vantoria.Game.Battle.Hud;

/// <summary>Gauges over the heads of the units.</summary>
public partial class QorBattleHpManagerGUI : QorBattleGUIBase
{
    /// <param name="time">Seconds; 0 for a gauge that stays.</param>
    public void ShowId(int unitid, float time) => throw new NotImplementedException();
}
