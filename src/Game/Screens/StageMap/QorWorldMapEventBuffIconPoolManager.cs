/*
 * Lends and takes back icon objects through the base class's HandOutActive and GiveBack, both
 * working on the same list.
 */
namespace Vantoria.Game.Screens.StageMap;

/// <summary>Pools the marks of event bonuses on the world map.</summary>
public class QorWorldMapEventBuffIconPoolManager : RowPoolManager<QorWorldMapEventBuffIconPoolManager>
{
    public SceneObject WorldMapEventBuffIconPrefab;

    readonly List<SceneObject> WorldMapEventBuffIconPrefabPoolList = [];

    private protected override string CountText => "CreateIconCount -> ";

    public SceneObject? CreateWorldMapEventBuffIcon() => HandOutActive(WorldMapEventBuffIconPrefabPoolList, WorldMapEventBuffIconPrefab);

    public void RecycleWorldMapEventBuffIcon(SceneObject? menu) => GiveBack(WorldMapEventBuffIconPrefabPoolList, menu);

    /// <summary>
    /// Stops the waiting effect and sets the root's scale back to one, so that neither carries over
    /// to another use. An object without the icon component is left as it is.
    /// </summary>
    private protected override void Clear(SceneObject row)
    {
        if (row.Get<QorWorldMapEventBuffIcon>() is not { } icon)
            return;
        icon.StopWaitEventBuffIconEffect();
        icon.IoncRoot.Transform.LocalScale = Vector3.One;
    }
}
