using Vantoria.Content.Screens;
using FILTER_TYPE = Vantoria.Game.Ui.Sorting.QorSortMain.FILTER_TYPE;
using ITEM_SORT_TYPE = Vantoria.Game.Ui.Sorting.QorSortMain.ITEM_SORT_TYPE;
using SCENE_TYPE = Vantoria.Game.Ui.Sorting.QorSortController.SCENE_TYPE;

namespace Vantoria.Game.Tests.Ui;

/// <summary>Order and filters of item lists, and the window in which the player chooses them.</summary>
public sealed class SortTests : IDisposable
{
    const int Sword = 1, Dress = 206;

    static readonly List<int> everything = [1, 1, 1, 1];

    readonly RulesRun world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    // Rare first; of equally rare dresses the more useful effect, then the power.
    [InlineData(ITEM_SORT_TYPE.RareDescending, Dress, "4 2 3 1")]
    [InlineData(ITEM_SORT_TYPE.RareAscending, Dress, "2 3 1 4")]
    [InlineData(ITEM_SORT_TYPE.PowerDescending, Sword, "3 1 4 2")]
    [InlineData(ITEM_SORT_TYPE.PossessionAscending, Sword, "4 3 2 1")]
    public void Things_stand_in_the_order_that_was_chosen(ITEM_SORT_TYPE order, int category, string expected)
    {
        QorItemClass[] things =
        [
            new() { itemId = 1, Rank = 2, Power = 30, itemNum = 9, DressType = 8 }, new() { itemId = 2, Rank = 2, Power = 10, itemNum = 5, DressType = 15 },
            new() { itemId = 3, Rank = 2, Power = 40, itemNum = 3, DressType = 10 }, new() { itemId = 4, Rank = 6, Power = 20, itemNum = 1, DressType = 1 },
        ];
        QorSortMain.SetSortSettings(order, everything);
        QorSortMain.SetSortFunction(SCENE_TYPE.EQUIP_CHANGE, category);
        foreach (var thing in things)
            QorSortMain.SetFilterState(thing);
        Array.Sort(things, QorItemClass.Compare);

        Assert.Equal(expected, string.Join(' ', things.Select(thing => thing.itemId)));
        Assert.Equal((4, false), (QorSortMain.CcatchFilterItemIDCount, QorSortMain.NoCcatchFilterItemID));
    }

    [Fact]
    public void What_fails_the_filter_stands_last_and_is_judged_once()
    {
        // Two stars only.
        QorSortMain.SetSortSettings(ITEM_SORT_TYPE.RareDescending, [1 << 2, 1, 1, 1]);
        QorSortMain.SetSortFunction(SCENE_TYPE.EQUIP_CHANGE, Sword);
        QorItemClass[] things = [new() { itemId = 1, Rank = 5 }, new() { itemId = 2, Rank = 1 }, new() { itemId = 2, Rank = 1 }, new() { itemId = 3, Rank = 0 }];
        foreach (var thing in things)
            QorSortMain.SetFilterState(thing);
        Array.Sort(things, QorItemClass.Compare);

        Assert.Equal("2 2 1 3", string.Join(' ', things.Select(thing => thing.itemId)));
        Assert.Equal((2, true), (QorSortMain.CcatchFilterItemIDCount, QorSortMain.NoCcatchFilterItemID));
    }

    [Fact]
    public void The_window_keeps_what_was_chosen_only_after_ok()
    {
        world.Run.Make<QorMaskManager>();
        world.Run.Make<QorSoundManager2>(sounds => sounds.debugMute = true);
        var heard = new List<bool>();
        var screen = new SceneObject("Screen").With<Opener>(opener => opener.Heard = heard);
        var stored = world.User.GetItemSortFilterSettings(FILTER_TYPE.ITEM_WEAPON)!.ToArray();

        Open();
        Tap("Star3");
        Tap("Cancel");
        world.Run.Seconds(1);
        Assert.Equal([false], heard);
        Assert.Equal(stored, world.User.GetItemSortFilterSettings(FILTER_TYPE.ITEM_WEAPON));

        var window = Open();
        Assert.Equal(window.RankAllTapVal, window.FilterSettings[0]);
        Tap("Star3");
        Assert.Equal(window.RankAllTapVal & ~(1 | 1 << 3), window.FilterSettings[0]);
        Tap("Star3");
        Assert.Equal(window.RankAllTapVal, window.FilterSettings[0]);
        Tap("StarAll");
        Tap("Star1");
        Tap("PowerButton");
        world.Run.Seconds(1);
        Tap("Least");
        world.Run.Seconds(1);
        Tap("OK");
        // A second tap while it slides away must not report twice.
        Tap("OK");
        world.Run.Seconds(1);

        Assert.Equal([false, true], heard);
        Assert.Equal((1 << 1, (int)ITEM_SORT_TYPE.PowerAscending), (world.User.GetItemSortFilterSettings(FILTER_TYPE.ITEM_WEAPON)![0], world.User.GetItemSortType(FILTER_TYPE.ITEM_WEAPON)));
        Assert.Equal(ITEM_SORT_TYPE.PowerAscending, QorSortMain.SortType);
        Assert.Empty(world.Run.Errors);

        QorSortController Open()
        {
            var made = Objects.Instantiate(SortWindow.Template, screen.Transform).Get<QorSortController>()!;
            made.OpenSortFilterPopUp(screen.Object, nameof(Opener.CloseSortFilter), SCENE_TYPE.EQUIP_CHANGE, Sword);
            world.Run.Seconds(1);
            return made;
        }
    }

    [Fact]
    public void A_member_list_shows_one_kind_at_a_time()
    {
        world.Run.Make<QorMaskManager>();
        world.Run.Make<QorSoundManager2>(sounds => sounds.debugMute = true);
        var window = Objects.Instantiate(MemberSortWindow.Template).Get<QorMemberSortController>()!;
        window.OpenSortFilterPopUp(null, "", QorMemberSortController.SCENE_TYPE.MEMBER_FORM);
        world.Run.Seconds(1);

        Tap("Boss");
        Tap("Laps");
        // The kind of stage stands for what its members can do, too.
        Assert.Equal([4, 24], On());
        Tap("Laps");
        Assert.Empty(On());
        Tap("PuchiJob");
        Tap("Par");
        Tap("LvSort");
        Tap("OK");
        world.Run.Seconds(1);

        Assert.Equal([27], On());
        Assert.Equal([1, 1, 0, 1, 1], world.User.MemberFormAttributeSettings);
        Assert.Equal(QorMemberSortMain.MEMBER_SORT_TYPE.LEVEL, QorMemberSortMain.SortType);
        Assert.Empty(world.Run.Errors);

        IEnumerable<int> On() => window.FilterSettings.Index().Where(kind => kind.Item == 1).Select(kind => kind.Index);
    }

    static void Tap(string name) => Objects.All<ButtonMessage>().Last(button => button.Object.Name == name).Object.Send("OnClick");

    /// <summary>A screen with a list.</summary>
    sealed class Opener : Component
    {
        public List<bool> Heard = [];

        public void CloseSortFilter(bool changed)
        {
            Heard.Add(changed);
            Destroy(Object.GetBelow<QorSortController>()!.Object);
        }
    }
}
