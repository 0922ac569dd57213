namespace Vantoria.Game.Screens.Title;

/// <summary>The first thing a player sees: the logo for a moment, then a fade to white, or to black if no notice follows.</summary>
public class QorLogo : OpeningScreen
{
    /// <summary>From this version of the system on, notifications need the player's consent.</summary>
    const int FirstLevelThatAsks = 33;

    /// <summary>Part of the screen's width that it may fill.</summary>
    const float WordmarkShare = 0.9f;

    public SceneObject MaskImage;

    /// <summary>What is shrunk on screens that are narrower than it.</summary>
    public Transform Wordmark;

    public float WordmarkWidth;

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
        var width = (float)UiRoot.Of(Wordmark)!.ManualHeight * Screen.Width / Screen.Height;
        Wordmark.LocalScale = new(Math.Min(1, WordmarkShare * width / WordmarkWidth));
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
