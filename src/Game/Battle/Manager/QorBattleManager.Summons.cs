/*
 * Declares how the battle manager is asked about summoned units: a list of them for an order, side
 * and turn, the next sub-order, and their skills as routines.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// The turns of summoned units.
public partial class QorBattleManager
{
    internal List<QorSummonBattleController2> createSummonAttackList(int order, UnitType ptype, int battleTurn) => throw new NotImplementedException();

    public int GetNextSummonSubAttackOrder(int order) => throw new NotImplementedException();

    internal IEnumerator startSummonSkillByNowShotPlayer(int attackOrder) => throw new NotImplementedException();

    internal IEnumerator startSummon2ndSkill(List<QorSummonBattleController2> summons) => throw new NotImplementedException();
}
