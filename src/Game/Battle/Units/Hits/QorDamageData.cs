namespace Vantoria.Game.Battle.Units.Hits;

/// <summary>Result of a hit.</summary>
public readonly struct QorDamageData(bool isSuccessDamage, float damageValue, float attributeDamageValue, NotifyBlockType notifyBlockType)
{
    public bool IsSuccessDamage => isSuccessDamage;

    /// <summary>The damage, including that of the attribute.</summary>
    public float DamageValue => damageValue;

    /// <summary>The attribute's part of the damage, which is shown separately.</summary>
    public float AttributeDamageValue => attributeDamageValue;

    /// <summary>The effect or rule that blocked or absorbed the damage.</summary>
    public NotifyBlockType NotifyBlockType => notifyBlockType;

    public float DamageValueWithoutAttributeDamage => Math.Max(damageValue - attributeDamageValue, 0);

    internal static QorDamageData Refused(NotifyBlockType reason) => new(false, 0, 0, reason);
}
