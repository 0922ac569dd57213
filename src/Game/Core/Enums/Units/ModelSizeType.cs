namespace Vantoria.Game.Core.Enums.Units;

/// <summary>Size class of a unit's model; a parabola spawn skill offsets its target point by the target's size class.</summary>
public enum ModelSizeType
{
    Small = 0,
    Middle = 1,
    Large = 2,
}
