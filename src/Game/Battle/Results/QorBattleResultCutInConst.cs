namespace Vantoria.Game.Battle.Results;

/// <summary>The kinds of cut-ins.</summary>
public static class QorBattleResultCutInConst
{
    /// <summary>What has happened.</summary>
    public enum animationTye
    {
        levelUp = 0,
        master = 1,
    }
}
