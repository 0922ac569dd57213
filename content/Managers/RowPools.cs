/*
 * Makes one template for each pool manager and gives it the row or icon that it copies. Templates
 * lists the pairs, and Pool puts the manager on a new object and runs the given setter on it. The
 * rows themselves are laid out by the screens' own classes.
 */
using Vantoria.Content.Screens;

namespace Vantoria.Content.Managers;

/// <summary>The makers of rows that the lists of several screens share.</summary>
internal static class RowPools
{
    /// <summary>
    /// A prefab comes in one of two ways: as a template of its own, or as a child built under the
    /// manager, which is switched off so that the pattern itself doesn't show.
    /// </summary>
    public static IEnumerable<Template> Templates() =>
    [
        Pool<QorCharacterHelpItemPoolManager>(pool => pool.HelpItemPrefab = CharacterHelpScreen.Entry()),
        Pool<QorCharaIconPoolManager>(pool => pool.CharaIconPrefab = pool.Object.Child("Icon", o => MemberIcons.Icon(o)).Off()),
        Pool<QorPartySupporterListMenuPoolManger>(pool => pool.PartyListMenuPrefab = BunkRoom.PetRow()),
        Pool<QorNPCUpgradeEquipMenuPoolManager>(pool => pool.NPCUpgradeEquipMenuPrefab = pool.Object.Child("Row", o => GiftRoom.MemberRow(o)).Off()),
        Pool<QorRankingListItemPoolManager>(pool =>
        {
            pool.RankingListItemPrefab = RankingRoom.Row();
            pool.RankingHistroyObjectPrefab = RankingRoom.HistoryRow();
        }),
        Pool<QorFriendMenuPoolManager>(pool => pool.FriendMenuPrefab = pool.Object.Child("Row", o => PostHatch.FriendRow(o)).Off()),
        Pool<QorRecipeInfoPoolManager>(pool => pool.RecipeInfoPrefab = StitchBook.RecipeRow()),
        Pool<QorSlotResultItemPoolManager>(pool => pool.SlotResultItemPrefab = ResultList.Entry()),
        Pool<QorSlotLineupInfoMenuPoolManager>(pool => pool.SlotLineupInfoMenuPrefab = LineupWindow.Entry<QorSlotLineupInfoMenu>()),
        Pool<QorSlotRedrawLineupInfoMenuPoolManager>(pool => pool.SlotLineupInfoMenuPrefab = LineupWindow.Entry<QorSlotRedrawLineupInfoMenu>()),
    ];

    /// <summary>
    /// The object is named after the manager's type, so each manager can stand in the list only
    /// once without two templates sharing a name.
    /// </summary>
    static Template Pool<T>(Action<T> set) where T : Component => Author.Template(typeof(T).Name, o => o.With(set));
}
