/*
 * Bounds the six-digit stage ids, between the five digits of ChallengeStageStartID and the seven
 * of CandyCastleStageStartID.
 */
namespace Vantoria.Game.Core.Enums.Stages;

public enum SubjugationStageStartID
{
    MIN = 100000,
    MAX = 999999,
}
