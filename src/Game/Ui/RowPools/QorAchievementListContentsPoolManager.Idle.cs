namespace Vantoria.Game.Ui.RowPools;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorAchievementListContentsPoolManager
{
    public SceneObject? CreateAchievementListContents(Transform parent, bool active) =>
        HandOut(AchievementListContentsList, AchievementListContentsPrefab, parent, active);

    public void RecycleAchievementListContents(SceneObject? menu) => GiveBack(AchievementListContentsList, menu);
}
