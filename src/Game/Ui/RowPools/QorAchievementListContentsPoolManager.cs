namespace Vantoria.Game.Ui.RowPools;

/// <summary>Rows of the achievement list.</summary>
public class QorAchievementListContentsPoolManager : RowPoolManager<QorAchievementListContentsPoolManager>
{
    public SceneObject AchievementListContentsPrefab;

    readonly List<SceneObject> AchievementListContentsList = [];

    public SceneObject? CreateAchievementListContents(Transform parent, bool active) =>
        HandOut(AchievementListContentsList, AchievementListContentsPrefab, parent, active);

    public void RecycleAchievementListContents(SceneObject? menu) => GiveBack(AchievementListContentsList, menu);
}
