using System.Collections;

namespace Vantoria.Game.Screens.Title;

// From the first tap to the login: everything that the game needs is read on the way.
public partial class QorTitleScene
{
    const int NoConnectionText = 2000000003, ConnectionTitle = 2000000004, WeakDeviceText = 800000000, WeakDeviceTitle = 800000001;

    const int PackingText = 2000000225, PackingTimeText = 2000000226;

    /// <summary>"1" makes the game ask the patch server where the game server is.</summary>
    const int ServerListSwitch = 800002068;

    /// <summary>Frames after which the game starts without an advertising id.</summary>
    const int AdvertisingIdPatience = 100;

    /// <summary>Each version of the documents has keys of its own, so that a new one is asked for again.</summary>
    public string AgreeRule = "AgreeRule_2", AgreeRule2 = "AgreeRule2_2";

    /// <summary>Bundles that everything after the title needs.</summary>
    public string[] preloadAssetBundles = [];

    /// <summary>In place of the call to tap, while the tables come.</summary>
    public Slider? LoadingBar;

    public Label? LoadingCount;
    public SceneObject? StartCall;

    /// <summary>A start is under way.</summary>
    internal bool tapScreenFlag;

    bool StartGame, loadPatchFlag, memoryWarningDialogFlag;

    /// <summary>Two may want the tables at once, the start and a web page.</summary>
    bool isLoadingPatch;

    public void TapScreen()
    {
        if (SetSail())
            QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.Yes, 1, 1);
    }

    /// <returns>False while the game can't start, or is on its way.</returns>
    internal bool SetSail()
    {
        if (!Device.Online)
        {
            PopUps.CreateDialog(DialogType.OK, _ => PopUps.RemoveDialog(), NoConnectionText, ConnectionTitle, null);
            return false;
        }
        if (tapScreenFlag || openWebViewer || TitleMenu.Alive() is { IsLoading: true })
            return false;
        tapScreenFlag = StartGame = true;
        StartRoutine(startGame());
        return true;
    }

    IEnumerator startGame()
    {
        yield return ReadyAID();
        yield return startLoadPatch();
        if (MissingAgreement() is { } document)
        {
            RulePopup!.ShowRulePopup(document);
            tapScreenFlag = false;
            yield break;
        }
        QorCollaborationManager.Instance.Alive()?.InitAttributionSdk();
        if (SceneMove)
        {
            tapScreenFlag = false;
            DispMask(false);
            yield break;
        }
        SetTuning();
        QorBattleManager.Instance.Alive()?.SetUpSpecialSkillDatas();
        QorBuff2.InitializeStatic();
        SceneMove = true;

        if (QorQualityManager.Instance is { } quality && quality.CheckLowPerformance())
        {
            memoryWarningDialogFlag = true;
            PopUps.CreateDialog(DialogType.OK, CloseMemoryWarning, WeakDeviceText, WeakDeviceTitle, null);
            while (memoryWarningDialogFlag)
                yield return Wait.FrameEnd;
        }

        PopUps.DrawWaitCircle(true);
        yield return QorFadeSingleton.Instance.WaitTipsOut(Run.FadeTime, true);
        if (QorDynamicStatusManager.IsSwitchedOn(ServerListSwitch))
        {
            StartRoutine(nameof(LoadGameServerPath));
            yield break;
        }
        QorCryptPlayerPrefs.Instance.DeleteKeyCrypt(ServerKey);
        GoToLogin();
    }

    /// <summary>The server is there: the tables come while the player still looks at the title, and no page of it waits for them.</summary>
    IEnumerator ReadAhead()
    {
        if (isLoadingPatch || loadPatchFlag)
            yield break;
        isLoadingPatch = true;
        yield return RequestTables();
        isLoadingPatch = false;
        yield return Tables.WaitAllLoading();
        QorPatchManager.Instance.ReadMapAhead();
    }

    /// <summary>Loads the tables and the assets that they name, once. The mask stays: something else opens next.</summary>
    IEnumerator startLoadPatch()
    {
        DispMask(true);
        if (loadPatchFlag)
            yield break;
        StartRoutine(ShowLoading());
        PopUps.DrawWaitCircleNonText(true);
        while (isLoadingPatch)
            yield return Wait.FrameEnd;
        if (loadPatchFlag)
        {
            PopUps.DrawWaitCircleNonText(false);
            yield break;
        }
        isLoadingPatch = true;

        var (patches, tables, options) = (QorPatchManager.Instance, Tables, QorOptionSettings.Instance);
        yield return RequestTables();
        yield return tables.WaitAllLoading();
        patches.ReadMapAhead();
        QorBattleManager.Instance.Alive()?.InitTutorialData();
        foreach (var bundle in preloadAssetBundles)
            if (bundle != "")
                yield return patches.WaitLoadAssetBundle(bundle);

        options.GameStartSettingLanguage();
        while (options.LoadingFontAsset)
            yield return Wait.FrameEnd;
        foreach (var text in textControllers)
            text.Alive()?.UpdateText();
        QorStageAdjuster.Instance.initialize();
        PopUps.DrawWaitCircleNonText(false);
        (loadPatchFlag, isLoadingPatch) = (true, false);
    }

    /// <summary>Begins to load all tables, as the present list of the patch server names them.</summary>
    static IEnumerator RequestTables()
    {
        var patches = QorPatchManager.Instance;
        yield return patches.WaitCheckHashList();
        patches.SetupQueryStringMode();
        QorFadeSingleton.Instance.ExpectTip();
        Tables.LoadAllTable();
    }

    /// <summary>The first start downloads all tables, which takes a while, and may have to wait until they are packed.</summary>
    IEnumerator ShowLoading()
    {
        var (tables, all) = (Tables, QorDataTableManager.DataTablePrefabs.Length);
        if (tables.FinAllLoad || LoadingBar == null)
            yield break;
        StartCall.Alive()?.SetActive(false);
        LoadingBar.Object.SetActive(true);
        while (!tables.FinAllLoad)
        {
            var packing = QorPatchManager.Packing;
            LoadingBar.Value = packing?.Fraction ?? (float)tables.LoadedCount / all;
            LoadingCount.Alive()?.Text = packing switch
            {
                null => $"{tables.LoadedCount} / {all}",
                { SecondsLeft: 0 } => Tables.GetText(PackingText),
                _ => string.Format(Tables.GetText(PackingTimeText), packing.SecondsLeft),
            };
            yield return Wait.FrameEnd;
        }
        LoadingBar.Object.SetActive(false);
        StartCall.Alive()?.SetActive(true);
    }

    /// <summary>The game starts without the id too.</summary>
    IEnumerator ReadyAID()
    {
        AIDManager.Start();
        for (var frame = 0; !AIDManager.Ready && frame <= AdvertisingIdPatience; frame++)
            yield return Wait.FrameEnd;
    }

    void CloseMemoryWarning(CallBackType answer)
    {
        PopUps.RemoveDialog();
        memoryWarningDialogFlag = false;
    }

    QorRulePopup.POPUP_TYPE? MissingAgreement()
    {
        if (RulePopup == null)
            return null;
        if (QorCryptPlayerPrefs.Instance.GetInt(AgreeRule) != 1)
            return QorRulePopup.POPUP_TYPE.RULES;
        return QorCryptPlayerPrefs.Instance.GetInt(AgreeRule2) != 1 ? QorRulePopup.POPUP_TYPE.PRIVACYPOLICY : null;
    }

    static void GoToLogin()
    {
        QorNetWorkManager.Instance.Init();
        QorSceneManager.Instance.ChangeScene(SCENE.LOGIN);
    }
}
