namespace Vantoria.Game.Data.Player;

/// <summary>An item as the player has it, for a list.</summary>
public abstract class ItemEntry
{
    public int itemId;

    /// <summary>Refining level; the experience and the master flag belong to refining, too.</summary>
    public int itemLevel;

    public int itemNum;
    public int itemExp;

    /// <summary>Experience needed for the next level.</summary>
    public int itemMaxExp;

    public int itemMaster;
    public int SortID;
    public int Category;
    public int Rank;

    static readonly NumberedColumns ExperienceAtLevel = new("expball_lv");

    /// <summary>False for an item without a row: of that only the player's own values are known.</summary>
    internal bool Read(QorInventoryInfo owned)
    {
        (itemId, itemLevel, itemNum) = (owned.itemId, owned.itemLevel, owned.itemNum);
        (itemExp, itemMaster) = (owned.itemExp, owned.itemMaster);
        if (Tables.GetTableData("itemdatas") is not { } items || !items.ContainsId(itemId))
        {
            QorLogManager.Instance?.LogError("itemdatasにデータがありません @ ID = " + itemId);
            return false;
        }
        itemMaxExp = items.GetIntFromId(itemId, ExperienceAtLevel[itemLevel]);
        SortID = items.GetIntFromId(itemId, "sort");
        Category = items.GetIntFromId(itemId, "category");
        Rank = items.GetIntFromId(itemId, "rank");
        return true;
    }
}
