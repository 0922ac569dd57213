using System.IO.Compression;

namespace Vantoria.Engine;

/// <summary>Packs assets into a bundle, for the content program; the same assets give the same bytes.</summary>
public sealed class BundleWriter(string name)
{
    readonly Dictionary<(string Name, string Kind), (BundleManifest.Entry Entry, byte[][] Contents, EngineObject? From)> packed = [];
    readonly Queue<EngineObject> referenced = [];

    /// <summary>
    /// Asked for every referenced asset that is not in the bundle yet. True: it was added here, or lies in the built-in bundle and
    /// stays out. False: the asset writes itself.
    /// </summary>
    public Func<EngineObject, bool>? Provide { get; set; }

    /// <summary>An asset under its own name, with everything that it refers to.</summary>
    public void Add(EngineObject asset)
    {
        if (!IsPacked(asset))
            Add(Write(asset));
    }

    /// <summary>An asset from its ready file.</summary>
    public void Add(string name, string kind, byte[] file, IReadOnlyDictionary<string, string>? options = null,
        IReadOnlyDictionary<string, byte[]>? otherFiles = null)
    {
        var known = AssetKind.Named(kind) ?? throw new ArgumentException($"There is no kind of asset named {kind}");
        AddFiles(name, known,
            [(name + known.Ending, file), .. (otherFiles ?? new Dictionary<string, byte[]>()).OrderBy(f => f.Key, StringComparer.Ordinal)
                .Select(f => (f.Key, f.Value))], new(options?.ToDictionary() ?? [], StringComparer.Ordinal), null);
    }

    public bool Has(string name, string kind) => packed.ContainsKey((name, kind));

    /// <summary>The finished bundle.</summary>
    public byte[] ToBytes()
    {
        while (referenced.Count > 0)
        {
            // Written beside each other: each may refer to others, which come next.
            var next = referenced.Distinct().Where(asset => (Has(asset.Name, KindOf(asset).Name) || Provide?.Invoke(asset) != true) && !IsPacked(asset))
                .ToArray();
            referenced.Clear();
            foreach (var written in next.AsParallel().AsOrdered().Select(Write))
                Add(written);
        }

        var entries = packed.Values.OrderBy(p => p.Entry.Name, StringComparer.Ordinal).ThenBy(p => p.Entry.Kind, StringComparer.Ordinal).ToList();
        var manifest = new BundleManifest { Format = BundleManifest.Version, Name = name, Assets = [.. entries.Select(p => p.Entry)] };
        // The archive's layout depends on whether its stream can seek.
        using var whole = new MemoryStream();
        using (var archive = new ZipArchive(whole, ZipArchiveMode.Create, leaveOpen: true))
        {
            AddEntry(archive, BundleManifest.FileName, manifest.ToJson());
            foreach (var (entry, contents, _) in entries)
                for (var i = 0; i < contents.Length; i++)
                    AddEntry(archive, entry.Files[i], contents[i]);
        }
        return whole.ToArray();
    }

    bool IsPacked(EngineObject asset) => packed.TryGetValue((asset.Name, KindOf(asset).Name), out var known)
        && (known.From is null || ReferenceEquals(known.From, asset));

    static Written Write(EngineObject asset)
    {
        List<EngineObject> others = [];
        var target = new AssetTarget(other =>
        {
            others.Add(other);
            return other.Name;
        });
        KindOf(asset).WriteAsset(asset, target);
        return new(asset, target, others);
    }

    void Add(Written written)
    {
        var (asset, target, others) = written;
        others.ForEach(referenced.Enqueue);
        var kind = KindOf(asset);
        AddFiles(asset.Name, kind, [(asset.Name + kind.Ending, target.Data), .. target.Files.Select(f => (f.Key, f.Value))], target.Options, asset);
    }

    static AssetKind KindOf(EngineObject asset) =>
        AssetKind.Of(asset.GetType()) ?? throw new ArgumentException($"{asset.GetType().Name} {asset.Name} is no kind of asset");

    void AddFiles(string assetName, AssetKind kind, (string Name, byte[] Content)[] files,
        SortedDictionary<string, string> options, EngineObject? from)
    {
        if (assetName == "" || files.Any(f => f.Name.Contains("..") || f.Name.Contains('\\') || f.Name.StartsWith('/')))
            throw new ArgumentException($"Bundle {name}: an asset of kind {kind.Name} cannot be named \"{assetName}\"");
        byte[][] contents = [.. files.Select(f => f.Content)];
        var entry = new BundleManifest.Entry { Name = assetName, Kind = kind.Name, Files = [.. files.Select(f => f.Name)], Options = options };
        entry.Hash = entry.HashOf(contents);
        if (packed.TryGetValue((assetName, kind.Name), out var known) && known.Entry.Hash != entry.Hash)
            throw new ArgumentException($"Bundle {name}: two different assets of kind {kind.Name} are named {assetName}");
        if (packed.Values.FirstOrDefault(p => p.Entry.Files.Intersect(entry.Files).Any() && p.Entry.Hash != entry.Hash).Entry is { } other)
            throw new ArgumentException($"Bundle {name}: {other.Name} and {assetName} have a file of the same name");
        packed[(assetName, kind.Name)] = (entry, contents, from);
    }

    /// <param name="Others">The assets that it refers to.</param>
    sealed record Written(EngineObject Asset, AssetTarget Target, List<EngineObject> Others);

    static void AddEntry(ZipArchive archive, string entryName, byte[] content)
    {
        var entry = archive.CreateEntry(entryName, Shrinks(content) ? CompressionLevel.Optimal : CompressionLevel.NoCompression);
        entry.LastWriteTime = new(1980, 1, 1, 0, 0, 0, TimeSpan.Zero);
        entry.ExternalAttributes = 0;
        using var stream = entry.Open();
        stream.Write(content);
    }

    // Pictures and sounds are compressed already; packed again they would only take longer to load.
    static bool Shrinks(byte[] content)
    {
        var sample = content.AsSpan(0, Math.Min(content.Length, 1 << 16));
        using var packed = new MemoryStream();
        using (var deflate = new DeflateStream(packed, CompressionLevel.Fastest, leaveOpen: true))
            deflate.Write(sample);
        return packed.Length < sample.Length * 0.95;
    }
}
