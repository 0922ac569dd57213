namespace Vantoria.Game.Ui.Frame;

/// <summary>Two cameras for whoever needs them.</summary>
public class QorPublicManager : Component
{
    public Camera? MainCamera, GUICamera;

    static QorPublicManager? instance;

    public static QorPublicManager Instance => Objects.Only(ref instance);
}
