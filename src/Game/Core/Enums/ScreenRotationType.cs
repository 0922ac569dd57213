namespace Vantoria.Game.Core.Enums;

/// <summary>Screen-rotation option, stored with the options.</summary>
public enum ScreenRotationType
{
    Auto = 0,
    Horizontal_Lock = 1,
    Vertical_Lock = 2,
}
