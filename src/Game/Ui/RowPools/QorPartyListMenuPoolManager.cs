namespace Vantoria.Game.Ui.RowPools;

/// <summary>Rows of the list of parties.</summary>
public partial class QorPartyListMenuPoolManager : RowPoolManager<QorPartyListMenuPoolManager>
{
    public SceneObject PartyListMenuPrefab;

    readonly List<SceneObject> PartyListMenuPoolList = [];
}
