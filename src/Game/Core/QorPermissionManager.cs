namespace Vantoria.Game.Core;

/// <summary>Hears the answers to requests for permissions; it lives as long as the first screen is shown.</summary>
public class QorPermissionManager : Component
{
    const string ResourcesPath = "QorPermissionManager";

    static SceneObject? ReceiveMessageObject;

    public static void Enable()
    {
        ReceiveMessageObject = Objects.Instantiate(BuiltIn.Load<Template>(ResourcesPath));
        // The system sends its answers to an object of exactly this name.
        ReceiveMessageObject.Alive()?.Name = ResourcesPath;
    }

    public static void Disable()
    {
        Objects.Destroy(ReceiveMessageObject);
        ReceiveMessageObject = null;
    }
}
