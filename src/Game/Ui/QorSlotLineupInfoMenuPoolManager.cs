namespace Vantoria.Game.Ui;

/// <summary>What a draw can give.</summary>
public class QorSlotLineupInfoMenuPoolManager : RowPoolManager<QorSlotLineupInfoMenuPoolManager>
{
    public SceneObject SlotLineupInfoMenuPrefab;

    internal readonly List<SceneObject> SlotLineupInfoMenuPoolList = [];

    private protected override string CountText => "Create RecipeInfo Count -> ";

    private protected override bool ResetsRotation => false;

    public SceneObject? CreateSlotLineupInfoMenu() => HandOutActive(SlotLineupInfoMenuPoolList, SlotLineupInfoMenuPrefab);

    public void RecycleSlotLineupInfoMenu(SceneObject? menu) => GiveBack(SlotLineupInfoMenuPoolList, menu);

    public void AllDeleatePoolSlotLineupInfoMenu() => DestroyAll(SlotLineupInfoMenuPoolList);

    private protected override void Clear(SceneObject row) => row.Get<QorSlotLineupInfoMenu>()?.RecycleItemIcon();
}
