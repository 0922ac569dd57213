/*
 * Tests how lists of items and members are ordered and filtered, and the windows in which the
 * player sets this. The list tests store an order and a filter in the user's settings, mostly
 * through Choose, and then call Sort, which applies them and leaves the number of matches in
 * Passed. The window tests tap buttons by name and look at what is stored after OK. QorSortMain
 * and QorMemberSortMain hold their current choice in static state, so settings have to be made
 * before the step that uses them.
 */
using Vantoria.Content.Screens;
using Vantoria.Content.World;
using Vantoria.Game.Ui.Lists;
using FILTER_TYPE = Vantoria.Game.Ui.Sorting.QorSortMain.FILTER_TYPE;
using ITEM_SORT_TYPE = Vantoria.Game.Ui.Sorting.QorSortMain.ITEM_SORT_TYPE;
using SCENE_TYPE = Vantoria.Game.Ui.Sorting.QorSortController.SCENE_TYPE;

namespace Vantoria.Game.Tests.Ui;

/// <summary>Order and filters of item lists, and the window in which the player chooses them.</summary>
public sealed class SortTests : IDisposable
{
    const int Sword = (int)ItemCategory.WEAPON_ALL, Dress = 206;

    /// <summary>
    /// Four filter words with bit 0 set, which stands for "all", so nothing is filtered out.
    /// </summary>
    static readonly List<int> everything = [1, 1, 1, 1];

    readonly RulesRun world = new();

    public void Dispose() => world.Dispose();

    /// <summary>
    /// Things 1 to 3 share Rank 2 and are told apart by DressType: 15, then 10, then 8.
    /// RareAscending turns round just the ranks: 2 3 1 keep their order, and thing 4 with Rank 6
    /// moves from the front to the end.
    /// </summary>
    [Theory]
    // Rare first; of equally rare dresses the more useful effect, then the power.
    [InlineData(ITEM_SORT_TYPE.RareDescending, Dress, "4 2 3 1")]
    [InlineData(ITEM_SORT_TYPE.RareAscending, Dress, "2 3 1 4")]
    [InlineData(ITEM_SORT_TYPE.PowerDescending, Sword, "3 1 4 2")]
    [InlineData(ITEM_SORT_TYPE.PossessionAscending, Sword, "4 3 2 1")]
    public void Things_stand_in_the_order_that_was_chosen(ITEM_SORT_TYPE order, int category, string expected)
    {
        Choose(category, order, everything);
        var list = List(
            new() { itemId = 1, Rank = 2, Power = 30, itemNum = 9, DressType = 8 },
            new() { itemId = 2, Rank = 2, Power = 10, itemNum = 5, DressType = 15 },
            new() { itemId = 3, Rank = 2, Power = 40, itemNum = 3, DressType = 10 },
            new() { itemId = 4, Rank = 6, Power = 20, itemNum = 1, DressType = 1 });
        list.Sort(SCENE_TYPE.EQUIP_CHANGE, category);
        Assert.Equal((expected, 4), (Ids(list), list.Passed));
    }

    [Fact]
    public void What_fails_the_filter_stands_last_also_after_another_list_was_opened_over_it()
    {
        // Two stars only.
        Choose(Sword, ITEM_SORT_TYPE.RareDescending, [1 << 2, 1, 1, 1]);
        // The bit is Rank + 1: here 1 << 7 lets Rank 6 pass, and 1 << 2 above lets Rank 1 pass.
        Choose(Dress, ITEM_SORT_TYPE.RareDescending, [1 << 7, 1, 1, 1]);
        QorItemClass[] things =
        [
            new() { itemId = 1, Rank = 5 }, new() { itemId = 2, Rank = 1 }, new() { itemId = 3, Rank = 0 }, new() { itemId = 4, Rank = 1 },
        ];
        var swords = List(things);
        swords.Sort(SCENE_TYPE.EQUIP_CHANGE, Sword);
        var dresses = List(new() { itemId = 2, Rank = 1 }, new() { itemId = 1, Rank = 6 });
        dresses.Sort(SCENE_TYPE.EQUIP_CHANGE, Dress);

        // The swords are read after the dresses were sorted with another filter, so their marks
        // must not follow the latest settings. Those that fail are still in order among
        // themselves, Rank 5 before Rank 0.
        Assert.Equal(("4 2 1 3", 2), (Ids(swords), swords.Passed));
        Assert.Equal(("1 2", 1), (Ids(dresses), dresses.Passed));
        Assert.Equal([true, true, false, false], swords.Items.Select(item => item.Passes));
    }

