/*
 * Runs the clear window from its registration with the battle to its removal. StartStep registers
 * it, blanks the rate labels and resets the experience; Init later fills in heading, counts,
 * ranking and clear time. StartEvent must follow Init, because it adds the coins to the zeroed
 * counter and to the ranking rows that Init has made. While the window is shown, FrameStep blinks
 * the rates and lets the player climb as those coins are counted.
 */
namespace Vantoria.Game.Battle.Results.Windows;

/// <summary>
/// Shows the rewards of a won battle. The window exists from the battle's start, because it adds up the experience; the battle fills and opens it
/// after the victory.
/// </summary>
public partial class QorBattleClearGUI : QorBattleGUIBase
{
    /// <summary>
    /// From this maximum on, ShowCount uses LabelScale100over, for crowns as well as kicks: "5/99"
    /// has the default scale, "5/100" the other.
    /// </summary>
    const int ManyKicks = 100;

    const int WonText = 2005231, LostText = 2005211, RobbedText = 4000345, MostKicksText = 4000346;

    const int NoTimeText = 2005027, MaxTimeText = 2005028;

    public Label KickLabel, CrownLabel;

    /// <summary>"Hooray!", unless a thief has the loot or a chased boat has held out.</summary>
    public Label Heading;

    /// <summary>Why there can't be more kicks.</summary>
    public Label MostKicks;

    public Sprite? KickSprite, TiaraSprite;
    public QorNumberAnimationGUI coinGUI;

    public Label ClearTimelabel;
    public SceneObject? ClearTimeRoot, NormalImage;

    /// <summary>Slides the window out before the score.</summary>
    public PositionTween? EndTween;

    public Vector3 LabelScaleDefault, LabelScale100over;

    static QorBattleManager Battle => QorBattleManager.Instance;

    static QorBattleData2 BattleRecord => Run.BattleData;

    public void Init(int kickCnt, int kickMax, int crownCnt, int crownMax, bool tiara = false)
    {
        // The order decides: a victory that doesn't count gives RobbedText even in a chase, and
        // LostText needs a chase whose enemies are not all beaten. Without a battle the heading is
        // WonText.
        Heading.Text = Tables.GetText(Battle is null ? WonText : !Battle.Victory.Counts ? RobbedText
            : Run.IsChaseTreasureShipBattle() && !Battle.Field.AreEnemiesBeaten ? LostText : WonText);
        ShowCount(KickLabel, kickCnt, kickMax);
        MostKicks.Text = MissionText.Put(Tables.GetText(MostKicksText), kickMax);
        ShowCount(CrownLabel, crownCnt, crownMax);
        KickSprite.Alive()?.Enabled = true;
        TiaraSprite.Alive()?.Enabled = false;
        // Back to zero, because StartEvent adds to the number that is there.
        coinGUI.SetNumber(0, true);
        foreach (var (subType, label, counter) in RateLabels)
            SetupExpPowLabel(subType, label, counter);
        MakeRanking();
        ShowClearTime();

        dropIncreaseMain.Alive()?.Init(null);
        ShowDropIncrease(false);
        DropIncreaseOpenFlag = false;
        // StartStep has set this flag and retryDispFlag to false; here both get their real value
        // for the battle that was won.
        StageDropIncreaseFlag = CheckStageDropIncreaseOpen();
        dIAfterLabel.Alive()?.Text = "";
        retryDispFlag = CheckRetryButton();
    }

    /// <summary>Counts up the coins of the battle.</summary>
    /// <param name="getRankingCoin">The coins without bets on tiaras.</param>
    public void StartEvent(long getcoin, long getRankingCoin, bool addRanking)
    {
        coinGUI.AddNumberAnime1(getcoin, true);
        if (addRanking)
            AddRankingCoins(getcoin);
    }

    /// <summary>Minutes, seconds and hundredths.</summary>
    public string CreateClearTimeString(float time)
    {
        // The watch may be missing. Then the comparison with MaxTimeCount is false, and the time
        // is printed without an upper limit.
        var watch = Battle?.battleStageCrearTimeGUI;
        if (time <= 0 || watch.Alive()?.GetDisabledClearTimeFlag() == true)
            return Tables.GetText(NoTimeText);
        if (time >= watch.Alive()?.MaxTimeCount)
        {
            // Makes room for the text; ShowClearTime restores 24 before each call, or the smaller
            // size would stay.
            ClearTimelabel.Transform.LocalScale = new(21, 21, 1);
            return Tables.GetText(MaxTimeText);
        }
        // Fractions are cut, not rounded: 83.5 gives 83 seconds, 83 / 60 = 1, 83 % 60 = 23 and 50
        // hundredths, so "01:23:50". Minutes run past 59, as there are no hours.
        var seconds = (int)time;
        return $"{seconds / 60:D2}:{seconds % 60:D2}:{(int)((time - seconds) * 100):D2}";
    }

    /// <summary>
    /// The drop increase is closed on opening and on closing alike, so it never carries over to the
    /// next showing.
    /// </summary>
    public override void ShowWindow(bool sw)
    {
        base.ShowWindow(sw);
        ShowDropIncrease(false);
        DropIncreaseOpenFlag = false;
    }

    public override void ChangeScreenRotation(ScreenRotation sr)
    {
        base.ChangeScreenRotation(sr);
        Object.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
    }

    protected override void StartStep()
    {
        Battle?.battleClearGUI = this;
        // Puts the bonus icon at the tween's starting scale, so that it isn't seen at another size
        // before InitPCBIcon plays the tween.
        if (ticketTween.Alive() is { } tween)
            tween.Transform.LocalScale = tween.From;
        EnableNextButton(false, false);
        foreach (var (_, label, _) in RateLabels)
            label.Text = "";
        ResetExp();
        StageDropIncreaseFlag = retryDispFlag = false;
        stageExp = BattleRecord.GetStageExpValue();
    }

    /// <summary>
    /// Must be paired with DisableStep: the event is static and would otherwise gain one more
    /// handler at each enabling.
    /// </summary>
    protected override void EnableStep() => QorInputManager.inputBackButtonEvent += IgnoreBackButton;

    protected override void DisableStep() => QorInputManager.inputBackButtonEvent -= IgnoreBackButton;

    protected override void DestructionStep()
    {
        // Clears the field only if it still holds this window, so that another one registered
        // since isn't lost.
        if (Battle?.battleClearGUI == this)
            Battle.battleClearGUI = null;
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        // The base step runs in a hidden window too; blinking and climbing wait until it is shown.
        if (!isShow)
            return;
        BlinkRates();
        ClimbRanking();
    }

    /// <summary>An empty handler, because without any handler the back key leaves the game.</summary>
    static void IgnoreBackButton() { }

    void ShowCount(Label label, int count, int max)
    {
        label.Text = $"{count}/{max}";
        label.Transform.LocalScale = max < ManyKicks ? LabelScaleDefault : LabelScale100over;
    }

    /// <summary>
    /// Shows either the time or NormalImage. A missing watch reads as time 0, which
    /// CreateClearTimeString turns into NoTimeText.
    /// </summary>
    void ShowClearTime()
    {
        ClearTimelabel.Transform.LocalScale = new(24, 24, 1);
        var isTimed = Battle is { drawStageClearTimeFlag: true };
        ClearTimeRoot.Alive()?.SetActiveTree(isTimed);
        NormalImage.Alive()?.SetActiveTree(!isTimed);
        if (isTimed)
            ClearTimelabel.Text = CreateClearTimeString(Battle!.battleStageCrearTimeGUI.Alive()?.GetTimeCount() ?? 0);
    }
}
