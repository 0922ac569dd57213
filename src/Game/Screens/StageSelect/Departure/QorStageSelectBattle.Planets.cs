/*
 * Selects stages of a planet and decides whether its bonus stage can be entered.
 * TapFrontierStageIDButton runs the checks, places the model and opens the rank list;
 * TapFrontierStageStartButton then takes the chosen rank on towards the battle. The planet comes
 * from sManager.SelectGalaxyID and SlotMark.PlanetArea, so both must be set before the bonus
 * lookups or the default stage are used. The bonus texts are built from the bonus data and the
 * time left that the planet's area controller holds.
 */
namespace Vantoria.Game.Screens.StageSelect.Departure;

// Stages of the planets, and the bonus stage that each planet opens for gathered sweets.
public partial class QorStageSelectBattle
{
    const int GatherText = 2002464, ChallengesText = 2002472, WaitText = 2002473, SoonText = 2002476;

    const int DaysText = 2002083, HoursText = 2002084, MinutesText = 2002085, SecondsText = 2900014;

    /// <summary>By the kind of the stage: the page that explains it, once.</summary>
    static readonly Dictionary<FrontierBattleType, (TutorialsType2 Flag, int Page)> explanations = new()
    {
        [FrontierBattleType.Puzzle] = (TutorialsType2.FrontierPuszzle, 1108),
        [FrontierBattleType.Power] = (TutorialsType2.FrontierPower, 1109),
        [FrontierBattleType.Technic] = (TutorialsType2.FrontierTechnique, 1110),
    };

    int BonusStage => Tables.GetIntFromLabel("planet_datas", Planet, "bonus_stage_id");

    /// <summary>
    /// The area counts from 0 and the table's columns from 1, so area 0 reads planet_id_1.
    /// </summary>
    int Planet => Tables.GetIntFromLabel("galaxy_datas", sManager.SelectGalaxyID, "planet_id_" + (SlotMark.PlanetArea.Value + 1));

    public void TapFrontierStageButton(int stage)
    {
        if (CanTapMap() && !Tutorial.TutorialStageCheck())
            TapFrontierStageIDButton(stage);
    }

    public void TapFrontierStageIDButton(int stage)
    {
        // Tested before the selection changes, so a refused bonus stage leaves the earlier choice
        // in place.
        if (KindOf(stage) == FrontierBattleType.Bonus && !FrontierBonusMessage())
            return;
        sManager.SelectStageID = stage;
        // Reads sManager.SelectStageID, so it has to follow the line that sets it.
        ChallengeTextChange();
        InitValue();
        sManager.IsTreasureShipStage = sManager.IsSpecialRadeStage = false;
        if (!IsOpen(stage))
            return;
        checkRatio();
        SetFrontierModelPos();
        // Read again because SetFrontierModelPos may have replaced the tapped stage with the
        // planet's first one.
        var selected = sManager.SelectStageID;
        User.SetSelectStageID(selected);
        InitSpecialBattleData();
        ChosenStage.Take(selected);
        GetStageStory(selected);
        sManager.sController.ChangeStagePhase(STAGE_PHASE.FRONTIER_RANK_LIST, STAGE_PHASE.FRONTIER_RANK_LIST);
        CheckFrontierStageTutorialDraw(stage);
    }

    /// <summary>Whether the bonus stage can be entered; else the player is told when.</summary>
    bool FrontierBonusMessage()
    {
        // Without bonus data the tap ends with no message.
        if (GetBonusInfo() is not { } bonus)
            return false;
        ChangeBonusText();
        if (bonus.CanBeEntered)
            return true;
        sManager.SetTask(STAGE_PHASE.FRONTIER_BONUS_INFO);
        sManager.sController.CheckEffectCount();
        return false;
    }

    public QorSSSBonusStageInfoClass? GetBonusInfo() => Run.PlanetBonuses.ChamberOf(BonusStage);

