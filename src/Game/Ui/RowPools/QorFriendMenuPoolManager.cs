/*
 * Lends friend rows and takes them back into one list, with no clearing step of its own, so a
 * borrower fills each row anew.
 */
namespace Vantoria.Game.Ui.RowPools;

/// <summary>Rows of the friend lists.</summary>
public class QorFriendMenuPoolManager : RowPoolManager<QorFriendMenuPoolManager>
{
    public SceneObject FriendMenuPrefab;

    readonly List<SceneObject> FriendMenuPoolList = [];

    public SceneObject? CreateFriendMenu() => HandOutActive(FriendMenuPoolList, FriendMenuPrefab);

    public void RecycleFriendMenuIcon(SceneObject? menu) => GiveBack(FriendMenuPoolList, menu);
}
