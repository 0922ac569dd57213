/*
 * Shows the wave's remaining hit points as a share of maxHp. AddHp and SetHp(long) change nowHp,
 * HpShare turns it into a share, and SetHp(float) moves the front bar at once and notes when the
 * second one is to follow, which FollowSecondBar carries out. Depending on the stage's data,
 * ChooseGauge puts a QorTotalHPGauge in place of the two bars. On an anniversary stage hit points
 * don't move a bar; SetHp(float) then drives the gauge of presents.
 */
namespace Vantoria.Game.Battle.Hud;

// The hit points of the wave: a bar, and a second one behind it that shows the latest loss for a moment.
public partial class QorBattleStageGUI
{
    /// <summary>Seconds after the last change.</summary>
    const float SecondBarDelay = 1;

    public QorBattleHpGUI? hpGUI;

    /// <summary>The bar behind.</summary>
    public QorBattleHpAnimation? hpGUISecondAnimation;

    /// <summary>Part of the screen's width that the gauge leaves to the roulette and the pause button.</summary>
    public float gaugeMarginH = 100, gaugeMarginV = 100;

    public SceneObject? reactionTotalHPGaugeTemplate;

    internal long nowHp;
    internal TotalHpGaugeTypes totalHpGaugeType;
    internal int totalHpGaugeValue;

    [Passing]
    QorBattleHpAnimation.AnimeType SecondAnimeType;
    long maxHp;
    QorTotalHPGauge? reactionTotalHPGauge;

    /// <summary>Time of the second bar's animation; 0 while it stands still.</summary>
    float secondBarTime;

    float secondBarValue;

    /// <summary>Whole points are counted: a foe may stand on with less than one, and the gauge must not tell that all are gone.</summary>
    float HpShare => maxHp < 1 ? 0 : Math.Clamp(Math.Max(nowHp, Battle?.CheckWin() == false ? 1 : 0) / (float)maxHp, 0, 1);

    /// <summary>Below 0 for damage.</summary>
    public void AddHp(long addhp)
    {
        if (addhp == 0 || IsAnnivStage)
            return;
        nowHp = Math.Clamp(nowHp + addhp, 0, maxHp);
        SetHp(HpShare, QorBattleHpAnimation.AnimeType.EaseOut, true);
        reactionTotalHPGauge.Alive()?.AddDamage(addhp);
    }

    /// <summary>Sets the hit points without animation.</summary>
    public void SetHp(long hp)
    {
        // Kept on an anniversary stage as well, and not clamped here; HpShare holds the share
        // between 0 and 1.
        nowHp = hp;
        if (IsAnnivStage)
            return;
        SetHp(HpShare, QorBattleHpAnimation.AnimeType.None, true);
        reactionTotalHPGauge.Alive()?.ResetHp(maxHp, nowHp, totalHpGaugeType, totalHpGaugeValue);
    }

    /// <summary>
    /// HpShare still leaves one point on the bar while CheckWin is false.
    /// </summary>
    public void ForceGageZero() => AddHp(-maxHp);

    /// <param name="enableSecondHpRoutine">The second bar follows later.</param>
    public void SetHp(float percent, QorBattleHpAnimation.AnimeType anime, bool enableSecondHpRoutine)
    {
        if (IsAnnivStage)
        {
            hpGUI.Alive()?.anniv17HpAnimation.Alive()?.SetHp(percent, anime);
            return;
        }
        if (hpGUI.Alive()?.hpAnimation.Alive() is not { } bar)
            return;
        bar.SetHp(percent, anime);
        if (hpGUISecondAnimation == null)
            return;
        SecondAnimeType = anime;
        secondBarValue = percent;
        // Each further call replaces value and time, so quick hits end in one movement: after
        // changes at 10.0 and 10.6 the second bar moves at 11.6, straight to the latest share. A 0
        // cancels a movement that is still waiting.
        secondBarTime = enableSecondHpRoutine ? Time.Now + SecondBarDelay : 0;
        if (!enableSecondHpRoutine)
            hpGUISecondAnimation.SetHp(percent, anime);
    }

    /// <summary>Design units.</summary>
    float GetHpWidth()
    {
        if (QorSceneManager.Instance.Alive()?.uiRoot.Alive() is not { } root)
            return 0;
        // The longer side over the shorter, so at least 1 however the screen is held. For a
        // ManualHeight of 900 on 1600 x 900 with margins of 100, the width is 900 * 16 / 9 - 100 =
        // 1500, or 900 / (16 / 9) - 100 = 406.25 when upright.
        var aspect = Math.Max(Screen.Width, Screen.Height) / (float)Math.Min(Screen.Width, Screen.Height);
        return IsUpright ? root.ManualHeight / aspect - gaugeMarginV : root.ManualHeight * aspect - gaugeMarginH;
    }

