namespace Vantoria.Game.Screens.Draws.Reveal;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorNewItemGet
{
    /// <summary>For screens on another layer.</summary>
    public void SetAllChildrenLayer(int _layer) => Object.SetLayerTree(_layer);

    public int GetItemCountFromQueue() => queueItemInfo.Count;
}
