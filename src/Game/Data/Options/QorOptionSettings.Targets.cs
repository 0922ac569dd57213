/*
 * Holds an item id and a recipe id for each save slot; the getters read those of LastSlot. A
 * change goes into its array first, then the whole array goes to KeepSlots under its key.
 * GameStartReflection replaces both arrays with what ReadSlots returns.
 */
namespace Vantoria.Game.Data.Options;

// Goal of each save slot's collecting: an item, and the recipe that needs it.
public partial class QorOptionSettings
{
    const string ItemKey = "TargetItemId", RecipeKey = "TargetMixedRecipeId";

    /// <summary>
    /// Each slot starts at 0, no target, until it is set or loaded.
    /// </summary>
    int[] targetItemId = new int[QorUserData.SLOTS], targetMixedRecipeId = new int[QorUserData.SLOTS];

    /// <summary>0 for none.</summary>
    public int GetTargetItemId() => targetItemId[LastSlot];

    /// <inheritdoc cref="GetTargetItemId"/>
    public int GetTargetMixedRecipeId() => targetMixedRecipeId[LastSlot];

    void SetTargetItemId(int id, int slot)
    {
        targetItemId[slot] = id;
        KeepSlots(ItemKey, targetItemId);
    }

    void SetTargetMixedRecipeId(int id, int slot)
    {
        targetMixedRecipeId[slot] = id;
        KeepSlots(RecipeKey, targetMixedRecipeId);
    }

    public void SetTargetItemAndMixedRecipeId(int itemId, int mixedRecipeId) => SetTargetItemAndMixedRecipeId(itemId, mixedRecipeId, LastSlot);

    /// <summary>
    /// A slot outside the array throws in the first setter, before either id has changed.
    /// </summary>
    public void SetTargetItemAndMixedRecipeId(int itemId, int mixedRecipeId, int slot)
    {
        SetTargetItemId(itemId, slot);
        SetTargetMixedRecipeId(mixedRecipeId, slot);
    }

    void LoadTargetItemAndMixedRecipeId() => (targetItemId, targetMixedRecipeId) = (ReadSlots(ItemKey, 0), ReadSlots(RecipeKey, 0));
}
