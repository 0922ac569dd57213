namespace Vantoria.Game.Screens.WorldMap;

/// <summary>One entry of the list of event stages, and its place in the order.</summary>
public class QorEventStageSortClass
{
    /// <summary>An area or a planet by its number.</summary>
    public int stageID;

    public int sortID;

    /// <summary>The event type; 0 for an area, 17 for a planet.</summary>
    public int type;

    /// <summary>Minutes; -1 for no end.</summary>
    public int TimeLimit;
}
