/*
 * Supplies the prefab and the list with which achievement rows are handed out and given back.
 */
namespace Vantoria.Game.Ui.RowPools;

/// <summary>Rows of the achievement list.</summary>
public partial class QorAchievementListContentsPoolManager : RowPoolManager<QorAchievementListContentsPoolManager>
{
    public SceneObject AchievementListContentsPrefab;

    readonly List<SceneObject> AchievementListContentsList = [];
}
