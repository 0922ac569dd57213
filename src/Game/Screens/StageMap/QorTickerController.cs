/*
 * Moves one line of news at a time through a clipped strip and goes on to the next when it has
 * left on the left side. SetTicker places a line and starts a tween and a timed wait; when the
 * wait ends, FrameStep takes over the movement. A press stops all three, dragging shifts the line
 * by hand, and letting go hands it back to FrameStep. StartTicker must have filled the lines
 * before anything can run.
 */
using System.Collections;

namespace Vantoria.Game.Screens.StageMap;

/// <summary>Runs lines of news over the map, one after the other. A finger stops and moves them, a tap opens their page.</summary>
public class QorTickerController : Component
{
    /// <summary>Design units a second.</summary>
    const float Speed = 60;

    /// <summary>Seconds until a new line runs.</summary>
    const float Rest = 3;

    /// <summary>Between a line and the ends of the strip.</summary>
    const float TickerSpace = 30;

    public MapBase? sManager;

    /// <summary>Clips the line.</summary>
    public Panel TickerPanel;

    public Label TickerLabel;
    public PositionTween TickerTween;
    public BoxCollider TickerCollider;
    public Sprite TickerBG;

    /// <summary>Brings the next line.</summary>
    public SceneObject TickerInfoButton;

    /// <summary>The line runs; a finger holds it.</summary>
    bool enablesTicker, TapTicker;

    /// <summary>
    /// Indexes lines; it goes back to 0 whenever they are loaded anew.
    /// </summary>
    int NowTickerIndex;

    readonly List<QorTickerClass> lines = [];

    Transform Line => TickerLabel.Transform;

    float HalfWidth => TickerPanel.ClipRange.Z / 2;

    /// <summary>Does nothing when the player has switched off the news.</summary>
    public void SetupTicker()
    {
        InitTicker();
        if (QorOptionSettings.Instance.GetOptionRSS() == 1)
            StartTicker();
        else
            UpdateTickerState(false);
    }

    public void InitTicker()
    {
        enablesTicker = false;
        Stop();
        TickerLabel.Text = "";
    }

    void UpdateTickerState(bool state)
    {
        TickerPanel.Enabled = TickerCollider.Enabled = TickerBG.Enabled = state;
        TickerInfoButton.SetActive(state);
        // This can only switch the movement off. Showing the strip doesn't start it; the end of
        // the wait does.
        enablesTicker &= state;
    }

    public void StartTicker()
    {
        lines.Clear();
        // Missing news data counts as an empty list, which hides the strip.
        lines.AddRange((Run.TickerData ?? []).Tables()
            .Select(line => new QorTickerClass(line.Text("ticker_text") ?? "", line.Text("ticker_url") ?? "")));
        NowTickerIndex = 0;
        UpdateTickerState(lines.Count > 0);
        SetTicker();
    }

    /// <summary>The line glides in from the right and waits to be read.</summary>
    void SetTicker()
    {
        if (lines.Count == 0)
            return;
        TickerLabel.Text = lines[NowTickerIndex].text;
        var place = Line.LocalPosition;
        // With a half width of 300 the line starts at 330, just outside the right edge, and glides
        // to -300, the left edge. Its height is kept.
        TickerTween.From = Line.LocalPosition = place with { X = HalfWidth + TickerSpace };
        TickerTween.To = place with { X = -HalfWidth };
        TickerTween.Restart();
        // A wait left over from the line before would set this one moving too early.
        StopRoutine(nameof(WaitMoveTicker));
        StartRoutine(nameof(WaitMoveTicker));
    }

    void NextTicker()
    {
        // FrameStep must not push the line while the tween moves it.
        enablesTicker = false;
        // Max avoids a division by zero when there are no lines; a single line follows itself.
        NowTickerIndex = (NowTickerIndex + 1) % Math.Max(lines.Count, 1);
        SetTicker();
    }

    public void TapNextTickerButton() => NextTicker();

    public void TapTickerBG()
    {
        // The end of a drag is no tap, and a page isn't opened while the map resumes or a tutorial
        // runs.
        if (!UiInput.IsDrag && lines.Count > 0 && lines[NowTickerIndex] is { HasPage: true, url: var page } && sManager.Alive() is { } map
            && map is not (QorStageSelectManager { IsResume: true } or QorStageSelectManager { sTutorialManager.IsTutorial: true }))
            map.DrawWebView(page);
    }

    public void PressTickerBG()
    {
        (enablesTicker, TapTicker) = (false, true);
        // Ends the glide and the wait too, or they would move the line under the finger.
        Stop();
    }

    public void ChangeScreenRotationStretch()
    {
        if (!TickerPanel.Enabled)
            return;
        // The strip's width may have changed, so the current line begins again from the new right
        // edge.
        InitTicker();
        SetTicker();
    }

    protected override void CreationStep()
    {
        InitTicker();
        UpdateTickerState(false);
    }

    protected override void EnableStep()
    {
        // These events belong to the class, not to an instance, so each handler added here must be
        // removed in DisableStep.
        QorInputManager.inputTouchMoveDeltaEvent += inputTouchMoveDeltaEvent;
        QorInputManager.inputTouchUpEvent += LetGo;
        QorInputManager.inputTouchCancelEvent += LetGo;
    }

    protected override void DisableStep()
    {
        QorInputManager.inputTouchMoveDeltaEvent -= inputTouchMoveDeltaEvent;
        QorInputManager.inputTouchUpEvent -= LetGo;
        QorInputManager.inputTouchCancelEvent -= LetGo;
    }

    protected override void FrameStep()
    {
        if (!enablesTicker)
            return;
        Line.LocalPosition -= new Vector3(Speed * Time.Frame, 0, 0);
        // The line's position is its left end. With a half width of 300 and a text 200 wide at
        // scale 1, the next line comes at -530, when the right end is 30 beyond the edge.
        if (Line.LocalPosition.X <= -HalfWidth - TickerLabel.RelativeSize.X * Line.LocalScale.X - TickerSpace)
            NextTicker();
    }

    void inputTouchMoveDeltaEvent(Vector2 way)
    {
        if (TapTicker && UiInput.IsDrag)
            Line.LocalPosition += new Vector3(QorSceneManager.InUnits(way).X, 0, 0);
    }

    void LetGo(Vector2 at)
    {
        // Touches that didn't begin on the strip are ignored. After a press the line runs on at
        // once, without a new rest.
        if (TapTicker)
            (TapTicker, enablesTicker) = (false, true);
    }

    void Stop()
    {
        TickerTween.Enabled = false;
        StopRoutine(nameof(WaitMoveTicker));
    }

    IEnumerator WaitMoveTicker()
    {
        yield return Wait.Seconds(Rest);
        enablesTicker = true;
    }
}
