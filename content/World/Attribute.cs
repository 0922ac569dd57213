namespace Vantoria.Content.World;

/// <summary>Each is strong against the next, and water against wood.</summary>
internal enum Attribute
{
    None = AttributeType.None,
    Wood = AttributeType.Goo,
    Flame = AttributeType.Choki,
    Water = AttributeType.Par,
}
