namespace Vantoria.Game.Battle.Hud.Life;

/// <summary>A gauge of a whole wave that flinches when it is hit; hits that follow each other add up to a harder one.</summary>
public partial class QorTotalHPGauge : Component
{
    /// <summary>A wave that has anything left is seen to have it.</summary>
    public float smallestSeen = 0.01f;

    const double Millionths = 1_000_000;

    /// <summary>Shares of a full hit, below which one is small or middling.</summary>
    public float smallRate = 0.4f, mediumRate = 0.9f;

    /// <summary>Seconds before another hit may move the gauge, by the kind of the one that does.</summary>
    public float[] waitTimeAsActionType = [0, 0, 0];

    /// <summary>Seconds in which hits add up.</summary>
    public float damageProcessTime = 0.5f;

    /// <summary>Seconds of the bar's way to its new value.</summary>
    public float slideDuration = 0.3f;

    public EaseType slideEase = EaseType.easeOutQuad;

    /// <summary>Seconds for which the lost part is still seen.</summary>
    public float damageScaleDelay = 1;

    public Slider? hpSlider;

    /// <summary>Tween of the lost part, behind the bar.</summary>
    public ScaleTween? tweenDamageScale;

    /// <summary>Tween of the flash over the bar.</summary>
    public AlphaTween? flashTweenAlpha;

    /// <summary>Stands at the gauge's left end.</summary>
    public Transform? adjustRoot;

    public float rootAdjustOffset = -15, leftSpaceLength = 10;

    /// <summary>Parts that become wider with the gauge.</summary>
    public Transform[] sizeAdjustTargets = [];

    /// <summary>Offset of the coins beside the gauge.</summary>
    public Vector3 coinAdjustPos;

    internal ActionType currentActType = ActionType.Common;
    internal long processingDamageValue;

    long totalHP, currentHP;

    /// <summary>The damage of a full hit.</summary>
    long actionBaseValue;

    float[] adjustTargetDefaultSize = [];
    float sliderDefaultSize;
    float allowActionTime, actionEndTime, slideFrom;

    /// <summary>Seconds on the way to the new value.</summary>
    float slideTime = float.PositiveInfinity;

    /// <summary>Time at which the bar of the latest loss shrinks; 0: never.</summary>
    float lossTime;

    /// <summary>Strength of a hit against the gauge.</summary>
    public enum ActionType
    {
        Heal = -2,

        /// <summary>A step for every hit; of the gauge: it is at rest.</summary>
        Common = -1,
        Small = 0,
        Medium = 1,
        Large = 2,
    }

    float Share => totalHP < 1 ? 0 : Seen(currentHP / (float)totalHP);

    protected override void CreationStep()
    {
        sliderDefaultSize = hpSlider.Alive()?.FullSize.X ?? 0;
        adjustTargetDefaultSize = [.. sizeAdjustTargets.Select(part => part.LocalScale.X)];
        HideAction();
    }

    protected override void FrameStep()
    {
        Slide();
        if (lossTime > 0 && Time.Now >= lossTime)
            LetLossFollow();
        if (currentActType != ActionType.Common && Time.Now >= actionEndTime)
            EndDamageAction();
        PlayAction();
        PlayFace();
    }

    /// <param name="parent">The plain gauge, which it replaces.</param>
    public void Init(long mhp, long nhp, QorBattleStageGUI.TotalHpGaugeTypes actionType, int actionValue, Transform? parent, Vector3 localPosition)
    {
        Transform.SetParent(parent, false);
        (Transform.LocalPosition, Transform.LocalScale) = (localPosition, Vector3.One);
        ResetHp(mhp, nhp, actionType, actionValue);
    }

    public void ReSetForNextWave(long totalHp, long currentHp, QorBattleStageGUI.TotalHpGaugeTypes actionType, int actionValue) =>
        ResetHp(totalHp, currentHp, actionType, actionValue);

