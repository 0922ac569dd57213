/*
 * Keeps line-up rows for reuse: a list takes one with CreateSlotLineupInfoMenu and returns it with
 * RecycleSlotLineupInfoMenu, both working on the same pool list.
 */
namespace Vantoria.Game.Screens.Draws.Frames;

/// <summary>Pools the rows of one kind of line-up.</summary>
public abstract partial class LineupPoolManager<T> : RowPoolManager<T> where T : LineupPoolManager<T>
{
    public SceneObject SlotLineupInfoMenuPrefab;

    readonly List<SceneObject> SlotLineupInfoMenuPoolList = [];

    private protected override string CountText => "Create RecipeInfo Count -> ";

    private protected override bool ResetsRotation => false;

    public SceneObject? CreateSlotLineupInfoMenu() => HandOutActive(SlotLineupInfoMenuPoolList, SlotLineupInfoMenuPrefab);

    public void RecycleSlotLineupInfoMenu(SceneObject? menu) => GiveBack(SlotLineupInfoMenuPoolList, menu);

    /// <summary>
    /// The icon was borrowed from the icon pool, so it goes back there.
    /// </summary>
    private protected override void Clear(SceneObject row) => row.Get<LineupRow>()?.RecycleItemIcon();
}
