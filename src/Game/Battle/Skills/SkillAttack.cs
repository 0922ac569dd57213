namespace Vantoria.Game.Battle.Skills;

/// <summary>Owner, strength and target of a skill, as passed by its caller.</summary>
internal readonly record struct SkillAttack(int TopId, int OwnerId, float Power, AttributeType Attribute, int Critical, int HitRate, int TargetId)
{
    /// <summary>With all that a blow on one part of a unit adds, in the order in which skills pass it on.</summary>
    public SkillAttack(int topId, int ownerId, float power, AttributeType attribute, PartsType part, bool weak, float weakRate, int critical,
        int hitRate, int targetId, bool recovery) : this(topId, ownerId, power, attribute, critical, hitRate, targetId) =>
        (Part, Weak, WeakRate, Recovery) = (part, weak, weakRate, recovery);

    public SkillAttack(float power, AttributeType attribute) : this(0, 0, power, attribute, 0, Chance.Sure, 0) { }

    public SkillAttack() : this(0, AttributeType.None) { }

    public PartsType Part { get; init; }

    public bool Weak { get; init; }

    public float WeakRate { get; init; } = 1;

    /// <summary>Of the skill that struck; its strength has that share already.</summary>
    public float? Moment { get; init; }

    /// <summary>Rebuilds the state of a resumed battle.</summary>
    public bool Recovery { get; init; }
}
