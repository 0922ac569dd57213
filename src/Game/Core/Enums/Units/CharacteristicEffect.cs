namespace Vantoria.Game.Core.Enums.Units;

/// <summary>Stat that a characteristic raises.</summary>
public enum CharacteristicEffect
{
    HP = 1,
    ATK = 2,
}
