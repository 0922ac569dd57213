/*
 * Keeps a list of the scene's components for a searched type, so that later searches need not walk
 * the tree. The first use of SearchList<T>.List builds it from the scene's roots and registers it
 * in Lists; after that, Scene reports changes through Add and Remove. Destroyed components stay
 * listed until Living sweeps them out, so First and All read through Living.
 */
namespace Vantoria.Engine;

/// <summary>All components of a type in the scene, oldest first; kept from the first search for the type on.</summary>
class SearchList
{
    internal static readonly List<SearchList> Lists = [];

    readonly List<Component> components = [];
    int destroyed;

    protected SearchList(Type type)
    {
        Type = type;
        Lists.Add(this);
        foreach (var root in Scene.Roots)
            Collect(root.Object);
        // The walk finds components in tree order. One sort is enough, as Scene gives later ones a
        // higher Age and Add appends them.
        components.Sort((a, b) => a.Age.CompareTo(b.Age));
    }

    internal Type Type { get; }

    internal static void Add(Component component)
    {
        foreach (var list in component.Kind.Searches())
            list.components.Add(component);
    }

    /// <summary>
    /// The component must already be marked destroyed, because Living sweeps by that mark. With 10
    /// entries the fifth removal leaves the list alone (10 &gt; 10 fails), the sixth sweeps it.
    /// </summary>
    internal static void Remove(Component component)
    {
        // Taken out together, or a scene of thousands would take long; but not only at the next search, which may never come.
        foreach (var list in component.Kind.Searches())
            if (++list.destroyed * 2 > list.components.Count)
                list.Living();
    }

    internal static void ClearAll()
    {
        foreach (var list in Lists)
        {
            list.components.Clear();
            list.destroyed = 0;
        }
    }

    protected List<Component> Living()
    {
        if (destroyed > 0)
        {
            components.RemoveAll(c => c.IsDestroyed);
            destroyed = 0;
        }
        return components;
    }

    void Collect(SceneObject o)
    {
        foreach (var component in o.Components)
            if (Type.IsInstanceOfType(component))
                components.Add(component);
        foreach (var child in o.Transform)
            Collect(child.Object);
    }
}

/// <inheritdoc/>
sealed class SearchList<T> : SearchList
{
    static SearchList<T>? list;

    SearchList() : base(typeof(T))
    {
    }

    internal static SearchList<T> List => list ??= new SearchList<T>();

    internal T? First(bool inactive)
    {
        foreach (var component in Living())
            if (inactive || component.Object.Active)
                return (T)(object)component;
        return default;
    }

    internal T[] All(bool inactive)
    {
        // Copied out, so the caller may create or destroy components while going through the
        // result.
        var found = new List<T>();
        foreach (var component in Living())
            if (inactive || component.Object.Active)
                found.Add((T)(object)component);
        return [.. found];
    }
}
