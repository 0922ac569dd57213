/*
 * Maps a drop to the treasure type whose picture it shows, and tells whether a drop belongs to a
 * given stack. Both questions read one fixed table, so a new entry changes picture and membership
 * together. A drop missing from the table borrows the type of the stack it is asked about and
 * passes for a member of it; only the gold box is held to a single stack.
 */
using TreasureType = Vantoria.Game.Battle.Results.QorBattleResultConst.TreasureType;

namespace Vantoria.Game.Battle.Results.Treasures;

/// <summary>Drops with pictures of their own; boxes of wood, silver and gold have the picture of their stack.</summary>
internal static class TreasureKinds
{
    /// <summary>
    /// Gold boxes are missing here, so IsIn has to test for them before it looks in the table.
    /// </summary>
    static readonly Dictionary<DropItemType, TreasureType> kinds = new()
    {
        [DropItemType.RainbowBox] = TreasureType.rainbow,
        [DropItemType.ThiefBox] = TreasureType.thief,
        [DropItemType.JewelBox] = TreasureType.jewel,
        [DropItemType.RagBag] = TreasureType.ragBag,
        [DropItemType.PlatinumBox] = TreasureType.platinum,
        [DropItemType.AncientBox] = TreasureType.ancient,
        [DropItemType.rare10DressDrop] = TreasureType.rare10DressDrop,
        [DropItemType.AncientBoxPresent] = TreasureType.ancientPresent,
        [DropItemType.AncientBoxEgg01] = TreasureType.ancientEgg01,
        [DropItemType.AncientBoxEgg02] = TreasureType.ancientEgg02,
        [DropItemType.evoRich] = TreasureType.evoRich,
        [DropItemType.evoPlatinum] = TreasureType.evoPlatinum,
        [DropItemType.evoJewel] = TreasureType.evoJewel,
        [DropItemType.evoragBag] = TreasureType.evoragBag,
        [DropItemType.plusForcedThief] = TreasureType.plusForcedThief,
        [DropItemType.plusRagBag] = TreasureType.plusRagbag,
        [DropItemType.plusJewel] = TreasureType.plusJewel,
        [DropItemType.plusplatinum] = TreasureType.plusplatinum,
        [DropItemType.doubleThief] = TreasureType.doubleThief,
    };

    /// <summary>
    /// RainbowBox gives rainbow whatever the stack; GoldBox with a stack of rich gives rich.
    /// </summary>
    public static TreasureType Of(DropItemType drop, TreasureType stack) => kinds.GetValueOrDefault(drop, stack);

    /// <summary>Gold boxes have a stack of their own, yet share it with others.</summary>
    public static bool IsIn(DropItemType drop, TreasureType type) =>
        drop == DropItemType.GoldBox ? type == TreasureType.rich : !kinds.TryGetValue(drop, out var own) || own == type;
}
