/*
 * Lends out prize rows from one pool and takes them back into it; each request carries the
 * callback that passes the prize and its scene to the row's SetIcon.
 */
namespace Vantoria.Game.Ui.RowPools;

/// <summary>Prizes of the point exchange.</summary>
public class QorPointExChangePrizeMenuPoolManager : PrizePoolManager<QorPointExChangePrizeMenuPoolManager>
{
    public SceneObject PrizeInfoMenuPrefab;

    internal readonly List<SceneObject> PrizeInfoMenuPoolList = [];

    public SceneObject? CreatePrizeInfoMenu(QorDynamicStatusManager.PointPrizeInfo info, Transform parent, QorPointExChangeScene scr) =>
        HandOut<QorPointExChangePrizeMenu>(PrizeInfoMenuPoolList, PrizeInfoMenuPrefab, parent, menu => menu.SetIcon(info, scr));

    public void RecyclePrizeInfoMenuIcon(SceneObject? menu) => GiveBack(PrizeInfoMenuPoolList, menu);
}
