/*
 * Takes calls to create, start and stop ships; the bodies are empty, so calling them changes
 * nothing.
 */
namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Sails the treasure ships over the map.</summary>
[StillToCome]
public class QorTreasureShipController : Component
{
    public void CreateTreasureShip() { }

    public void startMoveShip() { }

    public void stopMoveShip() { }

    public void StopRemainingMoveShip(int ship) { }

    public void CheckRemainingMoveShip() { }
}
