/*
 * Slides the signs over the first area out of sight when the map leaves it, back when it returns,
 * and removes the bonus explanation after a touch. Map steps and arrivals call UpdateTopDataDraw,
 * which passes a state on to the signs, where true means away. They all end in Play, which has the
 * last word on the direction.
 */
using System.Collections;

namespace Vantoria.Game.Screens.StageMap;

// Signs over the first area, which leave the screen together with it.
public partial class QorStageIconBaseMoveManager
{
    void UpdateTopDataDraw(bool state) => UpdateTopDataDraw(state, force: false);

    public void UpdateSubjugationRootDraw(bool state, bool force)
    {
        // Without force this works only while NowArea is 0. A caller that has already set it to 3
        // must force, or the sign would stay in view.
        if (sManager.SubjugationStageIDList.Count > 0 && (NowArea == 0 || force))
            Play(sManager.SubjugationRootTween, state);
    }

    public void UpdateWorldMapEventBannerDraw(bool state, bool force)
    {
        if (Run.WorldMapBannerDataIDList is { Count: > 0 } && (NowArea == 0 || force))
            Play(sManager.WorldMapEventBannerTween, state);
    }

    public void UpdateArea1AchievementAndDropListButtonDraw(bool state, bool force)
    {
        if ((NowArea == 0 || force) && sManager.AllAreaIconController.TryGetValue(1, out var area))
            Play(area.Area1tPosition, state);
    }

    public void UpdateLV300ExpBonusDraw(bool state, bool force) => Play(sManager.LV300BoardRootTween, state);

    public void StopWaitDisableEventBuffExplanation() => StopRoutine(nameof(WaitDisableEventBuffExplanation));

    void UpdateTopDataDraw(bool state, bool force)
    {
        UpdateSubjugationRootDraw(state, force);
        UpdateWorldMapEventBannerDraw(state, force);
        UpdateArea1AchievementAndDropListButtonDraw(state, force);
        // The state passed in doesn't count here: at index 2 the other signs go, but this one
        // leaves only for the negative indexes of event isles.
        UpdateLV300ExpBonusDraw(NowArea < 0, force);
    }

    void Play(PositionTween? widget, bool away)
    {
        // Leaving works on any map, coming back only on the world map. During FinFrontierTutorial
        // even a call back sends the widget away.
        if (widget != null && (away || sManager.DrawMapType == DRAW_MAP_TYPE.WORLD_MAP))
            widget.Play(away || sManager.sTutorialManager.TutorialsType == TutorialsType2.FinFrontierTutorial);
    }

    void inputTouchUpEvent(Vector2 at)
    {
        if (sManager.EventBuffExplanationScr.Alive() is { IsNew: false })
            StartRoutine(nameof(WaitDisableEventBuffExplanation));
    }

    /// <summary>The explanation of a bonus goes with the next touch. If that opens another one, this is stopped.</summary>
    IEnumerator WaitDisableEventBuffExplanation()
    {
        // Gives whatever the touch opens two frames to stop this routine by its name.
        yield return Wait.FrameEnd;
        yield return Wait.FrameEnd;
        var explanation = sManager.EventBuffExplanationScr;
        if (explanation == null)
            yield break;
        explanation.DisableEventBuffExplanation();
        yield return Wait.Seconds(explanation.AET + 0.01f);
        explanation.Parent.BuffIconType = -1;
        Destroy(sManager.EventBuffExplanationObject);
        (sManager.EventBuffExplanationObject, sManager.EventBuffExplanationScr) = (null, null);
    }
}
