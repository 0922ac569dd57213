/*
 * Lends casino prize rows that are already filled: the inherited HandOut switches the row on, then
 * the lambda gives the prize and the exchange screen to SetIcon.
 */
namespace Vantoria.Game.Ui.RowPools;

/// <summary>Prizes of the casino.</summary>
public class QorCasinoPrizeInfoMenuPoolManager : PrizePoolManager<QorCasinoPrizeInfoMenuPoolManager>
{
    public SceneObject PrizeInfoMenuPrefab;

    internal readonly List<SceneObject> PrizeInfoMenuPoolList = [];

    /// <summary>
    /// SetIcon is not called for a row that lacks QorCasinoPrizeInfoMenu.
    /// </summary>
    public SceneObject? CreatePrizeInfoMenu(QorCasinoInfo.PrizeInfo info, Transform parent, QorCasinoPrizeExChange scr) =>
        HandOut<QorCasinoPrizeInfoMenu>(PrizeInfoMenuPoolList, PrizeInfoMenuPrefab, parent, menu => menu.SetIcon(info, scr));

    public void RecyclePrizeInfoMenuIcon(SceneObject? menu) => GiveBack(PrizeInfoMenuPoolList, menu);
}
