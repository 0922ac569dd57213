namespace Vantoria.Game.Core.Enums.Units;

/// <summary>Kind of a battle unit; every unit controller holds one and target searches filter by it.</summary>
public enum UnitType
{
    None = 0,
    Princess = 1,
    Player = 2,
    Enemy = 3,
    Parts = 4,
    Gimmick = 5,
    Npc = 6,
    Coin = 7,
    Bullet = 8,
    Item = 9,
    Supporter = 10,
    CopyAvatar = 11,
    Summon = 12,
    VictoryGuest = 13,
    Pet = 14,
}
