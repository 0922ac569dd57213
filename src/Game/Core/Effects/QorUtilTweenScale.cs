/*
 * Leaves the sizing to the tween on the target and is told only of its end, where it invokes the
 * callback and then destroys its own object.
 */
namespace Vantoria.Game.Core.Effects;

/// <summary>Sizes an object, then destroys its own.</summary>
public class QorUtilTweenScale : Component
{
    Action? compleatCallback;

    public void Play(SceneObject target, Vector3 scale, float time, EaseType easeType, Action? compleatCallback)
    {
        this.compleatCallback = compleatCallback;
        Tween.Scale(target, new()
        {
            To = scale,
            Time = time,
            Ease = easeType,
            OnComplete = nameof(OncompleteTweenScale),
            OnCompleteTarget = Object,
        });
    }

    /// <summary>
    /// Found by name on this component's object, which OnCompleteTarget names because the tween
    /// runs on another.
    /// </summary>
    void OncompleteTweenScale()
    {
        compleatCallback?.Invoke();
        Destroy(Object);
    }
}
