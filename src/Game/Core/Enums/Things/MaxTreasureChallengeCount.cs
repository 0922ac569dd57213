namespace Vantoria.Game.Core.Enums.Things;

/// <summary>Maximum count of treasure challenges.</summary>
public enum MaxTreasureChallengeCount
{
    VAL = 7,
}
