using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// From one wave to the next.
public partial class QorBattleManager
{
    public bool IsExWaveBattle() => Run.BattleData.CheckExWave(nowWaveIndex);

    internal IEnumerator startNextWaveState() => throw new NotImplementedException();

    internal IEnumerator startSelectExWaveState() => throw new NotImplementedException();

    internal IEnumerator startSelectPayWaveState() => throw new NotImplementedException();

    internal IEnumerator startStageAnimationForNextWave(QorStage2 oldStage) => throw new NotImplementedException();

    internal IEnumerator startWaveCameraAndInactiveCharacter() => throw new NotImplementedException();

    internal void activeWave(int waveIndex) => throw new NotImplementedException();

    internal IEnumerator payWaveOkProcess()
    {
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
        totalPayWaveContinueTicketCount += useTiaraTicketBetNum;
        ShowTicketsAndClose(Player.ContinueTicketNum);
        battleExShipBonusGUI.Alive()?.SetAllActive(false);
        EnterPaidWave();
    }

    public bool IsResurrectedPlayerNextWave() => throw new NotImplementedException();
}
