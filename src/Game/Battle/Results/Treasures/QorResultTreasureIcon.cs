/*
 * Holds the item and the kind of one closed box in a stack until getAction2 sends it off.
 */
using TreasureType = Vantoria.Game.Battle.Results.QorBattleResultConst.TreasureType;

namespace Vantoria.Game.Battle.Results.Treasures;

/// <summary>A box that has not been opened yet.</summary>
public class QorResultTreasureIcon : StackedIcon
{
    internal TreasureType treasureType;

    int itemId;

    public int ItemId => itemId;

    public void initialize(int itemId, TreasureType type, int rate = 1)
    {
        (this.itemId, treasureType) = (itemId, type);
        ShowRate(rate);
    }

    /// <summary>
    /// The flight starts from the box's present position, so it is begun before the box is
    /// destroyed; notifyObject and notifyFunction name the receiver.
    /// </summary>
    public void getAction2(Vector3 targetPos, SceneObject notifyObject, string notifyFunction, int effectType, bool isHurried = false)
    {
        Fly(movePrefab, Transform.Position, targetPos, notifyObject, notifyFunction, itemId, effectType, isHurried);
        Destroy(Object);
    }
}
