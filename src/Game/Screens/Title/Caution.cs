using System.Collections;

namespace Vantoria.Game.Screens.Title;

/// <summary>Shows the notice while the main scene is loaded behind it; a tap or a wait leads on to the title.</summary>
public class Caution : OpeningScreen
{
    /// <summary>Stored once the notice has left by itself or by a tap.</summary>
    const string ReadKey = "CautionRead";

    public string GameStartSceneName = "login";

    bool loadLoginScene;

    internal static bool IsRead => Preferences.GetInt(ReadKey) == 1;

    protected override void StartStep()
    {
        StartRoutine(startLoadLevel());
        if (IsRead)
            LeaveUnseen();
        else
        {
            // The settings, which do it otherwise, are not there yet.
            Font.Script = Tongue.Of(Tongue.OfDevice).Script;
            StartFade(Color.White, Color.White with { A = 0 });
        }
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        inputTouchUp();
    }

    IEnumerator startLoadLevel()
    {
        yield return Scenes.Add(GameStartSceneName);
        loadLoginScene = true;
    }

    /// <summary>A player who has read the notice skips it: the logo has faded to black, and the title fades in.</summary>
    void LeaveUnseen()
    {
        cType = CautionType.NEXT;
        ShowFade(Color.Black);
        OpenNext();
    }

    void inputTouchUp()
    {
        if (cType != CautionType.WAIT)
            return;
        var tapped = Device.Kind == DeviceKind.Desktop
            ? Input.PointerDown()
            : Input.Touches is [{ Phase: TouchPhase.Began }, ..];
        if (tapped)
            Leave();
    }

    IEnumerator gotoLoginScene()
    {
        while (!loadLoginScene)
            yield return Wait.FrameEnd;
        QorSceneManager.Instance.Alive()?.ChangeScene(SCENE.TITLE);
        Destroy(Object);
    }

    protected override void Leave()
    {
        Preferences.SetInt(ReadKey, 1);
        LeaveThrough(Color.Black);
    }

    protected override void OpenNext() => StartRoutine(gotoLoginScene());
}
