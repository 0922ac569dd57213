/*
 * Compares y with x, so the higher atk sorts first.
 */
namespace Vantoria.Game.Screens.StageSelect.Departure;

/// <summary>The strongest helpers first.</summary>
public class QorAtkSortClass
{
    public int Compare(QorFriendBase x, QorFriendBase y) => y.FriendData.Int("atk").CompareTo(x.FriendData.Int("atk"));
}
