namespace Vantoria.Engine;

/// <summary>Leads from the objects of a copied tree to their copies.</summary>
sealed class CopyMap
{
    // The object's place and that of a component on it; −1 for the object itself.
    readonly Dictionary<EngineObject, (int Object, int Component)> places = [];

    public CopyMap(CopyPlan.Part[] parts)
    {
        for (var i = 0; i < parts.Length; i++)
        {
            places.Add(parts[i].Source, (i, -1));
            for (var j = 0; j < parts[i].Components.Length; j++)
                places.Add(parts[i].Components[j], (i, j));
        }
    }

    /// <summary>The objects of the copy that is being made.</summary>
    public SceneObject[] Copies { get; set; } = [];

    /// <summary>The copy of an object in the tree; references to anything outside, as assets, stay.</summary>
    public EngineObject? CopyOf(EngineObject? x) => x switch
    {
        Transform node => places.TryGetValue(node.Object, out var place) ? Copies[place.Object].Transform : x,
        SceneObject => places.TryGetValue(x, out var place) ? Copies[place.Object] : x,
        Component => places.TryGetValue(x, out var place) ? Copies[place.Object].Components[place.Component] : x,
        _ => x,
    };
}
