namespace Vantoria.Game.Ui;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorNumberAnimation
{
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
}
