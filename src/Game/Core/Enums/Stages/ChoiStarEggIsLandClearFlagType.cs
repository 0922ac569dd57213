namespace Vantoria.Game.Core.Enums.Stages;

/// <summary>Clear flag of another event island. Nothing uses it so far.</summary>
public enum ChoiStarEggIsLandClearFlagType
{
    NotCleared = 0,
    Cleared = 1,
}
