namespace Vantoria.Game.Battle.Manager;

/// <summary>Kind of effect after a hit; depends on the attacker and its weapon.</summary>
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
