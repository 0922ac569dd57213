namespace Vantoria.Game.Core.Enums;

/// <summary>Layout of a dialog made by the dialog manager from a text id.</summary>
public enum DialogType
{
    YES_NO = 0,
    OK_CANCEL = 1,
    OK = 2,
    C_OK = 3,
    DELETE_CHECK = 4,
    NEXT = 5,
    YES_NO_APP = 6,
    OK_AREA_OUTSIDE_TAP = 7,
}
