using System.Reflection;

namespace Vantoria.Engine;

/// <summary>Finds the assemblies of a test run that are built on the engine.</summary>
static class GameAssemblies
{
    static Assembly[]? all;

    /// <summary>The loaded assemblies, for example those of tests, and the ones they refer to.</summary>
    internal static Assembly[] All => all ??= Find();

    /// <summary>The assemblies of the game without the tests themselves, which keep their class-wide fields from run to run.</summary>
    internal static IEnumerable<Assembly> Tested
    {
        get
        {
            var used = All.SelectMany(a => a.GetReferencedAssemblies()).Select(name => name.Name).ToHashSet();
            return All.Where(a => used.Contains(a.GetName().Name));
        }
    }

    static Assembly[] Find()
    {
        var found = new List<Assembly>();
        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies())
            if (!assembly.IsDynamic)
                Add(assembly, found);
        return [.. found];
    }

    static void Add(Assembly assembly, List<Assembly> found)
    {
        var references = assembly.GetReferencedAssemblies();
        if (found.Contains(assembly) || !references.Any(r => r.Name == typeof(Host).Assembly.GetName().Name))
            return;
        found.Add(assembly);
        // An assembly is loaded only at its first use; those of the framework are not in the tests' folder.
        foreach (var reference in references)
            if (File.Exists(Path.Combine(AppContext.BaseDirectory, reference.Name + ".dll")))
                Add(Assembly.Load(reference), found);
    }
}
