using SCENE_TYPE = Vantoria.Game.Ui.Sorting.QorSortController.SCENE_TYPE;

namespace Vantoria.Game.Screens.Upgrade;

/// <summary>The materials that suit the thing on the anvil, and how many pieces of each are to be beaten into it.</summary>
internal sealed class AnvilChoice
{
    readonly OwnedItems materials = new();

    QorInventoryInfo thing = new(0, 0, 0, 0, 0, 0);
    int category;

    public List<QorItemClass> Materials => materials.Items;

    /// <summary>How many of the materials pass the player's filter. They come first.</summary>
    public int Passed => materials.Passed;

    public int Needed { get; private set; }

    public int Gauge => GaugeWithout(0);

    public long Price => PriceWithout(0);

    public bool IsFull => Gauge >= Needed;

    public IEnumerable<QorItemClass> Chosen => Materials.Where(material => material.UseNum > 0);

    /// <summary>Of what can be worn the player keeps one.</summary>
    public static int SpareOf(QorItemClass material) => material.itemNum - (Rules.UpgradeCategoryCheck(material.Category) ? 0 : 1);

    /// <summary>Another thing, or the same after a change.</summary>
    public void Begin(QorInventoryInfo thing)
    {
        this.thing = thing;
        category = Rounded(User.GetItemCategory(thing.itemId));
        Needed = WorkshopRates.NeededAt(thing.itemId, thing.itemLevel);
        materials.Fill(User.InventoryInfoDict.Values.Where(IsMaterial));
        Sort();
    }

    /// <summary>As the player wants to see them. Copies of the thing are worth most, and stand first.</summary>
    public void Sort()
    {
        materials.Sort(SCENE_TYPE.ITEM_UPGRADE, category);
        if (Materials.FindIndex(IsCopy) is not (>= 0 and var place))
            return;
        var copy = Materials[place];
        Materials.RemoveAt(place);
        Materials.Insert(copy.Passes ? 0 : Passed, copy);
    }

    /// <param name="material">0 counts all.</param>
    public int GaugeWithout(int material)
    {
        var gauge = thing.itemGage;
        foreach (var used in Materials)
        {
            if (used.UseNum > 0 && used.itemId != material)
                gauge += used.UseNum * WorthOf(used);
        }
        return gauge;
    }

    /// <inheritdoc cref="GaugeWithout"/>
    public long PriceWithout(int material)
    {
        var price = 0L;
        foreach (var used in Materials)
        {
            if (used.UseNum > 0 && used.itemId != material)
                price += used.UseNum * PriceOf(used);
        }
        return price;
    }

    public int WorthOf(QorItemClass material) => WorkshopRates.WorthOf(material.itemId, thing.itemId);

    public long PriceOf(QorItemClass material) => WorkshopRates.PriceOf(material.itemId, thing.itemId, thing.itemLevel);

    /// <summary>More of it would be wasted, or is not there.</summary>
    public int MostOf(QorItemClass material)
    {
        var (worth, missing) = (WorthOf(material), Needed - GaugeWithout(material.itemId));
        return worth <= 0 || missing <= 0 ? 0 : Math.Min(SpareOf(material), (missing + worth - 1) / worth);
    }

    public void Clear()
    {
        foreach (var material in Materials)
            material.UseNum = 0;
    }

    /// <summary>Copies cost nothing: where they are enough for the next level they are chosen from the start.</summary>
    public void TakeCopies()
    {
        Clear();
        if (Materials.Find(IsCopy) is { } copy)
            copy.UseNum = MostOf(copy);
        if (!IsFull)
            Clear();
    }

    /// <summary>
    /// Copies first, then whatever does not exceed what is missing, the most valuable first. Where that is not enough, a single piece that is.
    /// </summary>
    public void ChooseByItself()
    {
        Clear();
        if (Materials.Find(IsCopy) is { Passes: true } copy)
            copy.UseNum = MostOf(copy);
        List<QorItemClass> others = [.. Materials.Where(material => material.Passes && !IsCopy(material)).OrderByDescending(WorthOf)];
        var missing = Needed - Gauge;
        foreach (var material in others.SkipWhile(material => WorthOf(material) > missing))
        {
            if (IsFull)
                return;
            material.UseNum = MostOf(material);
        }
        if (IsFull || others.FindLast(material => WorthOf(material) >= Needed - thing.itemGage) is not { } large)
            return;
        Clear();
        large.UseNum = 1;
    }

    /// <summary>For the server: each material as often as it is used.</summary>
    public string List() => string.Join(',', Chosen.SelectMany(material => Enumerable.Repeat(material.itemId, material.UseNum)));

    static int Rounded(int category) => Rules.RoundingPrincessDressCategory(Rules.RoundingPrincessAccseCategory(category));

    bool IsCopy(QorItemClass material) => material.itemId == thing.itemId;

    /// <summary>Things of the same kind, and stones for that kind or for all.</summary>
    bool IsMaterial(QorInventoryInfo owned)
    {
        var own = User.GetItemCategory(owned.itemId);
        if (Rules.UpgradeCategoryCheck(own))
            return owned.itemNum > 0 && (own == category + (int)ItemCategory.MAGIC_STONE || own is (int)ItemCategory.MAGIC_STONE or (int)ItemCategory.MAGIC_EVENT_STONE);
        return owned.itemNum > 1 && own > 0 && Rounded(own) == category && (!Rules.CheckPrincessDressCategory(own) || Tables.ContainsId("mst_princess_datas", owned.itemId));
    }
}
