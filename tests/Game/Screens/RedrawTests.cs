/*
 * Checks what the pull screen makes of server replies about rolls, and how a line-up is sorted.
 * For the replies, a test puts the decoded JSON into SlotData and then calls the handler that
 * normally runs when the request ends, so the data must be in place first. The results are read
 * from the run, the user's inventory and SlotData. The line-up test only sorts a list with
 * LineupOrder.
 */
using Vantoria.Game.Net;
using Vantoria.Game.Screens.Draws.Frames;
using Vantoria.Game.Screens.Draws.Pulls;
using Vantoria.Game.Screens.Draws.Scene;
using Vantoria.Game.Tests.Data;

namespace Vantoria.Game.Tests.Screens;

/// <summary>Line-ups, and rolls of which the player keeps one.</summary>
public sealed class RedrawTests : IDisposable
{
    // Its answers are encrypted like those about battles.
    readonly BattleRun battle = new();
    readonly QorSlotRun run;

    public RedrawTests()
    {
        // Item 77 has no row here on purpose, and 960003 has category 93, which is shown among the
        // results but not put into the inventory.
        World.Table("itemdatas", "item_id category rank", "11 0 2", "12 0 3", "13 0 2", "960003 93 0", "9900001 262 0", "97001 97 3",
            "97002 97 4", "504 0 1");
        run = new SceneObject("Run").Off().With<QorSlotRun>();
        run.SlotScene = new SceneObject("Loft").Off().With<QorSlotScene2>();
    }

    RulesRun World => battle.Rules;

    public void Dispose() => battle.Dispose();

    [Fact]
    public void A_kept_roll_is_counted_once_however_often_a_thing_is_in_it()
    {
        World.Own(12, count: 3);
        // Item 11 comes twice, each time with the full number 2, so the player ends with 2 and not
        // 4. Item 12 goes from 3 to 4. Item 77 is dropped from the results because the tables
        // don't know it.
        World.State.SlotData.SlotRedrawDecideData = Read("""
            {"redrawitem":[
              {"item_id":11,"item_level":1,"item_num":2,"item_exp":0,"master_flg":0},{"item_id":12,"item_level":1,"item_num":1,"item_exp":0,"master_flg":0},
              {"item_id":11,"item_level":1,"item_num":2,"item_exp":0,"master_flg":0},{"item_id":960003,"item_level":0,"item_num":1,"item_exp":0,"master_flg":0},
              {"item_id":77,"item_level":1,"item_num":1,"item_exp":0,"master_flg":0}],
             "srch":[{"b_item_id":13,"a_item_id":960003,"item_num":1}],"urt_item":"none","srps":1,"slot_data":{"coin":500}}
            """);
        run.FinSlotRedrawDecide(ErrorCode.s_OK);

        // Only the first 11 is new; the second finds it already met in the same roll.
        Assert.Equal([(11, true), (12, false), (11, false), (960003, false)], run.m_ResultSlotItemDatas.Select(thing => (thing.ItemId, thing.IsNew)));
        Assert.Equal((2, 4, null), (World.User.GetItemNumInfo(11), World.User.GetItemNumInfo(12), World.User.GetItemInfo(960003)));
        Assert.Equal((500, 1, 960003),
            (World.User.Gold, World.State.SlotData.SlotRedrawPeriodStatus, run.slotRedrawChangeItemDatas.Single().AfterItemId));
    }

    [Fact]
    public void Rolls_that_were_left_are_read_again_without_what_is_damaged()
    {
        World.Own(12);
        // A thing is five numbers joined by commas and then encrypted. In the second roll one
        // thing has four parts and one has a letter, so only the last 13 survives. The 7 and the
        // empty text that end a roll are no things.
        var rolls = string.Join(',', ((string[][])[["11,1,0,0,0", "12,1,0,0,0", "11,1,0,0,0"], ["13,1,0,0", "13,x,0,0,0", "13,1,0,0,0"]])
            .Select(roll => $"[{string.Join(',', roll.Select(thing => $"\"{battle.Scrambled(thing)}\""))},7,\"\"]"));
        World.State.SlotData.SlotRedrawRedumeData =
            Read($$"""{"slot_id":7,"item":[{{rolls}}],"redrawitem":[],"srrtc":1,"srrt":42,"srrc":1,"srpt":60}""");
        run.FinSlotRedrawRedume(ErrorCode.s_OK);

        Assert.Equal(["11 new, 12, 11", "13 new"], run.slotRedrawRedumeItemDatas
            .Select(roll => string.Join(", ", roll.Select(thing => thing.ItemId + (thing.IsNew ? " new" : "")))));
        Assert.Equal([0, 1], World.State.SlotData.SlotRedrawRunTotalCountList);
        Assert.Equal((7, 42), (World.State.SlotData.SlotRedrawID, World.State.SlotData.SlotRedrawRedumeToken));
    }

    [Fact]
    public void A_line_up_begins_with_what_is_new_and_ends_with_what_is_worn()
    {
        World.Table("mst_npc_equip_allow_item_categories", "npc_id sort", "11 1", "12 4", "13 1", "504 1");
        (int, int, int, float, int)[] rows =
            [
                (97001, 97, 3, 1, 0), (11, 0, 2, 1, 0), (13, 0, 1, 1, 0), (504, 0, 1, 1, 0), (97002, 97, 4, 1, 0),
                (12, 0, 3, 0, 0), (97003, 97, 0, 1, 1),
            ];
        List<SlotLineupData> things = [.. rows.Select(thing => new SlotLineupData
        {
            ItemID = thing.Item1,
            Category = thing.Item2,
            Rare = thing.Item3,
            Normal = thing.Item4,
            NewFlag = thing.Item5,
        })];
        things.Sort(LineupOrder.CompareSlotLineupData);
        // The new flag brings 97003 to the front despite its category, and Normal 0 puts 12 next.
        // Category 97 goes to the end, with Rare 4 before Rare 3.
        Assert.Equal([97003, 12, 504, 13, 11, 97002, 97001], things.Select(thing => thing.ItemID));
    }

    /// <summary>
    /// The cast needs a reply whose outermost value is a JSON object.
    /// </summary>
    static JsonTable Read(string reply) => (JsonTable)QorJsonDecoder.JsonDecode(reply)!;
}