    [Theory]
    [InlineData((int)ItemCategory.PRINCESS, 2)]
    [InlineData((int)ItemCategory.ACCSE, 3)]
    [InlineData((int)ItemCategory.PRINCESS_ACCSE_HAND, 5)]
    public void Each_filter_of_effects_finds_something_and_each_thing_is_found(int category, int row)
    {
        var window = Objects.Instantiate(SortWindow.Template).Get<QorSortController>()!;
        var kind = QorSortMain.TypeOf(category);
        QorItemClass[] things = [.. Dresses.All.Where(item => QorSortMain.TypeOf(item.Item.Category) == kind).Select(item => new QorItemClass
        {
            Category = item.Item.Category, DressType = (int)item.Main, DressType2 = (int)item.Second.Effect, DressSubType = (int)item.Sub,
        })];
        HashSet<QorItemClass> found = [];
        // A button's index in its row is also its filter bit. The buttons are numbered before the
        // gaps are dropped, so the numbers stay true, and index 0 is left out because bit 0 means
        // "all".
        foreach (var (place, button) in window.FilterButton[row].Index().Skip(1).Where(button => button.Item != null))
        {
            Choose(category, ITEM_SORT_TYPE.RareDescending, [1, 1, 1 << place, 1]);
            var list = List(things);
            list.Sort(SCENE_TYPE.EQUIP_CHANGE, category);
            Assert.True(list.Passed > 0, button!.Transform.Parent!.Object.Name);
            found.UnionWith(list.Items.Where(item => item.Passes));
        }
        // Whatever is left over here has an effect that no button of the row finds.
        Assert.Empty(things.Except(found));
    }

    [Fact]
    public void Owned_things_know_all_that_lists_are_sorted_by()
    {
        // The things are owned at level 2, so the _lv2 columns supply itemMaxExp and Power. The
        // column clearance becomes SellValue, and refining_value becomes Point.
        world.Table("itemdatas", "id sort category rank clearance refining_value expball_lv2 power_lv2",
            "10 7 5 3 250 40 900 66", "20 8 206 9 100 30 800 12", "30 9 97 1 10 5 70 6", "40 1 0 0 0 0 0 0", "50 2 250 2 0 0 0 0");
        world.Table("mst_princess_datas", "id pow_type sub_pow_type pow2_type", "20 4 9 3");
        // Thing 10 has a row here too, but with its category 5 it must keep 0 in all three dress
        // types.
        world.Table("mst_accessory_datas", "id pow_type sub_pow_type", "30 7 14", "10 1 1");
        foreach (var id in (int[])[10, 20, 30])
            world.Own(id, count: id / 10, level: 2);
        world.Own(40);
        world.Own(50, count: 0);

        var list = new OwnedItems();
        // Two things stay out: 40 through this condition on its category, and 50 because the
        // player has none of it.
        list.Fill(item => item.Category != 0);
        Assert.Equal(["10 7 5 3 1 900 66 250 40 0 0 0", "20 8 206 9 2 800 12 100 30 4 0 9", "30 9 97 1 3 70 6 10 5 7 0 14"], list.Items.Select(item =>
            string.Join(' ', item.itemId, item.SortID, item.Category, item.Rank, item.itemNum, item.itemMaxExp, item.Power,
                item.SellValue, item.Point,
                item.DressType, item.DressType2, item.DressSubType)));
    }

