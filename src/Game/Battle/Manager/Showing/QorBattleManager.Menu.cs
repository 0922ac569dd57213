using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// The buttons of the battle's windows.
public partial class QorBattleManager
{
    const int NotEnoughTicketsText = 20000036, NoContinueTicketText = 20000085;

    /// <summary>Lets the pressed button be seen before anything is paid.</summary>
    const float PayDelay = 0.3f;

    const float MusicFadeTime = 0.5f;

    /// <summary>Executes a button of the battle's windows.</summary>
    public void NortifyMenuButton(BattleMenu id, int data)
    {
        switch (id)
        {
            case BattleMenu.OverContinue when !tutorialFreeContinue: OpenContinueWindow(); break;
            case BattleMenu.OverContinue or BattleMenu.ContinueOk: StartRoutine(continueOkProcess()); break;
            case BattleMenu.OverRetry: RetryBattle(); break;
            case BattleMenu.OverWorld: LeaveLostBattle(); break;
            case BattleMenu.ContinueTicketOk: StartRoutine(continueTicketOkProcess()); break;
            case BattleMenu.ContinueCancel: GoBackToLostBattle(); break;
            case BattleMenu.ContinueBuy: battleContinueGUI.Alive()?.OpenTicketShop(); break;
            case BattleMenu.ContinueBuyCancel: LeaveTicketShop(); break;

            case BattleMenu.Pause: PauseMenu.Open(); break;
            case BattleMenu.MenuResume when PauseMenu.IsReady:
            case BattleMenu.MenuRetry or BattleMenu.MenuWorld when PauseMenu.IsReady && PauseMenu.IsWonBelow:
                PauseMenu.Resume();
                break;
            case BattleMenu.MenuHelp when battleState != BattleState.None: PauseMenu.OpenHelp(); break;
            case BattleMenu.MenuHelpBack: PauseMenu.CloseHelp(); break;
            case BattleMenu.MenuRetry when PauseMenu.IsReady: PauseMenu.Retry(); break;
            case BattleMenu.MenuWorld when PauseMenu.IsReady: PauseMenu.GiveUp(); break;

            case BattleMenu.ClearNext when battleClearGUI.Alive()?.DropIncreaseOpenFlag != true: StartRoutine(startClearGUINextButton()); break;
            case BattleMenu.ScoreNext: StartRoutine(startScoreGUINextButton()); break;
            case BattleMenu.DamageTrialNext: StartRoutine(startDamageTrialGUINextButton()); break;
            case BattleMenu.MvpBounusNext: StartRoutine(GoToResult(null)); break;

            case BattleMenu.ExBossOk: AcceptExtraWave(); break;
            case BattleMenu.ExBossCancel: DeclineExtraWave(); break;
            case BattleMenu.PayExOk: PayWave(payWaveOkProcess()); break;
            case BattleMenu.PayExContinueOk: PayWave(payWaveContinueTicketOkProcess()); break;
            case BattleMenu.PayExCancel: DeclinePaidWave(); break;
            case BattleMenu.PayExBuySetup: ShowTicketsOverMask(true); break;
            case BattleMenu.PayExBuy or BattleMenu.DropIncreaseBuy: battleContinueGUI.Alive()?.OpenTicketShopEx(); break;
            case BattleMenu.PayExBuyCancel: battleContinueGUI.Alive()?.CloseTicketShopEx(); break;
            case BattleMenu.PayExBuyCancelSetup:
                ShowTicketsOverMask(false);
                battleExShipBonusGUI.Alive()?.ticketShopCancel();
                break;

            case BattleMenu.PrincessSkillWindowOpen:
                CoverForSkillWindow(princessSkillWindowFlag = true);
                battlePrincessSkillGUIWindow.Alive()?.Open(data);
                break;
            case BattleMenu.PrincessSkillWindowClose: CoverForSkillWindow(princessSkillWindowFlag = false); break;
            case BattleMenu.NpcSkillWindowOpen:
                CoverForSkillWindow(npcSkillWindowFlag = true);
                battleNpcSkillGUIWindow.Alive()?.Open();
                break;
            case BattleMenu.NpcSkillWindowClose: CoverForSkillWindow(npcSkillWindowFlag = false); break;

            case BattleMenu.DropIncreaseOpen: battleClearGUI.Alive()?.OpenDropIncerease(User.getTicket(true)); break;
            case BattleMenu.DropIncreaseBack: battleClearGUI.Alive()?.CloseDropIncerease(); break;
            case BattleMenu.DropIncreaseTicketOk: StartRoutine(dropIncreaseOkProcess()); break;
            case BattleMenu.DropIncreaseBuyCancel: battleContinueGUI.Alive()?.CloseTicketShopSp(); break;
            case BattleMenu.DropIncreaseBuyCancelSetup:
                battleContinueGUI.Alive()?.ShowWindow(false);
                battleClearGUI.Alive()?.ticketShopCancel();
                break;
        }
    }

