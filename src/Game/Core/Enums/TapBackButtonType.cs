namespace Vantoria.Game.Core.Enums;

/// <summary>
/// How a pop-up of the stage select was asked to close: by the back button (NONE) or by a tap on the mask area around it (MASK_AREA).
/// </summary>
public enum TapBackButtonType
{
    NONE = 0,
    MASK_AREA = 1,
}
