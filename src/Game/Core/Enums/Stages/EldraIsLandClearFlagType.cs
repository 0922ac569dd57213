namespace Vantoria.Game.Core.Enums.Stages;

/// <summary>Clear flag of one event island. Nothing uses it yet.</summary>
public enum EldraIsLandClearFlagType
{
    NotCleared = 0,
    Cleared = 1,
}
