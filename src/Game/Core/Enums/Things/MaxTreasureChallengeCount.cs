namespace Vantoria.Game.Core.Enums.Things;

/// <summary>Maximum count of treasure challenges. Nothing uses it yet.</summary>
public enum MaxTreasureChallengeCount
{
    VAL = 7,
}
