namespace Vantoria.Game.Core.Enums;

/// <summary>Why a hit did no damage; reported to the struck unit with the miss position.</summary>
public enum NotifyBlockType
{
    None = 0,
    Hit = 1,
    Dodge = 2,
    UnitFeature = 3,
    BattleController = 4,
    MutekiUnit = 5,
    MutekiBuff = 6,
    BattleStateWin = 7,
    Shield = 8,
    AttributeResist = 9,
    InvalidatedDamageByAutoNPC = 10,
    AlreadyDied = 11,
    BlockBuff = 12,
}
