/*
 * Lets the bee speak in a balloon and hop at random intervals. InitAlienData stores the planet and
 * its bonus; a tap then starts Speak, which types the text chosen by Line, or closes an open
 * balloon. The field speech holds the typing routine and is null once the text is complete, which
 * is when ChangeTimeText may refresh the countdown. New data, a second tap and the back key all
 * end the speech through Hush.
 */
using System.Collections;

namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>
/// The bee with the ledger. A tap shows the progress towards the planet's bonus stage, its remaining conditions, or its remaining time.
/// </summary>
public class AlienUIManager : Component
{
    const int WayText = 2002465, GatherText = 2002462, OpenText = 2002463, UsedText = 2002474, GatheredText = 2002471;

    const float LetterTime = 0.03f, SlideTime = 0.2f;

    /// <summary>Seconds between two hops.</summary>
    const float ShortestRest = 5, LongestRest = 9;

    public ScaleTween balloon;
    public PositionTween hop;
    public Label uiLabel, uiLabel3;
    public Slider gageObject;

    QorPlanetAreaSelectController? area;
    QorSSSBonusStageInfoClass? bonusInfo;
    Routine? speech;

    /// <summary>
    /// A remaining time of -1 marks the released stage. Without bonusInfo the pattern fails, so
    /// this is false then as well.
    /// </summary>
    bool IsReleased => bonusInfo is { release_remaining_time: -1 };

    bool IsOpen => balloon.Object.Active;

    /// <param name="bonus">Null while the player hasn't reached the bonus stage.</param>
    internal void InitAlienData(QorPlanetAreaSelectController shown, QorSSSBonusStageInfoClass? bonus)
    {
        (area, bonusInfo) = (shown, bonus);
        Object.SetActive(bonus != null || shown.StagesOnTheWay > 0);
        Hush();
    }

    public void PlayEmotionTrigger()
    {
        if (area == null || area.sManager.IsResume || area.sManager.StagePhase != STAGE_PHASE.SELECT_STAGE)
            return;
        if (IsOpen)
            Hush();
        else
            speech = StartRoutine(Speak());
    }

    /// <summary>Every second while the time runs.</summary>
    internal void ChangeTimeText()
    {
        // During typing the label belongs to Speak; writing here would flash the whole line until
        // the next letter cuts it short again.
        if (IsOpen && speech == null && IsReleased)
            uiLabel.Text = Line();
    }

    protected override void EnableStep() => StartRoutine(Hop());

    /// <summary>For the back key. False when it says nothing.</summary>
    internal bool Close()
    {
        var spoke = IsOpen;
        Hush();
        return spoke;
    }

    void Hush()
    {
        // A routine left running would go on writing to the label, and at its end would clear
        // speech even if a newer one had started.
        if (speech != null)
            StopRoutine(speech);
        speech = null;
        balloon.Object.SetActive(false);
    }

    string Line()
    {
        if (bonusInfo == null)
            return Tables.GetText(WayText).Replace("%d", $"{area!.StagesOnTheWay}");
        if (!IsReleased)
            return Tables.GetText(GatherText).Put("%d1", area!.Sweets);
        var left = area!.remineTime;
        // With 5 hours, 3 minutes and 9 seconds left this gives 5:03:09.
        return Tables.GetText(bonusInfo.remaining_challenges_num < 1 ? UsedText : OpenText)
            .Replace("%d", $"{left.hourTime}:{left.minutesTime:00}:{left.secondTime:00}");
    }

    IEnumerator Speak()
    {
        uiLabel.Text = "";
        balloon.Object.SetActive(true);
        balloon.Play();
        hop.Play();
        ShowGathered();
        yield return Wait.Seconds(SlideTime);
        // Taken once, so the length stays fixed while typing; time that passes meanwhile is caught
        // up by the next ChangeTimeText.
        var line = Line();
        for (var letters = 1; letters <= line.Length; letters++)
        {
            uiLabel.Text = line[..letters];
            yield return Wait.Seconds(LetterTime);
        }
        speech = null;
    }

    void ShowGathered()
    {
        uiLabel3.Text = "";
        gageObject.Object.SetActive(bonusInfo != null && !IsReleased);
        if (bonusInfo is not { now_sweets_num: var now, open_need_sweets_num: var needed } || IsReleased)
            return;
        // The cast keeps the fraction: 30 of 40 gives 0.75, while 50 of 40 stops at 1. A need of
        // zero counts as full instead of dividing by it.
        gageObject.Value = needed > 0 ? Math.Min((float)now / needed, 1) : 1;
        uiLabel3.Text = Tables.GetText(GatheredText).Replace("%d1", $"{now:#,0}").Replace("%d2", $"{needed:#,0}");
    }

    IEnumerator Hop()
    {
        while (true)
        {
            yield return Wait.Seconds(Rand.Range(ShortestRest, LongestRest));
            hop.Play();
        }
    }
}
