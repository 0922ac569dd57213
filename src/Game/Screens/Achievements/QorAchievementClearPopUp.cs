using System.Collections;

namespace Vantoria.Game.Screens.Achievements;

/// <summary>
/// Pays out achievements. One has its flag finished, and the reward drops off it; several come together in a list, and what the last battle has paid
/// beside them is in it, too: a window of its own would only repeat the cheers.
/// </summary>
public class QorAchievementClearPopUp : PayingNotice
{
    const string Achievements = "mst_achievements", Rewards = "mst_rewards";

    const int NoneText = 4000052, TransmigrationHelp = 1114;

    public PositionTween ListSlide;
    public SewnFlag Flag;
    public FlagLook[] Flags = [];
    public Label ClearTitle, ClearText, SalariesText2;
    public QorAchievementDetailContents Reward;

    /// <summary>The line of the feat that follows.</summary>
    public SceneObject? Next;

    public RowList SkipList;

    bool isList;

    static List<QorAcievementSalariesClass> Waiting => Run.Untold.Feats;

    /// <summary>What the last battle has paid, if this list shows it: the prizes of a hunt have their own card, after its result.</summary>
    List<QorRewardSalariesClass> thanks = [];

    /// <summary>A card that has paid out has nothing left when it is tapped once more on its way out.</summary>
    bool IsBusy => ItemGetEndPerform || IsMoving || ListSlide.Enabled || Waiting.Count == 0;

    protected override PositionTween Front => isList ? ListSlide : tPosition;

    public override void GoBack(TapBackButtonType type)
    {
        if (!IsBusy)
            StartRoutine(End(Phases.CheckNextStageEffect));
    }

    public void TapSalariewListButton()
    {
        if (!IsBusy)
            StartRoutine(End(() =>
            {
                Ways.RemoveNowEffect();
                sManager.sMenuController.TapMenuButton("AchiveMentItem");
            }));
    }

    protected override bool Fill()
    {
        // Lessons and boxes praise for more than hangs on the wall.
        Waiting.RemoveAll(one => !AchievementListContents.Of([one.AcievementID]).Any());
        Run.Untold.Keep();
        if (Waiting is not [var first, ..])
            return false;
        thanks = sManager.CheckTask(STAGE_PHASE.SUBJUGATION_RESULT) ? [] : Run.Untold.Rewards;
        // The table may have changed since the battle.
        thanks.RemoveAll(gone => !Tables.ContainsId(Rewards, gone.RewardID));
        isList = Waiting.Count > 1 || thanks.Count > 0;
        if (isList)
        {
            FillList();
            return true;
        }
        var achievement = AchievementListContents.Of([first.AcievementID]).First();
        (ClearTitle.Text, ClearText.Text) = (achievement.conditionText, Text(achievement.ID, "mAchievementText"));
        Reward.Init(PaidFor(first), achievement.rewardNum);
        if (achievement.More != "")
            (Reward.labelRewardName.Text, Reward.labelRewardNum.Text) = (achievement.Reward, "");
        var next = Tables.GetIntFromLabel(Achievements, achievement.ID, "next");
        SalariesText2.Text = AchievementListContents.Of([next]).FirstOrDefault() is { } feat ? $"{feat.conditionText}\n→ {feat.Reward}"
            : Tables.GetText(NoneText);
        Next.Alive()?.SetActive(next != 0);
        Flag.Sew(Array.Find(Flags, look => look.Kind == achievement.achievementDisplayType) ?? Flags[0]);
        return true;
    }

    static string Text(int id, string column) => Tables.GetText(Tables.GetIntFromLabel(Achievements, id, column));

    /// <summary>For a companion whose copies are complete the reward is another item.</summary>
    static int PaidFor(QorAcievementSalariesClass paid) => paid.Plus10 ? Rules.CheckNPCMAX(paid.ItemID, paid.AcievementID) : paid.ItemID;

    IEnumerator End(Action next) => isList ? EndAll(next) : EndOne(next);

    IEnumerator EndOne(Action next)
    {
        yield return Reveal([Waiting[0].AcievementID]);
        Waiting.RemoveAt(0);
        Run.Untold.Keep();
        Close(() => GoOn(next));
    }

    void FillList()
    {
        List<AchievementListContents> all = [.. thanks.Select(one => AchievementListContents.OfThanks(one.RewardID)),
            .. AchievementListContents.Of(Waiting.Select(one => one.AcievementID))];
        SkipList.Make = place =>
        {
            var row = SkipList.Take<QorAchievementListContents>();
            row.SetAchievementData(all[place], () => { });
            return row;
        };
        SkipList.Show(all.Count, fromTop: true);
    }

    IEnumerator EndAll(Action next)
    {
        yield return Reveal([.. Waiting.Select(one => one.AcievementID)]);
        Waiting.Clear();
        if (thanks.Count > 0)
        {
            thanks.Clear();
            sManager.RemoveTask(STAGE_PHASE.REWARD_CLEAR);
        }
        Run.Untold.Keep();
        Close(ListSlide, () =>
        {
            SkipList.Clear();
            GoOn(next);
        });
    }

    /// <summary>The purse has changed.</summary>
    void GoOn(Action next)
    {
        sManager.MenuPanelController.Alive()?.UpdateParamater();
        next();
    }

    /// <summary>Reveals items that the player gets for the first time, and companions that are known already.</summary>
    IEnumerator Reveal(List<int> achievements)
    {
        List<QorItemGetInfo> things = [];
        foreach (var id in isList ? thanks.Select(one => one.RewardID).ToArray() : [])
        {
            if (Run.Untold.NewFromRewards.Remove(id, out var given))
                things.AddRange(given.Select(one => new QorItemGetInfo(one.itemID, one.newFlg)));
        }
        foreach (var id in achievements)
        {
            if (Run.Untold.NewFromFeats.Remove(id, out var shown))
                things.AddRange(shown.Select(one => new QorItemGetInfo(one.itemID, one.newFlg) { getMemberNum = one.getMemberNum }));
        }
        yield return Reveal(things);
        if (achievements.Contains(Run.Untold.EvolvingFeat))
            yield return ExplainTransmigration();
    }

    /// <summary>Once: the first thing that lets a companion evolve was among the rewards.</summary>
    IEnumerator ExplainTransmigration()
    {
        Run.Untold.ForgetEvolvingFeat();
        if (!User.GetTutorialsList(TutorialsType2.FinishTutorial) || User.GetTutorialsList(TutorialsType2.NPCTransmigration))
            yield break;
        ItemGetEndPerform = true;
        QorPopUpManager.Instance.DrawHelp(TransmigrationHelp, () =>
        {
            ItemGetEndPerform = false;
            User.SetTutorialsList(TutorialsType2.NPCTransmigration);
            QorNetWorkAPI.Instance.SaveUserTutorial(_ => { });
        });
        while (ItemGetEndPerform)
            yield return null;
    }
}
