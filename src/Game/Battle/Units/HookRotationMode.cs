namespace Vantoria.Game.Battle.Units;

/// <summary>How a unit turns towards what it has latched on to.</summary>
public enum HookRotationMode
{
    None = 0,

    /// <summary>Rotation within the plane of the battle.</summary>
    Ortho = 1,

    Pers = 2,
}
