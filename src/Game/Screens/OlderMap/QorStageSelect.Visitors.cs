/*
 * Declares the calls that create, move and remove the bosses and ships on the map. Their models,
 * tweens and paths have dictionaries in QorStageSelectVariable, with separate sets for bosses and
 * for ships. Those dictionaries are readonly fields: their contents may change, but the instances
 * stay the same for the life of the screen. The methods here throw NotImplementedException before
 * they touch any of them.
 */
using System.Collections;

namespace Vantoria.Game.Screens.OlderMap;

// Bosses and ships that wander over the isles.
public partial class QorStageSelect
{
    public void CreateMVPBoss() => throw new NotImplementedException();

    public IEnumerator CreateMVPBossModel(JsonList arr) => throw new NotImplementedException();

    public void DecisionMVPBossMove(int area) => throw new NotImplementedException();

    public void ChangeMVPBossDirection(DIRECTION dir, QorAvatar ava) => throw new NotImplementedException();

    public void startEffectMVPBoss() => throw new NotImplementedException();

    public void startMoveMVPBoss() => throw new NotImplementedException();

    public void startEscapeMVPBoss() => throw new NotImplementedException();

    public void startDeadMVPBoss() => throw new NotImplementedException();

    public void CreateTreasureShip() => throw new NotImplementedException();

    public IEnumerator CreateTreasureShipModel(List<int> arr) => throw new NotImplementedException();

    /// <summary>
    /// Takes the event stage beside the area because the ship dictionaries go by event stage, while
    /// those of the bosses go by area; the two kinds of number must not be mixed.
    /// </summary>
    public void DecisionTreasureShipMove(int area, int eventid, int stageid) => throw new NotImplementedException();

    public void startMoveShip() => throw new NotImplementedException();

    public bool IsAreaIdTreasureShip(int id) => throw new NotImplementedException();
}
