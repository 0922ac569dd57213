namespace Vantoria.Game.Battle.Units;

/// <summary>An enemy.</summary>
public partial class QorEnemyBattleController2 : QorBattleController2
{
    /// <summary>Which enemy of the wave it is.</summary>
    internal int popID;

    internal int nowDropCount;
    internal int hpDropCount, deadDropCount, dropCoinValue;

    /// <summary>Its id in the table of enemies.</summary>
    internal int popEnemyID;

    /// <summary>Drops released before the battle was continued.</summary>
    public int OffsetDropCount { get; set; }

    public int GetNowDropCount() => nowDropCount + OffsetDropCount;

    public void SetDrops(int hpcnt, int deadcnt, int coinvalue)
    {
        (hpDropCount, deadDropCount, dropCoinValue) = (hpcnt, deadcnt, coinvalue);
        nowDropCount = 0;
    }
}
