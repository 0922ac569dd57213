namespace Vantoria.Game.Core.Enums.Things;

/// <summary>The four experience pools, in the order of the stored values. Nothing uses it yet.</summary>
public enum PoolEXPType
{
    WEAPON = 0,
    ACCSE = 1,
    DRESS = 2,
    GOODS = 3,
}
