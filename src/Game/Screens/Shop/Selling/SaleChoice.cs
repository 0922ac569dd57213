using ITEM_CATEGORY = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.ITEM_CATEGORY;

namespace Vantoria.Game.Screens.Shop.Selling;

/// <summary>The player's spare items, and the number of pieces marked for sale.</summary>
internal sealed class SaleChoice
{
    /// <summary>From here on a thing is rare: it is marked only by hand, and asked about.</summary>
    const int Rare = 2;

    readonly HashSet<int> used = [.. Used()];

    public List<SalePage> Pages { get; } = SalePage.OfPlayer();

    public IEnumerable<QorItemClass> Marked => Pages.SelectMany(page => page.Things.Items).Where(thing => thing.SellNum > 0);

    /// <summary>Calculated each time, so that it can't get out of date.</summary>
    public SaleSum Sum
    {
        get
        {
            var sum = default(SaleSum);
            foreach (var page in Pages)
            {
                foreach (var thing in page.Things.Items)
                {
                    if (thing.SellNum > 0)
                        sum = sum.With(thing.SellNum, thing.Rank >= Rare, WorkshopRates.SaleOf(thing.itemId, thing.SellNum));
                }
            }
            return sum;
        }
    }

    public static int SpareOf(QorItemClass thing) => Rules.SpareOf(thing.Category, thing.itemNum);

    /// <summary>Marks every plain thing of a page that passes the filter, or frees them when all are marked.</summary>
    public void MarkPlain(SalePage page)
    {
        var plain = page.Things.Items.FindAll(IsPlain);
        var isMarked = plain.TrueForAll(thing => thing.SellNum == SpareOf(thing));
        foreach (var thing in plain)
            thing.SellNum = isMarked ? 0 : SpareOf(thing);
    }

    public bool HasPlain(SalePage page) => page.Things.Items.Exists(IsPlain);

    bool IsPlain(QorItemClass thing) => thing.Passes && thing.Rank < Rare && Rules.CategoryCheck(thing.Category) && !used.Contains(thing.itemId);

    /// <summary>Copies of equipped items and favourites are kept as material for the anvil.</summary>
    static IEnumerable<int> Used()
    {
        foreach (var deck in User.DeckInfo ?? [])
        {
            foreach (var worn in (int[])[deck.WeaponID, deck.AccesID, deck.DressID, .. deck.PrincessAccesID, deck.SupporterID])
                yield return worn;
        }
        foreach (var carried in User.NPCWeaponInfo.Values)
            yield return carried.Weapon;
        foreach (var kind in Enum.GetValues<ITEM_CATEGORY>())
        {
            foreach (var favourite in User.GetFavoriteItemIDList(kind) ?? [])
                yield return favourite;
        }
    }
}

/// <param name="Rare">Kinds of things, not pieces.</param>
internal readonly record struct SaleSum(int Pieces, int Rare, long Coins, long Points)
{
    public SaleSum With(int pieces, bool isRare, (long Coins, long Points) gain) =>
        new(Pieces + pieces, Rare + (isRare ? 1 : 0), Coins + gain.Coins, Points + gain.Points);
}
