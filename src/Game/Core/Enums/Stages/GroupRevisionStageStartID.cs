/*
 * Bounds nine-digit stage ids that start with 1; both ends fit an int.
 */
namespace Vantoria.Game.Core.Enums.Stages;

public enum GroupRevisionStageStartID
{
    MIN = 100000000,
    MAX = 199999999,
}
