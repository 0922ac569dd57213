namespace Vantoria.Game.Ui.Frame;

/// <summary>Base of every screen: its connection to the scene manager, and its entrance over the stage select.</summary>
public abstract partial class QorSceneBase : Component
{
    /// <summary>Depth of sub-screens, in front of the stage select.</summary>
    const float AddSceneDepth = -1500;

    /// <summary>Start position of a window that enters from the side.</summary>
    const float BesideScreen = -1664;

    public Panel? Panel;

    /// <summary>Window whose effects are the screen's entrance and exit.</summary>
    public QorWindowBase? WindowBase;

    internal SCENE Scene;

    /// <summary>The screen comes in, turns a page or leaves: taps and the back key do nothing.</summary>
    internal bool SceneMove;

    /// <summary>The screen is shown from now on.</summary>
    public abstract void SceneInit();

    /// <summary>The screen has to go. When it is ready it calls <see cref="QorSceneManager.FinSceneRelease"/>; until then the switch waits.</summary>
    public abstract void SceneRelease();

    public virtual void ChangeScreenRotation(SCREEN_ACPECT acpect) { }

    /// <summary>The window comes in from the side.</summary>
    public void StartAddSceneInEffect()
    {
        PlaceWindow(BesideScreen);
        WindowBase.Alive()?.StartEffect();
        MoveBack();
    }

    /// <summary>The window stands in its place at once.</summary>
    public void DrawAddScene()
    {
        PlaceWindow(0);
        MoveBack();
    }

    /// <summary>Moves out the window and its background.</summary>
    internal void MoveOut()
    {
        WindowBase.Alive()?.EndEffect();
        var scenes = QorSceneManager.Instance;
        if (scenes.TPositon != null)
            scenes.TPositon.Play(forward: false);
        if (scenes.BGMoveTween != null)
            scenes.BGMoveTween.Enabled = false;
    }

    void PlaceWindow(float x) => WindowBase.Alive()?.Transform.LocalPosition = new(x, 0, AddSceneDepth);

    static void MoveBack()
    {
        var scenes = QorSceneManager.Instance;
        if (scenes.TPositon != null)
            scenes.TPositon.Play();
        if (scenes.BGMoveTween != null)
            scenes.BGMoveTween.Enabled = true;
    }
}
