/*
 * Checks how recipes are sorted onto pages, when a recipe's badge flashes, and how the cooking
 * show ends. The constructor gives the player four recipes, four pieces of one material and 300
 * gold, chosen so that only the Whistle can be cooked. The page test adds the Whistle's product to
 * this, while the show is run as a coroutine that the test touches at measured moments.
 */
using Vantoria.Content.Managers;
using Vantoria.Content.Screens;

namespace Vantoria.Game.Tests.Screens;

/// <summary>Recipes on their strings, and the show in which one of them is cooked.</summary>
public sealed class KitchenTests : IDisposable
{
    /// <summary>
    /// The ids differ in their last digit, which is all that the expected pages print.
    /// </summary>
    const int Whistle = 1010001, Crown = 1010002, Gown = 1010003, Soup = 1010004;

    readonly RulesRun world = new();

    public KitchenTests()
    {
        world.Run.Make<QorInputManager>();
        Objects.Instantiate(ItemIcons.Pool());
        world.Rules.Categories.Recipes.Add(101);
        world.Rules.UpgradeCategory.Add(100);
        world.Table("itemdatas", "item_id category sort icon", "971 97 1 1", "972 97 2 1", "981 98 3 1", "1001 100 4 1",
            $"{Whistle} 101 9 1", $"{Crown} 101 8 1",
            $"{Gown} 101 7 1", $"{Soup} 101 6 1");
        // The Whistle takes 2 of item 1001 and 300 coins, exactly the gold there is. The Crown
        // takes 5 and 500 coins and lacks both; the Gown costs 900. The Soup has no product, as
        // its rid is 0.
        world.Table("mst_item_unions", "union_id rid need_coin odds mid_1 mnum_1 mid_2 mnum_2", $"{Whistle} 971 300 -1 1001 2 0 0",
            $"{Crown} 972 500 -1 1001 5 0 0",
            $"{Gown} 981 900 -1 1001 1 971 1", $"{Soup} 0 100 -1 1001 1 0 0");
        foreach (var (id, name) in ((int, string)[])[(2008548, "Ready"), (2200097, "Charms"), (2200098, "Dresses")])
            world.Text(id, name);
        foreach (var recipe in (int[])[Whistle, Crown, Gown, Soup])
            world.Own(recipe, 1);
        world.Own(1001, 4);
        world.User.Gold = 300;
    }

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(true, true, "Ready: 1 | Charms: 2 1 | Dresses: 3")]
    [InlineData(false, false, "Ready: (1) | Charms: 2 (1) | Dresses: 3")]
    public void Recipes_hang_by_what_they_make_and_first_those_that_can_be_cooked(bool showsOwned, bool showsFull, string pages)
    {
        // With its product 971 owned, the Whistle passes or fails by the first filter. Failing
        // does not remove it: it moves behind the first Passed entries of its page and is printed
        // in brackets.
        world.Own(971, 1);
        // The soup makes nothing, and hangs nowhere.
        Assert.Equal(pages, string.Join(" | ", RecipePage.OfPlayer(new(showsOwned, showsFull)).Select(page =>
            $"{page.Name}: {string.Join(' ',
                page.Recipes.Select((recipe, i) => i < page.Passed ? $"{recipe.itemId % 10}" : $"({recipe.itemId % 10})"))}")));
    }

    [Fact]
    public void A_recipe_flashes_while_an_event_lets_it_succeed_more_often()
    {
        world.Table("mst_item_unions", "union_id pro_up", $"{Whistle} 150", $"{Crown} 0");
        var badge = world.Run.Make<QorCostOffPopUp>(b => (b.OffLabel, b.BG) = (world.Run.Make<Label>(), world.Run.Make<Sprite>()));
        // The badge needs both the running event and a pro_up above 0: the Whistle fails here for
        // want of the event, and the Crown later because its value is 0.
        badge.ShowRecipe(Whistle);
        Assert.False(badge.BG.Enabled);

        world.State.ItemMixedGreatSuccessPatch = true;
        badge.ShowRecipe(Crown);
        Assert.False(badge.BG.Enabled);
        badge.ShowRecipe(Whistle);
        Assert.True(badge.BG.Enabled);
        // Going off and on again is what proves the flashing; a badge that was merely shown would
        // stay on.
        world.Run.Until(() => !badge.BG.Enabled, seconds: 5);
        world.Run.Until(() => badge.BG.Enabled, seconds: 5);
    }

    [Fact]
    public void A_touch_ends_the_show_but_not_before_something_is_in_the_kettle()
    {
        var show = Objects.Instantiate(KettleShow.Template)!.Get<QorMixedMovie>()!;
        var isOver = false;
        show.StartRoutine(Watch());
        // Stops a tenth of a second before touches begin to count. The next step of 0.2 seconds
        // goes just past that moment, so the same touch then ends the animation.
        world.Run.Seconds(show.startWaitTime + show.recipeCenterWaitTime - .1f);
        show.inputTouchDownEvent(default);
        Assert.True(show.isAnimation);
        world.Run.Seconds(.2f);
        show.inputTouchDownEvent(default);
        Assert.False(show.isAnimation);
        world.Run.Seconds(.6f);
        Assert.True(isOver);

        // Without a touch the animation ends by itself.
        isOver = false;
        show.StartRoutine(Watch());
        // The second run also shows that the cancel from the first one does not carry over.
        world.Run.Until(() => isOver, seconds: 12);
        Assert.False(show.isCancel);

        System.Collections.IEnumerator Watch()
        {
            // Waits for the inner coroutine, so isOver turns true only when the whole show has
            // ended, and not as soon as the animation flag falls.
            yield return show.StartRoutine(show.StartMixMove(971, Whistle, [1001, 1001, 1001], 971));
            isOver = true;
        }
    }
}
