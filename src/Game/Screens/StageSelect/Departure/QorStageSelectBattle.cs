using System.Collections;

namespace Vantoria.Game.Screens.StageSelect.Departure;

/// <summary>
/// Turns the choice of a stage, a rank and a helper into a battle. It keeps nothing of the choice itself: the battle and its result read
/// it in the state of the run.
/// </summary>
public partial class QorStageSelectBattle : Component
{
    const string Stages = "stagedatas";

    /// <summary>The tap on the map that stands for the special raid, not for a stage.</summary>
    const int SpecialRaid = (int)SpecialRaidStageID.VAL;

    /// <summary>Seconds for which a stage that was touched too early waits for the map.</summary>
    const float Patience = 1;

    public QorStageSelectManager sManager;

    /// <summary>A battle start is under way.</summary>
    internal bool SceneMove;

    /// <summary>The stage that waits for its check pop-up.</summary>
    string SelectStageID = "";

    QorStageSelectTutorialManager Tutorial => sManager.sTutorialManager;

    public void TapStageButton(SceneObject icon)
    {
        StopRoutine(nameof(TapWhenFree));
        // The map is seen a moment before it can be used.
        if (!CanTapMap() && sManager.StagePhase is STAGE_PHASE.INIT_API or STAGE_PHASE.OPEN_STAGE or STAGE_PHASE.SELECT_STAGE)
            StartRoutine(nameof(TapWhenFree), TapWhenFree(icon));
        else
            Tap(icon);
    }

    IEnumerator TapWhenFree(SceneObject icon)
    {
        for (var end = Time.Now + Patience; Time.Now < end && !CanTapMap();)
            yield return null;
        Tap(icon);
    }

    void Tap(SceneObject icon)
    {
        if (CanTapMap() && !Tutorial.TeachBefore(IdOf(icon.Name, "Button")))
            TapStageButtonLocal(icon.Name, true, false);
    }

    /// <summary>A ship that lies over the stage.</summary>
    internal void TapShip(int stage)
    {
        if (CanTapMap())
            TapStageButtonLocal(stage.ToString(), isFirst: true, isEventRet: false, isShip: true);
    }

    public void TapStageButton(string id, bool isFirst) => TapStageButtonLocal(id, isFirst, false);

    /// <summary>True when the stage can't be chosen.</summary>
    /// <param name="isFirst">False: chosen from elsewhere than the map.</param>
    /// <param name="isEventRet">The player comes back to the stage: a raid shows its ranks and doesn't start.</param>
    /// <param name="isShip">The ship over the stage is meant.</param>
    public bool TapStageButtonLocal(string id, bool isFirst, bool isEventRet, bool isShip = false)
    {
        var stage = IdOf(id, "Button");
        if (stage != SpecialRaid ? !sManager.sMiscellaneous.CheckActiveStage(stage / 100) : isFirst && !sManager.sMiscellaneous.CheckActiveStage(1))
            return true;
        sManager.SelectStageID = stage;
        sManager.sController.eventReturn.SetTapStageButtonPrms(stage.ToString(), isFirst);
        if (Tutorial.TutorialStageCheck())
            return false;
        InitValue();
        // A ship may lie over a stage that is still closed.
        var isOpen = stage == SpecialRaid || IsOpen(stage);
        if (!isOpen && !isShip)
            return true;

        sManager.StageIconBaseMoveManager.SetSelectAreaID(stage);
        checkRatio();
        if (isOpen)
        {
            SetModelPos();
            User.SetSelectStageID(stage);
            if (!isShip)
                sManager.TreasureShipController.Alive()?.MakeWay(stage);
        }
        InitSpecialBattleData();
        sManager.IsTreasureShipStage = isShip;
        sManager.IsSpecialRadeStage = !isEventRet && !sManager.IsTreasureShipStage && sManager.CreateSpecialRaid && stage == SpecialRaid;
        ChosenStage.Take(sManager.IsTreasureShipStage ? sManager.TreasureEventID.GetValueOrDefault(stage)
            : sManager.IsSpecialRadeStage ? sManager.SpecialRaidStageID
            : stage);
        if (sManager.IsTreasureShipStage || sManager.IsSpecialRadeStage)
        {
            Run.SelectStory = "";
            TapStageStartButton("LevelBase1", true);
        }
        else
        {
            GetStageStory(stage);
            if (!isEventRet && User.GetStageClearData(stage) is { OpenRank: 1 })
                // There is nothing to choose yet.
                TapStageStartButton("LevelBase1", true);
            else
                UpdateRankList();
        }
        GoOnWithTutorial();
        return false;
    }

    public void TapStageStartButton(SceneObject rank)
    {
        if (sManager.StagePhase is STAGE_PHASE.OPEN_STAGE or STAGE_PHASE.FRONTIER_AREA_OPEN_CHECK or STAGE_PHASE.FRONTIER_OPEN_AREA_EFFECT)
            return;
        Run.SetRetryStage(0, 0);
        TapStageStartButton(rank.Name, true);
    }

    /// <param name="isRecommend">Equipment for the rank may be recommended first.</param>
    public void TapStageStartButton(string id, bool isRecommend)
    {
        int rank = IdOf(id, "LevelBase"), stage = sManager.SelectStageID;
        Run.SelectStageLV = rank;
        if (rank != 1)
            Run.SelectStory = "";
        else if (!sManager.IsTreasureShipStage && !sManager.IsSpecialRadeStage)
            GetStageStory(stage);
        GetStageStorySpecial(rank, stage);

        void GoOn()
        {
            sManager.EquipRecommendController.Alive()?.ClearAll();
            GoOnWithRank(rank);
        }
        var recommendation = sManager.EquipRecommendController;
        if (recommendation == null)
        {
            GoOn();
            return;
        }
        recommendation.FinishAllStateAction = GoOn;
        if (isRecommend)
            recommendation.OnTapRankList();
        else
            GoOn();
    }

