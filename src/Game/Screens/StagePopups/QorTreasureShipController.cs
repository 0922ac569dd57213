namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Sails the treasure ships over the map.</summary>
public class QorTreasureShipController : Component
{
    public void CreateTreasureShip() => throw new NotImplementedException();

    public void startMoveShip() => throw new NotImplementedException();

    public void stopMoveShip() => throw new NotImplementedException();

    public void StopRemainingMoveShip(int ship) => throw new NotImplementedException();

    public void CheckRemainingMoveShip() => throw new NotImplementedException();
}
