namespace Vantoria.Game.Data.Player;

/// <summary>One owned item. Party members are items too: the id is the job, the level the member's, the count the copies owned.</summary>
public class QorInventoryInfo(int id, int lv, int num, int exp, int master, int gage)
{
    public int itemId = id;
    public int itemLevel = lv;
    public int itemNum = num;
    public int itemExp = exp;

    /// <summary>1 when mastered.</summary>
    public int itemMaster = master;

    public int itemGage = gage;

    /// <summary>1 while the item is new to the player.</summary>
    public int itemNewFlg;

    /// <summary>Mastered, and at the highest level.</summary>
    internal bool IsFullyUpgraded => itemMaster == 1 && itemLevel >= Run.MaxItemLevel;

    public void SetItemNewFlg() => itemNewFlg = 1;
}
