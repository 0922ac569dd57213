namespace Vantoria.Game.Core.Enums.Things;

/// <summary>The four experience pools; the stored pool values are indexed by it. Nothing uses it yet.</summary>
public enum PoolEXPType
{
    WEAPON = 0,
    ACCSE = 1,
    DRESS = 2,
    GOODS = 3,
}
