namespace Vantoria.Game.Screens.Title;

/// <summary>The first thing a player sees: the logo for a moment, then a fade to white.</summary>
public class QorLogo : Component
{
    const float FadeTime = 0.5f;

    /// <summary>From this version of the system on, notifications need the player's consent.</summary>
    const int FirstLevelThatAsks = 33;

    public SceneObject MaskImage;

    /// <summary>Covers the screen; the alpha of its "_Color" is the fade.</summary>
    public Renderer ImageRenderer;

    public string GameStartSceneName = "Caution";
    public float MinWaitTime = 1.5f;
    public float MaxWaitTime = 3;

    /// <summary>Both set: the next scene is loaded at once.</summary>
    public bool isCheckPermission, isWaitPermission;

    internal CautionType cType;
    internal float WaitMinTime, WaitTime;

    Color fadeColor;
    QorAnimeLinearFloat? fadeAnime;

    public enum CautionType
    {
        START = 0,
        WAIT = 1,
        NEXT = 2,
    }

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
        if (cType == CautionType.START)
        {
            WaitMinTime += Time.Frame;
            if (WaitMinTime > MinWaitTime)
                cType = CautionType.WAIT;
        }
        if (cType == CautionType.WAIT)
        {
            WaitTime += Time.Frame;
            if (WaitTime >= MaxWaitTime)
            {
                cType = CautionType.NEXT;
                fadeAnime = new("", 0, 1, FadeTime, QorAnimeBase.LoopMode.None);
            }
        }

        if (fadeAnime != null)
            Fade(fadeAnime);
        else if (isWaitPermission && isCheckPermission && GameStartSceneName != "")
        {
            isWaitPermission = false;
            Scenes.Load(GameStartSceneName);
        }
    }

    protected override void DisableStep() => QorPermissionManager.Disable();

    void Fade(QorAnimeLinearFloat running)
    {
        running.Update();
        ShowFade(fadeColor with { A = running.getValue() });
        if (!running.mEnd)
            return;
        fadeAnime = null;
        if (cType == CautionType.NEXT && GameStartSceneName != "")
            Scenes.Load(GameStartSceneName);
    }

    void ShowFade(Color color)
    {
        fadeColor = color;
        ImageRenderer.Material!.Color = color;
    }
}
