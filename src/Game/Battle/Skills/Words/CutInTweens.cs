using static Vantoria.Game.Battle.Skills.Words.QorSkillBattleCutInElementBase;

namespace Vantoria.Game.Battle.Skills.Words;

/// <summary>
/// Animates the planes of a cut-in. A tween is named after the operation that it calls in each frame, and replaces a running one with the same name.
/// With a time of 0 the final state is set at once.
/// </summary>
static class CutInTweens
{
    const float Shortest = 0.01f, LeastAlpha = 0.01f;

    /// <summary>A plane that can't be seen is not drawn.</summary>
    public static void Show(Renderer? plane, float alpha)
    {
        if (plane == null)
            return;
        plane.Enabled = alpha >= LeastAlpha;
        if (plane.Enabled)
            Tint(plane, alpha);
    }

    /// <summary>Unseen, with the alpha from which it will fade.</summary>
    public static void Hide(Renderer? plane, float alpha)
    {
        if (plane == null)
            return;
        plane.Enabled = false;
        Tint(plane, alpha);
    }

    public static void Fade(SceneObject owner, FadeInfo info, string update, Renderer plane, string complete = "")
    {
        Tween.Stop(owner, update);
        if (info.planeAlphaTime >= Shortest)
        {
            Start(owner, update, complete, plane.Material.Alive()?.Color.A ?? 0, info.planeeEndAlpha,
                info.planeAlphaDelayTime, info.planeAlphaEaseType,
                info.planeAlphaTime);
            return;
        }
        Show(plane, info.planeeEndAlpha);
        if (complete != "")
            owner.Send(complete);
    }

    /// <summary>A move or a change of size.</summary>
    public static void Change(SceneObject owner, string update, string complete, Vector3 from, Vector3 to, float delay, EaseType ease, float time)
    {
        Tween.Stop(owner, update);
        if (time >= Shortest)
        {
            Start(owner, update, complete, from, to, delay, ease, time);
            return;
        }
        owner.Send(update, to);
        if (complete != "")
            owner.Send(complete);
    }

    public static void Shake(SceneObject owner, ShakeScaleInfo info, string name, string complete, SceneObject shaken)
    {
        Tween.Stop(shaken, name);
        if (info.planeShakeScaleTime >= Shortest)
        {
            Tween.ShakePosition(shaken, new()
            {
                Name = name, To = info.planeShakeScale, Time = info.planeShakeScaleTime, Delay = info.planeShakeScaleDelayTime,
                Loop = info.planeShakeScaleLoopType, Local = true, OnComplete = complete, OnCompleteTarget = owner,
            });
        }
        else if (complete != "")
        {
            owner.Send(complete);
        }
    }

    static void Start(SceneObject owner, string update, string complete, TweenValue from, TweenValue to, float delay, EaseType ease, float time) =>
        Tween.Value(owner,
            new() { Name = update, From = from, To = to, Delay = delay, Time = time, Ease = ease, OnUpdate = update, OnComplete = complete });

    static void Tint(Renderer plane, float alpha)
    {
        if (plane.Material.Alive() is { } material && material.Has("_Color"))
            material.Color = material.Color with { A = alpha };
    }
}
