namespace Vantoria.Game.Screens.Party;

/// <summary>A row of the member lists.</summary>
public class QorNPCUpgradeEquipMenu : Component
{
    public BoxCollider npcButtonCollider;

    public void SetAllChildrenLayer(int _layer)
    {
        if (Object.Layer != _layer)
            Object.SetLayerTree(_layer);
    }
}
