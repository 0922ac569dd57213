using static Vantoria.Game.Core.Enums.Things.ItemCategory;

namespace Vantoria.Game.Screens.Pets;

/// <summary>Food for a pet: biscuits, and other pets that the player can spare. Some pets only eat food that is made for them.</summary>
internal sealed class FoodChoice : MaterialChoice
{
    static readonly NumberedColumns madeFor = new("power_lv");

    QorInventoryInfo pet = new(0, 0, 0, 0, 0, 0);
    int needed;

    public OwnedItems Ready { get; } = new();

    public override int Item => pet.itemId;

    public override int Had => pet.itemGage;

    public override int Needed => needed;

    /// <summary>The level and the gauge that the choice would bring.</summary>
    public (int Level, int Gauge) Grown => WorkshopRates.Grow(Item, pet.itemLevel, Gauge);

    public void Begin(QorInventoryInfo pet)
    {
        Clear();
        this.pet = pet;
        needed = WorkshopRates.FoodNeededFrom(Item, pet.itemLevel);
        var isChoosy = Tables.GetTableData("itemdatas") is { } items
            && Enumerable.Range(0, items.GetDataCount()).Select(row => items.GetIntFromIndex(row, "item_id"))
                .Any(food => IsFood(food) && IsMadeFor(food, Item));
        Ready.Fill(food => IsFood(food.itemId) && SpareOf(food) > 0 && (isChoosy ? IsMadeFor(food.itemId, Item) : !IsForSomebody(food.itemId)));
    }

    /// <summary>Copies of the pet stand first, or last.</summary>
    public void Sort(bool isDescending)
    {
        Ready.Items.Sort(isDescending ? QorItemClass.DescendingOrderCompare : QorItemClass.AscendingOrderCompare);
        if (Ready.Items.Find(food => food.itemId == Item) is not { } copy)
            return;
        Ready.Items.Remove(copy);
        Ready.Items.Insert(isDescending ? Ready.Items.Count : 0, copy);
    }

    public bool HasBiscuits => Ready.Items.Exists(IsBiscuit);

    /// <summary>Biscuits for one more level. No pet is given away like that.</summary>
    public void ChooseByItself()
    {
        var all = needed;
        needed = WorkshopRates.FoodNeededAt(Item, pet.itemLevel);
        ChooseFrom(null, [.. Ready.Items.Where(IsBiscuit).OrderByDescending(food => food.Point)]);
        needed = all;
    }

    public override long PriceOf(int material) => WorkshopRates.FoodPriceOf(material, Item, pet.itemLevel);

    static bool IsBiscuit(QorItemClass food) => food.Category == (int)SUPPORTER_UPGRADE_STONE;

    static bool IsFood(int item) =>
        User.GetItemCategory(item) is var category && (Rules.SupporterCategoryCheck(category) || Rules.SupporterUpgradeStoneCategoryCheck(category));

    static bool IsMadeFor(int food, int pet) => Names(food, one => one == pet);

    /// <summary>For pets the same columns contain their skills.</summary>
    static bool IsForSomebody(int food) => !Rules.SupporterCategoryCheck(User.GetItemCategory(food)) && Names(food, pet => pet != 0);

    /// <summary>Food tells for which pets it is made in place of its power.</summary>
    static bool Names(int food, Predicate<int> isMeant)
    {
        const int most = 10;
        for (var i = 0; i <= most; i++)
        {
            if (isMeant(Tables.GetIntFromLabel("itemdatas", food, madeFor[i])))
                return true;
        }
        return false;
    }
}
