namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Three reels decide which rewards fall. Their results were drawn by the server with the plan of the battle.</summary>
public partial class QorGamblerPlayerBattleController2 : QorGirlsPlayerBattleController
{
    const int MostDraws = 200;

    /// <summary>More is not counted in one battle.</summary>
    const int MostBoxes = 99, MostBalls = 999;

    /// <summary>Loaded with the unit.</summary>
    public string slotSkillName = "";

    /// <summary>Skills that follow a result of the reels.</summary>
    public string skillNameRoyalBox = "", skillNamePrincessMiracle = "", skillNameWeponFever = "", skillNameDressFever = "",
        skillNameAcceFever = "", skillNameGoodsFever = "", skillNameGoldenTime = "", skillNameOhMyGod = "";

    /// <summary>Things that a draw brings, by skill level, and how many times as many after a miracle.</summary>
    public int[] slotDropNum = [2, 4, 6, 8, 10];
    public int specialRate = 2;

    [Passing]
    internal int slotResult;

    /// <summary>A miracle came before the result.</summary>
    internal bool isPM;

    /// <summary>The limit for one battle cut the reward.</summary>
    internal bool isOver;
    [Passing]
    internal int realDropNum;

    bool enableEvent;
    QorSlotBattleController2? slotBC;

    public virtual int SlotResult => slotResult;

    public virtual int SlotDropNum => isOver ? realDropNum : ThingsOfDraw;

    public bool isPrincessMiracle => isPM;

    /// <summary>Its skill is only shown: any result may come, and nothing is counted.</summary>
    public bool slotSkillPreview => Battle?.IsSkillPreView() == true;

    int ThingsOfDraw => slotDropNum.Length == 0 ? 0 : slotDropNum[Math.Clamp(skillLevel, 1, slotDropNum.Length) - 1] * (isPM ? specialRate : 1);

    public void SetSlotBattleController(QorSlotBattleController2? machine)
    {
        if (machine != null)
            slotBC = machine;
    }

    public void ClearSlotBattleController() => slotBC = null;

    public QorSlotBattleController2? GetSlotBattleController() => slotBC.Alive();

    public override void GoTapSkill(int index)
    {
        if (!IsRunning())
            return;
        if (!HasToolSkill)
            Draw();
        base.GoTapSkill(index);
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        if (!HasToolSkill)
            Draw();
        base.GoNormalSkill(index, isMain);
    }

    /// <summary>While the reels are shown, all other units wait.</summary>
    public override void StopSkill()
    {
        base.StopSkill();
        if (GetSlotBattleController() == null)
            waitForSkillFinish = false;
    }

    public void SetRandomResultForSkillPreview()
    {
        ReadOnlySpan<GamblerSlotType> results = Girls.enabledGirlsSystem
            ? [GamblerSlotType.G_PLATINUM_BOX, GamblerSlotType.G_RED_BOX, GamblerSlotType.G_WOOD_BOX, GamblerSlotType.G_GOLDEN_TIME,
                GamblerSlotType.G_OH_MY_GOD]
            : [GamblerSlotType.ROYAL_BOX, GamblerSlotType.WEPON_FEVER, GamblerSlotType.DRESS_FEVER, GamblerSlotType.ACCESORY_FEVER,
                GamblerSlotType.GOODS_FEVER, GamblerSlotType.GOLDEN_TIME, GamblerSlotType.OH_MY_GOD];
        slotResult = (int)results[Rand.Range(0, results.Length)];
    }

    /// <summary>The reels have told, and leave.</summary>
    public void GoSlotEndSkill(int result)
    {
        if (slotSkillPreview)
            slotResult = Girls.enabledGirlsSystem ? result + 500 : result;
        GoSlotEndSkill();
    }

