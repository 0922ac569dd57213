using SCENE_TYPE = Vantoria.Game.Ui.Sorting.QorSortController.SCENE_TYPE;

namespace Vantoria.Game.Screens.Upgrade.Hammer;

/// <summary>Everything that goes under one hammer, kind by kind, with the materials for it.</summary>
internal sealed class HammerBatch
{
    readonly Dictionary<int, int> used = [];
    readonly List<QorItemClass> others = [];
    readonly OwnedItems elsewhere = new();

    /// <summary>Sorted by id.</summary>
    public List<HammerThing> Things { get; } = [];

    public List<int> Categories { get; } = [];

    /// <summary>The kind that is seen.</summary>
    public int Category { get; private set; }

    /// <summary>Materials for that kind.</summary>
    public OwnedItems Ready { get; private set; } = new();

    /// <summary>Pieces of material that fit under one hammer, and that are chosen.</summary>
    public int Most { get; private set; }

    public int Pieces { get; private set; }

    public int Room => Most - Pieces;

    public bool IsReady => Things.TrueForAll(thing => thing.IsFull);

    public long Price
    {
        get
        {
            var price = 0L;
            foreach (var thing in Things)
                price += thing.Price;
            return price;
        }
    }

    public void Begin(IEnumerable<int> items, int most)
    {
        used.Clear();
        (Pieces, Most) = (0, most);
        Things.Clear();
        Things.AddRange(items.Order().Select(item => new HammerThing(this, User.GetItemInfo(item)!)));
        Categories.Clear();
        Categories.AddRange(Things.Select(thing => thing.Category).Distinct().Order());
        // Shows the first category with an item that needs materials.
        Show(Things.Find(thing => thing.Needed > 0)?.Category ?? Categories[0]);
    }

    public void Show(int category)
    {
        Category = category;
        Fill(Ready, category);
        Sort();
    }

    /// <summary>Sorts the materials by the player's settings. Copies of what lies under the hammer stand first.</summary>
    public void Sort()
    {
        Ready.Sort(SCENE_TYPE.ITEM_UPGRADE, Category);
        for (var i = Things.Count - 1; i >= 0; i--)
        {
            if (Things[i].Category == Category && Things[i].Needed > 0)
                AnvilChoice.PutFirst(Ready, Things[i].Item);
        }
    }

    /// <summary>Number of copies of a material that all things together use.</summary>
    public int UsedOf(int material) => used.GetValueOrDefault(material);

    public void Clear()
    {
        foreach (var thing in Things)
            thing.Clear();
    }

    /// <summary>Copies cost nothing: they are chosen first.</summary>
    public void TakeCopies() => ForEach((thing, copies) => thing.TakeCopies(copies));

    /// <returns>False when the hammer has no room for so much material.</returns>
    public bool ChooseByItself()
    {
        Clear();
        ForEach((thing, copies) => thing.ChooseFrom(copies is { Passes: true } ? copies : null, others));
        return Room > 0 || IsReady;
    }

    /// <summary>A thing uses more of it than before, or less.</summary>
    internal void Count(int material, int more)
    {
        used[material] = UsedOf(material) + more;
        Pieces += more;
    }

    static void Fill(OwnedItems materials, int category) =>
        materials.Fill(User.InventoryInfoDict.Values.Where(owned => AnvilChoice.IsMaterial(owned, category)));

    /// <summary>Things that need materials, kind by kind, each with its copies. Meanwhile the other materials of their kind lie ready.</summary>
    void ForEach(Action<HammerThing, QorItemClass?> choose)
    {
        foreach (var category in Categories)
        {
            if (!Things.Exists(thing => thing.Category == category && thing.Needed > 0))
                continue;
            var materials = category == Category ? Ready : elsewhere;
            if (materials == elsewhere)
            {
                Fill(elsewhere, category);
                elsewhere.Sort(SCENE_TYPE.ITEM_UPGRADE, category);
            }
            others.Clear();
            foreach (var material in materials.Items)
            {
                if (material.Passes)
                    others.Add(material);
            }
            others.Sort(QorItemClass.PointCompare);
            foreach (var thing in Things)
            {
                if (thing.Category == category && thing.Needed > 0)
                    choose(thing, materials.Items.Find(material => material.itemId == thing.Item));
            }
        }
    }
}
