namespace Vantoria.Game.Data.Running;

/// <summary>The result of a synthesis.</summary>
public class QorMixedCheckClass : ItemEntry;
