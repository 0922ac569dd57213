namespace Vantoria.Game.Data.Running;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorSlotData
{
    /// <summary>Test scenes: offers random draws.</summary>
    public void DebugInit()
    {
        Forget();
        JsonList draws = [];
        for (var id = Rand.Range(1, 10); id > 0; id--)
            draws.Add(new JsonTable
            {
                ["slot_type"] = Rand.Range((int)QorSlotTypes.FriendSlot, (int)QorSlotTypes.RedrawSlotPlus + 1),
                ["slot_id"] = id,
                ["btn_id"] = id,
                ["btn_pict_id"] = Rand.Range(0, 10),
                ["need_ticket"] = Rand.Range(1, MostTickets + 1),
                ["level_interval"] = Rand.Range(1, 21),
                ["campaign_flg"] = Rand.Range(0, 2),
            });
        readSlotList(draws, isTutorial: true);
    }

    public bool GetOpenFirstFreeSlot() => GetFreeSlotCampaignFlag();
}
