/*
 * Checks the player's inventory and what is derived from it: jobs, equipment slots, skill levels,
 * prize texts and the data of a helper. A test first fills the item and text tables it needs with
 * run.Table, then enters a save slot with run.Enter and works on the player it returns. Expected
 * values combine what the calls saved with what the tables say about the item.
 */
using ITEM_CATEGORY = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.ITEM_CATEGORY;

namespace Vantoria.Game.Tests.Data;

public sealed class InventoryTests : IDisposable
{
    readonly PlayerRun run = new();

    public void Dispose() => run.Dispose();

    /// <summary>Replies contain only known values; -1 stands for the others.</summary>
    [Fact]
    public void Replies_change_the_inventory_value_by_value()
    {
        const int Ring = 970001;
        run.Table("itemdatas", """[{"item_id":970001, "category":97, "rank":3, "sort":8, "expball_lv5":900}]""");
        var player = run.Enter(0);

        // Nothing but the id is known, so a new item starts with level 0, a number of 1 and the
        // mark for new items.
        player.SaveItemData(Ring, -1, -1, -1, -1, -1);
        var item = player.GetItemInfo(Ring)!;
        Assert.Equal((0, 1, 0, 0, 1), (item.itemLevel, item.itemNum, item.itemExp, item.itemMaster, item.itemNewFlg));
        Assert.Empty(player.GetAllMasterItemList());

        // Here 0 is a known value, unlike -1, so the number really falls from 1 to 0.
        player.SaveItemData2(new() { ["item_id"] = Ring, ["item_level"] = 5, ["item_num"] = 0, ["item_exp"] = 40, ["master_flg"] = 1 });
        player.SaveItemData2(new() { ["item_id"] = Ring, ["item_level"] = 9 });
        // The reply with nothing but level 9 has left the level at 5. The object fetched earlier
        // shows the new values, so the inventory changes it in place.
        Assert.Equal((5, 0, 40, 1), (item.itemLevel, item.itemNum, item.itemExp, item.itemMaster));
        var mastered = Assert.Single(player.GetCategoryMasterItemList(97)!);
        // The level comes from the replies, while rank, sort and the 900 for level 5 come from the
        // item table.
        Assert.Equal((5, 900, 8, 3), (mastered.itemLevel, mastered.itemMaxExp, mastered.SortID, mastered.Rank));

        // Another player's slot doesn't keep the mastered items of the last one.
        Assert.Empty(run.Enter(1).GetAllMasterItemList());
    }

    /// <summary>
    /// The columns are the item's category, the job of a player who holds it as a weapon, whether
    /// it can be worn, and the slot. The job equals the category except that 850 becomes 650 and 0
    /// becomes 1. An item that cannot be worn reports the weapon slot, so the slot means something
    /// only together with true.
    /// </summary>
    [Theory]
    [InlineData(12, 12, true, ITEM_CATEGORY.WEAPON)]
    [InlineData(650, 650, true, ITEM_CATEGORY.WEAPON)]
    [InlineData(850, 650, true, ITEM_CATEGORY.WEAPON)]      // a member's weapon of the same evolved job
    [InlineData(905, 905, true, ITEM_CATEGORY.WEAPON)]
    [InlineData(955, 955, true, ITEM_CATEGORY.WEAPON)]
    [InlineData(0, 1, false, ITEM_CATEGORY.WEAPON)]
    [InlineData(96, 96, false, ITEM_CATEGORY.WEAPON)]
    [InlineData(990, 990, false, ITEM_CATEGORY.WEAPON)]     // a ticket among the numbers of fairy tales
    [InlineData(97, 97, true, ITEM_CATEGORY.ACCSE)]
    [InlineData(207, 207, true, ITEM_CATEGORY.PRINCESS)]
    [InlineData(204, 204, true, ITEM_CATEGORY.PRINCESS_ACCSE)]
    public void The_category_tells_who_wears_an_item_and_where(int category, int job, bool wearable, ITEM_CATEGORY slot)
    {
        run.Table("itemdatas", $$"""[{"item_id":5000001, "category":{{category}}}]""");
        var player = run.Enter(0);
        player.SetWeaponItemId(5000001);
        // The parts of a tuple are evaluated from left to right, so where is filled by the second
        // part before the third reads it.
        Assert.Equal((job, wearable, slot), (player.GetJobID(), player.GetEquipItemCategory(5000001, out var where), where));
    }

