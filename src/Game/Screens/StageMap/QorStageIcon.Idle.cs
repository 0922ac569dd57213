namespace Vantoria.Game.Screens.StageMap;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorStageIcon
{
    public int GetStageID() => StageID;

    public MapBase GetsManager() => sManager;

    public bool CheckOnTreasureShip(int area) => sManager.TreasureShipArea.ContainsKey(area);
}
