/*
 * Mixes two numbers by the ratio mT that the base class advances in Update, so getValue only reads
 * state and can be called repeatedly within a frame. The subclasses differ only in how they bend
 * mT before Between weighs the two ends with it.
 */
namespace Vantoria.Game.Core.Effects;

/// <summary>A number that changes with time.</summary>
public class QorAnimeFloatBase(string? name, float startValue, float endValue, float time, QorAnimeBase.LoopMode loop)
    : QorAnimeBase<float>(name, startValue, endValue, time, loop)
{
    protected float Between(float t) => mStartValue * (1 - t) + mEndValue * t;
}

public class QorAnimeLinearFloat(string? name, float startValue, float endValue, float time, QorAnimeBase.LoopMode loop)
    : QorAnimeFloatBase(name, startValue, endValue, time, loop)
{
    public override float getValue() => Between(mT);
}

public class QorAnimePowFloat(string? name, float startValue, float endValue, float time, QorAnimeBase.LoopMode loop)
    : QorAnimeFloatBase(name, startValue, endValue, time, loop)
{
    /// <summary>
    /// Halfway through the time, EaseOut gives 0.75, so a curve from 0 to 10 already stands at 7.5.
    /// </summary>
    public override float getValue() => Between(EaseOut(mT));
}

/// <summary>Swings from the middle of its two values to the end value and back.</summary>
public class QorAnimeBlinkFloat(string? name, float startValue, float endValue, float time, QorAnimeBase.LoopMode loop)
    : QorAnimeFloatBase(name, startValue, endValue, time, loop)
{
    /// <summary>
    /// From 0 to 10 this gives 5 at ratio 0, 10 at 0.5 and 5 again at 1.
    /// </summary>
    public override float getValue() => Between(MathF.Sin(mT * MathF.PI) * 0.5f + 0.5f);
}
