namespace Vantoria.Game.Battle.Manager;

// The line that shows where a shot will fly costs a ticket, except where it is free.
public partial class QorBattleManager
{
    /// <summary>Uses a ticket for the aiming guide when the player wants it and it isn't free.</summary>
    void setCostNavigatingTickets()
    {
        if (useNavigatingTicket < 1 && !IsNavigationFree && User.NavigatingTicketNum >= 1 && Run.UseNavigationTicket)
            useNavigatingTicket = 1;
    }

    internal bool CheckShotNavigation() => useNavigatingTicket > 0 || IsNavigationFree;

    /// <summary>True on the first stages, after a continue and in tests.</summary>
    bool IsNavigationFree => debugNoTutorialCheck || totalContinueCount > 0 || nowAreaNo == 1 && nowStageLv == 1;
}
