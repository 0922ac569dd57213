namespace Vantoria.Game.Screens.StagePopups.Hunts;

/// <summary>Hands over a reward that the last battle has earned.</summary>
public class QorRewardClearPopUp : PayingNotice
{
    const string Rewards = "mst_rewards", Fanfare = "P_SE01_016";

    public Label Title, Text;
    public RewardItems Items;

    /// <summary>To all rewards of the stage.</summary>
    public SceneObject ListButton;

    static List<QorRewardSalariesClass> Waiting => Run.ClearRewardList;

    static int Stage => Tables.GetIntFromLabel(Rewards, Waiting[0].RewardID, "mStageID1");

    public void TapSalarieListButton()
    {
        if (Waiting.Count > 0 && !ItemGetEndPerform)
            QorRewardListPopUp.Open(sManager, Stage);
    }

    public override void GoBack(TapBackButtonType type)
    {
        if (!ItemGetEndPerform)
            Close(() =>
            {
                Waiting.RemoveAt(0);
                sManager.MenuPanelController.Alive()?.UpdateParamater();
                Phases.CheckNextStageEffect();
            });
    }

    protected override bool Fill()
    {
        // The table may have changed since the battle.
        if (Waiting is [var gone, ..] && !Tables.ContainsId(Rewards, gone.RewardID))
            Waiting.RemoveAt(0);
        if (Waiting is not [var first, ..])
            return false;
        (Title.Text, Text.Text) = (TextOf("mQuestInfoTxtID"), TextOf("mAchievementText"));
        Items.Show(first.RewardID);
        ListButton.SetActive(QorRewardListPopUp.HasRewards(Stage));
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(Fanfare, 1, 1);
        if (Run.NewGetEffectItemIDListFromRewardDialog.Remove(first.RewardID, out var things))
            StartRoutine(Reveal([.. things.Select(thing => new QorItemGetInfo(thing.itemID, thing.newFlg))]));
        return true;

        string TextOf(string column) => Tables.GetText(Tables.GetIntFromLabel(Rewards, first.RewardID, column));
    }
}