    [Fact]
    public void The_fixed_orders_put_missing_things_first_and_differ_in_where_equipment_stands()
    {
        // A blade, a rarer blade of the same place, and a princess's ring.
        QorItemClass blade = new() { itemId = 3, Category = 5, SortID = 900, Rank = 2 },
            rare = new() { itemId = 1, Category = 5, SortID = 900, Rank = 3 },
            ring = new() { itemId = 2, Category = 201, SortID = 950, Rank = 1 };
        QorItemClass?[] things = [rare, ring, null, blade];
        // Blade and rare share Category and SortID, so Rank puts 2 before 3 here, against the
        // order of their ids.
        Assert.Equal([null, ring, blade, rare], things.Order(Comparer<QorItemClass?>.Create(QorItemClass.AscendingOrderCompare)));
        Assert.Equal([null, rare, blade, ring], things.Order(Comparer<QorItemClass?>.Create(QorItemClass.DescendingOrderCompare)));
        // The result runs along itemId here, 1, 2, 3, which puts the ring between the two blades.
        Assert.Equal([null, rare, ring, blade], things.Order(Comparer<QorItemClass?>.Create(QorItemClass.TutorialCompare)));
        Assert.Equal([null, ring, blade, rare], things.Order(new QorItemSortAscendingOrderClass()));
        Assert.Equal([null, rare, blade, ring], things.Order(new QorItemSortDescendingOrderClass()));
    }

