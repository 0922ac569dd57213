namespace Vantoria.Game.Core.Enums.Units;

/// <summary>Colour animation played on a unit's model.</summary>
public enum AvatarModelColorAnimationType
{
    None = 0,
    AlphaFade1 = 1,
    AlphaFade2 = 2,
    Color = 3,
    EdgeColor = 4,
}
