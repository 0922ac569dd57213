/*
 * Turns from one rotation to another by the ratio mT that Update of the base class advances;
 * getValue interpolates on the sphere and changes no state. The base type alone keeps the
 * inherited getValue, which gives the end rotation at once.
 */
namespace Vantoria.Game.Core.Effects;

/// <summary>A rotation that changes with time. Nothing uses it yet.</summary>
public class QorAnimeQuatBase(string? name, Quaternion startValue, Quaternion endValue, float time, QorAnimeBase.LoopMode loop)
    : QorAnimeBase<Quaternion>(name, startValue, endValue, time, loop);

public class QorAnimeLinearQuat(string? name, Quaternion startValue, Quaternion endValue, float time, QorAnimeBase.LoopMode loop)
    : QorAnimeQuatBase(name, startValue, endValue, time, loop)
{
    public override Quaternion getValue() => Maths.Slerp(mStartValue, mEndValue, mT);
}

public class QorAnimePowQuat(string? name, Quaternion startValue, Quaternion endValue, float time, QorAnimeBase.LoopMode loop)
    : QorAnimeQuatBase(name, startValue, endValue, time, loop)
{
    /// <summary>
    /// At half the time EaseOut yields 0.75, so three quarters of the turn are done.
    /// </summary>
    public override Quaternion getValue() => Maths.Slerp(mStartValue, mEndValue, EaseOut(mT));
}
