/*
 * Lends frontier prize rows that are already filled: the inherited HandOut enables menu and icon
 * before the lambda hands the prize and the exchange screen to SetIcon.
 */
namespace Vantoria.Game.Ui.RowPools;

/// <summary>Prizes of the frontier.</summary>
public class QorFrontierExChangePrizeMenuPoolManager : PrizePoolManager<QorFrontierExChangePrizeMenuPoolManager>
{
    public SceneObject FrontierInfoMenuPrefab;

    internal readonly List<SceneObject> FrontierInfoMenuPoolList = [];

    /// <summary>
    /// SetIcon is not called for a row that lacks QorFrontierExChangePrizeMenu.
    /// </summary>
    public SceneObject? CreatePrizeInfoMenu(QorDynamicStatusManager.FrontierPrizeInfo info, Transform parent, QorFrontierPrizeExchangeScene scr) =>
        HandOut<QorFrontierExChangePrizeMenu>(FrontierInfoMenuPoolList, FrontierInfoMenuPrefab, parent, menu => menu.SetIcon(info, scr));

    public void RecyclePrizeInfoMenuIcon(SceneObject? menu) => GiveBack(FrontierInfoMenuPoolList, menu);
}
