using static Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpGradeActhiveController;

namespace Vantoria.Game.Screens.Equipment.Lists;

/// <summary>Asks whether a thing or a pet that was just improved shall be worn. The panel on which that was done opens it.</summary>
public class QorItemEquipCheckDialog : TriedOnDialog
{
    public QorItemEquipUpgrade TopScene;

    internal bool DrawItemEquipCheckDialog => isShowMove;

    protected override QorItemEquipUpgrade Loft => TopScene;

    /// <param name="_isItemUpgrade">It is a thing of the list of equipment, and not a pet.</param>
    public void SetItemEquipCheckDialog(int id, bool _isItemUpgrade = true)
    {
        TopScene.ActhiveController.SetActive(OBJECT_INDEX.EQUIP_CHECK);
        Show(id, _isItemUpgrade ? TopScene.EquipChange!.Slot : QorPetChange.Slot);
    }

    protected override void Leave() => CloseDialog();

    protected override void Closed()
    {
        TopScene.ActhiveController.SetNotActive(OBJECT_INDEX.EQUIP_CHECK);
        // Who wears it wants to see himself, and who does not looks for something else in the list.
        if (Slot.In(TopScene.SelectDeckInfo) == SelectItemID)
            TopScene.BackStatusForUpGrade();
        else
            TopScene.TapSecondBackButton();
    }
}
