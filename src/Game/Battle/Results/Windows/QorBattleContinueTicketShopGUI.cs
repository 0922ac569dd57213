namespace Vantoria.Game.Battle.Results.Windows;

/// <summary>Sells tickets during a battle.</summary>
public class QorBattleContinueTicketShopGUI : QorBattleGUIBase
{
    /// <summary>Tickets were bought: the window that asked for them shows them, and nothing can take them away again.</summary>
    public void SuccessPurchase()
    {
        if (QorBattleManager.Instance is not { } battle)
            return;
        battle.battleContinueGUI.Alive()?.SetTicketCount(QorUserStatusManager.Instance.getTicket(true), true, true);
        battle.ResumeSnapshot(false, true);
    }
}
