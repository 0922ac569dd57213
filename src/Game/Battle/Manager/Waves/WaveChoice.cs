/*
 * Puts the question of an optional wave to the player and carries out the answer. The Ask methods
 * keep the battle, clear the view and open a window; the answer comes later as a separate call,
 * which writes it to the record and then changes the state. Acceptance leads through Enter to the
 * battle, for tickets only after PayAndEnter has run. The ticket shop only covers the question and
 * changes neither record nor state.
 */
using System.Collections;
using BattleState = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Game.Battle.Manager;

/// <summary>The player is asked whether another wave shall come: the extra boss, or one that costs tickets.</summary>
internal sealed class WaveChoice(QorBattleManager battle)
{
    /// <summary>
    /// Counterpart of the 1 that is recorded on acceptance. Any other value of exWaveSelectResult
    /// counts as not declined.
    /// </summary>
    const int Declined = -1;

    /// <summary>
    /// Read from Run at each use, so no reference to an older record is held here.
    /// </summary>
    static QorBattleData2 Record => Run.BattleData;

    /// <summary>The extra boss stands there, and the battle is won without him.</summary>
    public static bool IsExtraWaveDeclined => Record.exWaveSelectResult == Declined;

    public void AskForExtraWave()
    {
        Prepare();
        battle.battleExBossGUI.Alive()?.ShowWindow(true);
        battle.battleExBossGUI.Alive()?.Init();
    }

    public void AcceptExtraWave()
    {
        Record.exWaveSelectResult = 1;
        Enter();
    }

    public void DeclineExtraWave()
    {
        // Victory, answer and state are set in this order, and the battle is kept last so that it
        // includes them.
        battle.NoteVictory();
        Record.exWaveSelectResult = Declined;
        battle.changeBattleState(BattleState.WinGUI);
        // Whoever has declined is not asked again after a crash.
        battle.Keeper.Keep();
    }

    public void AskForTickets()
    {
        Prepare();
        // Without the window no question appears, though Prepare has already kept the battle and
        // moved the camera.
        if (battle.battleExShipBonusGUI.Alive() is not { } ship)
            return;
        ship.SetAllActive(true);
        ship.Open(new()
        {
            playerLevel = User.GetLevel(),
            price = Record.GetStageTiaraValue(battle.nowWaveIndex),
            allNum = Record.GetStageTiaraPutCount(),
            needTicketNum = Record.GetWavePayTicketCount(battle.nowWaveIndex),
        });
    }

    public void Pay(BattleTickets.Payment payment)
    {
        // Stored per wave index and before the payment starts, so the answer stands while
        // PayAndEnter still waits.
        Record.SetPayWaveResult(battle.nowWaveIndex, 1);
        battle.StartRoutine(PayAndEnter(payment));
    }

    public void DeclinePaidWave()
    {
        Record.SetPayWaveResult(battle.nowWaveIndex, -1);
        battle.changeBattleState(BattleState.Win);
    }

    public void OpenTicketShop()
    {
        battle.dispMask(true);
        battle.battleContinueGUI.Alive()?.ShowWindow(true);
    }

    /// <summary>
    /// Undoes OpenTicketShop, then tells the ticket window, which was open beneath, that the shop
    /// was cancelled.
    /// </summary>
    public void LeaveTicketShop()
    {
        battle.dispMask(false);
        battle.battleContinueGUI.Alive()?.ShowWindow(false);
        battle.battleExShipBonusGUI.Alive()?.ticketShopCancel();
    }

    void Prepare()
    {
        battle.Keeper.Keep();
        // In a battle that is taken up here the counters are seen already; they would look out from under the question.
        battle.battleStageGUI.Alive()?.ShowWindow(false);
        battle.PauseMenu.FreeButton();
        battle.battleCameraScr.SetAutoCameraToPlayerArea(battle.turnChangeCameraMoveTime, false);
    }

    IEnumerator PayAndEnter(BattleTickets.Payment payment)
    {
        // The same window is used before and after the delay, but Alive is asked each time because
        // it may go in between.
        var window = battle.battleExShipBonusGUI;
        battle.Tickets.BetOnWave(payment, window.Alive()?.useTicketNum);
        yield return Wait.Seconds(QorBattleContinueGUI.PayDelay);
        // Paid only after the delay; the result goes to the continue window as it closes.
        var left = battle.Tickets.PayWave();
        battle.battleContinueGUI.Alive()?.CloseWith(left);
        window.Alive()?.SetAllActive(false);
        Enter();
    }

    void Enter()
    {
        battle.SetCameraControl(true);
        // The state changes to Battle even if the stage's window is gone.
        if (battle.battleStageGUI.Alive() is { } stageGui)
        {
            stageGui.SetPanelZ(false);
            stageGui.StartAnimation(true);
        }
        battle.changeBattleState(BattleState.Battle);
    }
}
