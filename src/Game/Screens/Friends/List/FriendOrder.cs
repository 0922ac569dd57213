using FriendStatusStr = Vantoria.Game.Data.Player.QorFriendStatusClass.FriendStatusStr;

namespace Vantoria.Game.Screens.Friends.List;

/// <summary>In which order the player sees his friends.</summary>
/// <param name="Text">What the button says about it.</param>
/// <param name="Panel">What each row tells besides the name; null for everything in turn.</param>
internal sealed record FriendOrder(int Text, int? Panel, Comparison<FriendStatusStr> Compare)
{
    const int LastPlayPanel = 2;

    /// <summary>The player's choice is stored by its place.</summary>
    public static readonly FriendOrder[] All =
    [
        new(2002089, null, (x, y) => y.Atk.CompareTo(x.Atk)),
        new(2002090, null, (x, y) => y.HP.CompareTo(x.HP)),
        new(2002092, LastPlayPanel, (x, y) => Rules.TimeComparison(x.LastTime).CompareTo(Rules.TimeComparison(y.LastTime))),
    ];
}
