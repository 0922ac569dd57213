namespace Vantoria.Game.Core.Enums.Units;

/// <summary>The owner's avatar or its transformed avatar.</summary>
public enum TransformAvatarType
{
    Owner = 0,
    Transform = 1,
}
