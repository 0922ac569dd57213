using System.Reflection;
using System.Reflection.Metadata;
using System.Security.Cryptography;

namespace Vantoria.Content.Packing;

/// <summary>
/// The source files that the running program was compiled from, as its debug information names them. Those on the disk may have changed since: what
/// the program paints then is not what they tell.
/// </summary>
internal static class CompiledSources
{
    static readonly Lazy<Dictionary<string, byte[]>> checksums = new(() =>
        new[] { typeof(CompiledSources).Assembly, typeof(GameAssembly).Assembly, typeof(Template).Assembly }.SelectMany(Read).ToDictionary());

    /// <summary>
    /// The content of a source file, or its checksum in the program when the program was compiled from another one; nothing when it is not in it.
    /// </summary>
    public static byte[] Content(string path) =>
        Choose(File.Exists(path) ? File.ReadAllBytes(path) : null, checksums.Value.GetValueOrDefault(Path.GetFullPath(path)));

    /// <summary>Whether a folder belongs to the program: those of tests, and of programs without debug information, are taken as they are.</summary>
    public static bool Has(string folder) => In(folder).Any();

    /// <summary>Also those that have been deleted since.</summary>
    public static IEnumerable<string> In(string folder)
    {
        var start = Path.GetFullPath(folder) + Path.DirectorySeparatorChar;
        return checksums.Value.Keys.Where(path => path.StartsWith(start, StringComparison.Ordinal));
    }

    internal static byte[] Choose(byte[]? content, byte[]? checksum) =>
        checksum == null ? [] : content != null && SHA256.HashData(content).AsSpan().SequenceEqual(checksum) ? content : checksum;

    static IEnumerable<KeyValuePair<string, byte[]>> Read(Assembly assembly)
    {
        var symbols = Path.ChangeExtension(assembly.Location, ".pdb");
        if (!File.Exists(symbols))
            return [];
        using var file = MetadataReaderProvider.FromPortablePdbStream(File.OpenRead(symbols));
        var reader = file.GetMetadataReader();
        return [.. reader.Documents.Select(reader.GetDocument)
            .Select(source => KeyValuePair.Create(reader.GetString(source.Name), reader.GetBlobBytes(source.Hash)))];
    }
}
