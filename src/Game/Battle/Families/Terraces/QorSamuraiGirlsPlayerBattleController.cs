/*
 * Runs her attack as a dash through the first target and a second through the next, or back
 * through the same one when no other is found. Targets, movement and skill names come from the
 * body data, so without a body no dash starts. A hit that the body's counter system accepts is
 * refused and may start a counter-attack, which uses the same dashes object; SetOut has to prepare
 * it before each attack. While Attack runs, enemy search is held off.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Willow: Passes through one foe and back through the next. While she waits she does the same to attackers.</summary>
public class QorSamuraiGirlsPlayerBattleController : QorGirlsPlayerBattleController
{
    readonly Dashes dashes = new();

    QorSamuraiGirlsPlayerBodyData? Body => GetAvatar()?.GetAvatarBody()?.Object.Get<QorSamuraiGirlsPlayerBodyData>();

    protected override bool StrikesOn => Attack.IsRunning || base.StrikesOn;

    public override void GoTapSkill(int index) => Attack.Play(StartAttackBySamuraiGirls(index, isTap: true));

    public override void GoNormalSkill(int index, bool isMain) => Attack.Play(StartAttackBySamuraiGirls(index, isTap: false));

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower)
    {
        // A missing body gives null, which also differs from true, so without a living assailant
        // or a body the hit takes the ordinary path.
        if (addDamageData.TopAssailantBc.Alive() is not { } assailant
            || Body?.m_CounterSkillSystem.UseCounterSkill(this, assailant, addDamageData.AttackFeature) != true)
            return base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI,
                addDamageData, modifiedHpPower);
        NotifyBlock(NotifyBlockType.BattleController, addDamageData.Hitpos);
        // The hit is refused during a skill interval too; only the counter-attack is left out
        // then.
        if (!IsSkillInterval())
            Attack.Play(CounterAttackBySamuraiGirls(assailant.GetID(), skillLevel));
        return QorDamageData.Refused(NotifyBlockType.BattleController);
    }

    public override void updateEnemySearch()
    {
        if (!Attack.IsRunning)
            base.updateEnemySearch();
    }

    public override void UpdateDirection(bool instant)
    {
        // A turn with instant set gets through even during an attack; others are dropped until it
        // ends.
        if (instant || !Attack.IsRunning)
            base.UpdateDirection(instant);
    }

    IEnumerator StartAttackBySamuraiGirls(int index, bool isTap)
    {
        if (Body is not { } body)
            yield break;
        SetOut(body);
        if (dashes.Next(body.m_Search1stAttack) is not { } first)
        {
            // Without a target the skill is played where she stands, and its intervalTime keeps
            // the attack open; if no skill comes back, the wait is 0 seconds.
            yield return WaitForSeconds(ExecAssetPoolSkill(body.Get1stSukaSkillName(index), true)?.intervalTime ?? 0);
            yield break;
        }
        yield return dashes.Go(first, body.m_Move1stAttack, body.Get1stAttackSkillName(isTap, index), body.m_SkillTargetSetMode1stAttack);
        yield return PassAgain(body, first, body.Get2ndAttackSkillName(index));
    }

    IEnumerator CounterAttackBySamuraiGirls(int assailant, int level)
    {
        if (Body is not { } body)
            yield break;
        SetOut(body);
        // Only the unit that hit her will do here: when the search has no goal for it, the counter
        // ends without a dash.
        if (dashes.GoalOf(body.m_Search1stAttack, assailant) is not { } first)
            yield break;
        FixedTargetLeftRightTransform(first.Point);
        yield return dashes.Go(first, body.m_Move1stAttack, body.m_CounterSkillSystem.GetCounterSkillName(level), body.m_SkillTargetSetMode1stAttack);
        if (body.m_Enabled2ndCounter)
            yield return PassAgain(body, first, body.Get2ndCounterSkillName(level));
    }

    void SetOut(QorSamuraiGirlsPlayerBodyData body) => dashes.SetOut(this, body.m_HeightFromValueForITweenSystem, Girls.invalidWeakPointEnemyIDList);

    IEnumerator PassAgain(QorSamuraiGirlsPlayerBodyData body, Dashes.Goal first, string skill)
    {
        // Asked after the first dash, which may have decided the battle. As && binds tighter than
        // ||, a treasure ship skips only the CheckWin test; the listed states still stop her.
        if (Battle is not { } battle || battle.battleState is QorBattleManager.BattleState.NextWave or QorBattleManager.BattleState.WinWait
            or QorBattleManager.BattleState.Win
            or QorBattleManager.BattleState.WinGUI or QorBattleManager.BattleState.Lose || !QorBattleManager.IsTreasureShip && battle.CheckWin())
        {
            yield break;
        }
        var goal = dashes.Next(body.m_Search2ndAttack);
        // She strikes on her way, so she also goes back through the only foe; one that is gone can't be passed.
        yield return dashes.Go(goal ?? first with { Node = null }, body.m_Move2ndAttack, skill, body.m_SkillTargetSetMode2ndAttack, goal is null);
        // Reached only after the second dash, since the early exit above leaves the whole method.
        if (body.m_EnableEscapeCollider)
            battle.EscaleColisionCharacter(this);
    }
}
