namespace Vantoria.Game.Battle.Units.Hits;

/// <summary>What a hit did to the unit that it struck.</summary>
public readonly struct QorDamageData(bool isSuccessDamage, float damageValue, float attributeDamageValue, NotifyBlockType notifyBlockType)
{
    public bool IsSuccessDamage => isSuccessDamage;

    /// <summary>The damage, including what the attribute added.</summary>
    public float DamageValue => damageValue;

    /// <summary>What the attribute added; shown by itself.</summary>
    public float AttributeDamageValue => attributeDamageValue;

    /// <summary>What stopped or took the damage.</summary>
    public NotifyBlockType NotifyBlockType => notifyBlockType;

    public float DamageValueWithoutAttributeDamage => Math.Max(damageValue - attributeDamageValue, 0);

    internal static QorDamageData Refused(NotifyBlockType reason) => new(false, 0, 0, reason);
}
