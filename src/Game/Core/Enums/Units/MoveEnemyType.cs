namespace Vantoria.Game.Core.Enums.Units;

/// <summary>How a moving enemy travels.</summary>
public enum MoveEnemyType
{
    Linear = 0,
    Rotate = 1,
}