    /// <param name="actionValue">The damage of a full hit, or millionths of the wave.</param>
    public void ResetHp(long totalHp, long currentHp, QorBattleStageGUI.TotalHpGaugeTypes actionType, int actionValue)
    {
        (totalHP, this.currentHP) = (totalHp, currentHp);
        actionBaseValue = actionType switch
        {
            QorBattleStageGUI.TotalHpGaugeTypes.ReactionRealValue => actionValue,
            QorBattleStageGUI.TotalHpGaugeTypes.ReactionRatioValue => (long)(totalHp * (actionValue / Millionths)),
            _ => 0,
        };
        (slideTime, lossTime) = (float.PositiveInfinity, 0);
        if (totalHp < 1)
            return;
        hpSlider.Alive()?.Value = Share;
        FitToBar();
    }

    public void AdjustWidth(float width)
    {
        var full = rootAdjustOffset + width - leftSpaceLength;
        if (adjustRoot != null)
            adjustRoot.LocalPosition = adjustRoot.LocalPosition with { X = rootAdjustOffset - full };
        if (hpSlider != null)
            hpSlider.FullSize = hpSlider.FullSize with { X = full };
        for (var i = 0; i < sizeAdjustTargets.Length; i++)
            sizeAdjustTargets[i].LocalScale = sizeAdjustTargets[i].LocalScale with { X = adjustTargetDefaultSize[i] + full - sliderDefaultSize };
        FitToBar();
    }

    /// <param name="damageValue">Below 0 for damage.</param>
    public void AddDamage(long damageValue)
    {
        if (damageValue < 0 && currentHP <= 0)
            return;
        currentHP = Math.Clamp(currentHP + damageValue, 0, totalHP);
        StartDamageAction(-damageValue);
    }

    /// <summary>Chooses the reaction by the damage of one hit.</summary>
    ActionType GetActionType(long damageValue) => damageValue < 0 ? ActionType.Heal
        : damageValue < smallRate * actionBaseValue ? ActionType.Small
        : damageValue < mediumRate * actionBaseValue ? ActionType.Medium : ActionType.Large;

    float Seen(float share) => share <= 0 ? 0 : Math.Clamp(share, smallestSeen, 1);

    static void SetWidth(Component? part, float width)
    {
        if (part != null)
            part.Transform.LocalScale = part.Transform.LocalScale with { X = width };
    }

    void StartDamageAction(long damage)
    {
        (slideTime, slideFrom) = (0, hpSlider.Alive()?.Value ?? 0);
        if (damage >= 0)
        {
            flashTweenAlpha.Alive()?.Restart();
            lossTime = Time.Now + damageScaleDelay;
        }
        if (Time.Now < allowActionTime)
            return;
        allowActionTime = Time.Now + (currentActType >= ActionType.Small ? waitTimeAsActionType[(int)currentActType] : 0);
        if (damage < 0)
            return;
        processingDamageValue += damage;
        currentActType = GetActionType(processingDamageValue);
        actionEndTime = Time.Now + damageProcessTime;
        StartAction(currentActType);
    }

    void EndDamageAction() => (currentActType, processingDamageValue) = (ActionType.Common, 0);

    void Slide()
    {
        if (slideTime >= slideDuration || hpSlider == null)
            return;
        slideTime += Time.Frame;
        hpSlider.Value = Seen(Maths.Lerp(slideFrom, Share, Tween.Ease(slideEase, slideTime / slideDuration)));
        SetWidth(flashTweenAlpha, BarWidth());
    }

    void LetLossFollow()
    {
        lossTime = 0;
        if (tweenDamageScale == null || hpSlider == null)
            return;
        tweenDamageScale.From = tweenDamageScale.Transform.LocalScale;
        tweenDamageScale.To = tweenDamageScale.From with { X = Share * hpSlider.FullSize.X };
        tweenDamageScale.Restart();
    }

    float BarWidth() => hpSlider == null ? 0 : hpSlider.Value * hpSlider.FullSize.X;

    void FitToBar()
    {
        tweenDamageScale.Alive()?.Enabled = false;
        SetWidth(tweenDamageScale, BarWidth());
        SetWidth(flashTweenAlpha, BarWidth());
    }
}
