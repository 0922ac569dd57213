namespace Vantoria.Game.Ui.Sorting;

// Nothing in the game uses these members yet, and the other files do without them.
public static partial class QorSortMain
{
    /// <summary>In the list of recommended equipment the recommendation is the filter.</summary>
    public static bool SetFilterStateForRecommend(QorItemClass item, bool isRecommendItem) => item.Passes = isRecommendItem;
}
