namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Deals damage; only where it lands do an effect and a skill follow.</summary>
public class QorSkillDamageAndBuffElement : QorSkillPercentBuffElement
{
    public BuffType[] blockBuffs = [];

    /// <summary>A unit with a blocking effect takes the damage, but doesn't get the buff.</summary>
    public bool abortIfBlockByBuff;

    /// <summary>The hit can't be dodged or miss.</summary>
    public bool certainHit;

    public bool invalidReflect;
    public AttackFeature attackFeature;
    public string succeedSkillName = "";
    public SkillTarget succeedSkillTarget;

    QorSkillTargetUnitFeatureData? targetUnitFeatureData;

    /// <summary>The unit that runs the follow-up skill.</summary>
    public enum SkillTarget
    {
        SkillOwner = 0,
        DamageTarget = 1,
    }

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.Add(succeedSkillName);
    }

    public override void SetupElement()
    {
        base.SetupElement();
        targetUnitFeatureData = Object.Get<QorSkillTargetUnitFeatureData>();
    }

    public override void RunElement()
    {
        if (!IsLive || Unit is not { } unit)
            return;

        // Before the damage: it can end the effect that blocks.
        var isBlocked = abortIfBlockByBuff && unit.IsBuff(blockBuffs) != BuffType.None;
        var damage = addDamage(unit);
        if (!damage.IsSuccessDamage || isBlocked)
            return;

        if (buffType != BuffType.None)
            addBuff(damage);
        if (succeedSkillName != "")
            (succeedSkillTarget == SkillTarget.DamageTarget ? unit : GetTopOwnerBattleController()).Alive()?.GoDirectSkill(succeedSkillName, false,
                false);
    }

    protected virtual QorDamageData addDamage(QorBattleController2 unit)
    {
        var skill = parentSkill!;
        return unit.AddDamage(new(GetTopOwnerBattleController(), skill.atkPower * (targetUnitFeatureData.Alive()?.GetAddAttackPowerRate(unit) ?? 1),
            skill.atkAttributeType, skill.atkTarget, Transform.Position, skill.atkWeak, skill.atkWeakRitu,
            new(skill.atkCriticalPower, QorCriticalData.Type.Critical, isPenetration: false), skill.atkHitRitu, reflectDamage: false,
            useBlock: !certainHit, invalidReflect, attackFeature, nonStopRevival: false, nonStopRevivalLimitCount: 0, buffType)
        { ShareOfMoment = skill.moment ?? 1 });
    }
}
