/*
 * Fades, moves, scales and shakes the renderer that carries the words of a cut-in. The cut-in
 * calls InitWordEffect at creation, Begin when the words are due and End when the picture leaves.
 * Each step hands one of the info fields to Fade, Move or Scale, and these start tweens that call
 * the update methods here by name. The motions of Begin and End share those names, so a leaving
 * motion replaces an entering one that still runs.
 */
using System.Collections;
using static Vantoria.Game.Battle.Skills.Words.QorSkillBattleCutInElementBase;

namespace Vantoria.Game.Battle.Skills.Words;

/// <summary>Words of a cut-in. Each of their motions takes place only when it has a time.</summary>
public class QorCutInWordEffect : Component
{
    /// <summary>Fade time of words that appear all at once, after their delay.</summary>
    const float AtOnce = -1;

    /// <summary>
    /// Names the tween that runs on the object of the words, not on this component's own; starting
    /// and stopping must use the same pair.
    /// </summary>
    const string Shake = "wordShake";

    public Renderer? wordRenderer;
    public MoveInfo dispWordStartMoveInfo = new(), dispWordEndMoveInfo = new();
    public FadeInfo dispWordOnInfo = new(), dispWordOffInfo = new();
    public ScaleInfo dsipWordStartScaleInfo = new(), dsipWordEndScaleInfo = new();
    public ShakeScaleInfo dsipWordShakeScaleInfo = new();

    /// <summary>Seconds for which the words go on shaking while the picture leaves.</summary>
    public float WaitStopShakeTime;

    /// <summary>
    /// Words whose first move has no time keep the place they already have, since Move will not
    /// carry them anywhere either.
    /// </summary>
    public void InitWordEffect()
    {
        CutInTweens.Hide(wordRenderer.Alive(), dispWordOnInfo.planeStartAlpha);
        if (dispWordStartMoveInfo.MoveTime > 0)
            updateWordMove(dispWordStartMoveInfo.StartPosition);
    }

    /// <summary>Starts together with the picture.</summary>
    public void Begin()
    {
        StartFadeEffect();
        StartShakeEffect();
        StartScaleEffect();
        StartMoveEffect();
    }

    public void End()
    {
        StopShakeEffect();
        EndFadeEffect();
        EndScaleEffect();
        EndMoveEffect();
    }

    public void StartFadeEffect() => Fade(dispWordOnInfo);

    void EndFadeEffect() => Fade(dispWordOffInfo);

    void StartMoveEffect() => Move(dispWordStartMoveInfo);

    void EndMoveEffect() => Move(dispWordEndMoveInfo);

    void StartScaleEffect() => Scale(dsipWordStartScaleInfo);

    void EndScaleEffect() => Scale(dsipWordEndScaleInfo);

    void StartShakeEffect()
    {
        if (dsipWordShakeScaleInfo.planeShakeScaleTime > 0 && wordRenderer.Alive() is { } word)
            CutInTweens.Shake(Object, dsipWordShakeScaleInfo, Shake, nameof(completeWordShake), word.Object);
    }

    void StopShakeEffect() => StartRoutine(StartStopShakeEffect());

    /// <summary>
    /// Tweens reach this by name in each frame; below an alpha of 0.01 the renderer is switched
    /// off.
    /// </summary>
    void updateWordAlpha(float value) => CutInTweens.Show(wordRenderer.Alive(), value);

    public virtual void updateWordMove(Vector3 value) => wordRenderer.Alive()?.Transform.LocalPosition = value;

    void updateWordScale(Vector3 value) => wordRenderer.Alive()?.Transform.LocalScale = value;

    public virtual void completeWordMove() { }

    void completeWordScale() { }

    void completeWordShake() { }

    IEnumerator StartStopShakeEffect()
    {
        if (WaitStopShakeTime > 0)
            yield return Wait.Seconds(WaitStopShakeTime);
        // Looked up only after the wait, because the renderer may have been destroyed in the
        // meantime.
        if (wordRenderer.Alive() is { } word)
            Tween.Stop(word.Object, Shake);
    }

    IEnumerator WordAlphaDelay(FadeInfo fadeInfo, Renderer? renderer)
    {
        yield return Wait.Seconds(fadeInfo.planeAlphaDelayTime);
        CutInTweens.Show(renderer.Alive(), fadeInfo.planeeEndAlpha);
    }

    /// <summary>
    /// Picks one of three ways. A time above 0 runs a tween; AtOnce with a delay, say -1 and 0.5,
    /// waits half a second and then sets the end alpha; AtOnce without a delay goes to
    /// CutInTweens.Fade, which sets the end alpha immediately because -1 is below its shortest
    /// time. With 0 nothing happens, so words hidden by InitWordEffect stay hidden.
    /// </summary>
    void Fade(FadeInfo info)
    {
        if (info.planeAlphaTime is not (> 0 or AtOnce) || wordRenderer.Alive() is not { } word)
            return;
        if (info is { planeAlphaTime: AtOnce, planeAlphaDelayTime: > 0 })
            StartRoutine(WordAlphaDelay(info, word));
        else
            CutInTweens.Fade(Object, info, nameof(updateWordAlpha), word);
    }

    /// <summary>
    /// Starts from where the words are now, so an end move that cuts off a start move does not
    /// jump. A time such as 0.005 passes the check but is too short for a tween: CutInTweens.Change
    /// then sets the end position at once and ignores the delay.
    /// </summary>
    void Move(MoveInfo info)
    {
        if (info.MoveTime > 0 && wordRenderer.Alive() is { } word)
        {
            CutInTweens.Change(Object, nameof(updateWordMove), nameof(completeWordMove), word.Transform.LocalPosition,
                info.EndPosition, info.MoveDelayTime,
                info.MoveEaseInType, info.MoveTime);
        }
    }

    void Scale(ScaleInfo info)
    {
        if (info.planeScaleTime > 0 && wordRenderer.Alive() is { } word)
        {
            CutInTweens.Change(Object, nameof(updateWordScale), nameof(completeWordScale), word.Transform.LocalScale, info.planeEndScale,
                info.planeScaleDelayTime,
                info.planeScaleEaseInType, info.planeScaleTime);
        }
    }

    public class MoveInfo
    {
        public Vector3 StartPosition, EndPosition;
        public float MoveDelayTime, MoveTime;
        public EaseType MoveEaseInType = EaseType.linear;
    }
}
