namespace Vantoria.Game.Core.Enums.Stages;

/// <summary>Special stage rules of a battle; held by the battle record and the wave stage.</summary>
public enum BattleStageType
{
    Normal = 0,
    Lupin = 1,
    ToaruEndymion = 2,
    TenMillion = 5,
    FairyTailAcnologia = 6,
    SevenSinRedDemon = 7,
    CollaborationEva = 8,
    MagiYorishiro = 9,
    DarknessElement = 10,
    LightingElement = 11,
}
