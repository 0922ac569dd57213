/*
 * Checks how Init turns a server reply into the catalogue of draws, and how long a draw's campaign
 * mark lives. Replies come from the helpers Reply and Draw, either as a bare list or as a table
 * with the list under slot_infos. Init replaces the former catalogue, but marks that were cleared
 * are remembered between calls. The tutorial entry for SlotRun decides whether the reply is used
 * at all, so the first two tests set it before Init.
 */
namespace Vantoria.Game.Tests.Data;

public sealed class DrawCatalogueTests : IDisposable
{
    readonly RulesRun run = new();

    QorSlotData Draws => run.State.SlotData;

    public void Dispose() => run.Dispose();

    [Fact]
    public void A_campaign_mark_stays_until_the_draw_is_opened()
    {
        run.User.SetTutorialsList((int)TutorialsType2.SlotRun);
        Draws.Init(Reply(Draw(1, id: 10), Draw(2, id: 20)));
        Assert.True(Draws.GetSlotCampaignFlag());

        Draws.ClearSlotCampaignFlagID(20);
        // The reply still has campaign_flg 1 for draw 20, so the false below comes from the
        // remembered clearing.
        Draws.Init(Reply(Draw(1, id: 10), Draw(2, id: 20)));
        Assert.Equal([true, false], Draws.SlotInfos!.Select(draw => draw.nowCampaignFlag));

        // Others come and go by the hour.
        Draws.Init(Reply(Draw(1, id: 10), Draw(2, id: 15), Draw(2, id: 20)));
        Assert.Equal([true, true, false], Draws.SlotInfos!.Select(draw => draw.nowCampaignFlag));
        Draws.Init(Reply(Draw(1, id: 10), Draw(2, id: 20)));
        Assert.False(Draws.GetSlotInfo(20)!.nowCampaignFlag);

        // Another draw in its place has a mark of its own, and so has another save slot.
        Draws.Init(Reply(Draw(1, id: 10), Draw(2, id: 21)));
        Assert.True(Draws.GetSlotInfo(21)!.nowCampaignFlag);
        Draws.ClearAllSlotCampaignFlag();
        // Marks were cleared for the first save slot only, so the same draw is marked again in
        // this one.
        run.User.SelectSlot = 1;
        Draws.Init(Reply(Draw(1, id: 10)));
        Assert.True(Draws.GetSlotCampaignFlag());
    }

    [Fact]
    public void A_reply_replaces_the_catalogue()
    {
        run.User.SetTutorialsList((int)TutorialsType2.SlotRun);
        var incomplete = Draw(1, id: 14);
        // A draw without its ticket count is left out, which is why 14 is missing from the list
        // below.
        incomplete.Remove("need_ticket");
        var featured = Draw(2, id: 12, tickets: 10);
        // The x is skipped and the remaining eleven numbers are cut to the first ten, so the 9 is
        // lost.
        featured["item_ids"] = "101,x,102,1,2,3,4,5,6,7,8,9";
        featured["end_date"] = 5_000_000_000;
        var table = new JsonTable
        {
            ["slot_message"] = new JsonTable { ["news_message"] = "New!" },
            ["slot_infos"] = Reply(Draw(1, id: 10, tickets: 3), Draw(1, id: 11, tickets: 8), featured, Draw(6, id: 13), incomplete),
        };
        Draws.Init(table);
        Assert.Equal([10, 11, 12], Draws.SlotInfos!.Select(draw => draw.slotId));
        Assert.Equal((3, 5), (Draws.GetMinimumFriendSlotNeedTicketCount(), Draws.GetMinimumPremiumSlotNeedTicketCount()));
        Assert.Equal(("New!", ""), (Draws.GetSlotMessage(), Draws.GetSlotURL()));
        var draw = Draws.GetSlotInfo(12)!;
        Assert.Equal((5_000_000_000, -1, 720_000_207), (draw.slotEndTime, draw.SlotRunTotalCount, draw.slotTextId));
        Assert.Equal([101, 102, 1, 2, 3, 4, 5, 6, 7, 8], draw.FeaturedProductItemID);

        // Under ENJOY the same table yields only the draw of type 6, which was left out before.
        run.State.SlotType = QorSlotScene2Paramater.SLOT_TYPE.ENJOY;
        Draws.Init(table);
        Assert.Equal([13], Draws.SlotInfos!.Select(draw => draw.slotId));
        // Text in place of a table or list must not throw and leaves no campaign mark.
        Draws.Init("nonsense");
        Assert.False(Draws.GetSlotCampaignFlag());
    }

    [Fact]
    public void The_tutorial_has_a_draw_of_its_own()
    {
        run.Text(4000098, "First draw");
        // SlotRun is not set here, so draw 10 is ignored and Init makes the tutorial's draw
        // itself, named by text 4000098.
        Draws.Init(Reply(Draw(1, id: 10)));
        var draw = Assert.Single(Draws.SlotInfos!);
        Assert.Equal((2, 0, "tutorial", -1, "First draw"), (draw.slotType, draw.slotId, draw.SlotImagURL, draw.slotEndTime, draw.SlotName));
    }

    static JsonList Reply(params JsonTable[] draws) => [.. draws];

    /// <summary>
    /// Makes a draw that Init accepts, with a campaign mark, so that a test needs to change only
    /// the keys it is about.
    /// </summary>
    static JsonTable Draw(int type, int id, int tickets = 5) => new()
    {
        ["slot_type"] = type,
        ["slot_id"] = id,
        ["btn_id"] = 1,
        ["btn_pict_id"] = 7,
        ["need_ticket"] = tickets,
        ["level_interval"] = 5,
        ["campaign_flg"] = 1,
    };
}
