namespace Vantoria.Game.Screens.WorldMap;

/// <summary>Turns the planets of a galaxy.</summary>
public class QorPlanetIconController : Component
{
    public BoxCollider? DragArea;
}
