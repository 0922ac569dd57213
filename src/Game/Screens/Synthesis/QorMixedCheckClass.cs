namespace Vantoria.Game.Screens.Synthesis;

/// <summary>The result of a synthesis.</summary>
public class QorMixedCheckClass : ItemEntry;
