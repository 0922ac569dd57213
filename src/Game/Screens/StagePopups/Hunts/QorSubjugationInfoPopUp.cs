namespace Vantoria.Game.Screens.StagePopups.Hunts;

/// <summary>The three enemies that a hunt offers in this hour. Beating one sets the player's hunting level to its level.</summary>
public class QorSubjugationInfoPopUp : MapNotice
{
    const string Bands = "mst_subjugation_enemylvs", Boosts = "mst_friend_boost";

    /// <summary>Possible enemies of a stage. Their ids begin at the stage's id times this.</summary>
    internal const int Candidates = 10;

    const int Offered = 3;

    const int LowestLevel = 25, HighestLevel = 999;

    /// <summary>Bands are numbered by their stage.</summary>
    const int BandsOfStage = 1000;

    const float OfWhole = 10_000, Percent = 100;
    const int UntilText = 2002343, LossText = 2002344, NoLossText = 2002345;

    /// <summary>Of the friends' bonus.</summary>
    internal const int Steps = 5;

    /// <summary>Of the two buttons from the middle, while both are there.</summary>
    const float ButtonPlace = 130;

    /// <summary>Seconds since a friend's last battle, and the column with the bonus for it.</summary>
    static readonly (int Until, string Column)[] worth = [(659, "10min"), (3659, "60min"), (10859, "180min"), (int.MaxValue, "over")];

    public Label NowSubjugationLevel, NowSubjugationCount, InfoText, DateTimeLabel;

    /// <summary>Heading: each hunting ground has a level of its own.</summary>
    public Label Place;

    /// <summary>Each is a button.</summary>
    public SubjugationEnemyUI[] SubjugationEnemyUIList = [];

    public SceneObject RewardListButton, AchievementListButton, FriendBoostInfoRoot;

    public QorFriendBoostInfo FriendBoostInfo;

    // Values of the offered enemies.
    internal readonly int[] CalcEnemyLevel = new int[Offered], EnemyID = new int[Offered];

    /// <summary>Whose levels are shown.</summary>
    int hour;

    QorSubjugationStageClass? Hunt => sManager.SelectSubjugationStageClass;

    static string Slot => User.SelectSlot.ToString();

    /// <summary>The levels change with the hour, not with each look.</summary>
    static RandState DiceOfHour(DateTime now) => new(now.Day + now.Hour);

    /// <summary>Chooses the enemies, once for each start of the game.</summary>
    public void SelectThreeEnemy()
    {
        var chosen = Run.SelectSubjugationEnemyIDList;
        if (chosen.Count >= Offered)
            return;
        var dice = DiceOfHour(Rules.GetOffsetNowClientTime());
        while (chosen.Count < Offered)
        {
            var candidate = dice.Range(0, Candidates);
            if (!chosen.Contains(candidate))
                chosen.Add(candidate);
        }
    }

    /// <summary>Calculates the party's bonus from friends who have played recently.</summary>
    public void CheckFriendBonus()
    {
        Run.Hunt = Run.Hunt with { FriendBonus = 1, FriendPoints = 0 };
        if (Hunt == null || !Tables.ContainsId(Boosts, Hunt.stageID))
            return;
        var points = 0;
        foreach (var friend in User.GetAllFriendData())
        {
            var away = Rules.TimeComparison(friend.LastTime);
            points += Boost(Array.Find(worth, band => away <= band.Until).Column);
        }
        var step = 0;
        while (step < Steps && points >= Boost($"pt_{step + 1}"))
            step++;
        Run.Hunt = Run.Hunt with { FriendBonus = step > 0 ? Boost($"up_{step}") / Percent : 1, FriendPoints = points };

        int Boost(string column) => Tables.GetIntFromLabel(Boosts, Hunt.stageID, column);
    }

    /// <summary>Also while it is open: the player may come back from the friends, or in another hour.</summary>
    public void UpdateSubjugationInfo()
    {
        if (Hunt is not { } hunt)
            return;
        Place.Text = Rules.StageName(hunt.stageID);
        (NowSubjugationLevel.Text, NowSubjugationCount.Text) = (hunt.LV.ToString(), hunt.Count.ToString());
        var now = Rules.GetOffsetNowClientTime();
        hour = now.Hour;
        DateTimeLabel.Text = Tables.GetText(UntilText).Put("%d", $"{now.Hour + 1}");
        InfoText.Text = hunt.LV > LowestLevel ? Tables.GetText(LossText).Replace("%d", (Lose(hunt) / (int)Percent).ToString())
            : Tables.GetText(NoLossText).Replace("%d", LowestLevel.ToString());

        var dice = DiceOfHour(now);
        for (var i = 0; i < Offered; i++)
            Offer(i, hunt, ref dice);

        CheckFriendBonus();
        var isBoosted = QorFriendBoostInfo.IsBoosted(hunt.stageID);
        FriendBoostInfoRoot.SetActive(isBoosted);
        if (isBoosted)
            FriendBoostInfo.SetFriendBoostInfo(hunt.stageID);
        var (hasRewards, hasFeats) = (QorRewardListPopUp.HasRewards(hunt.stageID),
            QorQuestAchievementManager.Instance.AchievementWithStageIDList.ContainsKey(hunt.stageID));
        Show(RewardListButton, hasRewards, hasFeats ? ButtonPlace : 0);
        Show(AchievementListButton, hasFeats, hasRewards ? -ButtonPlace : 0);

        static void Show(SceneObject button, bool isThere, float x)
        {
            button.SetActive(isThere);
            button.Transform.LocalPosition = button.Transform.LocalPosition with { X = x };
        }
    }

