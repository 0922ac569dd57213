namespace Vantoria.Game.Battle.Units;

/// <summary>What a unit has beyond its own strength, for as long as it fights. Effects that last some turns are <see cref="QorBuff2"/>s.</summary>
internal readonly record struct UnitBonuses()
{
    /// <summary>Points from the princesses' clothes and from pets. They count before all factors.</summary>
    public Strength Clothes { get; init; }

    /// <summary>Factors of a unit that has grown.</summary>
    public Strength Growth { get; init; } = Strength.Own;

    public Strength LeaderSkill { get; init; } = Strength.Own;

    /// <summary>From neighbours who hunt the same enemy.</summary>
    public Strength FriendBonus { get; init; } = Strength.Own;

    /// <summary>From the members of the party, for hit points only.</summary>
    public float PartyHp { get; init; } = 1;

    public float MaxHpOf(float own) => (own + Clothes.Hp) * Growth.Hp * LeaderSkill.Hp * FriendBonus.Hp * PartyHp;

    /// <summary>What another form of the same unit hands on. All else each form has for itself.</summary>
    public UnitBonuses Inherit(UnitBonuses former) => this with { FriendBonus = former.FriendBonus, PartyHp = former.PartyHp };

    public readonly record struct Strength(float Hp, float Attack, float Defence = 1)
    {
        /// <summary>Factors that change nothing.</summary>
        public static readonly Strength Own = new(1, 1);
    }
}
