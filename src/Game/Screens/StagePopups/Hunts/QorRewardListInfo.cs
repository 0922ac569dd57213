namespace Vantoria.Game.Screens.StagePopups.Hunts;

/// <summary>A condition on a stage, and its reward.</summary>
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
