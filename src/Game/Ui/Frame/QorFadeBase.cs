namespace Vantoria.Game.Ui.Frame;

/// <summary>Names the two objects of a cover with text.</summary>
public class QorFadeBase : Component
{
    public SceneObject TitleObj, TextObj;
}
