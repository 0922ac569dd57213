namespace Vantoria.Game.Screens.StageMap;

/// <summary>Explains an event's icon.</summary>
[StillToCome]
public class QorEventBuffExplanation : Component
{
    /// <summary>Seconds in which it closes.</summary>
    public float AET = 0.2f;

    internal QorWorldMapEventBuffIconBase Parent;

    public void DisableEventBuffExplanation() { }
}
