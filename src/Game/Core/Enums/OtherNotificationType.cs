namespace Vantoria.Game.Core.Enums;

/// <summary>Kinds of other notices: a supporter search has ended, a treasure challenge, casino points full.</summary>
public enum OtherNotificationType
{
    SEARCH_END = 0,
    TREASURE_CHALLENGE = 1,
    CP_FULL = 2,
}
