/*
 * Bounds the five-digit stage ids; the casino's stage id, 14000, also falls between them.
 */
namespace Vantoria.Game.Core.Enums;

public enum ChallengeStageStartID
{
    MIN = 10000,
    MAX = 99999,
}