    public int GetUseContinueTicketNum() => Tickets.ContinueTicketsLeft;

    void continueTicketZeroErrorDialogMessage(CallBackType type)
    {
        QorPopUpManager.Instance.RemoveDialog();
        if (battleContinueGUI.Alive() is not { } window)
            return;
        window.EnableButton();
        window.selectButtonInfo = QorBattleContinueGUI.SelectButtonInfo.None;
    }

    void ErrorCallBack(CallBackType type) => QorPopUpManager.Instance.RemoveDialog();

    IEnumerator dropIncreaseOkProcess()
    {
        var count = battleClearGUI.Alive()?.GetDropIncreaseUseTicket() ?? 0;
        if (count < 1 || User.getTicket(true) < count)
        {
            battleClearGUI.Alive()?.dropIncreaseMain.Alive()?.Refuse();
            Refuse(NotEnoughTicketsText);
            yield break;
        }
        yield return Wait.Seconds(PayDelay);
        BattleTickets.TakeRed(count);
        battleClearGUI.Alive()?.UpdateDropIncreaseEnd();
        battleClearGUI.Alive()?.CloseDropIncerease();
    }

    IEnumerator startClearGUINextButton()
    {
        cancelClearGUI = true;
        battleClearGUI.Alive()?.ShowWindow(false);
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

    IEnumerator startScoreGUINextButton()
    {
        if (ShowScoreBonuses())
            battleScoreGUI.Alive()?.ShowWindow(false);
        else
            yield return GoToResult(battleScoreGUI);
    }

    IEnumerator startDamageTrialGUINextButton() => GoToResult(battleDamageTrialGUI);

    IEnumerator GoToResult(QorBattleGUIBase? window)
    {
        // Where something was won, the next screen has the same music: it goes on.
        if (QorSoundManager2.Instance.Alive() is { } sounds
            && !(BattleRecord.GetDropItemCount(false) > 0 && sounds.IsPlayingBgm(BattleRecord.resultBgmName)))
            sounds.StopBgm(MusicFadeTime);
        window.Alive()?.ShowWindow(false);
        changeBattleState(BattleState.Result);
        yield break;
    }

    void OpenContinueWindow()
    {
        battleContinueGUI.Alive()?.ShowWindow(true);
        battleContinueGUI.Alive()?.SetTicketCount(User.getTicket(true), false, true);
    }

    void GoBackToLostBattle()
    {
        battleContinueGUI.Alive()?.ShowWindow(false);
        battleOverGUI.Alive()?.ShowWindow(true);
    }

    void LeaveTicketShop()
    {
        battleContinueGUI.Alive()?.SetTicketCount(User.getTicket(true), false, true);
        battleContinueGUI.Alive()?.CloseTicketShop();
    }

    void LeaveLostBattle()
    {
        battleOverGUI.Alive()?.ShowWindow(false);
        dispMask(false);
        if (!Run.IsChaseTreasureShipBattle())
        {
            changeBattleState(BattleState.LoseToWorld);
            return;
        }
        // A lost chase is reported like a victory, because its progress counts.
        UpdateEnemyPopInfo();
        // These boxes drop only from defeated enemies.
        BattleRecord.extend_box_drops_ftbd = null;
        NoteWaveWon();
        NoteVictory();
        changeBattleState(BattleState.WinGUI);
    }

    /// <summary>Nothing but the window can be touched while it tells of a skill.</summary>
    void CoverForSkillWindow(bool sw)
    {
        dispMask(sw);
        Choice.IsFree = !sw;
    }

    void ShowTicketsOverMask(bool sw)
    {
        dispMask(sw);
        battleContinueGUI.Alive()?.ShowWindow(sw);
    }

    void ShowTicketsAndClose(int count)
    {
        battleContinueGUI.Alive()?.SetTicketCount(count, true, false);
        battleContinueGUI.Alive()?.ShowWindow(false);
    }

    void Refuse(int text) => QorPopUpManager.Instance.CreateDialog(DialogType.OK, continueTicketZeroErrorDialogMessage, text, null);
}
