namespace Vantoria.Game.Ui.RowPools;

/// <summary>Pools the rows with the results of one kind of draw.</summary>
public abstract class DrawnItemPoolManager<T> : RowPoolManager<T> where T : DrawnItemPoolManager<T>
{
    public SceneObject SlotResultItemPrefab;

    readonly List<SceneObject> SlotResultItemList = [];

    public SceneObject? CreateSlotResultItem(Transform parent, bool active) => HandOut(SlotResultItemList, SlotResultItemPrefab, parent, active);

    public void RecycleAchievementListContents(SceneObject? menu) => GiveBack(SlotResultItemList, menu);
}
