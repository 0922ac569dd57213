namespace Vantoria.Game.Ui;

/// <summary>What a draw has given.</summary>
public class QorSlotResultItemPoolManager : RowPoolManager<QorSlotResultItemPoolManager>
{
    public SceneObject SlotResultItemPrefab;

    internal readonly List<SceneObject> SlotResultItemList = [];

    public SceneObject? CreateSlotResultItem(Transform parent, bool active) => HandOut(SlotResultItemList, SlotResultItemPrefab, parent, active);

    public void RecycleAchievementListContents(SceneObject? menu) => GiveBack(SlotResultItemList, menu);
}
