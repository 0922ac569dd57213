namespace Vantoria.Game.Core.Effects;

/// <summary>Moves and sizes objects and says when it is done. Nothing uses it yet.</summary>
public static class QorUtilTween
{
    /// <summary>Tweens to a position in world space.</summary>
    public static QorUtilTweenPosition Position(SceneObject target, Vector3 position, float time, EaseType easeType, Action? compleatCallback)
    {
        var tween = target.Child(nameof(QorUtilTweenPosition)).With<QorUtilTweenPosition>();
        tween.Play(target, position, time, easeType, compleatCallback);
        return tween;
    }

    /// <summary>Tweens to a local scale.</summary>
    public static QorUtilTweenScale Scale(SceneObject target, Vector3 scale, float time, EaseType easeType, Action? compleatCallback)
    {
        var tween = target.Child(nameof(QorUtilTweenScale)).With<QorUtilTweenScale>();
        tween.Play(target, scale, time, easeType, compleatCallback);
        return tween;
    }
}
