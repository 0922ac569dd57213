namespace Vantoria.Game.Core.Enums;

/// <summary>Kinds of objects dropped in battle and of extra rewards in the battle result.</summary>
public enum DropItemType
{
    None = 0,
    ExpWeapon = 1,
    ExpAcce = 2,
    ExpPrincess = 3,
    ExpPrincessAcce = 8,
    Coin = 4,
    WoodBox = 5,
    SilverBox = 6,
    GoldBox = 7,
    RainbowBox = 9,
    ThiefBox = 10,
    JewelBox = 11,
    RagBag = 12,
    PlatinumBox = 13,
    AncientBox = 14,
    rare10DressDrop = 15,
    AncientBoxPresent = 16,
    AncientBoxEgg01 = 17,
    AncientBoxEgg02 = 18,
    evoRich = 600,
    evoPlatinum = 601,
    evoJewel = 602,
    evoragBag = 603,
    plusForcedThief = 996,
    plusRagBag = 997,
    plusJewel = 998,
    plusplatinum = 999,
    doubleThief = 1000,
}
