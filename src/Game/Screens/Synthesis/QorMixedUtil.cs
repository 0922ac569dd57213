namespace Vantoria.Game.Screens.Synthesis;

/// <summary>Shared by all screens with recipes.</summary>
public static class QorMixedUtil
{
    /// <summary>Shows the result of a great success. When it can be one of nine dresses, the effect in which they differ is left open.</summary>
    public static void setDaiseikouResultItem(QorMixedItemDataUnion union_data, QorMixedSelectItem DaiseikouResultItem, bool isSlotPreView)
    {
        var great = union_data.daiseikouDataList;
        if (!great.isDaiseikouActive())
            DaiseikouResultItem.setNone(true);
        else if (great.isDaiseikouDataAllActive())
            DaiseikouResultItem.SetItemInfo(great.daiseikou_text_id, great.getFirstTypeAndKoukaResultItem(), Run.DaiseikouKoukaDoressHatenaTextID);
        else
            DaiseikouResultItem.SetItemInfo(great.getFirstTypeAndKoukaResultItem(), isSlotPreView);
    }
}
