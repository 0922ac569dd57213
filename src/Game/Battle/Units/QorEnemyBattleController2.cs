namespace Vantoria.Game.Battle.Units;

/// <summary>An enemy.</summary>
public partial class QorEnemyBattleController2 : QorBattleController2
{
    internal int nowDropCount;

    /// <summary>Its id in the table of enemies.</summary>
    internal int popEnemyID;

    /// <summary>Drops released before the battle was continued.</summary>
    public int OffsetDropCount { get; set; }

    public int GetNowDropCount() => nowDropCount + OffsetDropCount;
}
