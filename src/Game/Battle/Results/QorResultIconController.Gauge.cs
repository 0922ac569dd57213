namespace Vantoria.Game.Battle.Results;

// The thing with its gauge, and the pool for its kind.
public partial class QorResultIconController
{
    const float BadgeScale = 1.333f;

    public QorItemIconGUI itemIcon;
    public Label? expLabel, expMaxLabel;
    public Slider? expSlider;

    /// <summary>The slider with its numbers; where nothing is worn there is nothing to fill.</summary>
    public SceneObject? gauge;

    /// <summary>The thing starts as it is hit.</summary>
    public Tweener? itemTween;

    /// <summary>Icon of the value that the worn dress increases.</summary>
    public Sprite? SubParam;

    public QorNumberAnimationGUI? poolEXPGUI;
    public int bankMax = 999_999;

    /// <summary>Seconds for a whole gauge.</summary>
    public float expAnimationTime = 1;

    /// <summary>Colour of the number once the gauge is full.</summary>
    public Color maxColor = new(0.941f, 0.372f, 0.0196f, 1);

    /// <summary>The final values; the gauge follows as the flights arrive.</summary>
    internal int expCount, expMax = 100;

    internal int bankCount;

    internal int nowDispCount;

    /// <summary>Experience that comes from the pool in one step.</summary>
    int AddMaxPoolNum;

    /// <summary>Did not fit in the gauge and enters the pool when the gauge is seen to be full.</summary>
    int NormalNumTooMuch;

    int dispCount;
    bool isExpAnimation;
    float aniStartTime, aniEndTime;
    int aniStartCount, aniTargetCount;

    public bool isGetOK() => !IsFull;

    public bool isBankOK() => bankCount < bankMax;

    public bool CheckMax() => IsFull;

    void effectHitExp(int n)
    {
        kisekiAnimeCount--;
        PlayArrival();
        itemTween.Alive()?.Restart();
        setShowExp(n, true);
        playerExpController.Alive()?.UpdateShowExp(n);
    }

    void effectHitBank(int n)
    {
        kisekiAnimeCount--;
        PlayArrival();
        AddToPool(n, out var rest);
        AddCoins(rest);
    }

    void effectHitCoin(int n)
    {
        kisekiAnimeCount--;
        PlayArrival();
        AddCoins(n);
    }

    void effectHitItemFromBank(int n)
    {
        kisekiAnimeCount--;
        playerExpController.Alive()?.UpdateShowExp(n);
    }

    /// <summary>A part of the pool flows into the thing.</summary>
    void getIconFromBank()
    {
        if (bankCount <= 0 || IsFull)
        {
            isItemsFromBank = isAll = false;
            return;
        }
        playerExpController.Alive()?.AddVirtualExp();
        var n = Math.Min(Math.Min(bankCount, AddMaxPoolNum), expMax - expCount);
        expCount += n;
        bankCount -= n;
        setShowExp(n, true);
        SetFinalEXPPool();
        StartFlight();
        if (IsHurried || effectEndPosBank.Alive() == null || effectEndPosTarget.Alive() == null)
            effectHitItemFromBank(n);
        else
            StackedIcon.Fly(movePrefab, effectEndPosBank!.Position, effectEndPosTarget!.Position, Object, nameof(effectHitItemFromBank), n,
                (int)QorResultIcon.EFFECT_TYPE.BANK_TO_EXR);
        myRoute.Alive()?.Enable(RouteDelay);
    }

    void setShowExp(int num, bool isAnimation)
    {
        if (dispCount >= expMax)
            return;
        dispCount += num;
        if (dispCount >= expMax)
        {
            dispCount = expMax;
            if (NormalNumTooMuch > 0)
            {
                AddToPool(NormalNumTooMuch, out var rest);
                AddCoins(rest);
                NormalNumTooMuch = 0;
            }
        }
        if (dispCount == nowDispCount)
            return;
        if (!isAnimation)
        {
            isExpAnimation = false;
            ShowGauge(dispCount);
        }
        else if (isExpAnimation)
        {
            aniEndTime += expAnimationTime * (dispCount - aniTargetCount) / expMax;
            aniTargetCount = dispCount;
        }
        else
        {
            (aniStartTime, aniStartCount, aniTargetCount) = (Time.Now, nowDispCount, dispCount);
            aniEndTime = Time.Now + expAnimationTime * (dispCount - nowDispCount) / expMax;
            isExpAnimation = true;
        }
    }

