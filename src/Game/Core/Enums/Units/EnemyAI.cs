/*
 * Lists conditions on HP, parts and turn; equal, less and greater turns are separate values.
 */
namespace Vantoria.Game.Core.Enums.Units;

public enum EnemyAI
{
    None = 0,
    Always = 1,
    HpLessPercent = 2,
    HpGreaterPercent = 3,
    PartsExist = 4,
    PartsBreake = 5,
    TurnEqual = 6,
    TurnLess = 7,
    TurnGreater = 8,
}
