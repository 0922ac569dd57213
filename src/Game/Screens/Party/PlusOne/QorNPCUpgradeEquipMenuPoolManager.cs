/*
 * Keeps member rows for reuse, so that MemberChoice can take them and give them back. Handing out
 * and taking back is done by the base class, with the list and prefab held here.
 */
namespace Vantoria.Game.Screens.Party.PlusOne;

/// <summary>Rows of the member lists.</summary>
public class QorNPCUpgradeEquipMenuPoolManager : RowPoolManager<QorNPCUpgradeEquipMenuPoolManager>
{
    public SceneObject NPCUpgradeEquipMenuPrefab;

    readonly List<SceneObject> NPCUpgradeEquipMenuPoolList = [];

    private protected override string CountText => "CreateMenuCount -> ";

    public SceneObject? CreateNPCUpgradeEquipMenu(Transform parent) =>
        HandOut(NPCUpgradeEquipMenuPoolList, NPCUpgradeEquipMenuPrefab, parent, active: true);

    public void RecycleNPCUpgradeEquipMenu(SceneObject? menu) => GiveBack(NPCUpgradeEquipMenuPoolList, menu);

    /// <summary>
    /// Undoes changes to the row's layer and button, so that its next user does not inherit them.
    /// </summary>
    private protected override void Clear(SceneObject row)
    {
        if (row.Get<QorNPCUpgradeEquipMenu>() is not { } menu)
            return;
        menu.SetAllChildrenLayer((int)Layer.UI2D);
        menu.npcButtonCollider.Enabled = true;
    }
}
