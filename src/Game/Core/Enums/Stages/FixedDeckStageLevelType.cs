namespace Vantoria.Game.Core.Enums.Stages;

/// <summary>
/// Level rule of a fixed-deck stage: Fixed uses the stage's level, Variation the lower of the stage's level and the unit's own; a
/// stage level of 0 or below always leaves the unit's own level.
/// </summary>
public enum FixedDeckStageLevelType
{
    Fixed = 0,
    Variation = 1,
}
