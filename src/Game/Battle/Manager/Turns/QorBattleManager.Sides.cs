/*
 * Gives the manager separate objects for the actors and phases of a turn, and keeps its own method
 * names as thin forwards to them. An object is made on first access through field ??= and then
 * reused, so whatever state it holds lasts as long as the manager. WaitingSkills and EffectClocks
 * receive only Field, the others the manager itself. Supporters, Foes and Gimmicks are private, so
 * code outside reaches them through the start methods.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// All who act in a turn, in the order in which they do so.
public partial class QorBattleManager
{
    internal FirstTurn FirstTurn => field ??= new(this);
    internal ShotOrder ShotOrder => field ??= new(this);
    internal PrincessOrders PrincessOrders => field ??= new(this);
    internal PlayerTurns PlayerTurns => field ??= new(this);
    /// <summary>
    /// Field is read once, at the first access, so it has to be set by then; this property does not
    /// pick up a later change of it.
    /// </summary>
    internal WaitingSkills WaitingSkills => field ??= new(Field);
    internal FormChange FormChange => field ??= new(this);
    internal PetTurns Pets => field ??= new(this);
    internal SummonTurns Summons => field ??= new(this);
    SupporterTurns Supporters => field ??= new(this);
    internal FriendTurns Friends => field ??= new(this);
    FoeTurns Foes => field ??= new(this);
    GimmickTurns Gimmicks => field ??= new(this);
    internal TurnEnd TurnEnd => field ??= new(this);
    internal FinalSpell FinalSpell => field ??= new(this);
    internal EffectClocks EffectClocks => field ??= new(Field);

    public bool LastPrincessOrder => PrincessOrders.WasLast;

    public void SetPrincessOrderUnit(QorPlayerBattleController2? princessOrderUnit) => PrincessOrders.Call(princessOrderUnit);

    public void setPlayerID(int id) => ShotOrder.Choose(id);

    /// <summary>Something else flies on in the place of the unit that was shot.</summary>
    public bool ChangeNowShotPlayera(QorPlayerBattleController2? beforePlayerBattleController,
        QorPlayerBattleController2? afterPlayerBattleController) => Field.PassShot(beforePlayerBattleController, afterPlayerBattleController);

    public QorPlayerBattleController2? GetNextAttackCharacter(QorPlayerBattleController2? pbc, bool checkSupporter) =>
        ShotOrder.NextToStrike(pbc, checkSupporter);

    internal void BattleNpcSkillSubKickCountInit() => WaitingSkills.MakeReady();

    public bool IsBattleNpcSkillReady() => WaitingSkills.IsOneReady();

    /// <summary>
    /// startPlayer2ndSkill uses this to serve the newest shot's summons first and to pass them over
    /// in its walk through the orders.
    /// </summary>
    public int GetLatestPlayerOrder() => ShotOrder.Latest;

    /// <summary>A unit of the party gives its place to the form that it turns into.</summary>
    public void SetupTransformPlayer(QorPlayerBattleController2 beforeBc, QorPlayerBattleController2 afterBc, bool invisibleStart,
        string? afterSkillName, float offsetY) => FormChange.Play(beforeBc, afterBc, invisibleStart, afterSkillName, offsetY);

    /// <summary>
    /// Returns the enumerator without walking it, as the forwards below do; a caller that drops the
    /// result plays none of its steps.
    /// </summary>
    internal IEnumerator startSupporter2ndSkill() => Supporters.Play();

    internal IEnumerator startPlayer2ndSkill() => Friends.Play();

    internal IEnumerator startEnemy2ndSkill() => Foes.Play();

    internal IEnumerator startGimmick2ndSkill() => Gimmicks.Play();

    internal IEnumerator startSummon2ndSkill(List<QorSummonBattleController2> summons) => Summons.startSummon2ndSkill(summons);

    internal IEnumerator startEndTurnBuffSkill(TurnEndBuffUnitType group) => TurnEnd.PlayEffects(group);

    internal IEnumerator startAbsorptionDeBuffSkill(TurnEndBuffUnitType group) => TurnEnd.AbsorbEffects(group);

    internal IEnumerator PlaySecondSkill(QorPlayerBattleController2 unit, bool oneMore) => Friends.PlaySecondSkill(unit, oneMore);

    public int GetNextSummonSubAttackOrder(int order) => Summons.NextPlaceIn(order);

    /// <summary>
    /// Null, a unit that is gone and a unit of another kind all fail the pattern and give false.
    /// </summary>
    public bool IsThief(QorBattleController2? unit) => unit.Alive() is QorSupporterBattleController2 { m_StealDropItem: true };

    internal void ResetPlayerCharacterSkillSecondForce(bool flg)
    {
        foreach (var unit in playerUnits)
            unit.Alive()?.ResetSkillSecondForce(flg);
    }
}
