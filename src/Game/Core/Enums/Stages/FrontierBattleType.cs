namespace Vantoria.Game.Core.Enums.Stages;

/// <summary>Kind of a frontier stage.</summary>
public enum FrontierBattleType
{
    Puzzle = 1,
    Power = 2,
    Technic = 3,
    Boss = 4,
    Bonus = 5,
}
