namespace Vantoria.Game.Battle.Hud.Chat;

/// <summary>The sign beside a balloon.</summary>
public enum QorBalloonEmotionTypes
{
    None = 0,
    Anger = 1,
    Surprise = 2,
    Happy = 3,
    Sweat = 4,
}
