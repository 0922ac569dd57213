namespace Vantoria.Game.Screens.StageMap;

/// <summary>Explains an event's icon.</summary>
public class QorEventBuffExplanation : Component;
