namespace Vantoria.Game.Battle.Units;

/// <summary>An enemy.</summary>
public partial class QorEnemyBattleController2 : QorBattleController2
{
    /// <summary>Which enemy of the wave it is.</summary>
    internal int popID;

    /// <summary>Comes in by itself, with a long gauge.</summary>
    public bool bossEnemy;

    internal int nowDropCount;
    internal int hpDropCount, deadDropCount, dropCoinValue;

    /// <summary>Its id in the table of enemies.</summary>
    internal int popEnemyID;

    /// <summary>Drops released before the battle was continued.</summary>
    public int OffsetDropCount { get; set; }

    public int GetNowDropCount() => nowDropCount + OffsetDropCount;

    /// <summary>Its parts that were pressed in by hits swell again.</summary>
    public void RecoverySpring() { }

    public void SetDrops(int hpcnt, int deadcnt, int coinvalue)
    {
        (hpDropCount, deadDropCount, dropCoinValue) = (hpcnt, deadcnt, coinvalue);
        nowDropCount = 0;
    }

    public virtual QorBattleHpGUI.HpType GetHpType() => bossEnemy ? QorBattleHpGUI.HpType.Boss : QorBattleHpGUI.HpType.Enemy;

    /// <summary>The unit stands on the stage of a skill preview, for the first time and before each repetition.</summary>
    public virtual void NotifySetupPreView() { }

    public virtual void NotifyReSetupPreView() { }
}
