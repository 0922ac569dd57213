namespace Vantoria.Game.Battle.Units.Party;

// The shield of sweets, which swallows whole hits.
public partial class QorPlayerBattleController2
{
    public override bool IsEnabledSweetsShield() => GetBuff(BuffType.SweetsShield) != null;

    /// <summary>A hit within its strength does not harm the shield; a stronger one wears off one layer.</summary>
    public override bool IsSuccessSweetsShield(float damageValue)
    {
        if (GetBuff(BuffType.SweetsShield) is not { repeatCount: >= 1 } shield)
            return false;
        if (shield.GetBuffValue() >= damageValue)
        {
            GoDirectSkill(sweetsShieldSkillName, false, false);
            return true;
        }
        if (--shield.repeatCount <= 0)
        {
            shield.ClearIdleSkill();
            buffStatus.Remove(shield);
        }
        GoDirectSkill(sweetsShieldBreakSkillName, false, false);
        return true;
    }
}
