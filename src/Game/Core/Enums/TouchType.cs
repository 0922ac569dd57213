namespace Vantoria.Game.Core.Enums;

/// <summary>Phase of a touch. Nothing uses it yet.</summary>
public enum TouchType
{
    Down = 0,
    Up = 1,
}
