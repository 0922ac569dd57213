namespace Vantoria.Game.Screens.Equipment;

/// <summary>The list of what can be worn in a slot.</summary>
[StillToCome]
public partial class QorItemEquipChange : QorItemEquipChangeParamater
{
    /// <summary>The player has answered what many upgrades at once would cost.</summary>
    public void CloseUpGradeConfirmationDialog(bool ok) { }
}
