/*
 * Walks through the collection book list by list, opening a sample of entries and returning after
 * each. Open and GoBack carry the walk: both act, let a second pass and check which list the book
 * reports, so a wrong turn fails where it happens. The book field is filled once the screen
 * exists, and the helpers depend on it. Every list is opened from the top, so each visit must end
 * with a GoBack there before the next bookmark is touched.
 */
using Vantoria.Game.Screens.Collection;
using Vantoria.Game.Ui.Lists;
using LISTSCENE = Vantoria.Game.Screens.Collection.QorListScene.LISTSCENE;

namespace Vantoria.Goods.Tests;

/// <summary>Through everything that the stitch book shows.</summary>
public sealed class StitchBookWalkTests : IDisposable
{
    readonly WalkedGame game = new();
    QorListScene book = null!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Every_list_opens_each_thing_can_be_looked_at_and_all_ways_lead_back()
    {
        var menu = game.OpenOtherMenu();
        game.Touch("TapCollection");
        game.Until(() => Objects.First<QorListScene>() != null);
        game.Run.Seconds(1);
        book = Objects.First<QorListScene>()!;

        var things = Open<QorListItemCollection>("TapItem", LISTSCENE.ITEM);
        Assert.InRange(things.itemCount, 1, things.maxItemCount);
        var titles = new HashSet<string>();
        // The arrow is tapped only between pages, so the last page is not left. Since titles is a
        // set, its count equals the number of pages only if no two pages share a title.
        for (var page = 0; page < things.itemList.Count; page++)
        {
            Assert.Equal(page, things.Pages.Page);
            titles.Add(book.BackButton.TitleLabel!.Text);
            // FindIndex gives -1 on a page where nothing is owned, and then nothing is taken out
            // there.
            if (things.NowPage!.Things.FindIndex(thing => thing.possessionFlag) is >= 0 and var owned)
                TakeOut(things, owned);
            if (page < things.itemList.Count - 1)
                game.Tap("ArrowR");
            game.Run.Seconds(1);
        }
        Assert.Equal(things.itemList.Count, titles.Count);
        GoBack();

        // The second button shows only missing items.
        var stolen = Open<QorListThiefItemCollection>("TapThiefItem", LISTSCENE.THIEFITEM);
        Assert.True(stolen.maxItemCount > stolen.itemCount);
        game.Touch("ChangeNotItemIconStart");
        game.Run.Seconds(1);
        // With 40 things in all and 25 owned, exactly 15 icons must remain.
        Assert.Equal(stolen.maxItemCount - stolen.itemCount, Seen(stolen).Shown.Count);
        TakeOut(stolen, 0);
        game.Touch("ChangeAllItemIconStart");
        GoBack();

        var members = Open<QorListNPCCollection>("TapMember", LISTSCENE.MEMBER);
        game.Touch("TapNpcIcon");
        game.Run.Seconds(1);
        Assert.True(members.NPCPreView.IsOpen);
        game.Touch("TapStatus");
        game.Run.Seconds(1);
        Assert.True(members.NPCPreView.Status.showing);
        // Windows close one at a time: this step shuts only the status, so the book still reports
        // MEMBER and the preview stays open. Two more steps, after the skill preview, lead to the
        // top.
        GoBack(LISTSCENE.MEMBER);
        Assert.Equal((false, true), (members.NPCPreView.Status.showing, members.NPCPreView.IsOpen));
        // The skill at work, also over the book.
        game.Touch("TapSkillPreview");
        var battle = QorBattleManager.Instance;
        game.Until(() => battle.InitSkillPreView && battle.playerUnits.Count > 0);
        game.Touch("TouchSkillPreviewPause");
        game.Run.Seconds(1);
        Assert.True(members.NPCPreView.IsOpen);
        GoBack(LISTSCENE.MEMBER);
        Assert.False(members.NPCPreView.IsOpen);
        GoBack();

        // Where a stage was beaten, its stories can be heard again.
        foreach (var stage in QorUserStatusManager.Instance.GetAllStageClearData()!.Values)
            stage.Clear = 1;
        var stories = Open<QorListStoryCollection>("TapStory", LISTSCENE.STORY);
        game.Touch("TapStoryIcon");
        game.Until(() => stories.storyController.PlayFlag && !stories.storyController.initWaitFlag);
        // Going back during a story does not leave the list. The two touches after it end the
        // playing, and PlayFlag must have fallen before anything else is opened.
        GoBack(LISTSCENE.STORY);
        game.TouchAt(new(5, 5));
        game.TouchAt(new(5, 5));
        game.Until(() => !stories.storyController.PlayFlag);
        // The last one is told by no stage.
        stories.List.Turn(-100);
        game.Run.Seconds(1);
        // The highest key among the shown icons is the end of the list; the prefab name then
        // confirms that the turn went far enough.
        var last = (QorListStoryIcon)stories.List.Shown[stories.List.Shown.Keys.Max()];
        Assert.Equal("P_Story_DuskGuest", last.PrefabName);
        last.TapStoryIcon();
        game.Until(() => stories.storyController.PlayFlag && !stories.storyController.initWaitFlag);
        game.TouchAt(new(5, 5));
        game.TouchAt(new(5, 5));
        game.Until(() => !stories.storyController.PlayFlag);
        GoBack();
        Open<QorRecipeList>("TapRecipe", LISTSCENE.RECIPE);
        GoBack();
        Open<BookTitles>("TapTitle", LISTSCENE.TITLE);
        GoBack();

        // Known lists are still there, however the device is held.
        QorSceneManager.Instance.FollowDevice();
        Screen.TurnDevice(Orientation.Portrait);
        game.Run.Seconds(1);
        // Compares instances: the list opened at the start must be reused, not built anew, and
        // must have taken on the upright layout with four columns.
        Assert.Same(things, Open<QorListItemCollection>("TapItem", LISTSCENE.ITEM));
        Assert.Equal(4, Seen(things).Upright.Columns);
        GoBack();
        book.TapBackButton();
        game.Run.Seconds(1);
        Assert.Equal(QorOtherBase.OTHER_TYPE.OT_TOP, menu.ProcessOtherType);
        Assert.Empty(game.Run.Errors);
    }

