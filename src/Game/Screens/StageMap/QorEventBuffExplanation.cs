namespace Vantoria.Game.Screens.StageMap;

/// <summary>A note on a kite's string that explains its bonus.</summary>
public class QorEventBuffExplanation : Component
{
    /// <summary>Seconds in which it closes.</summary>
    public float AET = 0.2f;

    public Label Explanation;
    public ScaleTween Unfolds;

    internal QorWorldMapEventBuffIconBase Parent;

    int openedIn;

    /// <summary>The touch that opened it ends in the same frame or the next.</summary>
    internal bool IsNew => Time.FrameCount <= openedIn + 1;

    /// <summary>By category.</summary>
    internal static readonly int[] ExplanationTextNO =
        [0, 2002201, 2002202, 2002203, 2002204, 2002205, 2002206, 2002241, 2002242, 2002243, 2002313, 2002314, 2002315, 2002489, 2002490];

    /// <param name="place">Where the kite flies: an area, a stage, or an isle with several.</param>
    public void SetExplanation(WorldMapEventBuffLargeCategory bonus, int place)
    {
        openedIn = Time.FrameCount;
        Explanation.Text = TextOf(bonus, place);
        Unfolds.Play();
    }

    /// <summary>A stage with a rule of its own tells it in its own words.</summary>
    internal static string TextOf(WorldMapEventBuffLargeCategory bonus, int place) =>
        bonus == WorldMapEventBuffLargeCategory.Other && Tables.GetIntFromLabel("stagedatas", place, "event_stage_text") is > 0 and var rule
            ? Tables.GetText(rule)
            : Tables.GetText(ExplanationTextNO[(int)bonus]);

    public void DisableEventBuffExplanation() => Unfolds.Play(forward: false);
}
