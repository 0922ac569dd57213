namespace Vantoria.Game.Screens.Party;

/// <summary>Base of the older menus: a top with buttons, and pages that slide in over it.</summary>
public abstract class PageMenuScene : QorSceneBase
{
    /// <summary>Seconds until a closed page has left the screen.</summary>
    protected const float LeavingTime = 0.51f;

    /// <summary>Brings the pages in and takes them back.</summary>
    public PositionTween? BaseTween;

    public override void SceneInit()
    {
        StartAddSceneInEffect();
        QorPopUpManager.Instance.Alive()?.DrawWaitCircle(false);
    }

    public override void SceneRelease() => QorSceneManager.Instance.FinSceneRelease();

    public virtual void TapBackButton() => QorSceneManager.Instance.RemoveScene();

    /// <param name="erase">Called once the page has left.</param>
    protected void SlideBack(string erase)
    {
        BaseTween.Alive()?.Play(forward: false);
        CallLater(erase, LeavingTime);
    }

    protected static void Release(QorSceneBase? page) => page.Alive()?.SceneRelease();

    // The pages are screens of many kinds; all that can be hidden have this operation.
    protected static void Erase(QorSceneBase? page) => page.Alive()?.Send("EraseScene");

    protected static void Enable(BoxCollider?[] buttons, bool state)
    {
        foreach (var button in buttons)
            button.Alive()?.Enabled = state;
    }
}
