namespace Vantoria.Game.Features.Draws.Frames;

/// <summary>An item that a draw can give, with its chances.</summary>
public class QorSlotLineupInfoMenu : Component
{
    internal SceneObject? ItemIcon;

    public void RecycleItemIcon()
    {
        QorIconPoolManager.Instance.Alive()?.RecycleItemIcon(ItemIcon, true);
        ItemIcon = null;
    }
}
