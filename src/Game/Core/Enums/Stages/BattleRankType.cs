namespace Vantoria.Game.Core.Enums.Stages;

/// <summary>Difficulty rank of the running battle; selects background material and lens flare.</summary>
public enum BattleRankType
{
    Normal = 0,
    Technical = 1,
    Ultimate = 2,
}
