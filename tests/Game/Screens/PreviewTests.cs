/*
 * Checks the preview of items and recipes, the sums behind a recipe and the question whether to
 * cook on. The constructor sets up three plain items and three recipes, which the tests refer to
 * by name: Whistle has no great success, Crown has a single one and Gown has nine possible ones.
 * Preview tests go through Open, while the others use the recipe data, the stove or the dialog
 * directly on the same tables.
 */
using Vantoria.Content.Managers;
using Vantoria.Content.Screens;
using static Vantoria.Game.Screens.Draws.Preview.QorSlotScene2ItemPreView;

namespace Vantoria.Game.Tests.Screens;

/// <summary>Texts of the preview of an item, and of a recipe.</summary>
public sealed class PreviewTests : IDisposable
{
    const int Whistle = 1010001, Crown = 1010002, Gown = 1010003;

    readonly RulesRun world = new();
    readonly SceneObject screen = new("Screen");

    public PreviewTests()
    {
        world.Run.Make<QorInputManager>();
        world.Run.Make<QorPopUpManager>();
        Objects.Instantiate(ItemIcons.Pool());
        // Makes category 101 count as recipes; the three items of that category below depend on
        // it.
        world.Rules.Categories.Recipes.Add(101);
        world.Table("itemdatas", "item_id category rank text power_lv0 power_lv1", "971 97 1 1 0 0", "972 97 2 2 0 0", "981 98 3 3 10 20",
            $"{Whistle} 101 0 5 0 0", $"{Crown} 101 0 6 0 0", $"{Gown} 101 0 7 0 0");
        // The keys 1 to 4 and 7 are what the text columns of the tables point to: item 971 has
        // text 1 and is thus called "Whistle".
        foreach (var (id, name) in ((int, string)[])[(1, "Whistle"), (2, "Marble"), (3, "Gown"), (4, "One of nine"), (2008526, "?"),
            (2095622, "From %d"), (7, "Recipe")])
            world.Text(id, name);
        world.Table("mst_accessory_datas", "accessory_data_id param_text", "971 0");
        world.Table("mst_princess_datas", "princess_data_id param_text sub_param_text sub_pow_param", "981 3 2 5");
        const string nine = "981 981 981 981 981 981 981 981 981";
        // Each row has 19 values in the order of these columns: nine up to mnum_2, nine results of
        // a great success and pro_up. Unused places must be filled with 0, or the later values
        // move into the wrong columns.
        world.Table("mst_item_unions",
            "union_id rid need_coin odds daiseikou_text_id mid_1 mnum_1 mid_2 mnum_2 "
                + string.Join(' ', Enumerable.Range(1, 9).Select(n => "rid2_" + n)) + " pro_up",
            $"{Whistle} 971 300 -1 0 972 2 0 0 0 0 0 0 0 0 0 0 0 0", $"{Crown} 971 500 2000 0 972 1 971 3 972 0 0 0 0 0 0 0 0 150",
            $"{Gown} 981 900 0 4 972 1 0 0 {nine} 0");
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void Things_that_nobody_knows_are_left_out_and_named_in_the_log()
    {
        // Of the five ids two are left: 5 is logged as unknown, and neither the 0 nor the 981
        // after it is shown. With nothing left at all, as for 6, no preview opens.
        var preview = Open(971, 5, 972, 0, 981)!;
        Assert.Equal([971, 972], preview.FeaturedProductItemID);
        Assert.Contains(world.Run.Errors, error => error.Contains("no item 5"));
        Assert.Null(Open(6));

        // The way back waits until it has come in, and takes it away.
        preview.TapBackButton();
        world.Run.Seconds(1);
        Assert.Equal("1/2", preview.labelPage.Text);
        preview.TapBackButton();
        world.Run.Seconds(1);
        // The variable still holds the object, so this relies on a destroyed one comparing equal
        // to null. Assert.Null would look at the reference and fail.
        Assert.True(preview == null);
    }

    /// <summary>
    /// Whistle has no second result and shows the label for none. Crown names its one result, item
    /// 972. Gown has nine, so the text of its row, number 4, stands for them.
    /// </summary>
    [Theory]
    [InlineData(Whistle, "Whistle", null)]
    [InlineData(Crown, "Whistle", "Marble")]
    [InlineData(Gown, "Gown", "One of nine")]
    public void A_recipe_shows_what_it_makes_and_what_it_can_make_with_luck(int recipe, string usual, string? great)
    {
        var paper = Open(recipe)!.Frames[0];
        Assert.Equal(usual, paper.NormalResultItem.ItemName.Text);
        Assert.Equal(great == null, paper.DaiseikouResultItem.NoneLabel.Object.Active);
        if (great != null)
            Assert.Equal(great, paper.DaiseikouResultItem.ItemName.Text);
        // Values that differ between the nine results are shown as "?".
        Assert.Equal(great == "One of nine", paper.DaiseikouResultItem.qorMixedCheckItemParam.Lines[1].Text == "?");
    }

    [Fact]
    public void A_recipe_knows_what_is_missing()
    {
        world.Own(971, 3);
        world.Own(972, 2);
        world.User.Gold = 499;
        var recipe = new QorMixedItemDataUnion();
        // 971 is an item and no recipe, so there is nothing to select.
        Assert.False(recipe.updateSelectMixedRecipeItemData(971));
        var kitchen = world.Run.Make<QorMixedScene>();
        // Crown needs one 972, three 971 and 500 gold. Of three 971 owned one is held back, so two
        // count and one is missing; with 499 gold one coin is missing.
        Assert.True(recipe.updateSelectMixedRecipeItemData(kitchen, Crown));
        // The last charm is kept.
        Assert.Equal((1, false), (recipe.material[1].getPlayerNeedMaterialNum(), recipe.isAllMaterialHaveActive()));
        Assert.Equal((1L, false), (recipe.need_coin_player_num, recipe.need_coin_active));

        // Four owned leave exactly the three that are needed, and 500 gold is just enough.
        world.Own(971, 4);
        world.User.Gold = 500;
        recipe.updateSelectMixedRecipeItemData(kitchen, Crown);
        Assert.True(recipe.isGouseiActive());
        recipe.daiseikouDataList.setChoice(972);
        // 5 is not among the results of the recipe, so the choice of 972 must survive it.
        recipe.daiseikouDataList.setChoice(5);
        Assert.True(recipe.daiseikouDataList.getChoiceRid2(out var made));
        Assert.Equal(972, made);
    }

    /// <summary>
    /// Odds of 2000 are 20 percent. Stone 501 has a power of 1500 and adds 15, making 35; stone 502
    /// would add 90, which is cut to 100. On a lucky day the 150 of Crown's pro_up adds another 15,
    /// giving 50. Whistle's -1 means no great success and is passed through unchanged.
    /// </summary>
    [Theory]
    [InlineData(Crown, 0, false, 20)]
    [InlineData(Crown, 501, false, 35)]
    [InlineData(Crown, 502, false, 100)]
    [InlineData(Crown, 501, true, 50)]
    [InlineData(Whistle, 501, true, -1)]    // no luck helps where nothing else can come out
    public void A_stone_and_a_lucky_day_add_to_the_chance_of_a_great_success(int recipe, int stone, bool isLuckyDay, int chance)
    {
        // Set in every case, so that no value from an earlier case remains.
        Run.ItemMixedGreatSuccessPatch = isLuckyDay;
        world.Table("itemdatas", "item_id category power_lv0", "501 500 1500", "502 500 9000");
        var place = new SceneObject("Stove").Place("Stone", "", 0, 0, 200, isForStone: true);
        place.ShowStone(0, recipe, stone);
        Assert.Equal(chance, place.TotalRatio);
    }

    [Fact]
    public void Whether_to_cook_on_is_asked_once_a_day()
    {
        world.Run.Make<QorMaskManager>();
        var question = Objects.Instantiate(Author.Template("Kitchen", o => o.Question<QorContinuousCreateCheckDialog>("Again")))!
            .GetBelow<QorContinuousCreateCheckDialog>()!;
        List<bool> answers = [];
        // The second round is on the same day as the first and gets its answer without the dialog
        // opening. 31 days later it asks again. Two taps a round still give one answer each.
        foreach (var day in (ReadOnlySpan<int>)[0, 0, 31])
        {
            world.Rules.Schedules.Ahead = day * 86400;
            question.Ask(answers.Add);
            world.Run.Seconds(1);
            question.TapOK();
            question.TapOK();
            world.Run.Seconds(1);
        }
        Assert.Equal([true, true, true], answers);
        question.Ask(answers.Add);
        Assert.False(question.IsOpen);
        // Going back to the first day asks again: what counts is that the day differs from the
        // last one answered, not that it is later.
        world.Rules.Schedules.Ahead = 0;
        question.Ask(answers.Add);
        Assert.True(question.IsOpen);
    }

    /// <summary>
    /// Gives null when none of the items can be shown, so callers that expect a preview have to
    /// pass a known one.
    /// </summary>
    QorSlotScene2ItemPreView? Open(params int[] items) => QorSlotScene2ItemPreView.Open(PreviewRoom.Template, screen, SCENE_TYPE.SLOT, items);
}
