using System.Collections;
using NetWorkState = Vantoria.Game.Screens.Draws.Scene.QorSlotScene2Paramater.NetWorkState;

namespace Vantoria.Game.Screens.Draws.Pulls;

// Requests of a draw, and the changes by their replies.
public partial class QorSlotRun
{
    /// <summary>Pays and draws at the bell in the middle; <see cref="serverError"/> tells whether that came to nothing.</summary>
    IEnumerator sendSlot(int num)
    {
        // The draw of the first lesson is always the same, independently of the tapped button.
        yield return StartRoutine(isTaught
            ? SendSlotRun((int)QorSlotTypes.PremiumSlot, 0, 1, 0)
            : SendSlotRun(Bell.slotType, Bell.slotId, num, Bell.slotBtnId));
        TakeOutcome(SlotScene.slotRunState);
    }

    IEnumerator SendSlotRun(int slot_type, int slot_id, int repeat, int slot_btn)
    {
        SlotScene.slotRunState = NetWorkState.Download;
        yield return QorPatchManager.Instance.WaitCheckHashList();
        Unseen.Expect();
        var answer = SlotScene.Ask(told => QorNetWorkAPI.Instance.SlotRun(slot_type, slot_id, repeat, slot_btn, told, IsForFun));
        yield return answer;
        FinSlotRun(answer.Code);
        if (!IsForFun || answer.IsGranted)
            yield break;
        // It may have rung on another device: the map must know whether to lead here again.
        yield return SlotScene.Ask(QorNetWorkAPI.Instance.GetAchievementList);
        SlotScene.Leave();
    }

    internal void FinSlotRun(ErrorCode eCode)
    {
        if (eCode != ErrorCode.s_OK)
        {
            SlotScene.slotRunState = StateAfter(eCode);
            return;
        }

        var result = Run.SlotData.SlotResultData!;
        foreach (var thing in result.List("item")!.Tables())
            CreateResultSlotItemData(thing, false);
        if (Run.IsEnableTenSlotPlusOne())
            foreach (var thing in result.List("item_plus")?.Tables() ?? [])
                CreateResultSlotItemData(thing, true);
        SaveCounts(result);
        UpdateSlotRunCount(isRedraw: false);
        SlotScene.slotRunState = NetWorkState.Success;
    }

    /// <summary>Reads the result of a request: an error, or the player's remaining currency.</summary>
    void TakeOutcome(NetWorkState state)
    {
        serverError = state != NetWorkState.Success;
        if (serverError)
            return;
        if (User.GetTutorialsList(TutorialsType2.FinishTutorial))
            SlotScene.UpdateTicketNum();
        else
            SlotScene.TutorialUpdateTicketNum();
    }

    static NetWorkState StateAfter(ErrorCode refusal) => refusal switch
    {
        ErrorCode.e_SlotStopError => NetWorkState.OneTimeStop,
        ErrorCode.e_SlotRedrawExpiredError => NetWorkState.RedrawExpiredError,
        ErrorCode.e_SlotRedrawTicketError => NetWorkState.RedrawTicketError,
        ErrorCode.e_SlotRedrawLimitError => NetWorkState.RedrawLimitError,
        _ => NetWorkState.ErrorNetWork,
    };

    /// <summary>Takes one thing of an answer for the parcels.</summary>
    void CreateResultSlotItemData(JsonTable ht, bool isAdditional)
    {
        if (Receive(ht, isAdditional) is not { } thing)
            return;
        m_ResultSlotItemDatas.Add(thing);
        NoteTransmigration(User.GetItemCategory(thing.ItemId));
    }

    /// <summary>Reads one item of a reply and adds it to the inventory; null for an unknown id.</summary>
    internal static ResultSlotItemData? Receive(JsonTable ht, bool isAdditional)
    {
        var id = ht.Int("item_id");
        if (!IsKnown(id))
            return null;
        var category = User.GetItemCategory(id);
        // Tickets and coins are counted, not kept.
        if (!Rules.CheckStackItem(category))
            return new(false, id, isAdditional);
        var thing = new ResultSlotItemData(User.GetItemInfo(id) == null, id, isAdditional);
        User.SaveItemData2(ht);
        NoteArrival(id, category);
        return thing;
    }

    /// <summary>Skips items without a row in the tables, so that all others are received.</summary>
    static bool IsKnown(int item)
    {
        var isKnown = Tables.ContainsId("itemdatas", item);
        if (!isKnown)
            Log.Error($"A draw gave the unknown item {item}.");
        return isKnown;
    }

    /// <summary>Some companions come with helpers of their own, and some weapons open a trade.</summary>
    static void NoteArrival(int id, int category)
    {
        Run.ResetHelperList |= category == 0 && (id is >= 200 and < 600 || Run.OldColaboCharaID.Contains(id));
        if (Rules.PlayerTransmigrationCategoryCheck(category) && !Run.HavePlayerTransWeapon.Contains(category))
            Run.HavePlayerTransWeapon.Add(category);
    }

    /// <summary>Updates the player's currencies; missing values are kept.</summary>
    internal static void SaveCounts(JsonTable reply) =>
        QorNetWorkDataSave.SaveWallet(reply, "friend_point", "charged_ticket", "gticket", "nticket", "cticket", "coin");

    /// <summary>Updates the number of draws, and the guarantee that depends on it.</summary>
    void UpdateSlotRunCount(bool isRedraw)
    {
        var counts = isRedraw ? Run.SlotData.SlotRedrawRunData! : Run.SlotData.SlotResultData!;
        Run.SlotData.GetSlotInfo(SlotScene.FrameManager!.info.slotId)?.TakeCounts(counts);
    }
}
