namespace Vantoria.Game.Battle.Manager;

// The line that shows where a shot will fly costs a ticket, except where it is free.
public partial class QorBattleManager
{
    internal void setCostNavigatingTickets()
    {
        if (!IsNavigationFree)
            Tickets.PayAimingGuide();
    }

    internal bool CheckShotNavigation() => Tickets.AimingGuide > 0 || IsNavigationFree;

    /// <summary>True on the first stages, after a continue and in tests.</summary>
    bool IsNavigationFree => debugNoTutorialCheck || totalContinueCount > 0 || nowAreaNo == 1 && nowStageLv == 1;
}
