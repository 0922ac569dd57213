namespace Vantoria.Game.Ui.Frame;

/// <summary>Names the two objects of a cover with text. For template authors; no template uses it yet.</summary>
public class QorFadeBase : Component
{
    public SceneObject TitleObj, TextObj;
}
