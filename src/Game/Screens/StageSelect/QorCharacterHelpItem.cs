namespace Vantoria.Game.Screens.StageSelect;

/// <summary>An entry of the character help.</summary>
public class QorCharacterHelpItem : Component
{
    public BoxCollider bCollider;

    public void SetLayer(int layer) => Object.SetLayerTree(layer);
}
