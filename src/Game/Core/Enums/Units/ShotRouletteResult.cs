namespace Vantoria.Game.Core.Enums.Units;

/// <summary>Result of a shot roulette.</summary>
public enum ShotRouletteResult
{
    Normal = 0,
    Good = 1,
    Excellent = 2,
}
