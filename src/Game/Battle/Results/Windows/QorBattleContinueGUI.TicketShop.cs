namespace Vantoria.Game.Battle.Results.Windows;

// The shop inside the window, which other windows open too.
public partial class QorBattleContinueGUI
{
    public QorBattleContinueTicketShopGUI? ticketShop;

    public void OpenTicketShop() => ticketShop.Alive()?.ShowWindow(true);

    public void CloseTicketShop() => ticketShop.Alive()?.ShowWindow(false);

    /// <summary>Opens the shop for a wave that costs tickets, or for more drops.</summary>
    public void OpenTicketShopEx()
    {
        OpenTicketShop();
        Battle?.NortifyMenuButton(BattleMenu.PayExBuySetup, 0);
    }

    public void CloseTicketShopEx()
    {
        CloseTicketShop();
        Battle?.NortifyMenuButton(BattleMenu.PayExBuyCancelSetup, 0);
    }

    public void CloseTicketShopSp()
    {
        CloseTicketShop();
        Battle?.NortifyMenuButton(BattleMenu.DropIncreaseBuyCancelSetup, 0);
    }
}
