using static Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpGradeActhiveController;

namespace Vantoria.Game.Screens.Upgrade;

/// <summary>Asks before an upgrade is paid: what it costs, and what it does. Whoever opened it hears the answer.</summary>
public class QorUpGradeConfirmationDialog : SlidingDialog
{
    const int ManyText = 2095649, AllText = 2095650;

    public QorItemEquipUpgrade EquipScene;

    /// <summary>Who may ask. The first one knows the list of equipment, too.</summary>
    public QorItemConfirmationDialog? ItemConfirmationDialog;

    /// <inheritdoc cref="ItemConfirmationDialog"/>
    public QorItemUpGrade? ItemUpgrade;

    /// <inheritdoc cref="ItemConfirmationDialog"/>
    public QorPetUpGrade? PetUpgrade;

    public Label Text, CurrentCoin;
    public PriceTotal Coin;

    /// <summary>Ticked: nobody is asked about common things any more.</summary>
    public CheckBox? NotificationCheck;

    /// <summary>The thing and its level. Many at once are a hammer and their number.</summary>
    public Transform ItemIconBase;
    public int hammerItem;
    public Label ItemName;
    public ValueChange Level;
    public QorCostOffPopUp CostOffPopUp;

    Action<bool> answer = _ => { };
    QorItemIcon? icon;

    public bool DrawUpGradeConfirmationDialog => isShowMove;

    public void SetUpGradeConfirmationDialog(int id, long coin, int text, int rare, bool lvup, bool _isEquip)
    {
        answer = _isEquip ? ok => ItemConfirmationDialog.Alive()?.CloseUpGradeConfirmationDialog(ok) : ok => ItemUpgrade.Alive()?.FinCheckUpGrade(ok);
        var level = User.GetItemLevel(id);
        ShowItem(id, level, lvup ? level + 1 : level);
        if (Run.ItemUpGradeCostOff && !_isEquip)
            Rules.SetCostOffPopUp(id, CostOffPopUp);
        else
            CostOffPopUp.ErasePercent();
        Ask(coin, text, rare);
    }

    /// <param name="tempSelectItemList">By their ids. The list of equipment has none to give.</param>
    public void SetUpGradeConfirmationDialogForHammer(Dictionary<int, QorItemClass>? tempSelectItemList, long coin, int text, int rare, bool lvup, bool _isEquip)
    {
        answer = _isEquip ? ok => ItemConfirmationDialog.Alive()?.EquipChange.Alive()?.CloseUpGradeConfirmationDialog(ok) : ok => ItemUpgrade.Alive()?.FinCheckUpGrade(ok);
        ShowPicture(hammerItem, 0);
        ItemName.Text = tempSelectItemList == null ? Tables.GetText(AllText) : Tables.GetText(ManyText).Replace("%d", $"{tempSelectItemList.Count}");
        Level.Object.SetActive(false);
        if (!Run.ItemUpGradeCostOff || _isEquip || tempSelectItemList is not { Count: > 0 } items)
            CostOffPopUp.ErasePercent();
        else if (items.Count > 1)
            Rules.SetCostOffPopUpForHammer(items.Keys.First(), CostOffPopUp);
        else
            Rules.SetCostOffPopUp(items.Keys.First(), CostOffPopUp);
        Ask(coin, text, rare);
    }

    /// <param name="alv">The level that the pet would have.</param>
    public void SetSupporterUpGradeConfirmationDialog(int id, long coin, int text, int rare, int alv)
    {
        answer = ok => PetUpgrade.Alive()?.FinCheckUpGrade(ok);
        ShowItem(id, User.GetItemLevel(id), alv);
        if (Run.PetUpGradeCostOff)
            Rules.SetCostOffPopUpSupporter(id, CostOffPopUp);
        else
            CostOffPopUp.ErasePercent();
        Ask(coin, text, rare);
    }

    public void TapOkButton() => Answer(true);

    public void TapCancelButton() => Answer(false);

    /// <summary>The back key of the screen.</summary>
    public void CloseUpGradeConfirmationDialog() => Answer(false);

    public void TapNoticeCheckButton() => QorOptionSettings.Instance.SetLowRareItemUpgradeConfirm(NotificationCheck!.IsChecked ? 0 : 1);

    public void RecyclingIcon()
    {
        if (icon.Alive() is { } used)
            QorIconPoolManager.Instance.Alive()?.RecycleItemIcon(used.Object, true);
        icon = null;
    }

    protected override void Closed()
    {
        RecyclingIcon();
        EquipScene.ActhiveController.SetNotActive(OBJECT_INDEX.UPGRADE_CONFIRMATION);
    }

    protected override void DisableStep() => RecyclingIcon();

    void Answer(bool ok)
    {
        if (!CanTap || EquipScene.GetWaitBackEffect())
            return;
        Close();
        answer(ok);
    }

    void ShowItem(int id, int before, int after)
    {
        ShowPicture(id, before);
        Level.Object.SetActive(true);
        ItemName.Text = Tables.GetItemNameFromID(id);
        if (after == before)
            Level.Show(before);
        else
            Level.Show(before, after);
    }

    void ShowPicture(int id, int level)
    {
        RecyclingIcon();
        icon = QorIconPoolManager.Instance.Alive()?.CreateItemIcon(id, false, false, level, -1, -1, false, ItemIconBase)?.Get<QorItemIcon>();
        icon.Alive()?.SetDisableAllText();
    }

    void Ask(long coin, int text, int rare)
    {
        EquipScene.ActhiveController.SetActive(OBJECT_INDEX.UPGRADE_CONFIRMATION);
        Text.Text = Tables.GetText(text).Replace("%p0", $"{rare}");
        CurrentCoin.Text = $"{User.Gold:N0}";
        Coin.Show(coin, User.Gold);
        // The option can be changed elsewhere, too.
        if (NotificationCheck != null)
            NotificationCheck.IsChecked = !QorOptionSettings.Instance.GetLowRareItemUpgradeConfirm();
        Open();
    }
}
