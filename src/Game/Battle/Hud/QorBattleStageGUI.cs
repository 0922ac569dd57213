namespace Vantoria.Game.Battle.Hud;

/// <summary>The strip along the upper edge: hit points of the wave, and the items and coins won so far.</summary>
public partial class QorBattleStageGUI : QorBattleGUIBase
{
    const int GaugeName = 4000072;
    const float InFront = -300;

    /// <summary>Seconds for which a line of news is shown.</summary>
    const float NewsTime = 4;

    static readonly Vector3 offScreen = new(0, -3000, 0);

    /// <summary>Hearts; kept off the screen.</summary>
    public Transform? mvpTransform;

    public QorNumberAnimationGUI? mvpGUI;
    public SceneObject? exMessageObject;
    public Transform? exMessageTransform;
    public Label? exMessageLabel;

    /// <summary>The line's height on a screen that lies, and on one that stands.</summary>
    public float exMessageH = 65, exMessageV = 90;

    /// <summary>The damage taken, for the mission to take little.</summary>
    public Label? DamageStockLabel;

    /// <summary>"Wave 2/4" and the like.</summary>
    public Label? waveLabel;

    /// <summary>The whole strip, with its places on a screen that lies, and on one that stands.</summary>
    public Transform? stripTransform;

    public Vector3 stripPlaceH, stripPlaceV;

    /// <summary>0 for no line.</summary>
    int exMessageTextID;

    /// <summary>Time at which the line of <see cref="ShowNews"/> goes; 0 without one.</summary>
    float newsEnd;

    ScreenRotation nowScreenRotation;

    /// <summary>Kinds of gauges of a whole wave.</summary>
    public enum TotalHpGaugeTypes
    {
        Default = 0,
        ReactionRealValue = 1,
        ReactionRatioValue = 2,
    }

    static QorBattleManager? Battle => QorBattleManager.Instance.Alive();

    static bool IsAnnivStage => QorDynamicStatusManager.Instance.Alive()?.IsAnniv17Gauge == true;

    bool IsUpright => nowScreenRotation == ScreenRotation.V
        || nowScreenRotation == ScreenRotation.All && QorSceneManager.IsUpright;

    protected override void StartStep()
    {
        Battle?.battleStageGUI = this;
        coinStartPositionH = WithPlaceOfCoins(coinStartPositionH);
        coinStartPositionV = WithPlaceOfCoins(coinStartPositionV);
        ShowCoins(0);
        mvpGUI.Alive()?.SetNumber(0, true);
        InvisibleExMessage();
        adjustHpWidth();
        adjustBoxPosition();
        adjustLabel();
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        FollowSecondBar();
        nextSwitchTime += Time.Frame;
        if (nextSwitchTime >= iconSwitchTime)
            TurnPage();
        adjustMaxLabel();
        HideSpentCoins();
        // The card of missions covers them at first, and the pause menu later.
        if (newsEnd > 0 && Battle is { battleMenuMissionGUI.isShow: true } or { PauseMenu.IsOpen: true })
            newsEnd = Time.Now + NewsTime;
        if (newsEnd > 0 && Time.Now >= newsEnd)
            InvisibleExMessage();
    }

    protected override void DestructionStep()
    {
        if (Battle is { } battle && battle.battleStageGUI == this)
            battle.battleStageGUI = null;
    }

    /// <summary>Resets the strip for a new battle.</summary>
    /// <param name="mhp">Hit points of all enemies of the wave together.</param>
    /// <param name="crowncount">Number of crowns or tiaras that can be won.</param>
    public void Init(long mhp, long nhp, int crowncount, bool tiara)
    {
        StopRoutines();
        ShowCoins(0);
        mvpGUI.Alive()?.SetNumber(0, true);
        RemoveBoxes();
        maxCrownCount = crowncount;
        (nowKickCount, nowCrownCount, nowDamageCount) = (0, 0, 0);
        setTiara(tiara);
        StartGauge(mhp, nhp, true);
        ShowPresents();
        // Where presents lie on the gauge, it has no room for a name.
        hpGUI.Alive()?.nameLabel.Alive()?.Text = IsAnnivStage ? "" : QorDataTableManager.Instance.Alive()?.GetText(GaugeName) ?? "";
        mvpTransform.Alive()?.LocalPosition = new(-500, -1000, 0);
        isDamageTrialStage = QorDynamicStatusManager.Instance.Alive()?.IsDamageTrialStage() == true;
        adjustHpWidth();
        adjustBoxPosition();
        CalculateBoxPosition();
        UpdateDropItemList();
        damageTransform.Alive()?.Object.SetActive(isDamageTrialStage);
        adjustLabel();
        InitializeTotalHpGauge(maxHp, nowHp);
        TellWave();
    }

