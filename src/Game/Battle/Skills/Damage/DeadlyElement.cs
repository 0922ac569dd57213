namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>May strike its unit dead at once. The unit can refuse, and takes ordinary damage otherwise.</summary>
public abstract class DeadlyElement : QorSkillDamageElement2
{
    const int SureHit = 9999;

    public bool isInvalidReflect;

    /// <summary>Every try succeeds; for trying out a skill.</summary>
    public bool testDeathDamage;

    /// <summary>The unit that is notified: the attacker or its target.</summary>
    public enum NotifyTaeget
    {
        SkillOwner = 0,
        OwnersEnemy = 1,
    }

    protected override bool IsInvalidReflect() => isInvalidReflect;

    /// <summary>Percent for this unit.</summary>
    protected abstract float GetOdds(QorBattleController2 assailant, QorBattleController2 unit);

    protected virtual int DrawPercent() => Rand.Range(1, 101);

    protected bool CheckDeathDamage() => GetTopOwnerBattleController() is { } assailant && StruckUnit is { } unit
        && (testDeathDamage || (!unit.CheckDeathDamageBlock() && !unit.CheckFeature(UnitFeature.InvalidInstantDeath)
            && GetOdds(assailant, unit) > DrawPercent()));

    /// <summary>Grows with the attack power in relation to the unit's hit points.</summary>
    public static float CalcOdds(float attack, float targetHP, float rate, float limit) => Math.Min(attack / targetHP * rate, limit);

    /// <summary>Later entries are like the last one.</summary>
    protected static int AtLevel(int[]? values, int index, int otherwise) =>
        values is { Length: > 0 } ? values[Math.Clamp(index, 0, values.Length - 1)] : otherwise;

    /// <summary>True when the instant kill succeeded.</summary>
    protected bool Kill(BuffType[]? blockBuffs, NotifyTaeget notified, string message)
    {
        var hit = new QorAddDamageData(GetTopOwnerBattleController(), 1, PercentDamageType.Dead, blockBuffs, AttributeType.None, PartsType.Body,
            Transform.Position, weak: false, weakRitu: 1, criticalData: null, SureHit, useBlock: false, AttackFeature.InstantDeath,
            allowReflect: false, nonStopRevival, nonStopRevivalLimitCount);
        if (StruckUnit is not { } unit || !unit.AddPercentDamage(hit).IsSuccessDamage)
            return false;
        if (message != "")
            Choose(notified).Alive()?.Object.Send(message);
        return true;
    }

    protected QorBattleController2? Choose(NotifyTaeget who) => who == NotifyTaeget.SkillOwner ? GetTopOwnerBattleController() : StruckUnit;

    protected void StartSkill(NotifyTaeget runner, string skill)
    {
        if (skill != "")
            Choose(runner).Alive()?.GoDirectSkill(skill, false, false);
    }
}
