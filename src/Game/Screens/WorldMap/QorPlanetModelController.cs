namespace Vantoria.Game.Screens.WorldMap;

/// <summary>Holds the models of the planets.</summary>
public class QorPlanetModelController : Component;
