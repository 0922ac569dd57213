namespace Vantoria.Game.Core.Enums.Stages;

/// <summary>Clear flag of another event island. Nothing uses it yet.</summary>
public enum ChoiStarEggIsLandClearFlagType
{
    NotCleared = 0,
    Cleared = 1,
}
