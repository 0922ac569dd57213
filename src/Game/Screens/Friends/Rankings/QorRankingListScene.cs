namespace Vantoria.Game.Screens.Friends.Rankings;

/// <summary>One ranking, of all players or of friends.</summary>
public class QorRankingListScene : Component
{
}
