namespace Vantoria.Game.Screens.Equipment;

/// <summary>The list of what can be worn in a slot.</summary>
[StillToCome]
public partial class QorItemEquipChange : QorItemEquipChangeParamater, ILoftPanel
{
    /// <summary>The hook for goods that the list is about.</summary>
    public int PrincessAccseNo;

    /// <summary>The panel has opened, with the page of what is worn.</summary>
    public void ChangeItemCategory(ITEM_CATEGORY category) { }

    /// <summary>The panel has opened, with a page of the caller's.</summary>
    public void ChangeItemCategory(ITEM_CATEGORY category, int itemCategory) { }

    bool ILoftPanel.CloseWindow() => false;

    public void TapBackButton() { }

    /// <summary>The player has answered what many upgrades at once would cost.</summary>
    public void CloseUpGradeConfirmationDialog(bool ok) { }
}
