namespace Vantoria.Game.Core.Enums.Things;

/// <summary>Maximum count of treasure challenges. Nothing uses it so far.</summary>
public enum MaxTreasureChallengeCount
{
    VAL = 7,
}
