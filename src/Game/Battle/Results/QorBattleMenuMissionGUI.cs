namespace Vantoria.Game.Battle.Results;

/// <summary>Shows the missions of the battle.</summary>
public partial class QorBattleMenuMissionGUI : Component
{
    /// <summary>The battle has the mission to take little damage.</summary>
    internal bool isMissionLowDamageClear;
}
