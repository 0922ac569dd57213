/*
 * Handles the waves that the player may refuse. Each start state only prepares the scene and opens
 * a window, then ends; the answer arrives later through the accept, decline or pay methods. These
 * write 1 or -1 to the battle record before they change the state. An accepted and a paid wave
 * both end in EnterChosenWave, while a declined extra boss leads to WinGUI and a declined paid
 * wave to Win.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// Optional waves: the extra boss, and those that cost tickets.
public partial class QorBattleManager
{
    /// <summary>The player chooses whether to fight the extra boss.</summary>
    IEnumerator startSelectExWaveState()
    {
        PrepareChoice();
        battleExBossGUI.Alive()?.ShowWindow(true);
        battleExBossGUI.Alive()?.Init();
        yield break;
    }

    IEnumerator startSelectPayWaveState()
    {
        PrepareChoice();
        if (battleExShipBonusGUI.Alive() is not { } ship)
            yield break;
        var battle = BattleRecord;
        ship.SetAllActive(true);
        ship.Open(new()
        {
            playerLevel = User.GetLevel(),
            price = battle.GetStageTiaraValue(nowWaveIndex),
            allNum = battle.GetStageTiaraPutCount(),
            needTicketNum = battle.GetWavePayTicketCount(nowWaveIndex),
        });
    }

    void PrepareChoice()
    {
        Keeper.Keep();
        PauseMenu.FreeButton();
        battleCameraScr.SetAutoCameraToPlayerArea(turnChangeCameraMoveTime, false);
    }

    void AcceptExtraWave()
    {
        BattleRecord.exWaveSelectResult = 1;
        EnterChosenWave();
    }

    void DeclineExtraWave()
    {
        NoteVictory();
        BattleRecord.exWaveSelectResult = -1;
        changeBattleState(BattleState.WinGUI);
    }

    void PayWave(IEnumerator payment)
    {
        // An iterator runs nothing until it is started, so the answer is in the record before the
        // payment places its bet.
        BattleRecord.SetPayWaveResult(nowWaveIndex, 1);
        StartRoutine(payment);
    }

    IEnumerator payWaveOkProcess() => EnterPaidWave(BattleTickets.Payment.RedTickets);

    IEnumerator payWaveContinueTicketOkProcess() => EnterPaidWave(BattleTickets.Payment.ContinueTickets);

    IEnumerator EnterPaidWave(BattleTickets.Payment payment)
    {
        // The bet comes before the delay and PayWave after it; keep this order. If the ticket
        // window is gone, null is passed as the number of tickets.
        Tickets.BetOnWave(payment, battleExShipBonusGUI.Alive()?.useTicketNum);
        yield return Wait.Seconds(QorBattleContinueGUI.PayDelay);
        var left = Tickets.PayWave();
        battleContinueGUI.Alive()?.CloseWith(left);
        battleExShipBonusGUI.Alive()?.SetAllActive(false);
        EnterChosenWave();
    }

    void DeclinePaidWave()
    {
        BattleRecord.SetPayWaveResult(nowWaveIndex, -1);
        changeBattleState(BattleState.Win);
    }

    void EnterChosenWave()
    {
        SetCameraControl(true);
        if (battleStageGUI.Alive() is { } stageGui)
        {
            stageGui.SetPanelZ(false);
            stageGui.StartAnimation(true);
        }
        changeBattleState(BattleState.Battle);
    }
}
