namespace Vantoria.Game.Data.Running;

/// <summary>The draws that the server offers, and the replies of the last one.</summary>
public partial class QorSlotData
{
    const int MostTickets = 5;

    /// <summary>Enough for those of a day, and of some months.</summary>
    const int MostSeen = 6;

    /// <summary>News of the draw screen, and where they lead.</summary>
    public string? SlotMessage;
    public string? SlotURL;

    /// <summary>The draws in the server's order.</summary>
    public QorSlotInfo[]? SlotInfos;

    // The cheapest friend draw, and the cheapest of the others.
    public int minimumFriendSlotTicketNum = MostTickets;
    public int minimumPremiumSlotTicketNum = MostTickets;

    /// <summary>Level interval of the draw that is shown.</summary>
    public int nowLvInterval = 5;

    /// <summary>At each multiple of this many tickets the player is pointed at the draws.</summary>
    public int lowestCheckTicketCount = 10;

    /// <summary>Tickets that can be bought.</summary>
    public JsonList TicketList = [];

    public JsonTable? SlotResultData;

    // A draw whose result the player may refuse and repeat.
    public int SlotRedrawID;
    public int SlotRedrawRedumeToken = -1;
    public int SlotRedrawRunTotalCount;
    public int SlotRedrawPeriodStatus;
    public int SlotRedrawRedumeCount;
    public List<int> SlotRedrawRunTotalCountList = [];

    /// <summary>The player has not rung again: keeping a roll gives no other one up.</summary>
    public bool HasOneRoll => SlotRedrawRunTotalCountList.Count == 1;

    /// <summary>Time at which the redraw ends and the last roll is taken, by the clock of the device: others stand still while it sleeps.</summary>
    public int SlotRedrawEnd;

    public JsonTable? SlotRedrawRunData;
    public JsonTable? SlotRedrawDecideData;
    public JsonTable? SlotRedrawRedumeData;

    /// <summary>Replaces the offers by those of a reply: a table with news and offers, or the offers alone.</summary>
    public void Init(object? obj)
    {
        Forget();
        var infos = obj as JsonList;
        if (obj is JsonTable reply)
        {
            if (reply.GetValueOrDefault("slot_message") is JsonTable news)
            {
                news.Read("news_message", ref SlotMessage);
                news.Read("news_url", ref SlotURL);
            }
            infos = reply.GetValueOrDefault("slot_infos") as JsonList;
            QorDynamicStatusManager.Instance.BuyTicket = reply.Int("bought_ticket");
        }
        else if (infos is null)
        {
            QorLogManager.Instance?.LogWarning("スロットデータが正しく読み取れません.");
        }
        if (!QorUserStatusManager.Instance.GetTutorialsList((int)TutorialsType2.SlotRun))
            TutorialInit(infos);
        else if (infos is not null)
            readSlotList(infos, isTutorial: false);
    }

    public void SetTicketList(JsonList list) => TicketList = list;

    /// <summary>Offers the one draw of the tutorial.</summary>
    void TutorialInit(JsonList? infos)
    {
        SlotURL = SlotMessage = null;
        var draw = infos?.Tables().FirstOrDefault(info => QorSlotInfo.IsComplete(info) && info.Int("slot_type") == (int)QorSlotTypes.PremiumSlot)
            ?? new()
            {
                ["slot_type"] = (int)QorSlotTypes.PremiumSlot,
                ["slot_id"] = 0,
                ["btn_id"] = 0,
                ["btn_pict_id"] = 0,
                ["need_ticket"] = 5,
                ["level_interval"] = 5,
                ["campaign_flg"] = 0,
                ["pict_url"] = "tutorial",
                ["end_date"] = -1,
                ["slot_name"] = QorDataTableManager.Instance.GetText(4000098),
            };
        readSlotList([draw], isTutorial: true);
    }

    public QorSlotInfo? GetSlotInfo(int slotid) => SlotInfos?.FirstOrDefault(info => info.slotId == slotid);

