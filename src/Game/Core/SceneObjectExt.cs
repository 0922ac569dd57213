namespace Vantoria.Game.Core;

/// <summary>Searches that name their type in content. Nothing uses it yet.</summary>
public static class SceneObjectExt
{
    /// <summary>Every component of that type on the object and below it, parents first.</summary>
    public static List<Component> GetComponentsInChildrenByString(this SceneObject self, string type, bool includeInactive)
    {
        List<Component> found = [];
        foreach (var node in self.GetAllBelow<Transform>(includeInactive))
        {
            if (node.Object.Get(type) is { } component)
                found.Add(component);
        }
        return found;
    }
}
