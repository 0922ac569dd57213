using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// All who have a turn of their own, in the order in which they act.
public partial class QorBattleManager
{
    internal PetTurns Pets => field ??= new(this);
    internal SummonTurns Summons => field ??= new(this);
    SupporterTurns Supporters => field ??= new(this);
    FriendTurns Friends => field ??= new(this);
    FoeTurns Foes => field ??= new(this);
    GimmickTurns Gimmicks => field ??= new(this);

    internal IEnumerator startSupporter2ndSkill() => Supporters.Play();

    internal IEnumerator startPlayer2ndSkill() => Friends.Play();

    internal IEnumerator startEnemy2ndSkill() => Foes.Play();

    internal IEnumerator startGimmick2ndSkill() => Gimmicks.Play();

    internal IEnumerator startSummon2ndSkill(List<QorSummonBattleController2> summons) => Summons.startSummon2ndSkill(summons);

    internal IEnumerator PlaySecondSkill(QorPlayerBattleController2 unit, bool oneMore) => Friends.PlaySecondSkill(unit, oneMore);

    public int GetNextSummonSubAttackOrder(int order) => Summons.NextPlaceIn(order);

    public bool IsThief(QorBattleController2? unit) => unit.Alive() is QorSupporterBattleController2 { m_StealDropItem: true };

    internal void ResetPlayerCharacterSkillSecondForce(bool flg)
    {
        foreach (var unit in playerUnits)
            unit.Alive()?.ResetSkillSecondForce(flg);
    }
}
