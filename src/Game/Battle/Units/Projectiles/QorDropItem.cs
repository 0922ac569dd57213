/*
 * Holds what one drop is, where it lies and how it sorts, as plain data. A drop is built either
 * from a slot index, with its type to be set afterwards, or at once with type and coin value.
 * Changes of type, those into coins included, go through one method that derives the sort priority
 * as well.
 */
namespace Vantoria.Game.Battle.Units.Projectiles;

/// <summary>A drop on its way to the player.</summary>
public class QorDropItem
{
    /// <summary>The order in which drops are shown and collected.</summary>
    public enum SortPriority
    {
        None = 0,
        AncientBox = 1,
        AncientBoxPresent = 2,
        AncientBoxEgg01 = 3,
        AncientBoxEgg02 = 4,
        PlatinumBox = 5,
        MaterialBag = 6,
        JewelleryBox = 7,
        GoldBox = 8,
        RedBox = 9,
        WoodenBox = 10,
        WeaponExperienceBall = 11,
        AccessoryExperienceBall = 12,
        DressExperienceBall = 13,
        GoodsExperienceBall = 14,
        Coin = 15,
        Blank = 16,
    }

    /// <summary>
    /// Leaves the type unset: until setDropItemType or setCoin runs, Priority is None (0), not
    /// Blank (16), and CoinValue is 0.
    /// </summary>
    public QorDropItem(bool isDeadDrop, int index, Vector3 position, bool isStolen)
    {
        IsDeadDrop = isDeadDrop;
        Index = index;
        Position = position;
        IsStolen = isStolen;
    }

    public QorDropItem(DropItemType type, Vector3 position, int coinValue, bool ignoreCoinBuff)
    {
        Index = -1;
        Position = position;
        CoinValue = coinValue;
        IgnoreCoinBuff = ignoreCoinBuff;
        setDropItemType(type);
    }

    public DropItemType Type { get; private set; }

    /// <summary>Coin buffs do not multiply it.</summary>
    public bool IgnoreCoinBuff { get; }

    /// <summary>Slot of the enemy's drop list; -1 for a drop from elsewhere.</summary>
    public int Index { get; set; }

    /// <summary>Made when the enemy died.</summary>
    bool IsDeadDrop { get; set; }

    public Vector3 Position { get; set; }

    public int CoinValue { get; set; }

    public SortPriority Priority { get; set; }

    /// <summary>Taken by a thief's hit.</summary>
    public bool IsStolen { get; set; }

    /// <summary>A present of the anniversary's gauge shows and counts it.</summary>
    public bool IsInPresent { get; set; }

    /// <summary>
    /// An empty drop gets Blank (16), at the far end of the scale from None (0), to which a type
    /// without an entry here falls. A new drop type therefore needs its own arm.
    /// </summary>
    static SortPriority getSortPriority(DropItemType type) => type switch
    {
        DropItemType.None => SortPriority.Blank,
        DropItemType.ExpWeapon => SortPriority.WeaponExperienceBall,
        DropItemType.ExpAcce => SortPriority.AccessoryExperienceBall,
        DropItemType.ExpPrincess => SortPriority.DressExperienceBall,
        DropItemType.ExpPrincessAcce => SortPriority.GoodsExperienceBall,
        DropItemType.Coin => SortPriority.Coin,
        DropItemType.WoodBox => SortPriority.WoodenBox,
        DropItemType.SilverBox => SortPriority.RedBox,
        DropItemType.GoldBox => SortPriority.GoldBox,
        DropItemType.JewelBox => SortPriority.JewelleryBox,
        DropItemType.RagBag => SortPriority.MaterialBag,
        DropItemType.PlatinumBox => SortPriority.PlatinumBox,
        DropItemType.AncientBox => SortPriority.AncientBox,
        DropItemType.AncientBoxPresent => SortPriority.AncientBoxPresent,
        DropItemType.AncientBoxEgg01 => SortPriority.AncientBoxEgg01,
        DropItemType.AncientBoxEgg02 => SortPriority.AncientBoxEgg02,
        _ => SortPriority.None,
    };

    /// <summary>
    /// Replaces a Priority that was assigned directly, and leaves CoinValue alone, so a former coin
    /// drop keeps its amount.
    /// </summary>
    public void setDropItemType(DropItemType type)
    {
        Type = type;
        Priority = getSortPriority(type);
    }

    /// <summary>
    /// Overwrites the amount instead of adding to it: setCoin(50) on a drop of 20 leaves 50, with
    /// Priority 15. IgnoreCoinBuff stays as constructed.
    /// </summary>
    public void setCoin(int coinValue)
    {
        setDropItemType(DropItemType.Coin);
        CoinValue = coinValue;
    }
}
