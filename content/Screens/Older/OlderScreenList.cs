using Vantoria.Content.Managers;

namespace Vantoria.Content.Screens.Older;

/// <summary>Older screens, by the ids of those that replaced them. New ones are added here.</summary>
internal static class OlderScreenList
{
    static Dictionary<QorSceneManager.SCENE, Template> All() => new()
    {
        [QorSceneManager.SCENE.STAGE_SELECT] = OlderMapScreen.Template(),
        [QorSceneManager.SCENE.OTHER] = OlderStitchBook.Menu(),
        [QorSceneManager.SCENE.RANKING] = OlderRankingRoom.Template(),
        [QorSceneManager.SCENE.SLOT] = OlderBellLoft.Template(),
        [QorSceneManager.SCENE.EQUIP] = OlderDressingLoft.Template(),
        [QorSceneManager.SCENE.ITEM_UPGRADE] = OlderHalls.Upgrades(),
        [QorSceneManager.SCENE.SKILL_UPGRADE] = OlderLessons.Template,
        [QorSceneManager.SCENE.MEMBER_UPGRADE] = OlderTraining.Template,
        [QorSceneManager.SCENE.ITEMSELL] = OlderHalls.Shop(),
    };

    /// <summary>As the program finds them when it is started for them.</summary>
    public static Template Template() => Author.Template(nameof(OlderScreens), o =>
        o.With<OlderScreens>(older => older.ScenePrefab = Interface.ById(All())));
}
