/*
 * Collects the effects of a princess's equipment under one entry for each slot, and answers what a
 * slot does or how strong an effect is over all slots together. Callers fill the slots with set
 * and empty them with clear; the other methods only read. A slot without an entry reads as an item
 * without effects, so callers needn't test for null.
 */
namespace Vantoria.Game.Data.Player;

/// <summary>Effects of a princess's equipment, by slot.</summary>
public class QorPrincessEquipItems
{
    readonly Dictionary<QorItemEquipPrincessStatus.PRINCESS_TYPE, QorPrincessEquipItem> mPrincessEquipItems = [];

    /// <summary>Replaces the slot's effects.</summary>
    public void set(QorItemEquipPrincessStatus.PRINCESS_TYPE equipType, int itemId, int mainType, int mainValue, int subType, int subValue) =>
        mPrincessEquipItems[equipType] = new()
        {
            ItemId = itemId,
            MainType = (QorPrincessEquipItem.MainEffectType)mainType,
            MainValue = mainValue,
            SubType = (QorPrincessEquipItem.SubEffectType)subType,
            SubValue = subValue,
        };

    /// <summary>
    /// Needed before filling in another outfit, because set touches only its own slot and the rest
    /// would still count in the sums.
    /// </summary>
    public void clear() => mPrincessEquipItems.Clear();

    /// <summary>An empty item for an empty slot.</summary>
    public QorPrincessEquipItem getData(QorItemEquipPrincessStatus.PRINCESS_TYPE equipType) =>
        mPrincessEquipItems.GetValueOrDefault(equipType) ?? new();

    /// <summary>
    /// Looks at the types alone, so a slot counts even when its values or item id are 0.
    /// </summary>
    public bool haveType(QorItemEquipPrincessStatus.PRINCESS_TYPE equipType) =>
        mPrincessEquipItems.TryGetValue(equipType, out var item)
        && (item.MainType != QorPrincessEquipItem.MainEffectType.None || item.SubType != QorPrincessEquipItem.SubEffectType.None);

    public QorPrincessEquipItem.MainEffectType getMainType(QorItemEquipPrincessStatus.PRINCESS_TYPE equipType) => getData(equipType).MainType;

    /// <summary>Main effect of the dress, or of the first accessory when the dress has none.</summary>
    public QorPrincessEquipItem.MainEffectType getMainType()
    {
        var dress = getMainType(QorItemEquipPrincessStatus.PRINCESS_TYPE.DRESS);
        // Only these two slots are asked; DRESS_2 and ACCSE_2 have no say here.
        return dress != QorPrincessEquipItem.MainEffectType.None ? dress : getMainType(QorItemEquipPrincessStatus.PRINCESS_TYPE.ACCSE_1);
    }

    /// <summary>
    /// Adds up the slots with this main effect: HpUp of 10 on DRESS and 5 on ACCSE_1 gives 15.
    /// Without a match the sum is 0.
    /// </summary>
    public int getMainValue(QorPrincessEquipItem.MainEffectType type)
    {
        var sum = 0;
        foreach (var item in mPrincessEquipItems.Values)
            if (item.MainType == type)
                sum += item.MainValue;
        return sum;
    }

    /// <summary>
    /// Main effects of the same name aren't included; a caller who wants both has to add
    /// getMainValue.
    /// </summary>
    public int getSubValue(QorPrincessEquipItem.SubEffectType type)
    {
        var sum = 0;
        foreach (var item in mPrincessEquipItems.Values)
            if (item.SubType == type)
                sum += item.SubValue;
        return sum;
    }
}
