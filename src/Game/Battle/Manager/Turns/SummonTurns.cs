/*
 * Picks the summons that act with a given attack order and plays their normal skills one after
 * another. The link is atkOrder: ActForOwners copies it from the owner and createSummonAttackList
 * selects by it, so the copy has to be made before the list is built. The list then goes through
 * Play to startSummon2ndSkill, which waits out one summon's interval before the next begins.
 */
using System.Collections;
using static Vantoria.Game.Battle.Manager.Waits;

namespace Vantoria.Game.Battle.Manager;

/// <summary>Units that skills have called. They act in the order of their owners; the last one called is the first.</summary>
internal sealed class SummonTurns(QorBattleManager battle)
{
    /// <param name="battleTurn">Only those with this number of turns; below 0: all.</param>
    public List<QorSummonBattleController2> createSummonAttackList(int order, UnitType ptype, int battleTurn)
    {
        var list = new List<QorSummonBattleController2>();
        foreach (var entry in battle.summonUnits)
        {
            if (entry.Alive() is not QorSummonBattleController2 summon || summon.atkOrder != order || summon.parentUnitType != ptype
                || battleTurn >= 0 && summon.battleTurn != battleTurn)
            {
                continue;
            }
            // Goes in before the first entry with a lower subAttackOrder, so the list stays in
            // falling order and equals keep the order of summonUnits. Places 0, 2, 1 grow to 0,
            // then 2 0, then 2 1 0.
            var place = list.FindIndex(other => other.subAttackOrder < summon.subAttackOrder);
            list.Insert(place < 0 ? list.Count : place, summon);
        }
        return list;
    }

    public int NextPlaceIn(int order)
    {
        // Starting at -1 gives place 0 when the order has no summon yet. With 0 and 2 taken the
        // result is 3: gaps are not filled.
        var last = -1;
        foreach (var entry in battle.summonUnits)
        {
            if (entry.Alive() is QorSummonBattleController2 summon && summon.atkOrder == order)
                last = Math.Max(last, summon.subAttackOrder);
        }
        return last + 1;
    }

    /// <summary>A summon that replaces its owner acts when its owner would.</summary>
    public void ActForOwners()
    {
        foreach (var entry in battle.summonUnits)
        {
            if (entry.Alive() is QorSummonBattleController2 { IsOverWriteObject: true } summon
                && QorSkillPoolManager.Instance.Alive()?.GetBattleController(summon.GetTopOwnerID()) is QorPlayerBattleController2 owner
                && owner.Check2ndSkillExec())
            {
                summon.atkOrder = owner.atkOrder;
            }
        }
    }

    /// <summary>Those of the unit that was just shot.</summary>
    public Routine? PlayThoseOfShot(int order) =>
        battle.StartRoutine(nameof(startSummonSkillByNowShotPlayer), startSummonSkillByNowShotPlayer(order));

    internal IEnumerator startSummonSkillByNowShotPlayer(int attackOrder)
    {
        // The list is fixed before the waits, so a summon that joins during them does not act
        // here.
        var summons = createSummonAttackList(attackOrder, UnitType.Player, -1);
        if (summons.Count == 0)
            yield break;
        yield return battle.Pets.Rest();
        yield return IntervalOf(battle.nowShotPlayer);
        yield return Play(summons);
    }

    public IEnumerator startSummon2ndSkill(List<QorSummonBattleController2> summons)
    {
        foreach (var summon in summons)
        {
            // A summon may have fallen since the list was made, during a wait or through an
            // earlier summon's skill.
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

    public IEnumerator Play(List<QorSummonBattleController2> summons)
    {
        if (summons.Count > 0)
            yield return battle.StartRoutine(nameof(startSummon2ndSkill), startSummon2ndSkill(summons));
    }
}
