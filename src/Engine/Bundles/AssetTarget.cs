namespace Vantoria.Engine;

/// <summary>Output of an asset's writer: its files, its options and the paths of the assets that it refers to.</summary>
public sealed class AssetTarget
{
    readonly Func<EngineObject, string> pathOf;

    internal AssetTarget(Func<EngineObject, string> pathOf) => this.pathOf = pathOf;

    /// <summary>The main file.</summary>
    public byte[] Data { get; set; } = [];

    internal SortedDictionary<string, byte[]> Files { get; } = new(StringComparer.Ordinal);

    internal SortedDictionary<string, string> Options { get; } = new(StringComparer.Ordinal);

    /// <summary>Another file of this asset; its name is unique in the bundle.</summary>
    public void AddFile(string name, byte[] data) => Files.Add(name, data);

    /// <summary>A short value that stands in the manifest.</summary>
    public void SetOption(string key, string value) => Options[key] = value;

    /// <summary>The path for <see cref="AssetSource.Find{T}"/>; the asset is packed too.</summary>
    public string PathOf(EngineObject asset) => pathOf(asset);
}
