namespace Vantoria.Game.Screens.WorldMap;

/// <summary>An entry of the list of event stages.</summary>
public class QorEventStageIcon : Component
{
    public Sprite Icon;
}
