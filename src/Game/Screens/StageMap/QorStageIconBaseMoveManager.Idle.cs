namespace Vantoria.Game.Screens.StageMap;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorStageIconBaseMoveManager
{
    public void StartReturnWorldMap(int areaID) => StartReturnWorldMap(areaID, 0);
}
