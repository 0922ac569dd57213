namespace Vantoria.Game.Core.Enums;

/// <summary>Phase of a touch.</summary>
public enum TouchType
{
    Down = 0,
    Up = 1,
}
