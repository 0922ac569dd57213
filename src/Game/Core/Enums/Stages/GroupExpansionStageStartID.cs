/*
 * Bounds the eight-digit stage ids; GroupRevisionStageStartID goes on at 100000000.
 */
namespace Vantoria.Game.Core.Enums.Stages;

public enum GroupExpansionStageStartID
{
    MIN = 10000000,
    MAX = 99999999,
}
