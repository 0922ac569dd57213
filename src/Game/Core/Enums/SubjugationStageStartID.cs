/*
 * Bounds the six-digit stage ids; comparing with the namesake in Enums.Stages needs a cast.
 */
namespace Vantoria.Game.Core.Enums;

public enum SubjugationStageStartID
{
    MIN = 100000,
    MAX = 999999,
}
