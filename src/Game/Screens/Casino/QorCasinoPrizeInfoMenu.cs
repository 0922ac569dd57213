/*
 * Ties one prize entry to the exchange screen it belongs to; SetIcon stores both together.
 */
namespace Vantoria.Game.Screens.Casino;

/// <summary>A prize of the casino.</summary>
public class QorCasinoPrizeInfoMenu : PrizeMenu
{
    internal QorCasinoPrizeExChange? Parent;
    internal QorCasinoInfo.PrizeInfo Info;

    public void SetIcon(QorCasinoInfo.PrizeInfo info, QorCasinoPrizeExChange scr) => (Info, Parent) = (info, scr);
}
