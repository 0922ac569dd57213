/*
 * Checks which things and stories the pages of the stitch book list, and in which order. The
 * constructor makes the managers and the icon pool that the book uses, along with four items of
 * which the player owns 12. Tests load tables of their own where they need others, and these take
 * the place of the constructor's rows. Open then builds the book, taps a tab and returns the page,
 * whose lists and counts are compared.
 */
using Vantoria.Content.Managers;
using Vantoria.Content.Screens;
using Vantoria.Game.Screens.Collection;

namespace Vantoria.Game.Tests.Screens;

/// <summary>Contents and order of the stitch book.</summary>
public sealed class CollectionTests : IDisposable
{
    readonly RulesRun world = new();

    public CollectionTests()
    {
        world.Run.Make<QorInputManager>();
        world.Run.Make<QorPopUpManager>();
        Objects.Instantiate(ItemIcons.Pool());
        world.Table("itemdatas", "item_id category sort icon rank text", "11 97 3 1 1 0", "12 97 1 1 1 0", "13 98 2 1 1 0", "14 97 2 1 1 0");
        // The leading ' keeps the dates as texts, since Table would otherwise write them as
        // numbers. Item 14 has a date far ahead and so is still to come.
        world.Table("mst_collect_itemdatas", "item_id mCollecDate", "11 '202001010000", "12 '202001010000", "13 '202001010000", "14 '299901010000");
        world.Own(12);
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void Stolen_things_lie_under_all_and_under_their_kind_and_what_is_still_to_come_nowhere()
    {
        // Item 11 has two rows, one of kind 2 and one of kind 0, but is listed once under all.
        world.Table("mst_thief_itemdata", "id category item_id", "1 2 11", "2 1 12", "3 2 13", "4 2 14", "5 0 11");
        var page = Open<QorListThiefItemCollection>(book => book.TapThiefItem());
        Assert.Equal(["0: 11 12 13", "1: 12", "2: 11 13"],
            page.itemList.Select(kind => $"{kind.Key}: {string.Join(' ', kind.Things.Select(thing => thing.dataId))}"));
        // The player owns 12 out of the three things that are out; 14 is not counted.
        Assert.Equal((1, 3), (page.itemCount, page.maxItemCount));

        // The choice is that of the page, also after a restart.
        page.ChangeNotItemIconStart();
        world.Run.Seconds(1);
        // Two of the three things under all remain after the switch. The second page still shows
        // its single thing, so the choice did not spread to it.
        Assert.Equal(2, page.Pages.Frames[0].Shown.Count);
        page.Pages.Turn(1);
        world.Run.Seconds(1);
        Assert.Single(page.Pages.Frames[1].Shown);
        Assert.Equal(1, Preferences.GetInt("ThiefItemListButtonState0_0"));
    }

    [Fact]
    public void Tools_made_for_one_guest_have_a_page_and_those_that_guests_bring_along_have_none()
    {
        world.Table("itemdatas", "item_id category sort icon rank text", "2480201 248 2 1 1 0", "2480689 248 3 1 1 0", "2480690 248 4 1 1 0");
        world.Table("mst_collect_itemdatas", "item_id mCollecDate", "2480201 '202001010000", "2480689 '202001010000", "2480690 '202001010000");
        // A row here ties a tool to one guest. 2480201 has a date but no such row, and so it is
        // neither listed nor counted.
        world.Table("mst_special_skill_datas", "id item_weapon_id job_id", "1 2480689 268", "2 2480690 269");
        world.Own(2480689);
        var page = Open<QorListItemCollection>(book => book.TapItem());
        Assert.Equal([2480689, 2480690], page.itemList[^1].Things.Select(thing => thing.dataId));
        Assert.Equal((1, 2), (page.itemCount, page.maxItemCount));
    }

    [Fact]
    public void Tools_of_a_taller_self_count_before_they_are_shown()
    {
        world.Table("itemdatas", "item_id category sort icon rank text", "11 97 3 1 1 0", "12 97 1 1 1 0", "13 601 2 1 1 0", "14 602 2 1 1 0");
        world.Table("mst_collect_itemdatas", "item_id mCollecDate", "11 '202001010000", "12 '202001010000", "13 '202001010000", "14 '202001010000");
        // Items 13 and 14 have to be weapons of the categories 601 and 602 for this case to arise.
        world.Rules.WeaponCategory.AddRange([601, 602]);
        world.Own(14);
        var page = Open<QorListItemCollection>(book => book.TapItem());
        // 13 is not owned and stays hidden but still counts among the four. 11 is not owned
        // either, yet it is shown, as its category is an ordinary one.
        Assert.Equal([11, 12, 14], page.itemList.SelectMany(kind => kind.Things).Select(thing => thing.dataId).Order());
        Assert.Equal((2, 4), (page.itemCount, page.maxItemCount));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Stories_come_in_the_order_in_which_they_were_told(bool knowsPlanets)
    {
        if (knowsPlanets)
            world.User.SetTutorialsList(TutorialsType2.FinFrontierTutorial);
        // A story called none does not exist, so stage 103 adds nothing. C is missing from the
        // result because stage 102 is not cleared.
        world.Table("stagedatas", "id story_before story_after story_before_title_id story_after_title_id",
            "101 'A 'B 1 2", "102 'none 'C 0 3", "103 'none 'none 0 0", "201101 'D 'none 4 0", "74105 'E 'F 5 6", "78508 'G 'none 7 0");
        world.User.StageDataList = [];
        // The stages are entered out of order on purpose of the test: the expected order has to
        // come from the page, not from the player's data.
        foreach (var (stage, clear, rank) in ((int, int, int)[])[(78508, 1, 1), (74105, 1, 7), (101, 1, 1), (102, 0, 1), (103, 1, 1), (201101, 0, 5)])
            world.User.StageDataList[stage.ToString()] = new() { StageID = stage, Clear = clear, OpenRank = rank };
        var page = Open<QorListStoryCollection>(book => book.TapStory());
        world.Run.Seconds(1);

        string[] told = [.. page.List.Shown.OrderBy(row => row.Key).Select(row => ((QorListStoryIcon)row.Value).PrefabName)];
        string[] ofPlanets = knowsPlanets ? ["D"] : [];
        // The two P_K_uchukara stories have no row above; the page itself puts them between those
        // of 74105 and 78508. D belongs to a planet's stage and appears when the tutorial about
        // them is finished.
        Assert.Equal(["A", "B", "E", "F", "P_K_uchukara_T1", "P_K_uchukara_T2", "G", .. ofPlanets], told);
    }

    T Open<T>(Action<QorListScene> tap) where T : BookPage
    {
        var book = Objects.Instantiate(StitchBook.Entry().otherPrefabObject)!.Get<QorListScene>()!;
        // The new book gets one frame before it is tapped, and the page a second to open before it
        // is read.
        world.Run.Frames(1);
        tap(book);
        world.Run.Seconds(1);
        return Assert.IsType<T>(book.Page);
    }
}
