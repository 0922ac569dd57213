/*
 * Plays a list of steps on one tween, one sprite or both. Start picks the strength of the hit and
 * shows the first step that fits it; Advance must then be called with the time passed to reach the
 * next ones, and IsOver tells when the last has run out. Before the first Start and after Stop the
 * index stands past the end of the list, so Advance does nothing.
 */
namespace Vantoria.Game.Battle.Hud.Life;

/// <summary>Animation of one part of a gauge when the wave is hit: a list of steps for each strength of a hit.</summary>
public class GaugeMotion
{
    /// <summary>Moves the part.</summary>
    public Tweener? tween;

    /// <summary>Changes its picture instead.</summary>
    public Sprite? picture;

    public GaugeStep[] steps = [];

    QorTotalHPGauge.ActionType kind;
    int next = int.MaxValue;
    float left;

    public bool IsOver => next >= steps.Length && left <= 0;

    public void Start(QorTotalHPGauge.ActionType kind)
    {
        (this.kind, next, left) = (kind, 0, 0);
        Advance(0);
    }

    public void Stop() => (next, left) = (int.MaxValue, 0);

    public void Advance(float time)
    {
        if (IsOver)
            return;
        left -= time;
        // Time overrun comes off the next step: with 0.2 seconds planned and 0.25 passed, left is
        // -0.05, and a step of 0.3 makes it 0.25. Steps for another strength are skipped and take
        // no time.
        while (left <= 0 && next < steps.Length)
        {
            var step = steps[next++];
            if (!step.usageType.Includes(kind))
                continue;
            left += step.duration;
            Show(step);
        }
    }

    static Color ColorOf(Vector3 rgb) => new(rgb.X, rgb.Y, rgb.Z);

    void Show(GaugeStep step)
    {
        if (step.sprite != "")
            picture.Alive()?.SpriteName = step.sprite;
        if (tween == null)
            return;
        if (tween is ScaleTween scale)
            (scale.From, scale.To) = (step.from, step.to);
        else if (tween is PositionTween position)
            (position.From, position.To) = (step.from, step.to);
        else if (tween is RotationTween rotation)
            (rotation.From, rotation.To) = (step.from, step.to);
        else if (tween is AlphaTween alpha)
            (alpha.From, alpha.To) = (step.from.X, step.to.X);
        else if (tween is ColorTween color)
            (color.From, color.To) = (ColorOf(step.from), ColorOf(step.to));
        tween.Duration = step.duration;
        tween.Restart();
    }
}
