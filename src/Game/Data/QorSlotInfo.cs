namespace Vantoria.Game.Data;

/// <summary>One draw that is on offer.</summary>
public class QorSlotInfo
{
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

    public void SetTextID() => throw new NotImplementedException();
}
