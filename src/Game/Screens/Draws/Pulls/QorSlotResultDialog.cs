/*
 * Shows the results of a draw as a sorted list and tells the caller when the player has closed it.
 * Setup has to come first, as it sorts the results and fills the rows; ShowDialog then opens the
 * dialog and stores the receiver. Closing ends in Closed, whose message lets the waiting draw go
 * on.
 */
namespace Vantoria.Game.Screens.Draws.Pulls;

/// <summary>Lists all results of a draw after new ones have been revealed.</summary>
public class QorSlotResultDialog : SlidingDialog
{
    /// <summary>Groups of items from top to bottom; companions come before all of them.</summary>
    static readonly Func<int, bool>[] groups =
    [
        category => Rules.WeaponCategoryCheck(category) || category == (int)ItemCategory.COLLABO_CHARA_ONLY_WEAPON,
        category => category == (int)ItemCategory.ACCSE,
        category => Rules.CheckPrincessDressCategory(category),
        category => Rules.CheckPrinncessAccseCategory(category),
        category => User.CheckUpgradeBallCategory(category),
        category => Rules.RecipeCategoryCheck(category),
        category => Rules.MixedSucssesUpItemCategoryCheck(category),
        category => Rules.UltimateMaterialCategoryCheck(category),
    ];

    public RowList List;

    SceneObject? messageObj;
    string messageName = "";

    /// <param name="redraw">Nothing of it belongs to the player yet.</param>
    public void Setup(List<QorItemGetInfo> infoList, bool redraw)
    {
        // Sorts the caller's own list, before any row reads it by its place.
        infoList.Sort(ResultDataSort);
        List.Recycle = QorSlotResultItemPoolManager.Instance.RecycleAchievementListContents;
        List.Make = place =>
        {
            var row = QorSlotResultItemPoolManager.Instance.CreateSlotResultItem(List.Transform, true)?.Get<QorSlotResultItem>();
            // The row needs the whole list, since a companion's number depends on equal ids
            // further down: with 3 owned and 2 of them listed, the rows show +1 and +2.
            row.Alive()?.SetQorItemGetInfoData(infoList, place, redraw);
            return row;
        };
        List.Show(infoList.Count, fromTop: true);
    }

    /// <param name="message">Sent to <paramref name="obj"/> once the list has gone.</param>
    public void ShowDialog(SceneObject? obj, string message)
    {
        // If the dialog doesn't open, the earlier receiver stays.
        if (Open())
            (messageObj, messageName) = (obj, message);
    }

    public void CloseDialog() => Close();

    public void OnNextButton()
    {
        if (CanTap)
            CloseDialog();
    }

    public static int ResultDataSort(QorItemGetInfo? x, QorItemGetInfo? y)
    {
        // Nulls go last, and two of them are equal.
        if (x == null || y == null)
            return (x == null).CompareTo(y == null);
        var (first, second) = (Order(x.itemId), Order(y.itemId));
        // The ranks are compared in reverse, so rank 5 stands above rank 3; equal ranks go by
        // ascending id.
        return first != second ? first.CompareTo(second)
            : User.GetItemRank(x.itemId) != User.GetItemRank(y.itemId) ? User.GetItemRank(y.itemId).CompareTo(User.GetItemRank(x.itemId))
            : x.itemId.CompareTo(y.itemId);
    }

    protected override void Closed()
    {
        List.Clear();
        if (messageName != "")
            messageObj.Alive()?.Send(messageName);
    }

    static int Order(int item)
    {
        if (QorSlotResultItem.IsCharacter(item))
            return -1;
        var category = User.GetItemCategory(item);
        // The first matching group counts, so the order of the array matters.
        var group = Array.FindIndex(groups, isIn => isIn(category));
        // Without a group the index is -1, the companions' place; 8 puts the item last instead.
        return group < 0 ? groups.Length : group;
    }
}
