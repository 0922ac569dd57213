namespace Vantoria.Game.Core.Enums.Units;

/// <summary>How a unit chooses the direction it faces.</summary>
public enum DirMode
{
    Free = 0,
    Right = 1,
    MoveRight = 2,
    TargetRight = 3,
    TargetEnemy = 4,
    MoveBullet = 5,
    MoveLeftRight = 6,
    SmoothLeftRight = 7,
    Front = 8,
    Left = 9,
}
