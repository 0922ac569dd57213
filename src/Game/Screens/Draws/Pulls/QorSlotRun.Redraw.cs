using System.Collections;
using NetWorkState = Vantoria.Game.Screens.Draws.Scene.QorSlotScene2Paramater.NetWorkState;

namespace Vantoria.Game.Screens.Draws.Pulls;

// Draws whose result may be refused. The server stores the results until the player takes one, also while the game is closed.
public partial class QorSlotRun
{
    static QorSlotData Draws => Run.SlotData;

    /// <summary>Asks for a roll. The first one opens the redraw and is paid like any draw, the others with redraw tickets.</summary>
    IEnumerator sendSlotRedraw(int num, bool isFirstDraw)
    {
        SlotScene.slotRedrawRunState = NetWorkState.Download;
        yield return QorPatchManager.Instance.WaitCheckHashList();
        var answer = SlotScene.Ask(told => QorNetWorkAPI.Instance.SlotRedrawRun(Bell.slotType, Bell.slotId, num, Bell.slotBtnId,
            Draws.SlotRedrawRedumeToken, told, IsForFun, isFirstDraw));
        yield return answer;
        FinSlotRedrawRun(answer.Code);
        TakeOutcome(SlotScene.slotRedrawRunState);
    }

    internal void FinSlotRedrawRun(ErrorCode eCode)
    {
        if (eCode != ErrorCode.s_OK)
        {
            SlotScene.slotRedrawRunState = StateAfter(eCode);
            return;
        }
        var reply = Draws.SlotRedrawRunData!;
        slotRedrawRedumeItemDatas = [.. ReadRolls(reply.List("redrawitem"))];
        TakeCycle(reply);
        if (!Draws.SlotRedrawRunTotalCountList.Contains(Draws.SlotRedrawRunTotalCount))
            Draws.SlotRedrawRunTotalCountList.Add(Draws.SlotRedrawRunTotalCount);
        SavePurse(reply);
        UpdateSlotRunCount(isRedraw: true);
        SlotScene.slotRedrawRunState = NetWorkState.Success;
    }

    /// <summary>Requests another roll while the pull waits for a choice. After a refusal the old roll can still be taken.</summary>
    public IEnumerator StartSlotRedraw(int num)
    {
        yield return StartRoutine(sendSlotRedraw(num, false));
        if (SlotScene.slotRedrawRunState == NetWorkState.RedrawExpiredError)
        {
            // Too late to choose: the server gives the roll that it has kept.
            yield return StartRoutine(Receive(Bell.slotId, 0));
            ItemGetEndPerform = false;
            yield break;
        }

        var choice = SlotScene.slotRedrawResultSelectDialog;
        if (serverError)
        {
            choice.ShowDialog();
            yield break;
        }
        m_ResultSlotItemDatas = slotRedrawRedumeItemDatas.ElementAtOrDefault(Draws.SlotRedrawRunTotalCount) ?? [];
        yield return StartRoutine(ShowRoll(isReroll: true));
        choice.AddList(Infos(m_ResultSlotItemDatas));
        choice.Setup(Bell.slotId);
    }

    /// <summary>Hangs up rolls, waits until the player has chosen one of them, also of later ones, and receives that.</summary>
    IEnumerator ChooseRoll(IEnumerable<List<ResultSlotItemData>> rolls, int slotId)
    {
        var choice = SlotScene.slotRedrawResultSelectDialog;
        (ItemGetEndPerform, SlotScene.IsRedrawDecide) = (true, false);
        choice.Init();
        foreach (var roll in rolls)
            choice.AddList(Infos(roll));
        choice.SetMessage(Object, nameof(ItemGetPerformEnd));
        choice.Setup(slotId);
        while (ItemGetEndPerform)
            yield return null;
        if (!SlotScene.IsRedrawDecide)
            yield break;
        SlotScene.IsRedrawDecide = false;
        yield return Receive(slotId, SlotScene.RedrawSelectNum);
    }

