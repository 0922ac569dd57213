namespace Vantoria.Game.Battle.Units;

/// <summary>Raised with the unit that it happened to.</summary>
public class BattleControllerEvent : EventList<QorBattleController2>;
