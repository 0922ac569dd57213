namespace Vantoria.Game.Screens.StagePopups.Hunts;

/// <summary>What is to be reached on a stage, and what it brings.</summary>
public class QorRewardListInfo : Component
{
    public Label Text;
    public RewardItems Items;

    public void UpdateRewardListInfo(int id)
    {
        Text.Text = Tables.GetText(Tables.GetIntFromLabel("mst_rewards", id, "mDetailTxtID"));
        Items.Show(id);
    }
}