    /// <summary>Takes one of the results. After a time-out the server may have chosen another one.</summary>
    IEnumerator Receive(int slotId, int roll)
    {
        SlotScene.slotRedrawDecideState = NetWorkState.Download;
        yield return QorPatchManager.Instance.WaitCheckHashList();
        Unseen.Expect();
        var answer = SlotScene.Ask(told => QorNetWorkAPI.Instance.SlotRedrawDecide(slotId, roll, Draws.SlotRedrawRedumeToken, told));
        yield return answer;
        FinSlotRedrawDecide(answer.Code);
        if (!answer.IsGranted)
        {
            // The rolls still hang there when he comes again, unless one was taken elsewhere: then the inventory on this device is out of date.
            Run.isSlotRedrawResume = answer.Code != ErrorCode.e_SlotRedrawExpiredError;
            if (!Run.isSlotRedrawResume)
                yield return SlotScene.Ask(QorNetWorkAPI.Instance.GetStartGameData);
            SlotScene.Leave();
        }
        TakeOutcome(SlotScene.slotRedrawDecideState);
        if (serverError || m_ResultSlotItemDatas.Count == 0)
            yield break;

        var skips = User.GetSlotSkipSetting();
        revealed.Clear();
        revealed.AddRange(Infos(m_ResultSlotItemDatas.Where(thing => (thing.IsNew || !skips)
            && slotRedrawChangeItemDatas.Exists(change => change.AfterItemId == thing.ItemId))));
        var list = SlotScene.slotRedrawResultDialog;
        ItemGetEndPerform = true;
        list.Setup(Infos(m_ResultSlotItemDatas), ShowChanged);
        list.ShowDialog(Object, nameof(ItemGetPerformEnd));
        Unseen.Forget();
        while (ItemGetEndPerform)
            yield return null;
    }

    internal void FinSlotRedrawDecide(ErrorCode eCode)
    {
        if (eCode != ErrorCode.s_OK)
        {
            SlotScene.slotRedrawDecideState = StateAfter(eCode);
            return;
        }
        var reply = Draws.SlotRedrawDecideData!;
        m_ResultSlotItemDatas = [];
        foreach (var thing in reply.List("redrawitem")?.Tables() ?? [])
            TakeKept(thing);
        // Each record tells how many of its thing came altogether.
        foreach (var things in m_ResultSlotItemDatas.GroupBy(thing => thing.ItemId))
            if (things.Max(thing => thing.ItemNum) is > 0 and var count)
                User.SetItemNumInfo(things.Key, User.GetItemNumInfo(things.Key) + count);

        slotRedrawChangeItemDatas.Clear();
        foreach (var change in reply.List("srch")?.Tables() ?? [])
            slotRedrawChangeItemDatas.Add(new(User.GetItemInfo(change.Int("a_item_id")) == null, change.Int("b_item_id"), change.Int("a_item_id"),
                change.Int("item_num")));
        TakeCycle(reply);
        SavePurse(reply);
        SlotScene.slotRedrawDecideState = NetWorkState.Success;
    }

    /// <summary>Asks which redraw is undecided, and for its rolls.</summary>
    internal IEnumerator SendSlotRedrawRedume()
    {
        SlotScene.slotRedrawRedumeState = NetWorkState.Download;
        var answer = SlotScene.Ask(QorNetWorkAPI.Instance.SlotRedrawRedume);
        yield return answer;
        FinSlotRedrawRedume(answer.Code);
    }

    internal void FinSlotRedrawRedume(ErrorCode eCode)
    {
        if (eCode != ErrorCode.s_OK)
        {
            SlotScene.slotRedrawRedumeState = StateAfter(eCode);
            // Nothing waits any more: it was taken elsewhere.
            Run.isSlotRedrawResume = false;
            return;
        }
        var reply = Draws.SlotRedrawRedumeData!;
        reply.Read("slot_id", ref Draws.SlotRedrawID);
        reply.Read("srrc", ref Draws.SlotRedrawRedumeCount);
        slotRedrawRedumeItemDatas = [.. ReadRolls(reply.List("item")), .. ReadRolls(reply.List("redrawitem"))];
        TakeCycle(reply);
        Draws.SlotRedrawRunTotalCountList = [.. Enumerable.Range(0, Draws.SlotRedrawRunTotalCount + 1)];
        SlotScene.slotRedrawRedumeState = NetWorkState.Success;
    }

