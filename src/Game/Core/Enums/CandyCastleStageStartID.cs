/*
 * Bounds the seven-digit stage ids; GroupExpansionStageStartID begins at the next number,
 * 10000000.
 */
namespace Vantoria.Game.Core.Enums;

public enum CandyCastleStageStartID
{
    MIN = 1000000,
    MAX = 9999999,
}
