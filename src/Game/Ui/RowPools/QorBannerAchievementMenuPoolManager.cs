/*
 * Lends achievement rows for an event's banner, takes them back into the same list, and can
 * destroy what that list holds.
 */
namespace Vantoria.Game.Ui.RowPools;

/// <summary>Achievements on the banner of an event.</summary>
public class QorBannerAchievementMenuPoolManager : RowPoolManager<QorBannerAchievementMenuPoolManager>
{
    public SceneObject BannerAchievementMenuPrefab;

    internal readonly List<SceneObject> BannerAchievementMenuPoolList = [];

    private protected override string CountText => "Create RecipeInfo Count -> ";

    /// <summary>
    /// Takes no parent, so placing the row is up to the caller.
    /// </summary>
    public SceneObject? CreateBannerAchievementMenu() => HandOutActive(BannerAchievementMenuPoolList, BannerAchievementMenuPrefab);

    public void RecycleBannerAchievementMenu(SceneObject? menu) => GiveBack(BannerAchievementMenuPoolList, menu);

    public void AllDeleatePoolBannerAchievementMenu() => DestroyAll(BannerAchievementMenuPoolList);

    /// <summary>
    /// The item icon inside the row is recycled too; a row without the menu component is passed
    /// over.
    /// </summary>
    private protected override void Clear(SceneObject row) => row.Get<QorEventBannerAchievementMenu>()?.RecycleItemIcon();
}