    /// <summary>Goes on with the next undecided redraw.</summary>
    internal IEnumerator StartSlotRedrawRedume()
    {
        yield return StartRoutine(SendSlotRedrawRedume());
        if (SlotScene.slotRedrawRedumeState == NetWorkState.Success)
            yield return RedumeSlotRedraw(Draws.SlotInfos?.Any(bell => bell.slotType == (int)QorSlotTypes.RedrawSlotPlus
                && bell.slotId == Draws.SlotRedrawID) == true);
        else
            yield return GiveLoftBack();
    }

    /// <summary>The player decides now for one of the rolls that he has left hanging.</summary>
    /// <param name="isOpenRedawRedumeSlot">The bell still rings; otherwise the server decides, as it does when the time is over.</param>
    internal IEnumerator RedumeSlotRedraw(bool isOpenRedawRedumeSlot)
    {
        slotRedrawOnceSeenSkillPreviewList.Clear();
        TakeLoft();
        var bell = Draws.SlotRedrawID;
        // After the day to choose there is nothing to decide any more.
        yield return StartRoutine(isOpenRedawRedumeSlot && Draws.SlotRedrawPeriodStatus < 1
            ? ChooseRoll(slotRedrawRedumeItemDatas.Take(Draws.SlotRedrawRunTotalCount + 1), bell)
            : Receive(bell, 0));
        if (!serverError && Draws.SlotRedrawRedumeCount > 1)
        {
            SlotScene.slotRedrawRedumeConfirmPopUp.ShowDialog();
            yield break;
        }
        Run.isSlotRedrawResume &= serverError;
        yield return GiveLoftBack();
    }

    static List<QorItemGetInfo> Infos(IEnumerable<ResultSlotItemData> things) =>
        [.. things.Select(thing => new QorItemGetInfo(thing.ItemId, thing.IsNew))];

    static IEnumerable<List<ResultSlotItemData>> ReadRolls(JsonList? rolls) => (rolls ?? []).OfType<JsonList>().Select(ReadRoll);

    static List<ResultSlotItemData> ReadRoll(JsonList things)
    {
        List<ResultSlotItemData> roll = [];
        foreach (var text in things.OfType<string>())
        {
            var values = ScrambledText.Plain(text).Split(',');
            if (values.Length != 5 || !Array.TrueForAll(values, value => int.TryParse(value, out _)))
                continue;
            var id = int.Parse(values[0]);
            if (!IsKnown(id))
                continue;
            var isNew = Rules.CheckStackItem(User.GetItemCategory(id)) && User.GetItemInfo(id) == null && !roll.Exists(thing => thing.ItemId == id);
            roll.Add(new(isNew, id, false));
        }
        return roll;
    }

    /// <summary>Reads the number of remaining redraws and the currency for them.</summary>
    static void TakeCycle(JsonTable reply)
    {
        if (reply.GetValueOrDefault("urt_item") is JsonTable ticket)
            Run.SetItemData([ticket]);
        reply.Read("srrtc", ref Draws.SlotRedrawRunTotalCount);
        reply.Read("srrt", ref Draws.SlotRedrawRedumeToken);
        reply.Read("srps", ref Draws.SlotRedrawPeriodStatus);
        if (reply.ContainsKey("srpt"))
            Draws.SlotRedrawEnd = Clock.Unix + reply.Int("srpt");
    }

    static void SavePurse(JsonTable reply)
    {
        if (reply.GetValueOrDefault("slot_data") is JsonTable purse)
            SaveCounts(purse);
    }

    /// <summary>Adds an item to the inventory. The total number is updated afterwards.</summary>
    void TakeKept(JsonTable thing)
    {
        var id = thing.Int("item_id");
        if (!IsKnown(id))
            return;
        var category = User.GetItemCategory(id);
        if (!Rules.CheckStackItem(category))
        {
            m_ResultSlotItemDatas.Add(new(false, id, false));
            return;
        }
        var isNew = User.GetItemInfo(id) == null;
        m_ResultSlotItemDatas.Add(new(isNew, id, false, thing.Int("item_num")));
        if (isNew)
            User.SaveItemData(id, thing.Int("item_level"), 0, thing.Int("item_exp"), thing.Int("master_flg"));
        NoteArrival(id, category);
        NoteTransmigration(category);
    }

    /// <summary>Also reveals items that the server has exchanged.</summary>
    void ShowChanged()
    {
        if (revealed.Count > 0)
            StartRoutine(Reveal(isReroll: true));
    }
}
