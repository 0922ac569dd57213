using System.Text.Json;

namespace Vantoria.Content.Managers;

/// <summary>The managers on which all others stand, with the settings that this world gives them.</summary>
internal static class CoreServices
{
    const string EarlyTexts = "PatchErrorData";

    // The first range that contains an id counts, so the last one gets all remaining ids.
    static readonly (string Table, int From, int To)[] texts =
    [
        (EarlyTexts, 2000000000, int.MaxValue),
        ("text_startup_data", 800000000, 899999999),
        ("text_event_data", 600000000, 799999999),
        ("text_item_data", 1, 9999),
        ("text_item_data", 1000000000, 1999999999),
        ("textdata", 0, 1999999999),
    ];

    /// <summary>Each an object at the top of the main scene.</summary>
    /// <param name="tables">The tables of the same bundle: one holds the texts that are needed before any other is loaded.</param>
    public static Template[] Templates(string contentFolder, IEnumerable<Template> tables)
    {
        using var settings = JsonDocument.Parse(File.ReadAllText(Path.Combine(contentFolder, "protocol.json")));
        string Setting(string name) => settings.RootElement.GetProperty(name).GetString()!;

        return
        [
            Manager<QorLogManager>(log => log.FreeLog = true),
            Manager<QorCryptPlayerPrefs>(store => (store.cryptKey, store.fixedKey) = (Setting("CryptKey"), Setting("CryptFixedKey"))),
            Manager<QorPatchManager>(patches =>
            {
                patches.SaleUrl = Setting("SaleUrl");
                patches.enableMD5HashCheck = true;
                // Most of the files are small: more at once hide the frames that each waits.
                (patches.maxLoadingAssetBundleCount, patches.maxLoadingAssetBundleObjectCount) = (16, 16);
                patches.onceDispLayer = (int)Layer.SkillWarmUp;
                patches.neededBundles = [.. QorDataTableManager.DataTablePrefabs, "P_StageIconBase", "P_AvatarPreset"];
                patches.firstMapBundles =
                [
                    "P_StageIconBase", "P_Icon", "P_PetSkillIcon", "P_PrincessSKillIcon", "P_SubjugationIconAtlas", "P_Faces", "P_BGM_MapSelect",
                    "P_Player_Common", "P_Common", "P_Voice_Oriane", "P_SE_Pull", "P_SE_Hit", "P_EventStage",
                ];
                patches.firstMapPictures =
                [
                    "map_sky", "map_1", "map_2", "map_marks", "P_IconIsles", "P_IconWorn", "event_10001", "event_marks", "face0", "face1",
                    "P_SubjugationIconAtlas", "P_Faces_Isles",
                ];
                // Nothing is installed with the program, and questions are asked in the game's own dialogs.
                (patches.loadingResourcePatchList, patches.systemRetryDialog) = (false, false);
                patches.GameRestartNotifyFunctionName = nameof(QorSceneManager.GameRestartPathHashCheck);
            }),
            Manager<QorDataTableManager>(store =>
            {
                (store.IsAssetBundleLoading, store.noAwakeLoading) = (true, true);
                store.textDataEntryArray =
                    [.. texts.Select(range => new TextDataEntry { textTableName = range.Table, andOverId = range.From, andUnderId = range.To })];
                store.PatchErrorData = tables.Single(table => table.Name == EarlyTexts);
            }),
            Manager<QorInputManager>(input => input.guiHitLayer = Layers.Mask(
                (int)Layer.UI, (int)Layer.UI2D, (int)Layer.UI3D, (int)Layer.UI2D_2, (int)Layer.UI2D_3, (int)Layer.PopUp)),
            Manager<QorObjectPoolManager>(),
            Manager<QorAvatarManager>(Figures.Fill),
            RunState.Make(),
            // No weak device is known so far.
            Manager<QorQualityManager>(),
            Manager<QorOptionSettings>(),
            Manager<QorUserStatusManager>(),
            .. Icons.Templates(),
            .. RowPools.Templates(),
            Manager<QorQuestAchievementManager>(),
            Manager<QorBattleResume>(),
            Manager<QorPrincessVoiceManager>(),
            Manager<QorCameraQuakeManager>(),
            Manager<QorSpecialItemBGMManager>(),
            Manager<QorGooglePlayGameServiceManager>(services => services.LEADER_BOARD_ID_01 = "vantoria-highlands"),
            Manager<QorCollaborationManager>(partners => partners.attributionPackage = "vantoria.client"),
        ];
    }

    static Template Manager<T>(Action<T>? set = null) where T : Component => Author.Template(typeof(T).Name, o => o.With(set));
}
