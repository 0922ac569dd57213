/*
 * Passes on who acts in a turn and when: the princess's orders, the order of shots, changes of
 * form, the second skills of each group and the effects at the turn's end. The start methods and
 * PlaySecondSkill return a routine, and the caller has to run it and decides what follows it.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// Those who act in a turn, under the names by which units and skills ask for them.
public partial class QorBattleManager
{
    public bool LastPrincessOrder => PrincessOrders.WasLast;

    public void SetPrincessOrderUnit(QorPlayerBattleController2? princessOrderUnit) => PrincessOrders.Call(princessOrderUnit);

    public void setPlayerID(int id) => ShotOrder.Choose(id);

    /// <summary>Something else flies on in the place of the unit that was shot.</summary>
    public bool ChangeNowShotPlayera(QorPlayerBattleController2? beforePlayerBattleController,
        QorPlayerBattleController2? afterPlayerBattleController) => Field.PassShot(beforePlayerBattleController, afterPlayerBattleController);

    public QorPlayerBattleController2? GetNextAttackCharacter(QorPlayerBattleController2? pbc, bool checkSupporter) =>
        ShotOrder.NextToStrike(pbc, checkSupporter);

    /// <summary>
    /// IsBattleNpcSkillReady asks the same WaitingSkills, so this comes before it.
    /// </summary>
    internal void BattleNpcSkillSubKickCountInit() => WaitingSkills.MakeReady();

    public bool IsBattleNpcSkillReady() => WaitingSkills.IsOneReady();

    public int GetLatestPlayerOrder() => ShotOrder.Latest;

    /// <summary>A unit of the party gives its place to the form that it turns into.</summary>
    public void SetupTransformPlayer(QorPlayerBattleController2 beforeBc, QorPlayerBattleController2 afterBc, bool invisibleStart,
        string? afterSkillName, float offsetY) => FormChange.Play(beforeBc, afterBc, invisibleStart, afterSkillName, offsetY);

    internal IEnumerator startSupporter2ndSkill() => Supporters.Play();

    internal IEnumerator startPlayer2ndSkill() => Friends.Play();

    internal IEnumerator startEnemy2ndSkill() => Foes.Play();

    internal IEnumerator startGimmick2ndSkill() => Gimmicks.Play();

    /// <summary>
    /// The caller chooses which summons act, whereas the Play routines of the other groups take no
    /// list.
    /// </summary>
    internal IEnumerator startSummon2ndSkill(List<QorSummonBattleController2> summons) => Summons.startSummon2ndSkill(summons);

    internal IEnumerator startEndTurnBuffSkill(TurnEndBuffUnitType group) => TurnEnd.PlayEffects(group);

    internal IEnumerator startAbsorptionDeBuffSkill(TurnEndBuffUnitType group) => TurnEnd.AbsorbEffects(group);

    internal IEnumerator PlaySecondSkill(QorPlayerBattleController2 unit, bool oneMore) => Friends.PlaySecondSkill(unit, oneMore);

    public int GetNextSummonSubAttackOrder(int order) => Summons.NextPlaceIn(order);

    /// <summary>
    /// False for null, for a unit that is no longer alive and for any unit that is not a supporter.
    /// </summary>
    public bool IsThief(QorBattleController2? unit) => unit.Alive() is QorSupporterBattleController2 { m_StealDropItem: true };

    internal void ResetPlayerCharacterSkillSecondForce(bool flg)
    {
        // Goes through the list itself, not a copy as NortifySetupNextWaveState does:
        // ResetSkillSecondForce must not add units to playerUnits or remove them, or the loop
        // throws.
        foreach (var unit in playerUnits)
            unit.Alive()?.ResetSkillSecondForce(flg);
    }
}
