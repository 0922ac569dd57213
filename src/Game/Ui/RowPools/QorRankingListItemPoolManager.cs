/*
 * Runs two separate pools, one for ranking rows and one for history objects, under the same parent
 * and with one shared count of rows in use.
 */
namespace Vantoria.Game.Ui.RowPools;

/// <summary>Rows of the rankings, and of their history.</summary>
public class QorRankingListItemPoolManager : RowPoolManager<QorRankingListItemPoolManager>
{
    public SceneObject RankingListItemPrefab, RankingHistroyObjectPrefab;

    readonly List<SceneObject> RankingListItemPoolList = [], RankingHistroyObjectPoolList = [];

    public SceneObject? CreateRankingListItem() => HandOutActive(RankingListItemPoolList, RankingListItemPrefab);

    public SceneObject? CreateRankingHistoryObject() => HandOutActive(RankingHistroyObjectPoolList, RankingHistroyObjectPrefab);

    /// <summary>
    /// The pool takes whatever row it gets, so a history object returned here would later be handed
    /// out as a ranking item.
    /// </summary>
    public void RecycleRankingListItem(SceneObject? menu) => GiveBack(RankingListItemPoolList, menu);

    public void RecycleRankingHistoryObject(SceneObject? menu) => GiveBack(RankingHistroyObjectPoolList, menu);
}
