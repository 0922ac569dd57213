namespace Vantoria.Game.Ui.RowPools;

/// <summary>Keeps the rows that tell what one kind of draw has given.</summary>
public abstract class DrawnItemPoolManager<T> : RowPoolManager<T> where T : DrawnItemPoolManager<T>
{
    public SceneObject SlotResultItemPrefab;

    readonly List<SceneObject> SlotResultItemList = [];

    public SceneObject? CreateSlotResultItem(Transform parent, bool active) => HandOut(SlotResultItemList, SlotResultItemPrefab, parent, active);

    public void RecycleAchievementListContents(SceneObject? menu) => GiveBack(SlotResultItemList, menu);
}
