namespace Vantoria.Game.Battle.Hud;

/// <summary>The counters and gauges of the stage.</summary>
public partial class QorBattleStageGUI : Component
{
    /// <summary>The damage taken, for the mission to take little.</summary>
    public Label? DamageStockLabel;
}
