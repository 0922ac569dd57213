namespace Vantoria.Game.Screens.Title;

/// <summary>The title: starts the game, and opens the pages that work without a login.</summary>
public partial class QorTitleScene : QorSceneBase
{
    const string Music = "P_BGM_Title";
    const float MusicVolume = 0.5f;

    /// <summary>"Version ", also known before any table is loaded.</summary>
    const int VersionText = 2000000102;

    /// <summary>Seconds until the picture has stopped moving.</summary>
    const float SettlingTime = 0.51f;

    public Label? VersionLabel;

    /// <summary>Takes all touches while the game loads.</summary>
    public Tweener? maskTween;

    /// <summary>By slot; 0 without a player.</summary>
    internal readonly int[] FriednCodeList = new int[QorUserData.SLOTS];

    bool NowApplicationPause;

    QorTextController[] textControllers = [];

    static QorPopUpManager PopUps => QorPopUpManager.Instance;

    public override void SceneInit()
    {
        Input.MultiTouch = false;
        QorFadeSingleton.Instance.FadeIn(Run.FadeTime);
        PlayMusic();
        textControllers = [.. Object.GetAllBelow<QorTextController>(inactive: true)];
        SetTerminalType();
        UpdatePanel();
        HideMask();
        QorNetWorkVariable.Instance.GetBanner(FinGetBanner);
        if (!Run.SetScreenOrientationInit)
        {
            Run.SetScreenOrientationInit = true;
            CallLater(nameof(StartRotation), SettlingTime);
        }

        if (QorRulePopup.ComesAgain)
            CallLater(nameof(AskAgain), SettlingTime);

        VersionLabel.Alive()?.Text = Tables.GetText(VersionText) + User.ViewAppVersion;
        for (var slot = 0; slot < FriednCodeList.Length; slot++)
            FriednCodeList[slot] = User.GetFriendCode(slot);
        if (TitleMenu != null && User.CheckResumeDeleteAllCharacterData())
            TitleMenu.StartRoutine(TitleMenu.ResumeDeleteAllCharacterData());
        QorGooglePlayGameServiceManager.Instance.Alive()?.AttemptSilentLoginGooglePlus();
    }

    public override void SceneRelease() => QorSceneManager.Instance.FinSceneRelease();

    /// <summary>Also that of the records: it goes on from one to the other.</summary>
    internal static void PlayMusic()
    {
        if (QorSoundManager2.Instance.Alive() is { } sounds && !sounds.IsPlayingBgm(Music))
            sounds.PlayAssetBgm(Music, MusicVolume);
    }

    /// <summary>A player who held the device upright before finds the title so too.</summary>
    public void StartRotation()
    {
        if (!QorSceneManager.IsUpright)
            QorOptionSettings.Instance.Alive()?.GameStartScreenRotation();
    }

    public void AskAgain()
    {
        QorRulePopup.ComesAgain = false;
        SetSail();
    }

    /// <summary>While it is shown, nothing else of the title can be touched.</summary>
    public void DispMask(bool sw)
    {
        if (maskTween == null)
            return;
        maskTween.Play(sw);
        maskTween.Object.Get<Collider>().Alive()?.Enabled = sw;
    }

    protected override void CreationStep()
    {
        InitDebugInfo();
        if (!User.UseGooglePlayGameService)
            GooglePlusButton.Alive()?.SetActive(false);
    }

    protected override void EnableStep() => QorInputManager.inputBackButtonEvent += inputBackButtonEvent;

    protected override void DisableStep() => QorInputManager.inputBackButtonEvent -= inputBackButtonEvent;

    protected override void LateStep()
    {
        if (GooglePlusButton != null && GooglePlusButton.ActiveSelf && Device.GameServices.SignedIn)
            GooglePlusButton.SetActive(false);
        MakeRoomForCircle();
    }

    protected override void PauseStep(bool paused)
    {
        if (!paused && NowApplicationPause)
            WebViewerScr.Alive()?.Close();
        NowApplicationPause = paused;
    }

    protected override void DestructionStep()
    {
        QorPermissionManager.Disable();
        CancelLoadBannerImage();
    }

    void HideMask()
    {
        if (maskTween == null)
            return;
        maskTween.Object.Get<Widget>().Alive()?.Color = Color.Clear;
        DispMask(false);
    }

    /// <summary>Kind of this device for the server.</summary>
    static void SetTerminalType()
    {
        if (User.TerminalType != TerminalType.NONE)
            return;
        QorLogManager.Instance.Alive()?.Log("CheckTerminalType()");
        User.setTerminalType(Device.ServesAs == DeviceKind.Android ? TerminalType.Android : TerminalType.WebPlayer);
    }
}