    /// <summary>Back from a pop-up to the stage last tapped.</summary>
    public void EventRetTapStage()
    {
        var back = sManager.sController.eventReturn;
        if (!back.IsSetEventStageButtonID())
            return;
        var refused = back.eventStageButtonIsNormal
            ? TapStageButtonLocal(back.eventStageButtonID, back.eventStageButtonIsFirst, true)
            : TapEventStageIDButtonLocal(back.eventStageButtonID, back.eventStageButtonIsFromList, back.eventStageButtonIsFirst);
        if (refused)
            sManager.sController.ReturnToMap();
    }

    public void UpdateRankList()
    {
        var stage = sManager.SelectStageID;
        if (stage <= 0)
            return;
        var tiers = TiersOf(stage);
        sManager.sController.ChangeStagePhase(STAGE_PHASE.RANK_LIST, STAGE_PHASE.RANK_LIST);
        sManager.RankListController.Alive()?.UpdateRankList(tiers);
    }

    internal StageTiers TiersOf(int stage) => ChosenStage.TiersOf(stage);

    public BattleType GetEventStageType(int stage) => ChosenStage.TakeKind(stage);

    public void GetStageStory(int stage) => ChosenStage.TakeStory(stage);

    void GetStageStorySpecial(int rank, int stage)
    {
        if (rank == 6 && !StageStories.IsTold(stage, rank, isAfter: false))
            Run.SelectStory = stage switch
            {
                78701 => "P_K_NazonoUchusen_T1",
                74105 => "P_K_uchukara_T1",
                _ => Run.SelectStory,
            };
    }

    public void InitValue()
    {
        sManager.EventStageisSecond = false;
        sManager.StageNeedNPC = -1;
        ChosenStage.Forget();
        sManager.StageIconBaseMoveManager.StopWaitMoveStageIconBase();
    }

    public void checkRatio() => ChosenStage.TakeRatio(sManager.SelectStageID);

    /// <summary>The party walks to the stage.</summary>
    public void SetModelPos()
    {
        var (map, stage) = (sManager.StageIconBaseScript, sManager.SelectStageID);
        var icons = Rules.IsEventStage(stage) ? map.EventStageIconTable : map.StageIconTable;
        if (icons.TryGetValue(stage.ToString(), out var icon))
            sManager.sModel.CheckModelPos(icon);
    }

    public void InitSpecialBattleData()
    {
        (Run.OpenStageID, Run.Hunt) = (0, ChosenHunt.None);
        QorStageSelectDecision.ForgetSubjugation();
    }

    /// <summary>Whether the stage asks for a certain member.</summary>
    bool CheckNeedNPC()
    {
        var member = ChosenStage.MemberFor(Run.SelectStageID);
        if (member == 0)
            return false;
        sManager.StageNeedNPC = member;
        return true;
    }

    public bool CheckNeedCoin(int rank)
    {
        var stage = Run.SelectStageID;
        if (Rules.GetBattleType(stage) == BattleType.CheckerBasters)
        {
            // The stage's price is materials, which the same pop-up shows.
            CheckEventStageIsSecond(0);
            return true;
        }
        var price = ChosenStage.PriceOf(stage, rank);
        if (price == 0)
            return false;
        CheckEventStageIsSecond(price);
        return true;
    }

    /// <summary>Played a second time, some stages cost a ticket.</summary>
    void CheckEventStageIsSecond(int price)
    {
        if (ChosenStage.EventOf(Run.SelectStageID) is { } stage && stage.Int("event_type") == (int)EventStageType.Guerrilla)
        {
            sManager.EventStageisSecond |= stage.Int("second_time") == 1;
            Run.SelectStageWeek = stage.Int("weekday");
        }
        Run.eventStagePrice = sManager.StageNeedCoin = price;
    }

    static bool IsOpen(int stage) => User.GetStageClearData(stage) is { Open: true };

    /// <summary>Names of icons and ranks hold their number.</summary>
    static int IdOf(string name, string prefix) => int.TryParse(name.Replace(prefix, ""), out var id) ? id : 0;

    bool CanTapMap() =>
        !sManager.IsResume && !sManager.StageIconBaseMoveManager.MoveStage && sManager.StagePhase == STAGE_PHASE.SELECT_STAGE
        && !sManager.sMenuController.CheckWaitTap();

    void GoOnWithTutorial()
    {
        if (Tutorial.IsTutorial)
            Tutorial.CheckNextTutorialStep();
    }

    /// <summary>The price, then the choice of a helper. A player's first battle skips both.</summary>
    void GoOnWithRank(int rank)
    {
        if (Tutorial.IsTutorial && Tutorial.TutorialsType == TutorialsType2.StartTutorial)
        {
            sManager.ArrowBasePanel.Alive()?.SetActive(false);
            Run.TakeHelper([], 0, 0);
            StartRoutine(ChangeScene());
            return;
        }
        CheckNeedNPC();
        var next = STAGE_PHASE.NEED_COIN;
        if (!CheckNeedCoin(rank))
        {
            next = STAGE_PHASE.SELECT_BACKER;
            sManager.sMenuController.SetWaitTapBackButton();
        }
        sManager.sController.ChangeStagePhase(next, next);
        GoOnWithTutorial();
    }
}
