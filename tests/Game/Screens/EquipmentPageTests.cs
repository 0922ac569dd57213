/*
 * Checks how EquipmentPage.OfPlayer spreads the player's items over pages and rates their
 * progress. The first test writes every page as one line of text, so a wrong order, a wrong item
 * or a missing page shows in a single comparison. The second works out the rating of one item from
 * its level and experience.
 */
using Vantoria.Game.Screens.Equipment.Lists;

namespace Vantoria.Game.Tests.Screens;

/// <summary>Items on each page of the list of equipment.</summary>
public sealed class EquipmentPageTests : IDisposable
{
    readonly RulesRun world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void Weapons_lie_by_trades_and_those_of_learned_trades_together_again()
    {
        // Companions 3 and 5, whose trades have the reverse order, and other items.
        world.Table("itemdatas", "id category sort rank expball_lv0 expball_lv5", "3 0 20 0 0 0", "5 0 10 0 0 0", "30001 3 1 0 10 10",
            "50001 5 2 0 10 10", "50002 5 1 0 10 10",
            "97001 97 1 0 10 10", "98001 98 1 0 10 10", "98002 206 2 0 10 10", "98003 98 3 0 10 10", "20101 203 1 0 10 10",
            "25001 250 1 0 10 10", "1001 100 1 0 10 10");
        // This table and not the category decides about page 98: 98002 of category 206 is on it,
        // 98003 of category 98 is not.
        world.Table("mst_princess_datas", "id", "98001", "98002");
        world.Rules.WeaponCategory.AddRange([3, 5]);
        foreach (var item in (int[])[3, 30001, 50001, 50002, 98001, 98002, 98003, 20101, 25001, 1001])
            world.Own(item);
        // A count of 0 is not owned, so page 97 is there but empty.
        world.Own(97001, count: 0);

        // Companion 5 has the lower sort and comes first, but is strange while not owned, so its
        // weapons are missing from the joint page 99999. Items 25001 and 1001 belong to no page.
        Assert.Equal(["5 strange: 50001 50002", "3: 30001", "97:", "98: 98001 98002", "201: 20101", "99999: 30001"], Pages());
        world.Own(5);
        // Once 5 is owned its page is no longer strange, and 99999 holds the weapons of both
        // trades.
        Assert.Equal(["5: 50001 50002", "99999: 30001 50001 50002"], Pages().Where((_, i) => i is 0 or 5));
    }

    [Theory]
    [InlineData(0, 0, 0)]
    // A step for each level and half a step for experience, out of five and a half.
    [InlineData(2, 10, 454)]
    [InlineData(5, 10, 1000)]
    public void A_page_tells_how_far_its_things_have_come(int level, int learned, int improved)
    {
        world.Table("itemdatas", "id category sort expball_lv0 expball_lv2 expball_lv5", "97001 97 1 10 10 10");
        world.User.SetItemInfo(97001, new(97001, level, 1, learned, 0, 0));
        // The result is in thousandths and cut off: level 2 with full experience is 2.5 of 5.5
        // steps, or 454.
        Assert.Equal(improved, EquipmentPage.OfPlayer().Single(page => page.Category == 97).Improved);
    }

    static IEnumerable<string> Pages() => EquipmentPage.OfPlayer().Select(page =>
        $"{page.Category}{(page.IsLearned ? "" : " strange")}: {string.Join(' ',
            page.Things.Items.Select(thing => thing.itemId).Order())}".TrimEnd());
}
