namespace Vantoria.Game.Screens.Title;

/// <summary>Shows the help pages.</summary>
public class QorTutorialsManager : Component
{
    /// <summary>A page is open.</summary>
    internal bool isDrawTutorial;

    /// <summary>There is no viewer so far: the page counts as read.</summary>
    public void DrawHelp(int helpid, TutorialCallBack cb) => cb();

    public void DestroyHelp() { }
}
