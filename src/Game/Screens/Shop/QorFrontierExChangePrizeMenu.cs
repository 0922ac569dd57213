/*
 * Adds to a shelf place the frontier offer and the scene it belongs to, which SetIcon stores
 * together.
 */
namespace Vantoria.Game.Screens.Shop;

/// <summary>A prize of the frontier.</summary>
public class QorFrontierExChangePrizeMenu : PrizeMenu
{
    internal QorFrontierPrizeExchangeScene? Parent;
    internal QorDynamicStatusManager.FrontierPrizeInfo Info;

    public void SetIcon(QorDynamicStatusManager.FrontierPrizeInfo info, QorFrontierPrizeExchangeScene scr) => (Info, Parent) = (info, scr);
}
