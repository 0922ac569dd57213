/*
 * Checks which items the sale pages list and what one tap marks, against a small stock of three
 * pieces per item. The constructor fills the item table, then the category rules, then the
 * player's bag; each test changes a count or the deck and reads the result through
 * SalePage.OfPlayer or SaleChoice.
 */
using Vantoria.Game.Screens.Shop.Selling;

namespace Vantoria.Game.Tests.Screens;

/// <summary>Items that the player can sell, and those that one tap marks.</summary>
public sealed class SaleTests : IDisposable
{
    readonly RulesRun world = new();

    public SaleTests()
    {
        // Companions 1 and 2 and their weapons, a charm, a dress, stones, a recipe, a pet and its food, and a ticket.
        world.Table("itemdatas", "id category sort rank clearance", "1 0 2 0 10", "2 0 1 0 10", "10001 1 1 0 10", "10002 1 2 3 100",
            "20001 2 1 1 20", "20002 2 2 0 0",
            "97001 97 1 0 30", "98002 206 1 0 30", "1001 100 1 0 1", "1011 101 1 0 5", "25001 250 1 0 50", "25101 251 1 0 2", "9001 90 1 0 10");
        world.Rules.WeaponCategory.AddRange([1, 2]);
        world.Rules.UpgradeCategory.Add(100);
        world.Rules.Categories.Recipes.Add(101);
        world.Rules.Categories.Unsaleable.Add(90);
        foreach (var item in (int[])[1, 2, 10001, 10002, 20001, 20002, 97001, 98002, 1001, 1011, 25001, 25101, 9001])
            world.Own(item, count: 3);
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void One_of_whatever_somebody_wears_stays_and_nobody_is_sold()
    {
        world.Own(97001, count: 1);
        // Companions, category 90 and 20002 with its clearance of 0 are missing. Things to wear
        // and the pet 25001 keep one back, 3 - 1 = 2, so the single 97001 has nothing to spare and
        // drops out.
        Assert.Equal(["100: 1001×3", "2: 20001×2", "1: 10001×2 10002×2", "98: 98002×2", "101: 1011×3", "250: 25001×2 25101×3"],
            SalePage.OfPlayer().Select(page => $"{page.Category}: " + string.Join(' ', page.Things.Items.OrderBy(thing => thing.itemId)
                .Select(thing => $"{thing.itemId}×{SaleChoice.SpareOf(thing)}"))));
    }

    [Fact]
    public void One_tap_marks_what_is_plain_and_used_by_nobody_and_another_frees_it()
    {
        world.User.SetDeckInfo([new() { WeaponID = 20001, DressID = 98002 }]);
        var choice = new SaleChoice();
        Mark();
        Assert.Equal([1001, 1011, 10001, 25001, 25101, 97001], choice.Marked.Select(thing => thing.itemId).Order());
        // Coins are spare pieces times clearance: 10001 gives 2 × 10 = 20 and 97001 gives 2 × 30 =
        // 60.
        Assert.Equal(new SaleSum(Pieces: 15, Rare: 0, Coins: 20 + 60 + 3 + 15 + 100 + 6, Points: 15), choice.Sum);

        choice.Pages.SelectMany(page => page.Things.Items).Single(thing => thing.itemId == 10002).SellNum = 2;
        // Two pieces of 10002 bring 204 + 2 × 100 = 404 coins, but Rare rises by one, because it
        // counts items and not pieces.
        Assert.Equal((1, 404), (choice.Sum.Rare, choice.Sum.Coins));
        // The second tap frees what the first one marked; 10002, chosen by hand, stays.
        Mark();
        Assert.Equal([10002], choice.Marked.Select(thing => thing.itemId));

        void Mark()
        {
            foreach (var page in choice.Pages)
            {
                page.Things.Items.ForEach(thing => thing.Passes = true);
                choice.MarkPlain(page);
            }
        }
    }
}
