/*
 * Builds the icon grid of the battle's drops. CreateList sorts the drops into four lists by way of
 * ResultDrops, merges equal items into one entry with a number, and makes an icon for each entry.
 * The icons kept in dispIconList are the ones that later hear of a new factor from the ticket side
 * of the page.
 */
namespace Vantoria.Game.Battle.Results.Treasures;

// The items that the battle gave.
public partial class QorBattleDropIncrease
{
    const float IconScale = 0.5f;

    public Grid grid;
    public Panel? gridPanel;

    /// <summary>Carries an icon.</summary>
    public SceneObject? treasurePanelPrefab;

    public SceneObject? EmptyMessageObj;

    // The last one holds every special box.
    internal List<ST_BATTLE_RESULT_ITEM_DATA> cheapList = [], normalList = [], richList = [], rainbowList = [];

    readonly List<QorDropIncreaseItemIconGUI> dispIconList = [];

    /// <summary>Icons made so far.</summary>
    int count;

    public int GetItemCount() => count;

    public bool isActiveItemId(int itemId) => itemId > 0;

    public bool isNewItem(int itemId) => QorBattleResultManager.IsNewToPlayer(itemId);

    public void CreateList()
    {
        dispIconList.Clear();
        SetItemList();
        SetResultItems();
        EmptyMessageObj.Alive()?.SetActive(dispIconList.Count == 0);
    }

    void SetItemList()
    {
        var drops = new ResultDrops(isResult: false);
        (cheapList, normalList, richList, rainbowList) = (drops.cheap, drops.normal, drops.rich, drops.rainbow);
    }

    /// <summary>Fills the list with one icon for each item, the best first.</summary>
    void SetResultItems()
    {
        List<DIItemInfo> items = [];
        foreach (var drop in (IEnumerable<ST_BATTLE_RESULT_ITEM_DATA>)[.. rainbowList, .. richList, .. normalList, .. cheapList])
        {
            // Drops of items 7, 3, 7 become 7 twice and 3 once. An item keeps the place where it
            // was first met, so its best list decides its position.
            if (items.Find(item => item.itemID == drop.itemID) is { } known)
                known.itemNum++;
            else
                items.Add(new(drop.itemID, isNewItem(drop.itemID), 1));
        }
        foreach (var item in items)
            setTreasurePanelIcon(item.itemID, item.isNewItem, item.itemNum);
        if (items.Count > 0)
            grid.Reposition();
    }

    public void setTreasurePanelIcon(int itemId, bool isNew, int num)
    {
        if (Instantiate(treasurePanelPrefab, grid.Transform) is not { } made)
            return;
        made.Name = $"i_{++count:D6}";
        (made.Transform.LocalPosition, made.Transform.LocalScale) = (Vector3.Zero, new(IconScale, IconScale, 1));
        // An object without the icon component stays in the grid and is counted, but gets no
        // content and hears of no factor.
        if (made.Get<QorDropIncreaseItemIconGUI>() is not { } icon)
            return;
        icon.Init(itemId, true, isNew, num);
        icon.changeComit(true);
        dispIconList.Add(icon);
    }

    void SetDispItemIconNumNow(int ratePow)
    {
        // Called on each redraw of the choice, so the icons follow the same factor as the labels.
        foreach (var icon in dispIconList)
            icon.changeComitRatePow(true, ratePow);
    }

    void ResetScrollView() => gridPanel.Alive()?.Object.Get<DraggablePanel>()?.ResetPosition();
}
