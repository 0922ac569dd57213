namespace Vantoria.Game.Core.Enums.Units;

/// <summary>Light and dark attribute.</summary>
public enum NewAttributeType
{
    None = 0,
    Hikari = 101,
    Yami = 102,
}
