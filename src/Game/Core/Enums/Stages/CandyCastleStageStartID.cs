/*
 * Bounds the seven-digit stage ids with the numbers of its namesake in Core.Enums, a separate
 * type.
 */
namespace Vantoria.Game.Core.Enums.Stages;

public enum CandyCastleStageStartID
{
    MIN = 1000000,
    MAX = 9999999,
}
