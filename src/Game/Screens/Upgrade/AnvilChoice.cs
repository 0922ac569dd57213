using SCENE_TYPE = Vantoria.Game.Ui.Sorting.QorSortController.SCENE_TYPE;

namespace Vantoria.Game.Screens.Upgrade;

/// <summary>The materials for the item on the anvil, and the chosen number of each.</summary>
internal sealed class AnvilChoice : MaterialChoice
{
    QorInventoryInfo thing = new(0, 0, 0, 0, 0, 0);
    int category, needed;

    public OwnedItems Ready { get; } = new();

    public List<QorItemClass> Materials => Ready.Items;

    public override int Had => thing.itemGage;

    public override int Needed => needed;

    public override int Item => thing.itemId;

    /// <summary>Begins with another thing, or with the same after a change.</summary>
    public void Begin(QorInventoryInfo thing)
    {
        Clear();
        this.thing = thing;
        category = CategoryOf(thing.itemId);
        needed = WorkshopRates.NeededAt(thing.itemId, thing.itemLevel);
        Ready.Fill(User.InventoryInfoDict.Values.Where(owned => IsMaterial(owned, category)));
        Sort();
    }

    /// <summary>Sorts the materials as the player wants to see them. Copies of the thing are worth most, and stand first.</summary>
    public void Sort()
    {
        Ready.Sort(SCENE_TYPE.ITEM_UPGRADE, category);
        PutFirst(Ready, thing.itemId);
    }

    /// <summary>Puts the copies of a thing in front of the other materials, as far as they pass the player's filter.</summary>
    public static void PutFirst(OwnedItems materials, int thing)
    {
        if (materials.Items.FindIndex(material => material.itemId == thing) is not (>= 0 and var place))
            return;
        var copies = materials.Items[place];
        materials.Items.RemoveAt(place);
        materials.Items.Insert(copies.Passes ? 0 : materials.Passed, copies);
    }

    public override long PriceOf(int material) => WorkshopRates.PriceOf(material, thing.itemId, thing.itemLevel);

    /// <inheritdoc cref="MaterialChoice.TakeCopies(QorItemClass?)"/>
    public void TakeCopies() => TakeCopies(Materials.Find(IsCopy));

    public void ChooseByItself()
    {
        var others = Materials.FindAll(material => material.Passes);
        others.Sort(QorItemClass.PointCompare);
        ChooseFrom(Materials.Find(material => IsCopy(material) && material.Passes), others);
    }

    /// <summary>Category that decides what suits a thing: all dresses suit each other, as do all goods.</summary>
    public static int CategoryOf(int item) => Rounded(User.GetItemCategory(item));

    /// <summary>Things of the same kind, and stones for that kind or for all.</summary>
    public static bool IsMaterial(QorInventoryInfo owned, int category)
    {
        var own = User.GetItemCategory(owned.itemId);
        if (Rules.UpgradeCategoryCheck(own))
            return owned.itemNum > 0
                && (own == category + (int)ItemCategory.MAGIC_STONE || own is (int)ItemCategory.MAGIC_STONE or (int)ItemCategory.MAGIC_EVENT_STONE);
        return owned.itemNum > 1 && own > 0 && Rounded(own) == category
            && (!Rules.CheckPrincessDressCategory(own) || Tables.ContainsId("mst_princess_datas", owned.itemId));
    }

    static int Rounded(int category) => Rules.RoundingPrincessDressCategory(Rules.RoundingPrincessAccseCategory(category));

    bool IsCopy(QorItemClass material) => material.itemId == thing.itemId;
}