    /// <summary>Leaves the stage to the next window, which sets the phase.</summary>
    public void CloseSubjugationInfoPopUp() => Close(() => { });

    public void TapEnemyIcon(SceneObject icon)
    {
        var i = Array.FindIndex(SubjugationEnemyUIList, foe => foe.Object == icon);
        if (IsMoving || i < 0 || Hunt is not { } hunt || EnemyID[i] == 0 || sManager.StagePhase != STAGE_PHASE.SUBJUGATION_INFO)
            return;
        var (foe, level) = (EnemyID[i], CalcEnemyLevel[i]);
        // Stored, because the map announces the new level after the battle, even when the game was closed in between.
        (SlotMark.HuntedEnemy.Value, SlotMark.HuntedLevel.Value) = (foe, level);
        (SlotMark.HuntersLevel.Value, SlotMark.HuntersLevelAfterWin.Value, SlotMark.HuntersLevelAfterDefeat.Value) =
            (hunt.LV, level, LevelAfterDefeat(hunt, level));
        Preferences.Save();

        (Run.OpenStageID, Run.Hunt) = (0, Run.Hunt with { Enemy = foe, Level = level });
        var battle = sManager.sBattle;
        battle.InitValue();
        sManager.SelectStageID = hunt.stageID;
        sManager.IsTreasureShipStage = sManager.IsSpecialRadeStage = false;
        ChosenStage.Take(hunt.stageID);
        battle.checkRatio();
        battle.GetStageStory(hunt.stageID);
        battle.TapStageStartButton("LevelBase1", true);
        CloseSubjugationInfoPopUp();
    }

    public void TapRewardListButton()
    {
        if (Hunt != null)
            QorRewardListPopUp.Open(sManager, Hunt.stageID);
    }

    /// <summary>Opens the list of friends: friends who play more often raise the player's strength.</summary>
    public void TapFriendBoost()
    {
        if (!IsMoving && sManager.StagePhase == STAGE_PHASE.SUBJUGATION_INFO && User.GetTutorialsList(TutorialsType2.FinishTutorial))
            sManager.sMenuController.TapMenuButton("FriendList");
    }

    public void TapAchievementListButton()
    {
        if (Hunt == null || sManager.IsResume || sManager.sMenuController.CheckWaitTap() || sManager.StagePhase != STAGE_PHASE.SUBJUGATION_INFO
            || sManager.AchievementWithStageList.Alive() is not { } list)
            return;
        sManager.AchievementWithStageID = Hunt.stageID;
        (list.isSubjugationSTage, list.isRankList) = (true, false);
        sManager.sController.ChangeStagePhase(STAGE_PHASE.ACHIEVEMENT_WITH_STAGE, STAGE_PHASE.ACHIEVEMENT_WITH_STAGE);
    }

    /// <summary>New levels were announced for the full hour.</summary>
    protected override void FrameStep()
    {
        if (!IsMoving && Rules.GetOffsetNowClientTime().Hour != hour)
            UpdateSubjugationInfo();
    }

    protected override bool Fill()
    {
        if (Hunt is not { stageID: > 0 })
        {
            sManager.HideBackButton();
            return false;
        }
        UpdateSubjugationInfo();
        return true;
    }

    /// <summary>The levels of the offered enemies lie around that of the hunt.</summary>
    void Offer(int i, QorSubjugationStageClass hunt, ref RandState dice)
    {
        EnemyID[i] = CalcEnemyLevel[i] = 0;
        if (BandOf(hunt) is > 0 and var band && Run.SelectSubjugationEnemyIDList.Count > i)
        {
            EnemyID[i] = hunt.stageID * Candidates + Run.SelectSubjugationEnemyIDList[i];
            CalcEnemyLevel[i] = Math.Clamp(dice.Range(Part("down_"), Part("up_")), LowestLevel, HighestLevel);

            int Part(string column) => ShareOf(hunt.LV, Tables.GetIntFromLabel(Bands, band, column + (i + 1)));
        }
        SubjugationEnemyUIList[i].Show(EnemyID[i], CalcEnemyLevel[i]);
    }

    internal static int LevelAfterDefeat(QorSubjugationStageClass hunt, int foeLevel) =>
        Math.Max(LowestLevel, hunt.LV - ShareOf(foeLevel, Lose(hunt)));

    static int Lose(QorSubjugationStageClass hunt) => Tables.GetIntFromLabel(Bands, BandOf(hunt), "lose");

    static int ShareOf(int level, int rate) => (int)MathF.Round(rate / OfWhole * level, MidpointRounding.AwayFromZero);

    /// <summary>0 for a level beyond all bands.</summary>
    static int BandOf(QorSubjugationStageClass hunt)
    {
        if (Tables.GetTableData(Bands) is not { } table)
            return 0;
        for (var row = 0; row < table.GetDataCount(); row++)
        {
            var band = table.GetIntFromIndex(row, "id");
            if (band / BandsOfStage == hunt.stageID && hunt.LV >= table.GetIntFromIndex(row, "minlv")
                && hunt.LV <= table.GetIntFromIndex(row, "maxlv"))
                return band;
        }
        return 0;
    }
}
