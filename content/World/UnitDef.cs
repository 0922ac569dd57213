namespace Vantoria.Content.World;

/// <summary>Each is strong against the next, and water against wood.</summary>
internal enum Attribute
{
    None = AttributeType.None,
    Wood = AttributeType.Goo,
    Flame = AttributeType.Choki,
    Water = AttributeType.Par,
}

/// <summary>One companion: its item, status, trade, weapon and skill all follow from this line.</summary>
/// <param name="WeaponCategory">Its first weapon is item WeaponCategory × 10000 + 1.</param>
/// <param name="Rank">Rarity: 0 is one star.</param>
/// <param name="Controller">The class that plays the unit in battle.</param>
/// <param name="CallTurns">Kicks until the player may call for its skill again; 0 for those who are not called.</param>
/// <param name="Verb">What is seen of the skill, for those whose thing plays it.</param>
/// <param name="Look">Shape and colours of the generated model.</param>
internal sealed record UnitDef(int Job, Words Name, Words Trade, Attribute Attribute, int WeaponCategory, int Rank,
                               Growth Growth, string Controller, Words Weapon, Words Skill, SkillPattern Pattern, string Look, int CallTurns = 0,
                               SkillVerb Verb = SkillVerb.None)
{
    public int WeaponId => WeaponCategory * 10000 + 1;
}
