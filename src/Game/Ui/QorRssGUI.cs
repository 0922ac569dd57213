/*
 * Scrolls skill texts through a clipped window one after another, or shows them all at once where
 * StandingLines is above 0. SetRSS slides a text in with RSSTween and starts a rest; WaitMoveRSS
 * then sets enablesRSS, FrameStep moves the label left as far as MovePos.X, and NextRSS takes the
 * following text. A press halts this, Drag moves the label, and LetGo lets it run on. Tween,
 * frames and finger all write the label's position, so one has to stop before another takes over.
 */
using System.Collections;

namespace Vantoria.Game.Ui;

/// <summary>A line of text that scrolls through the screen and explains a skill. A finger stops and moves it.</summary>
public partial class QorRssGUI : Component
{
    /// <summary>Design units a second.</summary>
    const float Speed = 120;

    /// <summary>Seconds that a new text can be read before it runs.</summary>
    const float Rest = 3;

    /// <summary>The first clips the text.</summary>
    public Panel[] RSSPanel = [];

    public Collider[] RSSCollider = [];
    public Label RSSLabel;
    public PositionTween RSSTween;

    public Vector3 RSSLabelStartPosH = new(350, -73, 200), RSSLabelEndPosH = new(-280, -73, 200);
    public Vector3 RSSLabelStartPosV = new(350, -73, 200), RSSLabelEndPosV = new(-280, -73, 200);
    public Vector3 RSSLabelScaleH = new(25, 25, 1), RSSLabelScaleV = new(28, 28, 1);

    /// <summary>Margin between the text and the ends of the window.</summary>
    public int TickerSpace = 30;

    /// <summary>The window is as wide as the screen.</summary>
    public bool clipScreenSize;

    public float baseWidthH = 690, baseWidthV = 480, clipDiffH = 10, clipDiffV = 10;

    /// <summary>The band behind the text.</summary>
    public SceneObject? AdBGObject;
    public Vector3 AdBGObject_PosH = new(-1, 180, 0), AdBGObject_PosV = new(-1, 180, 0);
    public float AdBGObject_ScaleV_Y = 50, AbBGObjectOffsetV_X = -1;

    public Sprite? TickerBG;

    /// <summary>Lines that there is room for, so that all texts stand there. 0: they run through one line.</summary>
    public int Lines, UprightLines;

    readonly List<QorRSSClass> RSSList = [];
    int NowRssIndex;

    /// <summary>The text runs; a finger holds it.</summary>
    bool enablesRSS, TapRSS;

    /// <summary>Position at which the text has left the window.</summary>
    Vector3 MovePos = new(0, -73, 200);

    float MoveOffset;
    bool StartRssFlag, InitUpdateRSSState;

    static bool IsPortrait => QorSceneManager.IsUpright;

    int StandingLines => IsPortrait ? UprightLines : Lines;

    public void PressRSSBG()
    {
        if (StandingLines > 0)
            return;
        (enablesRSS, TapRSS, MoveOffset) = (false, true, RSSLabel.Transform.LocalPosition.X);
        // Without this, a rest that is still counting would set enablesRSS under the finger.
        StopText();
    }

    /// <summary>The screens send it when they have turned.</summary>
    public void ChangeScreenRotationStretch()
    {
        // Starting anew works out the clip range and the positions for the new width, from the
        // first text on.
        if (SupporterRSS)
            StartRSS(SupID, SupLV);
        else
            StartRSS();
    }

    public void ChangeScreenRotationStretch(SCREEN_ACPECT aspect) => ChangeScreenRotationStretch();

    /// <summary>
    /// Showing clears InitUpdateRSSState, so that FollowPreview hides the ticker after the preview;
    /// hiding also stops the run.
    /// </summary>
    void UpdateRSSState(bool state)
    {
        if (state)
            InitUpdateRSSState = false;
        else
            enablesRSS = false;
        foreach (var panel in RSSPanel)
            panel.Enabled = state;
        foreach (var area in RSSCollider)
            area.Enabled = state;
        TickerBG.Alive()?.Enabled = state;
    }

    void NextRSS()
    {
        enablesRSS = false;
        // Max keeps the remainder from failing on an empty list. A single text follows itself: (0
        // + 1) % 1 is 0.
        NowRssIndex = (NowRssIndex + 1) % Math.Max(RSSList.Count, 1);
        SetRSS();
    }

