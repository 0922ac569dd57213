namespace Vantoria.Game.Battle.Units;

/// <summary>How a unit turns towards what it has latched on to.</summary>
public enum HookRotationMode
{
    None = 0,

    /// <summary>Within the plane in which the battle is played.</summary>
    Ortho = 1,

    Pers = 2,
}