    /// <param name="exFlag">Kicks and crowns are counted anew.</param>
    public void NextWave(long mhp, int crowncount, bool exFlag, bool tiara)
    {
        if (exFlag)
            (maxCrownCount, nowKickCount, nowCrownCount) = (crowncount, 0, 0);
        setTiara(tiara);
        StartGauge(mhp, mhp, false);
        RefillPresents();
        adjustLabel();
        nowIconPage = 0;
        CalculateBoxPosition();
        UpdateDropItemList();
        reactionTotalHPGauge.Alive()?.ReSetForNextWave(maxHp, nowHp, totalHpGaugeType, totalHpGaugeValue);
        TellWave();
    }

    public override void ShowWindow(bool sw)
    {
        base.ShowWindow(sw);
        ShowFills(sw);
        if (Battle is { battleMenuMissionGUI.isMissionLowDamageClear: true } battle)
            ShowDamgeStockLabel(sw && !QorDynamicStatusManager.Instance.BattleData.CheckExWave(battle.nowWaveIndex));
    }

    public override void SetActive(bool sw)
    {
        base.SetActive(sw);
        ShowFills(sw);
    }

    public override void setActive(bool sw)
    {
        base.setActive(sw);
        // Made in the battle, they are not among the parts that the window knows.
        boxTransform.Alive()?.Object.SetActive(sw);
        reactionTotalHPGauge.Alive()?.Object.SetActive(sw);
    }

    public override void ChangeScreenRotation(ScreenRotation sr)
    {
        base.ChangeScreenRotation(sr);
        nowScreenRotation = sr;
        (nowIconPage, nextSwitchTime, nowIconPageKickCrown) = (0, 0, KickPage);
        adjustHpWidth();
        adjustBoxPosition();
        CalculateBoxPosition();
        UpdateDropItemList();
        adjustLabel();
        PlaceExMessage();
        adjustExMessageLabel();
    }

    /// <summary>Draws the counters in front of the windows of a win or a defeat, or behind them.</summary>
    public void SetPanelZ(bool front)
    {
        foreach (var panel in myPanels ?? [])
        {
            if (panel != null)
                panel.Transform.LocalPosition = panel.Transform.LocalPosition with { Z = front ? InFront : 0 };
        }
    }

    /// <param name="textid">For a screen that lies; the next one is for a screen that stands.</param>
    public void VisibleExMessage(int textid)
    {
        (exMessageTextID, newsEnd) = (textid, 0);
        adjustExMessageLabel();
    }

    /// <summary>Shows a message about a change in the battle for some seconds.</summary>
    public void ShowNews(string text)
    {
        if (exMessageTextID != 0 || exMessageObject == null)
            return;
        newsEnd = Time.Now + NewsTime;
        ShowExMessage(text);
    }

    public void InvisibleExMessage()
    {
        (exMessageTextID, newsEnd) = (0, 0);
        exMessageObject.Alive()?.SetActive(false);
    }

    public void ShowDamgeStockLabel(bool sw)
    {
        if (DamageStockLabel == null)
            return;
        DamageStockLabel.Object.SetActive(sw);
        if (sw)
            DamageStockLabel.Text = QorDynamicStatusManager.Instance.BattleData.LostHpText();
    }

    void TellWave()
    {
        if (Battle is { } battle && QorDynamicStatusManager.Instance.Alive()?.BattleData is { } record)
            waveLabel.Alive()?.Text = $"{battle.nowWaveIndex + 1} / {record.GetToldWaveCount(battle.nowWaveIndex)}";
    }

    void adjustExMessageLabel()
    {
        if (exMessageTextID != 0)
            ShowExMessage(QorDataTableManager.Instance.Alive()?.GetText(exMessageTextID + (IsUpright ? 1 : 0)) ?? "");
    }

    void ShowExMessage(string text)
    {
        if (exMessageObject == null)
            return;
        PlaceExMessage();
        exMessageLabel.Alive()?.Text = text;
        exMessageObject.SetActive(true);
    }

    void PlaceExMessage() =>
        exMessageTransform.Alive()?.LocalPosition = exMessageTransform!.LocalPosition with { Y = IsUpright ? exMessageV : exMessageH };
}
