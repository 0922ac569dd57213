namespace Vantoria.Game.Screens.Friends.Profile;

/// <summary>Somebody else before three mirrors: he himself, his princess and his pet, with what they wear.</summary>
public class QorRankingFriendStatusScene : Component
{
}
