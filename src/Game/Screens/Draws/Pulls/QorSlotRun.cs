using System.Collections;

namespace Vantoria.Game.Screens.Draws.Pulls;

/// <summary>One draw: pays, drops the parcels, opens them, shows the results, and releases the room.</summary>
public partial class QorSlotRun : ParcelPull
{
    /// <summary>Seconds in which parcels shrink before the next thing begins.</summary>
    const float OneGoes = .3f, ManyGo = .7f;

    public QorSlotScene2 SlotScene;
    public SceneObject newItemGetPrefab;

    /// <summary>Rolls of a bell that may be refused.</summary>
    internal List<List<ResultSlotItemData>> slotRedrawRedumeItemDatas = [];

    internal readonly List<SlotRedrawChangeItemData> slotRedrawChangeItemDatas = [];

    /// <summary>Companions that have shown their skill since the rope was pulled: once is enough.</summary>
    readonly List<int> slotRedrawOnceSeenSkillPreviewList = [];

    /// <summary>The last request came to nothing.</summary>
    bool serverError;

    /// <summary>The pull waits for the reveal, a list or a choice in front of it.</summary>
    public bool ItemGetEndPerform { get; internal set; }

    /// <summary>As <see cref="ItemGetEndPerform"/>, for a further roll during which the pull itself waits.</summary>
    bool RedrawEndPerform { get; set; }

    bool IsRedraw => SlotScene.FrameManager!.m_SlotType == (int)QorSlotTypes.RedrawSlotPlus;

    protected override QorSlotInfo Bell => SlotScene.FrameManager!.info;

    protected override LoftStage Stage => SlotScene.Stage;

    /// <param name="num">Number of parcels.</param>
    public IEnumerator StartSlot(int num)
    {
        slotRedrawOnceSeenSkillPreviewList.Clear();
        Run.SlotData.SlotRedrawRunTotalCountList = [];
        m_ResultSlotItemDatas = [];
        slotRedrawRedumeItemDatas = [];
        TakeLoft();
        // By itself: after a refusal, or a fault in it, the loft can still be used.
        yield return StartRoutine(Pull(num));
        yield return GiveLoftBack();
    }

    public void ItemGetPerformEnd() => ItemGetEndPerform = false;

    void RedrawPerformEnd() => RedrawEndPerform = false;

    IEnumerator Pull(int num)
    {
        yield return StartRoutine(IsRedraw ? sendSlotRedraw(num, true) : sendSlot(num));
        if (serverError)
            yield break;
        if (IsRedraw && slotRedrawRedumeItemDatas.Count > 0)
            m_ResultSlotItemDatas = slotRedrawRedumeItemDatas[0];

        yield return ShowRoll(isReroll: false);
        if (IsRedraw)
            yield return ChooseRoll([m_ResultSlotItemDatas], Bell.slotId);
    }

    /// <summary>From the bell's stroke until the parcels of <see cref="m_ResultSlotItemDatas"/> have gone again.</summary>
    /// <param name="isReroll">The pull itself waits meanwhile, for another flag.</param>
    internal IEnumerator ShowRoll(bool isReroll)
    {
        var count = m_ResultSlotItemDatas.Count;
        // With reveals skipped only new items are shown in large, all others in a list.
        var skips = count >= 10 && SlotScene.isSlotSkip;
        SlotScene.Stage.Pull();
        yield return Wait.Seconds(LoftStage.OpenAt - FirstDrop);
        DropCards(onlyNew: skips);
        yield return WaitForCards();

        if (IsForFun && User.GetEnjoySlotSkipSetting())
            yield return TellInWords(isReroll);
        else if (revealed.Count > 0)
            yield return Reveal(isReroll);
        foreach (var thing in revealed)
            if (!slotRedrawOnceSeenSkillPreviewList.Contains(thing.itemId))
                slotRedrawOnceSeenSkillPreviewList.Add(thing.itemId);
        if (skips && SlotScene.isDispSlotResult)
        {
            Await(isReroll);
            // The dialog sorts its list, so it gets a copy.
            SlotScene.slotResultDialog.Setup([.. shown], IsRedraw);
            SlotScene.slotResultDialog.ShowDialog(Object, EndOf(isReroll));
            Unseen.Forget();
            while (IsAwaited(isReroll))
                yield return null;
        }
        ReleaseCards();
        yield return Wait.Seconds(count == 1 ? OneGoes : ManyGo);
    }

    IEnumerator Reveal(bool isReroll)
    {
        reveal = Objects.Instantiate(newItemGetPrefab, Transform).Get<QorNewItemGet>()!;
        Await(isReroll);
        reveal.SetFinishEventReceiver(Object, EndOf(isReroll));
        reveal.RoomRejoices = SlotScene.Stage.Celebrate;
        reveal.Init([.. revealed], true, true, (QorSlotTypes)Bell.slotType, true,
            (QorSlotTypes)SlotScene.FrameManager!.m_SlotType, isReroll ? slotRedrawOnceSeenSkillPreviewList : null);
        // The reveal destroys itself at its end, and also after an error.
        while (IsAwaited(isReroll) && reveal != null)
            yield return null;
    }

    IEnumerator TellInWords(bool isReroll)
    {
        Await(isReroll);
        SlotScene.enjoySlotResultDialog.Setup(shown);
        SlotScene.enjoySlotResultDialog.ShowDialog(Object, EndOf(isReroll));
        while (IsAwaited(isReroll))
            yield return null;
    }

    void Await(bool isReroll)
    {
        if (isReroll)
            RedrawEndPerform = true;
        else
            ItemGetEndPerform = true;
    }

    bool IsAwaited(bool isReroll) => isReroll ? RedrawEndPerform : ItemGetEndPerform;

    static string EndOf(bool isReroll) => isReroll ? nameof(RedrawPerformEnd) : nameof(ItemGetPerformEnd);

    /// <summary>An item that the server has exchanged because the player can't have more of the first one.</summary>
    internal sealed record SlotRedrawChangeItemData(bool IsNew, int BeforeItemId, int AfterItemId, int ItemNum);
}
