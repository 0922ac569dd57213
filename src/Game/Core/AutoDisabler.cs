namespace Vantoria.Game.Core;

/// <summary>Shows and hides groups of objects; bound to controls and clips. For template authors; no template uses it yet.</summary>
public class AutoDisabler : Component
{
    public SceneObject?[] disableObject = [], enableObjects = [];

    public void Enable() => Show(enableObjects, true);

    public void Disable()
    {
        Show(disableObject, false);
        Object.SetActive(false);
    }

    static void Show(SceneObject?[] objects, bool visible)
    {
        foreach (var o in objects)
            o.Alive()?.SetActive(visible);
    }
}
