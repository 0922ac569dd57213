/*
 * Brings a picture and its twin together from mirrored places, hides the twin when it arrives, and
 * then scales and shakes the picture that is left. The base class runs setCutIn, counts the
 * display time and calls DispOff. The arrival of the twin, in completePlaneMove2, starts the
 * waiting phase, and isPlane2MoveEnd keeps the twin hidden from then on. Words run beside this on
 * a delay of their own and are ended in DispOff.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Skills.Words;

/// <summary>A picture and its twin meet from opposite sides; then there is one, which swells and shakes. Words may come with it.</summary>
public class QorSkillBattleCutInElement2 : QorSkillBattleCutInElementBase
{
    const string Shake = "updatePlaneShake";

    /// <summary>The twin.</summary>
    public Renderer? planeRenderer2;

    public QorCutInWordEffect[] wordCutInWordEffect = [];
    public MoveInfo dispPlaneMoveInfo = new();

    /// <summary>Scaling when the two planes have met, and on the way out.</summary>
    public ScaleInfo dsipPlaneWaitScaleInfo = new(), dsipPlaneEndScaleInfo = new();

    public ScaleInfo dsipMaskOnScaleInfo = new(), dsipMaskOffScaleInfo = new();
    public ShakeScaleInfo dsipPlaneWaitShakeScaleInfo = new();

    /// <summary>Seconds until the words begin.</summary>
    public float StartWordEffectTime;

    /// <summary>The two have met.</summary>
    bool isPlane2MoveEnd;

    protected override void CreationStep()
    {
        base.CreationStep();
        CutInTweens.Hide(planeRenderer2.Alive(), dispPlaneOnInfo.planeStartAlpha);
        updateMaskScale(dsipMaskOnScaleInfo.planeStartScale);
        foreach (var word in wordCutInWordEffect)
            word.Alive()?.InitWordEffect();
    }

    protected override void setCutIn()
    {
        // Cleared before the base calls DispOn: a flag left from an earlier run would make
        // updatePlaneAlpha2 ignore the twin's fade, and the twin would stay unseen.
        isPlane2MoveEnd = false;
        base.setCutIn();
        StartRoutine(StartWordEffect());
    }

    public override void DispOn()
    {
        base.DispOn();
        var way = dispPlaneMoveInfo;
        updatePlaneMove(way.planeStartPosition);
        // Negating all axes mirrors the start: (8, 2, 0) for the picture gives (-8, -2, 0) for the
        // twin. Both then move to the same planeEndPosition.
        updatePlaneMove2(-way.planeStartPosition);
        setAlpha(dispPlaneOnInfo, nameof(updatePlaneAlpha2), planeRenderer2.Alive());
        setMove(way.planeEndPosition, way.planeMoveDelayTime, nameof(updatePlaneMove), nameof(completePlaneMove), planeRenderer.Alive(),
            way.planeMoveEaseInType, way.planeMoveTime);
        setMove(way.planeEndPosition, way.planeMoveDelayTime, nameof(updatePlaneMove2), nameof(completePlaneMove2), planeRenderer2.Alive(),
            way.planeMoveEaseInType, way.planeMoveTime);
        setScale(dsipMaskOnScaleInfo, nameof(updateMaskScale), nameof(completeMaskScale), maskRenderer.Alive());
    }

    public override void DispOff()
    {
        // The shake would go on moving the picture while it leaves.
        if (planeRenderer.Alive() is { } plane)
            Tween.Stop(plane.Object, Shake);
        // Puts the picture back where the two met, since a stopped shake can leave it off its
        // place. There is no move out; it leaves by fade and scale alone.
        updatePlaneMove(dispPlaneMoveInfo.planeEndPosition);
        base.DispOff();
        setScale(dsipPlaneEndScaleInfo, nameof(updatePlaneScale), nameof(completeWaitPlaneScale), planeRenderer.Alive());
        setScale(dsipMaskOffScaleInfo, nameof(updateMaskScale), nameof(completeMaskScale), maskRenderer.Alive());
        foreach (var word in wordCutInWordEffect)
            word.Alive()?.End();
    }

    public virtual void updatePlaneMove2(Vector3 value) => planeRenderer2.Alive()?.Transform.LocalPosition = value;

    /// <summary>
    /// A fade may outlast the move. With 1 second of fade and 0.3 of move, the updates after the
    /// meeting would switch the hidden twin on again without this check.
    /// </summary>
    public virtual void updatePlaneAlpha2(float value)
    {
        if (!isPlane2MoveEnd)
            CutInTweens.Show(planeRenderer2.Alive(), value);
    }

    public virtual void completePlaneMove2()
    {
        if (MoveState == MOVE_STATE.WAIT)
            return;
        planeRenderer2.Alive()?.Enabled = false;
        isPlane2MoveEnd = true;
        // The display time ran out before the two met. The twin still has to vanish, but the
        // picture is already leaving and must not start to swell or shake.
        if (MoveState == MOVE_STATE.END)
            return;
        MoveState = MOVE_STATE.WAIT;
        if (planeRenderer.Alive() is not { } plane)
            return;
        // Uses the same update name as the scaling in DispOff, which therefore replaces this one
        // if it is still running.
        setScale(dsipPlaneWaitScaleInfo, nameof(updatePlaneScale), nameof(completeWaitPlaneScale), plane);
        CutInTweens.Shake(Object, dsipPlaneWaitShakeScaleInfo, Shake, nameof(completePlaneShake), plane.Object);
    }

    /// <summary>
    /// The delay counts from setCutIn and does not depend on whether the planes have met.
    /// </summary>
    IEnumerator StartWordEffect()
    {
        if (wordCutInWordEffect.Length == 0)
            yield break;
        if (StartWordEffectTime > 0)
            yield return Wait.Seconds(StartWordEffectTime);
        foreach (var word in wordCutInWordEffect)
            word.Alive()?.Begin();
    }

    public class MoveInfo
    {
        /// <summary>The twin begins on the other side of the middle.</summary>
        public Vector3 planeStartPosition;

        public Vector3 planeEndPosition;
        public float planeMoveDelayTime, planeMoveTime;

        /// <summary>Told by templates only.</summary>
        public float planeWaitTime;

        public EaseType planeMoveEaseInType = EaseType.linear;
    }
}
