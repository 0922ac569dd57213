namespace Vantoria.Game.Core.Enums;

/// <summary>Nothing uses it so far.</summary>
public enum OPEN_STATE
{
    NONE = 0,
    CLEAR = 1,
}
