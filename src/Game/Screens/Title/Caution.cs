using System.Collections;

namespace Vantoria.Game.Screens.Title;

/// <summary>Shows the notice while the main scene is loaded behind it; a tap or a wait leads on to the title.</summary>
public class Caution : Component
{
    const float FadeTime = 0.5f;

    /// <summary>Stored once the notice has left by itself or by a tap.</summary>
    const string ReadKey = "CautionRead";

    /// <summary>Covers the screen; the alpha of its "_Color" is the fade.</summary>
    public Renderer ImageRenderer;

    public string GameStartSceneName = "login";
    public float MinWaitTime = 1.5f;
    public float MaxWaitTime = 3;

    /// <summary>In place of <see cref="MaxWaitTime"/> for a player who has read it: they have come to play.</summary>
    public float KnownWaitTime = 3;

    internal CautionType cType;
    internal float WaitMinTime, WaitTime;
    internal bool loadLoginScene;

    Color fadeColor;
    QorAnimeLinearFloat? fadeAnime;

    public enum CautionType
    {
        START = 0,
        WAIT = 1,
        NEXT = 2,
    }

    protected override void StartStep()
    {
        if (Preferences.GetInt(ReadKey) == 1)
            MaxWaitTime = KnownWaitTime;
        StartFade(Color.White, 1, 0);
        StartRoutine(startLoadLevel());
    }

    protected override void FrameStep()
    {
        if (cType == CautionType.START)
        {
            WaitMinTime += Time.Frame;
            if (WaitMinTime > MinWaitTime)
                cType = CautionType.WAIT;
        }
        inputTouchUp();
        if (cType == CautionType.WAIT)
        {
            WaitTime += Time.Frame;
            if (WaitTime >= MaxWaitTime)
                Leave();
        }
        if (fadeAnime != null)
            Fade(fadeAnime);
    }

    public IEnumerator startLoadLevel()
    {
        yield return Scenes.Add(GameStartSceneName);
        loadLoginScene = true;
    }

    public void inputTouchUp()
    {
        if (cType != CautionType.WAIT)
            return;
        var tapped = Device.Kind == DeviceKind.Desktop
            ? Input.PointerDown()
            : Input.Touches is [{ Phase: TouchPhase.Began }, ..];
        if (tapped)
            Leave();
    }

    public IEnumerator gotoLoginScene()
    {
        while (!loadLoginScene)
            yield return Wait.FrameEnd;
        QorSceneManager.Instance.Alive()?.ChangeScene(QorSceneManager.SCENE.TITLE);
        Destroy(Object);
    }

    void Leave()
    {
        cType = CautionType.NEXT;
        Preferences.SetInt(ReadKey, 1);
        StartFade(Color.Black, 0, 1);
    }

    void StartFade(Color color, float from, float to)
    {
        fadeAnime = new("", from, to, FadeTime, QorAnimeBase.LoopMode.None);
        ShowFade(color with { A = from });
    }

    void Fade(QorAnimeLinearFloat running)
    {
        running.Update();
        ShowFade(fadeColor with { A = running.getValue() });
        if (!running.mEnd)
            return;
        fadeAnime = null;
        if (cType == CautionType.NEXT)
            StartRoutine(gotoLoginScene());
    }

    void ShowFade(Color color)
    {
        fadeColor = color;
        ImageRenderer.Material!.Color = color;
    }
}
