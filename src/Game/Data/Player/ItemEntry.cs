namespace Vantoria.Game.Data.Player;

/// <summary>An item as the player has it, for a list.</summary>
public abstract class ItemEntry
{
    public int itemId;

    /// <summary>Of refining, as are the experience and the master flag.</summary>
    public int itemLevel;

    public int itemNum;
    public int itemExp;

    /// <summary>Needed at this level.</summary>
    public int itemMaxExp;

    public int itemMaster;
    public int SortID;
}
