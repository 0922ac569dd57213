using System.Collections.Concurrent;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Vantoria.Content.Packing;

/// <summary>The hash of everything that a step depends on.</summary>
internal sealed class Inputs(string contentFolder) : IDisposable
{
    static readonly ConcurrentDictionary<string, string> storedForms = [];

    readonly IncrementalHash hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);

    public void Add(ReadOnlySpan<byte> bytes)
    {
        // The length keeps "ab" + "c" apart from "a" + "bc".
        var length = bytes.Length;
        hash.AppendData(MemoryMarshal.AsBytes(new ReadOnlySpan<int>(in length)));
        hash.AppendData(bytes);
    }

    public void Add(string text) => Add(Encoding.UTF8.GetBytes(text));

    /// <summary>A file of the content folder.</summary>
    public void AddFile(string path) => AddContent(Path.Combine(contentFolder, path));

    /// <summary>Files of a content folder and below, sources as well: with "*.cs" a step is redone when its drawing code changes.</summary>
    /// <param name="except">The step doesn't need files whose names begin so.</param>
    public void AddFiles(string folder, string pattern, string? except = null)
    {
        var place = Path.GetFullPath(Path.Combine(contentFolder, folder));
        IEnumerable<string> paths = Directory.GetFiles(place, pattern, SearchOption.AllDirectories);
        if (pattern == "*.cs")
            paths = paths.Union(CompiledSources.In(place));
        if (except != null)
            paths = paths.Where(path => !Path.GetFileName(path).StartsWith(except, StringComparison.Ordinal));
        foreach (var path in paths.Order(StringComparer.Ordinal))
        {
            Add(Path.GetRelativePath(contentFolder, path));
            AddContent(path);
        }
    }

    void AddContent(string path) =>
        Add(path.EndsWith(".cs", StringComparison.Ordinal) && CompiledSources.Has(contentFolder) ? CompiledSources.Content(path)
            : File.ReadAllBytes(path));

    /// <summary>Adds the code that all painted pictures depend on.</summary>
    public void AddPainting()
    {
        AddFile("Art/Canvas.cs");
        AddFile("Art/Shape.cs");
    }

    /// <summary>How the engine stores templates, meshes, clips and pictures: enough for art, and it changes seldom.</summary>
    public void AddStoredForms() => Add(storedForms.GetOrAdd(contentFolder, static folder =>
    {
        using var forms = new Inputs(folder);
        foreach (var part in (ReadOnlySpan<string>)["Animation", "Bundles", "Drawing", "Maths", "Templates"])
            forms.AddFiles("../src/Engine/" + part, "*.cs");
        return forms.Finish();
    }));

    /// <summary>All code of the type's project: right, but it changes often.</summary>
    public void AddProjectOf(Type type) => Add(type.Assembly.ManifestModule.ModuleVersionId.ToByteArray());

    public string Finish() => Convert.ToHexStringLower(hash.GetHashAndReset());

    public void Dispose() => hash.Dispose();
}
