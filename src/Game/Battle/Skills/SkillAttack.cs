namespace Vantoria.Game.Battle.Skills;

/// <summary>Owner, strength and target of a skill, as passed by its caller.</summary>
internal readonly record struct SkillAttack(int TopId, int OwnerId, float Power, AttributeType Attribute, int Critical, int HitRate, int TargetId)
{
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
