using static Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpGradeActhiveController;

namespace Vantoria.Game.Screens.Equipment.Lists;

/// <summary>Asks whether a thing or a pet that was just improved shall be worn. The panel on which that was done opens it.</summary>
public class QorItemEquipCheckDialog : TriedOnDialog
{
    const int WearText = 2095907, TakeText = 2017030;

    public QorItemEquipUpgrade TopScene;

    /// <summary>Text of the button that puts the item on.</summary>
    public Label EquipLabel;

    internal bool DrawItemEquipCheckDialog => isShowMove;

    protected override QorItemEquipUpgrade Loft => TopScene;

    /// <param name="_isItemUpgrade">It is a thing of the list of equipment, and not a pet.</param>
    public void SetItemEquipCheckDialog(int id, bool _isItemUpgrade = true)
    {
        TopScene.ActhiveController.SetActive(OBJECT_INDEX.EQUIP_CHECK);
        EquipLabel.Text = Tables.GetText(_isItemUpgrade ? WearText : TakeText);
        Show(id, _isItemUpgrade ? TopScene.EquipChange!.Slot : QorPetChange.Slot);
    }

    protected override void Leave() => CloseDialog();

    protected override void Closed()
    {
        TopScene.ActhiveController.SetNotActive(OBJECT_INDEX.EQUIP_CHECK);
        // An item that is worn already closes the list, any other keeps it open.
        if (Slot.In(TopScene.SelectDeckInfo) == SelectItemID)
            TopScene.BackStatusForUpGrade();
        else
            TopScene.TapSecondBackButton();
        TopScene.LeaveEvolved(SelectItemID);
    }
}
