/*
 * Starts the reflect effect anew after both the base reset and the base start, and sends reflected
 * damage through ReflectAgainstDefence. An assailant that CheckAssailantIsToma accepts is a
 * special case: its hits count double, and they keep the ordinary damage skill.
 */
namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Hushed Otter: Reflects damage, but not that of trades with a protection against reflection.</summary>
public partial class QorAcceleratorEnemyBattleController2 : QorEnemyBattleController2
{
    /// <summary>A start-up value in percent.</summary>
    const int REFLECT_RATE_ID = 800001401;

    /// <summary>Used when the tuning table has no value.</summary>
    public float damageReflectRate = 1.7f;

    /// <summary>Shown in place of its pain.</summary>
    public string reflectDamageSkillName = "";

    /// <summary>
    /// The table holds a percent, the field a factor: a table value of 170 gives 1.7. Without a
    /// table, or with zero or less in it, the field is used as it stands.
    /// </summary>
    public override float GetDamageReflectRate(QorBattleController2? assailantBC) =>
        Tables.Alive()?.GetIntFromTextStartupData(REFLECT_RATE_ID) is > 0 and var percent ? percent * 0.01f : damageReflectRate;

    public override void ReflectDamage(QorBattleController2? assailantBC, float damage, bool forceExec) =>
        ReflectAgainstDefence(assailantBC, damage, forceExec);

    public override string? getDamageSkillName(bool weak, bool damageBuffBreak, BuffType blockBuffType, QorBattleController2? assailantBC) =>
        assailantBC != null && assailantBC != this && !CheckAssailantIsToma(assailantBC.GetID()) && GetBuff(BuffType.DamageReflect) is not null
            ? reflectDamageSkillName : base.getDamageSkillName(weak, damageBuffBreak, blockBuffType, assailantBC);

    public override void ResetData()
    {
        base.ResetData();
        BeginToReflect();
    }

    protected override void StartStep()
    {
        base.StartStep();
        BeginToReflect();
    }

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        // Doubled before the base weighs the hit, so hit points are reckoned with the larger
        // damage. The attribute damage stays as it was.
        if (hit.TopAssailantBc.Alive() is { } assailant && CheckAssailantIsToma(assailant.GetID()))
            damage *= 2;
        return base.WeighHit(ref damage, ref attributeDamage, ref hpLeft, hit);
    }
}
