namespace Vantoria.Game.Core.Enums;

/// <summary>Score rank of an ultimate battle.</summary>
public enum UltimateScoreRank
{
    RankS = 0,
    RankA = 1,
    RankB = 2,
    RankC = 3,
    RankNone = 999,
}
