namespace Vantoria.Game.Ui.Frame;

/// <summary>Shows the help pages.</summary>
public class QorTutorialsManager : Component
{
    /// <summary>Depth in front of the screens.</summary>
    const float Depth = -3000;

    /// <summary>The viewer.</summary>
    public SceneObject? HelpTemplate;

    /// <summary>A page is open.</summary>
    internal bool isDrawTutorial;

    SceneObject? HelpObj;

    public void DrawHelp(int helpid, TutorialCallBack cb) => DrawHelp(helpid, cb, Depth);

    public void DrawHelp(int helpid, TutorialCallBack cb, float zpos)
    {
        if (isDrawTutorial)
            return;
        if (HelpTemplate == null)
        {
            // Without a viewer the page counts as read, so that callers don't wait for ever.
            cb();
            return;
        }
        isDrawTutorial = true;
        HelpObj = Instantiate(HelpTemplate, Transform).At(0, 0).Scaled(1, 1);
        HelpObj.Get<QorHelp>()!.StartDrawHelp(helpid, cb, zpos);
    }

    public void DestroyHelp()
    {
        if (HelpObj == null)
            return;
        HelpObj.Get<QorHelp>()?.ImageMaterial.Alive()?.Material.Alive()?.MainTexture = null;
        Destroy(HelpObj);
        HelpObj = null;
    }
}
