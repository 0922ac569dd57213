/*
 * Answers button presses in the battle's windows and decides from battle state whether the pause
 * button may show. NortifyMenuButton is the entry point: it maps an id to a window change, a state
 * change through changeBattleState, or a coroutine where the answer takes time or a payment. The
 * windows are reached through Alive(), so a missing one is skipped and the rest of the answer
 * still runs. Shared flags tie the parts together: pauseMenuOpenFlag and the two skill window
 * flags are set by button presses and read by dispPauseMenu. On the way out of a battle, resultWin
 * and Run.SelectBattleResult are set before the state changes.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// The buttons of the battle's windows.
public partial class QorBattleManager
{
    /// <summary>
    /// Text ids, not counts: Refuse hands such an id to the dialog.
    /// </summary>
    const int NotEnoughTicketsText = 20000036, NoContinueTicketText = 20000085;

    /// <summary>Lets the pressed button be seen before anything is paid.</summary>
    const float PayDelay = 0.3f;

    /// <summary>
    /// Given to StopBgm by GoToResult, so the music fades while the result state is being entered.
    /// </summary>
    const float MusicFadeTime = 0.5f;

    /// <summary>Battles with missions, which the pause menu shows.</summary>
    static readonly HashSet<QorDynamicStatusManager.BattleType> battlesWithMissions =
    [
        QorDynamicStatusManager.BattleType.NormalBattle, QorDynamicStatusManager.BattleType.EventStage, QorDynamicStatusManager.BattleType.Guerrilla,
        QorDynamicStatusManager.BattleType.Week, QorDynamicStatusManager.BattleType.Collabo, QorDynamicStatusManager.BattleType.Seasonal,
        QorDynamicStatusManager.BattleType.OneTime, QorDynamicStatusManager.BattleType.BanKakusei, QorDynamicStatusManager.BattleType.LevelChange_Collabo,
        QorDynamicStatusManager.BattleType.PlayTimeLimit, QorDynamicStatusManager.BattleType.ClearOneTime, QorDynamicStatusManager.BattleType.CoinDungeon,
        QorDynamicStatusManager.BattleType.FrontierStage, QorDynamicStatusManager.BattleType.FrontierOneTime, QorDynamicStatusManager.BattleType.TowerCollapse,
        QorDynamicStatusManager.BattleType.ClearOneTimeConnection, QorDynamicStatusManager.BattleType.ClearTwoTime, QorDynamicStatusManager.BattleType.CheckerBasters,
    ];

    /// <summary>
    /// Comparing with true turns a missing window, which gives null, into "not open".
    /// </summary>
    bool IsHowToPlayOpen => battleMenuGUI_H.Alive()?.HowToPlayOpenFlag == true || battleMenuGUI_V.Alive()?.HowToPlayOpenFlag == true;

    /// <summary>The pause menu answers neither after the battle nor under its help page.</summary>
    bool IsMenuReady => battleState != BattleState.None && !IsHowToPlayOpen;

    /// <summary>
    /// Only PrincessSkillWindowOpen reads data; other callers may pass 0, as ReCreateNPCBuffList
    /// does. A press whose guard fails matches no case and is dropped without a message, except
    /// OverContinue, which has a second, unguarded case.
    /// </summary>
    public void NortifyMenuButton(BattleMenu id, int data)
    {
        switch (id)
        {
            // Must stand before the plain OverContinue case. Normally the ticket window opens
            // first, but with tutorialFreeContinue set the press falls to the next case and
            // continues at once, as ContinueOk does.
            case BattleMenu.OverContinue when !tutorialFreeContinue:
                battleContinueGUI.Alive()?.ShowWindow(true);
                battleContinueGUI.Alive()?.SetTicketCount(Player.getTicket(true), false, true);
                break;
            case BattleMenu.OverContinue:
            case BattleMenu.ContinueOk:
                StartRoutine(continueOkProcess());
                break;
            case BattleMenu.OverRetry:
                RetryBattle();
                break;
            case BattleMenu.OverWorld:
                LeaveLostBattle();
                break;
            case BattleMenu.ContinueCancel:
                battleContinueGUI.Alive()?.ShowWindow(false);
                battleOverGUI.Alive()?.ShowWindow(true);
                break;
            case BattleMenu.ContinueBuy:
                battleContinueGUI.Alive()?.OpenTicketShop();
                break;
            case BattleMenu.ContinueBuyCancel:
                // The ticket count is read again here, so the window behind the shop shows the
                // present number once the shop closes.
                battleContinueGUI.Alive()?.SetTicketCount(Player.getTicket(true), false, true);
                battleContinueGUI.Alive()?.CloseTicketShop();
                break;
            case BattleMenu.ContinueTicketOk:
                StartRoutine(continueTicketOkProcess());
                break;
            case BattleMenu.Pause:
                OpenPauseMenu();
                break;
            // Undoes the steps of OpenPauseMenu: ClosePauseMenu takes the windows and the flag,
            // and the lines after it give back the mask, the skill buttons and the stage panel.
            case BattleMenu.MenuResume when IsMenuReady:
                ClosePauseMenu();
                ShowMask(false);
                AllowSkillButtons(true);
                battleStageGUI.Alive()?.SetActive(true);
                break;
            case BattleMenu.MenuHelp when battleState != BattleState.None:
                battleMenuGUI_H.Alive()?.OpenHowToPlay();
                battleMenuGUI_V.Alive()?.OpenHowToPlay();
                break;
            case BattleMenu.MenuHelpBack:
                battleMenuGUI_H.Alive()?.CloseHowToPlay();
                battleMenuGUI_V.Alive()?.CloseHowToPlay();
                break;
            case BattleMenu.MenuRetry when IsMenuReady:
                ClosePauseMenu();
                // The characteristic graph is closed only if the roulette is drawing it, and
                // before the battle starts over.
                if (battleRouletteGUI.Alive() is { isDrawCharacteristic: true } roulette)
                    roulette.CloseMemberCharacteristicGraph();
                RetryBattle();
                break;
            // Leaving from the pause menu counts as a defeat. Both resultWin and the stored battle
            // result are set before EndBattle, so they agree when the battle ends.
            case BattleMenu.MenuWorld when IsMenuReady:
                resultWin = false;
                HideMenus();
                pauseMenuOpenFlag = false;
                Run.SelectBattleResult = QorDynamicStatusManager.BattleResult.Lose;
                // The mark is kept per save slot: with slot 2 selected the key is "ssbr2".
                Preferences.SetInt($"ssbr{Player.SelectSlot}", 1);
                EndBattle();
                break;
            // Ignored while the drop increase panel is open on top of the clear window. With no
            // clear window the flag is null, which differs from true, so the press goes through.
            case BattleMenu.ClearNext when battleClearGUI.Alive()?.DropIncreaseOpenFlag != true:
                StartRoutine(startClearGUINextButton());
                break;
            case BattleMenu.ScoreNext:
                StartRoutine(startScoreGUINextButton());
                break;
            case BattleMenu.MvpBounusNext:
                StartRoutine(GoToResult(null));
                break;
            case BattleMenu.ExBossOk:
                // The answer is recorded as 1 for accepted and -1 for declined; the ExBossCancel
                // case writes the other value.
                BattleRecord.exWaveSelectResult = 1;
                EnterPaidWave();
                break;
            case BattleMenu.ExBossCancel:
                // Declining the extra boss still ends in victory, because the battle goes straight
                // to the WinGUI state.
                resultWin = true;
                Run.SelectBattleResult = QorDynamicStatusManager.BattleResult.Win;
                BattleRecord.exWaveSelectResult = -1;
                changeBattleState(BattleState.WinGUI);
                break;
            case BattleMenu.PayExOk:
                // The answer is stored under the index of the present wave before the payment
                // routine starts, again with 1 for yes and -1 for no.
                BattleRecord.SetPayWaveResult(nowWaveIndex, 1);
                StartRoutine(payWaveOkProcess());
                break;
            case BattleMenu.PayExContinueOk:
                BattleRecord.SetPayWaveResult(nowWaveIndex, 1);
                StartRoutine(payWaveContinueTicketOkProcess());
                break;
            case BattleMenu.PayExCancel:
                // Declining the paid wave is also a victory, but it enters the Win state, where
                // ExBossCancel enters WinGUI.
                resultWin = true;
                BattleRecord.SetPayWaveResult(nowWaveIndex, -1);
                changeBattleState(BattleState.Win);
                break;
            // Both offers use the same shop panel of the continue window, though each has its own
            // cancel ids.
            case BattleMenu.PayExBuy:
            case BattleMenu.DropIncreaseBuy:
                battleContinueGUI.Alive()?.OpenTicketShopEx();
                break;
            case BattleMenu.PayExBuySetup:
                ShowMask(true);
                battleContinueGUI.Alive()?.ShowWindow(true);
                break;
            case BattleMenu.PayExBuyCancel:
                battleContinueGUI.Alive()?.CloseTicketShopEx();
                break;
            case BattleMenu.PayExBuyCancelSetup:
                ShowMask(false);
                battleContinueGUI.Alive()?.ShowWindow(false);
                battleExShipBonusGUI.Alive()?.ticketShopCancel();
                break;
            // Opening a skill window locks the roulette and both kinds of skill button, and its
            // flag makes dispPauseMenu hide the pause button. The matching Close case must run to
            // release them.
            case BattleMenu.PrincessSkillWindowOpen:
                ShowMask(true);
                battlePrincessSkillGUIWindow.Alive()?.Open(data);
                AllowSkillButtons(false);
                princessSkillWindowFlag = true;
                break;
            case BattleMenu.PrincessSkillWindowClose:
                ShowMask(false);
                AllowSkillButtons(true);
                princessSkillWindowFlag = false;
                break;
            case BattleMenu.NpcSkillWindowOpen:
                ShowMask(true);
                battleNpcSkillGUIWindow.Alive()?.Open();
                AllowSkillButtons(false);
                npcSkillWindowFlag = true;
                break;
            case BattleMenu.NpcSkillWindowClose:
                ShowMask(false);
                AllowSkillButtons(true);
                npcSkillWindowFlag = false;
                break;
            case BattleMenu.DropIncreaseOpen:
                battleClearGUI.Alive()?.OpenDropIncerease(Player.getTicket(true));
                break;
            case BattleMenu.DropIncreaseBack:
                battleClearGUI.Alive()?.CloseDropIncerease();
                break;
            case BattleMenu.DropIncreaseBuyCancel:
                battleContinueGUI.Alive()?.CloseTicketShopSp();
                break;
            // The clear window stays open beneath, so the mask isn't touched here, unlike in
            // PayExBuyCancelSetup.
            case BattleMenu.DropIncreaseBuyCancelSetup:
                battleContinueGUI.Alive()?.ShowWindow(false);
                battleClearGUI.Alive()?.ticketShopCancel();
                break;
            case BattleMenu.DropIncreaseTicketOk:
                StartRoutine(dropIncreaseOkProcess());
                break;
            case BattleMenu.DamageTrialNext:
                StartRoutine(startDamageTrialGUINextButton());
                break;
        }
    }

    /// <summary>Called every frame.</summary>
    internal void dispPauseMenu(bool sw)
    {
        // Without a pause button there is nothing to decide, so the long check below is skipped.
        if (battlePauseGUI.Alive() is not { } button)
            return;
        // The button is free only if the caller allows it and nothing else claims the screen: no
        // tutorial, no skill window or playing skill, no hidden-button count above zero, no other
        // battle window and neither of the two score states. A new window that must block pausing
        // has to be added here.
        var isFree = sw && tutorialType == 0 && !princessSkillWindowFlag && !npcSkillWindowFlag && pauseButtonInvisibleCount <= 0
            && !IsShown(battleOverGUI) && !IsShown(battleContinueGUI) && !IsShown(battleMenuGUI_H) && !IsShown(battleMenuGUI_V)
            && !IsShown(battleMenuMissionGUI) && !IsShown(battleClearGUI) && !IsShown(battleExBossGUI) && !IsShown(battleExShipBonusGUI)
            && battleState is not (BattleState.ScoreGUI or BattleState.DamageTrialGUI) && battlePrincessSkillGUIWindow.Alive()?.IsSkillPlay() != true;
        // Under the open menu it stays as it is.
        if (isFree || !pauseMenuOpenFlag)
            button.ShowWindow(isFree);

        // A window that is gone counts as not shown, so it can't keep the pause button away.
        static bool IsShown(QorBattleGUIBase? window) => window.Alive()?.isShow == true;
    }

    /// <summary>What the members do for the party is counted anew.</summary>
    public void ReCreateNPCBuffList(bool isCloseMenu)
    {
        // Only the horizontal menu is looked at here, and its bonus popup is closed before the
        // menu beneath it.
        if (isCloseMenu && battleMenuGUI_H.Alive() is { } open)
        {
            if (open.FrontierBonusPopup.Alive() is { isShowPopup: true } bonuses)
                bonuses.ClosePopup();
            // Takes the same path as the resume button, including its guard: under an open help
            // page the menu stays open, yet the buffs below are still rebuilt.
            NortifyMenuButton(BattleMenu.MenuResume, 0);
        }
        (BattleRecord.NpcBuffs ??= []).Clear();
        (BattleRecord.PauseNpcBuffs ??= []).Clear();
        // Runs on lists that were just emptied, or created if they were null, so entries from an
        // earlier count don't remain beside new ones. The menus rebuild their own lists afterwards
        // because they show the outcome.
        ApplyNpcBuff();
        battleMenuGUI_H.Alive()?.ReCreateNPCBuffList();
        battleMenuGUI_V.Alive()?.ReCreateNPCBuffList();
    }

    /// <summary>Continue tickets that the player keeps after this battle.</summary>
    public int GetUseContinueTicketNum()
    {
        // Takes off the tickets counted for paid waves and for continues. With 5 held and 2 and 1
        // counted, 2 are left.
        var left = Player.ContinueTicketNum - totalPayWaveContinueTicketCount - userContinueTicketNum;
        // If more is counted than held, the held number is returned instead of a negative one: 2
        // held and 3 counted give -1, so the answer is 2.
        return left >= 0 ? left : Player.ContinueTicketNum;
    }

    /// <summary>
    /// Runs when the dialog made by Refuse is answered. It gives the continue window its buttons
    /// back and clears the earlier choice, so that the player can choose again; without that
    /// window, closing the dialog is enough.
    /// </summary>
    internal void continueTicketZeroErrorDialogMessage(CallBackType type)
    {
        QorPopUpManager.Instance.RemoveDialog();
        if (battleContinueGUI.Alive() is not { } window)
            return;
        window.EnableButton();
        window.selectButtonInfo = QorBattleContinueGUI.SelectButtonInfo.None;
    }

    /// <summary>
    /// Only closes the dialog and leaves the state of the continue window as it was.
    /// </summary>
    internal void ErrorCallBack(CallBackType type) => QorPopUpManager.Instance.RemoveDialog();

    internal IEnumerator dropIncreaseOkProcess()
    {
        // A missing clear window gives 0 tickets, which the next check refuses, so nothing is
        // paid.
        var count = battleClearGUI.Alive()?.GetDropIncreaseUseTicket() ?? 0;
        // Paying with the last tickets is allowed: holding 3, a request for 3 passes and a request
        // for 4 is refused.
        if (count < 1 || Player.getTicket(true) < count)
        {
            battleClearGUI.Alive()?.dropIncreaseMain.Alive()?.Refuse();
            Refuse(NotEnoughTicketsText);
            yield break;
        }
        // The check comes before this pause and the payment after it, so a refusal appears at
        // once.
        yield return Wait.Seconds(PayDelay);
        PayPremiumTickets(count);
        battleClearGUI.Alive()?.UpdateDropIncreaseEnd();
        battleClearGUI.Alive()?.CloseDropIncerease();
    }

    internal IEnumerator startClearGUINextButton()
    {
        cancelClearGUI = true;
        battleClearGUI.Alive()?.ShowWindow(false);
        // The order of the checks decides: a damage trial goes to its own window even if its level
        // equals the score battle rank. Each branch ends the routine, so GoToResult is reached
        // only when neither window is due.
        if (Run.IsDamageTrialStage())
        {
            changeBattleState(BattleState.DamageTrialGUI);
            yield break;
        }
        if (Run.SelectStageLV == Run.ScoreBattleRank)
        {
            changeBattleState(BattleState.ScoreGUI);
            yield break;
        }
        yield return GoToResult(null);
    }

    internal IEnumerator startScoreGUINextButton()
    {
        // When there are bonuses to show, the score window is hidden and the battle stays in its
        // state. Otherwise GoToResult hides the window and moves on.
        if (ShowScoreBonuses())
            battleScoreGUI.Alive()?.ShowWindow(false);
        else
            yield return GoToResult(battleScoreGUI);
    }

    internal IEnumerator startDamageTrialGUINextButton() => GoToResult(battleDamageTrialGUI);

    /// <summary>
    /// An iterator: calling it alone does nothing, it must be started with StartRoutine or yielded
    /// from another routine. The window may be null, for callers that have already hidden theirs or
    /// have none to hide.
    /// </summary>
    IEnumerator GoToResult(QorBattleGUIBase? window)
    {
        QorSoundManager2.Instance.Alive()?.StopBgm(MusicFadeTime);
        window.Alive()?.ShowWindow(false);
        changeBattleState(BattleState.Result);
        // Nothing is waited for; this statement makes the method an iterator, so the button
        // routines can use it like those that do wait.
        yield break;
    }

    void LeaveLostBattle()
    {
        battleOverGUI.Alive()?.ShowWindow(false);
        ShowMask(false);
        // A lost battle normally leaves by LoseToWorld. The treasure ship instead falls through to
        // the code below and ends as a win.
        if (!Run.IsChaseTreasureShipBattle())
        {
            changeBattleState(BattleState.LoseToWorld);
            return;
        }
        // The ship is chased again; what was reached counts.
        UpdateEnemyPopInfo();
        resultWin = true;
        Run.SelectBattleResult = QorDynamicStatusManager.BattleResult.Win;
        // The index starts at 0 and the count at 1: giving up in the wave with index 2 counts 3
        // waves.
        clearWaveCount = nowWaveIndex + 1;
        changeBattleState(BattleState.WinGUI);
    }

    /// <summary>
    /// Whatever is changed here for the time of the pause must be given back in the MenuResume
    /// case.
    /// </summary>
    void OpenPauseMenu()
    {
        battleMenuGUI_H.Alive()?.ShowWindow(true);
        battleMenuGUI_V.Alive()?.ShowWindow(true);
        if (battleMenuMissionGUI.Alive() is { } missions)
        {
            // The mission window gets its data even when it won't be shown; only ShowWindow
            // depends on the type of battle and on subjugation.
            var record = BattleRecord;
            missions.SetMissionClear(nowStageID, nowStageLv);
            missions.SetBattleInfo(nowStageID, nowWaveIndex, record.GetWaveCountNotEx(), record.GetStageCoinBuff(), record.GetStageDropBuff());
            if (battlesWithMissions.Contains(Run.SelectBattleType) && !Run.subjugationData.IsSubjugation())
                missions.ShowWindow(true);
            missions.UpdateAttributePanelTween(true);
        }
        ShowMask(true);
        pauseMenuOpenFlag = true;
        AllowSkillButtons(false);
        battleStageGUI.Alive()?.SetActive(false);
    }

    /// <summary>
    /// Leaves the mask, the skill buttons and the stage panel to the caller, since resuming and
    /// retrying go on differently.
    /// </summary>
    void ClosePauseMenu()
    {
        HideMenus();
        battleMenuMissionGUI.Alive()?.UpdateAttributePanelTween(false);
        pauseMenuOpenFlag = false;
    }

    /// <summary>
    /// Doesn't touch pauseMenuOpenFlag, so a caller that ends the pause must clear it too.
    /// </summary>
    void HideMenus()
    {
        battleMenuGUI_H.Alive()?.ShowWindow(false);
        battleMenuGUI_V.Alive()?.ShowWindow(false);
        battleMenuMissionGUI.Alive()?.ShowWindow(false);
    }

    void ShowMask(bool sw) => battleMenuMaskGUI.Alive()?.ShowWindow(sw);

    /// <summary>
    /// One switch for three flags, so the roulette and both kinds of skill are locked and released
    /// together.
    /// </summary>
    void AllowSkillButtons(bool sw) => rouletteFlag = princessSkillFlag = npcSkillFlag = sw;

    /// <summary>
    /// Copies the bet out of the window so that it no longer depends on it. If the window is gone,
    /// the former bet stays.
    /// </summary>
    void TakeBet()
    {
        if (battleExShipBonusGUI.Alive() is { } ship)
            useTiaraTicketBetNum = ship.useTicketNum;
    }

    /// <summary>
    /// Doesn't check the balance, so callers must do that first, as dropIncreaseOkProcess does.
    /// Holding 10 and paying 3 saves 7.
    /// </summary>
    static void PayPremiumTickets(int count) => Player.saveTicket(true, Player.getTicket(true) - count);

    void ShowTicketsAndClose(int count)
    {
        battleContinueGUI.Alive()?.SetTicketCount(count, true, false);
        battleContinueGUI.Alive()?.ShowWindow(false);
    }

    /// <summary>
    /// The callback frees the buttons of the continue window once the dialog is answered, so a
    /// refusal doesn't leave them locked.
    /// </summary>
    void Refuse(int text) => QorPopUpManager.Instance.CreateDialog(DialogType.OK, continueTicketZeroErrorDialogMessage, text, null);

    /// <summary>Goes on with a wave that the player has chosen or paid for.</summary>
    void EnterPaidWave()
    {
        // The new wave is still to be won, so a victory noted earlier must not carry over into it.
        resultWin = false;
        SetCameraControl(true);
        if (battleStageGUI.Alive() is { } stageGui)
        {
            stageGui.SetPanelZ(false);
            stageGui.StartAnimation(true);
        }
        // The phase is set before the state, so that code run by the change to Battle already
        // finds the shot phase.
        battlePhase = BattlePhase.Shot;
        changeBattleState(BattleState.Battle);
    }
}
