/*
 * The stage passes from Open to SetUpRewardListPopUp through shownStage, and the latter builds the
 * rows from that stage's rewards, sorted. Going back restores the map's earlier phase before the
 * card slides away. The rows are cleared only when it has closed.
 */
namespace Vantoria.Game.Screens.StagePopups.Hunts;

/// <summary>Lists all rewards of a stage, over the card from which it was opened.</summary>
public class QorRewardListPopUp : SlidingDialog
{
    public QorStageSelectManager sManager;
    public RowList Rows;

    int shownStage;

    public static bool HasRewards(int stage) => Run.RewardIDListFromStageID.ContainsKey(stage);

    /// <summary>Opens the list over another card, which stays below it.</summary>
    internal static void Open(QorStageSelectManager map, int stage)
    {
        if (map.sMenuController.CheckWaitTap() || !HasRewards(stage))
            return;
        // Must be set before the phase changes, because SetUpRewardListPopUp takes no stage and
        // reads it from here.
        map.RewardListPopUp.Alive()?.shownStage = stage;
        map.sController.ChangeStagePhase(STAGE_PHASE.REWARD_LIST_POPUP, STAGE_PHASE.REWARD_LIST_POPUP);
    }

    public void SetUpRewardListPopUp()
    {
        // A copy, because sorting in place would reorder the list that Run shares. Without an
        // entry for the stage it is empty.
        int[] rewards = [.. Run.RewardIDListFromStageID.GetValueOrDefault(shownStage) ?? []];
        Array.Sort(rewards, CompareBySortIDDescending);
        Rows.Make = place =>
        {
            var row = Rows.Take<QorRewardListInfo>();
            row.UpdateRewardListInfo(rewards[place]);
            return row;
        };
        Rows.Show(rewards.Length, fromTop: true);
        Open();
    }

    /// <summary>Closes the list; the card below is unchanged.</summary>
    public void TapBackButton()
    {
        if (!CanTap)
            return;
        sManager.StagePhase = sManager.PopUpPhase = sManager.OldPhase;
        sManager.sMenuController.SetWaitTapBackKey();
        Close();
    }

    protected override void Closed() => Rows.Clear();

    static int CompareBySortIDDescending(int x, int y)
    {
        // The swapped operands put the highest sort value first. Equal values fall back to the
        // higher id, since Array.Sort alone doesn't keep a fixed order among equals.
        var order = SortOf(y).CompareTo(SortOf(x));
        return order != 0 ? order : y.CompareTo(x);
    }

    static int SortOf(int reward) => Tables.GetIntFromLabel("mst_rewards", reward, "sort");
}