    public void ChangeBonusText()
    {
        if (GetBonusInfo() is not { } bonus || sManager.PlanetAreaSelectController.Alive() is not { } area)
            return;
        if (bonus.CanBeEntered)
            return;
        var left = area.remineTime;
        // -1 picks the waiting text, with hours, minutes and seconds. Any other value picks the
        // gathering text, with the sweets still needed and the days, hours and minutes left.
        var isReleased = bonus.release_remaining_time == -1;
        string text;
        if (isReleased)
            text = Tables.GetText(WaitText).Replace("%d1", Duration(Part(left.hourTime % 24, HoursText), Part(left.minutesTime, MinutesText),
                Tables.GetText(SecondsText).Replace("%d", left.secondTime.ToString())));
        else
        {
            var sweets = Tables.GetText(Tables.GetIntFromLabel("planet_datas", Planet, "sweets_text_id"));
            // Hours are cut to what is left over from full days, so 26 hours beside 1 day show as
            // 2. Parts below 1 are dropped, but the minutes here, like the seconds above, show
            // even at 0, so the duration is never blank. A countTime below 1 gives the text for
            // soon instead.
            text = Tables.GetText(GatherText).Put("%d1", sweets).Put("%d2", "★5" + sweets)
                .Replace("%d3", Tables.GetIntFromLabel("mst_sss_sweets_point", BonusStage / 1000, "sweets_point_5").ToString())
                .Replace("%d4", $"{bonus.now_sweets_num:#,0}/{bonus.open_need_sweets_num:#,0}")
                .Replace("%d5", area.countTime < 1
                    ? Tables.GetText(SoonText)
                    : Duration(Part(left.dayTime, DaysText), Part(left.hourTime % 24, HoursText), left.minutesTime + Tables.GetText(MinutesText)));
        }
        sManager.QorBonusStageWaitingPopUp.Alive()?.SetTitle(text);

        static string Part(int number, int unit) => number >= 1 ? number + Tables.GetText(unit) : "";

        static string Duration(params string[] parts) =>
            string.Join(QorDataTableManager.Blank, parts.Where(part => part != ""));
    }

    public void ChallengeTextChange()
    {
        if (GetBonusInfo() is { } bonus && KindOf(sManager.SelectStageID) == FrontierBattleType.Bonus)
            sManager.FrontierRankList.Alive()?.SetAndViewBonusText(Tables.GetText(ChallengesText)
                .Replace("%d", bonus.remaining_challenges_num.ToString()));
    }

    void CheckFrontierStageTutorialDraw(int stage)
    {
        // Kinds without an entry, such as the bonus stage, have no page. The flag is set before
        // the page opens, and closing the page saves it to the server.
        if (!explanations.TryGetValue(KindOf(stage), out var explanation) || User.GetTutorialsList(explanation.Flag))
            return;
        User.SetTutorialsList(explanation.Flag);
        QorPopUpManager.Instance.DrawHelp(explanation.Page, CloseFrontierTutorial);
    }

    /// <summary>
    /// Area 2 of galaxy 1 gives 2000 + 10000 + 191101 = 203101. The area has one digit to itself:
    /// area 10 would give the same id as area 0 of the next galaxy.
    /// </summary>
    int CreateDefaultFrontierStageID() => SlotMark.PlanetArea.Value * 1000 + sManager.SelectGalaxyID * 10000 + 191101;

    /// <summary>On another planet the party begins at its first stage.</summary>
    public void SetFrontierModelPos()
    {
        // The selection is kept only if it is a planet stage and the remembered planet is the
        // current one; a negative value means that none is remembered.
        if (!Rules.IsPlanetStage(sManager.SelectStageID) || Run.FrontierOldSelectPlanetId < 0
            || Run.FrontierOldSelectPlanetId != SlotMark.PlanetArea.Value)
        {
            sManager.SelectStageID = CreateDefaultFrontierStageID();
            User.SetSelectStageID(sManager.SelectStageID);
        }
        if (sManager.PlanetAreaSelectController.Alive()?.StageIconList.Find(icon => icon.StageID == sManager.SelectStageID) is { } place)
            sManager.sModel.CheckFrontierModelPos(place);
    }

    public void TapFrontierStageStartButton(SceneObject rank)
    {
        // Taps are ignored while a stage or area is being opened.
        if (sManager.StagePhase is STAGE_PHASE.OPEN_STAGE or STAGE_PHASE.FRONTIER_AREA_OPEN_CHECK or STAGE_PHASE.FRONTIER_OPEN_AREA_EFFECT)
            return;
        // It may have closed while the player read its terms.
        if (KindOf(sManager.SelectStageID) == FrontierBattleType.Bonus && sManager.PlanetAreaSelectController.Alive() is { countTime: 0 })
        {
            sManager.HideBackButton();
            QorPopUpManager.Instance.CreateDialog(DialogType.OK, ErrorDialogCallBack, NoTimeLeft, null);
            return;
        }
        TapFrontierStageStartButtonInternal(rank.Name);
    }

    void TapFrontierStageStartButtonInternal(string id)
    {
        var rank = Run.SelectStageLV = IdOf(id, "FrontierLevelBase");
        // The story was loaded when the stage was tapped; dropping it here leaves it to rank 1
        // alone.
        if (rank != 1)
            Run.SelectStory = "";
        GoOnWithRank(rank);
    }

    static FrontierBattleType KindOf(int stage) =>
        (FrontierBattleType)Tables.GetIntFromLabel("mst_frontier_stagedatas", stage * 100 + 1, "stage_type");

    void CloseFrontierTutorial() => QorNetWorkVariable.Instance.SaveUserTutorial(FinSaveFrontireTutorial);

    /// <summary>A page that the server doesn't know of is shown once more on another device.</summary>
    void FinSaveFrontireTutorial(ErrorCode code) { }
}
