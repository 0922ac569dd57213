using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// The party has lost: the player continues, tries again or leaves.
public partial class QorBattleManager
{
    internal IEnumerator startLoseState() => throw new NotImplementedException();

    internal IEnumerator startLoseToWorldState() => throw new NotImplementedException();

    internal void goLoseSkill() => throw new NotImplementedException();

    /// <summary>Continues for a premium ticket, or for nothing when the tutorial gives it.</summary>
    internal IEnumerator continueOkProcess()
    {
        if (tutorialFreeContinue)
        {
            yield return StartRoutine(nameof(startTutorialSendServer), startTutorialSendServer());
            tutorialFreeContinue = false;
            ContinueBattle(true);
            yield break;
        }
        if (Player.getTicket(true) < 1)
        {
            Refuse(NotEnoughTicketsText);
            yield break;
        }
        yield return Wait.Seconds(PayDelay);
        PayPremiumTickets(1);
        usePremiumTicketNum++;
        ShowTicketsAndClose(Player.getTicket(true));
        ContinueBattle(true);
    }

    internal IEnumerator continueTicketOkProcess()
    {
        if (Player.ContinueTicketNum <= 0)
        {
            Refuse(NoContinueTicketText);
            yield break;
        }
        yield return Wait.Seconds(PayDelay);
        Player.ContinueTicketNum--;
        userContinueTicketNum++;
        ShowTicketsAndClose(Player.getTicket(true));
        ContinueBattle(false);
    }

    internal IEnumerator continueProcess(bool powerUpFlag) => throw new NotImplementedException();

    internal void snedBattleContinueToAllPlayer(bool powerUpFlag) => throw new NotImplementedException();

    internal IEnumerator startRetryBattle1() => throw new NotImplementedException();

    internal IEnumerator startRetryBattle2() => throw new NotImplementedException();

    internal IEnumerator endProcess() => throw new NotImplementedException();

    internal IEnumerator startGoMapSelect() => throw new NotImplementedException();

    internal IEnumerator startContinueState()
    {
        yield break;
    }

    internal IEnumerator startRestartState()
    {
        yield break;
    }
}
