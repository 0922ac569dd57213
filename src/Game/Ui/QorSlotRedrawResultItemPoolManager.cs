namespace Vantoria.Game.Ui;

/// <summary>What a redraw has given.</summary>
public class QorSlotRedrawResultItemPoolManager : RowPoolManager<QorSlotRedrawResultItemPoolManager>
{
    public SceneObject SlotResultItemPrefab;

    internal readonly List<SceneObject> SlotResultItemList = [];

    public SceneObject? CreateSlotResultItem(Transform parent, bool active) => HandOut(SlotResultItemList, SlotResultItemPrefab, parent, active);

    public void RecycleAchievementListContents(SceneObject? menu) => GiveBack(SlotResultItemList, menu);
}
