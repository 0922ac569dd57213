namespace Vantoria.Game.Battle.Hud.Chat;

/// <summary>Kinds of boxes for the text of a unit.</summary>
public enum QorDialogBoxTypes
{
    None = 0,

    /// <summary>Has a tail that points at the unit.</summary>
    Balloon = 1,

    /// <summary>Across the lower edge of the screen.</summary>
    Subtitle = 2,

    SubtitleNoDialogBox = 3,
    BalloonNoPoint = 4,
}