    /// <summary>
    /// Valid only while a list has a front page; TakeOut therefore waits for one before using it.
    /// </summary>
    static IconGrid Seen(QorCollectionListControl things) => things.Pages.Front!;

    T Open<T>(string bookmark, LISTSCENE list) where T : BookPage
    {
        game.Touch(bookmark);
        game.Run.Seconds(1);
        Assert.Equal(list, book.ListScene);
        return Assert.IsType<T>(book.Page);
    }

    /// <summary>
    /// The number is the icon's key in Shown. The wait comes first because a page that was just
    /// turned to may not have that icon yet.
    /// </summary>
    void TakeOut(QorCollectionListControl things, int thing)
    {
        game.Until(() => things.Pages.Front?.Shown.ContainsKey(thing) == true);
        foreach (var frame in things.Pages.Frames)
            frame.TapTime = float.MaxValue;
        Seen(things).Shown[thing].TapIcon();
        game.Run.Seconds(1);
        Assert.True(things.ItemPreView.IsOpen);
        Assert.NotEqual("", things.ItemPreView.Info.labelItemName.Text);
        game.Touch("TapBackButton");
        game.Run.Seconds(1);
        Assert.False(things.ItemPreView.IsOpen);
    }

    /// <summary>
    /// Naming the list one is already in checks that the step closed only something lying over it.
    /// </summary>
    void GoBack(LISTSCENE to = LISTSCENE.TOP)
    {
        book.TapBackButton();
        game.Run.Seconds(1);
        Assert.Equal(to, book.ListScene);
    }
}
