namespace Vantoria.Game.Battle.Results;

/// <summary>An item dropped in a battle.</summary>
/// <param name="enemyIndex">Index of the enemy in its wave; 0 without an enemy.</param>
/// <param name="itemIndex">Index among the enemy's drops.</param>
/// <param name="itemID">Item id; for a ball its experience.</param>
public struct ST_BATTLE_RESULT_ITEM_DATA(int enemyIndex, int itemIndex, int itemID, DropItemType dropItemtype)
{
    public int enemyIndex = enemyIndex;
    public int itemIndex = itemIndex;
    public int itemID = itemID;

    /// <summary>The player had none before.</summary>
    public bool isNewItem;

    public DropItemType dropItemtype = dropItemtype;
}
