namespace Vantoria.Game.Core.Enums.Things;

/// <summary>Stage id of the casino.</summary>
public enum CasinoStageID
{
    val = 14000,
}
