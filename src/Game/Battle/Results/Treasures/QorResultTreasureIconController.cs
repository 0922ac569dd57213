/*
 * Runs one stack of boxes: StartStep fills it from the battle's result, pressAction or
 * getAllAction starts the opening, and FrameStep goes on with it while isPressed holds. getIcon
 * takes one box, asks whether its item is new and sends it flying; the arrival calls an effectHit
 * method by name, which hands the item to listController. New items wait in newItemQueue until
 * CreateNewItemGetPerform shows them. The flags for a running show and for hurry lie in
 * TreasureController, which has to be set for them to work.
 */
using TreasureType = Vantoria.Game.Battle.Results.QorBattleResultConst.TreasureType;

namespace Vantoria.Game.Battle.Results.Treasures;

/// <summary>A stack of boxes. Items that the player gets for the first time are shown one by one.</summary>
public class QorResultTreasureIconController : QorResultController
{
    /// <summary>Boxes beside each other where the opened ones land.</summary>
    const int Columns = 4;

    const int WonText = 2095970, EmptyText = 2095971;

    /// <summary>The most exciting first.</summary>
    static readonly TreasureType[] sortTreasureType =
    [
        TreasureType.rare10DressDrop, TreasureType.ancientPresent, TreasureType.ancientEgg01, TreasureType.ancientEgg02, TreasureType.ancient,
        TreasureType.doubleThief, TreasureType.plusJewel, TreasureType.plusplatinum, TreasureType.plusRagbag, TreasureType.plusForcedThief,
        TreasureType.rainbow, TreasureType.thief, TreasureType.jewel, TreasureType.platinum, TreasureType.ragBag, TreasureType.evoPlatinum,
        TreasureType.evoJewel, TreasureType.evoragBag, TreasureType.rich, TreasureType.evoRich, TreasureType.normal, TreasureType.cheap,
    ];

    /// <summary>The kinds that lie in this stack.</summary>
    public List<UseIcon> useIcons = [];

    public SceneObject? iconPrefabDefalut;
    public QorResultTreasureListController? listController;

    /// <summary>Corners of where opened boxes land.</summary>
    public Transform? effectTargetLT, effectTargetRB;

    public Transform? newItemGetParentTransform;
    public SceneObject? newItemGetPrefab;

    /// <summary>The look of the box that opens when something new was in it.</summary>
    public int boxLook;

    /// <summary>
    /// Boxes wait as plain data in iconStack and lie as objects in iconQueue; getIcon turns one
    /// waiting entry into an object whenever it opens a box.
    /// </summary>
    readonly Queue<ST_TREASURE_ICON_DATA> iconStack = [];
    readonly Queue<QorResultTreasureIcon> iconQueue = [];

    /// <summary>New things that wait to be shown.</summary>
    readonly Queue<int> newItemQueue = [];

    /// <summary>Look of a kind of box.</summary>
    public class UseIcon
    {
        public TreasureType treasureType;
        public SceneObject? iconPrefab;
    }

    /// <summary>
    /// Set by getIcon for the box just opened and cleared once FrameStep has dealt with the new
    /// item; until then pressAction refuses.
    /// </summary>
    public bool IsNew { get; set; }

    bool IsEffectR10 { get; set; }

    /// <summary>The button was let go while something new was shown.</summary>
    bool IsReleaseAction { get; set; }

    public QorBattleResultTreasureController? TreasureController { get; set; }

    /// <summary>
    /// Kept in the controller, so that a show of one stack holds back the others too. Without a
    /// controller it reads false and setting it has no effect.
    /// </summary>
    bool IsNewItemGetPerform
    {
        get => TreasureController.Alive()?.isNewItemGetPerform == true;
        set => TreasureController.Alive()?.isNewItemGetPerform = value;
    }

    static QorBattleResultManager Result => QorBattleResultManager.Instance;

    bool IsHurried => TreasureController.Alive()?.skipAnimation == true;

    bool isUsingType(TreasureType type) => type != TreasureType.none && useIcons.Exists(icon => icon.treasureType == type);

