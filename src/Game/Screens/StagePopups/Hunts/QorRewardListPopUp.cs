namespace Vantoria.Game.Screens.StagePopups.Hunts;

/// <summary>Lists all rewards of a stage, over the card from which it was opened.</summary>
public class QorRewardListPopUp : SlidingDialog
{
    public QorStageSelectManager sManager;
    public RowList Rows;

    public static bool HasRewards(int stage) => Run.RewardIDListFromStageID.ContainsKey(stage);

    /// <summary>From a card over the map, which waits below.</summary>
    internal static void Open(QorStageSelectManager map, int stage)
    {
        if (map.sMenuController.CheckWaitTap() || !HasRewards(stage))
            return;
        Run.NowSelectSubjugationStageID = stage;
        map.sController.ChangeStagePhase(STAGE_PHASE.REWARD_LIST_POPUP, STAGE_PHASE.REWARD_LIST_POPUP);
    }

    public void SetUpRewardListPopUp()
    {
        int[] rewards = [.. Run.RewardIDListFromStageID.GetValueOrDefault(Run.NowSelectSubjugationStageID) ?? []];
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

    /// <summary>The card below is what the player sees again, as it was.</summary>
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
        var order = SortOf(y).CompareTo(SortOf(x));
        return order != 0 ? order : y.CompareTo(x);
    }

    static int SortOf(int reward) => Tables.GetIntFromLabel("mst_rewards", reward, "sort");
}
