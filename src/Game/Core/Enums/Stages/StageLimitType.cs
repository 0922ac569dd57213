namespace Vantoria.Game.Core.Enums.Stages;

/// <summary>Party restriction of a stage: none, no awakened units, normal units only.</summary>
public enum StageLimitType
{
    NONE = 0,
    BAN_KAKUSEI = 1,
    NORMAL_ONLY = 2,
}
