namespace Vantoria.Game.Screens.Upgrade.Hammer;

/// <summary>A thing under the hammer, and the materials for its whole way to the highest level. Plain things need none.</summary>
internal sealed class HammerThing(HammerBatch batch, QorInventoryInfo thing) : MaterialChoice
{
    /// <summary>Lowest rank of items that need materials.</summary>
    const int Fine = 3;

    /// <summary>Things of one category are improved with the same materials.</summary>
    public int Category { get; } = AnvilChoice.CategoryOf(thing.itemId);

    public override int Item => thing.itemId;

    public override int Had => thing.itemGage;

    public override int Needed { get; } = NeedsMaterials(thing) ? WorkshopRates.NeededFrom(thing.itemId, thing.itemLevel) : 0;

    public static bool NeedsMaterials(QorInventoryInfo thing) => thing.itemLevel < Run.MaxItemLevel && User.GetItemRank(thing.itemId) >= Fine;

    public override long PriceOf(int material) => WorkshopRates.HammerPriceOf(material, thing.itemId);

    /// <summary>Other things take from the same heap, and only so much goes under one hammer.</summary>
    public override int FreeOf(QorItemClass material)
    {
        var own = UsedOf(material.itemId);
        return Math.Min(SpareOf(material) - batch.UsedOf(material.itemId), batch.Room) + own;
    }

    public override void Use(int material, int count)
    {
        batch.Count(material, count - UsedOf(material));
        base.Use(material, count);
    }

    public override void Clear()
    {
        foreach (var used in UseMaterialList)
            batch.Count(used.ItemId, -used.UseNum);
        base.Clear();
    }

    public QorSelectItemDetail ToDetail() => new() { UseMaterialList = UseMaterialList };
}
