namespace Vantoria.Game.Ui.RowPools;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorPartyListMenuPoolManager
{
    public SceneObject? CreatePartyListMenu() => HandOutActive(PartyListMenuPoolList, PartyListMenuPrefab);

    public void RecyclePartyListMenu(SceneObject? menu) => GiveBack(PartyListMenuPoolList, menu);
}
