namespace Vantoria.Game.Core.Enums.Units;

/// <summary>The group whose turn-end buff skills (and absorption debuffs) run.</summary>
public enum TurnEndBuffUnitType
{
    Player = 0,
    Enemy = 1,
    Supporter = 2,
}
