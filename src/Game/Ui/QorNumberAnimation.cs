namespace Vantoria.Game.Ui;

/// <summary>Counts to a number in a fixed time, independent of the difference. For template authors; no template uses it yet.</summary>
public partial class QorNumberAnimation : Component
{
    long StartVal, EndVal, NowRealVal;

    /// <summary>Speed of the count, in units a second.</summary>
    float TimeReal;

    float NowVal;
    int incrementDirection;
    bool isEffect;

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
