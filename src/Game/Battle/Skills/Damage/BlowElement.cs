namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Damage that depends on the strength of the attack, and that the struck unit's defence weakens.</summary>
public abstract class BlowElement : DamagingElement
{
    public AttackFeature attackFeature;

    /// <summary>The remaining damage counts after the unit has revived.</summary>
    public bool nonStopRevival;

    /// <summary>0 for any number of revivals.</summary>
    public int nonStopRevivalLimitCount;

    /// <summary>Whoever avoids the blow, or is shielded from all of it, is spared what else the skill would leave.</summary>
    public bool leavesAllOrNothing;

    protected virtual bool IsReflectDamage() => false;

    protected virtual bool IsUseBlock() => !IsReflectDamage();

    protected virtual bool IsInvalidReflect() => false;

    /// <summary>Hits a unit with the attack power that the skill was started with.</summary>
    protected QorDamageData AddDamage(QorBattleController2 unit, AttributeType attribute, QorNewAttributeData? newAttribute = null)
    {
        var skill = parentSkill!;
        return Tell(unit.AddDamage(new(GetTopOwnerBattleController(), AdjustAttackPowerForTargetUnitFeature(skill.atkPower), attribute, skill.atkTarget,
            Transform.Position, skill.atkWeak, skill.atkWeakRitu, new(skill.atkCriticalPower, QorCriticalData.Type.Critical, isPenetration: false),
            skill.atkHitRitu, IsReflectDamage(), IsUseBlock(), IsInvalidReflect(), attackFeature, nonStopRevival, nonStopRevivalLimitCount,
            newAttributeData: newAttribute) { ShareOfMoment = skill.moment ?? 1 }));
    }

    /// <summary>The skill hears what has become of its blow.</summary>
    protected QorDamageData Tell(QorDamageData answer)
    {
        if (leavesAllOrNothing && answer is { IsSuccessDamage: false, NotifyBlockType: not NotifyBlockType.AlreadyDied })
            parentSkill!.LeaveNothing();
        return answer;
    }
}