    /// <summary>The start of a gauge that slows down towards its end.</summary>
    internal static float Counted(int from, int to, float start, float end) =>
        from + (to - from) * MathF.Sin(Math.Clamp((Time.Now - start) / (end - start), 0, 1) * MathF.PI / 2);

    /// <summary>The rest of a count runs several times as fast, for a player who doesn't want to wait.</summary>
    internal static void Hurry(ref float start, ref float end)
    {
        const int faster = 12;
        var gained = Time.Frame * (faster - 1);
        (start, end) = (start - gained, end - gained);
    }

    void InitGauge()
    {
        var item = Result.getItemId(type);
        itemIcon.Init(item, false, false, Result.getLevel(type));
        itemIcon.changeComit(false);
        if (SubParam.Alive() is { } badge)
            QorGenericFunction.Instance.UpdateDressSubParamIcon(item, badge, BadgeScale);
        (expCount, expMax) = (Result.getExp(type), Result.getMaxExp(type));
        expMaxLabel.Alive()?.Text = expMax.ToString();
        expLabel.Alive()?.Text = "0";
        expSlider.Alive()?.Value = 0;
        setShowExp(expCount, false);

        bankCount = Result.getBankCount(type);
        // Half the step at twice the frame rate, so that the speed is the same.
        var isQuick = QorOptionSettings.Instance?.GetOptionFrameRate(false) == true;
        AddMaxPoolNum = isQuick ? Math.Max(5, bankCount / 200) : Math.Max(10, bankCount / 100);
        poolEXPGUI.Alive()?.SetNumber(bankCount, true);
        var isWorn = Result.isActiveItemId(item);
        gauge.Alive()?.SetActive(isWorn);
        if (!isWorn)
            itemIcon.HideAll();
        else if (IsFull)
            ShowFull();
    }

    /// <summary>Books a ball for the thing, which takes no more than fits.</summary>
    void Fill(QorResultIcon ball)
    {
        expCount += ball.addExp;
        if (expCount < expMax)
            return;
        NormalNumTooMuch = expCount - expMax;
        ball.SetNum(ball.addExp - NormalNumTooMuch);
        expCount = expMax;
        isExpMaxWait = true;
        invalidProcessTime = Time.Now + MasterTime;
    }

    void AddToPool(int n, out int rest)
    {
        // An older pool may hold more than the limit, and keeps it.
        rest = Math.Clamp(bankCount + n - bankMax, 0, n);
        bankCount += n - rest;
        SetFinalEXPPool();
    }

    void AddCoins(int exp)
    {
        if (exp > 0)
            resultController.Alive()?.playerCoinGUI.Alive()?.AddNumberAnime1(exp * Result.expToCoinRate, true);
    }

    /// <summary>The report takes the pool from the record.</summary>
    void SetFinalEXPPool()
    {
        QorDynamicStatusManager.Instance.BattleData.poolEXP[(int)type] = bankCount;
        poolEXPGUI.Alive()?.SetNumberAnime1(bankCount, true);
    }

    void UpdateExpAnimation()
    {
        isExpAnimation = Time.Now < aniEndTime;
        ShowGauge(isExpAnimation ? Counted(aniStartCount, aniTargetCount, aniStartTime, aniEndTime) : aniTargetCount);
        if (nowDispCount < expMax)
            return;
        isExpAnimation = false;
        cutInController.Alive()?.startMaster(type, null, itemIcon.dispLevel >= Run.MaxItemLevel);
        ShowFull();
    }

    void ShowGauge(float count)
    {
        nowDispCount = (int)count;
        expSlider.Alive()?.Value = count / expMax;
        expLabel.Alive()?.Text = nowDispCount.ToString();
    }

    void ShowFull()
    {
        itemIcon.ShowMAX();
        expLabel.Alive()?.Color = maxColor;
    }
}
