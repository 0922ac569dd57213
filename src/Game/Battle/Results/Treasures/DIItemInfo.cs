namespace Vantoria.Game.Battle.Results.Treasures;

/// <summary>How often a battle has given an item.</summary>
public class DIItemInfo(int id, bool flag, int number) : IComparable<DIItemInfo>
{
    public int itemID = id;
    public bool isNewItem = flag;
    public int itemNum = number;

    public int CompareTo(DIItemInfo? other) => itemID.CompareTo(other?.itemID);
}
