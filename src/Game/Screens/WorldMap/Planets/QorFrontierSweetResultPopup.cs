namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>Counts the sweets of a planet's battle.</summary>
[StillToCome]
public class QorFrontierSweetResultPopup : Component
{
    public void SetParam(int stageid, int stageRank, int baseNum, int zubo, int[] flagList, int[] bonusList, int friendCount, int playerJobId, int friendJobId) { }

    public void ShowPopup() { }

    public void ClosePopup() { }
}
