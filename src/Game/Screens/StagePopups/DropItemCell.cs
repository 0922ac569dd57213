namespace Vantoria.Game.Screens.StagePopups;

/// <summary>A place in the list of drops, with the item's icon in it.</summary>
public class DropItemCell : Component
{
    public DragContents Drag;

    internal QorDropItemWithStageList List;
    internal QorItemIcon? Icon;
    internal int Item;

    /// <summary>The player has held it at least once.</summary>
    internal bool IsFound;

    public void TapCell() => List.ShowItem(Item);
}
