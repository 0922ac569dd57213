namespace Vantoria.Game.Core.Enums.Stages;

/// <summary>World-map island of a stage group: this root plus the number of the group.</summary>
public enum GroupStageRootID
{
    GroupRevision = 98000,
    Challenge = 99800,
    Group = 99810,
    Subjugation = 99820,
    CandyCastle = 99830,
    GroupExpansion = 99840,
    Max = 99850,
}
