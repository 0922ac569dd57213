namespace Vantoria.Game.Core.Effects;

/// <summary>A colour that changes with time.</summary>
public class QorAnimeColorBase(string? name, Color startValue, Color endValue, float time, QorAnimeBase.LoopMode loop)
    : QorAnimeBase<Color>(name, startValue, endValue, time, loop);

public class QorAnimeLinearColor(string? name, Color startValue, Color endValue, float time, QorAnimeBase.LoopMode loop)
    : QorAnimeColorBase(name, startValue, endValue, time, loop)
{
    public override Color getValue() => Maths.Lerp(mStartValue, mEndValue, mT);
}

public class QorAnimePowColor(string? name, Color startValue, Color endValue, float time, QorAnimeBase.LoopMode loop)
    : QorAnimeColorBase(name, startValue, endValue, time, loop)
{
    public override Color getValue() => Maths.Lerp(mStartValue, mEndValue, EaseOut(mT));
}

/// <summary>Leads from the colour that something has now into a lasting change between two others.</summary>
public class QorAnimeLinearPingPongColor(string? name, Color startValue, Color endValue, Color nowValue, float time, QorAnimeBase.LoopMode loop)
    : QorAnimeColorBase(name, startValue, endValue, time, loop)
{
    public Color nowColor = nowValue;

    /// <summary>Progress of the first period, after which only the change itself counts.</summary>
    float nowT;

    public override bool Update()
    {
        var goesOn = base.Update();
        nowT = mIntervalTime <= ShortestTime ? 1 : Math.Clamp((mNowTime - mStartTime) / mIntervalTime, 0, 1);
        return goesOn;
    }

    public override Color getValue() => Maths.Lerp(nowColor, Maths.Lerp(mStartValue, mEndValue, mT), nowT);
}
