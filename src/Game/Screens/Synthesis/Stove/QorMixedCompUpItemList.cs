/*
 * Lets the player pick a stone from the inventory and hands its id, or -1 for none, to the
 * callback given to Ask. Ask collects and sorts the stones, and the grid's callbacks turn a place
 * into an entry of that list, so the list must stay unchanged while the grid is shown. Both kinds
 * of choice end in Choose; cancelling closes without calling back.
 */
namespace Vantoria.Game.Screens.Synthesis.Stove;

/// <summary>The stones that the player can throw into the kettle for luck. First of all comes the choice of none.</summary>
public class QorMixedCompUpItemList : SlidingDialog
{
    const int None = -1;

    public IconGrid Grid;

    /// <summary>Stands before the stones.</summary>
    public SceneObject RemoveIcon;

    /// <summary>The player's stones.</summary>
    readonly List<QorInventoryInfo> stones = [];

    Action<int>? chosen;

    /// <summary>
    /// The stove uses the same test before it opens this list. Entries with a count of 0 are no
    /// stones to choose from.
    /// </summary>
    internal static bool IsStone(QorInventoryInfo owned) =>
        owned.itemNum > 0 && Rules.MixedSucssesUpItemCategoryCheck(User.GetItemCategory(owned.itemId));

    protected override void CreationStep()
    {
        base.CreationStep();
        (Grid.Make, Grid.Tapped) = (place => CreateIcon(stones[place]), place => Choose(stones[place].itemId));
    }

    /// <param name="now">The stone that lies ready; -1 for none.</param>
    internal void Ask(int now, Action<int> chosen)
    {
        if (!Open())
            return;
        this.chosen = chosen;
        stones.Clear();
        // Equal sort values are ordered by id, since a dictionary promises no order.
        stones.AddRange(User.InventoryInfoDict.Values.Where(IsStone).OrderBy(stone => Tables.GetIntFromLabel("itemdatas", stone.itemId, "sort"))
            .ThenBy(stone => stone.itemId));
        Grid.First = RemoveIcon;
        Grid.Show(stones.Count, stones.Count, free: 1, fromTop: true);
        // With -1 no icon is marked.
        foreach (var (place, icon) in Grid.Shown)
            icon.SelectIconSet(stones[place].itemId == now);
    }

    public void RemoveClick() => Choose(None);

    public void TapCancelButton()
    {
        if (CanTap)
            Close();
    }

    protected override void Closed() => Grid.Clear();

    void Choose(int stone)
    {
        if (!CanTap)
            return;
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(ButtonSounds.Yes, 1, 1);
        // The stove takes over the choice and redraws itself before this window begins to close.
        chosen?.Invoke(stone);
        Close();
    }

    static QorItemIcon? CreateIcon(QorInventoryInfo stone)
    {
        var icon = QorIconPoolManager.Instance.CreateItemIcon(stone.itemId, false, false, 0, stone.itemNum, -1, false, null)?.Get<QorItemIcon>();
        if (icon == null)
            return null;
        icon.DisableMaxSprite();
        icon.DisableZIcon();
        icon.SetDisableUse(true);
        return icon;
    }
}
