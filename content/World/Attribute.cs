namespace Vantoria.Content.World;

/// <summary>Each is strong against the next, and water against wood. Light and dark, which few have, are strong against each other.</summary>
internal enum Attribute
{
    None = AttributeType.None,
    Wood = AttributeType.Goo,
    Flame = AttributeType.Choki,
    Water = AttributeType.Par,
    Light = NewAttributeType.Hikari,
    Dark = NewAttributeType.Yami,
}
