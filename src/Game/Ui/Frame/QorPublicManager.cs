namespace Vantoria.Game.Ui.Frame;

/// <summary>Gives access to the main camera and the one of the user interface.</summary>
public partial class QorPublicManager : Component
{
    public Camera? GUICamera;

    static QorPublicManager? instance;

    public static QorPublicManager Instance => Objects.Only(ref instance);
}
