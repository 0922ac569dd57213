namespace Vantoria.Game.Battle.Results;

/// <summary>The kinds of cut-ins.</summary>
public static class QorBattleResultCutInConst
{
    /// <summary>Event that the cut-in shows.</summary>
    public enum animationTye
    {
        levelUp = 0,
        master = 1,
    }
}
