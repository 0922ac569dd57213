namespace Vantoria.Game.Core.Enums;

/// <summary>Kinds of login-bonus notice.</summary>
public enum LoginBonusNotificationType
{
    PREMIUM = 0,
    CHALLENGE = 1,
    UPGRADE = 2,
    SUPPORTER = 3,
    REDRAW = 4,
}
