namespace Vantoria.Game.Core.Enums.Stages;

/// <summary>Id of the special raid stage.</summary>
public enum SpecialRaidStageID
{
    VAL = 999,
}
