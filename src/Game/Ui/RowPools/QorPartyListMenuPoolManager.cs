namespace Vantoria.Game.Ui.RowPools;

/// <summary>Rows of the list of parties.</summary>
public class QorPartyListMenuPoolManager : RowPoolManager<QorPartyListMenuPoolManager>
{
    public SceneObject PartyListMenuPrefab;

    readonly List<SceneObject> PartyListMenuPoolList = [];

    public SceneObject? CreatePartyListMenu() => HandOutActive(PartyListMenuPoolList, PartyListMenuPrefab);

    public void RecyclePartyListMenu(SceneObject? menu) => GiveBack(PartyListMenuPoolList, menu);
}
