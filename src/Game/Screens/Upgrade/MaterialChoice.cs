namespace Vantoria.Game.Screens.Upgrade;

/// <summary>The number of pieces of each material for one item or pet, their price, and their experience.</summary>
public abstract class MaterialChoice
{
    /// <summary>Chosen materials, in the order in which they were chosen.</summary>
    public List<QorItemIconData> UseMaterialList { get; } = [];

    /// <summary>Present experience.</summary>
    public abstract int Had { get; }

    /// <summary>Experience at which more is useless.</summary>
    public abstract int Needed { get; }

    public int Gauge => GaugeWithout(0);

    public long Price => PriceWithout(0);

    public bool IsFull => Gauge >= Needed;

    /// <summary>The item to improve. Copies are worth more than other materials, and cost nothing.</summary>
    public abstract int Item { get; }

    /// <summary>Number of pieces that can be used; of equipment the player keeps one.</summary>
    public static int SpareOf(QorItemClass material) => Rules.SpareOf(material.Category, material.itemNum);

    public abstract long PriceOf(int material);

    public int WorthOf(int material) => WorkshopRates.WorthOf(material, Item);

    /// <summary>Number of pieces that can still be chosen, including those already chosen here.</summary>
    public virtual int FreeOf(QorItemClass material) => SpareOf(material);

    public int UsedOf(int material)
    {
        foreach (var used in UseMaterialList)
        {
            if (used.ItemId == material)
                return used.UseNum;
        }
        return 0;
    }

    public virtual void Use(int material, int count)
    {
        var place = UseMaterialList.FindIndex(used => used.ItemId == material);
        if (place >= 0 && count > 0)
            UseMaterialList[place].UseNum = count;
        else if (place >= 0)
            UseMaterialList.RemoveAt(place);
        else if (count > 0)
            UseMaterialList.Add(new() { ItemId = material, UseNum = count });
    }

    /// <param name="material">0 counts all.</param>
    public int GaugeWithout(int material)
    {
        var gauge = Had;
        foreach (var used in UseMaterialList)
        {
            if (used.ItemId != material)
                gauge += used.UseNum * WorthOf(used.ItemId);
        }
        return gauge;
    }

    /// <inheritdoc cref="GaugeWithout"/>
    public long PriceWithout(int material)
    {
        var price = 0L;
        foreach (var used in UseMaterialList)
        {
            if (used.ItemId != material)
                price += used.UseNum * PriceOf(used.ItemId);
        }
        return price;
    }

    /// <summary>More of it would be wasted, or is not there.</summary>
    public int MostOf(QorItemClass material)
    {
        var (worth, missing) = (WorthOf(material.itemId), Needed - GaugeWithout(material.itemId));
        return worth <= 0 || missing <= 0 ? 0 : Math.Min(FreeOf(material), (missing + worth - 1) / worth);
    }

    public virtual void Clear() => UseMaterialList.Clear();

    /// <summary>Text for the server that names each material as often as it is used.</summary>
    public string List() => string.Join(',', UseMaterialList.SelectMany(used => Enumerable.Repeat(used.ItemId, used.UseNum)));

    /// <summary>Copies cost nothing: where they are enough they are chosen from the start.</summary>
    internal void TakeCopies(QorItemClass? copies)
    {
        Clear();
        if (copies == null)
            return;
        Use(copies.itemId, MostOf(copies));
        if (!IsFull)
            Clear();
    }

    /// <summary>
    /// Chooses copies first, then materials that don't exceed the missing experience, the most valuable first. If these aren't enough, the cheapest
    /// single piece that is enough replaces them.
    /// </summary>
    /// <param name="copies">Null when there are none, or the player wants to keep them.</param>
    /// <param name="others">Sorted by value, the most valuable first.</param>
    internal void ChooseFrom(QorItemClass? copies, List<QorItemClass> others)
    {
        Clear();
        if (copies != null)
            Use(copies.itemId, MostOf(copies));
        var missing = Needed - Gauge;
        if (missing <= 0)
            return;

        QorItemClass? enough = null;
        var left = missing;
        foreach (var material in others)
        {
            var (worth, free) = (material.Point, FreeOf(material));
            if (worth <= 0 || free <= 0 || material.itemId == Item)
                continue;
            if (worth > missing)
            {
                enough = material;
                continue;
            }
            var count = Math.Min(free, (left + worth - 1) / worth);
            Use(material.itemId, count);
            left -= count * worth;
            if (left <= 0)
                return;
        }
        if (enough == null)
            return;
        Clear();
        Use(enough.itemId, 1);
        // With that piece fewer copies may be enough.
        if (copies != null)
            Use(copies.itemId, MostOf(copies));
    }
}
