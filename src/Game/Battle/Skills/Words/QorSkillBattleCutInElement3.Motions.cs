/*
 * Runs one phase of the cut-in at a time and moves on when its last motion ends. Begin starts a
 * motion for each entry that has a living plane, and Carry gives it a carrier and counts it in
 * motionsLeft. Carriers report to completePlaneMotion, which at zero clears the phase and calls
 * StartNextEffect; that calls Begin again for WAIT and END. Mask motions use carriers too, but
 * stay out of the count.
 */
using static Vantoria.Game.Battle.Skills.Words.QorSkillBattleCutInElementBase;

namespace Vantoria.Game.Battle.Skills.Words;

// The motions of the phase that plays now. Each one has a carrier of its own, so that several can move one picture and all of them be counted.
public partial class QorSkillBattleCutInElement3
{
    /// <summary>
    /// Holds the counted carriers only, so EndMotions and Pause do not touch those of the mask.
    /// </summary>
    readonly List<QorSkillBattleCutInTarget> carriers = [];

    int motionsLeft;
    bool isPaused;

    /// <summary>Called by carriers, by its name.</summary>
    void completePlaneMotion()
    {
        if (--motionsLeft > 0)
            return;
        // Tweens must be gone before StartNextEffect puts the pictures at their end positions, or
        // a shake could move them off again.
        EndMotions();
        StartNextEffect();
    }

    void Begin(MOVE_STATE state, FadeInfo[] fades, PlaneMoveInfo[] moves, ScaleInfo[] scales, ShakeScaleInfo[] shakes)
    {
        EndMotions();
        // One more than there are, until all have begun: some are over at once.
        (MoveState, motionsLeft) = (state, 1);
        for (var i = 0; i < planeRenderer.Length; i++)
        {
            if (planeRenderer[i].Alive() is not { } plane)
                continue;
            if (fades.ElementAtOrDefault(i) is { } fade)
                CutInTweens.Fade(Carry(plane), fade, nameof(QorSkillBattleCutInTarget.updateRendererAlpha), plane,
                    nameof(QorSkillBattleCutInTarget.completeEffect));
            if (moves.ElementAtOrDefault(i) is { } move)
            {
                Change(Carry(plane), nameof(QorSkillBattleCutInTarget.updateRendererMove), plane.Transform.LocalPosition, move.planeEndPosition,
                    move.planeMoveDelayTime, move.planeMoveEaseInType, move.planeMoveTime);
            }
            if (scales.ElementAtOrDefault(i) is { } scale)
                Scale(Carry(plane), plane, scale);
            // The shake runs on the plane itself and the carrier only receives its end. That is
            // why EndMotions and Pause have to go through the planes as well as the carriers.
            if (shakes.ElementAtOrDefault(i) is { } shake)
                CutInTweens.Shake(Carry(plane), shake, "shake", nameof(QorSkillBattleCutInTarget.completeEffect), plane.Object);
        }
        // Takes back the extra one. Two lasting motions raise the count from 1 to 3, this makes it
        // 2, and the second to end starts the next phase. A phase without motions falls from 1 to
        // 0 and is over here. It must stay last, because the next phase may begin inside this call
        // and set the count anew.
        completePlaneMotion();
    }

    /// <summary>The mask goes its own way: nothing waits for it.</summary>
    void Mask(FadeInfo fade, ScaleInfo scale)
    {
        if (maskRenderer.Alive() is not { } mask)
            return;
        CutInTweens.Fade(Carry(mask, ""), fade, nameof(QorSkillBattleCutInTarget.updateRendererAlpha), mask,
            nameof(QorSkillBattleCutInTarget.completeEffect));
        Scale(Carry(mask, ""), mask, scale);
    }

    SceneObject Carry(Renderer plane, string complete = nameof(completePlaneMotion))
    {
        var carrier = new SceneObject("CutInMotion").Add<QorSkillBattleCutInTarget>();
        carrier.SetTarget(Object, complete, "", plane, ownDestroy: true);
        // Planes are hidden at creation, and one without a fade entry has nothing else to switch
        // it on.
        plane.Enabled = true;
        if (complete != "")
        {
            motionsLeft++;
            carriers.Add(carrier);
        }
        return carrier.Object;
    }

    static void Scale(SceneObject carrier, Renderer plane, ScaleInfo scale) => Change(carrier, nameof(QorSkillBattleCutInTarget.updateRendererScale),
        plane.Transform.LocalScale, scale.planeEndScale, scale.planeScaleDelayTime, scale.planeScaleEaseInType, scale.planeScaleTime);

    static void Change(SceneObject carrier, string update, Vector3 from, Vector3 to, float delay, EaseType ease, float time) =>
        CutInTweens.Change(carrier, update, nameof(QorSkillBattleCutInTarget.completeEffect), from, to, delay, ease, time);

    /// <summary>
    /// Leaves no carrier and no tween of the pictures behind. Carriers may already be destroyed,
    /// hence the null check.
    /// </summary>
    void EndMotions()
    {
        foreach (var carrier in carriers)
        {
            if (carrier != null)
                Destroy(carrier.Object);
        }
        carriers.Clear();
        foreach (var plane in planeRenderer)
        {
            if (plane != null)
                Tween.Stop(plane.Object);
        }
    }

    /// <summary>
    /// FrameStep calls this in each frame while isEnabledHitStop is set, so only a change of state
    /// reaches the tweens.
    /// </summary>
    void Pause(bool pauses)
    {
        if (pauses == isPaused)
            return;
        isPaused = pauses;
        foreach (var carrier in carriers)
        {
            if (carrier != null)
                Set(carrier.Object);
        }
        // Shaking moves these planes.
        foreach (var plane in planeRenderer)
        {
            if (plane != null)
                Set(plane.Object);
        }

        void Set(SceneObject moved)
        {
            if (pauses)
                Tween.Pause(moved);
            else
                Tween.Resume(moved);
        }
    }
}
