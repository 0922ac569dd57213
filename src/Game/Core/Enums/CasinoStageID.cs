namespace Vantoria.Game.Core.Enums;

/// <summary>Stage id of the casino.</summary>
public enum CasinoStageID
{
    val = 14000,
}
