using System.Collections;

namespace Vantoria.Game.Screens.Older;

/// <summary>The page of one bell: its line-up, its price, and a single draw.</summary>
public class QorSlotSlotMenu : ParcelPull
{
    const int Many = 10, PossibleText = 4000103, RingText = 2015023;

    /// <summary>Seconds in which the room steps back behind the parcels, and in which they are gone.</summary>
    const float Dimming = .3f, Going = .7f;

    const float Dark = .72f;

    public QorSlotScene slotScene;
    public Label titleLabel, messageLabel, infoLabel;

    /// <summary>Featured items.</summary>
    public IconPlace[] Featured = [];

    public PriceButton OneButton, TenButton;
    public SceneObject LineupButton;

    /// <summary>Behind the parcels; nothing else can be touched.</summary>
    public QorMaskAnimation mask_OnSlotRoation;

    public SceneObject newItemGetPrefab;

    QorSlotInfo bell = new();

    /// <summary>True until the reveal reports its end.</summary>
    public bool ItemGetEndPerform { get; private set; }

    protected override QorSlotInfo Bell => bell;

    int haveNum => QorSlotFrameManager.getTicket(bell.slotType);

    /// <summary>Number of draws of the larger button: as many as the player can pay, if that is more than one.</summary>
    int ManyRings => RingsOf(bell, Many) is > 1 and var possible ? possible : Many;

    public void ItemGetPerformEnd() => ItemGetEndPerform = false;

    public void PushSlot1Button() => Push(1);

    public void PushSlot10Button() => Push(ManyRings);

    public void PushLineup()
    {
        if (!slotScene.IsBusy && !slotScene.SlotLineupInfo.IsOpen)
            slotScene.StartRoutine(QorSlotScene2.AskForLineup(slotScene, bell.slotId, ShowLineup));
    }

    /// <summary>So many rings, or as many as can be paid; 0 for none.</summary>
    internal static int RingsOf(QorSlotInfo bell, int wanted)
    {
        if (IsFree(bell) && wanted == 1)
            return 1;
        return bell.useTicketCount < 1 ? 0 : Math.Min(QorSlotFrameManager.getTicket(bell.slotType) / bell.useTicketCount, wanted);
    }

    internal void ChangeSlotType(QorSlotInfo offer)
    {
        bell = offer;
        titleLabel.Text = Tables.GetText(bell.slotTextId);
        messageLabel.Text = User.GetCoinClearanceRateLevelStringMultiple(QorSlotTypes.EventSlot, true, Tables.GetText(bell.slotInfoTextId));
        LineupButton.SetActive(bell.slotType != (int)QorSlotTypes.FriendSlot);
        UpdateUseCount();
    }

    /// <summary>Called when the player's currencies have changed.</summary>
    void UpdateUseCount()
    {
        for (var i = 0; i < Featured.Length; i++)
        {
            if (bell.FeaturedProductItemID[i] > 0)
                Featured[i].Show(bell.FeaturedProductItemID[i]);
            else
                Featured[i].Clear();
        }
        var possible = RingsOf(bell, int.MaxValue);
        infoLabel.Text = possible > 0 ? Tables.GetText(PossibleText).Replace("%d", $"{possible}") : "";
        TenButton.Words.Text = Tables.GetText(RingText).Replace("%d", $"{ManyRings}");
        foreach (var (button, price) in (ReadOnlySpan<(PriceButton, int)>)[(OneButton, IsFree(bell) ? 0 : bell.useTicketCount),
            (TenButton, ManyRings * bell.useTicketCount)])
        {
            button.Ticket.SpriteName = QorSlotFrameManager.getTicketImageName(bell.slotType);
            button.Show(price, haveNum);
        }
    }

    static bool IsFree(QorSlotInfo bell) => bell is { FirstFreeFlag: > 0, SlotRunTotalCount: 0 };

    void ShowLineup()
    {
        if (Run.SlotLineupInfo.TryGetValue(bell.slotId, out var things))
            slotScene.SlotLineupInfo.DrawSlotLineupInfo(things, Run.SlotLineupInfoCategoryProbability[bell.slotId], false);
    }

    void Push(int rings)
    {
        if (slotScene.IsBusy || slotScene.SlotLineupInfo.IsOpen)
            return;
        if (RingsOf(bell, rings) == rings)
            slotScene.StartRoutine(StartSlot(rings));
        else
            QorSlotScene2.TellLack((QorSlotTypes)bell.slotType, isBought: false, rings * bell.useTicketCount, haveNum);
    }

    /// <summary>However the pull ends, the room can be used again afterwards.</summary>
    IEnumerator StartSlot(int rings)
    {
        slotScene.ChangeSlotMode(QorSlotScene.SlotMode.SlotRunning);
        m_ResultSlotItemDatas = [];
        // Runs as a routine of its own, so that the room is released even after an error.
        yield return StartRoutine(Pull(rings));
        mask_OnSlotRoation.CloseMask(Dimming);
        slotScene.ChangeSlotMode(QorSlotScene.SlotMode.SlotMenu);
        UpdateUseCount();
        if (m_ResultSlotItemDatas.Count > 0)
            slotScene.EndLesson();
    }

    IEnumerator Pull(int rings)
    {
        yield return slotScene.noNetwork ? Wait.Seconds(1) : SendSlotRun(rings);
        if (slotScene.noNetwork)
            m_ResultSlotItemDatas = [.. bell.FeaturedProductItemID.Where(item => item > 0).Take(rings)
                .Select((item, i) => new ResultSlotItemData(i % 2 == 0, item, false))];
        if (m_ResultSlotItemDatas.Count == 0)
            yield break;
        mask_OnSlotRoation.StartMask(Dimming, Dark);
        // Draws with friendship points give ordinary items, so only new ones are revealed.
        DropCards(onlyNew: bell.slotType == (int)QorSlotTypes.FriendSlot);
        yield return WaitForCards();
        if (revealed.Count > 0)
            yield return Reveal();
        ReleaseCards();
        yield return Wait.Seconds(Going);
    }

    IEnumerator SendSlotRun(int rings)
    {
        yield return QorPatchManager.Instance.WaitCheckHashList();
        var answer = slotScene.Ask(told => QorNetWorkAPI.Instance.SlotRun(bell.slotType, bell.slotId, rings, bell.slotBtnId, told, false));
        yield return answer;
        if (!answer.IsGranted)
            yield break;
        var reply = Run.SlotData.SlotResultData!;
        m_ResultSlotItemDatas = [.. reply.List("item")!.Tables().Select(thing => QorSlotRun.Receive(thing, isAdditional: false))
            .OfType<ResultSlotItemData>()];
        QorSlotRun.SaveCounts(reply);
        bell.TakeCounts(reply);
    }

    IEnumerator Reveal()
    {
        reveal = Objects.Instantiate(newItemGetPrefab, Places.Parent).Get<QorNewItemGet>()!;
        ItemGetEndPerform = true;
        reveal.SetFinishEventReceiver(Object, nameof(ItemGetPerformEnd));
        reveal.Init([.. revealed], true, true, (QorSlotTypes)bell.slotType, true);
        // The reveal destroys itself at its end, and also after an error.
        while (ItemGetEndPerform && reveal != null)
            yield return null;
    }
}
