namespace Vantoria.Game.Screens.WorldMap;

/// <summary>An achievement on the banner of an event.</summary>
public class QorEventBannerAchievementMenu : Component
{
    internal readonly List<SceneObject?> ItemIconList = [];

    public void RecycleItemIcon()
    {
        foreach (var icon in ItemIconList)
            QorIconPoolManager.Instance.Alive()?.RecycleItemIcon(icon, true);
        ItemIconList.Clear();
    }
}
