using ResultType = Vantoria.Game.Battle.Results.QorBattleResultConst.ResultType;

namespace Vantoria.Game.Battle.Results;

/// <summary>
/// The balls for one thing that the player wears. They fill it, then the pool for its kind, and at last they become coins.
/// </summary>
public partial class QorResultIconController : QorResultController
{
    const int ManyBalls = 1000;

    const float RouteDelay = 0.5f;

    /// <summary>The thing that has become a master is looked at before anything else happens.</summary>
    const float MasterTime = 2;

    public QorBattleResultController? resultController;
    public QorBattleResultCutInController? cutInController;
    public QorResultPlayerExpController? playerExpController;
    public ResultType type;

    /// <summary>Bonus that increases this kind of experience.</summary>
    public PrincessDressSubPowType mySubType;

    /// <summary>Goals of the flights: the item, the coins, the pool.</summary>
    public Transform? effectEndPosTarget, effectEndPosCoin, effectEndPosBank;

    public SceneObject? iconPrefab;

    /// <summary>Flies from the pool.</summary>
    public SceneObject? movePrefab;

    /// <summary>Seconds after the last flight was sent until the page goes on.</summary>
    public float flightTime = 2;

    public QorResultExpRoute? myRoute;
    public SceneObject? subParamPrefab, Mask;
    public Transform? subParent;
    public Vector3 ramainCountLabelScaleDefault = new(24, 24, 1), ramainCountLabelScale999Over = new(18, 18, 1);

    internal readonly Queue<QorResultIcon> iconQueue = [];

    /// <summary>The pool flows into the thing.</summary>
    internal bool isItemsFromBank;

    /// <summary>The thing has just become full; the rest waits for another press.</summary>
    internal bool isExpMaxWait;

    /// <summary>Flights on their way, and when the last of them must have come.</summary>
    internal int kisekiAnimeCount;
    float kisekiEndtime;

    readonly Queue<ST_ICON_DATA> iconStack = [];

    bool isBtnPressing, EndInitCheck;

    /// <summary>Time before which input is ignored.</summary>
    float invalidProcessTime;

    public QorBattleResultController? ResultController => resultController;

    static QorBattleResultManager Result => QorBattleResultManager.Instance;

    bool IsFull => expCount >= expMax;

    bool IsHurried => resultController.Alive()?.skipExpAnimation == true;

    /// <summary>Who is in a hurry waits only for what is still in the air.</summary>
    bool IsWaitingForFlights => kisekiAnimeCount >= 1 && Time.Now < kisekiEndtime + QorHomingSkill.LongestFlight
        || Time.Now < kisekiEndtime && !IsHurried;

    /// <summary>Balls are held back while the player's gauge runs behind, or it would skip levels.</summary>
    bool CanTake => playerExpController.Alive()?.CheckNextExp() != false || !IsWaitingForFlights;

    /// <summary>Takes everything.</summary>
    /// <param name="maxWait">Stops when the thing is full.</param>
    /// <returns>There was something to take.</returns>
    public bool getAllAction(QorBattleResultBase observer, bool maxWait)
    {
        if (iconQueue.Count == 0 || maxWait && isExpMaxWait)
        {
            isAll = false;
            if (IsFull && bankCount < 1)
                return false;
        }
        getAllMessage = observer.getAllMessage;
        (isPressed, isStartChain, isAll, isExpMaxWait, getTimer) = (true, true, true, false, 0);
        CallLater(nameof(getIcon), 0.01f);
        return true;
    }

    public bool IsEmpty() => EndInitCheck && !isItemsFromBank && iconQueue.Count == 0;

    public bool IsAnimation() => IsWaitingForFlights || isExpAnimation || cutInController.Alive()?.IsAnimation() == true;

    public bool IsCutInAnimation() => Time.Now < invalidProcessTime || cutInController.Alive()?.IsAnimation() == true;

    public bool IsAllAction() => isAll;

    public void subParamCreate() => QorBattleResultSubParam.InstantiateCreateParam(
        new() { mySubType = mySubType, Mask = Mask, prefab = subParamPrefab, parent_trans = subParent });

    public void pressAction()
    {
        if (iconQueue.Count == 0 || !isEnablePressBtn || getAllMessage != null || IsCutInAnimation() || !CanTake || IsHurried)
            return;
        Press();
        isBtnPressing = true;
        getIcon();
    }

