/*
 * Bounds the five-digit stage ids; SubjugationStageStartID goes on at 100000, so the two never
 * overlap.
 */
namespace Vantoria.Game.Core.Enums.Stages;

public enum ChallengeStageStartID
{
    MIN = 10000,
    MAX = 99999,
}
