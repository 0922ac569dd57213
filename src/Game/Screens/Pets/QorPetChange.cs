using ITEM_CATEGORY = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.ITEM_CATEGORY;

namespace Vantoria.Game.Screens.Pets;

/// <summary>
/// The baskets of all pets; one pet belongs to the deck. A tapped one sits on the rug. When a stage recommends pets, only those are listed.
/// </summary>
public partial class QorPetChange : Component, ILoftPanel
{
    public QorItemEquipUpgrade EquipScene;
    public QorPetConfirmationDialog ConfirmationDialog;
    public IconGrid Grid;
    public WornThing NowEquip;

    /// <summary>The first basket, for a deck without a pet.</summary>
    public QorNPCRemoveIcon RemoveIcon;

    readonly OwnedItems pets = new();

    internal List<QorItemClass> ItemDataList => pets.Items;

    internal static DeckSlot Slot => new(ITEM_CATEGORY.SUPPORTER);

    int Companion => EquipScene.SelectDeckInfo.SupporterID;

    bool IsBusy => EquipScene.IsBusy || Grid.IsLocked;

    bool ILoftPanel.IsAtWork => ConfirmationDialog.IsAtWork;

    protected override void CreationStep()
    {
        (Grid.Make, Grid.Tapped, Grid.First) = (i => CreateIcon(ItemDataList[i]), i => Tap(ItemDataList[i].itemId), RemoveIcon.Object);
        RemoveIcon.SetIconClick(Object, nameof(RemoveClick));
    }

    protected override void DisableStep() => Grid.Clear();

    /// <summary>The panel has opened, or pets have changed elsewhere.</summary>
    public void UpdatePetChange()
    {
        var advice = EquipScene.Advice;
        pets.Fill(User.InventoryInfoDict.Values.Where(owned => IsPet(owned) && advice?.Offers(owned.itemId) != false));
        ItemDataList.Sort(QorItemClass.AscendingOrderCompare);
        Grid.IsLocked = false;
        Grid.First = advice == null ? RemoveIcon.Object : null;
        Grid.Show(ItemDataList.Count, ItemDataList.Count, free: advice == null ? 1 : 0);
        NowEquip.Show(Companion);
        ShowCompanion();
    }

    bool ILoftPanel.CloseWindow() => ConfirmationDialog.GoBack();

    public void TapBackButton()
    {
        Grid.IsLocked = true;
        EquipScene.UpdateStatus();
    }

    /// <summary>The chosen pet can be looked at, too.</summary>
    public void TapNowEquip()
    {
        if (Companion > 0)
            Tap(Companion);
    }

    public void RemoveClick()
    {
        if (IsBusy || Companion == 0)
            return;
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(ButtonSounds.Yes, 1, 1);
        ConfirmationDialog.Wear(Slot, 0);
    }

    /// <summary>The window about a pet has been closed.</summary>
    internal void EndLooking()
    {
        if (EquipScene.SceneType != QorItemEquipUpgradeParamater.SCENE_TYPE.PET)
            return;
        Grid.IsLocked = false;
        ShowCompanion();
    }

    /// <summary>One that is on its way somewhere else for good, or that the tables do not know at its level, is not there.</summary>
    static bool IsPet(QorInventoryInfo owned) => owned.itemNum > 0 && Rules.SupporterCategoryCheck(User.GetItemCategory(owned.itemId))
        && Tables.ContainsId("supporter_data", Tables.GetSupporterDataID(owned.itemId, owned.itemLevel));

    QorItemIcon? CreateIcon(QorItemClass pet)
    {
        var icon = QorIconPoolManager.Instance.CreateItemIcon(pet.itemId, false, false, pet.itemLevel, pet.itemNum, 0, false,
            null)?.Get<QorItemIcon>();
        icon.Alive()?.SetDisableUse(true);
        icon.Alive()?.CheckIconSet(pet.itemId == Companion);
        icon.Alive()?.SetGrayMask(QorDisappearSupporterUtl.IsAway(pet.itemId));
        return icon;
    }

    void ShowCompanion() => ConfirmationDialog.TryOn(Slot, Companion);

    void Tap(int pet)
    {
        if (IsBusy)
            return;
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(ButtonSounds.Yes, 1, 1);
        Grid.IsLocked = true;
        ConfirmationDialog.SetSelectItem(pet);
    }
}
