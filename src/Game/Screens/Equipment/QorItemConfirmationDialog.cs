namespace Vantoria.Game.Screens.Equipment;

/// <summary>Tells about a thing of the list of equipment, and offers what can be done with it.</summary>
[StillToCome]
public partial class QorItemConfirmationDialog : Component
{
    /// <summary>The list from which it was opened.</summary>
    public QorItemEquipChange EquipChange;

    /// <summary>The player has answered what an upgrade would cost.</summary>
    public void CloseUpGradeConfirmationDialog(bool ok) { }
}
