namespace Vantoria.Game.Battle.Results;

/// <summary>The player's gauge: experience of the worn items counts for the player, too.</summary>
public class QorResultPlayerExpController : Component
{
    /// <summary>Seconds for a whole gauge.</summary>
    public float expAnimationTime = 2;

    public QorBattleResultController? resultController;
    public QorBattleResultCutInController? cutInController;
    public QorBattleRouletteIcon? characterIcon;
    public Label? expLabel, expMaxLabel;
    public Slider? expSlider;

    /// <summary>Seen in place of the gauge when nothing that is worn learns any more, and so the player learns nothing.</summary>
    public SceneObject? taughtNothing;

    /// <summary>Stands on the gauge in place of the numbers once there is no further level.</summary>
    public SceneObject? highestLevel;

    /// <summary>Positions, indexed by <see cref="posLabelNum"/>.</summary>
    public posSetTargetX?[] posSetTargetTable = new posSetTargetX?[(int)posLabelNum.MAX];

    // Two values each: the goal of the gauge, and the one that is shown.
    internal int dispLevel = 1, nowDispLevel = 1, dispExpMax, nowDispExpMax, dispExpCount, nowDispExpCount;

    /// <summary>The player's experience including balls that are still flying; no more are sent than the gauge can take.</summary>
    internal int virtualExpCount;

    /// <summary>Levels won here, and the one before.</summary>
    internal int CharaLevelUpCount, CharaLevelUpBaseLevel;

    /// <summary>Experience that arrives while a completed level is shown.</summary>
    readonly Queue<int> expQueue = [];

    /// <summary>Goes into the next level.</summary>
    int dispExpReCount;

    bool isExpAnimation, isLevelUp, isCutInAnimation;

    float aniStartTime, aniEndTime;
    int aniStartCount, aniTargetCount;

    /// <summary>The numbers beside the gauge.</summary>
    public enum posLabelNum
    {
        EXP_COUNT = 0,
        EXP_COUNT_MAX = 1,
        MAX = 2,
    }

    /// <summary>Makes room for long numbers.</summary>
    public class posSetTargetX
    {
        /// <summary>Positions for up to six digits, for seven, and for eight.</summary>
        public float[] pos_x = new float[3];

        public Transform? targetTrans;

        public void set(int value)
        {
            if (targetTrans.Alive() is not { } place)
                return;
            var x = value switch
            {
                < 1_000_000 => pos_x[0],
                < 10_000_000 => pos_x[1],
                < 100_000_000 => pos_x[2],
                _ => pos_x[2] - (pos_x[0] - pos_x[1]),
            };
            place.LocalPosition = place.LocalPosition with { X = x };
        }
    }

    public void UpdateShowExp(int num) => expQueue.Enqueue(num);

    public void AddVirtualExp() => virtualExpCount++;

    /// <summary>A last level takes everything.</summary>
    public bool CheckNextExp() => nowDispExpMax <= 0 || virtualExpCount < nowDispExpMax;

    /// <summary>Shows one cut-in for several levels.</summary>
    public void StartCutInLevelUpMulti()
    {
        if (CharaLevelUpCount <= 0 || cutInController.Alive() is not { } cutIns)
            return;
        isCutInAnimation = true;
        cutIns.startLevelUpMulti(CharaLevelUpBaseLevel, CharaLevelUpCount, closedCutItMulti);
    }

    public bool IsAnimation() => isExpAnimation || isCutInAnimation;

    public bool IsCutInAnimation() => isCutInAnimation;

    public bool IsAllExpAnimation() => IsAnimation() || expQueue.Count > 0 && !isLevelUp;

    public int GetDispLevel() => dispLevel;

    void posSetLabel(posLabelNum num, int value) => posSetTargetTable[(int)num]?.set(value);

    void closedCutItMulti() => isCutInAnimation = false;

    void startSound() => BattleMenus.PlaySe("P_SE01_005");

    protected override void CreationStep() => PlaceLabels(0);

