namespace Vantoria.Game.Core.Enums;

/// <summary>The button that answered a dialog.</summary>
public enum CallBackType
{
    YES = 0,
    NO = 1,
    OK = 2,
    CANCEL = 3,
}
