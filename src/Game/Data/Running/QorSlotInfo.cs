namespace Vantoria.Game.Data.Running;

/// <summary>One available draw.</summary>
public class QorSlotInfo
{
    static readonly string[] needed = ["slot_type", "slot_id", "btn_id", "btn_pict_id", "need_ticket", "level_interval", "campaign_flg"];

    /// <summary>A value of <see cref="QorSlotTypes"/>.</summary>
    public int slotType = (int)QorSlotTypes.FriendSlot;

    public int slotId;
    public int slotBtnId;
    public int slotPictId;

    /// <summary>Tickets of one draw.</summary>
    public int useTicketCount = 5;

    public int lvInterval = 20;
    public bool campaignFlag;

    /// <summary>The campaign mark is shown; the player has not opened the draw since it came.</summary>
    public bool nowCampaignFlag;

    public int slotTextId;
    public int slotInfoTextId;
    public int slotLineupTextId;

    /// <summary>Seconds left; -1 no limit.</summary>
    public int LimitTime = -1;

    /// <summary>1 when the time left is shown.</summary>
    public int DisplayLimitTime;

    public string? SlotName = "";
    public long slotStartTime;
    public long slotEndTime;
    public string? SlotImagURL = "";

    /// <summary>Items that the draw advertises, 0 for an empty place.</summary>
    public int[] FeaturedProductItemID = new int[10];

    // Draws so far, the next item that their number gives, and the number that gives it; -1 when the server keeps none.
    public int SlotRunTotalCount;
    public int NextGetItem;
    public int NextItemGetSlotCount;

    /// <summary>Above 0 when the first draw is free.</summary>
    public int FirstFreeFlag;

    /// <summary>Above 0 when the first draw takes paid tickets only.</summary>
    public int FirstPayonlyFlag;

    /// <summary>Closed for maintenance.</summary>
    public bool mntFlg;

    public QorSlotInfo() { }

    internal QorSlotInfo(JsonTable info)
    {
        slotType = info.Int("slot_type");
        slotId = info.Int("slot_id");
        slotBtnId = info.Int("btn_id");
        slotPictId = info.Int("btn_pict_id");
        useTicketCount = info.Int("need_ticket");
        lvInterval = info.Int("level_interval");
        campaignFlag = info.Int("campaign_flg") == 1;
        LimitTime = info.Int("time_remaining", LimitTime);
        DisplayLimitTime = info.Int("time_remaining_flg");
        info.Read("slot_name", ref SlotName);
        info.Read("start_date", ref slotStartTime);
        info.Read("end_date", ref slotEndTime);
        info.Read("pict_url", ref SlotImagURL);
        TakeCounts(info);
        FirstFreeFlag = info.Int("fff");
        FirstPayonlyFlag = info.Int("fpf");
        mntFlg = info.Int("mnt_flg") == 1;

        var place = 0;
        foreach (var item in (info.Text("item_ids") ?? "").Split(','))
            if (place < FeaturedProductItemID.Length && int.TryParse(item, out var id))
                FeaturedProductItemID[place++] = id;
        SetTextID();
    }

    /// <summary>True when the reply has all members that a draw needs.</summary>
    internal static bool IsComplete(JsonTable info) => needed.All(info.ContainsKey);

    /// <summary>Reads the number of draws so far, and the guarantee that depends on it.</summary>
    internal void TakeCounts(JsonTable reply)
    {
        SlotRunTotalCount = reply.Int("srtc", -1);
        NextGetItem = reply.Int("ngi", -1);
        NextItemGetSlotCount = reply.Int("nigsc", -1);
    }

    public void SetTextID()
    {
        var text = slotPictId + 100 * slotType;
        slotTextId = 720_000_000 + text;
        slotInfoTextId = 720_001_000 + text;
        slotLineupTextId = 720_002_000 + text;
    }
}