    void StartGauge(long most, long now, bool secondBarFollows)
    {
        if (IsAnnivStage)
            return;
        (nowHp, maxHp) = (now, Math.Max(most, 1));
        // Reads the fields set just above; a maximum of at least 1 keeps HpShare from returning 0
        // for an empty total.
        SetHp(HpShare, QorBattleHpAnimation.AnimeType.None, secondBarFollows);
    }

    void FollowSecondBar()
    {
        if (secondBarTime == 0 || Time.Now < secondBarTime)
            return;
        // Cleared first, so each change is played once, however often this is called.
        secondBarTime = 0;
        hpGUISecondAnimation.Alive()?.SetHp(secondBarValue, SecondAnimeType);
    }

    void adjustHpWidth()
    {
        stripTransform.Alive()?.LocalPosition = IsUpright ? stripPlaceV : stripPlaceH;
        var width = GetHpWidth();
        if (hpGUI != null)
        {
            hpGUI.hpAnimation.Alive()?.SetHpWidth(width, false);
            hpGUISecondAnimation.Alive()?.SetHpWidth(width, false);
            hpGUI.SetStageInfoAdjust(width);
            if (hpGUI.nameLabel.Alive()?.Transform is { } name)
                name.LocalPosition = name.LocalPosition with { X = width / 2 };
        }
        reactionTotalHPGauge.Alive()?.AdjustWidth(width);
        PlacePresents(width);
        // The row of icons starts near the gauge's left end: a width of 1000 and an offset of -18
        // give x = -1018.
        if (boxTransform != null)
            boxTransform.LocalPosition = boxTransform.LocalPosition with { X = (IsUpright ? expAndBoxOffsetV : expAndBoxOffsetH) - width };
    }

    void InitializeTotalHpGauge(long most, long now)
    {
        (totalHpGaugeType, totalHpGaugeValue) = (TotalHpGaugeTypes.Default, 0);
        // Without tables or a battle the default type set above stays, and the plain bars are
        // used.
        if (QorDataTableManager.Instance.Alive() is { } tables && Battle is { } battle)
        {
            totalHpGaugeType = (TotalHpGaugeTypes)tables.GetIntFromLabel("stagedatas", battle.nowStageID, "total_hp_gauge_type");
            totalHpGaugeValue = tables.GetIntFromLabel("stagedatas", battle.nowStageID, "total_hp_gauge_value");
        }
        ChooseGauge(most, now);
    }

    internal void ChooseGauge(long most, long now)
    {
        hpGUI.Alive()?.nameLabel.Alive()?.Enabled = !IsAnnivStage;
        if (totalHpGaugeType == TotalHpGaugeTypes.Default)
        {
            Destroy(reactionTotalHPGauge.Alive()?.Object);
            // Forgotten as well as destroyed, so that a later stage with another type builds a new
            // one.
            reactionTotalHPGauge = null;
            SetActiveDefaultTotalHPGauge(!IsAnnivStage);
            return;
        }
        if (reactionTotalHPGauge == null)
            reactionTotalHPGauge = Instantiate(reactionTotalHPGaugeTemplate)?.Get<QorTotalHPGauge>();
        if (reactionTotalHPGauge == null || hpGUI.Alive()?.hpAnimation.Alive() is not { } bar)
            return;
        // The new gauge takes the place of the bar, which is why the bar is needed even though it
        // gets hidden.
        var place = bar.Transform.LocalPosition with { Z = 0 };
        reactionTotalHPGauge.Init(most, now, totalHpGaugeType, totalHpGaugeValue, hpGUI!.Transform, place);
        reactionTotalHPGauge.AdjustWidth(GetHpWidth());
        // Comes last: if the gauge or the bar is missing, the return above leaves the default bars
        // as they were.
        SetActiveDefaultTotalHPGauge(false);
    }

    void SetActiveDefaultTotalHPGauge(bool sw)
    {
        hpGUI.Alive()?.hpAnimation.Alive()?.Object.SetActive(sw);
        hpGUISecondAnimation.Alive()?.Object.SetActive(sw);
        hpGUI.Alive()?.messageBoardTransform.Alive()?.Object.SetActive(sw);
    }

    /// <summary>An empty bar has a fill of no width, of which the edges would still be seen.</summary>
    void ShowFills(bool sw)
    {
        // The second bar's fill goes by the front bar's value, not its own, so both vanish
        // together when the front one is empty.
        var shown = sw && IsFilled(hpGUI.Alive()?.hpAnimation);
        ShowFill(hpGUI.Alive()?.hpAnimation, shown);
        ShowFill(hpGUISecondAnimation, shown);
        ShowFill(hpGUI.Alive()?.anniv17HpAnimation, sw && IsFilled(hpGUI.Alive()?.anniv17HpAnimation));

        static bool IsFilled(QorBattleHpAnimation? bar) => bar.Alive()?.hpSlider.Alive() is { Value: > 0 };
        static void ShowFill(QorBattleHpAnimation? bar, bool on) => bar.Alive()?.hpForeground.Alive()?.Object.SetActive(on);
    }
}
