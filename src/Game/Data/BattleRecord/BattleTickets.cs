namespace Vantoria.Game.Data.BattleRecord;

/// <summary>
/// Tickets that the player spends in one battle. Here they are gone at once, but the server learns of them only with the battle's report.
/// So when a stored battle is taken up, the player's state still has them, and they are taken again.
/// </summary>
internal sealed class BattleTickets
{
    int redToContinue, continueTicketsToContinue;
    int redForWaves, continueTicketsForWaves;
    int wavePayment, bet, aimingGuide;

    /// <summary>Values of the server protocol.</summary>
    public enum Payment
    {
        RedTickets = 1,
        ContinueTickets = 2,
    }

    public int RedToContinue => redToContinue;

    public int ContinueTicketsToContinue => continueTicketsToContinue;

    /// <summary>The <see cref="Payment"/> for the last paid wave, 0 for none.</summary>
    public int WavePayment => wavePayment;

    /// <summary>Tickets for the last paid wave. Each tiara there is worth so many times its price.</summary>
    public int Bet => bet;

    /// <summary>1 when the line that shows where a shot will fly is paid.</summary>
    public int AimingGuide => aimingGuide;

    public int Red => redToContinue + redForWaves;

    /// <summary>Continue tickets that the player keeps after this battle.</summary>
    public int ContinueTicketsLeft
    {
        get
        {
            var left = User.ContinueTicketNum - continueTicketsForWaves - continueTicketsToContinue;
            return left >= 0 ? left : User.ContinueTicketNum;
        }
    }

    public static void TakeRed(int count) => User.saveTicket(true, User.getTicket(true) - count);

    public void Clear() =>
        redToContinue = continueTicketsToContinue = redForWaves = continueTicketsForWaves = wavePayment = bet = aimingGuide = 0;

    public void ContinueBattle(Payment payment)
    {
        if (payment == Payment.RedTickets)
        {
            TakeRed(1);
            redToContinue++;
        }
        else
        {
            User.ContinueTicketNum--;
            continueTicketsToContinue++;
        }
    }

    /// <param name="count">Null leaves the last bet.</param>
    public void BetOnWave(Payment payment, int? count) => (wavePayment, bet) = ((int)payment, count ?? bet);

    /// <summary>Takes the bet. Returns how many tickets of its kind are left.</summary>
    public int PayWave()
    {
        if (wavePayment == (int)Payment.RedTickets)
        {
            TakeRed(bet);
            redForWaves += bet;
            return User.getTicket(true);
        }
        User.ContinueTicketNum -= bet;
        continueTicketsForWaves += bet;
        return User.ContinueTicketNum;
    }

    /// <summary>Uses a ticket for the aiming guide, if the player wants to and has one.</summary>
    public void PayAimingGuide()
    {
        if (User.NavigatingTicketNum >= 1 && Run.UseNavigationTicket)
            aimingGuide = 1;
    }

    /// <summary>A battle that is begun anew takes the same ticket: the player has set out once.</summary>
    public void KeepAimingGuide() => aimingGuide = 0;

    /// <summary>For a battle that is taken up.</summary>
    public void PayRedAgain() => TakeRed(Red);

    /// <inheritdoc cref="PayRedAgain"/>
    public void PayContinueTicketsAgain() => User.ContinueTicketNum = ContinueTicketsLeft;

    /// <summary>Writes to the snapshot or reads from it.</summary>
    public void Exchange(QorBattleResume.ValuePass pass)
    {
        pass("totalPayWaveTicketCount", ref redForWaves);
        pass("totalPayWaveContinueTicketCount", ref continueTicketsForWaves);
        pass("usePremiumTicketNum", ref redToContinue);
        pass("userContinueTicketNum", ref continueTicketsToContinue);
        pass("usePayWaveTicket", ref wavePayment);
        pass("useTiaraTicketBetNum", ref bet);
        pass("useNavigatingTicket", ref aimingGuide);
    }
}
