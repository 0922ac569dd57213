namespace Vantoria.Game.Battle.Units;

/// <summary>Raised with a list of names.</summary>
public class ArrayListEvent : EventList<List<string>>;