    public void setIcon(List<ST_BATTLE_RESULT_ITEM_DATA> list, TreasureType type)
    {
        var rate = IncreaseRate;
        // The first iconStackNum entries become objects and later ones wait as data. With a limit
        // of 5, a list of 7 gives 5 icons and 2 waiting entries; the next kind starts counting
        // afresh.
        for (var i = 0; i < list.Count; i++)
        {
            var kind = TreasureKinds.Of(list[i].dropItemtype, type);
            if (i < iconStackNum)
                createIcon(list[i].itemID, kind, rate);
            else
                iconStack.Enqueue(new(list[i].itemID, kind, rate));
        }
        setRemainCount();
    }

    public SceneObject? createIcon(int itemId, TreasureType type, int rate)
    {
        // A kind without a usable prefab in useIcons gets the default one.
        var icon = Stack(useIcons.Find(icon => icon.treasureType == type)?.iconPrefab.Alive() ?? iconPrefabDefalut, iconQueue);
        icon.Alive()?.initialize(itemId, type, rate);
        return icon.Alive()?.Object;
    }

    public void setRemainCount() => ShowRemaining(iconQueue.Count + iconStack.Count);

    void updateButton()
    {
        var hasBoxes = iconQueue.Count > 0;
        btnLabel.Alive()?.Text = Tables.GetText(hasBoxes ? WonText : EmptyText);
        // This runs after each opened box, so a tween that is already running is left alone while
        // boxes remain.
        if (btnTweener.Alive() is not { } tween || hasBoxes && tween.Enabled)
            return;
        if (!hasBoxes)
            tween.Style = TweenStyle.Once;
        tween.Play(hasBoxes);
    }

    /// <summary>Opens everything.</summary>
    /// <returns>There was something to open.</returns>
    public bool getAllAction(QorBattleResultBase observer)
    {
        // The getIcon call that finds no box clears this, one call after the last box was taken;
        // the controller's routine waits for that before it starts the next stack.
        isAll = iconQueue.Count > 0;
        if (!isAll)
            return false;
        // While a message is set, pressAction and releaseAction do nothing, so the button can't
        // interrupt the run.
        getAllMessage = observer.getAllMessage;
        // A button that was let go before stops nothing any more.
        (getTimer, isPressed, isStartChain, IsReleaseAction) = (0, true, true, false);
        getIcon();
        return true;
    }

    public void pressAction()
    {
        if (iconQueue.Count == 0 || !isEnablePressBtn || getAllMessage != null || IsNew)
            return;
        Press();
        getIcon();
    }

    public void releaseAction()
    {
        if (getAllMessage != null || IsHurried)
            return;
        // During a show the release is only remembered; EndNewItemGetPerform carries it out.
        if (IsNew || IsNewItemGetPerform)
            IsReleaseAction = true;
        else
            isPressed = false;
    }

    public override void effectHit(ST_BATTLE_RESULT_EFFECT_HIT_DATA data) => Land(data.data1, data.data2, false);

