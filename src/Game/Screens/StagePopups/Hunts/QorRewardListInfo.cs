namespace Vantoria.Game.Screens.StagePopups.Hunts;

/// <summary>A condition on a stage, and its reward.</summary>
public class QorRewardListInfo : Component
{
    public Label Text;
    public RewardItems Items;

    /// <summary>Marks what the player has got already.</summary>
    public SceneObject Won;

    public void UpdateRewardListInfo(int id)
    {
        const string rewards = "mst_rewards";
        Text.Text = Tables.GetText(Tables.GetIntFromLabel(rewards, id, "mDetailTxtID"));
        Items.Show(id);
        // Any win pays the prize without a level.
        Won.SetActive(User.GetStageClearData(Tables.GetIntFromLabel(rewards, id, "mStageID1"))?.BestHunt is > 0 and var best
            && best >= Tables.GetIntFromLabel(rewards, id, "hunt_level"));
    }
}
