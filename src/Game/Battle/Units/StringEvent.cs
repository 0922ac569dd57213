namespace Vantoria.Game.Battle.Units;

/// <summary>Raised with a key.</summary>
public class StringEvent : EventList<string>;
