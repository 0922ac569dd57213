/*
 * Numbers the stage groups from 0 without gaps, so MAX equals their count; GroupStageRootID orders
 * them differently.
 */
namespace Vantoria.Game.Core.Enums.Stages;

public enum GroupStageType
{
    Group = 0,
    Challenge = 1,
    Subjugation = 2,
    CandyCastle = 3,
    GroupExpansion = 4,
    GroupRevision = 5,
    MAX = 6,
}
