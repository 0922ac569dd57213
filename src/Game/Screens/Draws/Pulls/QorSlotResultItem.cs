using static Vantoria.Game.Core.Enums.Things.ItemCategory;

namespace Vantoria.Game.Screens.Draws.Pulls;

/// <summary>One result in a list.</summary>
public class QorSlotResultItem : Component
{
    /// <summary>Copies of a companion beyond the first that are counted.</summary>
    const int MostCopies = 10;

    const int CoinsText = 4000125;

    public Label labelItemName, labelCategory, labelLevel;
    public Sprite iconSprite, New;

    /// <summary>Size of a dress's sub effect.</summary>
    public Sprite? SubIcon;

    int item;

    internal static bool IsCharacter(int itemId) => itemId < 1000;

    /// <summary>In the loft each thing can be looked at from near.</summary>
    public void TapItem() => GetAbove<QorSlotScene2>()?.DrawItemPreView([item]);

    /// <param name="redraw">Nothing of the list belongs to the player yet.</param>
    public void SetQorItemGetInfoData(List<QorItemGetInfo> dataList, int index, bool redraw)
    {
        var (id, category) = (dataList[index].itemId, User.GetItemCategory(dataList[index].itemId));
        item = id;
        var name = Tables.GetItemNameFromID(id);
        labelItemName.Text = category == (int)SlotLevelGold ? User.GetCoinClearanceRateLevelString(id, QorSlotTypes.EventSlot, true, name) : name;
        QorIconManager2.Instance.Alive()?.ApplyIcon(iconSprite, User.GetIconID(id));
        if (SubIcon != null)
            Rules.UpdateDressSubParamIcon(id, SubIcon, 1);
        New.Enabled = dataList[index].newFlag;
        // Its name doesn't tell what it is worth, as those of other coins do.
        Show(labelCategory,
            id == QorGenericFunction.SubstituteCoin ? Tables.GetText(CoinsText).Replace("%d", $"{User.GetItemClearance(id):N0}")
                : ThingFacts.KindOf(id));
        var copies = IsCharacter(id) ? CopiesAt(dataList, index, redraw) : 0;
        Show(labelLevel, copies > 0 ? $"+{copies}" : "");
    }

    /// <summary>Number of copies after this result.</summary>
    static int CopiesAt(List<QorItemGetInfo> all, int index, bool redraw)
    {
        var id = all[index].itemId;
        var copies = User.GetItemNumInfo(id) - 1;
        for (var i = 0; i < all.Count; i++)
        {
            if (all[i].itemId != id)
                continue;
            if (i > index)
                copies--;
            if (redraw)
                copies++;
        }
        return redraw ? Math.Min(copies, MostCopies) : copies;
    }

    static void Show(Label label, string text)
    {
        label.Text = text;
        label.Object.SetActive(text != "");
    }
}
