/*
 * Collects, orders and plays the units that skills have called. createSummonAttackList picks those
 * of one order, side and turn count, and PlaySummons runs such a list one by one through
 * startSummon2ndSkill. Because acting raises battleTurn, a later list for turn 0 leaves out those
 * that have acted.
 */
using System.Collections;
using static Vantoria.Game.Battle.Manager.Waits;

namespace Vantoria.Game.Battle.Manager;

// Units that skills have called. They act in the order of their owners; the last one called is the first.
public partial class QorBattleManager
{
    /// <param name="battleTurn">Only those with this number of turns; below 0: all.</param>
    internal List<QorSummonBattleController2> createSummonAttackList(int order, UnitType ptype, int battleTurn)
    {
        var list = new List<QorSummonBattleController2>();
        foreach (var entry in summonUnits)
        {
            if (entry.Alive() is not QorSummonBattleController2 summon || summon.atkOrder != order || summon.parentUnitType != ptype
                || battleTurn >= 0 && summon.battleTurn != battleTurn)
            {
                continue;
            }
            // Keeps the highest subAttackOrder in front. With 2 and 0 in the list, 1 goes in at
            // index 1; an equal value goes behind the one already there.
            var place = list.FindIndex(other => other.subAttackOrder < summon.subAttackOrder);
            list.Insert(place < 0 ? list.Count : place, summon);
        }
        return list;
    }

    public int GetNextSummonSubAttackOrder(int order)
    {
        // Starting at -1 gives place 0 to the first summon of an order. Places 0 and 3 give 4, so
        // gaps are not filled.
        var last = -1;
        foreach (var entry in summonUnits)
        {
            if (entry.Alive() is QorSummonBattleController2 summon && summon.atkOrder == order)
                last = Math.Max(last, summon.subAttackOrder);
        }
        return last + 1;
    }

    IEnumerator startSummonSkillByNowShotPlayer(int attackOrder)
    {
        var summons = createSummonAttackList(attackOrder, UnitType.Player, -1);
        // Leaving here spares a shot without summons both waits below.
        if (summons.Count == 0)
            yield break;
        yield return WaitForPets();
        yield return IntervalOf(nowShotPlayer);
        yield return PlaySummons(summons);
    }

    internal IEnumerator startSummon2ndSkill(List<QorSummonBattleController2> summons)
    {
        foreach (var summon in summons)
        {
            if (summon.Alive()?.IsRunning() != true)
                continue;
            summon.AddBattleTurn();
            summon.SetNowMode(CharaMode.SecondSkill);
            summon.GoNormalSkill();
            yield return IntervalOf(summon);
            if (summon.Alive()?.CheckDestroy() == true)
                summon.RunDestroy();
            else
                StandBy(summon);
        }
    }

    internal IEnumerator PlaySummons(List<QorSummonBattleController2> summons)
    {
        if (summons.Count > 0)
            yield return StartRoutine(nameof(startSummon2ndSkill), startSummon2ndSkill(summons));
    }
}
