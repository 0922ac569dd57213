namespace Vantoria.Game.Battle.Results;

/// <summary>A ball for which the stack has no visible place yet.</summary>
/// <param name="num">Number on the ball.</param>
/// <param name="addExp">Experience.</param>
/// <param name="rate">Factor by which drops were increased.</param>
public struct ST_ICON_DATA(int num, int addExp, int rate)
{
    public int num = num, addExp = addExp, rate = rate;
}
