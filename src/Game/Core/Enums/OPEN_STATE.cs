namespace Vantoria.Game.Core.Enums;

public enum OPEN_STATE
{
    NONE = 0,
    CLEAR = 1,
}
