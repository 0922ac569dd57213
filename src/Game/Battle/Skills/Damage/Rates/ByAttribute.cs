namespace Vantoria.Game.Battle.Skills.Damage.Rates;

/// <summary>Additional effects of a hit, mainly on units of one attribute.</summary>
public class ByAttribute
{
    public OverwriteTargetAttributeTypeMode m_OverwriteTargetAttributeTypeMode;

    /// <summary>Attack power rate against units of the attribute.</summary>
    public float attributeAttackPowerRate = 1;

    /// <summary>Critical rate added against units of the attribute, in ten-thousandths.</summary>
    public int attributeAddCriticalRate;

    public bool cancelAfterOtherAttributeTypeDamage;
    public CriticalChoice critical = new();
    public LeastDamage leastDamage = new();
    public RevivalCarry revivals = new();

    /// <summary>Which attribute is meant, when it depends on the hero.</summary>
    public enum OverwriteTargetAttributeTypeMode
    {
        None = 0,
        SameAsPlayer = 1,
        ToStrongToPlayer = 2,
        ToWeakToPlayer = 3,
    }
}