    /// <summary>
    /// True means that a show has begun and EndNewItemGetPerform will be told of its end. On false
    /// FrameStep doesn't wait and goes on with the boxes.
    /// </summary>
    bool CreateNewItemGetPerform(int itemId)
    {
        if (Instantiate(newItemGetPrefab, newItemGetParentTransform) is not { } made)
            return false;
        (made.Transform.LocalPosition, made.Transform.LocalRotation, made.Transform.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
        if (made.Get<QorNewItemGet>() is not { } show)
        {
            Destroy(made);
            return false;
        }
        (show.BoxLook, show.IsHurried) = (boxLook, IsHurried);
        if (!show.Init(itemId, false, true, true))
            return false;
        show.SetMaskFadeEventReceiver(Object, nameof(EndNewItemGetPerform));
        return IsNewItemGetPerform = true;
    }

    /// <summary>Heard when the screen is free again.</summary>
    void EndNewItemGetPerform()
    {
        // In a hurry isPressed has to stay set, or FrameStep would return before the rest of
        // newItemQueue is shown.
        if (IsReleaseAction && !IsHurried)
            isPressed = IsReleaseAction = false;
        IsNewItemGetPerform = false;
    }

    /// <summary>
    /// iconStack needn't be asked, because getIcon refills iconQueue from it before anyone can see
    /// the queue empty.
    /// </summary>
    public bool IsEmpty() => iconQueue.Count == 0;

    /// <summary>
    /// Includes new items still waiting for their show, so the page doesn't end between two of
    /// them.
    /// </summary>
    public bool IsAnimation() => IsNew || IsNewItemGetPerform || newItemQueue.Count > 0;

    public bool IsAllAction() => isAll;

    void effectHitTrue(int itemId) => Land(itemId, true, false);

    void effectHitFalse(int itemId) => Land(itemId, false, false);

    void effectHitTrueR10(int itemId) => Land(itemId, true, true);

    void effectHitFalseR10(int itemId) => Land(itemId, false, true);

    /// <summary>Opens the next box.</summary>
    void getIcon()
    {
        if (!iconQueue.TryDequeue(out var box))
        {
            isAll = false;
            return;
        }
        if (iconStack.TryDequeue(out var next))
            createIcon(next.itemId, next.type, next.rate);
        IsNew = Result.haveTreasure(box.treasureType, box.ItemId);
        IsEffectR10 = box.treasureType == TreasureType.rare10DressDrop;
        if (IsNew)
            newItemQueue.Enqueue(box.ItemId);

        // An arrival passes on nothing but the item id, so both flags are packed into the choice
        // of method.
        var arrival = (IsNew, IsEffectR10) switch
        {
            (true, true) => nameof(effectHitTrueR10),
            (true, false) => nameof(effectHitTrue),
            (false, true) => nameof(effectHitFalseR10),
            _ => nameof(effectHitFalse),
        };
        // Needed even for a box that skips its flight: NextPlace also counts the box in pushCount,
        // which the list compares with its arrivals.
        var target = NextPlace();
        // In a hurry a box above the top of the screen reports its arrival at once instead of
        // flying.
        if (IsHurried && box.Transform.Position.Y >= ScreenTop)
        {
            Object.Send(arrival, box.ItemId);
            Destroy(box.Object);
        }
        else
        {
            box.getAction2(target, Object, arrival, 0, IsHurried);
        }
        if (!IsHurried)
            MoveUp(iconQueue);
        setRemainCount();
        updateButton();
        if (iconQueue.Count == 0)
            getAllMessage?.Invoke();
    }

    protected override void CreationStep()
    {
        IsNew = false;
        newItemQueue.Clear();
    }

    protected override void StartStep()
    {
        // This order decides which boxes are queued, and so opened, first.
        foreach (var type in sortTreasureType)
        {
            if (isUsingType(type))
                setIcon(Result.getTreasureArray(type), type);
        }
        updateButton();
    }

    protected override void FrameStep()
    {
        if (!isPressed)
            return;
        if (IsHurried)
        {
            // In a hurry a box opens every frame without waiting for shows; the new items pile up
            // and follow one at a time.
            if (!IsNewItemGetPerform && newItemQueue.TryDequeue(out var news))
            {
                CreateNewItemGetPerform(news);
                IsNew = false;
            }
            getIcon();
            return;
        }
        // The timer runs on during a show, so after one longer than nextDelayTime the next box
        // opens without a further delay.
        getTimer += Time.Frame;
        if (IsNewItemGetPerform || getTimer <= nextDelayTime)
            return;
        getTimer = 0;
        // A show takes the place of a box in this turn. If none can be made, the next box opens
        // right away.
        var isShown = IsNew && newItemQueue.TryDequeue(out var item) && CreateNewItemGetPerform(item);
        IsNew = false;
        if (isShown)
            return;
        isStartChain = true;
        getIcon();
    }

    void Land(int itemId, bool isNew, bool isEffR10)
    {
        PlayArrival();
        listController.Alive()?.setTreasurePanelIcon(itemId, isNew, isEffR10);
    }

    /// <summary>The first row is filled once; after it the list scrolls, and everything lands in the second.</summary>
    Vector3 NextPlace()
    {
        // Counted before the corners are checked, so that boxes are numbered even without them.
        var count = listController.Alive() is { } list ? list.pushCount++ : 0;
        if (effectTargetLT.Alive() is not { } first || effectTargetRB.Alive() is not { } last)
            return Transform.Position;
        var (from, to) = (first.Position, last.Position);
        // Counts 0 to 3 give 0, 1/3, 2/3 and 1 of the way from left to right in the upper row;
        // count 4 starts again at the left, in the lower one.
        return new(float.Lerp(from.X, to.X, count % Columns / (Columns - 1f)), count < Columns ? from.Y : to.Y, from.Z);
    }
}
