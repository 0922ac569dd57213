namespace Vantoria.Game.Screens.Draws.Reveal;

/// <summary>
/// Reveals new items one after the other in the middle of the screen. The first tap shows all details at once, the next one goes on.
/// </summary>
/// <remarks>Each caller makes its own reveal, registers the receiver of its end, and calls <see cref="Init(int, bool, bool, bool)"/>.</remarks>
public partial class QorNewItemGet : RevealShow
{
    /// <summary>Companions have numbers up to this; everything else comes after it.</summary>
    public const int LastCompanion = 999;

    /// <summary>Something evolved and did not come new. Set before the start.</summary>
    public bool EvolutionType, OtherEvolutionTYpe;

    /// <summary>It follows a show in the same dark. If that came anew, the room would flash up in between. Set before the start.</summary>
    internal bool IsDarkBefore { get; set; }

    /// <summary>The look of the box out of which the first thing comes; below 0 there is none. Set before the start.</summary>
    public int BoxLook = -1;

    /// <summary>Treats all companions as known. For trials.</summary>
    public bool DebugDoubleCount;

    readonly Queue<QorItemGetInfo> queueItemInfo = [];

    /// <summary>Shown by this reveal so far.</summary>
    readonly List<int> slotDisplayCharaIdList = [];

    /// <summary>In a draw that can be repeated: companions whose skill was already shown.</summary>
    List<int>? notPlaySkillVewItemIdList;

    SceneObject? eventReceiverMaskFadeOut;
    string callWhenMaskFadeOut = "";

    /// <summary>The end is reported only once.</summary>
    bool MaskEndSendFlag;

    /// <summary>Stands for the gift that made a companion stronger; -1 for none.</summary>
    int PlusOneItemID { get; set; } = -1;

    public QorItemGetInfo ItemInfo { get; private set; } = QorItemGetInfo.Zero();

    bool UseSkillPreviewFlag { get; set; }

    public QorSlotTypes SlotType { get; private set; } = QorSlotTypes.FriendSlot;

    QorSlotTypes QorSlotType { get; set; }

    public bool Init(int itemId, bool useSkillPreview, bool autoDelete, bool blackMask) =>
        Init([new(itemId, true)], useSkillPreview, autoDelete, blackMask);

    /// <param name="plusOneID">The gift that the companion has opened.</param>
    public bool Init(int itemId, bool useSkillPreview, bool autoDelete, bool blackMask, int plusOneID)
    {
        PlusOneItemID = plusOneID;
        return Init([new(itemId, false)], useSkillPreview, autoDelete, blackMask);
    }

    public bool Init(List<QorItemGetInfo> items, bool useSkillPreview, bool autoDelete, bool blackMask) =>
        Init(items, useSkillPreview, autoDelete, QorSlotTypes.FriendSlot, blackMask);

    public bool Init(List<QorItemGetInfo> items, bool useSkillPreview, bool autoDelete, QorSlotTypes _slotType, bool blackMask) =>
        Init(items, useSkillPreview, autoDelete, _slotType, blackMask, QorSlotTypes.None, null);

    /// <param name="items">The list isn't changed.</param>
    /// <param name="notPlaySkillViewItemIds">In a draw that can be repeated: companions whose skill was already shown.</param>
    /// <returns>False without any item to show; the receiver of its end has been notified then, and the reveal is destroyed.</returns>
    public bool Init(
        List<QorItemGetInfo> items, bool useSkillPreview, bool autoDelete, QorSlotTypes _slotType, bool blackMask, QorSlotTypes qorSlotType,
        List<int>? notPlaySkillViewItemIds)
    {
        MaskEndSendFlag = false;
        (UseSkillPreviewFlag, AutoDeleteFlag, SlotType, QorSlotType) = (useSkillPreview, autoDelete, _slotType, qorSlotType);
        notPlaySkillVewItemIdList = notPlaySkillViewItemIds;
        slotDisplayCharaIdList.Clear();
        queueItemInfo.Clear();
        foreach (var item in items)
            queueItemInfo.Enqueue(item);
        if (!ErrorCheck() || !ShowNext())
        {
            FinishPerform();
            Release();
            return false;
        }
        PlayFlag = true;
        RestrictionControll(true);
        MaskSprite.Enabled = blackMask;
        MaskObjectTween.Restart();
        if (IsDarkBefore)
        {
            MaskObjectTween.Factor = 1;
            MaskObjectTween.Sample(1, true);
        }
        return true;
    }

    /// <summary>Receives the finished reveal when the screen is free again.</summary>
    public void SetMaskFadeEventReceiver(SceneObject? go, string callMethodName) =>
        (eventReceiverMaskFadeOut, callWhenMaskFadeOut) = (go, callMethodName);

    /// <summary>Shows the next item; those without a row in the tables are skipped.</summary>
    /// <returns>False when no item is left.</returns>
    bool ShowNext()
    {
        while (queueItemInfo.TryDequeue(out var item))
        {
            ItemInfo = item;
            if (item.itemId == 0)
                continue;
            if (!Tables.ContainsId("itemdatas", item.itemId))
            {
                Log.Error($"ItemDataError: {item.itemId}");
                continue;
            }
            Unseen.Show(item.itemId);
            StartRoutine(nameof(startEvent), startEvent());
            return true;
        }
        ItemInfo = QorItemGetInfo.Zero();
        return false;
    }

    protected override void FinishPerform()
    {
        SendMaskEndEvent();
        base.FinishPerform();
    }

    void SendMaskEndEvent()
    {
        if (MaskEndSendFlag || callWhenMaskFadeOut == "" || eventReceiverMaskFadeOut.Alive() is not { } receiver)
            return;
        MaskEndSendFlag = true;
        receiver.Send(callWhenMaskFadeOut, this);
    }
}
