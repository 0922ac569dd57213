namespace Vantoria.Game.Ui.Frame;

/// <summary>Names the two objects of a cover with text. For whoever builds templates; none uses it so far.</summary>
public class QorFadeBase : Component
{
    public SceneObject TitleObj, TextObj;
}
