namespace Vantoria.Game.Core.Enums.Stages;

/// <summary>The "event_type" of a stage in the server's stage lists, kept in the stage's status record.</summary>
public enum EventStageType
{
    AreaNormal = 0,
    None = 1,
    Normal = 2,
    Special = 3,
    Guerrilla = 4,
    ExTreasureShip = 5,
    Week = 6,
    Collabo = 7,
    Seasonal = 8,
    OneTime = 9,
    Casino = 10,
    BanKakusei = 11,
    LevelChange_Collabo = 12,
    ChaseTreasureShip = 13,
    PlayTimeLimit = 14,
    ClearOneTime = 15,
    CoinDungeon = 16,
    FrontierStage = 17,
    FrontierOneTime = 18,
    DamageTrial = 19,
    TowerCollapse = 20,
    ClearOneTimeConnection = 21,
    ClearTwoTime = 22,
    CheckerBasters = 23,
}
