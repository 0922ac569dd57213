using System.Collections;

namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>The bee with the ledger. Tapped, it tells what the planet's bonus stage still needs, or how long it is open.</summary>
public class AlienUIManager : Component
{
    const int GatherText = 2002462, OpenText = 2002463, UsedText = 2002474, GatheredText = 2002471;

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

    bool IsReleased => bonusInfo is { release_remaining_time: -1 };

    bool IsOpen => balloon.Object.Active;

    /// <param name="bonus">Null while the planet has nothing to tell.</param>
    internal void InitAlienData(QorPlanetAreaSelectController shown, QorSSSBonusStageInfoClass? bonus)
    {
        (area, bonusInfo) = (shown, bonus);
        Object.SetActive(bonus != null);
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
        if (IsOpen && speech == null && IsReleased)
            uiLabel.Text = Line();
    }

    protected override void EnableStep() => StartRoutine(Hop());

    void Hush()
    {
        if (speech != null)
            StopRoutine(speech);
        speech = null;
        balloon.Object.SetActive(false);
    }

    string Line()
    {
        if (!IsReleased)
            return Tables.GetText(GatherText).Replace("%d1", area!.Sweets);
        var left = area!.remineTime;
        return Tables.GetText(bonusInfo!.remaining_challenges_num < 1 ? UsedText : OpenText).Replace("%d", $"{left.hourTime}:{left.minutesTime:00}:{left.secondTime:00}");
    }

    IEnumerator Speak()
    {
        uiLabel.Text = "";
        balloon.Object.SetActive(true);
        balloon.Play();
        hop.Play();
        int now = bonusInfo!.now_sweets_num, needed = bonusInfo.open_need_sweets_num;
        gageObject.Object.SetActive(!IsReleased);
        gageObject.Value = needed > 0 ? Math.Min((float)now / needed, 1) : 1;
        uiLabel3.Text = IsReleased ? "" : Tables.GetText(GatheredText).Replace("%d1", $"{now:#,0}").Replace("%d2", $"{needed:#,0}");
        yield return Wait.Seconds(SlideTime);
        var line = Line();
        for (var letters = 1; letters <= line.Length; letters++)
        {
            uiLabel.Text = line[..letters];
            yield return Wait.Seconds(LetterTime);
        }
        speech = null;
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
