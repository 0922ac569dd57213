namespace Vantoria.Game.Battle.Units.Traits.Attacks;

/// <summary>
/// A unit's possible targets, in the order in which it attacks them: by distance, again and again. Coins become targets when all enemies
/// are dead.
/// </summary>
[Passing]
public sealed class TargetRow
{
    readonly QorPlayerBattleController2 unit;
    readonly List<QorBattleController2> row = [];
    readonly Comparison<QorBattleController2> order;

    readonly bool fromFarthest;

    /// <summary>1 from the nearest on, -1 from the farthest.</summary>
    int side;

    int last;

    public TargetRow(QorPlayerBattleController2 unit, bool fromFarthest = false)
    {
        (this.unit, this.fromFarthest) = (unit, fromFarthest);
        order = (x, y) => Far(x).CompareTo(Far(y));
    }

    /// <summary>The target at an index; dead ones are skipped. Null when no target is left.</summary>
    public QorBattleController2? At(int place)
    {
        if (place == row.Count || !row.Exists(CanBeHit))
            Gather();
        for (var i = 0; i < row.Count; i++)
        {
            var target = row[(place + i) % row.Count];
            if (!CanBeHit(target))
                continue;
            last = target.GetID();
            return target;
        }
        return null;
    }

    public void Clear()
    {
        row.Clear();
        last = 0;
    }

    internal static List<QorBattleController2> All(QorBattleManager battle) =>
        battle.CheckAliveEnemyCount() > 0 ? battle.enemyUnits : battle.CheckCoinSearch() ? battle.coinUnits : [];

    internal static bool CanBeHit(QorBattleController2? target) =>
        target != null && (target is QorCoinBattleController2 coin ? !coin.isHit : target.IsRunning());

    void Gather()
    {
        row.Clear();
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return;
        foreach (var target in All(battle))
        {
            if (CanBeHit(target))
                row.Add(target);
        }
        // Coins don't come nearer.
        side = fromFarthest && row is [not QorCoinBattleController2, ..] ? -1 : 1;
        row.Sort(order);
    }

    /// <summary>Sort key: the last target comes at the end, and before it those that have not entered the battle yet.</summary>
    (bool, bool, float) Far(QorBattleController2 target) => (target.GetID() == last, target is not QorCoinBattleController2 && !target.IsBattle(),
        side * Vector3.DistanceSquared(unit.GetTargetPoint() with { X = 0 }, target.GetTargetPoint() with { X = 0 }));
}
