namespace Vantoria.Game.Battle.Units;

/// <summary>Tells yes or no.</summary>
public class BoolEvent : EventList<bool>;
