/*
 * Play notes the start and the way to go, then a tween on the target sends its progress back here,
 * and the end invokes the callback before this component's object is destroyed. QorUtilTween puts
 * that object below the target, so the target itself stays.
 */
namespace Vantoria.Game.Core.Effects;

/// <summary>Moves an object to a place in the world, then destroys its own.</summary>
public class QorUtilTweenPosition : Component
{
    SceneObject target;
    Vector3 originPosition, diffPosition;
    Action? compleatCallback;

    public void Play(SceneObject target, Vector3 position, float time, EaseType easeType, Action? compleatCallback)
    {
        this.target = target;
        this.compleatCallback = compleatCallback;
        originPosition = target.Transform.Position;
        diffPosition = position - originPosition;
        Tween.Value(target, new()
        {
            From = 0f,
            To = 1f,
            Time = time,
            Ease = easeType,
            OnUpdate = nameof(OnupdateTweenPosition),
            OnUpdateTarget = Object,
            OnComplete = nameof(OncompleteTweenPosition),
            OnCompleteTarget = Object,
        });
    }

    /// <summary>
    /// Computed from the noted start, not step by step: from X 2 to 6, a value of 0.5 gives 4.
    /// </summary>
    void OnupdateTweenPosition(float val) => target.Transform.Position = originPosition + diffPosition * val;

    void OncompleteTweenPosition()
    {
        compleatCallback?.Invoke();
        Destroy(Object);
    }
}
