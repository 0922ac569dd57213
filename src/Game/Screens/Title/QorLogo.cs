namespace Vantoria.Game.Screens.Title;

/// <summary>The first thing a player sees: the logo for a moment, then a fade to white, or to black if no notice follows.</summary>
public class QorLogo : OpeningScreen
{
    /// <summary>From this version of the system on, notifications need the player's consent.</summary>
    const int FirstLevelThatAsks = 33;

    public SceneObject MaskImage;

    public string GameStartSceneName = "Caution";

    /// <summary>Both set: the next scene is loaded at once.</summary>
    public bool isCheckPermission, isWaitPermission;

    /// <summary>Shortened after the first start.</summary>
    protected override float FadeTime => Caution.IsRead ? 0.25f : base.FadeTime;

    protected override void EnableStep() => QorPermissionManager.Enable();

    protected override void StartStep()
    {
        ShowFade(Color.White with { A = 0 });
        MaskImage.SetActive(true);
        if (Device.ApiLevel >= FirstLevelThatAsks)
            Device.Permissions.Request(["android.permission.POST_NOTIFICATIONS"], _ => { });
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (IsFading || !isWaitPermission || !isCheckPermission)
            return;
        isWaitPermission = false;
        OpenNext();
    }

    protected override void DisableStep() => QorPermissionManager.Disable();

    protected override void Leave() => LeaveThrough(Caution.IsRead ? Color.Black : Color.White);

    protected override void OpenNext()
    {
        if (GameStartSceneName != "")
            Scenes.Load(GameStartSceneName);
    }
}
