namespace Vantoria.Game.Core.Enums.Units;

/// <summary>The body of a unit or one of its up to three breakable parts; also the target of damage.</summary>
public enum PartsType
{
    Body = 0,
    Parts1 = 1,
    Parts2 = 2,
    Parts3 = 3,
}
