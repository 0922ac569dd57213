namespace Vantoria.Game.Screens.Title;

/// <summary>Begins the game once the main scene is there: sets the engine up, wakes the managers, and leads to the title.</summary>
public partial class QorStartGame : Component
{
    const int NoInstallId = 20000013;

    /// <summary>Too much for the oldest chips.</summary>
    const int RichestShaders = 500;

    static readonly string[] oldestChips = ["200", "203", "205"];

    /// <summary>Used until the player's options are loaded.</summary>
    public int frameRate = 40;

    protected override void CreationStep()
    {
        App.TargetFrameRate = frameRate;
        setShaderLOD();
        Screen.LockOrientation();
        Rules.Init();
    }

    protected override void StartStep()
    {
        TdConsole.Instance.Initialize();
        QorQualityManager.Instance.Alive()?.SetPerformanceSetting();
        QorOptionSettings.Instance.Alive()?.GameStartReflection();
        User.Alive()?.Init();
        QorPatchManager.Instance.noNetworkError = false;
        // While the caution is shown, it says when the title comes.
        if (Objects.Find("/CautionToTitleFlag") == null)
            QorSceneManager.Instance.ChangeScene(SCENE.TITLE);
    }

    void setShaderLOD()
    {
        var chip = Device.GraphicsName;
        if (Device.ServesAs == DeviceKind.Android && chip.Contains("Adreno") && oldestChips.Any(chip.Contains))
            Shader.MaximumLevel = RichestShaders;
    }

    public void ErrorCallBack(CallBackType Type)
    {
        QorPopUpManager.Instance.RemoveDialog();
        App.Quit();
    }
}
