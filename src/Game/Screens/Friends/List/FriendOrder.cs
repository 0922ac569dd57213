using FriendStatusStr = Vantoria.Game.Data.Player.QorFriendStatusClass.FriendStatusStr;

namespace Vantoria.Game.Screens.Friends.List;

/// <summary>An order of the list of friends.</summary>
/// <param name="Text">Text of the button.</param>
/// <param name="Panel">Panel that each row shows besides the name; null for all in turn.</param>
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
