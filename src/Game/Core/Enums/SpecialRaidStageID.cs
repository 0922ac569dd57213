namespace Vantoria.Game.Core.Enums;

/// <summary>Id of the special raid stage.</summary>
public enum SpecialRaidStageID
{
    VAL = 999,
}
