namespace Vantoria.Game.Core.Effects;

/// <summary>Turns the passing of frames into a ratio; its families turn the ratio into a number, a rotation or a colour.</summary>
public abstract class QorAnimeBase
{
    /// <summary>Seconds; a shorter curve is at its end with the first update.</summary>
    protected const float ShortestTime = 0.001f;

    public string? mName;
    public float mStartTime, mEndTime;

    /// <summary>The curve's own clock: it only advances when the curve is updated.</summary>
    public float mNowTime;

    public float mIntervalTime;
    public float mT;
    public LoopMode mLoopMode;
    public bool mEnd;

    protected QorAnimeBase(string? name, float time, LoopMode loopmode)
    {
        mLoopMode = loopmode;
        Restart(name, time);
    }

    /// <summary>Behaviour at the end of the animation, when the ratio reaches 1.</summary>
    public enum LoopMode
    {
        None,
        Loop,
        Clamp,
        PingPong,
    }

    /// <summary>Advances the curve; call it once a frame. False once the curve has ended.</summary>
    public virtual bool Update()
    {
        if (mEnd)
            return false;

        mNowTime += Time.Frame;
        var ratio = 1f;
        if (mIntervalTime > ShortestTime)
        {
            ratio = (mNowTime - mStartTime) / mIntervalTime;
            mT = Math.Max(ratio, 0);
            if (ratio < 1)
                return true;
        }

        switch (mLoopMode)
        {
            case LoopMode.PingPong:
                mT = Maths.PingPong(ratio, 1);
                return true;
            case LoopMode.Clamp:
                mT = 1;
                return true;
            case LoopMode.Loop:
                mT = Maths.Repeat(ratio, 1);
                return true;
            default:
                mT = 1;
                mEnd = true;
                return false;
        }
    }

    public bool isEnd() => mEnd;

    public bool CheckName(string? name) => name == mName;

    public float GetRatio() => Math.Clamp(mT, 0, 1);

    protected void Restart(string? name, float time)
    {
        mName = name;
        mStartTime = mNowTime = Time.Now;
        mEndTime = mStartTime + time;
        mIntervalTime = time;
        (mT, mEnd) = (0, false);
    }

    /// <summary>Fast at first, slow at the end.</summary>
    protected static float EaseOut(float t) => 1 - (1 - t) * (1 - t);
}

/// <summary>Leads with time from one value to another.</summary>
public abstract class QorAnimeBase<T>(string? name, T startValue, T endValue, float time, QorAnimeBase.LoopMode loop)
    : QorAnimeBase(name, time, loop)
{
    public T mStartValue = startValue, mEndValue = endValue;

    public virtual T getValue() => mEndValue;

    /// <summary>Serves once more, as if made anew.</summary>
    public void Restart(string? name, T startValue, T endValue, float time)
    {
        (mStartValue, mEndValue) = (startValue, endValue);
        Restart(name, time);
    }
}
