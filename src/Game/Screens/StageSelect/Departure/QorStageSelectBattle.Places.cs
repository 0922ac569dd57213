/*
 * Leads from the map to the casino, its list of games and the maple ships. A tap on the casino
 * selects its stage and opens its menu, while a ship goes through the stage checks and then
 * straight to the start of a battle. The first casino visit runs through the server:
 * WelcomeToCasino sends the achievement, OnResponseOK records it and queues the greeting, and
 * Greet brings that up once the menu is out of the way.
 */
using System.Collections;

namespace Vantoria.Game.Screens.StageSelect.Departure;

// The casino and the maple ships.
public partial class QorStageSelectBattle
{
    const int Casino = (int)CasinoStageID.val, CasinoClosed = 20000113;

    /// <summary>Given for the first visit.</summary>
    const int CasinoAchievement = 9000000;

    public void TapCasinoStageButton(SceneObject icon)
    {
        if (CanTapMap() && !Tutorial.TutorialStageCheck())
            TapCasinoStageButton(false);
    }

    public void TapCasinoStageButton(bool isFromList)
    {
        // Coming from a list skips the check for an active stage.
        if (!isFromList && !sManager.sMiscellaneous.CheckActiveStage(Casino))
            return;
        InitValue();
        sManager.SelectStageID = Casino;
        sManager.StageIconBaseMoveManager.SetSelectAreaID(Casino);
        SetModelPos();
        User.SetSelectStageID(Casino);
        Run.OpenStageID = 0;
        ChosenStage.Take(Casino);
        sManager.sMenuController.TapMenuButton("Casino");
    }

    /// <summary>The server has been asked for the medals of the first visit.</summary>
    bool isWelcoming;

    /// <summary>The first visit brings medals before the medal house opens.</summary>
    /// <returns>False for later visits.</returns>
    internal bool WelcomeToCasino()
    {
        // Whichever button leads there.
        User.SetChallengedStageIDList(Casino);
        // The achievement is recorded only after the server has agreed, so until then isWelcoming
        // is what stops a second request. Both cases below return true, as the greeting is still
        // to come.
        if (User.GetClearAchievementList().Contains(CasinoAchievement))
            return false;
        if (isWelcoming)
            return true;
        isWelcoming = true;
        QorNetWorkVariable.Instance.AchievementClear(CasinoAchievement.ToString(), OnResponseOK);
        return true;
    }

    /// <summary>A game of the casino was chosen from its list.</summary>
    public void TapCasinoStageListButton(int stage)
    {
        // The phases are put back to the map before any check, so a refused tap also leaves the
        // list behind.
        sManager.UpdateDragStageState(true);
        sManager.UpdateMask(false);
        (sManager.PopUpPhase, sManager.StagePhase, sManager.OldPhase) = (STAGE_PHASE.NONE, STAGE_PHASE.SELECT_STAGE, STAGE_PHASE.SELECT_STAGE);
        if (sManager.IsResume || sManager.StageIconBaseMoveManager.MoveStage)
            return;
        var message = Rules.CasinoAdmissionLimitCheck(stage, out var isOpen, out var menu);
        if (isOpen != 1)
        {
            QorPopUpManager.Instance.CreateDialog(DialogType.OK, CasinoEnterError, CasinoClosed, message);
            return;
        }
        // The prize menu leaves the music routines running; the other menus stop them first.
        if (menu != "CasinoPrize")
            QorSpecialItemBGMManager.Instance.StopAllBGMCoroutine();
        sManager.sMenuController.TapMenuButton(menu);
    }

    public void TapMapleShipButton(SceneObject icon)
    {
        if (CanTapMap() && !Tutorial.TutorialStageCheck())
            TapMapleShipButton(icon.Name, false, true);
    }

    public void TapMapleShipButton(string id, bool isFirst, bool checkActive)
    {
        int ship = IdOf(id, "Button"), area = ship / 100;
        // checkActive governs only the first test; the area must be open and have a ship stage in
        // either case. A ship's area is its id without the last two digits: 12345 gives area 123.
        if (checkActive && !sManager.sMiscellaneous.CheckActiveStage(area) || !Run.OpenAreaList.Contains(area)
            || !sManager.MapleShipStageIDList.TryGetValue(area, out var stage) || Tutorial.TutorialStageCheck())
            return;
        InitValue();
        sManager.SelectStageID = ship;
        // The ship depends on the first stage of its area, 12301 for area 123. The special raid is
        // exempt.
        if (ship != SpecialRaid && !IsOpen(area * 100 + 1))
            return;
        sManager.StageIconBaseMoveManager.SetSelectAreaID(ship);
        checkRatio();
        SetMapleShipModelPos();
        User.SetSelectStageID(ship);
        InitSpecialBattleData();
        // The battle is set up from the stage listed for the area, while the selection above holds
        // the ship's own id.
        ChosenStage.Take(stage);
        Run.SelectStory = "";
        (sManager.IsTreasureShipStage, sManager.IsSpecialRadeStage) = (true, false);
        TapStageStartButton("LevelBase1", true);
        GoOnWithTutorial();
    }

    void SetMapleShipModelPos()
    {
        var ship = sManager.SelectStageID;
        // For event stages, and for areas without an icon or ship data, the model stays where it
        // is.
        if (!Rules.IsEventStage(ship) && sManager.AllAreaIconController.TryGetValue(ship / 100, out var area)
            && area.GetMapleShipData() is { } data)
            sManager.sModel.CheckMapleShipModelPos(data.mapleShipIcon);
    }

    /// <summary>The first visit is rewarded with a medal.</summary>
    void OnResponseOK(ErrorCode code)
    {
        // Cleared on failure too, so that the next visit can ask again.
        isWelcoming = false;
        if (code != ErrorCode.s_OK)
            return;
        User.SetClearAchievementList(CasinoAchievement);
        // The greeting speaks of medals only; the wall's own prize is told when the player is back on the map.
        Run.Untold.AddFeat(CasinoAchievement);
        sManager.SetTaskTop(STAGE_PHASE.CASINO_WELCOME);
        sManager.StartRoutine(Greet());
    }

    /// <summary>Now, or after what has come to the front in the meantime.</summary>
    IEnumerator Greet()
    {
        if (sManager.StagePhase == STAGE_PHASE.MENU_OPEN && sManager.MenuPanelController.Alive() is { } menu)
            yield return sManager.StartRoutine(menu.ForceCloseMenu());
        // The phase is read afresh, since closing the menu takes time. The effect flag counts for
        // both phases, as the "or" belongs to the pattern. If the test fails, the greeting stays
        // queued.
        if (sManager.StagePhase is STAGE_PHASE.SELECT_STAGE or STAGE_PHASE.MENU_OPEN && !sManager.sController.GeteffectFlg())
            sManager.sController.CheckEffectCount();
    }

    void CasinoEnterError(CallBackType type) => QorPopUpManager.Instance.RemoveDialog();
}
