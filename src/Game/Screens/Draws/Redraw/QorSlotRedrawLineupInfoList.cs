/*
 * Shows one roll's category sums and item rows at a time, looked up in Run under the stored slot
 * id. Opening and tab taps both end in ShowRoll, and rows are borrowed from a pool and given back
 * to it.
 */
namespace Vantoria.Game.Screens.Draws.Redraw;

/// <summary>The line-up of a patient bell. Where later rolls have chances of their own, each has a tab.</summary>
public class QorSlotRedrawLineupInfoList : LineupList
{
    int slotIdd;

    protected override int Notes => 2015161;

    List<List<SlotLineupData>> Rolls => Run.SlotRedrawLineupInfo.GetValueOrDefault(slotIdd) ?? [];

    /// <summary>Shows the known line-up of the draw.</summary>
    public void DrawSlotRedrawLineupInfoAll(int slotId, bool isNewGoldSlot)
    {
        if (!Open(isNewGoldSlot))
            return;
        // Must come before the loop, since Rolls looks up this id.
        slotIdd = slotId;
        // With three rolls the first three tabs show; with a single roll none does.
        for (var roll = 0; roll < Tabs.Tabs.Length; roll++)
            Tabs.Tabs[roll].SetActive(Rolls.Count > 1 && roll < Rolls.Count);
        ShowRoll(0);
    }

    public void TapTab(SceneObject tab)
    {
        if (CanTap)
            ShowRoll(Tabs.IndexOf(tab));
    }

    void ShowRoll(int roll)
    {
        Tabs.Show(roll);
        ShowSums(Run.SlotRedrawLineupInfoCategoryProbability.GetValueOrDefault(slotIdd)?.ElementAtOrDefault(roll) ?? []);
        ShowRows(Rolls.ElementAtOrDefault(roll) ?? []);
    }

    private protected override SceneObject? TakeRow() => QorSlotRedrawLineupInfoMenuPoolManager.Instance.CreateSlotLineupInfoMenu();

    private protected override void GiveBack(SceneObject row) =>
        QorSlotRedrawLineupInfoMenuPoolManager.Instance.Alive()?.RecycleSlotLineupInfoMenu(row);
}
