namespace Vantoria.Game.Core.Enums;

/// <summary>Light and dark attribute.</summary>
public enum NewAttributeType
{
    None = 0,
    Hikari = 101,
    Yami = 102,
}
