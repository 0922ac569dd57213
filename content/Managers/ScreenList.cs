/*
 * Pairs each scene number with the method that builds its screen, and builds them all on request.
 * Interface calls All while the battle world is being built on another thread, then sorts the
 * result into an array by scene number. The builders run in parallel, so none may rely on another
 * having finished, or change shared state without a lock. AsOrdered keeps the order of the
 * results, not the order in which the builders run.
 */
using Vantoria.Content.Hud;
using Vantoria.Content.Screens;

namespace Vantoria.Content.Managers;

/// <summary>The screens between which the game switches. New screens are added here.</summary>
internal static class ScreenList
{
    /// <summary>
    /// Holds methods, not templates, so nothing is built until All calls them, and each call of All
    /// builds anew. A number listed twice raises no error: the later entry replaces the earlier
    /// one. Numbers have to lie below REMOVE_ADD, because Interface.ById sizes its array by the
    /// last one before it; a number without an entry leaves an empty place there.
    /// </summary>
    static readonly Dictionary<QorSceneManager.SCENE, Func<Template>> all = new()
    {
        [QorSceneManager.SCENE.TITLE] = TitleScreen.Template,
        [QorSceneManager.SCENE.LOGIN] = LoginScreen.Template,
        [QorSceneManager.SCENE.STORY] = StoryScreen.Template,
        [QorSceneManager.SCENE.OTHER] = OtherScreen.Template,
        [QorSceneManager.SCENE.LIST] = TitleListScreen.Template,
        [QorSceneManager.SCENE.RANKING] = RankingRoom.Template,
        [QorSceneManager.SCENE.PROFILE] = ProfileRoom.Template,
        [QorSceneManager.SCENE.EQUIP] = DressingLoft.Template,
        [QorSceneManager.SCENE.SLOT] = BellLoft.Template,
        [QorSceneManager.SCENE.MEMBER_CHANGE] = BunkRoom.Template,
        [QorSceneManager.SCENE.EMPLOYEESEARCH] = ChartTable.Template,
        [QorSceneManager.SCENE.BATTLE] = BattleHud.Screen,
        [QorSceneManager.SCENE.BATTLE_RESULT] = ResultScreen.Template,
        [QorSceneManager.SCENE.STAGE_SELECT] = MapScreen.Template,
        [QorSceneManager.SCENE.MEMBER_PLUS_ONE] = GiftRoom.Template,
        [QorSceneManager.SCENE.MEMBER_UPGRADE] = TrainingRoom.Template,
        [QorSceneManager.SCENE.CHARACTER_HELP] = CharacterHelpScreen.Template,
        [QorSceneManager.SCENE.ITEMSELL] = SaleCounter.Template,
        [QorSceneManager.SCENE.MIXED] = KettleKitchen.Template,
        [QorSceneManager.SCENE.INFOLIST] = PostHatch.Letters,
        [QorSceneManager.SCENE.FRIEND_LIST] = PostHatch.Friends,
        [QorSceneManager.SCENE.ADD_FRIEND] = PostHatch.Finding,
        [QorSceneManager.SCENE.CASINO_ENTRANCE] = MedalHouse.Hall,
        [QorSceneManager.SCENE.CASINO_SLOT] = MedalHouse.Reels,
        [QorSceneManager.SCENE.CASINO_POKER] = MedalHouse.Cards,
        [QorSceneManager.SCENE.CASINO_PRIZE] = PrizeRoom.Medals,
        [QorSceneManager.SCENE.POINT_EXCHANGE] = PrizeRoom.Shells,
        [QorSceneManager.SCENE.ACHIEVEMENT_LIST] = SamplerWall.Template,
        [QorSceneManager.SCENE.QUEST] = NoticeBoard.Template,
        [QorSceneManager.SCENE.TICKET] = PrizeRoom.Tickets,
        [QorSceneManager.SCENE.FRONTIER_EXCHANGE] = PrizeRoom.Honey,
    };

    /// <summary>Made beside each other: the code of each runs only once, and compiling it takes longer than all the rest.</summary>
    public static Dictionary<QorSceneManager.SCENE, Template> All() =>
        all.AsParallel().AsOrdered().Select(screen => (screen.Key, screen.Value())).ToDictionary();
}
