/*
 * Turns the stored value, level and repeats of an effect into the numbers that a unit's attack,
 * defence and damage are worked out with. Each factor method tests buffType itself, so a caller
 * can ask an effect of any type: factors fall back to 1, added amounts and rates to 0. State
 * changes only through the BuffValue setter.
 */
namespace Vantoria.Game.Battle.Units.Effects;

// The strength of an effect and its factors on the unit. Effects of other types return neutral values.
public partial class QorBuff2
{
    public float BuffValue
    {
        get => GetBuffValue();
        set => SetBuffValue(value);
    }

    public AttributeType BuffAttribute => buffAttribute;

    public NewAttributeType BuffNewAttribute => buffNewAttribute;

    /// <summary>Grows by levels, while its value stays.</summary>
    bool Accumulates => buffType is BuffType.AccumAttackUp or BuffType.AccumDefenceUp;

    /// <summary>
    /// A value of 2 at level 3 gives 6, or 5 where the type's table sets the limit to 5. The limit
    /// does not touch other types.
    /// </summary>
    public float GetBuffValue() => Accumulates ? Math.Min(buffValue * buffLevel, Data.buffValueMaxLmit) : buffValue;

    void SetBuffValue(float value)
    {
        // An accumulating effect keeps its first value other than 0 and ignores later ones, since
        // its growth comes from buffLevel.
        if (!Accumulates || buffValue == 0)
            buffValue = value;
    }

    /// <summary>
    /// Plain types store the whole factor, and one below 1 counts as 1. The accumulating type
    /// stores only the surplus: 0.5 at level 2 gives 1 + 1 = 2 if the limit allows it.
    /// </summary>
    public float GetAtkUpPower() => buffType switch
    {
        BuffType.AttackUp or BuffType.PermanentAttackUp or BuffType.PowerStarter or BuffType.PowerBooster => Math.Max(buffValue, 1),
        BuffType.AccumAttackUp => GetBuffValue() + 1,
        _ => 1,
    };

    public float GetDefUpPower() => buffType switch
    {
        BuffType.PermanentDefenceUp => Math.Max(buffValue, 1),
        BuffType.AccumDefenceUp => GetBuffValue() + 1,
        _ => 1,
    };

    /// <summary>Defence added.</summary>
    public float GetDefPower() => If(BuffType.Guard, 0);

    public float GetDefDownRate() => PercentByRepeats(BuffType.DefenceDown);

    public float GetAtkDownRate() => PercentByRepeats(BuffType.AttackDown);

    public float GetDefDownOneTurnRate() => PercentByRepeats(BuffType.DefenceDownOneTurn);

    public float GetAtkDownOneTurnRate() => PercentByRepeats(BuffType.AttackDownOneTurn);

    public float GetDefDownUnlimitOneTurnRate() => PercentByRepeats(BuffType.DefenceDownUnlimitOneTurn);

    public float GetAtkDownUnlimitOneTurnRate() => PercentByRepeats(BuffType.AttackDownUnlimitOneTurn);

    public float GetBuffPursuitZeroDefenceRate() => PercentByRepeats(BuffType.PursuitZeroDefence);

    /// <summary>Factor of damage taken.</summary>
    public float GetReduceDamageRate() => If(BuffType.ReduceDamage, 1);

    /// <summary>Share taken off damage of the effect's attribute.</summary>
    public float GetAttributeReduceValue() => If(BuffType.ReduceAttribute, 0);

    /// <summary>The same in percent.</summary>
    public float GetAttributeReduceRate() => Math.Min(GetAttributeReduceValue() * 100, 100);

    public float PursuitUpDamageRate() => If(BuffType.PursuitUpDamage, 1);

    public float HypnosisDamageRate() => If(BuffType.Hypnosis, 1);

    float If(BuffType type, float otherwise) => buffType == type ? buffValue : otherwise;

    /// <summary>
    /// A value of 10 stacked 3 times gives 30; without repeats the rate is 0.
    /// </summary>
    float PercentByRepeats(BuffType type) => buffType == type ? buffValue * repeatCount : 0;
}
