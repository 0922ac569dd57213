namespace Vantoria.Game.Ui;

/// <summary>Counts to a number in a fixed time, independent of the difference. For template authors; no template uses it yet.</summary>
public class QorNumberAnimation : Component
{
    long StartVal, EndVal, NowRealVal;

    /// <summary>Speed of the count, in units a second.</summary>
    float TimeReal;

    float NowVal;
    int incrementDirection;
    bool isEffect;

    public void SetNum(long val)
    {
        isEffect = false;
        NowVal = StartVal = EndVal = NowRealVal = val;
    }

    /// <param name="total">Such counts would fit into a second.</param>
    public void SetNum(long start, long end, float total)
    {
        (StartVal, EndVal, NowRealVal, NowVal) = (start, end, start, start);
        incrementDirection = start < end ? 1 : -1;
        TimeReal = Math.Abs(end - start) * total;
        isEffect = true;
    }

    public bool GetisEffect() => isEffect;

    public long GetNowRealVal() => NowRealVal;

    protected override void CreationStep() => isEffect = false;

    protected override void FrameStep()
    {
        if (!isEffect)
            return;
        NowVal += Time.Frame * TimeReal * incrementDirection;
        if (StartVal == EndVal || (NowVal - EndVal) * incrementDirection >= 0)
        {
            isEffect = false;
            NowVal = EndVal;
            // Large numbers have more digits than the one that counts.
            NowRealVal = EndVal;
            return;
        }
        NowRealVal = (long)MathF.Ceiling(NowVal);
    }
}
