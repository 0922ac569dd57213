using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Text;

namespace Vantoria.Rules;

/// <summary>The order of a project's folders as its Layers.txt gives it, with the exceptions.</summary>
sealed class Layers
{
    static readonly char[] blank = [' '];

    /// <summary>Each folder's place in the order. Those on one line share it.</summary>
    readonly Dictionary<string, int> places = [];

    readonly HashSet<(string User, string Used)> exceptions = [];

    /// <summary>
    /// For each name of a type the last place that has one. Types within others are only reached through those, or by an alias for the whole project.
    /// </summary>
    readonly Dictionary<string, int> lastPlaces = [];

    readonly string root;

    public Layers(SourceText order, Compilation project)
    {
        root = project.AssemblyName + ".";
        foreach (var line in order.Lines.Where(line => !line.ToString().StartsWith("#")))
        {
            var sides = line.ToString().Split('>').Select(side => side.Split(blank, StringSplitOptions.RemoveEmptyEntries)).ToArray();
            if (sides.Length > 1)
                exceptions.UnionWith(sides[0].SelectMany(_ => sides[1], (user, used) => (user, used)));
            else
                foreach (var folder in sides[0])
                    places[folder] = line.LineNumber;
        }
        NoteNames(project.Assembly.GlobalNamespace);
        foreach (var name in project.SyntaxTrees.SelectMany(file => ((CompilationUnitSyntax)file.GetRoot()).Usings).Select(one => one.Alias?.Name))
            if (name != null)
                lastPlaces[name.Identifier.ValueText] = int.MaxValue;
    }

    /// <summary>The folder of a namespace, as in Battle/Units.</summary>
    public string FolderOf(string space) => space.StartsWith(root) ? space.Substring(root.Length).Replace('.', '/') : "";

    /// <summary>What stands in no layer may use everything, and be used by all.</summary>
    public int? PlaceOf(string folder) => places.TryGetValue(folder.Split('/')[0], out var place) ? place : null;

    /// <summary>Whether some type of this name stands below a place.</summary>
    public bool HasBelow(int place, string name) => lastPlaces.TryGetValue(name, out var last) && place < last;

    public bool IsException(string user, string folder, string used, string usedFolder) =>
        Names(user, folder).Any(from => Names(used, usedFolder).Any(to => exceptions.Contains((from, to))));

    /// <summary>What an exception can call a type: by its own name, and by each of its folders.</summary>
    static IEnumerable<string> Names(string type, string folder)
    {
        yield return type;
        for (; folder != ""; folder = folder.Substring(0, Math.Max(folder.LastIndexOf('/'), 0)))
            yield return folder;
    }

    void NoteNames(INamespaceSymbol space)
    {
        if (PlaceOf(FolderOf(space.ToDisplayString())) is { } place)
            foreach (var type in space.GetTypeMembers())
                lastPlaces[type.Name] = lastPlaces.TryGetValue(type.Name, out var last) ? Math.Max(last, place) : place;
        foreach (var inner in space.GetNamespaceMembers())
            NoteNames(inner);
    }
}
