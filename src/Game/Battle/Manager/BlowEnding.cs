namespace Vantoria.Game.Battle.Manager;

/// <summary>What a blow leaves behind, by what has struck.</summary>
public enum BlowEnding
{
    /// <summary>Default, also for hits without an attacker.</summary>
    Stars,
    Feathers,
    Splash,
    Sparks,
    Crumbs,
    Petals,
    Steam,
    Paper,
    Chimes,
    Wool,
    Chips,
    Snow,
}
