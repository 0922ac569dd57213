namespace Vantoria.Game.Battle.Results;

/// <summary>Something that a battle has dropped.</summary>
/// <param name="enemyIndex">Place of the enemy in its wave; 0 when it came another way.</param>
/// <param name="itemIndex">Place of the drop at that enemy.</param>
/// <param name="itemID">Of a ball its experience.</param>
public struct ST_BATTLE_RESULT_ITEM_DATA(int enemyIndex, int itemIndex, int itemID, DropItemType dropItemtype)
{
    public int enemyIndex = enemyIndex;
    public int itemIndex = itemIndex;
    public int itemID = itemID;

    /// <summary>The player had none before.</summary>
    public bool isNewItem;

    public DropItemType dropItemtype = dropItemtype;
}
