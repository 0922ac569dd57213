using System.Collections;

namespace Vantoria.Game.Battle.Manager;

/// <summary>Units of the wave that was won. They stay on their stage until the camera has left it.</summary>
internal sealed class FormerWave(QorBattleManager battle)
{
    readonly List<QorBattleController2>
        enemies = [.. battle.enemyUnits], supporters = [.. battle.supporterUnits], gimmicks = [.. battle.gimmickUnits],
        coins = [.. battle.coinUnits], items = [.. battle.itemUnits], summons = [.. battle.summonUnits];

    readonly QorBattleHpManagerGUI? gauges = battle.battleHpManagerGUI;

    /// <summary>In the order in which they go.</summary>
    List<QorBattleController2>[] Kinds => [enemies, supporters, gimmicks, coins, items, summons];

    /// <summary>One kind a frame, as destroying many takes time.</summary>
    public IEnumerator Remove()
    {
        foreach (var units in Kinds)
            yield return Remove(units);
    }

    /// <summary>Clears the place for a wave that comes to the same stage.</summary>
    public IEnumerator RemoveObstacles()
    {
        yield return Remove(gimmicks);
        yield return Remove(summons);
    }

    public void RemoveNow()
    {
        foreach (var enemy in enemies)
            enemy.Alive()?.DestroyPartsObject();
        foreach (var unit in Kinds.SelectMany(units => units))
        {
            if (unit.Alive() != null)
                Objects.Destroy(unit.Object);
        }
    }

    IEnumerator Remove(List<QorBattleController2> units)
    {
        var haveGauges = units == enemies || units == supporters;
        foreach (var unit in units)
        {
            if (unit.Alive() == null)
                continue;
            if (haveGauges)
            {
                gauges.Alive()?.DelCharacterHp(unit.GetID());
                unit.DestroyPartsObject();
            }
            Objects.Destroy(unit.Object);
        }
        units.Clear();
        yield return null;
    }
}
