/*
 * Opens the question before an optional wave and, for waves that cost tickets, carries out the
 * payment. Both select routines call PrepareChoice and finish without waiting for an answer. The
 * two OK routines share one order: mark the ticket kind, take the bet, wait, charge, show the
 * balance and enter the wave.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// Waves that the player may refuse: the extra boss, and those that cost tickets.
public partial class QorBattleManager
{
    /// <summary>The player chooses whether to fight the extra boss.</summary>
    internal IEnumerator startSelectExWaveState()
    {
        PrepareChoice();
        battleExBossGUI.Alive()?.ShowWindow(true);
        battleExBossGUI.Alive()?.Init();
        yield break;
    }

    internal IEnumerator startSelectPayWaveState()
    {
        PrepareChoice();
        // Without the ship window the routine ends here; the camera and the snapshot have already
        // been prepared.
        if (battleExShipBonusGUI.Alive() is not { } ship)
            yield break;
        var battle = BattleRecord;
        ship.SetAllActive(true);
        ship.Open(new()
        {
            playerLevel = Player.GetLevel(),
            price = battle.GetStageTiaraValue(nowWaveIndex),
            allNum = battle.GetStageTiaraPutCount(),
            needTicketNum = battle.GetWavePayTicketCount(nowWaveIndex),
        });
    }

    void PrepareChoice()
    {
        ResumeSnapshot(false, true);
        ClearPauseButtonInvisibleCount();
        battleCameraScr.SetAutoCameraToPlayerArea(turnChangeCameraMoveTime, false);
    }

    internal IEnumerator payWaveOkProcess()
    {
        // 1 marks payment by getTicket's tickets, 2 in payWaveContinueTicketOkProcess marks
        // continue tickets.
        usePayWaveTicket = 1;
        TakeBet();
        yield return Wait.Seconds(PayDelay);
        PayPremiumTickets(useTiaraTicketBetNum);
        totalPayWaveTicketCount += useTiaraTicketBetNum;
        ShowTicketsAndClose(Player.getTicket(true));
        battleExShipBonusGUI.Alive()?.SetAllActive(false);
        EnterPaidWave();
    }

    internal IEnumerator payWaveContinueTicketOkProcess()
    {
        usePayWaveTicket = 2;
        TakeBet();
        yield return Wait.Seconds(PayDelay);
        Player.ContinueTicketNum -= useTiaraTicketBetNum;
        // The total grows by the same bet that was just deducted, so both lines must read
        // useTiaraTicketBetNum unchanged.
        totalPayWaveContinueTicketCount += useTiaraTicketBetNum;
        ShowTicketsAndClose(Player.ContinueTicketNum);
        battleExShipBonusGUI.Alive()?.SetAllActive(false);
        EnterPaidWave();
    }
}
