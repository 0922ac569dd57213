namespace Vantoria.Game.Core.Enums.Units;

/// <summary>
/// Base of a percentage damage: maximum HP (MaxHP), current HP (NowHP), or the special rules Dead, HP1, Constant,
/// Penetrate; NotPercent marks a damage that is no percentage.
/// </summary>
public enum PercentDamageType
{
    MaxHP = 0,
    NowHP = 1,
    Dead = 2,
    HP1 = 3,
    Constant = 4,
    Penetrate = 5,
    NotPercent = 6,
}
