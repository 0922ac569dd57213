/*
 * Gives a rotation between two ends, worked out afresh at each getValue call from the progress mT
 * that the base class keeps. The linear kind feeds mT straight to Slerp; the other passes it
 * through EaseOut first.
 */
namespace Vantoria.Game.Core;

/// <summary>A rotation that changes with time.</summary>
public class QorAnimeQuatBase : QorAnimeBase
{
    public Quaternion mStartValue, mEndValue;

    public QorAnimeQuatBase(string? name, Quaternion startValue, Quaternion endValue, float time, LoopMode loop) : base(name, time, loop)
    {
        mStartValue = startValue;
        mEndValue = endValue;
    }

    /// <summary>
    /// Ignores mT, so a plain instance reports the end rotation from the start.
    /// </summary>
    public virtual Quaternion getValue() => mEndValue;
}

public class QorAnimeLinearQuat(string? name, Quaternion startValue, Quaternion endValue, float time, QorAnimeBase.LoopMode loop)
    : QorAnimeQuatBase(name, startValue, endValue, time, loop)
{
    public override Quaternion getValue() => Maths.Slerp(mStartValue, mEndValue, mT);
}

public class QorAnimePowQuat(string? name, Quaternion startValue, Quaternion endValue, float time, QorAnimeBase.LoopMode loop)
    : QorAnimeQuatBase(name, startValue, endValue, time, loop)
{
    public override Quaternion getValue() => Maths.Slerp(mStartValue, mEndValue, EaseOut(mT));
}