    protected override void StartStep()
    {
        var result = QorBattleResultManager.Instance;
        characterIcon.Alive()?.SetIconJob(result.UserJob, false);
        characterIcon.Alive()?.SetLevel(result.UserLevel);
        CharaLevelUpBaseLevel = dispLevel = nowDispLevel = result.UserLevel;
        dispExpMax = nowDispExpMax = result.UserMaxExp;
        dispExpCount = virtualExpCount = result.UserExp;
        ShowMax();
        ShowGauge(result.UserExp);
        if (result.IsTeachingNothing && result.UserMaxExp > 0)
            ShowTaughtNothing();
    }

    protected override void FrameStep()
    {
        if (isCutInAnimation)
            return;
        if (!isLevelUp && expQueue.TryDequeue(out var exp))
            setShowExp(exp);
        if (!isExpAnimation)
            return;
        if (resultController.Alive()?.skipExpAnimation == true)
            QorResultIconController.Hurry(ref aniStartTime, ref aniEndTime);
        UpdateExpAnimation();
    }

    void setShowExp(int num)
    {
        dispExpCount += num;
        SetNextLv(dispExpCount, dispExpMax);
        if (nowDispExpCount == dispExpCount)
            return;
        if (isExpAnimation)
        {
            aniEndTime += TimeFor(dispExpCount - aniTargetCount);
            aniTargetCount = dispExpCount;
        }
        else
        {
            Animate();
        }
    }

    /// <summary>Fills the gauge to its end first; the remainder waits.</summary>
    void SetNextLv(int expCount, int expMax)
    {
        if (expMax <= 0 || expCount < expMax)
            return;
        isLevelUp = true;
        dispExpMax = Rules.ExperienceToRise(++dispLevel);
        dispExpCount = expMax;
        dispExpReCount = expCount - expMax;
    }

    void Animate()
    {
        (aniStartTime, aniStartCount, aniTargetCount) = (Time.Now, nowDispExpCount, dispExpCount);
        aniEndTime = Time.Now + TimeFor(dispExpCount - nowDispExpCount);
        isExpAnimation = true;
    }

    float TimeFor(int exp) => dispExpMax > 0 ? expAnimationTime * exp / dispExpMax : 0;

    void UpdateExpAnimation()
    {
        isExpAnimation = Time.Now < aniEndTime;
        ShowGauge(isExpAnimation ? QorResultIconController.Counted(aniStartCount, aniTargetCount, aniStartTime, aniEndTime) : aniTargetCount);
        if (isLevelUp && nowDispExpCount >= nowDispExpMax)
            CompleteLevel();
    }

    void CompleteLevel()
    {
        isLevelUp = false;
        CharaLevelUpCount++;
        nowDispLevel = dispLevel;
        characterIcon.Alive()?.SetLevel(nowDispLevel);
        nowDispExpMax = dispExpMax;
        dispExpCount = dispExpReCount;
        dispExpReCount = virtualExpCount = 0;
        SetNextLv(dispExpCount, dispExpMax);
        ShowMax();
        ShowGauge(0);
        Animate();
        CallLater(nameof(startSound), 0.1f);
    }

    void ShowTaughtNothing()
    {
        taughtNothing.Alive()?.SetActive(true);
        // They would shine through the note.
        foreach (var part in (Component?[])[expSlider, expLabel, expMaxLabel])
            part.Alive()?.Object.SetActive(false);
    }

    void ShowMax()
    {
        var canRise = nowDispExpMax > 0;
        expMaxLabel.Alive()?.Text = canRise ? $"/{nowDispExpMax}" : "";
        expLabel.Alive()?.Object.SetActive(canRise);
        highestLevel.Alive()?.SetActive(!canRise);
        PlaceLabels(nowDispExpMax);
    }

    void ShowGauge(float count)
    {
        nowDispExpCount = (int)count;
        expSlider.Alive()?.Value = nowDispExpMax > 0 ? count / nowDispExpMax : 1;
        expLabel.Alive()?.Text = nowDispExpCount.ToString();
    }

    void PlaceLabels(int value)
    {
        posSetLabel(posLabelNum.EXP_COUNT, value);
        posSetLabel(posLabelNum.EXP_COUNT_MAX, value);
    }
}