    /// <summary>
    /// The number given is one below the job, so 11 picks the twelfth entry of the first list and
    /// 600 the first of the second. Both 904 and 954 pick the sixth entry of their own lists.
    /// Numbers that fit no list, such as 40 and -1, give level 1.
    /// </summary>
    [Theory]
    [InlineData(11, 5)]
    [InlineData(600, 7)]        // job 601, the evolved first one
    [InlineData(904, 9)]        // a hero
    [InlineData(954, 8)]        // from a fairy tale
    [InlineData(40, 1)]
    [InlineData(-1, 1)]
    public void Each_family_of_jobs_has_its_skill_levels(int jobBefore, int level)
    {
        var player = run.Enter(0);
        player.SetSkillLevel([.. Enumerable.Repeat(2, 11), 5]);
        player.SetTSkillLevel([7]);
        player.SetHSkillLevel([1, 1, 1, 1, 1, 9]);
        player.SetDouwaSkillLevel([1, 1, 1, 1, 1, 8]);
        Assert.Equal(level, player.GetSkillLevel(jobBefore));
    }

    /// <summary>At level 7 a prize gives the amount of level 20: four steps of five levels.</summary>
    [Theory]
    [InlineData(2_500_000, "Coins: 1000")]
    [InlineData(75_000_000, "3 fold")]
    [InlineData(62_500_000, "2 fold and 5000")]
    public void Coins_of_a_prize_are_told_in_ten_thousands(int clearance, string text)
    {
        run.Table("itemdatas", $$"""[{"item_id":930001, "clearance":{{clearance}}}]""");
        run.Table("texts", """[{"id":930002, "mText_JPN":"%d fold"}, {"id":930003, "mText_JPN":"%d1 fold and %d2"}]""");
        // Sends text ids from 930000 to 939999 to the table above, where the two fold texts are
        // found.
        run.Tables.textDataEntryArray = [new() { textTableName = "texts", andOverId = 930000, andUnderId = 939999 }];
        var player = run.Enter(0);
        player.SaveLevel(7);
        // The clearance counts in ten-thousandths: 2,500,000 is 250 a step and 1000 after four
        // steps. In the same way 75,000,000 gives 30,000, told as 3 fold, and 62,500,000 gives
        // 25,000, told as 2 fold and 5000.
        Assert.Equal(text, player.GetCoinClearanceRateLevelString(930001, default, true, "Coins: %d"));
    }

    /// <summary>As the server gives it, through the snapshot of an interrupted battle, and back.</summary>
    [Fact]
    public void A_helper_survives_an_interrupted_battle()
    {
        string[] names =
        [
            "level", "job_id", "weapon_id", "weapon_level", "acce_id", "acce_level", "princess_id", "princess_level", "chara_p_acc1",
            "chara_p_acc1_lv", "chara_p_acc2", "chara_p_acc2_lv", "atk", "hp", "title_name_id", "skill_level", "chara_sup", "chara_sup_lv",
        ];
        var sent = new JsonTable { ["user_name"] = "ミナ", ["friend_flg"] = 1 };
        // Each name gets a number of its own, from 100 for level upwards, so two values exchanged
        // on the way would be noticed.
        foreach (var (place, name) in names.Index())
            sent[name] = place + 100;

        var helper = new QorCharacterInfo();
        helper.SetFriendData(sent);
        var snapshot = new JsonTable();
        helper.Resume("friend", snapshot);
        // Emptying the helper makes sure that what is told afterwards was read from the snapshot.
        helper.SetFriendData([]);
        Assert.Equal((0, "", false), (helper.charaLevel, helper.charaName, helper.friendFlag));

        var told = new JsonTable();
        // The prefix must be the one given to Resume, since the values are stored under it.
        helper.Recovery("friend", snapshot);
        helper.RevivalFriendHashData(told);
        // Sorted by key because the order of entries in a table does not matter here.
        Assert.Equal(sent.OrderBy(value => value.Key), told.OrderBy(value => value.Key));
    }
}
