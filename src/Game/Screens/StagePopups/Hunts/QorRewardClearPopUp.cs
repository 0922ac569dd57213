using System.Collections;

namespace Vantoria.Game.Screens.StagePopups.Hunts;

/// <summary>Gives the rewards of the last battles.</summary>
public class QorRewardClearPopUp : PayingNotice
{
    const string Rewards = "mst_rewards", Fanfare = "P_SE01_016";

    /// <summary>Each has a line of the title.</summary>
    const int MostAtOnce = 2;

    public Label Title, Text;
    public RewardItems Items;

    /// <summary>Opens the list of all rewards of the stage.</summary>
    public SceneObject ListButton;

    public SceneObject OkButton;

    static List<QorRewardSalariesClass> Waiting => Run.Untold.Rewards;

    static int Stage => Tables.GetIntFromLabel(Rewards, Waiting[0].RewardID, "mStageID1");

    int shown;
    List<QorItemGetInfo> unseen = [];

    public void TapSalarieListButton()
    {
        if (Waiting.Count > 0 && !ItemGetEndPerform)
            QorRewardListPopUp.Open(sManager, Stage);
    }

    public override void GoBack(TapBackButtonType type)
    {
        if (!ItemGetEndPerform)
            StartRoutine(End());
    }

    /// <summary>New things are revealed when the player has read what they are for.</summary>
    IEnumerator End()
    {
        yield return Reveal(unseen);
        unseen = [];
        Close(() =>
        {
            Waiting.RemoveRange(0, shown);
            Run.Untold.Keep();
            sManager.MenuPanelController.Alive()?.UpdateParamater();
            if (Waiting.Count > 0)
                Phases.CheckEffectCount();
            else
                Phases.CheckNextStageEffect();
        });
    }

    protected override bool Fill()
    {
        // The table may have changed since the battle.
        Waiting.RemoveAll(gone => !Tables.ContainsId(Rewards, gone.RewardID));
        int[] rewards = [.. Waiting.Take(MostAtOnce).Select(one => one.RewardID)];
        shown = rewards.Length;
        if (shown == 0)
            return false;
        Title.Text = string.Join('\n', rewards.Select(reward => TextOf(reward, "mQuestInfoTxtID")));
        Text.Text = TextOf(rewards[0], "mAchievementText");
        Items.Show(rewards);
        // The list would only repeat what lies here already.
        var hasMore = Run.RewardIDListFromStageID.GetValueOrDefault(Stage)?.Count > shown;
        ListButton.SetActive(hasMore);
        OkButton.Transform.LocalPosition = OkButton.Transform.LocalPosition with { X = hasMore ? -ListButton.Transform.LocalPosition.X : 0 };
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(Fanfare, 1, 1);
        unseen = [];
        foreach (var reward in rewards)
            if (Run.Untold.NewFromRewards.Remove(reward, out var things))
                unseen.AddRange(things.Select(thing => new QorItemGetInfo(thing.itemID, thing.newFlg)));
        return true;

        static string TextOf(int reward, string column) => Tables.GetText(Tables.GetIntFromLabel(Rewards, reward, column));
    }
}
