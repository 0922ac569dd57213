namespace Vantoria.Game.Battle.Units;

/// <summary>Rotation of a unit towards its hooked target.</summary>
public enum HookRotationMode
{
    None = 0,

    /// <summary>Rotation within the plane of the battle.</summary>
    Ortho = 1,

    Pers = 2,
}
