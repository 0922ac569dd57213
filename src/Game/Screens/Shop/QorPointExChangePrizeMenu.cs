/*
 * Adds to a shelf place the point offer and its scene, which SetIcon stores as a pair.
 */
namespace Vantoria.Game.Screens.Shop;

/// <summary>A prize of the point exchange.</summary>
public class QorPointExChangePrizeMenu : PrizeMenu
{
    internal QorPointExChangeScene? Parent;
    internal QorDynamicStatusManager.PointPrizeInfo Info;

    public void SetIcon(QorDynamicStatusManager.PointPrizeInfo info, QorPointExChangeScene scr) => (Info, Parent) = (info, scr);
}
