namespace Vantoria.Game.Screens.WorldMap;

/// <summary>The camera that shows planets in perspective.</summary>
[StillToCome]
public class QorPerspectiveRenderingData : Component
{
    public void InitializePerspectiveCam() { }
}