    public void releaseAction()
    {
        if (getAllMessage == null && !isAll && !IsHurried)
            isPressed = isBtnPressing = false;
    }

    /// <summary>Takes the next ball.</summary>
    bool getIcon()
    {
        if (!iconQueue.TryDequeue(out var ball))
        {
            isAll = false;
            isItemsFromBank = !IsFull && bankCount > 0;
            return false;
        }
        if (iconStack.TryDequeue(out var next))
            createIcon(next);
        var wasFull = IsFull;
        if (!wasFull)
        {
            playerExpController.Alive()?.AddVirtualExp();
            Fill(ball);
        }
        Result.haveResult(type);

        var (arrival, end, effect) = !wasFull ? (nameof(effectHitExp), effectEndPosTarget, QorResultIcon.EFFECT_TYPE.BAR_TO_EXP)
            : bankCount < bankMax ? (nameof(effectHitBank), effectEndPosBank, QorResultIcon.EFFECT_TYPE.BAR_TO_BANK)
            : (nameof(effectHitCoin), effectEndPosCoin, QorResultIcon.EFFECT_TYPE.BAR_TO_EXP);
        StartFlight();
        if (IsHurried)
            Object.Send(arrival, ball.addExp);
        else
            ball.getAction2(end, Object, arrival, (int)effect);
        Destroy(ball.Object);

        if (!wasFull)
            myRoute.Alive()?.Enable(RouteDelay);
        if (!IsHurried)
            MoveUp(iconQueue);
        setRemainCount();
        poolEXPGUI.Alive()?.SetNumberAnime1(bankCount, true);
        return true;
    }

    protected override void StartStep()
    {
        setIcon(Result.getResultArray(type));
        InitGauge();
        isExpMaxWait = Result.isActiveItemId(Result.getItemId(type)) && IsFull;
        isItemsFromBank = !IsFull && bankCount > 0 && iconQueue.Count == 0;
        EndInitCheck = true;
    }

    protected override void FrameStep()
    {
        var isHurried = IsHurried;
        if (isExpAnimation && isHurried)
            Hurry(ref aniStartTime, ref aniEndTime);
        if (isExpAnimation)
            UpdateExpAnimation();
        if (!isHurried && isExpMaxWait && !isBtnPressing)
        {
            if (!IsCutInAnimation())
                isAll = false;
            return;
        }
        if (!isPressed || !isHurried && IsCutInAnimation() || !CanTake)
            return;
        if (!isHurried)
        {
            getTimer += Time.Frame;
            if (getTimer <= nextDelayTime)
                return;
            (getTimer, isStartChain) = (0, true);
        }
        if (isItemsFromBank)
            getIconFromBank();
        else
            getIcon();
    }

    /// <summary>Spreads the increased experience evenly over the balls.</summary>
    void setIcon(List<int> list)
    {
        var rate = IncreaseRate;
        var shares = Shares(list, rate);
        for (var i = 0; i < list.Count; i++)
        {
            var ball = new ST_ICON_DATA(list[i], shares[i], rate);
            if (i < iconStackNum)
                createIcon(ball);
            else
                iconStack.Enqueue(ball);
        }
        setRemainCount();
    }

    int[] Shares(List<int> list, int rate)
    {
        var (dress, members, beginner) = QorBattleResultSubParam.Rates(mySubType);
        var percent = dress + members + beginner;
        return Shares(list, rate, percent < 1 ? 100 : percent);
    }

    internal static int[] Shares(List<int> list, int rate, int percent)
    {
        var shares = new int[list.Count];
        if (list.Count == 0)
            return shares;
        var total = list.Sum() * rate;
        if (total >= 1)
            total = (int)MathF.Ceiling((long)percent * total * 0.01f);
        Array.Fill(shares, total / list.Count);
        shares[^1] += total % list.Count;
        return shares;
    }

    void createIcon(ST_ICON_DATA ball) => Stack(iconPrefab, iconQueue)?.initialize(ball.num, ball.addExp, ball.rate);

    void setRemainCount()
    {
        var count = iconQueue.Count + iconStack.Count;
        ShowRemaining(count);
        remainCountLabel.Alive()?.Transform.LocalScale = count < ManyBalls ? ramainCountLabelScaleDefault : ramainCountLabelScale999Over;
    }

    void StartFlight()
    {
        kisekiAnimeCount++;
        kisekiEndtime = Time.Now + flightTime;
    }
}