    [Fact]
    public void The_window_keeps_what_was_chosen_only_after_ok()
    {
        world.Run.Make<QorMaskManager>();
        world.Run.Make<QorSoundManager2>(sounds => sounds.debugMute = true);
        var heard = new List<bool>();
        var screen = new SceneObject("Screen").With<Opener>(opener => opener.Heard = heard);
        // ToArray takes a copy, so a change made to the stored list itself would show in the
        // comparison after Cancel.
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
        // With one star off, bit 0 for "all" goes off too. Tapping the star again completes the
        // set and brings bit 0 back.
        Assert.Equal(window.RankAllTapVal & ~(1 | 1 << 3), window.FilterSettings[0]);
        Tap("Star3");
        Assert.Equal(window.RankAllTapVal, window.FilterSettings[0]);
        // All stars are on at this point, so the tap clears them, and Star1 then leaves 1 << 1 as
        // the one bit that is stored.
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
        Assert.Equal((1 << 1, (int)ITEM_SORT_TYPE.PowerAscending),
            (world.User.GetItemSortFilterSettings(FILTER_TYPE.ITEM_WEAPON)![0], world.User.GetItemSortType(FILTER_TYPE.ITEM_WEAPON)));
        Assert.Equal(ITEM_SORT_TYPE.PowerAscending, QorSortMain.SortType);
        Assert.Empty(world.Run.Errors);

        // Makes the window below the screen, because CloseSortFilter looks for it there to destroy
        // it, and gives it a second to slide in before it is tapped.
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
        // Without a receiver nothing in this test destroys the window after OK, so On can still
        // read its FilterSettings.
        window.OpenSortFilterPopUp(null, "", QorMemberSortController.SCENE_TYPE.MEMBER_FORM);
        world.Run.Seconds(1);

        Tap("Boss");
        Tap("Laps");
        // The kind of stage also includes the abilities of its members.
        Assert.Equal([4, 24], On());
        // Tapping the chosen kind again turns it off, and 4 and 24 go together.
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

    [Theory]
    // Members of the party stand first, unless another order was chosen.
    [InlineData(QorMemberSortMain.MEMBER_SORT_TYPE.NORMAL, "603 1 2 4")]
    [InlineData(QorMemberSortMain.MEMBER_SORT_TYPE.LEVEL, "4 2 1 603")]
    public void Each_companion_is_listed_once_by_the_job_that_its_weapon_gives(QorMemberSortMain.MEMBER_SORT_TYPE order, string expected)
    {
        world.State.MaxOriginalNPCID = 99;
        world.State.CharacterIDList = [1, 2, 3, 4, 5, 603];
        world.Table("itemdatas", "id sort category", "1 1 0", "2 2 0", "3 3 0", "4 4 0", "603 5 0", "8 0 1", "9 0 603");
        // Member 3 gets thing 9 from npc_weapon_3, and its category is 603. He and the owned 603
        // are therefore one companion, listed as 603. Member 5 is not owned and stays out, which
        // leaves four.
        world.Table("levelups", "level npc_weapon_1 npc_weapon_2 npc_weapon_3 npc_weapon_4", "10 8 8 9 8", "20 8 8 9 8", "30 8 8 9 8");
        world.Table("mst_npc_equip_allow_item_categories", "npc_id attribute", "1 1", "2 1", "3 1", "4 2", "603 1");
        foreach (var (member, level) in (ReadOnlySpan<(int, int)>)[(1, 10), (2, 20), (3, 30), (4, 30), (603, 10)])
            world.Own(member, 1, level);
        world.User.SetMemberFormSortType((int)order);

        var list = new OwnedMembers();
        list.Fill();
        list.Sort(QorMemberSortController.SCENE_TYPE.MEMBER_FORM, [603, 1]);
        Assert.Equal(expected, string.Join(' ', list.Shown.Select(member => member.ID)));

        // No fire today.
        world.User.SetMemberFormAttributeSettings([1, 0, 1, 1, 1]);
        list.Sort(QorMemberSortController.SCENE_TYPE.MEMBER_FORM, []);
        Assert.Equal((3, 4), (list.Shown.Count, list.All.Count));
        list.Sort(QorMemberSortController.SCENE_TYPE.MEMBER_FORM, [], everybody: true);
        Assert.Equal(4, list.Shown.Count);
    }

    [Fact]
    public void A_companion_is_found_by_the_strengths_that_his_weapon_leaves_and_brings()
    {
        const int tool = 90;
        world.Table("mst_npc_equip_allow_item_categories", "npc_id attribute", "1 1", "2 1");
        // Without a weapon member 1 has trait 41, which kind 5 looks for. The tool's row puts 42
        // in its place, so kind 6 finds him and kind 5 no longer does.
        world.Table("characteristic_list_datas", "id abi_1", "10000001 41", "10000002 42", $"{tool} 42");
        world.Table("member_filter_datas", "id type trait data_1", "5 1 41 1", "6 1 42 2");
        world.State.CreateCharaIDDictionaryFromCharacteristicID();

        Assert.Equal((true, false), (Finds(5, 0), Finds(5, tool)));
        Assert.Equal((false, true), (Finds(6, 0), Finds(6, tool)));

        static bool Finds(int kind, int weapon)
        {
            // The filter is static, so each call sets it anew, with a single 1 at the kind that is
            // asked for.
            QorMemberSortMain.SetSortSettings(QorMemberSortMain.MEMBER_SORT_TYPE.NORMAL,
                [.. Enumerable.Range(0, (int)QorMemberSortMain.MemberFilterType.MAX).Select(i => i == kind ? 1 : 0)], []);
            return QorMemberSortMain.CheckFilter(new() { ID = 1, JobID = 1, Weapon = weapon });
        }
    }

    /// <summary>
    /// Has to run before Sort, which works with the stored choice. Scene and category lead to the
    /// list whose settings are written; a pair without such a list throws at Value.
    /// </summary>
    void Choose(int category, ITEM_SORT_TYPE order, List<int> filter)
    {
        var list = QorSortController.SettingsOf(SCENE_TYPE.EQUIP_CHANGE, QorSortMain.TypeOf(category))!.Value;
        world.User.SetItemSortType(list, (int)order);
        world.User.SetItemSortFilterSettings(list, filter);
    }

    static OwnedItems List(params QorItemClass[] things)
    {
        var list = new OwnedItems();
        list.Items.AddRange(things);
        return list;
    }

    static string Ids(OwnedItems list) => string.Join(' ', list.Items.Select(item => item.itemId));

    /// <summary>
    /// Takes the last button of that name and throws if there is none. OnClick goes straight to the
    /// object, so no camera or touch place is involved.
    /// </summary>
    static void Tap(string name) => Objects.All<ButtonMessage>().Last(button => button.Object.Name == name).Object.Send("OnClick");

    /// <summary>A screen with a list.</summary>
    sealed class Opener : Component
    {
        public List<bool> Heard = [];

        /// <summary>
        /// The window calls this by the name given to OpenSortFilterPopUp, with true after OK and
        /// false after Cancel.
        /// </summary>
        public void CloseSortFilter(bool changed)
        {
            Heard.Add(changed);
            Destroy(Object.GetBelow<QorSortController>()!.Object);
        }
    }
}
