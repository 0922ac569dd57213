namespace Vantoria.Game.Core.Enums.Things;

/// <summary>Reason for a unit's power-up body scaling.</summary>
public enum PowerUpType
{
    Donuts = 0,
    NextWave = 1,
    Continue = 2,
    Transform = 3,
    Recovery = 4,
    PrincessOrder = 5,
    ContinueMax = 6,
}
