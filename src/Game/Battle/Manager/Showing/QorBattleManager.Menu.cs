/*
 * Turns the id of a pressed button into a call on whatever owns its window: the defeat, the pause
 * menu, the victory, the extra waves or the ticket shop. NortifyMenuButton is the entry point, and
 * conditions on some cases drop a press that comes at the wrong moment. Windows that tell of a
 * skill share CoverForSkillWindow, which sets the same mask and the same Choice.IsFree as the
 * pause menu does.
 */
namespace Vantoria.Game.Battle.Manager;

// The buttons of the battle's windows.
public partial class QorBattleManager
{
    /// <summary>Executes a button of the battle's windows.</summary>
    public void NortifyMenuButton(BattleMenu id, int data)
    {
        // The first case that fits wins, and there is no default: an id whose condition fails does
        // nothing.
        switch (id)
        {
            case BattleMenu.OverContinue: Defeat.AskForTicket(); break;
            case BattleMenu.ContinueOk: StartRoutine(Defeat.ContinueForRedTicket()); break;
            case BattleMenu.OverRetry: RetryBattle(); break;
            case BattleMenu.OverWorld: Defeat.Leave(); break;
            case BattleMenu.ContinueTicketOk: StartRoutine(Defeat.ContinueForContinueTicket()); break;
            case BattleMenu.ContinueCancel: Defeat.TakeBackWish(); break;
            case BattleMenu.ContinueBuy: battleContinueGUI.Alive()?.OpenTicketShop(); break;
            case BattleMenu.ContinueBuyCancel: Defeat.LeaveTicketShop(); break;

            case BattleMenu.Pause: PauseMenu.Open(); break;
            case BattleMenu.MenuResume when PauseMenu.IsReady:
            // Must stand before the plain MenuRetry and MenuWorld below, which would otherwise
            // catch these presses. If the state is already Win, MenuWorld therefore resumes the
            // battle, and GiveUp notes no defeat.
            case BattleMenu.MenuRetry or BattleMenu.MenuWorld when PauseMenu.IsReady && PauseMenu.IsWonBelow:
                PauseMenu.Resume();
                break;
            case BattleMenu.MenuHelp when battleState != BattleState.None: PauseMenu.OpenHelp(); break;
            // Has no IsReady condition, because IsReady is false while the help page is open and
            // the page could then not be closed.
            case BattleMenu.MenuHelpBack: PauseMenu.CloseHelp(); break;
            case BattleMenu.MenuRetry when PauseMenu.IsReady: PauseMenu.Retry(); break;
            case BattleMenu.MenuWorld when PauseMenu.IsReady: PauseMenu.GiveUp(); break;

            // Only an open page for more drops holds the press back. Without a clear window the
            // comparison is null != true, so the press still counts.
            case BattleMenu.ClearNext when battleClearGUI.Alive()?.DropIncreaseOpenFlag != true: Victory.Windows.Leave(); break;
            case BattleMenu.ScoreNext: Victory.Windows.LeaveScore(); break;
            case BattleMenu.DamageTrialNext: Victory.Windows.GoToResult(battleDamageTrialGUI); break;
            case BattleMenu.MvpBounusNext: Victory.Windows.GoToResult(null); break;

            case BattleMenu.ExBossOk: AcceptExtraWave(); break;
            case BattleMenu.ExBossCancel: DeclineExtraWave(); break;
            // Both ways to pay go through PayWave and differ only in the process handed to it.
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
                // Sets the flag and passes it on in one step. PauseMenu.UpdateButton reads the
                // flag and keeps the pause button away while it is true.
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
            case BattleMenu.DropIncreaseTicketOk: StartRoutine(Victory.Windows.PayForMoreDrops()); break;
            case BattleMenu.DropIncreaseBuyCancel: battleContinueGUI.Alive()?.CloseTicketShopSp(); break;
            // Hides the ticket window without touching the mask, unlike PayExBuyCancelSetup, which
            // goes through ShowTicketsOverMask.
            case BattleMenu.DropIncreaseBuyCancelSetup:
                battleContinueGUI.Alive()?.ShowWindow(false);
                battleClearGUI.Alive()?.ticketShopCancel();
                break;
        }
    }

    public int GetUseContinueTicketNum() => Tickets.ContinueTicketsLeft;

    void ErrorCallBack(CallBackType type) => QorPopUpManager.Instance.RemoveDialog();

    /// <summary>Nothing but the window can be touched while it tells of a skill.</summary>
    void CoverForSkillWindow(bool sw)
    {
        dispMask(sw);
        // A plain switch, not a count: the last caller decides, and PauseMenu.Open and Resume
        // write it too.
        Choice.IsFree = !sw;
    }

    /// <summary>
    /// Leaves Choice.IsFree as it is, unlike CoverForSkillWindow.
    /// </summary>
    void ShowTicketsOverMask(bool sw)
    {
        dispMask(sw);
        battleContinueGUI.Alive()?.ShowWindow(sw);
    }
}
