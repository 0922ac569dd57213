namespace Vantoria.Game.Battle.Manager;

/// <summary>Tells listeners the state that a battle has entered.</summary>
public class BattleStateEvent : EventList<QorBattleManager.BattleState>;
