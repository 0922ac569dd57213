namespace Vantoria.Game.Core.Enums;

/// <summary>Kinds of debug save data; no behaviour is attached.</summary>
public enum SaveDataDebugType
{
    NONE = 0,
    ALLCLEAR = 1,
    ALLERASE = 2,
    CUSTOM = 3,
}
