namespace Vantoria.Game.Features.Draws.Redraw;

/// <summary>An item that a redraw can give, with its chances.</summary>
public class QorSlotRedrawLineupInfoMenu : Component
{
    internal SceneObject? ItemIcon;

    public void RecycleItemIcon()
    {
        QorIconPoolManager.Instance.Alive()?.RecycleItemIcon(ItemIcon, true);
        ItemIcon = null;
    }
}
