namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Steals from a unit; the show for its size is seen once for each thief.</summary>
public class QorSkillStealBuffElement2 : LastingEffectElement
{
    /// <summary>Run priority: before the damage, which the unit may not survive.</summary>
    const int StealFirst = 80;

    public override int GetPriority() => StealFirst;

    protected override bool CanTake(QorBattleController2 unit) => !QorSkillBuffElement2.IsExempt(unit) && unit.CheckAddBuff(BuffType.Steal);

    protected override void Give(QorBattleController2 unit, QorBattleController2? attacker)
    {
        if (attacker == null || !attacker.IsRunning())
            return;
        if (unit.GetBuff(BuffType.Steal)?.sourceCharaIDList.Contains(attacker.GetID()) != true)
        {
            unit.mySkillManager.Alive()?.ExecParallelAssetPoolSkill(unit.GetTargetPoint(), Quaternion.Identity,
                attacker.GetID(), 0, NameForSize(unit), 0,
                AttributeType.None, critical: 0, Chance.Sure, targetID: 0);
        }
        unit.SetSkillBuff(BuffType.Steal, QorBuff2.RestTurnTypes.Default, 1, 0, 0, buffIdleSkillName, buffInvalidSkillName, buffBreakSkillName,
            buffDamageSkillName, buffAttackSkillName, "", attacker.GetID(), AttributeType.None, NewAttributeType.None);
    }
}
