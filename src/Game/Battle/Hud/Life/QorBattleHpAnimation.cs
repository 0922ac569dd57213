namespace Vantoria.Game.Battle.Hud.Life;

/// <summary>A bar whose content moves to its new value; in a battle with all the signs of a unit around it.</summary>
public partial class QorBattleHpAnimation : Component
{
    /// <summary>Shares of the bar, or of the way left, in a second.</summary>
    const float Speed = 3;

    /// <summary>Below this share a bar that empties is empty.</summary>
    const float NearlyEmpty = 0.03f;

    /// <summary>Share that a bar shows at least while anything is left. Less would vanish in the bar's rim.</summary>
    public float smallestSeen = 0.01f;

    public QorSkillManager2? skillManager;
    public Slider? hpSlider;
    public Transform? hpBackground, hpForeground;

    /// <summary>A rim that is wider than the bar by as much as when it was built.</summary>
    public Transform? hpFrame;

    public float hpFrameRim;
    public SlicedSprite? hpSlicedSprite, hpBackSlicedSprite;

    float nowHpPercent = 1, nowDispPercent = 1;
    AnimeType hpAnime;
    int nameLabelWidth;
    QorBattleController2? m_attachBC;
    bool finSetup;

    /// <summary>Animation of the bar's content to its new value.</summary>
    public enum AnimeType
    {
        None = 0,

        /// <summary>Drains evenly; gains are there at once.</summary>
        Linear = 1,
        EaseOut = 2,
    }

    static bool IsAnnivGauge => QorDynamicStatusManager.Instance.Alive()?.IsAnniv17Gauge == true;

    protected override void CreationStep()
    {
        if (finSetup)
            return;
        finSetup = true;
        hpAnime = AnimeType.None;
        nowHpPercent = nowDispPercent = 1;
        HideSigns();
    }

    protected override void FrameStep()
    {
        if (hpAnime != AnimeType.None)
            MoveValue();
        LayOutLeftSide();
    }

    /// <summary>Nothing happens when the bar already stands at that value or is on its way to it.</summary>
    public void SetHp(float percent, AnimeType atype)
    {
        percent = Math.Clamp(percent, 0, 1);
        if (Same(percent, nowHpPercent))
            return;
        nowHpPercent = percent;
        if (atype == AnimeType.None)
            ShowValue(percent);
        hpAnime = atype;
    }

    /// <summary>Nothing is left, and nothing drains any more.</summary>
    public bool IsEmpty => nowHpPercent <= 0 && hpAnime == AnimeType.None;

    public void FlashHp()
    {
        ShowValue(nowHpPercent);
        hpAnime = AnimeType.None;
    }

    public void SetHpWidth(float width, bool center)
    {
        if (width < 1)
            return;
        SetHpWidthAnniv17Gauge(width, center);
        if (center)
            Transform.LocalPosition = Transform.LocalPosition with { X = -0.5f * width * Transform.LocalScale.X };
        if (rightSideIconRoot != null)
        {
            var x = nameLabelWidth < width ? width : 0.5f * (width + nameLabelWidth);
            rightSideIconRoot.LocalPosition = rightSideIconRoot.LocalPosition with { X = x };
        }
        LayOutRightSide();
    }

    public void SetHpWidthAnniv17Gauge(float width, bool center)
    {
        if (width < 1)
            return;
        if (hpSlider != null)
            hpSlider.FullSize = hpSlider.FullSize with { X = width };
        SetWidth(hpBackground, width);
        SetWidth(hpForeground, width * (hpSlider.Alive()?.Value ?? 1));
        SetWidth(hpFrame, width + hpFrameRim);
    }

    public void SetNameLabelWidth(int width) => nameLabelWidth = width;

    public void SetBC(QorBattleController2? bc) => m_attachBC = bc;

    public void Init(int nameWidth, float hpWidth, AttributeType attrType, QorBuffIconData? buffIconData, int nAttr, QorBattleController2? bc)
    {
        InitRightSide(buffIconData);
        nameLabelWidth = nameWidth;
        SetHpWidth(hpWidth, true);
        SetAttribute(attrType, nAttr);
        InitLeftSide();
        SetHp(IsAnnivGauge ? 0 : 1, AnimeType.None);
        m_attachBC = bc;
    }

    static bool Same(float a, float b) => Math.Abs(a - b) < Math.Max(1e-6f * Math.Max(Math.Abs(a), Math.Abs(b)), 8 * float.Epsilon);

    static void SetWidth(Transform? part, float width)
    {
        if (part != null)
            part.LocalScale = part.LocalScale with { X = width };
    }

    void MoveValue()
    {
        var way = Speed * Time.Frame;
        var shown = hpAnime == AnimeType.Linear ? Math.Max(nowHpPercent, nowDispPercent - way)
            : nowDispPercent + (nowHpPercent - nowDispPercent) * Math.Clamp(way, 0.01f, 1);
        if (nowHpPercent <= 0 && shown < NearlyEmpty)
            shown = 0;
        if (Same(shown, nowHpPercent))
            hpAnime = AnimeType.None;
        if (IsAnnivGauge && hpForeground != null && hpSlider != null)
            hpForeground.Object.SetActive(hpSlider.Value > 0);
        ShowValue(shown);
    }

    void ShowValue(float shown)
    {
        nowDispPercent = shown;
        hpSlider.Alive()?.Value = shown > 0 && !IsAnnivGauge ? MathF.Max(shown, smallestSeen) : shown;
    }
}
