namespace Vantoria.Game.Core.Enums.Stages;

/// <summary>Achievement tab; Collabo and Season lie above MAX.</summary>
public enum AchievementDisplayType
{
    Level = 1,
    Member = 2,
    Skill = 3,
    Stage = 4,
    ItemCreate = 5,
    Monster = 6,
    CoinTreasure = 7,
    Other = 8,
    Search = 9,
    Supporter = 10,
    Casino = 11,
    Ships = 12,
    Collabo = 50,
    Season = 51,
    MAX = 14,
}
