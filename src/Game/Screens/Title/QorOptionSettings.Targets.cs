namespace Vantoria.Game.Screens.Title;

// What each save slot collects for: an item, and the recipe that needs it.
public partial class QorOptionSettings
{
    internal int[] targetItemId = new int[QorUserData.SLOTS], targetMixedRecipeId = new int[QorUserData.SLOTS];

    int TargetSlot => QorUserStatusManager.Instance?.SelectSlot is >= 0 and var slot ? slot : LastSlot;

    /// <summary>0 for none.</summary>
    public int GetTargetItemId() => targetItemId[TargetSlot];

    /// <inheritdoc cref="GetTargetItemId"/>
    public int GetTargetMixedRecipeId() => targetMixedRecipeId[TargetSlot];
}
