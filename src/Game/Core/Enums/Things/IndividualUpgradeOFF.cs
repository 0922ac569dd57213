namespace Vantoria.Game.Core.Enums.Things;

/// <summary>Named constant of the individual upgrade.</summary>
public enum IndividualUpgradeOFF
{
    val = 999,
}
