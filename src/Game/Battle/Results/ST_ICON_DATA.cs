namespace Vantoria.Game.Battle.Results;

/// <summary>A ball that waits where the stack is no longer seen.</summary>
/// <param name="num">What it shows.</param>
/// <param name="addExp">What it is worth.</param>
/// <param name="rate">By how much drops were increased.</param>
public struct ST_ICON_DATA(int num, int addExp, int rate)
{
    public int num = num, addExp = addExp, rate = rate;
}
