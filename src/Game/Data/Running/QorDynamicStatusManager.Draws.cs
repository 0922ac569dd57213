namespace Vantoria.Game.Data.Running;

// Available draws and their possible results.
public partial class QorDynamicStatusManager
{
    internal QorSlotData SlotData { get; private set; } = new();
    internal QorSlotScene2Paramater.SLOT_TYPE SlotType;

    /// <summary>Red tickets that the player has bought; <see cref="GiftTicket"/> counts all others, which are spent first.</summary>
    internal int BuyTicket
    {
        get => Math.Min(field, User.getTicket(true));
        set;
    }

    /// <inheritdoc cref="BuyTicket"/>
    internal int GiftTicket => User.getTicket(true) - BuyTicket;

    /// <summary>A line-up reply that waits to be read.</summary>
    internal JsonList? TempSlotLineupInfo;
    internal string? TempSlotLineupInfoHash;

    // By draw id; a redraw has a line-up for each roll.
    internal Dictionary<int, List<SlotLineupData>> SlotLineupInfo = [];
    internal Dictionary<int, string> SlotLineupInfoHash = [];
    internal Dictionary<int, List<SlotLineupData>> SlotLineupInfoCategoryProbability = [];
    internal Dictionary<int, List<List<SlotLineupData>>> SlotRedrawLineupInfo = [];
    internal Dictionary<int, List<List<SlotLineupData>>> SlotRedrawLineupInfoCategoryProbability = [];

    /// <summary>The stage select still has to point at the draws.</summary>
    internal bool DrawSlotLimit = true;

    /// <summary>Ten draws give an eleventh.</summary>
    public bool IsEnableTenSlotPlusOne() => TextOf(800002036) == "1";

    void ClearDraws()
    {
        SlotData = new();
        SlotType = QorSlotScene2Paramater.SLOT_TYPE.NORMAL;
        BuyTicket = 0;
        (TempSlotLineupInfo, TempSlotLineupInfoHash) = (null, null);
        DrawSlotLimit = true;
        SlotLineupInfo.Clear();
        SlotLineupInfoHash.Clear();
        SlotLineupInfoCategoryProbability.Clear();
        SlotRedrawLineupInfo.Clear();
        SlotRedrawLineupInfoCategoryProbability.Clear();
    }
}
