namespace Vantoria.Game.Screens.Synthesis;

/// <summary>What came out of the kettle.</summary>
public class QorMixedCheckClass : ItemEntry;
