using System.Collections;
using System.Globalization;

namespace Vantoria.Game.Screens.Title;

// Loads the data of the chosen save slot that the map needs.
public partial class QorLoginScene
{
    const int AreasText = 800000939, DecksText = 800002029, EvolutionText = 800002061;

    const float MusicFade = 0.5f;

    /// <summary>Skips the picture with a tip.</summary>
    public bool NotFadeOut;

    public string[] preloadAssetBundles = [];

    /// <summary>Made once and thrown away, so that the first real one does not hold up the game.</summary>
    public SceneObject?[] preloadPrefab = [];

    IEnumerator ChangeScene()
    {
        var (fades, patches, avatars) = (QorFadeSingleton.Instance, QorPatchManager.Instance, QorAvatarManager.Instance);
        // The cover shows a tip that is known already; those from the server are for the next ones.
        var tips = StartRoutine(fades.LoadTipsTable(true));
        if (NotFadeOut)
            yield return Wait.Seconds(0.01f);
        else
            yield return fades.WaitTipsOut(Run.FadeTime, true);
        yield return tips;
        yield return Rules.WaitDownloadDialogCheck(QorGenericFunction.LOADING_TYPE.WORLD_MAP);

        patches.noNetworkError = false;
        User.LoadUserData();
        foreach (var icons in (ReadOnlySpan<IconAtlases?>)
            [QorIconManager2.Instance, QorEventStageIconManager.Instance, QorSkillIconManager.Instance, QorSubjugationIconManager.Instance])
            icons.Alive()?.Init();
        var presets = StartRoutine(avatars.WaitPresets());
        while (QorIconManager2.Instance is { } items && !items.CheckIconLoading())
            yield return Wait.FrameEnd;
        foreach (var bundle in preloadAssetBundles)
            if (bundle != "")
                yield return patches.WaitLoadAssetBundle(bundle);
        yield return presets;

        yield return LoadAtlas("P_PetSkillIcon", atlas => Run.SupporterSkillIconAtlas = atlas);
        yield return LoadAtlas("P_PrincessSKillIcon", atlas => Run.PrincessSkillIconAtlas = atlas);
        PreLoadPrefab();

        QorBattleManager.Instance.Alive()?.ResetClientTutorialData();
        QorQuestAchievementManager.Instance.Alive()?.SetCheckALLAchievementWithStageIDList();
        QorSpecialItemBGMManager.Instance.Alive()?.InitData();
        QorPrincessVoiceManager.Instance.Alive()?.InitData();
        Run.casinoInfo.Prizes.AskAnew();
        Run.PointPrizes.AskAnew();
        Run.FrontierPrizes.AskAnew();
        var scenes = QorSceneManager.Instance;
        scenes.CreateKaiTokuDialogManager();
        // Not before: what was loaded above may have taken a while, and that would pass in silence.
        QorSoundManager2.Instance.Alive()?.StopBgm(MusicFade);
        scenes.ChangeScene(SCENE.STAGE_SELECT);
    }

    void PreLoadPrefab()
    {
        foreach (var template in preloadPrefab)
            if (template != null)
                Destroy(Instantiate(template, Transform));
    }

    static IEnumerator LoadAtlas(string name, Action<Atlas?> keep)
    {
        var (patches, screen) = (QorPatchManager.Instance, QorSceneManager.Instance.Object);
        if (!patches.file2version.ContainsKey(name))
            yield break;
        yield return patches.WaitLoadAssetBundleObject(screen, name, false);
        // Without it the map opens all the same, with empty places for these icons.
        keep(patches.GetAssetBundleObject(screen, name) as Atlas);
    }

    /// <summary>Lists that the tables give for every player.</summary>
    static void Prepare()
    {
        Run.SetVampireDrainAtkPowerRate();
        Rules.Categories.Read();
        Run.SetNotificationEventStageID();
        Run.MaxAreaNum = Number(AreasText, Run.MaxAreaNum);
        QorQuestAchievementManager.Instance.Alive()?.CheckStageClearAchivementList();
        Run.MaxExtensionDeckNum = Number(DecksText, Run.MaxExtensionDeckNum);
        Run.SetCharacterIDList();
        Run.SetEvolutionPossibleSupporterList();
        Run.SetAdvertisementDisplayList();
        Run.CheckInSessionLimitRanking();
        Run.CheckOpenPointExchangeSystem();
        Run.CreateCharaIDDictionaryFromCharacteristicID();
        Run.CreateQZValueDictionaryFromItemID();
        Run.CreateFilterSortIDDictionary();
        Run.EvolutionWeaponNumByRank = Number(EvolutionText, 1);
        Run.SetRewardIDListFromStageID();
        Run.SetWorldMapEventBannerDataIDList();
        Run.CheckTreasureShipEvent();
        Run.CheckSearchEventFlag();
        Run.CheckItemMixedEventFlag();
        Run.CheckItemMixedEventItems();
        Run.CreateLeaderSkillHaveWeaponIDList();
        Run.CreateEvolutionWeaponIDList();
        Run.CreateFrontierExChangeIDList();
        Run.CheckOpenFrontierExchangeSystem();

        static int Number(int text, int missing) =>
            int.TryParse(Tables.GetText(text), CultureInfo.InvariantCulture, out var number) ? number : missing;
    }
}
