/*
 * Pools stage icons and drops a row's atlas reference when the row goes back to the pool or is
 * destroyed with it.
 */
namespace Vantoria.Game.Ui.RowPools;

/// <summary>Entries of the list of event stages.</summary>
public class QorStageListIconPoolManager : RowPoolManager<QorStageListIconPoolManager>
{
    public SceneObject StageListIconPrefab;

    internal readonly List<SceneObject> StageListIconPoolList = [];

    private protected override string CountText => "Create RecipeInfo Count -> ";

    public SceneObject? CreateStageListIcon() => HandOutActive(StageListIconPoolList, StageListIconPrefab);

    public void RecycleStageListIcon(SceneObject? menu) => GiveBack(StageListIconPoolList, menu);

    /// <summary>
    /// Destroys only the idle rows in the pool, not those in use, and sets the count of rows in use
    /// to 0.
    /// </summary>
    public void AllDeleatePoolStageListIcon() => DestroyAll(StageListIconPoolList);

    private protected override void Clear(SceneObject row) => row.Get<QorEventStageIcon>()?.Icon.Atlas = null;
}
