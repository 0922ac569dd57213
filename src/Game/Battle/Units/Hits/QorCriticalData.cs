namespace Vantoria.Game.Battle.Units.Hits;

/// <summary>Whether a hit is critical; rolled when it is made.</summary>
public class QorCriticalData
{
    /// <summary>Shared default for hits without critical data; must not be modified.</summary>
    internal static readonly QorCriticalData Ordinary = new();

    readonly bool isPenetrationAttack;

    public QorCriticalData() { }

    public QorCriticalData(int rate, Type cType, bool isPenetration)
    {
        this.rate = rate;
        if (Rand.Range(0, Chance.Sure) >= rate)
            return;
        type = cType;
        isPenetrationAttack = isPenetration;
    }

    public enum Type
    {
        NormalAttack = 0,
        Critical = 1,
        OverCritical = 2,
        SuperCritical = 3,
    }

    public Type type { get; set; }

    /// <summary>Critical rate, of 10000.</summary>
    public int rate { get; set; }

    /// <summary>A high enough chance goes through defence, critical or not.</summary>
    public bool IsPenetrationAttack() => isPenetrationAttack || rate >= (int)PenetrationPower.Val;

    public bool IsCriticalAttack() => type != Type.NormalAttack;

    /// <summary>Factor of damage and of recovery.</summary>
    public float GetAttackUpPower() => type switch
    {
        Type.Critical => QorDynamicStatusManager.Instance.battleCriticalDamageRitu,
        Type.OverCritical => QorDynamicStatusManager.Instance.battleOverCriticalDamageRitu,
        Type.SuperCritical => QorDynamicStatusManager.Instance.battleSuperCriticalDamageRitu,
        _ => 1,
    };
}
