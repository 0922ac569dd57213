/*
 * Bounds the eight-digit stage ids, directly above the seven digits of CandyCastleStageStartID.
 */
namespace Vantoria.Game.Core.Enums;

public enum GroupExpansionStageStartID
{
    MIN = 10000000,
    MAX = 99999999,
}
