using static Vantoria.Game.Data.Running.QorSlotTypes;

namespace Vantoria.Game.Screens.Draws.Frames;

/// <summary>The board below a bell: its line-up, its price and its period.</summary>
public partial class QorSlotFrameManager : Component
{
    const int Many = 10;

    /// <summary>Ids of bells that give only items that the player doesn't have yet.</summary>
    const int FirstNewGold = 9100, LastNewGold = 9199;

    internal QorSlotInfo info;

    /// <summary>A value of <see cref="QorSlotTypes"/>.</summary>
    internal int m_SlotType;

    /// <summary>Tickets for one draw, and the player's tickets of that kind.</summary>
    internal int useTicketCount, HaveNum;

    /// <summary>How many rings the larger button gives, and for how many tickets.</summary>
    internal int MaxRun, MaxUse;

    QorSlotScene2 SlotScene;

    public int SlotType => m_SlotType;

    QorSlotTypes Kind => (QorSlotTypes)m_SlotType;

    static bool IsForFun => Run.SlotType == QorSlotScene2Paramater.SLOT_TYPE.ENJOY;

    public void Init(QorSlotScene2 slotScene, QorSlotInfo bell)
    {
        (SlotScene, info) = (slotScene, bell);
        UpdateSlotMenu();
    }

    /// <summary>Shows its bell as the catalogue has it now; one that has just left it as it was.</summary>
    public void UpdateSlotMenu()
    {
        info = Run.SlotData.GetSlotInfo(info.slotId) ?? info;
        m_SlotType = info.slotType;
        Count();
        ShowWords();
        ShowThings();
        ShowTime();
        ShowWays();
    }

    /// <summary>The only ring that it gave for nothing, or for bought tickets, is over: from now on it is like others.</summary>
    public void FinishOneTimeSlotUpdate(bool SlotRunFree, bool SlotRunToll)
    {
        if (SlotRunFree || SlotRunToll)
            UpdateSlotMenu();
    }

    /// <summary>Kinds of bells that give eleven items for ten draws during a campaign.</summary>
    bool CheckElevenSlot(int runSlotCount) => Kind is PremiumSlotPlus or EventSlotPlus or NavigationSlotPlus or RedrawSlotPlus;

    public bool IsNewGoldSlot() => info.slotId is >= FirstNewGold and <= LastNewGold;

    /// <summary>The smallest of its buttons can be paid.</summary>
    internal bool CanRing => IsNew && info.FirstFreeFlag > 0 || (IsNew && info.FirstPayonlyFlag > 0
        ? Run.BuyTicket >= info.FirstPayonlyFlag * useTicketCount
        : HaveNum >= (Kind == RedrawSlotPlus ? MaxUse : useTicketCount));

    /// <summary>The player has not rung this bell yet: a first ring of another kind is the only one until it is over.</summary>
    bool IsNew => info.SlotRunTotalCount == 0;

    /// <summary>Things of its line-up that the player has none of.</summary>
    public int GetNotPossessedNum() =>
        Run.SlotLineupInfo.TryGetValue(info.slotId, out var things) ? things.Count(thing => User.GetItemNumInfo(thing.ItemID) <= 0) : 0;

    /// <summary>The player has all copies that count of everybody whom it may call.</summary>
    internal bool BringsOnlyCoins => Lineup is { Count: > 0 } things && things.TrueForAll(thing => Run.Untold.IsCompleteMember(thing.ItemID));

    /// <summary>Before a ring the player may have to be told something that only its line-up tells.</summary>
    internal bool LacksLineup => Lineup == null && (IsNewGoldSlot() || User.InventoryInfoDict.Keys.Any(thing => Run.Untold.IsCompleteMember(thing)));

    /// <summary>Null until it was asked for.</summary>
    internal List<SlotLineupData>? Lineup => Kind == RedrawSlotPlus
        ? Run.SlotRedrawLineupInfo.GetValueOrDefault(info.slotId)?.FirstOrDefault() : Run.SlotLineupInfo.GetValueOrDefault(info.slotId);

    /// <summary>The player's stock of the currency for this kind of bell.</summary>
    public static int getTicket(int slotType) => (QorSlotTypes)slotType switch
    {
        GoldSlot => User.GoldTicketNum,
        FriendSlot => User.getTicket(false),
        NavigationSlot or NavigationSlotPlus => User.NavigatingTicketNum,
        _ => User.getTicket(true),
    };

    public static string getTicketImageName(int slotType) => (QorSlotTypes)slotType switch
    {
        GoldSlot => "ic_ticket_gold",
        FriendSlot => "ic_ticket_white",
        NavigationSlot or NavigationSlotPlus => "ic_ticket_navigating",
        _ => "ic_ticket_red",
    };

    protected override void DestructionStep() => GiveBack();

    void Count()
    {
        (useTicketCount, HaveNum) = (info.useTicketCount, getTicket(m_SlotType));
        MaxRun = useTicketCount > 0 && HaveNum / useTicketCount >= Many ? Many : 1;
        MaxUse = useTicketCount * Many;
    }
}