    public string GetSlotMessage() => SlotMessage ?? "";

    public string GetSlotURL() => SlotURL ?? "";

    public int GetMinimumFriendSlotNeedTicketCount() => Math.Max(minimumFriendSlotTicketNum, 1);

    public int GetMinimumPremiumSlotNeedTicketCount() => Math.Max(minimumPremiumSlotTicketNum, 1);

    public int GetLatestSlotCoinLevelInterval() => Math.Max(nowLvInterval, 1);

    /// <summary>The player got a ticket and has enough of them for a hint.</summary>
    public bool CheckSlotPopup(bool premium, int num) => num > 0 && num % lowestCheckTicketCount == 0;

    public bool GetSlotCampaignFlag() => SlotInfos?.Any(info => info.nowCampaignFlag) == true;

    /// <summary>A free first draw has not been used.</summary>
    public bool GetFreeSlotCampaignFlag() => SlotInfos?.Any(info => info is { FirstFreeFlag: > 0, SlotRunTotalCount: 0 }) == true;

    void ClearSlotCampaignFlagIndex(int index)
    {
        if (SlotInfos is null || (uint)index >= SlotInfos.Length)
            return;
        var info = SlotInfos[index];
        if (info.campaignFlag)
            SeenBells = [.. SeenBells.Where(bell => bell != info.slotId).TakeLast(MostSeen - 1), info.slotId];
        info.campaignFlag = info.nowCampaignFlag = false;
    }

    public void ClearSlotCampaignFlagID(int slotid) =>
        ClearSlotCampaignFlagIndex(Array.FindIndex(SlotInfos ?? [], info => info.slotId == slotid));

    public void ClearAllSlotCampaignFlag()
    {
        for (var i = 0; i < SlotInfos?.Length; i++)
            ClearSlotCampaignFlagIndex(i);
    }

    void Forget()
    {
        SlotMessage = null;
        SlotInfos = null;
        SlotRedrawRedumeCount = SlotRedrawID = SlotRedrawRunTotalCount = SlotRedrawPeriodStatus = 0;
        SlotRedrawRedumeToken = -1;
        SlotRedrawRunTotalCountList = [];
        minimumFriendSlotTicketNum = minimumPremiumSlotTicketNum = MostTickets;
    }

    void readSlotList(JsonList infos, bool isTutorial)
    {
        // One screen shows the draws for fun, the other all the rest.
        var isForFun = QorDynamicStatusManager.Instance.SlotType != QorSlotScene2Paramater.SLOT_TYPE.NORMAL;
        SlotInfos = [.. infos.Tables()
            .Where(QorSlotInfo.IsComplete)
            .Where(info => isTutorial || info.Int("slot_type") == (int)QorSlotTypes.Enjoy == isForFun)
            .Select(info => new QorSlotInfo(info))];

        var seen = SeenBells;
        foreach (var info in SlotInfos)
        {
            // The mark stays until the player opens the draw, and does not come back while others come and go around it.
            info.nowCampaignFlag = info.campaignFlag &= !seen.Contains(info.slotId);
            if (info.slotType == (int)QorSlotTypes.FriendSlot)
                minimumFriendSlotTicketNum = Math.Min(minimumFriendSlotTicketNum, info.useTicketCount);
            else
                minimumPremiumSlotTicketNum = Math.Min(minimumPremiumSlotTicketNum, info.useTicketCount);
        }
    }

    /// <summary>Temporary bells that the player has seen, the last ones: next year they are new again.</summary>
    int[] SeenBells
    {
        get => Preferences.GetInts(Marks + "Seen");
        set => Preferences.SetInts(Marks + "Seen", value);
    }

    /// <summary>Begins the names under which the device remembers the marks that the player has seen.</summary>
    internal string Marks => $"Slot{createSlotSaveName()}_";

    string createSlotSaveName() => "_" + QorUserStatusManager.Instance.SelectSlot;
}
