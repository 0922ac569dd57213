/*
 * Gives StunWeak without a roll; QorSkillStunBuffElement2 and its heirs look for it and double
 * their odds.
 */
namespace Vantoria.Game.Battle.Skills.Status.Ailments;

/// <summary>Makes a unit easier to stun.</summary>
public class QorSkillStunWeakBuffElement : LastingEffectElement
{
    protected override bool CanTake(QorBattleController2 unit) => base.CanTake(unit) && unit.CheckAddBuff(BuffType.StunWeak);

    protected override void Give(QorBattleController2 unit, QorBattleController2? attacker) => Give(unit, attacker, BuffType.StunWeak, 1, 0, 0);
}
