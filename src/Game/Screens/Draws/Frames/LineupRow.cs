namespace Vantoria.Game.Screens.Draws.Frames;

/// <summary>An item that can be drawn, with its chances.</summary>
public abstract class LineupRow : Component
{
    internal SceneObject? ItemIcon;

    public void RecycleItemIcon()
    {
        QorIconPoolManager.Instance.Alive()?.RecycleItemIcon(ItemIcon, true);
        ItemIcon = null;
    }
}
