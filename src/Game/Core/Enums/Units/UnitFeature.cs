namespace Vantoria.Game.Core.Enums.Units;

/// <summary>Bit flags of a unit's traits and side; a unit holds their union, features are added, removed and tested bit by bit.</summary>
[Flags]
public enum UnitFeature
{
    None = 0,
    Undead = 1 << 0,
    HideFromSearch = 1 << 1,
    Flying = 1 << 2,
    VadiroMajo = 1 << 3,
    InvalidInstantDeath = 1 << 4,
    InvalidBadStatus = 1 << 5,
    InvalidReflectDamage = 1 << 6,
    HatsuneTreasureChest = 1 << 7,
    PriorityHit = 1 << 8,
    Female = 1 << 9,
    Male = 1 << 10,
    FairyTailNPC = 1 << 11,
    FairyTailAcnologia = 1 << 12,
    SevenSinRedDemon = 1 << 13,
    Player = 1 << 14,
    Friend = 1 << 15,
    Npc = 1 << 16,
    Enemy = 1 << 17,
    Gimmick = 1 << 18,
    Preview = 1 << 19,
    Chromium = 1 << 20,
    EvaAngel = 1 << 21,
    OneMoreAttack = 1 << 22,
    MagiYorishiro = 1 << 23,
    ReZero = 1 << 24,
    Zedure = 1 << 25,
    Inucurry = 1 << 26,
    Lilith = 1 << 27,
    LightElement = 1 << 28,
    DarkElement = 1 << 29,
    Douwa = 1 << 30,
}
