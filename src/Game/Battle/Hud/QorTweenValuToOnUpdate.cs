/*
 * Changes the scale and alpha of Target through value tweens that run on this component's own
 * object. PlayValuTo starts those that are switched on with the values of the fields, while
 * PlayValuToAlpha lets a caller such as DressSkillButton give its own. MakeHash packs the values
 * with the name of the method that Tween.Value calls at each step.
 */
namespace Vantoria.Game.Battle.Hud;

/// <summary>Lets a sign of a skill's button swell and fade, as it was designed or as it is asked to.</summary>
public class QorTweenValuToOnUpdate : Component
{
    public Widget? Target;

    public bool UseScale;
    public EaseType ScaleEaseType = EaseType.linear;
    public Looptype ScaleLooptype;
    public float ScaleFrom, ScaleTo, ScaleTime, ScaleDelay;
    public bool ScaleIsLocal;

    public bool UseAlpha;
    public EaseType AlphaEaseType = EaseType.linear;
    public Looptype AlphaLooptype;
    public float AlphaFrom, AlphaTo, AlphaTime, AlphaDelay;

    /// <summary>
    /// MakeHash casts these to LoopType by number, so the values have to agree with that enum.
    /// </summary>
    public enum Looptype
    {
        Once = 0,
        Loop = 1,
        PingPong = 2,
    }

    public void PlayValuTo()
    {
        if (UseScale)
            PlayValuToScale(ScaleFrom, ScaleTo, ScaleDelay, ScaleTime, ScaleIsLocal, ScaleLooptype, ScaleEaseType);
        if (UseAlpha)
            PlayValuToAlpha(AlphaFrom, AlphaTo, AlphaDelay, AlphaTime, false, AlphaLooptype, AlphaEaseType);
    }

    /// <summary>
    /// The step method is passed by name and has to keep its single float parameter.
    /// </summary>
    void PlayValuToScale(float from, float to, float delay, float time, bool local, Looptype loop, EaseType ease) =>
        Tween.Value(Object, MakeHash(from, to, delay, time, local, loop, ease, nameof(OnScaleValuToUpdate)));

    public void PlayValuToAlpha(float from, float to, float delay, float time, bool local, Looptype loop, EaseType ease) =>
        Tween.Value(Object, MakeHash(from, to, delay, time, local, loop, ease, nameof(OnAlphaValuToUpdate)));

    /// <summary>
    /// Does nothing once Target is gone, so a tween may outlive it.
    /// </summary>
    void OnScaleValuToUpdate(float v) => Target.Alive()?.Transform.LocalScale = new(v, v, 1);

    void OnAlphaValuToUpdate(float v) => Target.Alive()?.Alpha = v;

    static TweenArgs MakeHash(float from, float to, float delay, float time, bool local, Looptype loop, EaseType ease, string step) => new()
    {
        From = from,
        To = to,
        Delay = delay,
        Time = time,
        Local = local,
        Loop = (LoopType)loop,
        Ease = ease,
        OnUpdate = step,
    };
}
