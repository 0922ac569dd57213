using System.Reflection;

namespace Vantoria.Engine;

/// <summary>The component classes of the engine and the game by their names, which are unique.</summary>
static class ComponentTypes
{
    static Dictionary<string, Type> byName = [];
    static Assembly[] assemblies = [];

    /// <summary>Registers the game's assemblies; call it before the first template is read.</summary>
    public static void Use(IEnumerable<Assembly> game)
    {
        Assembly[] wanted = [typeof(Component).Assembly, .. game.Distinct()];
        if (wanted.SequenceEqual(assemblies))
            return;
        var found = new Dictionary<string, Type>();
        foreach (var type in wanted.SelectMany(a => a.GetTypes()).Where(t => !t.IsAbstract && t.IsSubclassOf(typeof(Component))))
            found.TryAdd(type.Name, type);
        (byName, assemblies) = (found, wanted);
    }

    public static Type? Find(string name)
    {
        if (assemblies.Length == 0)
            Use([]);
        return byName.GetValueOrDefault(name);
    }
}
