/*
 * Announces a wave on waveLabel. StartEvent chooses text and colour by the kind of stage and popup
 * and starts labelEvent, or goes to SingWave and labelFadeEvent for song waves; WaitExBossText is
 * a routine for the extra boss that lasts until its sign is gone. Whether the label's object is
 * active serves as the lock: outside song waves, a call that finds it active changes the text but
 * starts no second routine. The event routines switch the object off when they finish, and Init
 * does so at once.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Hud;

/// <summary>Announces a wave.</summary>
public partial class QorWaveLabelGUI : Component
{
    const int FiveWaveStage = 17701;
    /// <summary>
    /// A shorter wait than this means that the text doesn't leave by itself.
    /// </summary>
    const float StaysForGood = 0.01f;

    /// <summary>A stage without words of its own says this.</summary>
    const string NoWords = "主人公";

    public Label? waveLabel;
    public Tweener? labelInTween, labelOutTween;
    public Color waveNormalColor = Color.White, waveBossColor, waveExBossColor, waveExShipBonusColor;

    /// <summary>Seconds that a text stays.</summary>
    public float waitTime, waitExBossTime = 1.5f;

    /// <summary>Tween for song lyrics.</summary>
    public AlphaTween? tweenFade;

    public ScaleTween? tweenScale;

    /// <summary>The words of songs are as wide as the screen.</summary>
    public Anchor? leftEdgeAnchor;

    public QorSubWaveLabelGUI? subWaveLabel;

    /// <summary>Text ids; in all texts "%d" stands for a number.</summary>
    public int waveNormalTextId, waveYatterNormalTextID = 4000167, waveYatterFinalTextID = 4000168, exBossTextID;

    /// <summary>Levels above the party from which on the boss's text warns, and warns more.</summary>
    public int lvDifferenceLow = 5, lvDifferenceHigh = 10;

    public Color colorLvDifferenceLow, colorLvDifferenceHigh;

    /// <summary>Design units; the second one is for a wave about which something more is told.</summary>
    public float letterSize, smallLetterSize, songLetterSize;

    /// <summary>What the words stand on. It keeps its size.</summary>
    public Transform? cloth;

    /// <summary>Design units by which it passes lower on an upright screen, where the ground lies so much deeper.</summary>
    public float uprightDrop;

    /// <summary>
    /// Goes false when the text begins to leave, about a second before the label is switched off.
    /// </summary>
    internal bool isViewing;

    bool dispFlag;

    public bool IsViewing => isViewing;

    /// <summary>Also while it leaves.</summary>
    internal bool IsSeen => isViewing || labelOutTween.Alive()?.Enabled == true;

    static QorDataTableManager? Tables => QorDataTableManager.Instance.Alive();

    static QorStage2? Stage => QorBattleManager.Instance.Alive()?.nowStageScr.Alive();

    static QorWaveStageExtensionData? Extension => QorBattleManager.Instance.Alive()?.nowWaveScr.Alive()?.WaveStageExtensionData.Alive();

    static bool IsFiveWaveStage => QorDynamicStatusManager.Instance.Alive()?.SelectStageID == FiveWaveStage;

    /// <summary>The screen may be turned while it passes.</summary>
    protected override void FrameStep()
    {
        // Only Y is written, so X and Z stay as others set them.
        if (waveLabel.Alive() is { Object.ActiveSelf: true } label)
            label.Transform.LocalPosition = label.Transform.LocalPosition with { Y = QorSceneManager.IsUpright ? -uprightDrop : 0 };
    }

    public void Init()
    {
        subWaveLabel.Alive()?.Init();
        waveLabel.Alive()?.Object.SetActive(false);
        isViewing = false;
    }

    /// <param name="waveNo">From 1.</param>
    public void StartEvent(QorStage2.WavePopupType popType, int waveNo)
    {
        // The id of the extra boss's text is needed for all waves here, not only for that boss.
        if (waveLabel == null || exBossTextID <= 0)
            return;
        var text = TextOf(waveNormalTextId);
        // Wave 5 takes the final text, the others the normal one; if that text is empty, the usual
        // wave text stays.
        if (IsFiveWaveStage && TextOf(waveNo == 5 ? waveYatterFinalTextID : waveYatterNormalTextID) is { Length: > 0 } other)
            text = other;
        switch (Stage?.battleWaveType)
        {
            case BattleWaveType.HatsuneMiku:
                SingWave(waveLabel);
                return;
            // A text of the stage's own is shown for every popup type, and the label keeps its
            // present size and line count. Without one, only Normal popups get past the next case,
            // to the default.
            case BattleWaveType.Lupin when Stage.customWaveTelopTextId != 0:
                if (TextOf(Stage.customWaveTelopTextId) is { Length: > 0 } own)
                    text = own;
                break;
            case BattleWaveType.Lupin when popType != QorStage2.WavePopupType.Normal:
                return;
            default:
                BeginLine(waveLabel);
                break;
        }
        // Filled in before the additional text is added, so a "%d" in that one stays as it is.
        waveLabel.Text = Fill(text, waveNo);
        waveLabel.Color = popType switch
        {
            QorStage2.WavePopupType.Normal => waveNormalColor,
            QorStage2.WavePopupType.Boss => waveBossColor,
            QorStage2.WavePopupType.ExBoss => waveExBossColor,
            QorStage2.WavePopupType.ExShipBonus => waveExShipBonusColor,
            _ => waveLabel.Color,
        };
        // Has to follow text and colour, because it may replace both.
        SetAdditionalWaveLabel(waveLabel);
        // The sign is still up: it now shows the new text, and the running routine keeps its own
        // time.
        if (waveLabel.Object.ActiveSelf)
            return;
        waveLabel.Object.SetActive(true);
        StartRoutine(labelEvent(waitTime));
    }

    public IEnumerator WaitExBossText(int myLv, int bossLv)
    {
        isViewing = true;
        if (waveLabel != null)
        {
            BeginLine(waveLabel);
            waveLabel.Text = Fill(TextOf(exBossTextID), bossLv);
            // With the default limits and a party of level 50, a boss of 54 is white, one of 55
            // gets the low colour and one of 60 the high one. The higher limit is tested first,
            // since such a boss passes both.
            var more = bossLv - myLv;
            waveLabel.Color = more >= lvDifferenceHigh ? colorLvDifferenceHigh : more >= lvDifferenceLow ? colorLvDifferenceLow : Color.White;
            SetAdditionalWaveLabel(waveLabel);
            if (!waveLabel.Object.ActiveSelf)
            {
                waveLabel.Object.SetActive(true);
                // Lasts for the wait and the second in which the sign leaves. If the sign was up
                // already, the routine ends without waiting.
                yield return StartRoutine(labelEvent(waitExBossTime));
            }
        }
        isViewing = false;
    }

    public bool ExistsAdditionalWaveLabelText() => Extension?.ExistsAdditionalWaveLabelText() == true;

    /// <summary>The stage of a hunt doesn't know whom the player has chosen.</summary>
    public string GetAdditionalWaveLabelText() =>
        Run.Alive()?.subjugationData.IsSubjugation() == true
            && TextOf(Tables?.GetIntFromLabel("mst_subjugation_enemys", Run.Hunt.Enemy, "enemyname_text_id") ?? 0) is { Length: > 0 } hunted
            ? hunted : Extension?.GetAdditionalWaveLabelText() ?? "";

    public bool IsStartLineBreakAdditionalWaveLabelText() => Extension?.IsStartLineBreakAdditionalWaveLabelText == true;

    Color GetAdditionalWaveLabelTextColor() => Extension?.AdditionalWaveLabelTextColor ?? Color.White;

    /// <summary>Shows the wave's additional text; before a boss only that text.</summary>
    void SetAdditionalWaveLabel(Label? label)
    {
        if (label == null || IsFiveWaveStage || Stage?.battleWaveType is BattleWaveType.Lupin or BattleWaveType.HatsuneMiku
            || !ExistsAdditionalWaveLabelText() || GetAdditionalWaveLabelText() is not { Length: > 0 } more)
        {
            return;
        }
        label.ColorCodes = true;
        if (Stage?.wavePopupType == QorStage2.WavePopupType.Boss)
        {
            // Replaces the wave's text, where the other branches add to it.
            label.Text = more;
        }
        else if (IsStartLineBreakAdditionalWaveLabelText())
        {
            SetLetterSize(label, smallLetterSize);
            // Makes room for the added line; BeginLine sets the count back to 1 for the next sign.
            label.MaxLines++;
            label.Text += "\n" + more;
        }
        else
        {
            label.Text += more;
        }
        label.Color = GetAdditionalWaveLabelTextColor();
    }

    /// <summary>The sign before may have had more lines.</summary>
    void BeginLine(Label label)
    {
        SetLetterSize(label, letterSize);
        (label.ColorCodes, label.MaxLines) = (false, 1);
    }

    void SetLetterSize(Label label, float size)
    {
        label.Transform.LocalScale = new(size, size, 1);
        // Undoes the label's scale: at size 40 the cloth gets 1/40, so the product stays 1. The
        // size must therefore not be 0.
        cloth.Alive()?.LocalScale = new(1 / size, 1 / size, 1);
    }

    /// <summary>
    /// A missing table or text becomes an empty string, which callers test by its length.
    /// </summary>
    static string TextOf(int id) => Tables?.GetText(id) ?? "";

    static string Fill(string text, int number) => text.Replace("%d", number.ToString(), StringComparison.OrdinalIgnoreCase);

    void SingWave(Label label)
    {
        // Twice the anchor's distance from the middle: at X −320 the line is 640 wide.
        if (leftEdgeAnchor != null)
            label.LineWidth = (int)(2 * MathF.Abs(leftEdgeAnchor.Transform.LocalPosition.X));
        (label.Color, label.ColorCodes, label.MaxLines) = (Color.White, true, 4);
        label.Transform.LocalScale = new(songLetterSize, songLetterSize, 1);
        // Over the ground as all signs: higher up it covered the faces of those who come in.
        Transform.LocalPosition = Transform.LocalPosition with { X = 0 };
        // Without words, or with the placeholder, the label isn't switched on and no routine
        // starts.
        if (TextOf(Stage!.customWaveTelopTextId) is not { Length: > 0 } words || words == NoWords)
            return;
        label.Text = words;
        label.Object.SetActive(true);
        StartRoutine(labelFadeEvent(waitTime));
    }

    IEnumerator labelEvent(float wtime)
    {
        isViewing = true;
        labelInTween.Alive()?.Restart();
        // Holds the text for as long as dispFlag is set.
        if (wtime < StaysForGood)
        {
            dispFlag = true;
            while (dispFlag)
                yield return null;
        }
        yield return Wait.Seconds(wtime);
        labelOutTween.Alive()?.Restart();
        // Cleared before the last second, so that callers needn't wait for the way out; IsSeen
        // covers that time.
        isViewing = false;
        yield return Wait.Seconds(1);
        waveLabel.Alive()?.Object.SetActive(false);
    }

    IEnumerator labelFadeEvent(float wtime)
    {
        subWaveLabel.Alive()?.Init();
        isViewing = true;
        // Switched off so that they don't work on the label along with the fade.
        foreach (var tween in (Tweener?[])[labelInTween, labelOutTween])
        {
            if (tween != null)
                tween.Enabled = false;
        }
        tweenFade.Alive()?.Play();
        tweenScale.Alive()?.Play();
        // The words stay, and isViewing stays true until something like Init clears it.
        if (wtime < StaysForGood)
            yield break;
        // The time is fixed; wtime only decides whether the words leave at all.
        yield return Wait.Seconds(2);
        tweenFade.Alive()?.Play(false);
        isViewing = false;
        yield return Wait.Seconds(1);
        waveLabel.Alive()?.Object.SetActive(false);
        // Other words come without fading.
        tweenFade.Alive()?.Sample(1, finished: true);
        // Comes after the label is hidden, so the jump in size isn't seen.
        tweenScale.Alive()?.Reset();
    }
}
