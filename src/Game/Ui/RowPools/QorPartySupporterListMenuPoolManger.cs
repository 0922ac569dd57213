/*
 * Hands out rows, active and below this object, from one pool that reuses the row given back
 * longest ago before it instantiates the prefab.
 */
namespace Vantoria.Game.Ui.RowPools;

/// <summary>Rows of the list of parties with their pets.</summary>
public class QorPartySupporterListMenuPoolManger : RowPoolManager<QorPartySupporterListMenuPoolManger>
{
    public SceneObject PartyListMenuPrefab;

    readonly List<SceneObject> PartyListMenuPoolList = [];

    public SceneObject? CreatePartyListMenu() => HandOutActive(PartyListMenuPoolList, PartyListMenuPrefab);

    public void RecyclePartyListMenu(SceneObject? menu) => GiveBack(PartyListMenuPoolList, menu);
}
