/*
 * Receives the items of opened boxes from all stacks, puts an icon for each into the grid and adds
 * up what they sell for. The stacks raise pushCount when a box is opened, and setTreasurePanelIcon
 * raises count when its item arrives; HasAll compares the two.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Results.Treasures;

/// <summary>Lists the contents of the boxes and their selling price.</summary>
public class QorResultTreasureListController : Component
{
    const int Columns = 4;
    const float IconScale = 0.7f, ScrollStrength = 13;

    /// <summary>Position of the list, and the margin above its newest row.</summary>
    public float panelX = -42, panelZ = -70, rowMargin;

    public Grid grid;
    public Panel gridPanel;

    /// <summary>Carries an icon.</summary>
    public SceneObject? treasurePanelPrefab;

    public QorNumberAnimationGUI? coinAnim;
    public SceneObject? effectRare10Prefab;

    /// <summary>Boxes of all stacks that have been opened.</summary>
    internal int pushCount;

    int count;

    int dropIncreaseRate = 1;
    QorTableData? itemdatas;

    public int GetItemCount() => count;

    /// <summary>What was in the boxes has arrived.</summary>
    internal bool HasAll => count >= pushCount;

    public void setTreasurePanelIcon(int itemId, bool isNew, bool isEffR10)
    {
        if (Instantiate(treasurePanelPrefab, grid.Transform) is not { } made)
            return;
        // Padding to six digits keeps the names in order of arrival when they are sorted as text.
        made.Name = $"i_{++count:D6}";
        (made.Transform.LocalPosition, made.Transform.LocalScale) = (Vector3.Zero, new(IconScale));
        if (made.Get<QorItemIconGUI>() is { } icon)
        {
            icon.Init(itemId, true, isNew, -1);
            icon.dropIncreaseRate = dropIncreaseRate;
            icon.changeComit(true);
        }
        grid.Reposition();
        if (count > Columns)
            StartRoutine(scrollView());
        if (isEffR10 && Instantiate(effectRare10Prefab, made.Transform) is { } glow)
        {
            glow.Name = made.Name + "_EffectR10";
            glow.Transform.LocalPosition = Vector3.Zero;
        }
        // Coins add nothing to the price. The cast to long comes before the multiplication, so the
        // product can't overflow an int.
        if (itemdatas.Alive() is { } items && !QorGenericFunction.Instance.CoinCategoryCheck(items.GetIntFromId(itemId, "category")))
            coinAnim.Alive()?.AddNumberAnime1((long)items.GetIntFromId(itemId, "clearance") * dropIncreaseRate, true);
    }

    protected override void StartStep()
    {
        dropIncreaseRate = QorResultController.IncreaseRate;
        // itemdatas is still null here, so items listed at the start add no price; it is loaded
        // after the loop.
        foreach (var box in QorBattleResultManager.Instance.treasureArray)
            setTreasurePanelIcon(box.itemID, box.isNewItem, box.dropItemtype == DropItemType.rare10DressDrop);
        coinAnim.Alive()?.SetNumber(0, true);
        itemdatas = QorDataTableManager.Instance.GetTableData("itemdatas");
    }

    /// <summary>The newest row comes into view.</summary>
    IEnumerator scrollView()
    {
        yield return Wait.FrameEnd;
        var (place, clip) = (gridPanel.Transform.LocalPosition, gridPanel.ClipRange);
        // Whole division gives the row of the newest item: counts 5 to 8 give 1, count 9 gives 2.
        var y = place.Y + clip.Y - clip.W / 2 + rowMargin + grid.CellHeight * ((count - 1) / Columns);
        SpringScroll.Begin(gridPanel.Object, new(panelX, y, panelZ), ScrollStrength);
    }
}
