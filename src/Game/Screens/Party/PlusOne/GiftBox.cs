namespace Vantoria.Game.Screens.Party.PlusOne;

/// <summary>One of the player's gift boxes: it gives the companion who opens it another plus.</summary>
internal sealed record GiftBox(QorInventoryInfo Owned, int Sort)
{
    const string Boxes = "mst_plusone_datas";

    public int Id => Owned.itemId;

    public int Num => Owned.itemNum;

    /// <summary>Between which a companion's plus has to be.</summary>
    public int CapMin => Tables.GetIntFromLabel(Boxes, Id, "plus_cap_min");

    /// <inheritdoc cref="CapMin"/>
    public int CapMax => Tables.GetIntFromLabel(Boxes, Id, "plus_cap_max");

    public static List<GiftBox> AllOwned()
    {
        var boxes = new List<GiftBox>();
        foreach (var owned in User.InventoryInfoDict.Values)
        {
            if (owned.itemNum > 0 && Rules.PlusOneBoxCategoryCheck(User.GetItemCategory(owned.itemId)))
                boxes.Add(new(owned, SortOf(owned.itemId)));
        }
        boxes.Sort((x, y) => x.Sort.CompareTo(y.Sort));
        return boxes;
    }

    /// <summary>All companions for whom the box is made, each once, including those that the player lacks.</summary>
    public List<int> Targets() => [.. Rules.GetPlusOneItemTargetMembersList(Id).Distinct().OrderBy(SortOf)];

    /// <summary>The player's companions who can open it now, as the player knows them: grown taller, if they have.</summary>
    public List<QorNPCSortClass> Openers()
    {
        var openers = new List<QorNPCSortClass>();
        foreach (var member in Targets())
        {
            if (User.GetItemInfo(member) is { } owned && owned.itemNum - 1 is var plus && plus >= CapMin && plus <= CapMax
                && OwnedMembers.Of(owned) is { } opener)
                openers.Add(opener);
        }
        return openers;
    }

    static int SortOf(int item) => Tables.GetIntFromLabel("itemdatas", item, "sort");
}
