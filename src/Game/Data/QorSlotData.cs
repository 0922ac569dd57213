namespace Vantoria.Game.Data;

/// <summary>The draws that the server offers, and the replies of the last one.</summary>
public class QorSlotData
{
    /// <summary>News of the draw screen, and where they lead.</summary>
    public string? SlotMessage;
    public string? SlotURL;

    /// <summary>In the server's order.</summary>
    public QorSlotInfo[]? SlotInfos;

    // The cheapest friend draw, and the cheapest of the others.
    public int minimumFriendSlotTicketNum = 5;
    public int minimumPremiumSlotTicketNum = 5;

    /// <summary>Of the draw that is shown.</summary>
    public int nowLvInterval = 5;

    /// <summary>At each multiple of this many tickets the player is pointed at the draws.</summary>
    public int lowestCheckTicketCount = 10;

    public JsonTable? SlotResultData;

    // A draw whose result the player may refuse and draw again.
    public int SlotRedrawID;
    public int SlotRedrawRedumeToken = -1;
    public int SlotRedrawRunTotalCount;
    public int SlotRedrawPeriodStatus;
    public int SlotRedrawRedumeCount;
    public List<int> SlotRedrawRunTotalCountList = [];
    public JsonTable? SlotRedrawRunData;
    public JsonTable? SlotRedrawDecideData;
    public JsonTable? SlotRedrawRedumeData;

    /// <summary>Replaces the offers by those of a reply.</summary>
    public void Init(object? obj) => throw new NotImplementedException();

    /// <summary>Offers the one draw of the tutorial.</summary>
    public void TutorialInit() => throw new NotImplementedException();

    public QorSlotInfo? GetSlotInfo(int slotid) => throw new NotImplementedException();

    public string GetSlotMessage() => SlotMessage ?? "";

    public string GetSlotURL() => SlotURL ?? "";

    public int GetMinimumFriendSlotNeedTicketCount() => Math.Max(minimumFriendSlotTicketNum, 1);

    public int GetMinimumPremiumSlotNeedTicketCount() => Math.Max(minimumPremiumSlotTicketNum, 1);

    public int GetLatestSlotCoinLevelInterval() => Math.Max(nowLvInterval, 1);

    /// <summary>The player got a ticket and has enough of them for a hint.</summary>
    public bool CheckSlotPopup(bool premium, int num) => num > 0 && num % lowestCheckTicketCount == 0;

    public bool GetSlotCampaignFlag() => throw new NotImplementedException();

    /// <summary>A free first draw has not been used.</summary>
    public bool GetFreeSlotCampaignFlag() => throw new NotImplementedException();

    public bool GetOpenFirstFreeSlot() => GetFreeSlotCampaignFlag();

    public void ClearSlotCampaignFlagIndex(int index) => throw new NotImplementedException();

    public void ClearSlotCampaignFlagID(int slotid) => throw new NotImplementedException();

    public void ClearAllSlotCampaignFlag() => throw new NotImplementedException();
}
