namespace Vantoria.Engine;

/// <summary>The objects of a tree, parents before their children.</summary>
sealed class TemplateTree
{
    readonly Dictionary<SceneObject, int> places = new(ReferenceEqualityComparer.Instance);

    TemplateTree(SceneObject root)
    {
        Root = root;
        Add(root);
    }

    public SceneObject Root { get; }

    public List<SceneObject> Objects { get; } = [];

    public static TemplateTree Of(SceneObject root) => new(root);

    /// <summary>The top of the tree that a scene object, node or component belongs to; null for an asset.</summary>
    public static SceneObject? RootOf(EngineObject x) => x switch
    {
        SceneObject o => o.Transform.Root.Object,
        Transform node => node.Root.Object,
        Component component => component.Transform.Root.Object,
        _ => null,
    };

    /// <summary>Path of an object, as in "P_ShopScene/Back", for error messages.</summary>
    public static string PathOf(SceneObject o) => o.Transform.Parent is { } parent ? PathOf(parent.Object) + "/" + o.Name : o.Name;

    public int PlaceOf(SceneObject o) => places[o];

    void Add(SceneObject o)
    {
        places.Add(o, Objects.Count);
        Objects.Add(o);
        foreach (var child in o.Transform)
            Add(child.Object);
    }
}
