namespace Vantoria.Game.Battle.Results.Treasures;

/// <summary>Number of one item that a battle has given.</summary>
public class DIItemInfo(int id, bool flag, int number) : IComparable<DIItemInfo>
{
    public int itemID = id;
    public bool isNewItem = flag;
    public int itemNum = number;

    public int CompareTo(DIItemInfo? other) => itemID.CompareTo(other?.itemID);
}
