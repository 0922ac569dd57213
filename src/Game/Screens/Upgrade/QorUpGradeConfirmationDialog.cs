using static Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpGradeActhiveController;

namespace Vantoria.Game.Screens.Upgrade;

/// <summary>Asks before an upgrade is paid, and shows its price and effect. The caller receives the answer.</summary>
public class QorUpGradeConfirmationDialog : SlidingDialog
{
    const int ManyText = 2095649, ImproveTitle = 20000179, ImproveText = 20000180, FeedTitle = 20000181, FeedText = 20000182;

    /// <summary>Brings the window with its panels. In other rooms, which have none, it hangs ready.</summary>
    public QorItemEquipUpgrade? EquipScene;

    public Label Title, Text, CurrentCoin, OkLabel;
    public PriceTotal Coin;

    /// <summary>Ticked: common items are improved without a question. Hidden in questions that come all the same.</summary>
    public CheckBox? NotificationCheck;

    /// <summary>The thing and its level. Many at once are a hammer and their number.</summary>
    public Transform ItemIconBase;
    public Label ItemName;
    public ValueChange Level;
    public QorCostOffPopUp CostOffPopUp;

    Action<bool> answer = _ => { };
    QorItemIcon? icon;

    public bool DrawUpGradeConfirmationDialog => isShowMove;

    /// <param name="rare">Rare things among the materials; the text may tell their number.</param>
    /// <param name="answered">Hears whether the player wants it.</param>
    /// <param name="canBeSpared">The player can switch off this question.</param>
    public void SetUpGradeConfirmationDialog(int id, long coin, int text, int rare, bool lvup, Action<bool> answered, bool canBeSpared = false)
    {
        var level = User.GetItemLevel(id);
        ShowItem(id, level, lvup ? level + 1 : level);
        if (Run.ItemUpGradeCostOff.IsOn && coin > 0)
            Rules.SetCostOffPopUp(id, CostOffPopUp);
        else
            CostOffPopUp.ErasePercent();
        Ask(coin, text, rare, answered, canBeSpared);
    }

    /// <inheritdoc cref="SetUpGradeConfirmationDialog"/>
    public void SetUpGradeConfirmationDialogForHammer(int hammer, List<int> items, long coin, int text, int rare, Action<bool> answered)
    {
        if (items.Count == 1)
            ShowItem(items[0], User.GetItemLevel(items[0]), Run.MaxItemLevel);
        else
        {
            ShowPicture(hammer, 0);
            icon.Alive()?.levelLabel.Alive()?.Object.SetActive(false);
            ItemName.Text = Tables.GetText(ManyText).Replace("%d", $"{items.Count}");
            Level.Object.SetActive(false);
        }
        if (Run.ItemUpGradeCostOff.IsOn && coin > 0)
            Rules.SetCostOffPopUpForHammer(items[0], CostOffPopUp);
        else
            CostOffPopUp.ErasePercent();
        Ask(coin, text, rare, answered);
    }

    /// <inheritdoc cref="SetUpGradeConfirmationDialog"/>
    /// <param name="alv">The level that the pet would have.</param>
    public void SetSupporterUpGradeConfirmationDialog(int id, long coin, int text, int rare, int alv, Action<bool> answered)
    {
        ShowItem(id, User.GetItemLevel(id), alv);
        if (Run.PetUpGradeCostOff.IsOn && coin > 0)
            Rules.SetCostOffPopUpSupporter(id, CostOffPopUp);
        else
            CostOffPopUp.ErasePercent();
        Ask(coin, text, rare, answered, isMeal: true);
    }

    public void TapOkButton() => Answer(true);

    public void TapCancelButton() => Answer(false);

    /// <summary>The back key of the screen.</summary>
    public void CloseUpGradeConfirmationDialog() => Answer(false);

    public void TapNoticeCheckButton() => QorOptionSettings.Instance.SetLowRareItemUpgradeConfirm(NotificationCheck!.IsChecked ? 0 : 1);

    void RecyclingIcon()
    {
        if (icon.Alive() is { } used)
            QorIconPoolManager.Instance.Alive()?.RecycleItemIcon(used.Object, true);
        icon = null;
    }

    protected override void Closed()
    {
        RecyclingIcon();
        EquipScene.Alive()?.ActhiveController.SetNotActive(OBJECT_INDEX.UPGRADE_CONFIRMATION);
    }

    protected override void DisableStep() => RecyclingIcon();

    void Answer(bool ok)
    {
        if (!CanTap || EquipScene.Alive()?.GetWaitBackEffect() == true)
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

    void Ask(long coin, int text, int rare, Action<bool> answered, bool canBeSpared = false, bool isMeal = false)
    {
        answer = answered;
        EquipScene.Alive()?.ActhiveController.SetActive(OBJECT_INDEX.UPGRADE_CONFIRMATION);
        Title.Text = Tables.GetText(isMeal ? FeedTitle : ImproveTitle);
        OkLabel.Text = Tables.GetText(isMeal ? FeedText : ImproveText);
        Text.Text = Tables.GetText(text).Replace("%p0", $"{rare}");
        CurrentCoin.Text = $"{User.Gold:N0}";
        Coin.Show(coin, User.Gold);
        if (NotificationCheck != null)
        {
            NotificationCheck.Object.SetActive(canBeSpared);
            // The option can be changed elsewhere, too.
            NotificationCheck.IsChecked = !QorOptionSettings.Instance.GetLowRareItemUpgradeConfirm();
        }
        Open();
    }
}
