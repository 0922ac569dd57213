/*
 * Shows the result of a score attack: best score, four parts, total and rank. StartStep sets the
 * numbers to zero and locks the next button; Init takes the result from the battle data, prepares
 * the best score and the rank picture, and starts StartNumberEffect. That routine counts the parts
 * in turn, brings in the marks and at last unlocks the button. Init sets isOverScore and isRankS,
 * which decide which marks the routine starts. A separate debug view writes the activity log in
 * each frame.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Results.Windows;

/// <summary>The score of a score attack, counted part by part.</summary>
public partial class QorBattleScoreGUI : NextButtonGUI
{
    const float FirstDelay = 0.5f, PartDelay = 0.2f, RankDelay = 0.5f;

    /// <summary>
    /// Shrinks the rank picture and the mark of a new best to almost nothing before their tweens
    /// run.
    /// </summary>
    static readonly Vector3 hidden = new(0.0001f, 0.0001f, 1);

    /// <summary>Characters, kicks, coins, activity and the total.</summary>
    public QorNumberAnimationGUI[] NumberAnimations = [];

    public Label HighScore;

    /// <summary>The counters know no number below 0.</summary>
    public Label MinusActivityScore, MinusTotalScore;

    public SceneObject? HighScoreObject;

    /// <summary>The mark of a new best: it comes, and then it goes on moving.</summary>
    public ScaleTween? OverHighScoreTweenFirst, OverHighScoreTween;

    public Sprite? RankImgae;
    public ScaleTween? RankSTweenFirst, RankSTween;
    public QorSkillManager2? rankSkillManager;
    public string rankSkillAssetPath = "";

    /// <summary>Shows how the score came about, for balancing.</summary>
    public SceneObject? debugPanel;
    public Label? debugLabel;

    internal bool isOverScore;

    /// <summary>
    /// An empty result until Init brings the real one, so the debug view has something to ask
    /// before that.
    /// </summary>
    UltimateInfo ultimateInfo = new();
    bool isRankS, isDebugUpdate;

    static QorBattleManager Battle => QorBattleManager.Instance;

    protected override BattleMenu Next => BattleMenu.ScoreNext;

    public void Init()
    {
        var run = QorDynamicStatusManager.Instance;
        ultimateInfo = run.BattleData.ultimateInfo;
        HighScore.Text = Grouped(ultimateInfo.HishScore);
        ShowMark(false);
        OverHighScoreTween.Alive()?.Transform.LocalScale = hidden;
        // Keeps a true that was set before. Otherwise only a higher total counts: 5000 after 4000
        // is a new best, 4000 after 4000 isn't.
        isOverScore |= ultimateInfo.HishScore < ultimateInfo.TotalScore;
        HighScoreObject.Alive()?.SetActiveTree(!isOverScore);

        var rank = QorGenericFunction.Instance.GetUltimateScoreRank(run.SelectStageID, ultimateInfo.TotalScore);
        isRankS = rank == UltimateScoreRank.RankS;
        // The lasting movement waits until StartNumberEffect has shown the rank, and starts only
        // for rank S.
        RankSTween.Alive()?.Enabled = false;
        if (RankImgae.Alive() is { } picture)
        {
            picture.SpriteName = rank switch
            {
                UltimateScoreRank.RankS => "ic_rankS_big",
                UltimateScoreRank.RankA => "ic_rankA_big",
                UltimateScoreRank.RankB => "ic_rankB_big",
                _ => "ic_rankC_big",
            };
            picture.Transform.LocalScale = hidden;
        }
        StartRoutine(StartNumberEffect());
    }

    public override void ShowWindow(bool sw)
    {
        if (isDebugUpdate)
            base.ShowWindow(false);
        base.ShowWindow(sw);
    }

    public void ShowDebugPanelOnly()
    {
        if (debugPanel.Alive() is not { } panel || debugLabel.Alive() == null)
            return;
        panel.SetActiveTree(true);
        ShowWindow(true);
        // Follows ShowWindow, so that switching off the score panel has the last word.
        foreach (var part in myPanels ?? [])
        {
            if (part.Name == "ScoreGUIPanel")
                part.Enabled = false;
        }
        // From here on FrameStep refreshes the log, and ShowWindow hides the window before it sets
        // the wanted state.
        isDebugUpdate = true;
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        debugPanel.Alive()?.SetActive(false);
    }

    protected override void StartStep()
    {
        Battle?.battleScoreGUI = this;
        HighScore.Text = MinusActivityScore.Text = MinusTotalScore.Text = "0";
        foreach (var counter in NumberAnimations)
            counter.SetNumber(0, true);
        // Stays locked until StartNumberEffect has run to its end.
        EnableNextButton(false, false);
    }

    protected override void DestructionStep()
    {
        if (Battle?.battleScoreGUI == this)
            Battle.battleScoreGUI = null;
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (isDebugUpdate)
            debugLabel.Alive()?.Text = ultimateInfo.GetTotaleActivityLog();
    }

    static string Grouped(int score) => score.ToString("#,0");

    IEnumerator StartNumberEffect()
    {
        yield return Wait.Seconds(FirstDelay);
        // The order must match NumberAnimations, which needs at least these five entries. With
        // fewer, the indexing below throws and the routine never unlocks the next button.
        int[] parts =
        [
            ultimateInfo.CharacterRatioPoint, ultimateInfo.ZuboCountPoint, ultimateInfo.CoinPoint,
            ultimateInfo.ActivityPoint, ultimateInfo.TotalScore,
        ];
        // Doesn't wait for a counter to finish, only for PartDelay. Five parts after FirstDelay
        // take about 0.5 + 5 * 0.2 = 1.5 seconds; with RankDelay the button is free after about 2.
        for (var i = 0; i < parts.Length; i++)
        {
            // Only the activity (3) and the total (4) have a label for negative numbers.
            Count(NumberAnimations[i], i switch { 3 => MinusActivityScore, 4 => MinusTotalScore, _ => null }, parts[i]);
            yield return Wait.Seconds(PartDelay);
        }
        if (isOverScore)
            ShowMark(true);
        RankSTweenFirst.Alive()?.Enabled = true;
        yield return Wait.Seconds(RankDelay);
        // ShowMark has started the first tween and stopped this one; RankDelay gives the first its
        // time before the lasting movement takes over.
        OverHighScoreTween.Alive()?.Enabled = isOverScore;
        if (isRankS)
        {
            RankSTween.Alive()?.Enabled = true;
            if (rankSkillAssetPath != "")
                rankSkillManager.Alive()?.ExecParallelAssetSkill(rankSkillAssetPath);
        }
        EnableNextButton(true, true);
    }

    /// <summary>
    /// Fills one of two places and blanks the other: -1200 puts -1,200 into the minus label and
    /// empties the counter's label, while 300 empties the minus label and lets the counter run.
    /// </summary>
    static void Count(QorNumberAnimationGUI counter, Label? minus, int score)
    {
        minus.Alive()?.Text = score < 0 ? Grouped(score) : "";
        if (score >= 0)
            counter.SetNumberAnime1(score, true);
        else
            counter.label.Alive()?.Text = "";
    }

    void ShowMark(bool sw)
    {
        // Switches the whole mark, but leaves its lasting movement off in both cases;
        // StartNumberEffect turns that on later.
        OverHighScoreTween.Alive()?.Object.SetActive(sw);
        OverHighScoreTween.Alive()?.Enabled = false;
        if (sw)
            OverHighScoreTweenFirst.Alive()?.Enabled = true;
    }
}
