namespace Vantoria.Game.Battle.Units;

/// <summary>Raised with the mode that a unit has left.</summary>
public class BattleCharaModeEvent : EventList<CharaMode>;
