namespace Vantoria.Game.Screens.Friends.Profile;

/// <summary>The player's own card, over the map.</summary>
public class QorProfileScene : RoomScreen
{
}
