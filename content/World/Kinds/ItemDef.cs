namespace Vantoria.Content.World.Kinds;

/// <summary>One item that is no member. Its category is Id / 10000, except for honey, which players owned before it got its own category.</summary>
/// <param name="Rank">Rarity: 0 is one star.</param>
/// <param name="Power0">Main value at item level 0; PowerStep is added at each level, in whole numbers.</param>
/// <param name="Icon">Subject of the generated icon.</param>
internal sealed record ItemDef(int Id, Words Name, int Rank, float Power0, float PowerStep, string Icon)
{
    public int Category => Honeys.Of(Id) != null ? (int)ItemCategory.FRONTIER_SWEETS : Id / 10000;

    /// <summary>Of a weapon: the companion that carries it, or evolves with it.</summary>
    public int Job => (ItemCategory)Category is >= ItemCategory.KAKUSEI_NPC_WEAPON_MIN and <= ItemCategory.KAKUSEI_NPC_WEAPON_MAX
        ? Category - QorDataTableManager.EVOLVE_HERO_NPC_CATEGORY_DIFF : Category;

    /// <summary>Of a member; the category tells the job that carries it.</summary>
    public bool IsWeapon => (ItemCategory)Category is <= ItemCategory.WEAPON_MAX2 or ItemCategory.COLLABO_CHARA_ONLY_WEAPON
        or >= ItemCategory.KAKUSEI_PLAYER_WEAPON_MIN and <= ItemCategory.KAKUSEI_PLAYER_WEAPON_MAX
        or >= ItemCategory.KAKUSEI_NPC_WEAPON_MIN and <= ItemCategory.KAKUSEI_NPC_WEAPON_MAX
        or >= ItemCategory.SSS_HERO_WEPON_MIN and < ItemCategory.SLOT_REDRAW_TICKET;

    /// <summary>Items with levels and experience.</summary>
    public bool IsWorn => IsWeapon || (ItemCategory)Category is ItemCategory.ACCSE or ItemCategory.PRINCESS
        or >= ItemCategory.PRINCESS_ACCSE_HAND and <= ItemCategory.PRINCESS_ACCSE_INST;

    public int PowerAt(int level) => (int)(Power0 + PowerStep * level);
}
