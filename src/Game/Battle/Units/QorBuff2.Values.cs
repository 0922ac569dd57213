/*
 * Gathers the numbers read from an effect: its value, its attributes, and the powers and rates for
 * attack, defence and damage. The powers and rates are methods without arguments, so a caller
 * passes in neither unit nor hit. BuffValue is only a front for GetBuffValue and SetBuffValue.
 */
namespace Vantoria.Game.Battle.Units;

// How strong an effect is, and what it does to its unit.
public partial class QorBuff2
{
    /// <summary>
    /// Holds nothing itself: reading and assigning each run a method, so an expression like
    /// BuffValue += 1 calls the getter and then the setter.
    /// </summary>
    public float BuffValue { get => GetBuffValue(); set => SetBuffValue(value); }

    /// <summary>
    /// Read-only from outside, like BuffNewAttribute; both return their field as it stands, with no
    /// look at the type's row.
    /// </summary>
    public AttributeType BuffAttribute => buffAttribute;

    public NewAttributeType BuffNewAttribute => buffNewAttribute;

    public float GetBuffValue() => throw new NotImplementedException();

    public void SetBuffValue(float value) => throw new NotImplementedException();

    public float GetAtkUpPower() => throw new NotImplementedException();

    public float GetDefUpPower() => throw new NotImplementedException();

    public float GetDefPower() => throw new NotImplementedException();

    public float GetDefDownRate() => throw new NotImplementedException();

    public float GetAtkDownRate() => throw new NotImplementedException();

    public float GetDefDownOneTurnRate() => throw new NotImplementedException();

    public float GetAtkDownOneTurnRate() => throw new NotImplementedException();

    public float GetDefDownUnlimitOneTurnRate() => throw new NotImplementedException();

    public float GetAtkDownUnlimitOneTurnRate() => throw new NotImplementedException();

    public float GetBuffPursuitZeroDefenceRate() => throw new NotImplementedException();

    public float GetReduceDamageRate() => throw new NotImplementedException();

    public float GetAttributeReduceValue() => throw new NotImplementedException();

    public float GetAttributeReduceRate() => throw new NotImplementedException();

    public float PursuitUpDamageRate() => throw new NotImplementedException();

    public float HypnosisDamageRate() => throw new NotImplementedException();
}
