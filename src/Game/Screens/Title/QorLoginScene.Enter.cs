using System.Collections;
using System.Globalization;

namespace Vantoria.Game.Screens.Title;

// What the map needs of the chosen record, read before it opens.
public partial class QorLoginScene
{
    const int AreasText = 800000939, DecksText = 800002029, EvolutionText = 800002061;

    const float MusicFade = 0.5f;

    /// <summary>Without the picture with a tip.</summary>
    public bool NotFadeOut;

    public string[] preloadAssetBundles = [];

    /// <summary>Made once and thrown away, so that the first real one does not hold up the game.</summary>
    public SceneObject?[] preloadPrefab = [];

    internal IEnumerator ChangeScene()
    {
        var (fades, patches, avatars) = (QorFadeSingleton.Instance, QorPatchManager.Instance, QorAvatarManager.Instance);
        yield return fades.LoadTipsTable(true);
        if (NotFadeOut)
            yield return Wait.Seconds(0.01f);
        else
            yield return fades.WaitTipsOut(Run.FadeTime, true);
        yield return QorGenericFunction.Instance.WaitDownloadDialogCheck(QorGenericFunction.LOADING_TYPE.WORLD_MAP);
        // Not before: the player may read the question above for a while.
        QorSoundManager2.Instance.Alive()?.StopBgm(MusicFade);

        patches.noNetworkError = false;
        Player.LoadUserData();
        foreach (var icons in (ReadOnlySpan<IconAtlases?>)
            [QorIconManager2.Instance, QorEventStageIconManager.Instance, QorSkillIconManager.Instance, QorSubjugationIconManager.Instance])
            icons.Alive()?.Init();
        while (QorIconManager2.Instance is { } items && !items.CheckIconLoading())
            yield return Wait.FrameEnd;
        foreach (var bundle in preloadAssetBundles)
            if (bundle != "")
                yield return patches.WaitLoadAssetBundle(bundle);
        if (!avatars.IsSetPreset)
        {
            yield return avatars.LoadPresets();
            avatars.IsSetPreset = true;
        }

        yield return LoadAtlas("P_PetSkillIcon", atlas => Run.SupporterSkillIconAtlas = atlas);
        yield return LoadAtlas("P_PrincessSKillIcon", atlas => Run.PrincessSkillIconAtlas = atlas);
        yield return LoadAtlas("P_EventBanner", atlas => Run.WorldMapEventBannerAtlas = atlas);
        PreLoadPrefab();

        QorBattleManager.Instance.Alive()?.ResetClientTutorialData();
        QorQuestAchievementManager.Instance.Alive()?.SetCheckALLAchievementWithStageIDList();
        QorSpecialItemBGMManager.Instance.Alive()?.InitData();
        QorPrincessVoiceManager.Instance.Alive()?.InitData();
        // The server sends all prizes when it hears a hash that it does not know.
        Run.CasinoPrizeInfoHash = Run.PointPrizeInfoHash = Run.FrontierPrizeInfoHash = "-1";
        var scenes = QorSceneManager.Instance;
        scenes.CreateKaiTokuDialogManager();
        scenes.ChangeScene(SCENE.STAGE_SELECT);
    }

    internal void PreLoadPrefab()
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
        var run = Run;
        run.SetVampireDrainAtkPowerRate();
        run.SetWeaponNGCategory();
        run.SetWeaponCategory();
        run.SetUpgradeCategory();
        run.SetRecipeCategory();
        run.SetNonSaleCategory();
        run.SetMixedSucssesUpItemCategory();
        run.SetUltimateMaterialCategory();
        run.SetMemberTransmigrationCategory();
        run.SetPlayerTransmigrationCategory();
        run.SetPlayerTransmigrationRecipeID();
        run.SetSupporterSpecialEvolutionMaterialID();
        run.SetNotificationEventStageID();
        run.MaxAreaNum = Number(AreasText, run.MaxAreaNum);
        QorQuestAchievementManager.Instance.Alive()?.CheckStageClearAchivementList();
        run.MaxExtensionDeckNum = Number(DecksText, run.MaxExtensionDeckNum);
        run.SetCharacterIDList();
        run.SetEvolutionPossibleSupporterList();
        run.SetAdvertisementDisplayList();
        run.CheckInSessionLimitRanking();
        run.CheckOpenPointExchangeSystem();
        run.CreateCharaIDDictionaryFromCharacteristicID();
        run.CreateQZValueDictionaryFromItemID();
        run.CreateFilterSortIDDictionary();
        run.EvolutionWeaponNumByRank = Number(EvolutionText, 1);
        run.SetRewardIDListFromStageID();
        run.SetWorldMapEventBannerDataIDList();
        run.CheckTreasureShipEvent();
        run.CheckSearchEventFlag();
        run.CheckItemMixedEventFlag();
        run.CheckItemMixedEventItems();
        run.CreateLeaderSkillHaveWeaponIDList();
        run.CreateEvolutionWeaponIDList();
        run.CreateFrontierExChangeIDList();
        run.CheckOpenFrontierExchangeSystem();

        static int Number(int text, int missing) =>
            int.TryParse(QorDataTableManager.Instance.GetText(text), CultureInfo.InvariantCulture, out var number) ? number : missing;
    }
}
