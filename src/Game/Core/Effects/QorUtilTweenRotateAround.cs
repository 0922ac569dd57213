namespace Vantoria.Game.Core.Effects;

/// <summary>
/// Leads the object it sits on around a point: in a circle, or on a spiral into the point or out of it.
/// For template authors; no template uses it yet.
/// </summary>
public class QorUtilTweenRotateAround : Component
{
    readonly Calculation calculation = new();
    Calculation.Data calculationData = new();

    EffectType effectType;
    SceneObject target;
    Vector3 point, angle;
    float speed;
    Action? compleatCallback;

    public enum EffectType
    {
        Circle,

        /// <summary>Into the point.</summary>
        SwirlMin,

        /// <summary>Out of the point.</summary>
        SwirlBig,
    }

    /// <param name="effectType">Circle, or kind of spiral.</param>
    /// <param name="target">The object of this component.</param>
    /// <param name="point">Centre, in the world.</param>
    /// <param name="angle">Axis of a circle; rotation of a spiral's plane in degrees.</param>
    /// <param name="speed">For a circle in degrees a second; for a spiral its total angle in radians.</param>
    /// <param name="time">Seconds.</param>
    /// <param name="easeType">Easing of a spiral.</param>
    /// <param name="compleatCallback">Called at the end.</param>
    public void Play(EffectType effectType, SceneObject target, Vector3 point, Vector3 angle, float speed, float time, EaseType easeType,
        Action? compleatCallback)
    {
        (this.effectType, this.target, this.point, this.angle, this.speed) = (effectType, target, point, angle, speed);
        this.compleatCallback = compleatCallback;

        calculationData = new() { speed = speed, angle = angle };
        if (effectType != EffectType.Circle)
            calculationData.radius = Vector3.Distance(point, target.Transform.Position) / 3;
        calculation.currentRadius = effectType == EffectType.SwirlBig ? 0 : calculationData.radius;

        Tween.Value(target, new()
        {
            From = 0f,
            To = 1f,
            Time = time,
            Ease = easeType,
            OnUpdate = nameof(OnupdateTweenRotateAround),
            OnComplete = nameof(OncompleteTweenRotateAround),
        });
    }

    /// <summary>Destroys only the component, not its object.</summary>
    public void Destroy() => Destroy(this);

    void OnupdateTweenRotateAround(float val)
    {
        if (effectType == EffectType.Circle)
        {
            target.Transform.RotateAround(point, angle, speed * Time.Frame);
            return;
        }
        var t = effectType == EffectType.SwirlMin ? 1 - val : val;
        calculation.currentRadius = calculationData.radius * t;
        target.Transform.Position = point + calculation.Pos(t, calculationData);
    }

    void OncompleteTweenRotateAround() => compleatCallback?.Invoke();

    /// <summary>The spiral.</summary>
    internal class Calculation
    {
        internal float currentRadius;

        /// <summary>Away from the middle; there at 0.</summary>
        internal Vector3 Pos(float elapsedTime, Data data)
        {
            var (sin, cos) = MathF.SinCos(data.speed * elapsedTime);
            return Vector3.Transform(new(currentRadius * sin, 0, currentRadius * cos - currentRadius), Maths.Euler(data.angle));
        }

        internal class Data
        {
            internal float radius = 1, speed = 1;
            internal Vector3 angle;
        }
    }
}