    public void GoSlotEndSkill()
    {
        if ((GamblerSlotType)SlotResult != GamblerSlotType.OH_MY_GOD)
            Battle?.NotifyGambleSlotItem(slotResult, SlotDropNum, Transform.Position);
        waitForSkillFinish = false;
        if (!IsRunning())
        {
            StopListening();
            return;
        }
        // The wave may be over by now: no attack starts in the line-up.
        if (!IsField() && !slotSkillPreview)
            return;
        StopSkill();
        goSkill((GamblerSlotType)SlotResult switch
        {
            GamblerSlotType.ROYAL_BOX => skillNameRoyalBox,
            GamblerSlotType.PRINCESS_MIRACLE => skillNamePrincessMiracle,
            GamblerSlotType.WEPON_FEVER => skillNameWeponFever,
            GamblerSlotType.DRESS_FEVER => skillNameDressFever,
            GamblerSlotType.ACCESORY_FEVER => skillNameAcceFever,
            GamblerSlotType.GOODS_FEVER => skillNameGoodsFever,
            GamblerSlotType.GOLDEN_TIME => skillNameGoldenTime,
            GamblerSlotType.OH_MY_GOD => skillNameOhMyGod,
            _ => null,
        }, true, false);
    }

    /// <summary>The next result of the plan. Without any the reels show nothing.</summary>
    protected virtual int GetSlotValue()
    {
        const int nothing = (int)GamblerSlotType.OH_MY_GOD;
        var record = Record;
        if (record is not { IndexGamblerSlot: < MostDraws, resultGamblerSlot: { Length: > 0 } results })
            return nothing;
        var value = results[record.IndexGamblerSlot % results.Length];
        if (value is < 1 or > nothing)
            value = nothing;
        SetSlotSummary(value);
        record.IndexGamblerSlot++;
        return value;
    }

    protected virtual void SetSlotSummary(int sVal)
    {
        if (Record is not { } record)
            return;
        var sums = record.summaryGamblerSlot;
        var (place, most, soFar) = (GamblerSlotType)sVal switch
        {
            GamblerSlotType.ROYAL_BOX => (Battle?.IsExWaveBattle() == true ? 1 : 0, MostBoxes, sums[0] + sums[1]),
            >= GamblerSlotType.WEPON_FEVER and <= GamblerSlotType.GOODS_FEVER => (sVal - 1, MostBalls, sums[sVal - 1]),
            GamblerSlotType.GOLDEN_TIME => (6, int.MaxValue, 0),
            _ => (-1, 0, 0),
        };
        if (place < 0)
            return;
        var count = ThingsOfDraw;
        if (count > most - soFar)
            (isOver, count) = (true, Math.Max(most - soFar, 0));
        realDropNum = count;
        sums[place] += count;
    }

    protected override void inputTouchDownEvent(Vector2 pos)
    {
        if (GetSlotBattleController() is { } machine && machine.isSlotRunning())
            machine.tapStop();
        base.inputTouchDownEvent(pos);
    }

    protected override void EnableStep()
    {
        if (enableEvent)
            return;
        enableEvent = true;
        base.EnableStep();
    }

    /// <summary>A unit that falls while the reels turn can still stop them.</summary>
    protected override void DisableStep()
    {
        if (GetSlotBattleController()?.isSlotRunning() != true)
            StopListening();
    }

    protected override void DestructionStep()
    {
        StopListening();
        base.DestructionStep();
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange([skillNameRoyalBox, skillNamePrincessMiracle, skillNameWeponFever, skillNameDressFever, skillNameAcceFever,
            skillNameGoodsFever, skillNameGoldenTime, skillNameOhMyGod]);
    }

    static QorBattleData2? Record => QorDynamicStatusManager.Instance.Alive()?.BattleData;

    void StopListening()
    {
        if (enableEvent)
            base.DisableStep();
        enableEvent = false;
    }

    void Draw()
    {
        isPM = isOver = false;
        // A miracle is no result: it only makes more of the next one. A plan of nothing else would have no end.
        for (var i = 0; i < MostDraws; i++)
        {
            slotResult = GetSlotValue();
            if ((GamblerSlotType)SlotResult != GamblerSlotType.PRINCESS_MIRACLE)
                break;
            isPM = true;
        }
        waitForSkillFinish = true;
    }
}