    /// <summary>Shows the next text.</summary>
    public void SetRSS()
    {
        if (RSSList.Count == 0)
            return;
        (RSSLabel.LineWidth, RSSLabel.MaxLines, RSSLabel.ShrinkToFit) = (0, 1, false);
        if (StandingLines > 0)
        {
            ShowAll();
            return;
        }
        // RSSList may have been refilled with fewer texts since the last call.
        if (NowRssIndex >= RSSList.Count)
            NowRssIndex = 0;

        RSSLabel.Text = RSSList[NowRssIndex].text;
        // With the default sizes and no clipping to the screen, the upright width is 480 - 10 =
        // 470 and the text slides from 205 to -205. Sideways it is 680, from 385 to -340.
        var width = GetClipRangeWidth(clipScreenSize);
        var (start, end, scale) = IsPortrait
            ? (RSSLabelStartPosV with { X = width / 2 - TickerSpace }, RSSLabelEndPosV with { X = TickerSpace - width / 2 }, RSSLabelScaleV)
            : (RSSLabelStartPosH with { X = baseWidthH / 2 + TickerSpace + 10 },
                RSSLabelEndPosH with { X = (clipScreenSize ? TickerSpace : 0) - width / 2 }, RSSLabelScaleH);
        RSSLabel.Transform.LocalScale = scale;
        RSSLabel.Transform.LocalPosition = start;
        (RSSTween.From, RSSTween.To) = (start, end);
        RSSTween.Restart();
        // The label has to travel its whole scaled width and the margin beyond the end. With end
        // -340, relative width 10 and scale 25 that is -340 - 250 - 30 = -620.
        MovePos.X = end.X - RSSLabel.RelativeSize.X * scale.X - TickerSpace;
        if (AdBGObject.Alive() is { } band)
        {
            band.Transform.LocalPosition = IsPortrait ? AdBGObject_PosV : AdBGObject_PosH;
            if (IsPortrait)
                band.Transform.LocalScale = band.Transform.LocalScale with { X = width + AbBGObjectOffsetV_X, Y = AdBGObject_ScaleV_Y };
        }
        // A rest left from the text before would end too early for this one.
        StopRoutine(nameof(WaitMoveRSS));
        StartRoutine(nameof(WaitMoveRSS));
    }

    /// <summary>
    /// Takes the V scale and position whichever way the screen stands. SetRSS resets line width,
    /// line count and shrinking before it lays out a running text.
    /// </summary>
    void ShowAll()
    {
        StopText();
        enablesRSS = false;
        var width = GetClipRangeWidth(clipScreenSize);
        RSSLabel.Transform.LocalScale = RSSLabelScaleV;
        RSSLabel.Transform.LocalPosition = RSSLabelStartPosV with { X = -width / 2 };
        (RSSLabel.LineWidth, RSSLabel.MaxLines, RSSLabel.ShrinkToFit) = ((int)width, StandingLines, true);
        RSSLabel.Text = string.Join('\n', RSSList.Select(entry => entry.text));
    }

    float GetClipRangeWidth(bool clipScreen)
    {
        if (!clipScreen)
            return IsPortrait ? baseWidthV - clipDiffV : baseWidthH - clipDiffH;
        // The ratio counts as long side over short side: a height of 960 and a ratio of 1.5 give
        // 640 upright and 1440 sideways.
        float height = QorSceneManager.Instance.uiRoot!.ManualHeight, ratio = Rules.Display.Aspect;
        return IsPortrait ? height / ratio : height * ratio;
    }

    void CreateRSSClipRange()
    {
        if (RSSPanel.Length > 0)
            RSSPanel[0].ClipRange = new(0, 0, GetClipRangeWidth(clipScreenSize), 0);
    }

    protected override void EnableStep()
    {
        // DisableStep has to remove the same three handlers, or a disabled ticker would still be
        // called.
        QorInputManager.inputTouchMoveDeltaEvent += Drag;
        QorInputManager.inputTouchUpEvent += LetGo;
        QorInputManager.inputTouchCancelEvent += LetGo;
    }

    protected override void DisableStep()
    {
        QorInputManager.inputTouchMoveDeltaEvent -= Drag;
        QorInputManager.inputTouchUpEvent -= LetGo;
        QorInputManager.inputTouchCancelEvent -= LetGo;
    }

    protected override void FrameStep()
    {
        // FollowPreview comes first because it is what starts a ticker that stands still; with
        // enablesRSS tested before it, a new preview would go unnoticed.
        if (SupID == 0 && !FollowPreview() || !enablesRSS)
            return;
        var text = RSSLabel.Transform;
        text.LocalPosition -= new Vector3(Speed * Time.Frame, 0, 0);
        if (text.LocalPosition.X <= MovePos.X)
            NextRSS();
    }

    void StopText()
    {
        RSSTween.Enabled = false;
        StopRoutine(nameof(WaitMoveRSS));
    }

    void Drag(Vector2 way)
    {
        if (!TapRSS)
            return;
        MoveOffset += QorSceneManager.InUnits(way).X;
        RSSLabel.Transform.LocalPosition = RSSLabel.Transform.LocalPosition with { X = MoveOffset };
    }

    void LetGo(Vector2 at)
    {
        // A touch that did not begin with PressRSSBG is ignored. Otherwise the text runs on at
        // once, without a new rest.
        if (!TapRSS)
            return;
        (TapRSS, enablesRSS) = (false, true);
    }

    IEnumerator WaitMoveRSS()
    {
        // Counts from the start of the slide, not from its end, so the slide has to be over within
        // this time.
        yield return Wait.Seconds(Rest);
        enablesRSS = true;
    }
}
